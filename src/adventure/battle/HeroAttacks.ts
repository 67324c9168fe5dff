import type { EquipInfo } from '../../account/save/AdventureInfo';
import { smc } from '../../account/smc';
import { FightAttEnum } from '../../core/enums/FightAttEnum';
import { tween } from '../../engine/scene/tween/Tween';
import { AdventureEquipConfigData } from '../../tables/AdventureEquipConfigData';
import { AdventureMasterConfigData } from '../../tables/AdventureMasterConfigData';
import { Master } from '../masters/Master';
import { styleOf } from '../masters/styles';
import { AdventureMgr } from '../rules/AdventureMgr';
import { coolDown } from '../rules/coolDown';
import type { BattleView } from './BattleView';
import { getNearest, SearchEnemyType } from './getNearest';

const comboPause = 0.1;
/** The blows that begin with a sound of their own effect instead. */
const quietParts: readonly number[] = [3, 6];

/** The hero strikes with the gear of one part after the other, each as soon as it has cooled down. */
export class HeroAttacks {
  private isAttack = false;
  private curUseEquip: EquipInfo | null = null;
  private attackAnimations: readonly string[] = [];
  private idleAnimation = 'idle';
  private skin = 0;
  private advMaster!: Master;
  private readonly masters = new Map<object, Master>();
  /** One a part, so that a new cool-down replaces what is left of an older one. */
  private readonly cooledDown = [1, 2, 3, 4, 5, 6].map((part) => () => this.view.advData.partCdOver(part));

  constructor(
    private readonly view: BattleView,
    private readonly coolsDown: (part: number) => void,
  ) {
    const { guestSpine } = view;
    guestSpine.setEventListener((event) => {
      if (event === 'attack') this.land();
    });
    guestSpine.setCompleteListener((animation) => {
      if (!this.attackAnimations.includes(animation)) return;
      this.isAttack = false;
      this.playIdle();
    });
  }

  changeMaster(): void {
    this.skin = smc.account.AccountModel.map.adventureInfo.curUseSkin;
    const row = AdventureMasterConfigData.getDataById(this.skin)!;
    this.attackAnimations = row.aniNames;
    this.idleAnimation = row.uiIdle;
    const style = styleOf(this.skin);
    this.advMaster = this.masters.get(style) ?? new Master(this.view, style);
    this.masters.set(style, this.advMaster);
    this.view.guestSpine.figure = `spine/am_master/am_master${this.skin}`;
    this.stop();
  }

  /** How he takes the end of a fight; it lasts until the next one. */
  gesture(animation: 'happy' | 'fall'): void {
    this.isAttack = false;
    const { guestSpine } = this.view;
    guestSpine.setAnimation(0, animation, animation === 'happy');
    // He stands at the edge, and falls over backwards.
    if (animation === 'fall') tween(guestSpine.node).to(0.4, { x: 70 }).start();
  }

  /** What he was about to do is forgotten. */
  stop(): void {
    this.isAttack = false;
    this.view.guestSpine.node.x = 0;
    this.playIdle();
  }

  private playIdle(): void {
    const { guestSpine } = this.view;
    if (guestSpine.current() !== this.idleAnimation) guestSpine.setAnimation(0, this.idleAnimation, true);
  }

  startAttack(): void {
    if (this.isAttack || this.view.advData.model.isDecided) return;
    const { waiteAttackPart } = this.view.advData.model;
    if (!waiteAttackPart.length || !this.targets(1, SearchEnemyType.nearest).length) {
      this.playIdle();
      return;
    }
    const part = waiteAttackPart.shift()!;
    this.curUseEquip = this.view.advData.getPartEquip(part);
    if (this.curUseEquip) this.playAttack(part, this.curUseEquip);
    else this.playIdle();
  }

  private playAttack(part: number, equip: EquipInfo): void {
    const { view, skin } = this;
    this.isAttack = true;
    view.scheduleOnce(this.cooledDown[part - 1], coolDown(part, equip));
    this.coolsDown(part);
    if (!quietParts.includes(part)) AdventureMgr.Instance.playAdvEffect(`master${skin > 3 ? skin : 1}_1`);
    view.guestSpine.setAnimation(0, this.attackAnimations[part - 1], false);
  }

  /** The figure has swung its arm. */
  private land(): void {
    const { view } = this;
    const { isTimed, model } = view.advData;
    const equip = this.curUseEquip;
    if (!equip || model.isDecided) return;
    this.attack(equip);
    if (AdventureMgr.Instance.isTrigger(FightAttEnum.combo)) {
      view.scheduleOnce(() => this.attack(equip), comboPause);
    }
    if (isTimed || !model.waiteAttackPart.length) return;
    // The next blow need not wait for the arm to come back.
    this.isAttack = false;
    this.startAttack();
  }

  private attack({ id }: EquipInfo): void {
    const { equipType, searchMonster } = AdventureEquipConfigData.getDataById(id)!;
    this.advMaster.attack(equipType, this.targets(equipType === 1 ? 2 : 1, searchMonster));
  }

  private targets(count: number, rule: SearchEnemyType) {
    const { advData: battle, guestNode } = this.view;
    return getNearest(battle.targets, guestNode, count, rule, !battle.isTimed);
  }
}
