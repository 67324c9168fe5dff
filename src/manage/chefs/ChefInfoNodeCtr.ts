/*
 * Fills the panel about one chef skin from the tables and from the player's save. SetData picks
 * the skin and draws what depends on the table alone; refresh then looks up the owned skin and
 * draws what changes with it. The upgrade button only asks raiseStar and plays sound and effect:
 * the new numbers arrive through the RefreshChefItem event, which also covers skins and shards won
 * elsewhere.
 */
import { ownedSkin } from '../../account/chefSkins';
import type { SaveChefSkin } from '../../account/save/restaurant';
import { smc } from '../../account/smc';
import { AudioType } from '../../core/enums/AudioType';
import { DropType } from '../../core/enums/DropType';
import { GameEvent } from '../../core/GameEvent';
import type { LevelStars } from '../../core/looks/LevelStars';
import { Hearing } from '../../core/screens/Hearing';
import { services } from '../../core/services';
import { UIID } from '../../core/UIID';
import { ViewUtil } from '../../core/ViewUtil';
import type { Node } from '../../engine/scene/Node';
import type { Label } from '../../engine/scene/ui/Label';
import type { Skeleton } from '../../engine/scene/ui/Skeleton';
import type { Sprite } from '../../engine/scene/ui/Sprite';
import { GameResPath } from '../../goods/GameResPath';
import { ChefConfigData } from '../../tables/ChefConfigData';
import { raiseStar, starCost } from './rules';
import { showChef, showWorth } from './showChef';

/**
 * Indexed by the rank of the skin, so rank 1 shows 黄; a rank outside the list shows an empty text.
 */
const rankNames = ['', '黄', '玄', '地', '天'];
const effectTime = 0.5;

/** What one skin of a chef is worth, and its next star. */
export class ChefInfoNodeCtr extends Hearing {
  /** Hidden until there is a chef to show. */
  facts!: Node;
  spineRole!: Skeleton;
  spineRoleUp!: Skeleton;
  titleBg!: Node;
  levelName!: Label;
  chefName!: Label;
  starContent!: LevelStars;
  unlockNode!: Node;
  chipSp!: Node;
  progress!: Sprite;
  progressLabel!: Label;
  btnMax!: Node;
  lockedNode!: Node;
  btngoUnlock!: Node;
  priceNode!: Node;
  priceNow!: Label;
  priceNextNode!: Node;
  priceNext!: Label;
  /**
   * An array, because ChefInfoPanel binds four labels under this one name.
   */
  readonly perList: Label[] = [];
  labelSkill!: Label;
  nowAttNum!: Label;
  nextNode!: Node;
  nextAttNum!: Label;
  spine!: Skeleton;

  /**
   * Unset until the first SetData, which is why the listener in onLoad tests it before it
   * refreshes.
   */
  private cfg!: ChefConfigData;
  /**
   * Looked up again at each refresh; undefined means that the player does not own the skin.
   */
  private skinInfo: SaveChefSkin | undefined;

  override onLoad(): void {
    // A new star, or what the draws and the store bring while they lie over this screen.
    this.hear(GameEvent.RefreshChefItem, () => {
      if (this.cfg) this.refresh();
    });
  }

  SetData(skinId: number): void {
    this.cfg = ChefConfigData.getDataById(skinId)!;
    this.facts.active = true;
    const { cfg } = this;
    showChef(this, cfg);
    ViewUtil.setSingleSpriteFrame(
      this.chipSp,
      GameResPath.getDropIcByType(DropType.chefShard) + skinId,
      'game',
    );
    this.levelName.text = rankNames[cfg.rank] ?? '';
    this.refresh();
  }

  /**
   * A skin that is not owned is tinted dark and valued at star 0, with its price row hidden. The
   * values of the next star are asked for only when the skin is owned and starCost still names a
   * price.
   */
  private refresh(): void {
    const { cfg } = this;
    const skin = ownedSkin(smc.account.AccountModel.map, cfg);
    this.skinInfo = skin;
    for (const figure of [this.spineRole, this.spineRoleUp]) figure.color = skin ? '#ffffff' : '#8c8078';
    showWorth(this, cfg, skin?.startLevel ?? 0, !!skin && starCost(skin) !== null);
    this.priceNode.active = !!skin;
    this.refreshStar();
  }

  /**
   * Chooses one of three states: not owned shows the lock text and the button that leads to the
   * skin; owned with a price shows the shard bar and the upgrade button; owned without a price
   * shows the mark for the last star.
   */
  private refreshStar(): void {
    const { skinInfo: skin } = this;
    const cost = skin ? starCost(skin) : null;
    this.starContent.node.active = !!skin;
    this.lockedNode.active = !skin;
    this.btngoUnlock.active = !skin;
    this.btnMax.active = !!skin && cost === null;
    this.unlockNode.active = cost !== null;
    if (skin) this.starContent.show(skin.startLevel);
    if (!skin || cost === null) return;
    this.progressLabel.text = `${skin.chips}/${cost}`;
    // Shards can exceed the price: 30 of 20 would fill the bar to 1.5, so it is capped at 1, while
    // the label still reads 30/20.
    this.progress.fillRange = Math.min(1, skin.chips / cost);
  }

  onBtnUpgradeClick(): void {
    const { skinInfo: skin } = this;
    if (!skin) return;
    if (!raiseStar(skin)) {
      services.audio.playEffect(AudioType.Sound_2);
      services.gui.open(UIID.AddItemTipsView, [DropType.chefShard, skin.chips]);
      return;
    }
    services.audio.playEffect(AudioType.Sound_5);
    this.spine.node.active = true;
    this.spine.setAnimation(0, 'animation', false);
    // A second upgrade within half a second would otherwise have its effect hidden by the timer of
    // the first.
    this.unschedule(this.endEffect);
    this.scheduleOnce(this.endEffect, effectTime);
  }

  /**
   * Kept as a field so that scheduling and unscheduling get the very same function, with this
   * bound to the panel.
   */
  private readonly endEffect = (): void => {
    this.spine.node.active = false;
  };

  onBtnGoUnlockClick(): void {
    services.audio.playEffect(AudioType.Sound_2);
    services.gui.open(UIID.AddItemTipsView, [DropType.chefSkin, 0]);
  }
}
