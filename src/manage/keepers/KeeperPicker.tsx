/*
 * Lists the shopkeepers and shows the chosen one large, with his name and skill. The hiring page
 * and the panel that fills a place each have a picker of their own and steer it from outside: they
 * set `onPick`, then call `choose` for the first one. A tap on a card goes through `choose` as
 * well and is passed on afterwards; a call from code isn't, so the caller brings its own buttons
 * up to date.
 */
import { smc } from '../../account/smc';
import { AudioType } from '../../core/enums/AudioType';
import { GameEvent } from '../../core/GameEvent';
import { bright, warm } from '../../core/looks/letters';
import { Hearing } from '../../core/screens/Hearing';
import { services } from '../../core/services';
import type { NodeProps } from '../../engine/scene/prefab/elements';
import type { Element } from '../../engine/scene/prefab/Prefab';
import type { Label } from '../../engine/scene/ui/Label';
import type { ListView } from '../../engine/scene/ui/ListView';
import type { Skeleton } from '../../engine/scene/ui/Skeleton';
import { ShopKeeperConfigData } from '../../tables/ShopKeeperConfigData';
import { KeeperCard, KeeperCardPrefab, keeperCard } from './KeeperCard';
import { canHire, skillText } from './rules';

/** All shopkeepers, and one of them in person with what he can do. */
export class KeeperPicker extends Hearing {
  spKeeper!: Skeleton;
  labelName!: Label;
  labelSkillName!: Label;
  labelSkillDesc!: Label;
  memberList!: ListView;
  /** Whether those that the player can hire now have a red dot. */
  marksOffers = false;
  /**
   * One listener at a time; a new one replaces the old.
   */
  onPick: ((keeper: ShopKeeperConfigData) => void) | null = null;
  private chosenId = 0;

  override onLoad(): void {
    // The index refers to the order of `getAllData`, here as in `onSelect` and in the count that
    // `choose` sets.
    this.memberList.onRender = (cell, index) => {
      const keeper = ShopKeeperConfigData.getAllData()[index];
      const hasDot = this.marksOffers && canHire(smc.account.AccountModel, keeper);
      cell.getComponent(KeeperCard)!.show(keeper, keeper.id === this.chosenId, hasDot);
    };
    this.memberList.onSelect = (index) => {
      services.audio.playEffect(AudioType.Sound_2);
      const keeper = ShopKeeperConfigData.getAllData()[index];
      // Before `onPick`, so that a listener who reads `chosen` finds the new one.
      this.choose(keeper.id);
      this.onPick?.(keeper);
    };
    // The same choice once more, to draw the cards again: the new colleague loses his gray and his
    // lock, and the red dots are worked out anew.
    this.hear(GameEvent.KeeperUnlock, () => this.choose(this.chosenId));
  }

  get chosen(): ShopKeeperConfigData {
    // Needs somebody chosen: with id 0 there is no row to return.
    return ShopKeeperConfigData.getDataById(this.chosenId)!;
  }

  /** 0 shows nobody. */
  choose(id: number): void {
    this.chosenId = id;
    // Comes after `chosenId`, because the cards compare themselves with it when they are drawn.
    this.memberList.numItems = ShopKeeperConfigData.getAllData().length;
    const keeper = ShopKeeperConfigData.getDataById(id);
    showFigure(this.spKeeper, keeper);
    // The texts are emptied when nobody is chosen, so nothing of the one before remains.
    this.labelName.text = keeper?.getName() ?? '';
    this.labelSkillName.text = keeper?.getSkillName() ?? '';
    this.labelSkillDesc.text = keeper ? skillText(keeper) : '';
  }
}

/** The shopkeeper in person. */
export function showFigure(view: Skeleton, keeper: ShopKeeperConfigData | undefined): void {
  if (!keeper) {
    // Takes the figure of the one before off the screen.
    view.data = null;
    return;
  }
  // Folder and file share one name: a `spineName` of `cook` gives `spine/cook/cook`. The idle
  // movement then runs in a loop.
  view.figure = `spine/${keeper.spineName}/${keeper.spineName}`;
  view.setAnimation(0, 'idle', true);
}

/** `bind` hands over the `KeeperPicker`. */
export function Keepers(props: NodeProps): Element {
  // The caller's props go onto the root node, so each page sets place, scale and binding for
  // itself.
  return (
    <node use={KeeperPicker} {...props}>
      <sprite picture="texture/ShopKeeperView/office" y={220} w={600} h={309} />
      <skeleton name="spKeeper" x={-150} y={104} scale={1.5} bind="spKeeper" />
      <label x={-150} y={86} w={230} h={38} fit="shrink" size={30} {...bright} bind="labelName" />
      <sprite picture="texture/ui/row" x={134} y={216} w={290} h={252}>
        <layout y={2} direction="column" gap={10}>
          <label w={256} fit="wrap" size={27} lineHeight={29} color={warm} bind="labelSkillName" />
          <label w={256} fit="wrap" size={22} lineHeight={27} bind="labelSkillDesc" />
        </layout>
      </sprite>
      <list
        name="memberList"
        y={-142}
        w={600}
        h={386}
        template={KeeperCardPrefab}
        cell={keeperCard}
        columns={4}
        gap={10}
        bind="memberList"
      />
    </node>
  );
}
