import { beforeAll, expect, it } from 'vitest';
import { shown } from '../../../test/playGame';
import type { Headless } from '../../engine/headless/Headless';
import { Label } from '../../engine/scene/ui/Label';
import { account, openStreet } from '../../restaurant/testing/openStreet';
import { Opening } from './Opening';
import { ShopLevelAtt } from './ShopLevelAtt';

let game: Headless;
beforeAll(async () => {
  game = await openStreet([1]);
});

const parts = <T extends Opening | ShopLevelAtt>(screen: string, kind: new () => T): T[] => {
  const queue = [shown(screen)!];
  for (const node of queue) queue.push(...node.children.filter(({ active }) => active));
  return queue.flatMap((node) => node.getComponent(kind) ?? []);
};
const opened = (screen: string) => parts(screen, Opening).map(({ desc }) => desc.text);
const bonuses = (screen: string) =>
  parts(screen, ShopLevelAtt).map(({ labelDesc, labelValue, labelNext, nextNode }) =>
    [labelDesc.text, labelValue.text, nextNode.active ? labelNext.text : ''].join(' '),
  );
const text = (name: string) => shown(name)!.getComponent(Label)!.text;

it('announces a new level and pays just what it showed, once it is closed', async () => {
  const { gold } = account();
  account().shopLevel = 2;
  await game.until(() => shown('ShopUpgradeView'), 'the announcement');
  await game.run(0.5);
  expect(bonuses('ShopUpgradeView')).toEqual(['总收入 +0% +5%', '来客数量 +6 +7']);
  expect(opened('ShopUpgradeView')).toEqual(['口口筋道爆锤摊', '顾客事件', '签到功能', '宝物']);
  const shownReward = text('numLabel');
  expect(account().gold).toBe(gold);
  await game.tap(shown('btn_close')!);
  await game.until(() => shown('CommonRewardGetView'), 'the reward');
  await game.run(1);
  await game.tap(shown('beside')!);
  expect(account().gold - gold).toBe(Number(shownReward));
});

it('has nothing to open at the last level', async () => {
  account().usr.shopLevel = 6;
  account().shopLevel = 7;
  await game.until(() => shown('ShopUpgradeView'), 'the announcement');
  await game.run(0.5);
  expect([bonuses('ShopUpgradeView')[0], opened('ShopUpgradeView')]).toEqual(['总收入 +35% +40%', []]);
  await game.tap(shown('btn_close')!);
});
