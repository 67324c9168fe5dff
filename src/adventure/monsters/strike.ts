/*
 * Carries out one blow of a monster, called from the attack event of its animation. A figure
 * listed in monsterBullets throws something and hurts the hero when it lands; the rest hurt him at
 * once. Both ways end in hurt, which also heals the monster by its leech.
 */
import { FightAttEnum } from '../../core/enums/FightAttEnum';
import { GameTool } from '../../core/GameTool';
import { giveBack, takeNode } from '../../core/pools';
import { Shop_prefabEnum } from '../../core/Shop_prefabEnum';
import { flightSpeed, fly } from '../battle/flight';
import { AdventureMgr } from '../rules/AdventureMgr';
import type { Monster } from './Monster';

/** What those throw who strike from afar, by their figure. */
export const monsterBullets: Readonly<Record<number, Shop_prefabEnum | undefined>> = {
  2: Shop_prefabEnum.monsterBullet2,
  3: Shop_prefabEnum.monsterBullet3,
  6: Shop_prefabEnum.monsterBullet6,
  7: Shop_prefabEnum.monsterBullet7,
};

/**
 * The whole in ten-thousandths: 2000 means 20 percent.
 */
const one = 10_000;

export function strike(monster: Monster): void {
  const { MonsterModel: model } = monster;
  model.hasAttack = true;
  const bullet = monsterBullets[model.cfg.monsterModel];
  if (bullet) farAttack(monster, bullet);
  else hurt(monster);
}

function farAttack(monster: Monster, bullet: Shop_prefabEnum): void {
  const { bulletRoot, guestNode: hero } = monster.battle.view;
  const { x, y } = monster.MonsterView!.node;
  const seconds = GameTool.getDistance({ x, y }, hero) / flightSpeed;
  const node = bulletRoot.addChild(takeNode(bullet));
  // The curve bends over the midpoint, and lower the farther off the hero is: from (300, 0) to a
  // hero at x = -200 it bends by (50, 200).
  const by = { x: (hero.x + x) / 2, y: 400 + y + 0.4 * (hero.x - x) };
  fly(node, { from: { x, y }, by, to: { x: hero.x + 100 - seconds, y }, seconds, turns: true }, () => {
    // It lands even if the thrower has fallen meanwhile, but not in the next fight.
    if (monster.isValid) hurt(monster);
    giveBack(bullet, node);
  });
}

function hurt(monster: Monster): void {
  const { battle, MonsterModel: model, MonsterView: view } = monster;
  const plain = model.base_attack * (1 + model.getSecondAttNumByType(FightAttEnum.damageBoost) / one);
  const isCritical = model.isTrigger(FightAttEnum.criticalHit);
  const extra = isCritical ? model.getSecondAttNumByType(FightAttEnum.criticalHitDamage) / one : 0;
  const damage = plain * (1 + extra);
  const wound = AdventureMgr.Instance.getChefAttByEnum(FightAttEnum.zhongshang);
  // The hero's zhongshang takes away from the leech, but never below nothing.
  const leech = Math.max(0, model.getSecondAttNumByType(FightAttEnum.leech) - wound);
  // With a damage of 180, a leech of 1000 and a wound of 400, it heals 10.
  const heal = Math.floor((damage * leech) / one);
  if (heal > 0 && battle.isTarget(monster)) {
    battle.view.numbers.monsterLeechEffect(view!.node, heal);
    model.realHp += heal;
    view!.showBlood();
  }
  battle.beAttack(damage, isCritical ? 1 : 0, plain);
}
