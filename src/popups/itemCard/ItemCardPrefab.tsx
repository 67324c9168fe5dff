/*
 * Builds the board that presents one thing with its bonuses, without any data in it. The sections
 * for a chef's skin, a treasure, a master and a shopkeeper lie over each other in one node, so the
 * view must show no more than one at a time. Contents arrive through the names in `bind`,
 * `bindNode` and `bindTitle`, which match fields of RewardShowNode; whoever renames a field must
 * rename it here too.
 */
import { lang } from '../../core/looks/lang';
import { soft } from '../../core/looks/letters';
import { Ribbon } from '../../core/looks/Panel';
import { Turning } from '../../core/looks/Turning';
import type { NodeProps } from '../../engine/scene/prefab/elements';
import type { Element } from '../../engine/scene/prefab/Prefab';

const width = 620;
const height = 840;
const jade = '#3c7f71';

/** The board of an item card: the thing on its rays, its name, and what it gives; `children` are more sections. */
export function ItemCardBoard({
  children,
  ...rest
}: NodeProps & { children?: Element | Element[] }): Element {
  // The mask is 12 smaller than the inset both ways (536 by 388 against 548 by 400), so the
  // turning rays, drawn at double size, do not run over its edge.
  return (
    <sprite picture="texture/ui/panel" w={width} h={height} blocks {...rest}>
      <sprite picture="texture/ui/inset" y={175} w={width - 72} h={400} />
      <mask y={175} w={width - 84} h={388}>
        <sprite picture="texture/effect/rays" color="#f7c766" scale={2} use={Turning} />
      </mask>
      <sprite picture="texture/ui/shadow" y={20} w={250} h={40} />
      <sprite name="icon" y={180} bindNode="icon" />
      <Ribbon y={height / 2 - 4} bindTitle="labelName" />
      <node y={-220}>
        <ChefSection />
        <node bindNode="treasureNode">
          <Bonus y={0} name="treasureAttName" amount="treasureAttNum" />
        </node>
        <MasterSection />
        <node bindNode="keeperNode">
          <Heading y={95} text="shopKeeper.tips6" />
          <label y={0} w={500} size={26} fit="wrap" color={jade} bind="labelKeeperAtt" />
        </node>
        {children}
      </node>
    </sprite>
  );
}

function Heading({ y, text }: { y: number; text: string }): Element {
  return <label y={y} w={500} h={34} fit="shrink" size={24} color={soft} use={lang(text)} />;
}

/** A line with the name of a bonus and how much it is. */
export function Bonus({
  y,
  name,
  amount,
  children,
}: {
  y: number;
  /**
   * Field of the view for the label on the left; unused when `children` stand in its place.
   */
  name?: string;
  amount: string;
  children?: Element;
}): Element {
  return (
    <sprite picture="texture/ui/row" y={y} w={width - 90} h={60}>
      {children ?? <label x={-90} w={300} h={40} fit="shrink" align="left" size={26} bind={name} />}
      <label x={165} w={150} h={40} fit="shrink" align="right" size={28} color={jade} bind={amount} />
    </sprite>
  );
}

/**
 * The four face labels share the name `perList`, which the view holds as an array and fills by
 * index, so their order must follow the chef's `rankValue`. The columns are centred: (i - 1.5) *
 * 130 gives -195, -65, 65 and 195.
 */
function ChefSection(): Element {
  return (
    <node bindNode="chefSkinNode">
      <Heading y={165} text="chef.tips1" />
      <Bonus y={115} amount="chefPrice">
        <label x={-90} w={300} h={40} fit="shrink" align="left" size={26} use={lang('chef.tips4')} />
      </Bonus>
      <Heading y={56} text="chef.tips2" />
      {[1, 2, 3, 4].map((foodLevel, i) => (
        <node x={(i - 1.5) * 130} y={10}>
          <sprite picture={`texture/ChefView/face${foodLevel}`} x={-34} w={46} h={46} />
          <label x={26} w={70} h={40} fit="shrink" size={26} bind="perList" />
        </node>
      ))}
      <Heading y={-54} text="chef.tips3" />
      <label y={-102} w={500} h={40} fit="shrink" size={26} color={jade} bind="chefSkill" />
    </node>
  );
}

/**
 * The second attribute sits in a node of its own because a master may have just one; the view then
 * hides `masterAtt2` and keeps the rest of the section.
 */
function MasterSection(): Element {
  return (
    <node bindNode="masterNode">
      <Heading y={130} text="common.tips10" />
      <label y={84} w={510} h={60} fit="shrink" size={26} color={jade} bind="labelMasterSkill" />
      <Heading y={24} text="common.tips9" />
      <label y={-22} w={510} h={40} fit="shrink" size={26} color={jade} bind="labelMasterAtt1" />
      <node y={-70} bindNode="masterAtt2">
        <label w={510} h={40} fit="shrink" size={26} color={jade} bind="labelMasterAtt2" />
      </node>
    </node>
  );
}
