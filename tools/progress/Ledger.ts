import { smc } from '../../src/account/smc';
import { GameEvent } from '../../src/core/GameEvent';
import { services } from '../../src/core/services';
import type { Headless } from '../../src/engine/headless/Headless';
import type { Node } from '../../src/engine/scene/Node';
import { tree } from '../../src/engine/scene/SceneTree';
import { Label } from '../../src/engine/scene/ui/Label';
import { Sprite } from '../../src/engine/scene/ui/Sprite';
import { FoodConfigData } from '../../src/tables/FoodConfigData';
import { sum } from '../../src/tables/lists';
import { shown } from '../../test/playGame';
import { screenOf, textIn } from './sight';

/** What the player counts, by the picture that stands for it on rewards and prices. */
const purses = {
  ic_igold: () => smc.account.AccountModel.usr.copper,
  ic_idiamond: () => smc.account.AccountModel.usr.gold,
  ic_cubu: () => smc.account.AccountModel.map.adventureInfo.cloth,
  sichou: () => smc.account.AccountModel.map.adventureInfo.silk,
  ic_baoguo: () => smc.account.AccountModel.usr.bag,
  shuxinjuan: () => smc.account.AccountModel.usr.refreshCardNumn,
  shishengganxiang: () => smc.account.AccountModel.usr.inspiration,
  icon_reward18: () => smc.account.AccountModel.usr.refreshToolsNum,
  icon_reward19: () => smc.account.AccountModel.usr.autoMergeToolNum,
  icon_reward20: () => smc.account.AccountModel.usr.timePauseToolNum,
  icon_reward22: () => smc.account.AccountModel.map.adventureInfo.clock,
  chuizi: () => smc.account.AccountModel.usr.hammerNum,
  ic_iaixin: () => smc.account.AccountModel.usr.totalHeartNum,
  ic_baoqi: () => smc.account.AccountModel.usr.treasureGold,
  ic_xunbao: () => smc.account.AccountModel.usr.treasureTool,
  icon_reward27: () => smc.account.AccountModel.map.saveKeeper.gold,
};
type Kind = keyof typeof purses;
type Amount = [kind: Kind, count: number];
const kinds = Object.keys(purses) as Kind[];

const kindOf = (node: Node): Kind | undefined => {
  const name = node.getComponent(Sprite)?.frame?.path.split('/').at(-1);
  return kinds.find((kind) => kind === name);
};

const units: Record<string, number> = { '': 1, K: 1e3, M: 1e6, G: 1e9 };
/** "x1.25K" and "3/10" as numbers. */
const numbersIn = (text: string): number[] =>
  [...text.replace(/<[^>]*>/g, '').matchAll(/([\d.]+)([KMG]?)/g)].map(
    ([, n, unit]) => Number(n) * units[unit],
  );

/** The numbers that stand beside the picture of something that the player counts. */
function amounts(node: Node, found: Amount[] = []): Amount[] {
  if (!node.active || node.isFrozen || node.name === 'mainMenu') return found;
  const parts = node.children.filter(({ active }) => active);
  const kind = parts.map(kindOf).find(Boolean);
  if (kind) {
    for (const part of parts)
      for (const n of numbersIn(String(part.getComponent(Label)?.text ?? ''))) found.push([kind, n]);
  }
  for (const part of parts) amounts(part, found);
  return found;
}

const of = (all: readonly Amount[], kind: Kind): number[] =>
  all.filter(([one]) => one === kind).map(([, count]) => count);
/** Large numbers are written short. */
const slackOf = (count: number): number => (count < 1000 ? 0.5 : count * 0.006);

/** What the packs cost that are marked as sold in the restock screen, at their full price. */
const soldPacks = (): number =>
  smc.account.AccountModel.map.restockFoodList.reduce(
    (all, { id, num, isConsume }) => all + (isConsume ? num * FoodConfigData.getDataById(id)!.price : 0),
    0,
  );
/** The share of it that market and shopkeepers leave at best. */
const bestDeal = 0.8 * 0.7;
/** The heart box doesn't tell what helpers add. */
const help = 0.4;

/** Compares what the game shows as won or asks as a price with what the player then has more or less. */
export class Ledger {
  private held = new Map<Kind, number>();
  private rewards: Node | null = null;
  private won: Amount[] = [];
  private offers: Amount[] = [];
  private income = 0;
  private packs: unknown = null;
  private sold = 0;
  private bought = 0;
  private tapped = '';

  /** `gaps` gets what has changed otherwise than shown. */
  constructor(
    private readonly game: Headless,
    private readonly gaps: Set<string>,
  ) {
    services.message.on(
      GameEvent.CoinFly,
      (_, [piles]) => {
        this.income += sum(piles.map(({ num, mult }) => num * mult));
      },
      this,
    );
    // Sent after each sale, before other packs may be on offer.
    for (const event of [GameEvent.RefreshInventoryFoodNum, GameEvent.RefreshMainMenuTask] as const)
      services.message.on(event, this.noteSales, this);
  }

  /** Before anything is done: reads the screen. */
  open(): void {
    const rewards = shown('CommonRewardGetView');
    this.rewards = rewards;
    this.held = new Map(kinds.map((kind) => [kind, purses[kind]()]));
    this.won = rewards ? amounts(rewards) : [];
    this.offers = rewards ? [] : amounts(tree.root);
    const hearts = shown('labelHeartNum');
    if (hearts) this.offers.push(...numbersIn(textIn(hearts)).map((n): Amount => ['ic_iaixin', n]));
    this.income = 0;
    this.noteSales();
    this.bought = 0;
    this.tapped = '';
  }

  /** A button with a price of its own asks for no other. */
  tap(button: Node): void {
    const price = amounts(button);
    if (price.length) this.offers = price;
    this.tapped = `${screenOf(button)}/${button.name}`;
  }

  private noteSales(): void {
    const packs = smc.account.AccountModel.map.restockFoodList;
    const sold = soldPacks();
    this.bought += sold - (packs === this.packs ? this.sold : 0);
    this.packs = packs;
    this.sold = sold;
  }

  /** After it: what has changed must have been on the screen. */
  async close(): Promise<void> {
    for (let wait = 0; wait < 20 && shown('flyCoin'); wait++) await this.game.run(0.2);
    this.noteSales();
    const isTaken = shown('CommonRewardGetView') !== this.rewards;
    for (const kind of kinds) {
      const income = kind === 'ic_igold' ? this.income : 0;
      const won = isTaken ? sum(of(this.won, kind)) : 0;
      const change = purses[kind]() - this.held.get(kind)!;
      const rest = Math.abs(change - income - won);
      // Working shopkeepers buy packs by themselves, whatever else the player pays.
      const packs = kind === 'ic_igold' ? this.bought : 0;
      const offers = of(this.offers, kind);
      const isShown = [0, ...offers].some((offer) => {
        const slack = slackOf(won) + slackOf(offer) + (kind === 'ic_iaixin' ? 2 + offer * help : 0);
        return rest - offer >= Math.floor(packs * bestDeal) - slack && rest - offer <= packs + slack;
      });
      if (!isShown) this.gaps.add(`${this.tapped}: ${kind} ${change}, not ${income + won} or ${offers}`);
    }
  }

  /** What the player has, together with the reward that he has only to take. */
  total(): Partial<Record<Kind, number>> {
    const rewards = shown('CommonRewardGetView');
    const won = rewards ? amounts(rewards) : [];
    return Object.fromEntries(kinds.map((kind) => [kind, purses[kind]() + sum(of(won, kind))]));
  }
}
