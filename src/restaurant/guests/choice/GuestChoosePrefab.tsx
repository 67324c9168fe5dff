/*
 * Lays out the popup in which the player answers a special guest. Both questions are built into
 * the same panel and start hidden; GuestChooseView reaches them through the bound nodes and shows
 * the one that fits. A button carries only the name of a method of that screen, so the layout
 * decides nothing itself.
 */
import { AdvertButton } from '../../../core/looks/AdvertButton';
import { TextButton } from '../../../core/looks/Button';
import { lang } from '../../../core/looks/lang';
import { warm } from '../../../core/looks/letters';
import { Panel } from '../../../core/looks/Panel';
import { PopUpScreen } from '../../../core/looks/PopUpScreen';
import type { Element } from '../../../engine/scene/prefab/Prefab';
import { GuestChooseView } from './GuestChooseView';

export function GuestChoosePrefab(): Element {
  return (
    <PopUpScreen name="GuestChooseView" use={GuestChooseView} close="close">
      <Panel w={620} h={560} close="close">
        <Question
          bind="beggarNode"
          figure="am_adNpc2"
          animation="fret"
          speech="benefit.tips11"
          no={{ label: 'benefit.tips5', click: 'btn_beggarNoClick' }}
          yes={{ label: 'benefit.tips6', click: 'btn_beggarYesClick' }}
        >
          <label w={520} h={40} fit="shrink" size={28} color="#3f7d70" use={lang('benefit.tips9')} />
        </Question>
        <Question
          bind="boyNode"
          figure="am_adNpc1"
          animation="sa"
          speech="benefit.tips12"
          no={{ label: 'benefit.tips7', click: 'btn_boyNoClick' }}
          yes={{ label: 'benefit.tips8', click: 'btn_boyYesClick', video: true }}
        >
          <label w={520} h={40} fit="shrink" size={28} color={warm} bind="labelBoyGoldNum" />
        </Question>
      </Panel>
    </PopUpScreen>
  );
}

/**
 * One button of a question.
 */
interface Answer {
  label: string;
  /**
   * Name of a method of GuestChooseView. It is a plain string here, so a renamed handler has to be
   * renamed in the layout too.
   */
  click: string;
  /** Costs an advert. */
  video?: boolean;
}

interface QuestionProps {
  /**
   * The field of GuestChooseView that receives the node, and so must be spelled as it is there.
   */
  bind: string;
  /**
   * Serves as folder and as file name: am_adNpc2 becomes spine/specialGuest/am_adNpc2/am_adNpc2.
   */
  figure: string;
  animation: string;
  speech: string;
  no: Answer;
  yes: Answer;
  /** What a yes brings. */
  children: Element;
}

function Question({ bind, figure, animation, speech, no, yes, children }: QuestionProps): Element {
  // The capital letter matters: JSX takes a lower-case tag for a built-in element, not for a
  // variable that holds a component.
  const YesButton = yes.video ? AdvertButton : TextButton;
  return (
    <node bindNode={bind} active={false}>
      <sprite picture="texture/ui/shadow" x={-180} y={-12} w={150} h={36} />
      <skeleton
        x={-180}
        y={-10}
        scale={1.7}
        scaleX={-1.7}
        figure={`spine/specialGuest/${figure}/${figure}`}
        animation={animation}
      />
      <sprite picture="texture/ui/inset" x={90} y={110} w={350} h={210}>
        <label w={316} size={26} lineHeight={36} fit="wrap" use={lang(speech)} />
      </sprite>
      <node y={-70}>{children}</node>
      <TextButton name="no" x={-140} y={-170} w={250} label={no.label} accent="grey" click={no.click} />
      <YesButton name="yes" x={140} y={-170} w={250} label={yes.label} accent="jade" click={yes.click} />
    </node>
  );
}
