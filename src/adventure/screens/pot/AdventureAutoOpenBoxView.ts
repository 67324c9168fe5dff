/*
 * Lets the player set the rules by which pots are opened automatically, and starts the opening. On
 * start the saved setting is copied into private fields and the toggles; a choice from the list
 * changes such a copy and redraws the labels. The start button first checks that there are enough
 * pots, then writes the copies into the saved setting, raises the flag on GameMgr and begins.
 * Leaving in another way drops the choices.
 */
import { monthCardDays } from '../../../account/monthCard';
import type { AutoOpenBoxSetting } from '../../../account/save/AdventureInfo';
import { smc } from '../../../account/smc';
import { AudioType } from '../../../core/enums/AudioType';
import { GameEvent } from '../../../core/GameEvent';
import { Screen } from '../../../core/screens/Screen';
import { services } from '../../../core/services';
import { ViewUtil } from '../../../core/ViewUtil';
import type { Node } from '../../../engine/scene/Node';
import type { Label } from '../../../engine/scene/ui/Label';
import type { Toggle } from '../../../engine/scene/ui/Toggle';
import { GameMgr } from '../../../restaurant/game/GameMgr';
import { AdventureEquipRankConfigData } from '../../../tables/AdventureEquipRankConfigData';
import { colourOf, hasStar } from '../gear/GearIcon';
import type { Choices } from './Choices';

/**
 * The index counts from 0 and ranks from 1, so the entries run from 1 to 10.
 */
const ranks = Array.from({ length: 10 }, (_, i) => i + 1);
/** Any, and the attributes that only some pieces have. */
const kinds = [0, 11, 12, 13, 14, 15, 16, 17];
/**
 * How many pots may be opened at a time; the list shows them in this order.
 */
const counts = [1, 2, 3, 5, 10];

/**
 * Values after the key are handed on to the language service to be put into the text.
 */
const text = (key: string, ...values: unknown[]): string => services.language.getLangByID(key, ...values);
const attributeText = (kind: number): string => text(`equipAtt.att${kind}`);
const rankText = (rank: number): string =>
  text('adventure.rankTips', AdventureEquipRankConfigData.getDataById(rank)!.getName());

/** What the automatic opening keeps for the player. Only the start button saves it. */
export class AdventureAutoOpenBoxView extends Screen {
  condi1Toggle!: Toggle;
  condi2Toggle!: Toggle;
  condi3Toggle!: Toggle;
  rankBg!: Node;
  star!: Node;
  rankLabel!: Label;
  readonly attLabels: Label[] = [];
  numLabel!: Label;
  cardNote!: Node;
  choices!: Choices;
  private rank = 1;
  private wanted = [0, 0];
  private pots = 1;

  private get setting(): AutoOpenBoxSetting {
    return smc.account.AccountModel.map.adventureInfo.autoOpenBoxSetting;
  }
  private get hasMonthCard(): boolean {
    return monthCardDays(smc.account.AccountModel.map) > 0;
  }

  override start(): void {
    const { setting } = this;
    // A saved rank of 0 is raised to 1, the lowest rank that the list offers.
    this.rank = Math.max(1, setting.miniRank);
    // A new array, so that a choice does not reach the saved one before the start button. A
    // missing entry becomes 0, the first of the kinds.
    this.wanted = [setting.attTypeArray[0] ?? 0, setting.attTypeArray[1] ?? 0];
    this.pots = setting.consumeNums;
    this.condi1Toggle.setIsCheckedWithoutNotify(setting.condi1);
    this.condi2Toggle.setIsCheckedWithoutNotify(setting.attTypeEnable);
    // The saved wish may outlast the month card; without a card the toggle is shown off whatever
    // was saved.
    this.condi3Toggle.setIsCheckedWithoutNotify(setting.consumeEnable && this.hasMonthCard);
    this.cardNote.active = !this.hasMonthCard;
    this.condi3Toggle.onChange = () => this.condi3ToggleEvent();
    this.refresh();
  }

  private refresh(): void {
    const plate = `texture/adventureEquip/maoxian_kaixiang_pinzhidi_0${colourOf(this.rank)}`;
    ViewUtil.setSingleSpriteFrame(this.rankBg, plate, 'game');
    this.star.active = hasStar(this.rank);
    this.rankLabel.text = rankText(this.rank);
    for (const [i, label] of this.attLabels.entries()) label.text = attributeText(this.wanted[i]);
    this.numLabel.text = this.pots;
  }

  /**
   * Switching off is free. Switching on without the card is taken back without a notice, so this
   * handler is not called again by its own correction.
   */
  private condi3ToggleEvent(): void {
    if (!this.condi3Toggle.isChecked || this.hasMonthCard) return;
    this.condi3Toggle.setIsCheckedWithoutNotify(false);
    services.gui.toast('product.tips25', true);
  }

  openSelect_rank(): void {
    this.choose(ranks, rankText, (rank) => {
      this.rank = rank;
    });
  }
  /**
   * `which` arrives as text and is the place in `wanted`: "1" changes the second attribute.
   */
  openSelect_att(_: unknown, which: string): void {
    this.choose(kinds, attributeText, (kind) => {
      this.wanted[Number(which)] = kind;
    });
  }
  openSelect_consume(): void {
    this.choose(counts, String, (pots) => {
      this.pots = pots;
    });
  }

  /**
   * The list answers with an index, which is looked up in the same `values` that gave the names:
   * in `counts`, index 3 is 5 pots. The redraw comes after `take`, or the labels would show the
   * former choice.
   */
  private choose(
    values: readonly number[],
    name: (value: number) => string,
    take: (value: number) => void,
  ): void {
    services.audio.playEffect(AudioType.Sound_2);
    this.choices.open(values.map(name), (index) => {
      take(values[index]);
      this.refresh();
    });
  }

  /**
   * Nothing is saved when pots are lacking. With 5 at a time chosen, 4 pots end in the toast; with
   * the toggle off a single pot is enough.
   */
  btn_star(): void {
    services.audio.playEffect(AudioType.Sound_2);
    const isMany = this.condi3Toggle.isChecked;
    if (smc.account.AccountModel.boxNum < (isMany ? this.pots : 1)) {
      services.gui.toast('adventure.fewPots', true);
      return;
    }
    const { setting } = this;
    Object.assign(setting, {
      miniRank: this.rank,
      condi1: this.condi1Toggle.isChecked,
      attTypeEnable: this.condi2Toggle.isChecked,
      attTypeArray: this.wanted,
      consumeEnable: isMany,
    });
    // While the toggle is off, the number saved earlier stays as it was.
    if (isMany) setting.consumeNums = this.pots;
    const game = GameMgr.Instance;
    // Raised before the event and the opening, so that both find the flag set.
    game.adv_isAutoOpenBox = true;
    services.message.dispatchEvent(GameEvent.refreshAutoOpenBoxShow);
    game.startOpenBox();
    this.leave();
  }
}
