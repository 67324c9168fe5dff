/*
 * Builds the stage on which `GuestStoryView` plays a story: the street with its two figures, the
 * boards for speech and narration, the answers and the skip button. Speech, narration and answers
 * start hidden, and the view shows what the current line calls for. The order of the children
 * matters, as later ones lie on top of earlier ones.
 */
import { TextButton } from '../../core/looks/Button';
import { InnerBoard } from '../../core/looks/InnerBoard';
import { lang } from '../../core/looks/lang';
import { Ribbon } from '../../core/looks/Panel';
import { SoftCut } from '../../core/looks/SoftCut';
import type { Element } from '../../engine/scene/prefab/Prefab';
import { whole } from '../../engine/scene/ui/Align';
import { GuestStoryView } from './GuestStoryView';

/**
 * `GuestStoryView` has the same number and writes it into the guest's `scaleX` with each line it
 * plays. Changed here alone, it would leave the guest stretched or squeezed.
 */
const scale = 1.8;

/**
 * The tap area for the next line covers the whole screen. It comes before the answers and the skip
 * button, so that those lie above it and receive their own taps.
 */
export function GuestStoryPrefab(): Element {
  return (
    <node name="GuestStoryView" edges={whole} use={[GuestStoryView, SoftCut]} blocks>
      <Street />
      <node name="btn_next" edges={whole} click="onBtnNextClick" eager />
      <Words />
      <Answers />
      <sprite
        name="btn_jump"
        picture="texture/ui/pill"
        w={150}
        h={64}
        edges={{ top: 34, right: 30 }}
        click="onBtnJumpClick"
      >
        <label w={120} h={40} fit="shrink" size={27} use={lang('guest.tips8')} />
      </sprite>
    </node>
  );
}

/** The street after closing time. */
function Street(): Element {
  // Height that the sky, the houses, the trees and the paving are measured from, so the street
  // moves as one. The five paving rows go down from it in steps of 240: -60, -300, -540, -780 and
  // -1020.
  const houses = 60;
  // The guest begins at x 430, the same as `startPos`, and walks to `endPos` at 125, opposite the
  // master at -125. The view copies the markers' coordinates straight to the guest, so the three
  // must stay under one parent. The dark veil comes before the figures and therefore dims the
  // street but not them.
  return (
    <node y={40} scale={1.22}>
      <sprite picture="texture/common/white" color="#7f9fc6" y={700} w={760} h={700} />
      <sprite picture="texture/street/sky" w={760} h={592} y={houses + 295} />
      <sprite picture="texture/street/hills" y={houses + 210} />
      <sprite picture="texture/street/tower" x={-250} y={houses + 206} />
      {[0, 1, 2, 3, 4].map((row) => (
        <sprite picture="texture/street/paving" y={houses - 120 - row * 240} />
      ))}
      <sprite picture="texture/street/teaHouse" x={-322} y={houses + 180} />
      <sprite picture="texture/street/drapery" x={330} y={houses + 180} />
      <sprite picture="texture/street/inn" y={houses + 181} />
      <sprite picture="texture/street/tree" x={-300} y={houses + 50} scale={1.2} />
      <sprite picture="texture/street/treeGreen" x={316} y={houses + 46} scale={1.2} />
      <sprite picture="texture/common/white" color="#3a2350" opacity={0.3} w={800} h={2200} />
      <sprite picture="texture/street/lightPool" y={-80} scale={3} />
      <node y={-150} scale={1.15}>
        <skeleton name="spineNpc" x={-125} scale={scale} bind="spineNpc" />
        <node name="startPos" x={430} bindNode="startPos" />
        <node name="endPos" x={125} bindNode="endPos" />
        <skeleton name="spinePlayer" x={430} scale={scale} scaleX={-scale} bind="spinePlayer" />
        <skeleton
          name="buffNode"
          y={70}
          figure="spine/am_guest2Effect/am_guest2Effect"
          animation="animation"
          bindNode="buffNode"
          active={false}
        />
      </node>
      <sprite
        name="npcTalkNode"
        picture="texture/ui/bubble"
        x={60}
        y={205}
        w={430}
        h={190}
        bindNode="npcTalkNode"
        active={false}
        fades
      >
        <label
          x={-185}
          y={72}
          w={370}
          anchor={[0, 1]}
          fit="wrap"
          align="left"
          size={27}
          lineHeight={36}
          bind="labelNpcTalk"
        />
      </sprite>
    </node>
  );
}

/**
 * Speech and narration share one place at the bottom of the screen; `GuestStoryView.show` never
 * turns both on for the same line.
 */
function Words(): Element {
  return (
    <node edges={{ bottom: 150 }}>
      <node name="talkNode" bindNode="talkNode">
        <node name="talkBoard" bindNode="talkBoard" active={false} fades>
          <sprite picture="texture/ui/panel" w={710} h={240}>
            <Ribbon w={330} x={-140} y={118} bindTitle="labelName" />
            <Portrait />
            <Line bind="labelTalk" />
          </sprite>
        </node>
      </node>
      <sprite
        name="pangbaiNode"
        picture="texture/ui/stage"
        w={710}
        h={220}
        opacity={0.95}
        bindNode="pangbaiNode"
        active={false}
        fades
      >
        <Line bind="labelPangbai" color="#fff4dd" />
      </sprite>
    </node>
  );
}

/** Head and shoulders of the speaker, who stands on the stage already. */
function Portrait(): Element {
  // The figure's origin lies 158 below the centre of the mask, which reaches down only 72, so the
  // lower part of the body is cut off.
  return (
    <sprite picture="texture/ui/paper" x={235} y={150} w={160} h={160}>
      <mask w={144} h={144}>
        <skeleton name="talkSpinePlayer" y={-158} scale={2.1} bind="talkSpinePlayer" />
      </mask>
    </sprite>
  );
}

/**
 * Anchored at the top left, the text keeps its first line in place while the typewriter adds more.
 * Its 620 leave 45 on either side of a board 710 wide.
 */
function Line({ bind, color = '#5a3626' }: { bind: string; color?: string }): Element {
  return (
    <label
      x={-310}
      y={64}
      w={620}
      anchor={[0, 1]}
      fit="wrap"
      align="left"
      size={30}
      lineHeight={42}
      color={color}
      bind={bind}
    />
  );
}

/**
 * Button order links a text to its outcome: the labels collect in `labelBtns` in this order, and
 * `clickData` carries the same index to `onBtnChooseClick`. The first answer stands highest, at y
 * 192, then 96 and 0.
 */
function Answers(): Element {
  return (
    <node name="btnNode" edges={{ bottom: 326 }} bindNode="btnNode" use={InnerBoard} active={false}>
      {['0', '1', '2'].map((answer, i) => (
        <TextButton
          name={`btn${i + 1}`}
          y={(2 - i) * 96}
          w={620}
          h={88}
          size={30}
          accent="cream"
          bindLabel="labelBtns"
          click="onBtnChooseClick"
          clickData={answer}
        />
      ))}
    </node>
  );
}
