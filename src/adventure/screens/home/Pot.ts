/*
 * Runs the pot from the tap to the question what to do with the piece. A piece drawn by hand goes
 * into the saved game first, then shake plays an opening animation, whose event makes the piece
 * leap and whose completion leads to opened. Only then does refreshTempEquips show the waiting
 * pieces and open the question. tempShowData marks the time in between: while it is set, further
 * openings and redraws are held back.
 */
import { Feature, isOpenOrSaysWhy } from '../../../account/features';
import { smc } from '../../../account/smc';
import { AudioType } from '../../../core/enums/AudioType';
import { GameEvent } from '../../../core/GameEvent';
import { isCovered } from '../../../core/guide/guide';
import { Hearing } from '../../../core/screens/Hearing';
import { services } from '../../../core/services';
import { UIID } from '../../../core/UIID';
import { dissolve } from '../../../engine/scene/dissolve';
import { tween } from '../../../engine/scene/tween/Tween';
import { tweens } from '../../../engine/scene/tween/TweenSystem';
import type { Label } from '../../../engine/scene/ui/Label';
import type { Skeleton } from '../../../engine/scene/ui/Skeleton';
import { GameMgr } from '../../../restaurant/game/GameMgr';
import { countPots } from '../../../restaurant/game/pots';
import { AdventureBoxConfigData } from '../../../tables/AdventureBoxConfigData';
import { AdventureMgr } from '../../rules/AdventureMgr';
import type { GearIcon } from '../gear/GearIcon';
import { lessonPiece } from './lessonPiece';

/** Where a piece leaps from, how high, and where it comes to rest. */
const leap = { from: 10, to: 130, rest: 84 };

interface Piece {
  id: number;
  rank: number;
}

/** The pot that new equipment comes out of. What came out waits in the saved game until the player has chosen. */
export class Pot extends Hearing {
  boxSp!: Skeleton;
  showEquipSp!: GearIcon;
  readonly tempEquips: GearIcon[] = [];
  autoLabel!: Label;
  lvLabel!: Label;
  /** What flies out when the lid has come off; none while the pot simmers. */
  private tempShowData: Piece | null = null;

  override onLoad(): void {
    this.hear(GameEvent.RefreshTempEquips, this.refreshTempEquips);
    this.hear(GameEvent.RefreshAdventureEquips, this.calm);
    this.hear(GameEvent.refreshAutoOpenBoxShow, this.refreshAutoOpenBoxShow);
    // Only the animation is played for an automatic opening; unlike openByHand, this takes no pot
    // from the account and stores no piece.
    this.hear(GameEvent.AutoOpenBox, (_, { maxRank, equipId }) => this.shake({ id: equipId, rank: maxRank }));
    this.hear(GameEvent.RefershAdventureBoxUpLv, this.refreshBoxLv);
    this.boxSp.setEventListener(() => this.letLeap());
    this.boxSp.setCompleteListener((animation) => {
      // The looping 'end' and 'idle' animations may complete as well, and must not count as an
      // opening.
      if (animation.startsWith('open')) this.opened();
    });
  }

  override start(): void {
    this.refreshAutoOpenBoxShow();
    this.refreshBoxLv();
    this.refreshTempEquips();
  }

  openByHand(): void {
    const account = smc.account.AccountModel;
    const info = account.map.adventureInfo;
    if (GameMgr.Instance.adv_isAutoOpenBox || this.tempShowData) return;
    // A piece that still waits is asked about again before another pot is spent.
    if (info.tempEquips.length) {
      this.refreshTempEquips();
      return;
    }
    if (account.boxNum <= 0) {
      services.gui.toast('adventure.tips7', true);
      return;
    }
    account.boxNum--;
    const equip = lessonPiece() ?? AdventureMgr.Instance.getNewEquipByBox();
    // Stored before the animation, so the piece is already part of the saved game's data while the
    // pot simmers.
    info.tempEquips.push(equip);
    countPots(info, 1);
    this.shake(equip);
  }

  toggleAuto(): void {
    if (!isOpenOrSaysWhy(Feature.autoOpenPots)) return;
    const game = GameMgr.Instance;
    // Switched off, the tap opens the settings window; switched on, it asks for confirmation
    // before stopping.
    if (!game.adv_isAutoOpenBox) {
      services.gui.open(UIID.AdventureAutoOpenBoxView);
      return;
    }
    const confirm = () => {
      game.adv_isAutoOpenBox = false;
      services.message.dispatchEvent(GameEvent.refreshAutoOpenBoxShow);
    };
    services.gui.open(UIID.BaseConfirmVIew, {
      tips: services.language.getLangByID('adventure.stopAutoTips'),
      confirm,
    });
  }

  /** The rarer the piece, the more the pot makes of it. */
  private shake(piece: Piece): void {
    if (this.tempShowData) return;
    this.tempShowData = piece;
    this.clear();
    // Its picture has time to come until the lid lifts.
    this.showEquipSp.show(piece);
    const { boxLevel } = smc.account.AccountModel.map.adventureInfo;
    // Ranks count from 1 and the array from 0, so rank 3 reads entry 2. A missing row or entry
    // becomes NaN, and the fallback below then plays open1.
    const look = Number(AdventureBoxConfigData.getDataById(boxLevel)?.rankSpinesArray[piece.rank - 1]);
    this.boxSp.setAnimation(0, `open${look || 1}`, false);
  }

  private letLeap(): void {
    const { node } = this.showEquipSp;
    services.audio.playEffect(AudioType.Sound_10);
    node.active = true;
    node.y = leap.from;
    node.scale = 0.2;
    // An earlier leap that still runs would pull the piece away from its new start.
    tweens.stopAll(node);
    tween(node)
      .to(0.22, { y: leap.to, scale: 1.15 }, { easing: 'quadOut' })
      .to(0.2, { y: leap.rest, scale: 1 }, { easing: 'quadIn' })
      .start();
  }

  private opened(): void {
    dissolve();
    this.boxSp.setAnimation(0, 'end', true);
    // Has to be emptied before the refresh, which returns at once while a piece is set.
    this.tempShowData = null;
    this.refreshTempEquips();
  }

  /** Shows what waits, and asks the player about the first piece, once. */
  private refreshTempEquips(): void {
    if (this.tempShowData) return;
    const { tempEquips: waiting } = smc.account.AccountModel.map.adventureInfo;
    for (const [i, cell] of this.tempEquips.entries()) {
      // With two pieces waiting, the first two cells show them and the rest are hidden.
      cell.node.active = i < waiting.length;
      if (cell.node.active) cell.show(waiting[i]);
    }
    // Compares the piece object itself, so a question already open for the first piece is not
    // opened twice.
    if (!waiting.length || services.gui.paramsOf(UIID.EquipGetView).includes(waiting[0])) return;
    // The player may be tapping on another screen: the automatic opening must not open its question there.
    if (isCovered(this.node, UIID.EquipGetView)) this.scheduleOnce(this.askLater, 0.3);
    else services.gui.open(UIID.EquipGetView, waiting[0]);
  }

  /**
   * Repeats the whole check, so the question is put off by another 0.3 seconds for as long as the
   * screen is covered.
   */
  private readonly askLater = (): void => this.refreshTempEquips();

  private calm(): void {
    // The news may come in the middle of an opening, whose animation must not be replaced: its
    // completion is what clears tempShowData.
    if (this.tempShowData) return;
    this.clear();
    this.boxSp.setAnimation(0, 'idle', true);
  }

  /** The last piece goes, and the lid is on the pot again. */
  private clear(): void {
    const { node } = this.showEquipSp;
    // Dissolves only if a piece was visible; an empty pot has nothing to fade.
    if (node.active) dissolve();
    node.active = false;
  }

  private refreshAutoOpenBoxShow(): void {
    const game = GameMgr.Instance;
    const isOn = game.adv_isAutoOpenBox;
    this.autoLabel.text = services.language.getLangByID(isOn ? 'adventure.opening' : 'adventure.autoOpenBox');
    if (isOn) return;
    // A pause belongs to the automatic run and ends with it, so the next run does not start
    // paused.
    game.adv_autoBoxPause = false;
    this.calm();
  }

  private refreshBoxLv(): void {
    const { boxLevel, upTime } = smc.account.AccountModel.map.adventureInfo;
    this.lvLabel.text = upTime > 0 ? services.language.getLangByID('adventure.upLving') : `Lv.${boxLevel}`;
  }
}
