import { SdkMgr } from '../../account/SdkMgr';
import type { SaveSign } from '../../account/save/tasks';
import { smc } from '../../account/smc';
import { AdType } from '../../core/enums/AdType';
import { AudioType } from '../../core/enums/AudioType';
import { GameEvent } from '../../core/GameEvent';
import { Hearing } from '../../core/screens/Hearing';
import { services } from '../../core/services';
import type { Node } from '../../engine/scene/Node';
import type { Label } from '../../engine/scene/ui/Label';
import type { RewardCell } from '../../goods/Cell';
import { readRewards } from '../../tables/rewards';
import { isExtraOpen, isExtraTaken, isToday, signIn } from './rules';

/** One day of the calendar: a reward for coming, and a greater one for an advert. */
export class SignItem extends Hearing {
  labelDay!: Label;
  dayBg!: Node;
  normalCell!: RewardCell;
  /** Stands where the button or the tick will be. */
  normalName!: Label;
  normalGot!: Node;
  normalCanGet!: Node;
  superCell!: RewardCell;
  superName!: Label;
  superGot!: Node;
  superCanGet!: Node;

  /** From 0 on. */
  index = 0;
  normalReward = '';
  supterReward = '';
  isCanNormalClick = false;
  isCanSuperClick = false;

  override onLoad(): void {
    this.hear(GameEvent.RefershSign, () => this.refreshUI());
  }

  setData(normalReward: string, superReward: string, index: number): void {
    this.index = index;
    this.normalReward = normalReward;
    this.supterReward = superReward;
    this.labelDay.text = services.language.getLangByID('sign.tips6', index + 1);
    this.normalName.text = showPlain(this.normalCell, normalReward);
    this.superName.text = showPlain(this.superCell, superReward);
    this.refreshUI();
  }

  refreshUI(): void {
    const { saved } = this;
    const { dayNum } = saved;
    const day = this.index + 1;
    this.isCanNormalClick = isToday(saved, day);
    this.isCanSuperClick = isExtraOpen(saved, day);
    this.dayBg.active = day <= dayNum;
    this.normalGot.active = day < dayNum;
    this.normalCanGet.active = this.isCanNormalClick;
    this.superGot.active = isExtraTaken(saved, day);
    this.superCanGet.active = this.isCanSuperClick;
    this.normalName.node.active = !this.normalGot.active && !this.normalCanGet.active;
    this.superName.node.active = !this.superGot.active && !this.superCanGet.active;
  }

  onBtnNormalClick(): void {
    if (!this.isOpen('isCanNormalClick')) return;
    services.audio.playEffect(AudioType.Sound_2);
    smc.account.AccountModel.GetCommonReward(this.normalReward);
    signIn(this.saved);
  }

  onBtnSuperClick(): void {
    if (!this.isOpen('isCanSuperClick')) return;
    const { index, supterReward } = this;
    // A new round begins with a new list: an advert that ends after midnight still belongs to the old one.
    const { adGetDayList } = this.saved;
    SdkMgr.playRewardVideo(AdType.sign, () => {
      if (adGetDayList.includes(index)) return;
      adGetDayList.push(index);
      smc.account.AccountModel.GetCommonReward(supterReward);
      services.message.dispatchEvent(GameEvent.RefershSign);
    });
  }

  /** The day may have changed since the marks were drawn. */
  private isOpen(side: 'isCanNormalClick' | 'isCanSuperClick'): boolean {
    this.refreshUI();
    if (!this[side]) services.gui.toast('sign.tips14', true);
    return this[side];
  }

  private get saved(): SaveSign {
    return smc.account.AccountModel.map.saveSign;
  }
}

/** Small numbers are read as they are. Answers the reward's name. */
function showPlain(cell: RewardCell, reward: string): string {
  const { name, count } = cell.show(readRewards(reward)[0]);
  cell.numLabel.text = count;
  return name;
}
