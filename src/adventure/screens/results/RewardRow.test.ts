/*
 * Checks in the running game that a long reward name fits into the victory popup. It opens the
 * real screen, replaces a name by one of four lines and compares the edges of picture, name and
 * button in world coordinates.
 */
import { afterEach, beforeAll, expect, it, vi } from 'vitest';
import { shown, shownParts, startGame } from '../../../../test/playGame';
import { CommonRewardData } from '../../../core/CommonRewardData';
import { DropType } from '../../../core/enums/DropType';
import { services } from '../../../core/services';
import { UIID } from '../../../core/UIID';
import type { Headless } from '../../../engine/headless/Headless';
import type { Node } from '../../../engine/scene/Node';
import { RewardCell } from '../../../goods/Cell';
import { FightKind } from './endFight';
import { RewardRow } from './RewardRow';

let game: Headless;
// The game is started once for the file, before its test.
beforeAll(async () => {
  game = await startGame();
});
afterEach(() => vi.restoreAllMocks());

/**
 * World y grows upwards, and the anchor tells how the height is split around the node's origin.
 * With height 88, anchorY 1 and the origin at 0, the top is 0 and the bottom -88.
 */
const edges = (node: Node) => {
  const { y } = node.toWorld(0, 0);
  return { top: y + node.height * (1 - node.anchorY), bottom: y - node.height * node.anchorY };
};

it('keeps a name of four lines between its picture and the button', async () => {
  services.gui.open(UIID.AdventureSuccessView, FightKind.point);
  await game.until(() => shown('btn_AdGet'), 'the victory');
  await game.run(1);
  // The last row is the advert's, the one with the button `btn_AdGet` beneath it.
  const row = shownParts(RewardRow).at(-1)!;
  row.show([new CommonRewardData(DropType.gold, 0, 1)]);
  // Written after `show`, which would replace it with the item's own name.
  row.names[0].text = 'one\ntwo\nthree\nfour';
  const name = edges(row.names[0].node);
  expect(name.top).toBeLessThan(edges(shownParts(RewardCell, row.node)[0].node).bottom);
  expect(name.bottom).toBeGreaterThan(edges(shown('btn_AdGet')!).top);
});
