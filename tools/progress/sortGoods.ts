/*
 * Drags one front good onto another of the same kind by sending touches to the scene tree, with
 * game time run between them.
 */
import type { Headless } from '../../src/engine/headless/Headless';
import { tree } from '../../src/engine/scene/SceneTree';
import { GoodsItem } from '../../src/manage/challenge/GoodsItem';
import { shown } from '../../test/playGame';

/** The market's challenge: carries a good to another of its kind. The turn varies which. */
export async function sortGoods(game: Headless, turn: number): Promise<void> {
  const goods = (shown('goodsLayer')?.children ?? [])
    .map((node) => node.getComponent(GoodsItem)!)
    .filter((item) => item?.isFront && !item.isFlying);
  // A differing basket also rules out the item itself. Each pair turns up twice, once in either
  // direction.
  const pairs = goods.flatMap((item) =>
    goods
      .filter(({ good }) => good.kind === item.good.kind && good.basket !== item.good.basket)
      .map((twin) => [item, twin]),
  );
  // Math.max keeps the remainder from being NaN when there are no pairs; then item is undefined
  // and the drag is skipped.
  const [item, twin] = pairs[turn % Math.max(1, pairs.length)] ?? [];
  if (item) {
    const from = item.node.worldPosition;
    const to = twin.node.worldPosition;
    tree.touches.down(1, from.x, from.y);
    await game.run(0.1);
    tree.touches.move(1, (from.x + to.x) / 2, (from.y + to.y) / 2);
    await game.run(0.05);
    tree.touches.move(1, to.x, to.y);
    tree.touches.up(1, to.x, to.y);
  }
  await game.run(1, 1 / 20);
}
