import type { AccountModelComp } from '../../account/AccountModelComp';
import { neighbours } from '../../account/neighbours';
import { GameEvent } from '../../core/GameEvent';
import { services } from '../../core/services';
import type { AdventureMasterConfigData } from '../../tables/AdventureMasterConfigData';

/** How a skin is got; those of the first kind are there from the start. */
export enum OpenType {
  silk = 2,
  elsewhere = 3,
}

/** Sells a skin that the hero lacks; false when there is too little silk. */
export function buySkin(account: AccountModelComp, skin: AdventureMasterConfigData): boolean {
  const { skins } = account.map.adventureInfo;
  if (skin.openType !== OpenType.silk || skins.includes(skin.id)) return true;
  if (account.silk < skin.typeValue) return false;
  account.silk -= skin.typeValue;
  skins.push(skin.id);
  neighbours.adventure.setTotalAttNum();
  return true;
}

export function wearSkin({ map: { adventureInfo } }: AccountModelComp, id: number): void {
  if (!adventureInfo.skins.includes(id)) return;
  adventureInfo.curUseSkin = id;
  services.message.dispatchEvent(GameEvent.RefreshMaster);
}
