/*
 * Runs the battle on the main field, which swings between endless waves of idle monsters and the
 * fight for a point. isIdleModel says which of the two is on and so which monsters can be hit.
 * startPoint clears the idle ones and sends the point's groups; the result is shown at once or
 * noted for later, and PointPassSuccess or PointPassFail then cleans up and returns to idling. The
 * paths, the view and refreshModel must all be ready before run, because making idle monsters
 * reads from each of them.
 */
import type { EquipInfo } from '../../account/save/AdventureInfo';
import { parts } from '../../account/save/AdventureInfo';
import { smc } from '../../account/smc';
import { GameEvent } from '../../core/GameEvent';
import { GameTool } from '../../core/GameTool';
import { services } from '../../core/services';
import { UIID } from '../../core/UIID';
import type { Point } from '../../engine/scene/Node';
import { instantiate } from '../../engine/scene/prefab/Prefab';
import type { AdventureField } from '../../restaurant/game/AdventureField';
import { GameMgr } from '../../restaurant/game/GameMgr';
import { AdventurePointConfigData } from '../../tables/AdventurePointConfigData';
import { TaskMgr } from '../../tasks/TaskMgr';
import type { Monster } from '../monsters/Monster';
import { idleMonster } from '../monsters/newMonster';
import { AdventureMgr } from '../rules/AdventureMgr';
import { AdventureModelComp, groupsOf } from './AdventureModelComp';
import { AdventureViewComp } from './AdventureViewComp';
import { Battle } from './Battle';
import type { MonsterPaths } from './BattleModel';
import { openBattlePools } from './battlePools';
import { rollDrop } from './idleDrops';

/** Out of sight; the battle goes on there. */
const away = 3000;
const bossLane = 1;

/** The main field: the hero fights idle monsters all the time, and for a point when the player says so. */
export class Adventure extends Battle implements AdventureField {
  AdventureModel!: AdventureModelComp;
  AdventureView: AdventureViewComp | null = null;
  readonly isTimed = false;

  protected override init(): void {
    this.add(AdventureModelComp);
  }

  get model(): AdventureModelComp {
    return this.AdventureModel;
  }
  /**
   * Null until load has finished, despite its type, which is why `show` asks AdventureView itself.
   */
  get view(): AdventureViewComp {
    return this.AdventureView!;
  }
  override get targets(): readonly Monster[] {
    const { isIdleModel, idle_monsterArray, monstersEnableArray } = this.model;
    return isIdleModel ? idle_monsterArray : monstersEnableArray;
  }
  getPartEquip(part: number): EquipInfo | null {
    return AdventureMgr.Instance.getPartEquip(part);
  }
  protected pickLane({ MonsterModel }: Monster): number {
    // The answer is an index into the model's rootPath.
    return MonsterModel.isBoss ? bossLane : GameTool.randInt(0, 2);
  }

  // The field

  async loadMovePathJSON(): Promise<void> {
    this.model.monsterPaths = await services.res.loadJson<MonsterPaths>('maps', 'data/monsterPath');
  }

  private async load(): Promise<void> {
    // If either load fails, AdventureView stays null and the next `show` tries again.
    const [prefab] = await Promise.all([
      services.res.load('maps', 'prefab/adventure/adventure', 'prefab'),
      openBattlePools(),
    ]);
    const node = instantiate(prefab);
    this.AdventureView = this.add(node.getComponent(AdventureViewComp)!);
    // Joining creates the view's drops, which its start uses, so it has to come before the node
    // enters the scene.
    this.view.join(this);
    services.gui.game.addChild(node);
  }

  async show(): Promise<void> {
    if (!this.AdventureView) await this.load();
    const { node } = this.view;
    // Over the street, which may have been built anew.
    node.setSiblingIndex(-1);
    node.setPosition(0, 0);
    node.isDrawn = true;
  }

  hide(): void {
    const { node } = this.view;
    node.setPosition(away, away);
    node.isDrawn = false;
  }

  run(): void {
    // Still set only if the game was closed after a victory but before endPoint. It is then
    // treated like a win that came while the player was away.
    if (smc.account.AccountModel.map.adventureInfo.isPointWon) this.model.tempPointEndShow = 1;
    this.changeToIdle();
  }

  /** Everything is as it should be before the next fight. */
  refreshModel(): void {
    const { model } = this;
    // Each part that has gear begins the fight ready to strike, with no cooldown to wait out.
    model.waiteAttackPart = parts.filter((part) => this.getPartEquip(part));
    model.monsterPoint = AdventurePointConfigData.getDataById(
      smc.account.AccountModel.map.adventureInfo.pointId,
    )!;
    model.monsterGroupCfgs = groupsOf(model.monsterPoint.monsters);
    // Sets the hit points to the hero's current total, so callers refresh the hit points on the
    // view afterwards.
    this.restoreHero();
    model.killMonsterNum = 0;
    model.isDecided = model.pause = false;
  }

  // The idle field

  private changeToIdle(): void {
    this.model.isIdleModel = true;
    services.message.dispatchEvent(GameEvent.RefreshAdvPointLv);
    // After a restart the player takes the reward of the last fight while these walk about.
    if (!this.model.idle_monsterArray.length) this.creatMonsterIdle();
  }

  private creatMonsterIdle(): void {
    // Until the lesson on idle monsters is over, no wave comes at all.
    if (AdventureMgr.Instance.passIdleGuide) this.monsterSingleCreat();
  }

  private monsterSingleCreat(): void {
    const { idle_monsterArray, idle_monsterArrayAll, monsterPaths, monsterPoint } = this.model;
    for (let i = 0; i < monsterPoint.idleNumber; i++) {
      // Each kind is drawn on its own, so a wave can hold the same kind several times.
      const monster = idleMonster(this, GameTool.randArray(monsterPoint.idleMonsterIds)!);
      // The last path is the idle area; the view scatters the saved drops over the same one.
      monster.MonsterModel.movePath = monsterPaths.rootPath.at(-1)!;
      idle_monsterArray.push(monster);
      idle_monsterArrayAll.push(monster);
      monster.load(this.view.monsterRoot);
    }
  }

  /** When the last of a wave has fallen the next one comes. */
  checkIdleReset(): void {
    const { isIdleModel, idle_monsterArray } = this.model;
    // Runs when a monster is buried, not when it falls. If several lie there as the list runs
    // empty, the first burial brings the new wave and the others find the list filled.
    if (isIdleModel && !idle_monsterArray.length) this.creatMonsterIdle();
  }

  override fall(monster: Monster): void {
    // Idle monsters never count towards a point. A second blow on one that has already left the
    // list reaches the base class, which doesn't find it either and does nothing.
    if (!GameTool.arrayDelete(this.model.idle_monsterArray, monster)) super.fall(monster);
  }

  override bury(monster: Monster): boolean {
    if (!monster.MonsterModel.isIdleMonster) return super.bury(monster);
    this.checkIdleReset();
    const { x, y } = monster.MonsterView!.node;
    this.checkIdleDropReward({ x, y });
    // An idle monster goes home even while the model is paused, unlike those of a point.
    return true;
  }

  private checkIdleDropReward(place: Point): void {
    const { drops } = this.view;
    // Auto-collecting is tried first; only when it is off or answers false is a drop rolled and
    // laid on the field.
    if (GameMgr.Instance.adv_isAutoCollect && drops.autoCollect()) return;
    const drop = rollDrop(this.model.monsterPoint);
    if (drop) drops.idleDrop(drop, place);
  }

  override forget(monster: Monster): void {
    super.forget(monster);
    GameTool.arrayDelete(this.model.idle_monsterArray, monster);
    GameTool.arrayDelete(this.model.idle_monsterArrayAll, monster);
  }

  // The fight for a point

  startPoint(): void {
    const { model } = this;
    // A second call during a fight does nothing, so the groups are not sent twice.
    if (!model.isIdleModel) return;
    this.restoreHero();
    this.view.refreshHp();
    // Set before the idle monsters go, so that checkIdleReset doesn't answer their empty list with
    // a new wave.
    model.isIdleModel = false;
    // Goes over a copy, because `forget` takes monsters out of this very array and a loop over it
    // would skip some.
    for (const monster of [...model.idle_monsterArrayAll]) monster.destroy();
    this.creatMonster();
    services.message.dispatchEvent(GameEvent.RefreshAdvPointLv);
  }

  /** Counts from the last blow on, even if the game is closed before the result shows. */
  protected override keepVictory(): void {
    smc.account.AccountModel.map.adventureInfo.isPointWon = true;
  }
  protected won(): void {
    this.tellResult(1, UIID.AdventureSuccessView);
  }
  protected lost(): void {
    this.tellResult(-1, UIID.AdventureFailView);
  }

  /** A player who is in the restaurant hears of it on the way back. */
  private tellResult(result: number, screen: UIID): void {
    if (!GameMgr.Instance.isInShopPart) {
      services.gui.open(screen, 1);
      return;
    }
    this.model.tempPointEndShow = result;
    services.message.dispatchEvent(GameEvent.RefreshAdvRedPoint);
  }

  PointPassSuccess(): void {
    const { adventureInfo } = smc.account.AccountModel.map;
    // The last point can be won again and again.
    if (AdventurePointConfigData.getDataById(adventureInfo.pointId + 1)) adventureInfo.pointId++;
    // Comes after the point number is raised, because refreshModel reads the monsters of the point
    // that is then current: from point 18 the field is made ready for 19, if the tables have it.
    this.endPoint();
    TaskMgr.Instance.refreshTaskProgress();
  }

  PointPassFail(): void {
    this.endPoint();
    // showFail stopped the hero's attacks, which a victory doesn't do, so they are started again
    // here.
    this.view.startAttackCheck();
  }

  private endPoint(): void {
    // Cleared once the point is settled; otherwise `run` would report the same victory again after
    // the next start.
    smc.account.AccountModel.map.adventureInfo.isPointWon = false;
    services.message.dispatchEvent(GameEvent.playChangeAni);
    this.clearField();
    // Must come before the last two steps: the hit points shown and the monsters of the new idle
    // wave both come from what it sets.
    this.refreshModel();
    this.view.attacks.stop();
    this.view.refreshHp();
    this.changeToIdle();
  }
}
