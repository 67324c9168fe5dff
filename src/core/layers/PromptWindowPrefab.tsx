/*
 * Lays out the question window: a shade, and on it a panel with a title, a wrapping text and a row
 * of two buttons. Both buttons call the view's `onTouchEnd` and differ only in `clickData`, by
 * which it picks the callback. The bound names are fields of the view and must change together
 * with them.
 */
import type { Element } from '../../engine/scene/prefab/Prefab';
import { whole } from '../../engine/scene/ui/Align';
import { FirstMoment } from '../../engine/scene/ui/FirstMoment';
import { TextButton } from '../looks/Button';
import { Shade } from '../looks/Panel';
import { PromptWindow as View } from './PromptWindow';

/**
 * Shares its name with the component it carries, which is therefore imported as `View`.
 */
export function PromptWindow(): Element {
  return (
    <node name="window" edges={whole} use={[View, FirstMoment]}>
      <Shade />
      <sprite picture="texture/ui/panel" w={620} h={420} blocks>
        <label y={150} size={36} bind="lab_title" />
        <label y={30} w={540} size={28} fit="wrap" bind="lab_content" />
        <layout y={-140} gap={30}>
          <TextButton
            name="btn_cancel"
            w={230}
            bindNode="btn_cancel"
            bindLabel="lab_cancel"
            click="onTouchEnd"
            clickData="cancel"
          />
          <TextButton
            name="btn_ok"
            w={230}
            accent="red"
            bindLabel="lab_ok"
            click="onTouchEnd"
            clickData="ok"
          />
        </layout>
      </sprite>
    </node>
  );
}
