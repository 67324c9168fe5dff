/*
 * Runs the chef screen for one stall at a time: it fills the list with the stall's skins, shows
 * the worn one in the info panel and keeps the collection strip up to date. Changing the stall
 * goes through RefreshData, while stars and the collection box go through RefreshUI. The screen
 * also carries a lesson about skins, whose steps are passed on by the change button of a card, the
 * fourth face and the closing of the screen; the step in the save decides which of them reacts.
 */
import { passStep } from '../../account/passStep';
import { StateEnum } from '../../account/save/restaurant';
import { smc } from '../../account/smc';
import { AudioType } from '../../core/enums/AudioType';
import { GameEvent } from '../../core/GameEvent';
import { guide } from '../../core/guide/guide';
import { Step } from '../../core/guide/Step';
import { AvatarFaceType, AvatarSpineType, talkData } from '../../core/guide/talkData';
import { Screen } from '../../core/screens/Screen';
import { services } from '../../core/services';
import type { Node } from '../../engine/scene/Node';
import type { ListView } from '../../engine/scene/ui/ListView';
import { GameResPath } from '../../goods/GameResPath';
import { ChefConfigData } from '../../tables/ChefConfigData';
import { ChefSummaryConfigData } from '../../tables/ChefSummaryConfigData';
import { byId } from '../../tables/lists';
import { readRewards } from '../../tables/rewards';
import type { Collection } from '../book/Collection';
import type { ChefInfoNodeCtr } from './ChefInfoNodeCtr';
import { ChefItem } from './ChefItem';
import { chefStars, collectionRow, openBox } from './rules';

const { avatar } = AvatarSpineType;
/** The lesson's place in the list of the first stall: the skin that its task asks for. */
const lessonCard = 1;

/** The chefs: who works at which stall, in which skin. */
export class ChefView extends Screen {
  memberList!: ListView;
  infoNode!: ChefInfoNodeCtr;
  collection!: Collection;
  guideHighNode!: Node;
  btnClose!: Node;

  /**
   * The id of the shown stall, matched against facilitieId. onAdded has to set it before start
   * reads it.
   */
  private foodType = 1;
  private typeChefData: ChefConfigData[] = [];

  onAdded(stall: number): void {
    this.foodType = stall;
  }

  /**
   * The renderer reads typeChefData only when a cell is drawn, so the array has to be replaced
   * before the list is told its new length.
   */
  override onLoad(): void {
    this.hear(GameEvent.ChefUpgrade, () => this.RefreshUI());
    this.hear(GameEvent.GuideNext, () => this.guideNext());
    this.memberList.onRender = (cell, index) =>
      cell.getComponent(ChefItem)!.SetData(this.typeChefData[index], (skin) => this.infoNode.SetData(skin));
  }

  /**
   * The list is filled after 0.1 seconds and the lesson begins after 0.5, because pointAtChange
   * needs a cell that is already there.
   */
  override start(): void {
    this.RefreshUI();
    this.scheduleOnce(() => this.RefreshData(), 0.1);
    if (smc.account.AccountModel.guideStep === Step.chefs) this.scheduleOnce(() => this.pointAtChange(), 0.5);
  }

  private RefreshData(): void {
    const { foodType } = this;
    services.message.dispatchEvent(GameEvent.MenuTypeNavClick, foodType);
    this.typeChefData = ChefConfigData.getAllData().filter(({ facilitieId }) => facilitieId === foodType);
    this.memberList.numItems = this.typeChefData.length;
    this.infoNode.SetData(byId(smc.account.AccountModel.map.chefs, foodType)!.curSkin);
  }

  /**
   * A locked stall only gives a message and leaves the shown one in place. A tap on the current
   * tab is ignored, so the list keeps its scroll position; a new stall starts at the top.
   */
  OnBtnTypeNavClick(_event: unknown, tab = ''): void {
    const stall = Number(tab);
    if (byId(smc.account.AccountModel.map.facilites, stall)?.state === StateEnum.Lock) {
      services.gui.toast('chef.tips7', true);
      return;
    }
    if (stall === this.foodType) return;
    this.foodType = stall;
    this.RefreshData();
    this.memberList.toStart();
  }

  // The collection

  RefreshUI(): void {
    const account = smc.account.AccountModel;
    // When there is no row to work towards, the last row of the table supplies badge, name and
    // reward, and needed becomes null.
    const row = collectionRow(account);
    const shown = row ?? ChefSummaryConfigData.getAllData().at(-1)!;
    const [reward] = readRewards(shown.levelReward);
    // Past the last level there is no such row and next stays null. Dividing openOrder by 100
    // gives the percentage: 250 is shown as 2.5%.
    const next = ChefSummaryConfigData.getDataById(account.usr.chefStarLevel + 1);
    this.collection.show({
      badge: `texture/ChefView/level${shown.icon}`,
      stars: chefStars(account),
      needed: row?.needStars ?? null,
      now: services.language.getLangByID('menu.tips18', shown.getName(), (row?.openOrder ?? 0) / 100),
      next: next ? `${next.openOrder / 100}%` : null,
      rewardNum: reward.rewardNum,
      rewardPicture: GameResPath.getDropIcByType(reward.type),
    });
  }

  onBtnBoxClick(): void {
    services.audio.playEffect(AudioType.Sound_2);
    if (openBox(smc.account.AccountModel)) this.RefreshUI();
  }

  // The lesson about skins

  private pointAtChange(): void {
    const account = smc.account.AccountModel;
    const button = this.memberList.cellAt(lessonCard)?.getComponent(ChefItem)?.btnChange;
    // The change button is shown only for a skin that is owned and not worn, so this one test
    // answers both questions. The optional chain covers a list without that cell.
    if (!button?.activeInHierarchy) {
      // The skin is not there, or at work already: nothing is left to teach.
      account.guideStep = Step.chefsOver;
      services.message.dispatchEvent(GameEvent.GuideNext);
      return;
    }
    // The step has to be set before the tap comes, since the card's change button moves on only
    // from this one.
    account.guideStep = Step.chefChange;
    guide.point(button, button.width, button.height);
  }

  /**
   * Hears each GuideNext, also the one sent by pointAtChange; passStep lets through only the one
   * that follows a change of skin.
   */
  private guideNext(): void {
    if (!passStep(Step.chefSkin, Step.chefUse)) return;
    guide.point(this.guideHighNode, this.guideHighNode.width, this.guideHighNode.height);
  }

  /** The face of the best dishes, which new chefs make more often. */
  btn_Face(): void {
    if (!passStep(Step.chefUse, Step.chefClose)) return;
    guide.close();
    guide.point(this.btnClose);
  }

  /**
   * Closing works at any time, but the parting talk comes only when the lesson has reached its
   * last step.
   */
  override close(): void {
    super.close();
    services.message.dispatchEvent(GameEvent.BNavigationBarChange);
    if (!passStep(Step.chefClose, Step.chefsOver)) return;
    guide.close();
    guide.talk(
      new talkData(avatar, 890501, AvatarFaceType.idle),
      new talkData(avatar, 890502, AvatarFaceType.idle),
    );
  }
}
