/*
 * Fills the ranking screen once, when it starts. The ranking is fetched a single time, and the
 * list and the player's own line both draw from that array, so their places agree. Each line is
 * filled by RankRow, which takes the player's looks from the account and an opponent's from the
 * stored robots.
 */
import { smc } from '../../account/smc';
import { Screen } from '../../core/screens/Screen';
import { ViewUtil } from '../../core/ViewUtil';
import { Component } from '../../engine/scene/Component';
import type { Node } from '../../engine/scene/Node';
import type { Label } from '../../engine/scene/ui/Label';
import type { ListView } from '../../engine/scene/ui/ListView';
import { GameResPath } from '../../goods/GameResPath';
import { LangData } from '../../tables/LangData';
import { RobotUserNameConfigData } from '../../tables/RobotUserNameConfigData';
import { AdventureMgr } from '../rules/AdventureMgr';
import type { PvpRankInfo } from './ranking';

/**
 * The text of a tier is found by adding its number: tier 3 reads text 1000003.
 */
const tierTexts = 1_000_000;

/** One place in the ranking. */
export class RankRow extends Component {
  rankIndex!: Label;
  headIc!: Node;
  frame!: Node;
  nameLabel!: Label;
  numLabel!: Label;
  selfBg!: Node;

  /**
   * Sets every part of the row on each call, so a row that showed the player before loses its
   * highlight when it next shows an opponent.
   */
  show({ robotId, isSelf, grade }: PvpRankInfo, place: number): void {
    const { robots, usr } = smc.account.AccountModel;
    // Stays undefined for an opponent that is not among the stored robots; the row then falls back
    // to the player's head, frame and name.
    const robot = robots?.robots.find(({ cfId }) => cfId === robotId)?.userInfo;
    this.rankIndex.text = place;
    this.numLabel.text = grade;
    this.selfBg.active = isSelf;
    const head =
      isSelf || !robot ? GameResPath.getHeadIcById(usr.curHead) : GameResPath.getMasterIcById(robot.masterId);
    ViewUtil.setSingleSpriteFrame(this.headIc, head, 'game');
    const frame = isSelf || !robot ? usr.curFrame : robot.headFrameId;
    ViewUtil.setSingleSpriteFrame(this.frame, GameResPath.getHeadFrameById(frame), 'game');
    this.nameLabel.text =
      isSelf || !robot ? usr.name : (RobotUserNameConfigData.getDataById(robot.id)?.getDesc() ?? '');
  }
}

/** The ranking of the player's tier. */
export class PvpMainView extends Screen {
  memberList!: ListView;
  /** The player's place, always in sight below the list. */
  own!: RankRow;
  tierLabel!: Label;
  gradeLabel!: Label;

  override start(): void {
    const { rankType, selfGrade } = smc.account.AccountModel.map.adventureInfo.pvpInfo;
    this.tierLabel.text = new LangData(tierTexts + rankType).getDesc();
    this.gradeLabel.text = selfGrade;
    const ranks = AdventureMgr.Instance.getCurRankData();
    // Set before the number of items, so the handler is in place when there are rows to fill.
    this.memberList.onRender = (row, i) => row.getComponent(RankRow)!.show(ranks[i], i + 1);
    this.memberList.numItems = ranks.length;
    // The ranking must hold an entry for the player, because `show` takes that entry apart. Index
    // 2 is shown as place 3.
    const place = ranks.findIndex(({ isSelf }) => isSelf);
    this.own.show(ranks[place], place + 1);
  }
}
