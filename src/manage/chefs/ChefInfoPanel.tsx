/*
 * Lays out the panel about one chef skin and ties its nodes to the fields of ChefInfoNodeCtr. The
 * left half shows the figure with its stars and buttons, the right half what the skin is worth now
 * and with the next star. Both lie under the facts node, which starts inactive and is switched on
 * by the controller's SetData. Names given to bind, bindNode and click have to match members of
 * the component they are meant for, so renaming one side alone breaks the tie.
 */
import { LessonButton } from '../../core/guide/LessonButton';
import { TextButton } from '../../core/looks/Button';
import { LevelStarRow } from '../../core/looks/LevelStars';
import { lang } from '../../core/looks/lang';
import { bright, soft } from '../../core/looks/letters';
import { Bar } from '../../core/looks/Marks';
import type { NodeProps } from '../../engine/scene/prefab/elements';
import type { Element } from '../../engine/scene/prefab/Prefab';
import { ChefInfoNodeCtr } from './ChefInfoNodeCtr';

const more = '#4c8f22';

/**
 * The caller's props are spread last, so they win over the values set here; ChefPrefab uses this
 * to place the panel. The upgrade effect stands outside facts and after it, inactive until a star
 * is raised.
 */
export function ChefInfoPanel(props: NodeProps): Element {
  return (
    <node name="infoNode" use={ChefInfoNodeCtr} bind="infoNode" {...props}>
      <sprite picture="texture/ui/inset" w={664} h={420} />
      <node bindNode="facts" active={false}>
        <Figure />
        <Worth />
      </node>
      <skeleton
        name="spine"
        x={-206}
        y={70}
        figure="spine/effect/levelUp/levelUp"
        bind="spine"
        active={false}
      />
    </node>
  );
}

/**
 * Holds the nodes of all three states of a skin at once, several of them in the same place: the
 * star row and the lock text share one height, and the two buttons and the mark for the last star
 * overlap below. The controller has to switch them so that only one state is seen.
 */
function Figure(): Element {
  // Shared by both buttons. The upgrade button keeps this height to leave room for the shard bar
  // above it; the unlock button has no bar and sets its own y after the spread, which therefore
  // wins.
  const button = { y: -166, w: 220, h: 80 };
  return (
    <node x={-206}>
      <sprite picture="texture/ui/cell" y={64} w={228} h={210} />
      <skeleton name="spineRole" y={-28} scale={1.6} bind="spineRole" />
      <skeleton name="spineRoleUp" y={-28} scale={1.6} bind="spineRoleUp" />
      <sprite name="titleBg" picture="texture/ChefView/dengjilan4" y={174} w={232} h={56} bindNode="titleBg">
        <label name="levelName" x={-88} w={40} h={40} fit="shrink" size={30} {...bright} bind="levelName" />
        <label name="chefName" x={18} w={160} h={40} fit="shrink" size={27} {...bright} bind="chefName" />
      </sprite>
      <LevelStarRow name="starContent" y={-62} size={36} bind="starContent" />
      <label
        name="lockedNode"
        y={-62}
        w={220}
        h={40}
        fit="shrink"
        size={27}
        color={soft}
        use={lang('chef.tips9')}
        bindNode="lockedNode"
      />
      <node name="unlockNode" bindNode="unlockNode">
        <Bar x={22} y={-102} w={178} h={34} color="jade" fill="progress">
          <label
            name="progressLabel"
            y={1}
            w={140}
            h={28}
            fit="shrink"
            size={23}
            {...bright}
            bind="progressLabel"
          />
        </Bar>
        <sprite name="chipSp" type="contained" x={-84} y={-102} w={50} h={50} bindNode="chipSp" />
        <TextButton
          name="btnUpgrade"
          label="stallUnlock.tips5"
          accent="red"
          size={31}
          {...button}
          click="onBtnUpgradeClick"
        />
      </node>
      <label
        name="btnMax"
        y={-140}
        w={220}
        h={46}
        fit="shrink"
        size={33}
        color="#b4572f"
        use={lang('stallUnlock.tips6')}
        bindNode="btnMax"
      />
      <TextButton
        name="btngoUnlock"
        label="chef.tips10"
        size={30}
        {...button}
        y={-140}
        click="onBtnGoUnlockClick"
        bindNode="btngoUnlock"
      />
    </node>
  );
}

/** What the chef does for the stall, and for the hero. */
function Worth(): Element {
  // The four faces are centred by (level - 2.5) * 98, which gives x = -147, -49, 49 and 147. Their
  // labels are all bound to perList, so their order here decides which level a value belongs to.
  // Only the fourth face gets a lesson button; its click and its guideHighNode belong to ChefView,
  // which points the guide at it. The price row can be hidden as a whole through priceNode, while
  // the other rows stay for skins that are not owned.
  return (
    <node x={120}>
      <Heading y={176} text="chef.tips1" />
      <node name="priceNode" y={134} bindNode="priceNode">
        <label x={-100} w={170} h={36} fit="shrink" align="left" size={25} use={lang('chef.tips4')} />
        <label name="priceNow" x={32} w={90} h={38} fit="shrink" size={28} bind="priceNow" />
        <Next node="priceNextNode" label="priceNext" />
      </node>
      <Heading y={84} text="chef.tips2" />
      <node y={14}>
        {[1, 2, 3, 4].map((level) => (
          <node x={(level - 2.5) * 98}>
            {level === 4 ? (
              <node
                name="face4"
                y={2}
                w={92}
                h={128}
                use={LessonButton}
                click="btn_Face"
                bindNode="guideHighNode"
              />
            ) : (
              <node />
            )}
            <sprite picture={`texture/ChefView/face${level}`} y={14} w={62} h={62} />
            <label y={-36} w={86} h={32} fit="shrink" size={25} bind="perList" />
          </node>
        ))}
      </node>
      <Heading y={-66} text="chef.tips3" />
      <label name="labelSkill" y={-110} w={396} h={38} fit="shrink" size={25} bind="labelSkill" />
      <node name="att3" y={-160}>
        <label name="nowAttNum" x={-40} w={150} h={40} fit="shrink" size={30} bind="nowAttNum" />
        <Next node="nextNode" label="nextAttNum" />
      </node>
    </node>
  );
}

/**
 * The text is a language key such as "chef.tips1", not the words themselves.
 */
function Heading({ y, text }: { y: number; text: string }): Element {
  return <label y={y} w={396} h={32} fit="shrink" size={23} color="#b4572f" use={lang(text)} />;
}

/**
 * An arrow and the value that follows the next star. Both names serve twice, as node name and as
 * field to bind, so the arrow and its value can be hidden together through the one node. The arrow
 * picture is mirrored by the negative scale.
 */
function Next({ node, label }: { node: string; label: string }): Element {
  return (
    <node name={node} bindNode={node}>
      <sprite picture="texture/ui/arrow" x={96} w={24} h={28} scaleX={-1} />
      <label name={label} x={154} w={84} h={38} fit="shrink" size={28} color={more} bind={label} />
    </node>
  );
}
