/**
 * What can be strong about the hero, a monster or a piece of equipment. Tables and saved games hold the numbers.
 * All but attack, hit points, times and lengths count in hundredths of a percent.
 */
export enum FightAttEnum {
  attack = 1,
  hp = 2,
  /** Seconds between two attacks of a piece. */
  creatSpeed = 3,
  leech = 11,
  criticalHit = 12,
  combo = 13,
  parry = 14,
  damageBoost = 15,
  damageReduction = 16,
  criticalHitDamage = 17,
  /** Weakens a monster's leech. */
  zhongshang = 21,
  reduceCritical = 22,
  noParry = 24,
  hpAdd = 32,
  creatSpeedAdd_part1 = 33,
  creatSpeedAdd_part2 = 34,
  creatSpeedAdd_part3 = 35,
  creatSpeedAdd_part4 = 36,
  creatSpeedAdd_part5 = 37,
  creatSpeedAdd_part6 = 38,
  attackAdd_part1 = 39,
  attackAdd_part2 = 40,
  attackAdd_part3 = 41,
  attackAdd_part4 = 42,
  attackAdd_part5 = 43,
  attackAdd_part6 = 44,
  /** The spatula's split shot. */
  fenlieRate = 111,
  fenlieDamage = 112,
  /** The steamer's heavy hit. */
  zhongjiRate = 121,
  zhongjiDamage = 122,
  /** The cleaver slows down, for some seconds. */
  jiansuRate = 131,
  jiansuDamage = 132,
  jiansuTime = 133,
  /** The oven stuns, for some seconds. */
  yunxuanRate = 141,
  yunxuanTime = 142,
  /** The oil pan kills at once, and hurts a boss. */
  jisiRate = 151,
  bossDamageAdd = 152,
  /** The stew pot pushes back. */
  tuizouRate = 161,
  tuizouLength = 162,
  tuizouLengthAdd = 163,
  /** In minutes. */
  idleTimeAdd = 201,
}
