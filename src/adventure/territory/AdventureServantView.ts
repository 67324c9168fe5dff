/*
 * Shows the servants at work, their strength and the price of the next one, all read afresh from
 * the saved game at each refresh. The works are gathered into one array, and the list draws its
 * rows from it by index. Opening the screen and a new day refresh everything, while hiring touches
 * the counts and the price alone. A recall takes a path of its own, which keeps more of the
 * player's rewards in the list.
 */
import { adventureInfo, smc } from '../../account/smc';
import { AudioType } from '../../core/enums/AudioType';
import { DropType } from '../../core/enums/DropType';
import { Screen } from '../../core/screens/Screen';
import { services } from '../../core/services';
import { ViewUtil } from '../../core/ViewUtil';
import type { Node } from '../../engine/scene/Node';
import type { Label } from '../../engine/scene/ui/Label';
import type { ListView } from '../../engine/scene/ui/ListView';
import type { Sprite } from '../../engine/scene/ui/Sprite';
import { GameResPath } from '../../goods/GameResPath';
import { GlobalConfigData } from '../../tables/GlobalConfigData';
import { relaxedServants } from './race';
import { hireServant, nextServant } from './servants';
import { staminaText } from './stamina';
import { type Work, WorkRow } from './WorkRow';

const barWidth = 480;
const fullPower = 100;

/** Tells where the player's servants are, how strong they still are, and sells further ones. */
export class AdventureServantView extends Screen {
  memberList!: ListView;
  proSp!: Sprite;
  pro_car!: Node;
  powerTipsNode!: Node;
  powerLabels: Label[] = [];
  relaxLabel!: Label;
  allLabel!: Label;
  addBtn!: Node;
  priceIcon!: Node;
  priceLabel!: Label;
  private works: Work[] = [];

  override onLoad(): void {
    // Looks up the works when a row is drawn, so an array put in later is used without setting the
    // handler again.
    this.memberList.onRender = (cell, i) => cell.getComponent(WorkRow)!.show(this.works[i], this);
    this.hear('day-began', () => this.refresh());
  }

  override start(): void {
    this.refresh();
  }

  refresh(): void {
    this.refreshServants();
    // Held between 0 and 1, so the bar and the cat stay within their ends: a power of 50 gives 0.5
    // and puts the cat at 0, a power of 130 gives 1 and puts it at 240.
    const fill = Math.min(1, Math.max(0, adventureInfo().territoryPower / fullPower));
    this.proSp.fillRange = fill;
    this.pro_car.x = barWidth * (fill - 0.5);
    this.list(({ owner }) => owner.length > 0);
  }

  /** After a recall the looters of an own reward may go on alone, and the player sees them. */
  refreshAfterRecall(): void {
    this.refreshServants();
    this.list(() => true);
  }

  private list(isListed: (slot: Work['slot']) => boolean): void {
    // The player's own rewards come first and drop out once their time has reached 0. Those of
    // opponents stay listed at 0 too, as long as servants of the player are there.
    const { selfTerritory, beLootRobots } = adventureInfo();
    this.works = [
      ...selfTerritory
        .filter((slot) => slot.needTime > 0 && isListed(slot))
        .map((slot) => ({ slot, robot: null })),
      ...beLootRobots.flatMap((robot) =>
        robot.territoryInfos
          .filter(({ needTime, owner }) => needTime >= 0 && owner.length)
          .map((slot) => ({ slot, robot })),
      ),
    ];
    // Set after the array has been replaced, since the rows read from it by index.
    this.memberList.numItems = this.works.length;
  }

  private refreshServants(): void {
    const { servants } = adventureInfo();
    const next = nextServant(smc.account.AccountModel);
    // With nobody left to hire the button goes away, and the old icon and price stay behind it
    // unseen.
    this.addBtn.active = !!next;
    if (next) {
      ViewUtil.setSingleSpriteFrame(this.priceIcon, GameResPath.getDropIcByType(next.consumeType), 'game');
      this.priceLabel.text = next.price;
    }
    this.relaxLabel.text = services.language.getLangByID('adventure.relax', relaxedServants().length);
    this.allLabel.text = services.language.getLangByID('adventure.all', servants.length);
  }

  unlockBtnClick(): void {
    services.audio.playEffect(AudioType.Sound_2);
    const account = smc.account.AccountModel;
    const next = nextServant(account);
    if (!next) return;
    // The offer was read before hiring, so the message about missing money names the currency of
    // the servant that was asked for.
    if (hireServant(account)) this.refreshServants();
    else services.gui.toast(next.consumeType === DropType.gold ? 'addmoney.tips2' : 'addmoney.tips15', true);
  }

  btn_openHelpNode(): void {
    services.audio.playEffect(AudioType.Sound_2);
    const { territoryPower } = adventureInfo();
    // In the order of the label rows on the help board: the present power, its level in words, and
    // the default power.
    const texts = [territoryPower, staminaText(territoryPower), GlobalConfigData.getTerritoryPowerDefault()];
    for (const [i, label] of this.powerLabels.entries()) label.text = texts[i];
    this.powerTipsNode.active = true;
  }

  btn_closeHelpNode(): void {
    services.audio.playEffect(AudioType.Sound_2);
    this.powerTipsNode.active = false;
  }

  goAway(): void {
    this.leave();
  }
}
