/*
 * Gives the rest of the game a single object through which to ask the adventure's rules. Most
 * methods pass the question on to a rule module, adding the current account or adventure save
 * where it is needed. The class itself keeps little: the hero's attribute totals, his last known
 * power and the arena's ranking. The first two are not worked out when read, so a change of gear
 * must be followed by setTotalAttNum and setTotalPower, as useNewEquip does.
 */
import { type AdventureNeighbour, neighbours } from '../../account/neighbours';
import type { EquipInfo } from '../../account/save/AdventureInfo';
import { account, adventureInfo } from '../../account/smc';
import { FightAttEnum } from '../../core/enums/FightAttEnum';
import { GameEvent } from '../../core/GameEvent';
import { Step } from '../../core/guide/Step';
import { Singleton } from '../../core/Singleton';
import { services } from '../../core/services';
import { GameMgr } from '../../restaurant/game/GameMgr';
import { attributeBonusText } from '../../tables/attributeBonusText';
import { attributeValueText } from '../../tables/attributeValueText';
import type { ChefConfigData } from '../../tables/ChefConfigData';
import { GlobalConfigData } from '../../tables/GlobalConfigData';
import type { keyValue } from '../../tables/lists';
import { getRandomPvpRobotBase, initRobots, type PvpRankInfo, rankTier } from '../arena/ranking';
import { checkLoot, startCheckTrigger, startRobotCheckTrigger } from '../territory/looting';
import { randomOpponent, randomOpponentFace, rollSlot, rollSuperSlot } from '../territory/opponents';
import { refreshDis, relaxedServants } from '../territory/race';
import { territoryCallBack } from '../territory/servants';
import { addTerritoryRecord } from '../territory/settlement';
import { staminaEffect, staminaText } from '../territory/stamina';
import { drawSkin, earnedHammers } from './draws';
import { HeroTotals } from './HeroTotals';
import { chestStage, fullDropList, gainIdleTime, idleLimit } from './idle';
import { equipPower } from './power';
import { fromPot, ofLevel, ofPart, ofRow } from './rollGear';
import { isUnwanted, sell } from './sale';
import { partEquip, putOn, wornGear } from './slots';
import { attributeHelp, attributeName, skillText } from './texts';

const skinsInARow = 5;

/** What the battle, the screens and the rest of the game ask the adventure's rules. */
export class AdventureMgr extends Singleton implements AdventureNeighbour {
  static get Instance(): AdventureMgr {
    return AdventureMgr.GetInstance();
  }

  /** The lesson of the idle field is over. */
  passIdleGuide = false;
  /**
   * Answers the questions about attributes below; setTotalAttNum refreshes it from the account's
   * map.
   */
  private readonly totals = new HeroTotals();
  /**
   * The power as of the last setTotalPower, 0 before the first; getTotalPower returns it without
   * counting again.
   */
  private power = 0;

  // How strong the hero is

  setTotalAttNum(): void {
    this.totals.refresh(account().map);
  }
  getTotalAttNumByType(kind: FightAttEnum, asFraction = true): number {
    return this.totals.own(kind, asFraction);
  }
  getChefAttByEnum(kind: FightAttEnum, asPercent = false): number {
    return this.totals.bonus(kind, asPercent);
  }
  isTrigger(kind: FightAttEnum): boolean {
    return this.totals.isTrigger(kind);
  }
  calcuEquipPower(equip: EquipInfo): number {
    return equipPower(equip);
  }
  getTotalPower(): number {
    return this.power;
  }
  /** Those who hear of the change can still ask for the power before it. */
  setTotalPower(isShown = true): void {
    // Adds up the gear worn now, and with none worn the sum starts and ends at 0.
    const power = wornGear(adventureInfo()).reduce((sum, equip) => sum + equipPower(equip), 0);
    const change = power - this.power;
    if (isShown) {
      // Gets the old power, the direction and the size of the change: from 500 to 620 it is told
      // 500, true and 120, from 500 to 450 it is told 500, false and 50.
      services.gui.toastPowerNum(this.power, change >= 0, Math.abs(change));
      services.message.dispatchEvent(GameEvent.RefreshAdventurePower, [this.power, change, power]);
    }
    // Stored even when nothing is shown, so that the next change is measured from here.
    this.power = power;
    // A task that asks for power works it out by itself, silently.
    if (isShown) neighbours.tasks.refreshTaskProgress();
  }

  /** The battle goes on behind the restaurant, but without a sound. */
  playAdvEffect(name: string): void {
    // Asked at each sound, so going into the restaurant silences the next effect and does not cut
    // off one already playing.
    if (!GameMgr.Instance.isInShopPart) services.audio.playEffect(name);
  }

  // Texts

  getAttTitle(kind: FightAttEnum): string {
    return attributeName(kind);
  }
  getAttNumDesc({ key, value }: keyValue): string {
    return attributeValueText(key, value);
  }
  getSkillAttByEnum(kind: FightAttEnum, value: number): string {
    return attributeBonusText(kind, value);
  }
  getSecondAttDesc(kind: FightAttEnum): string {
    return attributeHelp(kind);
  }
  getChefSkillDesc(part: number): string {
    return skillText(this.totals, part);
  }

  // Equipment

  getNewEquipByBox(): EquipInfo {
    return fromPot();
  }
  getRandomEquipByLevel(rank: number, level = 0): EquipInfo {
    return ofLevel(rank, level);
  }
  getEquip(equipId: number, rank: number): EquipInfo | null {
    return ofRow(equipId, rank);
  }
  getEquipByTypeAndRank(rank: number, part: number): EquipInfo {
    return ofPart(rank, part);
  }
  /**
   * Gives null when the part has nothing on, so callers have to check.
   */
  getPartEquip(part: number): EquipInfo | null {
    return partEquip(adventureInfo(), part);
  }
  useNewEquip(equip: EquipInfo, part: number): void {
    // The gear goes on first, because both the totals and the power are worked out from what is
    // worn.
    putOn(adventureInfo(), equip, part);
    this.setTotalAttNum();
    // During the guide's adventure step the power changes silently, without the toast, the event
    // or the refresh of tasks.
    this.setTotalPower(account().guideStep !== Step.adventure);
    const battle = GameMgr.Instance.adventure?.AdventureModel;
    // Gear can be changed with no adventure loaded; then there is no battle model to bring up to
    // date.
    if (!battle) return;
    // A part already waiting is not listed twice, however often its gear is changed.
    if (!battle.waiteAttackPart.includes(part)) battle.waiteAttackPart.push(part);
    // Only the full health follows the new gear at once; the totals were refreshed above, so this
    // reads the new value.
    battle.base_hp = this.getTotalAttNumByType(FightAttEnum.hp);
  }
  checkEquipIsSeal(equip: EquipInfo): boolean {
    return isUnwanted(adventureInfo(), equip);
  }
  sealEquip(equip: EquipInfo): void {
    sell(equip);
  }

  // Idle income, draws and the red dot

  readonly gainIdleTime = gainIdleTime;
  getIdleSilverLimit(): number {
    return idleLimit(adventureInfo());
  }
  getIdleRewardIntarval(percent: number): number {
    return chestStage(percent);
  }
  /** Free starts a day, and in seconds: the first start, how much longer each further one lasts, the longest. */
  getAutoCollect(): number[] {
    return GlobalConfigData.getAutoCollect();
  }
  drawChefSkin(): ChefConfigData {
    return drawSkin(account());
  }
  drawChefSkinMutipul(): ChefConfigData[] {
    // The draws run one after another on the same account, so each sees what the one before it
    // changed there.
    return Array.from({ length: skinsInARow }, () => drawSkin(account()));
  }
  /**
   * By default it only asks; isTaken is handed on as it is to earnedHammers.
   */
  getTempHammer(isTaken = false): number {
    return earnedHammers(account(), isTaken);
  }
  getBaseRootRedDot(): boolean {
    // Any one of four things lights the dot: a point's end waiting to be shown, a full list of
    // drops, idle time at its limit, or automatic opening that is switched on but paused. With no
    // adventure loaded the first counts as 0 and the others are still looked at.
    const { adventure, adv_isAutoOpenBox, adv_autoBoxPause } = GameMgr.Instance;
    return (
      (adventure?.AdventureModel.tempPointEndShow ?? 0) !== 0 ||
      adventureInfo().idleReward.length >= fullDropList ||
      adventureInfo().idleTime >= this.getIdleSilverLimit() ||
      (adv_isAutoOpenBox && adv_autoBoxPause)
    );
  }

  // The territories

  readonly getTerritoryReward = rollSlot;
  /**
   * These rules are held as plain fields, without a wrapper: callers reach the imported functions
   * directly, with the same arguments and results. A change of signature in a rule module
   * therefore shows at once in this class's own interface.
   */
  readonly getTerritoryRewardSuper = rollSuperSlot;
  readonly getRelaxServants = relaxedServants;
  readonly getTerritoryEffect = staminaEffect;
  readonly getTerritoryEffectDesc = staminaText;
  readonly getRandomRobotBase = randomOpponentFace;
  readonly getRandomRobot = randomOpponent;
  readonly checkLoot = checkLoot;
  readonly startCheckTrigger = startCheckTrigger;
  readonly startRobotCheckTrigger = startRobotCheckTrigger;
  readonly refreshDis = refreshDis;
  readonly territoryCallBack = territoryCallBack;
  readonly addTerritoryRecord = addTerritoryRecord;

  // The arena

  rankList: PvpRankInfo[] = [];
  readonly initRobots = initRobots;
  readonly getRandomPvpRobotBase = getRandomPvpRobotBase;
  /** Ranked once in a run of the game. */
  getCurRankData(): readonly PvpRankInfo[] {
    // An empty list stands for "not ranked yet". Later calls get the same array, so whoever
    // changes rankList changes what all of them see, and emptying it brings a new ranking.
    if (!this.rankList.length) this.rankList = rankTier();
    return this.rankList;
  }
}
