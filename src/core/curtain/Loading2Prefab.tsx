/*
 * Builds the curtain's node tree for LoadingView2, whose fields testBg, testSp and tagNode the
 * bindings name. The empty testSp only measures the slide, and tagNode stays hidden until the
 * screen is covered. At 2600 points a second, 1300 points take half a second.
 */
import type { Element } from '../../engine/scene/prefab/Prefab';
import { component } from '../../engine/scene/prefab/Prefab';
import { LoadingView2 } from './LoadingView2';

export function Loading2(): Element {
  return (
    <node name="Loading2" blocks w={750} h={2400} use={component(LoadingView2, { moveSpeed: 2600 })}>
      {/* The cloth hangs up from its hem, which tells where it has come to. */}
      <node name="testBg" bindNode="testBg">
        <sprite picture="texture/curtain/cloth" w={750} h={2600} anchor={[0.5, 0]} y={100} />
        <sprite picture="texture/curtain/hem" w={750} h={120} anchor={[0.5, 0]} />
      </node>
      <node name="testSp" bindNode="testSp" />
      <skeleton name="tagNode" figure="spine/am_loadingIcon/am_loadingIcon" bind="tagNode" active={false} />
    </node>
  );
}
