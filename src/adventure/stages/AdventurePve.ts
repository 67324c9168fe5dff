/*
 * Runs one timed stage of either ladder. A refresh method fills the model first, then load builds
 * the view, joins it to the stage and puts it on the screen. A win moves the saved progress on by
 * one and opens the reward screen, whose callback sends the event on which the view destroys the
 * stage.
 */
import type { EquipInfo } from '../../account/save/AdventureInfo';
import { parts } from '../../account/save/AdventureInfo';
import { smc } from '../../account/smc';
import { GameEvent } from '../../core/GameEvent';
import { GameTool } from '../../core/GameTool';
import { services } from '../../core/services';
import { UIID } from '../../core/UIID';
import type { Node } from '../../engine/scene/Node';
import { instantiate } from '../../engine/scene/prefab/Prefab';
import type { AdventureMonsterGroupData } from '../../tables/AdventureMonsterGroupData';
import { AdventurePointConfigData } from '../../tables/AdventurePointConfigData';
import { groupsOf } from '../battle/AdventureModelComp';
import { Battle } from '../battle/Battle';
import type { MonsterPaths } from '../battle/BattleModel';
import { openBattlePools } from '../battle/battlePools';
import { AdventureMgr } from '../rules/AdventureMgr';
import { FightKind } from '../screens/results/endFight';
import { AdventurePveModelComp } from './AdventurePveModelComp';
import { AdventurePveViewComp } from './AdventurePveViewComp';
import { giantPot, mine, rewardsOf, type StageLine } from './stageLines';

/** One fight against the clock, from its preparation until the player has seen how it ended. */
export class AdventurePve extends Battle {
  AdventurePveModel!: AdventurePveModelComp;
  AdventurePveView: AdventurePveViewComp | null = null;
  readonly isTimed = true;
  line!: StageLine;

  protected override init(): void {
    this.add(AdventurePveModelComp);
  }

  get model(): AdventurePveModelComp {
    return this.AdventurePveModel;
  }
  /**
   * Usable only once load has added the view; destroy reads the nullable field instead, as loading
   * may have failed before that.
   */
  get view(): AdventurePveViewComp {
    return this.AdventurePveView!;
  }
  override getPointSpeed(): number {
    return this.model.pointSpeed;
  }
  getPartEquip(part: number): EquipInfo | null {
    // Parts count from 1 and the array from 0, so part 1 is at index 0; null means nothing is worn
    // there.
    return this.model.equips[part - 1];
  }
  protected pickLane(): number {
    return GameTool.randInt(0, 2);
  }

  refreshkuangdongModel(): void {
    this.prepare(mine);
  }
  refreshjuguoModel(): void {
    this.prepare(giantPot);
  }

  /**
   * Has to run before load, since join reads the line and the point chosen here.
   */
  private prepare(line: StageLine): void {
    const { model } = this;
    this.line = line;
    model.equips = parts.map((part) => AdventureMgr.Instance.getPartEquip(part));
    // Filters through getPartEquip, which reads model.equips, so the line above must come first.
    model.waiteAttackPart = parts.filter((part) => this.getPartEquip(part));
    model.monsterPoint = AdventurePointConfigData.getDataById(
      smc.account.AccountModel.map.adventureInfo[line.pointId],
    )!;
    model.monsterGroupCfgs = groupsOf(model.monsterPoint.monsters);
    this.restoreHero();
  }

  /** Comes onto the screen, and begins. */
  async load(parent: Node): Promise<void> {
    const [prefab, paths] = await Promise.all([
      services.res.load('maps', 'prefab/adventure/adventurePve', 'prefab'),
      services.res.loadJson<MonsterPaths>('maps', 'data/monsterPath'),
      openBattlePools(),
    ]);
    this.model.monsterPaths = paths;
    const node = instantiate(prefab);
    this.AdventurePveView = this.add(node.getComponent(AdventurePveViewComp)!);
    this.view.join(this);
    // Comes before addChild because the view's start hands durationTime to the countdown.
    this.creatMonster();
    parent.addChild(node);
  }

  protected override monsterGroupCreat(group: AdventureMonsterGroupData): void {
    super.monsterGroupCreat(group);
    const { bornTime, interval, monsterNumber } = group;
    // The first monster comes at bornTime itself, hence the minus one: born at 10 with 5 monsters
    // 2 apart gives 10 + 4 * 2 = 18. The latest group decides.
    this.model.durationTime = Math.max(this.model.durationTime, bornTime + (monsterNumber - 1) * interval);
  }

  protected won(): void {
    smc.account.AccountModel.map.adventureInfo[this.line.pointId]++;
    // Taken from the point that was fought, so the raised progress does not change what is paid.
    const reward = rewardsOf(this.model.monsterPoint);
    const callback = () => services.message.dispatchEvent(GameEvent.RemovePvePoint);
    services.gui.open(UIID.CommonRewardGetView, { reward, callback });
  }

  protected lost(): void {
    services.gui.open(UIID.AdventureFailView, FightKind.timedStage);
  }

  /** Takes along all that is still under way. */
  override destroy(): void {
    if (!this.isValid) return;
    this.stopSpawns();
    this.clearField();
    // Read before the entity is torn down; it is undefined if loading failed before the view was
    // added.
    const node = this.AdventurePveView?.node;
    super.destroy();
    node?.destroy();
  }
}
