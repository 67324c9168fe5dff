import { smc } from '../../account/smc';
import { setHeight } from '../../core/looks/setHeight';
import { Screen } from '../../core/screens/Screen';
import { services } from '../../core/services';
import { UIID } from '../../core/UIID';
import { Component } from '../../engine/scene/Component';
import type { Node } from '../../engine/scene/Node';
import type { Label } from '../../engine/scene/ui/Label';
import { type RewardCell, showRewards } from '../../goods/Cell';
import { AdventurePointConfigData } from '../../tables/AdventurePointConfigData';
import { AdventureMgr } from '../rules/AdventureMgr';
import { AdventurePve } from './AdventurePve';
import { rewardsOf, type StageLine, useTicket } from './stageLines';

/** A stage with what it pays. */
export class StagePanel extends Component {
  nameLabel!: Label;
  rewardRoot: RewardCell[] = [];

  show(title: string, stage: AdventurePointConfigData): void {
    this.nameLabel.text = title;
    showRewards(this.rewardRoot, rewardsOf(stage));
  }
}

/** The height of a panel with the gap below it. */
const panelHeight = 242;

/** Stands before a ladder of stages: the next one can be fought, the last one won paid once more for a ticket. */
export abstract class StageEntry extends Screen {
  paper!: Node;
  tiaozhanNode!: StagePanel;
  saodangNode!: StagePanel;
  buffNode!: Node;
  buffLabel!: Label;
  protected abstract readonly line: StageLine;
  private isStarting = false;

  /** Makes the stage that the player is at. */
  protected abstract prepare(stage: AdventurePve): void;

  /** The stage so many steps after the next one. */
  private stage(steps: number): AdventurePointConfigData | undefined {
    const id = smc.account.AccountModel.map.adventureInfo[this.line.pointId] + steps;
    return AdventurePointConfigData.getDataById(id);
  }

  override start(): void {
    const next = this.stage(0);
    const isNextShown = this.show(this.tiaozhanNode, next);
    const isWonShown = this.show(this.saodangNode, this.stage(-1));
    if (!isNextShown) this.saodangNode.node.y = this.tiaozhanNode.node.y;
    if (!isNextShown || !isWonShown) setHeight(this.paper, this.paper.height - panelHeight);
    const buff = next?.pointMasterBuff;
    this.buffNode.active = !!buff;
    if (buff) this.buffLabel.text = AdventureMgr.Instance.getSkillAttByEnum(buff.key, buff.value);
  }

  /** Below the first stage and above the last there is nothing. */
  private show(panel: StagePanel, stage: AdventurePointConfigData | undefined): boolean {
    panel.node.active = !!stage;
    const { title, before } = this.line;
    if (stage) panel.show(`${services.language.getLangByID(title)}-${stage.id - before}`, stage);
    return !!stage;
  }

  btn_sangdang(): void {
    const reward = useTicket(smc.account.AccountModel, this.line);
    if (reward.length) services.gui.open(UIID.CommonRewardGetView, { reward });
  }

  /** Once the fight is on its way there is nothing left to leave. */
  override close(): void {
    if (!this.isStarting) super.close();
  }

  async btn_start(): Promise<void> {
    if (this.isStarting) return;
    this.isStarting = true;
    const stage = AdventurePve.create();
    this.prepare(stage);
    try {
      await stage.load(this.node.parent!);
      this.leave();
    } catch (error) {
      console.error('The stage could not be built', error);
      stage.destroy();
      this.isStarting = false;
    }
  }
}
