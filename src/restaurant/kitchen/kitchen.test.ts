/*
 * Runs the cutting station, the belt and the washing place together on one headless street with
 * stalls 1 to 4. The street is opened once and shared, so plates, bowls and stall states carry
 * over from test to test and their order matters: the plate asked for in the first test is the one
 * the second follows to stall 4. Steps either wait for a state or run the clock for a set time.
 */
import { beforeAll, expect, it } from 'vitest';
import { account } from '../../account/smc';
import { GameEvent } from '../../core/GameEvent';
import { services } from '../../core/services';
import type { Headless } from '../../engine/headless/Headless';
import { designWidth } from '../../engine/scene/SceneTree';
import { GameMgr } from '../game/GameMgr';
import { openStreet, stallAt } from '../testing/openStreet';
import { CookBase } from './CookBase';
import { PreparFood } from './PreparFood';
import { Wash } from './Wash';

let game: Headless;
let cutting: CookBase;
let wash: Wash;
beforeAll(async () => {
  game = await openStreet([1, 2, 3, 4]);
  const { cookNode, washNode } = GameMgr.Instance.shop.ShopView;
  cutting = cookNode.getComponentInChildren(CookBase)!;
  wash = washNode.getComponentInChildren(Wash)!;
});
/**
 * Looked up at each call, since the street is opened only in `beforeAll`.
 */
const street = () => GameMgr.Instance.shop;

it('cuts ahead up to what the table holds, and goes on when a plate has left', async () => {
  const { ShopModel: model } = street();
  await game.until(() => !model.needMaterialStallIdList.length && !cutting.isTween, 'a full table', 200);
  expect(model.saveFoodLsit).toHaveLength(account().savePlateNum);
  // A tap on an idle station returns before `end`, so it adds no plate.
  cutting.btn_addSpeed();
  expect(model.saveFoodLsit).toHaveLength(account().savePlateNum);
  model.AddNeedMaterialStallId(4);
  expect(model.saveFoodLsit).toHaveLength(account().savePlateNum - 1);
  // The station looks for free room once a second, so 1.1 seconds are sure to hold one look.
  await game.run(1.1);
  expect(cutting.isTween).toBe(true);
  cutting.btn_addSpeed();
  // The plate is put on the list only after the pool has been awaited, hence the short run.
  await game.run(0.1);
  expect(model.saveFoodLsit).toHaveLength(account().savePlateNum);
});

it('brings a plate past the other stalls to the one that asked', async () => {
  const { ShopModel: model, ShopView: view } = street();
  for (const { StallModel } of model.stalls) StallModel.hasMaterialChance = false;
  await game.until(() => !view.foodRoot.children.length, 'an empty belt');
  expect(model.stalls.map(({ StallModel }) => StallModel.hasMaterialChance)).toEqual([
    false,
    false,
    false,
    true,
  ]);
});

it('stops the belt while more bowls wait than there is room for', async () => {
  const { ShopModel: model, ShopView: view } = street();
  model.AddNeedMaterialStallId(1);
  const plate = view.foodRoot.children.find((node) => node.getComponent(PreparFood))!;
  for (let i = 0; i < 3; i++) await view.creatDirtyBowl(4);
  await game.until(() => model.pauseLine, 'the stop');
  const { x, y } = plate;
  const bowls = view.dirtyBowls.length;
  // The event makes riders drop their tween and start again; `startMove` must refuse while the
  // belt is paused, or the plate would move.
  services.message.dispatchEvent(GameEvent.TransportSpeedUp, true);
  street().creatDirtyBowl(4);
  await game.run(0.3);
  expect(plate).toMatchObject({ x, y });
  expect(view.dirtyBowls, 'no bowl for a dish eaten now').toHaveLength(bowls);
  services.message.dispatchEvent(GameEvent.TransportSpeedUp, false);
  await game.until(() => wash.isTween, 'the washer');
  // Finishing one bowl makes the washer take the next, which lowers the number that waits and
  // frees the belt.
  wash.btn_addSpeed();
  await game.run(0.3);
  expect(model.pauseLine).toBe(false);
  await game.until(() => stallAt(1).stall.StallModel.hasMaterialChance, 'the plate');
});

it('works a quarter faster under the eyes of the manager, but only at what is under way', async () => {
  await game.until(() => !wash.isTween, 'a rest');
  const { washSpeed } = account();
  wash.addBowl();
  await game.until(() => wash.isTween, 'the washer');
  services.message.dispatchEvent(GameEvent.AdminSupervise, true);
  await game.run(washSpeed / 2);
  // Half the time at 1.25 times the pace fills 0.5 * 1.25 = 0.625 of the bar.
  expect(wash.proSprite.fillRange).toBeCloseTo(0.625, 1);
  services.message.dispatchEvent(GameEvent.AdminSupervise, false);
  expect(wash.speedUpNode.active).toBe(false);
});

it('calls out words that fit the screen, at its very edge', async () => {
  const { tipsCtr } = cutting;
  tipsCtr.showTips('Dish preparation is complete!');
  await game.run(0.2);
  const { worldPosition, width } = tipsCtr.node;
  // Half the width added to the distance from x = 0 gives the farther edge, whichever side the
  // label is on.
  expect(Math.abs(worldPosition.x) + width / 2).toBeLessThan(designWidth / 2);
});

it('does not finish the bowl at hand, and let the belt go on, when the lesson about the stopped belt begins', async () => {
  for (let bowl = 0; bowl < 3; bowl++) wash.addBowl();
  await game.until(() => wash.proSprite.fillRange > 0.95, 'a bowl that is nearly clean');
  services.message.dispatchEvent(GameEvent.WashPause);
  // Shorter than the 0.8 seconds after which `pause` stops the work again, so this checks the stop
  // at the event itself.
  await game.run(0.7);
  expect(wash.proSprite.fillRange).toBeGreaterThan(0.9);
  // The fill drops only when a new bowl starts at 0, after two looks without a guide have resumed
  // the work.
  await game.until(() => wash.proSprite.fillRange < 0.9, 'the next bowl, since no guide came');
});
