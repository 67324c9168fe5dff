/*
 * Shows one recipe in the kitchen's chooser and reports a tap on it. The cell doesn't change the
 * choice itself: it calls the function it was given, and MenuStudyView decides. The red dot
 * follows copper and inspiration while the cell exists.
 */
import { smc } from '../../account/smc';
import { GameEvent } from '../../core/GameEvent';
import { RedDot } from '../../core/looks/Marks';
import { Hearing } from '../../core/screens/Hearing';
import { ViewUtil } from '../../core/ViewUtil';
import type { Node } from '../../engine/scene/Node';
import type { Element } from '../../engine/scene/prefab/Prefab';
import type { Label } from '../../engine/scene/ui/Label';
import type { MenuConfigData } from '../../tables/MenuConfigData';
import { canPayResearch } from './rules';

/** A recipe that can be chosen for research; the dot says that it can be paid too. */
export class MenuStudyItem extends Hearing {
  textName!: Label;
  icon!: Node;
  redPoint!: Node;
  selected!: Node;
  private m_cfg: MenuConfigData | null = null;
  private cb: (recipe: MenuConfigData) => void = () => {};

  /**
   * Research costs both currencies, so a change in either can turn the dot on or off.
   */
  override onLoad(): void {
    this.hear(GameEvent.CopperChange, () => this.RefreshRedPoint());
    this.hear(GameEvent.InspirationChange, () => this.RefreshRedPoint());
  }

  /**
   * All that belongs to the previous recipe is replaced, callback included, so a cell can be
   * filled again at any time. The recipe is stored before the dot is worked out from it.
   */
  SetData(recipe: MenuConfigData, isSelected: boolean, cb: (recipe: MenuConfigData) => void): void {
    this.m_cfg = recipe;
    this.cb = cb;
    this.textName.text = recipe.getName();
    ViewUtil.setSingleSpriteFrame(this.icon, `texture/foodIcon/food_${recipe.id}`, 'game');
    this.selected.active = isSelected;
    this.RefreshRedPoint();
  }

  private RefreshRedPoint(): void {
    this.redPoint.active = !!this.m_cfg && canPayResearch(smc.account.AccountModel, this.m_cfg);
  }

  /**
   * A tap before SetData does nothing.
   */
  onItemClick(): void {
    if (this.m_cfg) this.cb(this.m_cfg);
  }
}

/**
 * Must agree with the cell size of the chooser's list in MenuStudyPrefab.
 */
const size = { w: 182, h: 200 };

export function StudyItemPrefab(): Element {
  return (
    <node name="MenuStudyItem" {...size} use={MenuStudyItem} click="onItemClick">
      <sprite picture="texture/ui/cell" {...size} />
      <sprite
        name="selected"
        picture="texture/ui/cell_selected"
        {...size}
        bindNode="selected"
        active={false}
      />
      <sprite name="icon" type="contained" y={24} w={116} h={116} bindNode="icon" />
      <label name="textName" y={-66} w={160} fit="wrap" size={22} lineHeight={25} bind="textName" />
      <RedDot x={76} y={86} bindNode="redPoint" />
    </node>
  );
}
