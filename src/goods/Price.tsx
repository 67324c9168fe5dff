import { smc } from '../account/smc';
import type { CurrencyName } from '../account/Wallet';
import type { RewardType } from '../core/enums/CommonEnum';
import { DropType } from '../core/enums/DropType';
import { type Accent, type ButtonProps, TextButton } from '../core/looks/Button';
import { lang } from '../core/looks/lang';
import { bright } from '../core/looks/letters';
import { StringUtil } from '../core/StringUtil';
import { ViewUtil } from '../core/ViewUtil';
import { Component } from '../engine/scene/Component';
import type { Node } from '../engine/scene/Node';
import type { NodeProps } from '../engine/scene/prefab/elements';
import type { Element } from '../engine/scene/prefab/Prefab';
import type { Label } from '../engine/scene/ui/Label';
import { GameResPath } from './GameResPath';

/** Where the account keeps what prices ask for. */
const purses: Partial<Record<DropType, CurrencyName>> = {
  [DropType.copper]: 'copper',
  [DropType.gold]: 'gold',
  [DropType.silver]: 'silver',
  [DropType.silk]: 'silk',
  [DropType.inspiration]: 'inspiration',
  [DropType.refershCard]: 'refreshCardNumn',
  [DropType.hammer]: 'hammerNum',
  [DropType.treasureGold]: 'treasureGold',
  [DropType.treasureTool]: 'treasureTool',
};

const short = { color: '#ffb8a6', outline: { color: '#a3271a', width: 4 } };

/** How a price is written on a button, whether or not the player has enough for it. */
export const priceLook = (isCovered: boolean) => (isCovered ? bright : short);

/** What something costs, red for as long as the player has less. */
export class Price extends Component {
  consumeIcon!: Node;
  textConsume!: Label;
  private cost = 0;
  private held: () => number = () => 0;
  private isShort: boolean | null = null;

  /** `held` tells what the player has of a kind that isn't a currency. */
  show(kind: DropType | RewardType, cost: number, held?: () => number): void {
    const type = kind as DropType;
    const purse = purses[type];
    this.cost = cost;
    this.held = held ?? (() => (purse ? smc.account.AccountModel[purse] : Number.POSITIVE_INFINITY));
    ViewUtil.setSingleSpriteFrame(this.consumeIcon, GameResPath.getDropIcByType(type), 'game');
    this.textConsume.text = StringUtil.numberToThousand(cost);
    this.update();
  }

  /** Coins come in while the price is looked at. */
  override update(): void {
    const isShort = this.held() < this.cost;
    if (isShort === this.isShort) return;
    this.isShort = isShort;
    this.textConsume.look = priceLook(!isShort);
  }
}

/** A button whose tap costs something; `bind` hands over its `Price`. */
export function PriceButton({
  accent = 'amber',
  w = 230,
  h = 84,
  ...rest
}: NodeProps & { accent?: Accent }): Element {
  return (
    <sprite picture={`texture/ui/button_${accent}`} w={w} h={h} use={Price} {...rest}>
      <sprite name="consumeIcon" type="contained" x={50 - w / 2} y={4} w={46} h={46} bindNode="consumeIcon" />
      <label
        name="textConsume"
        x={26}
        y={4}
        w={w - 104}
        h={44}
        fit="shrink"
        size={32}
        {...bright}
        bind="textConsume"
      />
    </sprite>
  );
}

interface DrawProps extends NodeProps {
  /** The word on it: a language key, or the field that gets the label. */
  label?: string;
  bindLabel?: string;
  accent?: Accent;
  /** The currency's picture. */
  icon: string;
  price: string;
  /** The field that gets the node of the price; without it the word stands in the middle. */
  priceNode?: string;
}

/** A large button that draws lots: a word, and below it what that costs. */
export function DrawButton({
  label,
  bindLabel,
  accent = 'amber',
  icon,
  price,
  priceNode,
  w = 314,
  h = 128,
  ...rest
}: DrawProps): Element {
  return (
    <sprite picture={`texture/ui/button_${accent}`} w={w} h={h} {...rest}>
      <layout direction="column" y={4} gap={h > 120 ? 8 : -2}>
        <label
          w={w - 40}
          h={44}
          fit="shrink"
          size={32}
          {...bright}
          bind={bindLabel}
          use={label ? lang(label) : []}
        />
        <node name="consume" w={130} h={44} bindNode={priceNode}>
          <sprite picture={icon} type="contained" x={-30} w={50} h={50} />
          <label x={26} w={70} h={40} fit="shrink" size={30} {...bright} text={price} />
        </node>
      </layout>
    </sprite>
  );
}

interface DealProps extends ButtonProps {
  /** The currency's picture, or the field that gets its node. */
  icon?: string;
  iconNode?: string;
  /** The field that gets the price's label. */
  price: string;
}

/** A button that tells what it does and, beside that, what it costs. */
export function DealButton({ w = 340, size = 34, icon, iconNode, price, ...rest }: DealProps): Element {
  const iconSize = Math.min(56, w * 0.15);
  return (
    <TextButton w={w} size={size} textX={w * -0.21} textWidth={w * 0.42} {...rest}>
      <sprite
        picture={icon}
        type="contained"
        x={w * 0.1}
        y={4}
        w={iconSize}
        h={iconSize}
        bindNode={iconNode}
      />
      <label
        name={price}
        x={w * 0.31}
        y={4}
        w={w * 0.27}
        h={44}
        fit="shrink"
        size={size - 4}
        {...bright}
        bind={price}
      />
    </TextButton>
  );
}
