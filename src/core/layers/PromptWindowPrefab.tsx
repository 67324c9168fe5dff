import type { Element } from '../../engine/scene/prefab/Prefab';
import { whole } from '../../engine/scene/ui/Align';
import { bright } from '../looks/letters';
import { Shade } from '../looks/Panel';
import { PromptWindow as View } from './PromptWindow';

export function PromptWindow(): Element {
  return (
    <node name="window" edges={whole} use={View}>
      <Shade />
      <sprite picture="texture/ui/panel" w={620} h={420} blocks>
        <label y={150} size={36} bind="lab_title" />
        <label y={30} w={540} size={28} fit="wrap" bind="lab_content" />
        <layout y={-140} gap={30}>
          <Answer name="btn_cancel" data="cancel" accent="amber" bind="lab_cancel" />
          <Answer name="btn_ok" data="ok" accent="red" bind="lab_ok" />
        </layout>
      </sprite>
    </node>
  );
}

interface AnswerProps {
  name: string;
  data: string;
  accent: string;
  bind: string;
}

function Answer({ name, data, accent, bind }: AnswerProps): Element {
  return (
    <sprite
      name={name}
      picture={`texture/ui/button_${accent}`}
      w={230}
      h={84}
      click="onTouchEnd"
      clickData={data}
      bindNode={data === 'cancel' ? name : undefined}
    >
      <label y={4} size={32} {...bright} bind={bind} />
    </sprite>
  );
}
