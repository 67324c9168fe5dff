/*
 * Describes the loading screen as a tree of nodes, with LoadingViewComp on its root. The names
 * given to bindNode, bind and fill are those of that component's fields, and the names given to
 * click are those of its methods, so a rename has to be made on both sides. Loading joins the
 * scenery of Evening with the bar, the start button and the failure notice, which take turns as
 * the component switches them on and off. The movement comes from the components in motion, which
 * start from the positions and scales written here.
 */
import { TextButton } from '../../core/looks/Button';
import { lang } from '../../core/looks/lang';
import { bright } from '../../core/looks/letters';
import { Bar } from '../../core/looks/Marks';
import { component, type Element } from '../../engine/scene/prefab/Prefab';
import { whole } from '../../engine/scene/ui/Align';
import { LoadingViewComp } from './LoadingViewComp';
import { Drift, Rise, Stroll, Sway, Swing } from './motion';

/** The street in the evening: everything on it stands at its foot, so that a taller screen shows more sky. */
export function Loading(): Element {
  // The title keeps its distance from the top, the controls and tips theirs from the bottom, so a
  // taller screen widens the gap between them. Sway changes the y of the inner node, which leaves
  // the outer one to its edge. Both logos are present, and start shows one of them by language.
  // The bar and the start button share a place: the component's tick hides the first when it shows
  // the second.
  return (
    <node name="loading" edges={whole} blocks use={LoadingViewComp}>
      <Evening />
      <node edges={{ top: 250 }}>
        <node use={Sway}>
          <sprite picture="texture/loading/title" />
          <sprite name="logo" picture="texture/loading/logo" bindNode="logo" />
          <sprite name="logo2" picture="texture/loading/logo2" bindNode="logo2" />
        </node>
      </node>
      <node edges={{ bottom: 215 }}>
        <Progress />
        <TextButton
          name="starBtn"
          label="loading.start"
          accent="red"
          size={42}
          w={330}
          h={110}
          bindNode="starBtn"
          click="btn_star"
        />
        <Failure />
      </node>
      <layout direction="column" gap={4} anchor={[0.5, 0]} edges={{ bottom: 16 }}>
        <label size={22} {...bright} use={lang('loading.tips')} />
        <label w={710} size={20} fit="wrap" lineHeight={25} {...bright} use={lang('loading.tips1')} />
      </layout>
    </node>
  );
}

/**
 * The sky ends 600 above the foot and the street picture is 1334 high, so they overlap by 734 and
 * no gap opens between them. The lanterns and figures are children of the street picture and stay
 * in place on it at any screen height. Each hanging lantern's picture sits 40 below the node that
 * Swing turns, so it swings about the hook. Rise reads the scale of its node: the first sky
 * lantern, at 0.5, climbs 30 points a second and needs about 20 seconds from y 330 to 920. Stroll
 * takes its size from scaleY and turns the figure by the sign of scaleX.
 */
function Evening(): Element {
  return (
    <node edges={whole}>
      <sprite
        picture="texture/loading/sky"
        w={8}
        type="simple"
        edges={{ left: -120, right: -120, top: 0, bottom: 600 }}
      />
      <sprite picture="texture/loading/splashMoon" x={275} edges={{ top: 50 }} />
      <sprite picture="texture/loading/splashCloud" edges={{ top: 380 }} use={Drift} />
      {skyLanterns.map(([x, y, scale]) => (
        <node x={x} y={y} scale={scale} use={Rise}>
          <sprite picture="texture/loading/splashLantern" opacity={0.85} />
        </node>
      ))}
      <sprite picture="texture/loading/splash" w={750} h={1334} edges={{ bottom: 0 }}>
        {lanterns.map(([x, y]) => (
          <node x={x} y={y} use={Swing}>
            <sprite picture="texture/loading/splashLantern" y={-40} />
          </node>
        ))}
        <skeleton figure="spine/loading/cook" animation="cooking" x={232} y={-392} scale={1.45} />
        <skeleton
          figure="spine/loading/lutist"
          animation="walk"
          x={420}
          y={-425}
          scale={1.5}
          use={component(Stroll, { speed: 90 })}
        />
        <skeleton
          figure="spine/loading/sunny"
          animation="walk"
          x={-60}
          y={-440}
          scale={1.5}
          use={component(Stroll, { speed: 90 })}
        />
      </sprite>
    </node>
  );
}

/** Where they are when the player comes; the far ones are smaller. */
const skyLanterns = [
  [-290, 330, 0.5],
  [-190, 190, 0.36],
  [-66, 240, 0.3],
  [70, 150, 0.42],
  [180, 300, 0.34],
  [296, 240, 0.54],
  [-330, 40, 0.44],
  [10, 20, 0.36],
];

/** The hooks on the strings across the street. */
const lanterns = [
  [-325, 71],
  [-217, 25],
  [-109, 2],
  [109, 2],
  [217, 25],
  [325, 71],
];

/**
 * The component fills the bar by time, not by what has arrived: 0.0019 every 0.1 seconds, up to
 * 0.9, which takes about 47 seconds. When the bundles are in, it switches off the parent of the
 * filled sprite, however far the bar has come.
 */
function Progress(): Element {
  return (
    <Bar name="progress" w={520} h={40} fill="lodingProBar">
      <label y={48} size={28} {...bright} use={lang('common.jiazai')} />
    </Bar>
  );
}

/**
 * Inactive until a load fails; the component then writes the reason into failureText and shows the
 * notice. The retry button hides it again and runs start once more. The text is bound rather than
 * given as a key because it is set at that moment.
 */
function Failure(): Element {
  return (
    <sprite
      name="failure"
      picture="texture/ui/paper"
      w={620}
      h={250}
      y={40}
      blocks
      bindNode="failure"
      active={false}
    >
      <label y={50} w={560} size={28} fit="wrap" bind="failureText" />
      <TextButton
        name="btn_retry"
        y={-62}
        w={240}
        label="common.common_prompt_retry"
        accent="amber"
        click="btn_retry"
      />
    </sprite>
  );
}
