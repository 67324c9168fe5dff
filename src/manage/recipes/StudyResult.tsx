/*
 * Presents the outcome of a research attempt on one of two boards, and builds the nodes for both.
 * ResultBoards ties nodes and labels to the component's fields by name, so a renamed field must be
 * renamed in the markup too. Both boards start inactive; show fills and reveals the one that fits,
 * and hide puts both away. The buttons only name their click handlers, which StudyResult itself
 * does not define.
 */
import { TextButton } from '../../core/looks/Button';
import { InnerBoard } from '../../core/looks/InnerBoard';
import { lang } from '../../core/looks/lang';
import { soft } from '../../core/looks/letters';
import { Panel } from '../../core/looks/Panel';
import { Turning } from '../../core/looks/Turning';
import { ViewUtil } from '../../core/ViewUtil';
import { Component } from '../../engine/scene/Component';
import type { Node } from '../../engine/scene/Node';
import type { Element } from '../../engine/scene/prefab/Prefab';
import { tween } from '../../engine/scene/tween/Tween';
import type { Label } from '../../engine/scene/ui/Label';
import type { Skeleton } from '../../engine/scene/ui/Skeleton';
import type { MenuConfigData } from '../../tables/MenuConfigData';

/** How an attempt ended: a new recipe, or a better chance next time. */
export class StudyResult extends Component {
  finishNode!: Node;
  finishIcon!: Node;
  finishName!: Label;
  finishDesc!: Label;
  finishPrice!: Label;
  finishTime!: Label;
  spineSuccess!: Skeleton;
  failNode!: Node;
  failPer!: Label;
  spineFail!: Skeleton;

  /**
   * Sets both flags on each call, so exactly one board is active whatever was showing before. A
   * failure returns early and leaves the success board's texts and picture untouched.
   */
  show(recipe: MenuConfigData, isFound: boolean): void {
    this.finishNode.active = isFound;
    this.failNode.active = !isFound;
    const board = isFound ? this.finishNode : this.failNode;
    // Starting again from 0.8 makes the pop play on each showing; without it a board already at
    // full size would not move. The backOut easing overshoots 1 slightly before settling there.
    board.scale = 0.8;
    tween(board).to(0.25, { scale: 1 }, { easing: 'backOut' }).start();
    if (!isFound) {
      // failAdd is a fraction: 0.1 is shown as +10%. Anything below a whole percent is dropped.
      this.failPer.text = `+${Math.floor(100 * recipe.failAdd)}%`;
      // The last argument makes this animation loop for as long as the board is up, while the
      // success one below plays once.
      this.spineFail.setAnimation(0, 'fear', true);
      return;
    }
    this.spineSuccess.setAnimation(0, 'animation', false);
    ViewUtil.setSingleSpriteFrame(this.finishIcon, `texture/foodIcon/food_${recipe.id}`, 'game');
    this.finishName.text = recipe.getName();
    // Recipes without a positive desc get an empty text, which also clears the description left by
    // the recipe shown before.
    this.finishDesc.text = recipe.desc > 0 ? recipe.getDesc() : '';
    this.finishPrice.text = recipe.basePrice;
    this.finishTime.text = recipe.madeTimes;
  }

  /**
   * Needs no note of which board was open, and a later show can bring back either one.
   */
  hide(): void {
    this.finishNode.active = false;
    this.failNode.active = false;
  }
}

/**
 * Both boards hang under the single node that carries StudyResult, so their bindings land on the
 * same component. On each board the panel's close control and the OK button name the same handler,
 * so the two ways out behave alike.
 */
export function ResultBoards(): Element {
  return (
    <node name="result" use={StudyResult} bind="result">
      <node name="finishNode" bindNode="finishNode" use={InnerBoard} active={false}>
        <Panel title="menuInfo.tips5" w={600} h={860} close="OnCloseFinishNode">
          <sprite picture="texture/effect/rays" y={200} w={430} h={430} color="#ffdf9e" use={Turning} />
          <skeleton name="spineSuccess" y={196} figure="spine/effect/success/success" bind="spineSuccess" />
          <sprite name="finishIcon" type="contained" y={196} w={230} h={230} bindNode="finishIcon" />
          <label name="finishName" y={28} w={500} h={52} fit="shrink" size={40} bind="finishName" />
          <label
            name="finishDesc"
            y={-46}
            w={500}
            fit="wrap"
            size={24}
            lineHeight={32}
            color={soft}
            bind="finishDesc"
          />
          <Fact y={-142} icon="texture/common/item/ic_igold" text="menu.tips12" value="finishPrice" />
          <Fact y={-214} icon="texture/icon/clock" text="menu.tips13" value="finishTime" />
          <TextButton
            name="btnFinish"
            label="common.common_prompt_ok"
            accent="jade"
            y={-332}
            w={260}
            h={92}
            click="OnCloseFinishNode"
            leaves
          />
        </Panel>
      </node>
      <node name="failNode" bindNode="failNode" use={InnerBoard} active={false}>
        <Panel title="menuInfo.tips12" w={600} h={720} close="onFailNodeClose">
          <skeleton
            name="spineFail"
            y={20}
            scale={2.7}
            figure="spine/role/scholar/scholar"
            animation="fear"
            bind="spineFail"
          />
          <label y={-50} w={500} h={46} fit="shrink" size={34} use={lang('menuInfo.tips14')} />
          <sprite picture="texture/ui/inset" y={-138} w={500} h={84}>
            <label x={-58} w={330} h={42} fit="shrink" size={26} color={soft} use={lang('menuInfo.tips15')} />
            <label
              x={174}
              w={120}
              h={46}
              fit="shrink"
              size={36}
              color="#4c8f22"
              name="failPer"
              bind="failPer"
            />
          </sprite>
          <TextButton
            name="btnFail"
            label="common.common_prompt_ok"
            y={-266}
            w={260}
            h={92}
            click="onFailNodeClose"
            leaves
          />
        </Panel>
      </node>
    </node>
  );
}

/**
 * Builds one row of icon, caption and figure. Here text is a language key, and value is not the
 * figure itself but the name of the field to bind: "finishPrice" makes the right-hand label the
 * one that show writes the price into.
 */
function Fact({ y, icon, text, value }: { y: number; icon: string; text: string; value: string }): Element {
  return (
    <sprite picture="texture/ui/inset" y={y} w={500} h={62}>
      <sprite picture={icon} type="contained" x={-210} w={44} h={44} />
      <label x={-54} w={240} h={36} fit="shrink" align="left" size={25} use={lang(text)} />
      <label x={166} w={120} h={40} fit="shrink" size={29} bind={value} />
    </sprite>
  );
}
