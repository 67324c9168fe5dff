/*
 * Shows one chef skin as a card in the list and lets the player look at it or put it to work.
 * SetData gives the card its skin and a callback; after that, events make it redraw itself from
 * the save. Choosing a card is announced to all cards, so that the mark moves, and then handed to
 * the callback, through which ChefView fills the info panel.
 */
import { ownedSkin } from '../../account/chefSkins';
import { passStep } from '../../account/passStep';
import { smc } from '../../account/smc';
import { AudioType } from '../../core/enums/AudioType';
import { GameEvent } from '../../core/GameEvent';
import { guide } from '../../core/guide/guide';
import { Step } from '../../core/guide/Step';
import type { LevelStars } from '../../core/looks/LevelStars';
import { Hearing } from '../../core/screens/Hearing';
import { services } from '../../core/services';
import { ViewUtil } from '../../core/ViewUtil';
import type { Node } from '../../engine/scene/Node';
import { Sprite } from '../../engine/scene/ui/Sprite';
import type { ChefConfigData } from '../../tables/ChefConfigData';
import { byId } from '../../tables/lists';
import { TaskMgr } from '../../tasks/TaskMgr';
import { canRaiseStar } from './rules';
import { rankPicture } from './showChef';

/** One skin of a chef: at work, ready to change, or not there yet. */
export class ChefItem extends Hearing {
  bg!: Node;
  icon!: Node;
  startContent!: LevelStars;
  lockedNode!: Node;
  btnUsing!: Node;
  btnChange!: Node;
  selectedNode!: Node;
  redDot!: Node;
  /**
   * Null until SetData has run. The listeners of onLoad can fire before that, so refreshUI returns
   * early on null.
   */
  private data: ChefConfigData | null = null;
  private callBack: (skin: number) => void = () => {};

  /**
   * Each card compares the announced skin with its own, so the tapped card gains the mark and the
   * others lose it without knowing each other.
   */
  override onLoad(): void {
    this.hear(GameEvent.ChangeStallChefSkin, () => this.refreshUI());
    this.hear(GameEvent.RefreshChefItem, () => this.refreshUI());
    this.hear(GameEvent.OnChefItemClick, (_, skin) => {
      this.selectedNode.active = skin === this.data?.id;
    });
  }

  /**
   * Needs data to be set. A skin is worn when the chef of its own stall has it as the current one.
   */
  private get isWorn(): boolean {
    const { chefs } = smc.account.AccountModel.map;
    return byId(chefs, this.data!.facilitieId)?.curSkin === this.data!.id;
  }

  SetData(skin: ChefConfigData, callBack: (skin: number) => void): void {
    this.data = skin;
    this.callBack = callBack;
    ViewUtil.setSingleSpriteFrame(this.bg, rankPicture('kapai', skin.rank), 'game');
    ViewUtil.setSingleSpriteFrame(this.icon, `texture/chefSkinIcon/${skin.id}`, 'game');
    this.refreshUI();
    this.selectedNode.active = this.isWorn;
  }

  /**
   * Skins that are not owned show a grey card and a black icon at about 0.31 opacity. Change
   * button and worn mark exclude each other, and both stay hidden without the skin.
   */
  refreshUI(): void {
    const { data } = this;
    if (!data) return;
    const own = ownedSkin(smc.account.AccountModel.map, data);
    this.lockedNode.active = !own;
    this.bg.getComponent(Sprite)!.grayscale = !own;
    this.icon.getComponent(Sprite)!.color = own ? '#ffffff' : '#000000';
    this.icon.opacity = own ? 1 : 80 / 255;
    this.startContent.node.active = !!own;
    if (own) this.startContent.show(own.startLevel);
    this.btnUsing.active = !!own && this.isWorn;
    this.btnChange.active = !!own && !this.isWorn;
    this.redDot.active = !!own && canRaiseStar(own);
  }

  OnItemClick(): void {
    services.audio.playEffect(AudioType.Sound_2);
    this.choose();
  }

  private choose(): void {
    const { id } = this.data!;
    services.message.dispatchEvent(GameEvent.OnChefItemClick, id);
    this.callBack(id);
  }

  /**
   * The save is changed before the event goes out, because listeners such as refreshUI read the
   * worn skin from it. Outside the lesson the method ends at passStep; within it, GuideNext lets
   * ChefView point at the next target.
   */
  onBtnChangeClick(): void {
    services.audio.playEffect(AudioType.Sound_2);
    const account = smc.account.AccountModel;
    const { id, facilitieId: stall } = this.data!;
    byId(account.map.chefs, stall)!.curSkin = id;
    services.message.dispatchEvent(GameEvent.ChangeStallChefSkin, stall);
    this.choose();
    TaskMgr.Instance.refreshTaskProgress();
    if (!passStep(Step.chefChange, Step.chefSkin)) return;
    guide.close();
    services.message.dispatchEvent(GameEvent.GuideNext);
  }
}
