/*
 * Plays the automatic opening of pots by stepping the scene tree, with an adventure neighbour
 * whose pieces have fixed ranks and are sold below rank 5. It follows one run through its pause,
 * its resumption and its end.
 */
import { expect, test } from 'vitest';
import { type AdventureNeighbour, joinAccount, neighbours } from '../../account/neighbours';
import { EquipInfo } from '../../account/save/AdventureInfo';
import { Device } from '../../account/testing/device';
import { tree } from '../../engine/scene/SceneTree';
import { GameMgr } from './GameMgr';

const play = (seconds: number) => {
  for (let frame = 0; frame < seconds * 10; frame++) tree.step(0.1);
};

test('pots open one round after the other until a wanted piece waits, which is kept at once', async () => {
  const account = await new Device().start();
  const { adventureInfo: info } = account.map;
  // Only the third piece is kept, so two are sold before the pause.
  const ranks = [1, 1, 5, 1, 1, 1, 1];
  const sold: EquipInfo[] = [];
  const game = GameMgr.Instance;
  const adventure: AdventureNeighbour = {
    ...neighbours.adventure,
    getNewEquipByBox: () => new EquipInfo(101, 1, ranks.shift()),
    checkEquipIsSeal: ({ rank }: EquipInfo) => rank < 5,
    sealEquip: (equip: EquipInfo) => void sold.push(equip),
  };
  joinAccount({ adventure });
  Object.assign(game, { adv_isAutoOpenBox: true, adv_autoBoxPause: false });
  account.boxNum = 6;

  game.startOpenBox();
  expect(sold).toHaveLength(1);
  // Started anew while a round is due: there is still one round at a time.
  game.startOpenBox();
  play(4);
  expect([sold.length, info.tempEquips.length, game.adv_autoBoxPause]).toEqual([2, 1, true]);
  // Twenty more seconds open nothing while the piece waits: 6 pots less two sold and one kept
  // leave 3.
  play(20);
  expect(account.boxNum).toBe(3);

  // With the piece gone and the pause lifted, the last three pots open, and running out ends
  // automatic opening.
  info.tempEquips = [];
  game.adv_autoBoxPause = false;
  game.startOpenBox();
  play(20);
  expect([account.boxNum, info.openBoxTimes, game.adv_isAutoOpenBox]).toEqual([0, 6, false]);
});
