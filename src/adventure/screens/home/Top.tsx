/*
 * Builds the strip across the top of the home screen: the player's face and level on the left,
 * silver and gold on the right. It holds no logic of its own; HeroCard sits on the left node, and
 * the bind names are how code reaches the bar and the label inside.
 */
import { DropType } from '../../../core/enums/DropType';
import { Currency } from '../../../core/looks/Currency';
import { Landing } from '../../../core/looks/Landing';
import { bright } from '../../../core/looks/letters';
import { component, type Element } from '../../../engine/scene/prefab/Prefab';
import { Face } from '../../../goods/PlayerFace';
import { HeroCard } from './HeroCard';

/** Who fights, and what he has earned. */
export function Top(): Element {
  // The frame of the level bar is 172 by 38 and its fill 164 by 30, so a rim of 4 stays free all
  // round. The fill starts at 0.
  return (
    <node name="topNode" w={750} h={130} edges={{ top: 0 }} blocks>
      <sprite picture="texture/hud/roof" w={750} h={130} />
      <node name="userInfoNode" x={-226} y={10} w={290} h={104} use={HeroCard}>
        <Face />
        <sprite
          picture="texture/ui/bar"
          x={54}
          y={-16}
          w={172}
          h={38}
          use={component(Landing, { kind: DropType.exp, swell: 1.15 })}
          bind="expNode"
        >
          <sprite picture="texture/ui/bar_blue" type="filled" fillRange={0} w={164} h={30} bind="lvProBar" />
          <label w={150} h={32} fit="shrink" size={22} {...bright} bind="lvLabel" />
        </sprite>
      </node>
      <node y={10}>
        <Currency
          name="SilverNode"
          x={30}
          icon="ic_yinzi"
          kind={DropType.silver}
          label="lebelSilver"
          landing="silverRoot"
        />
        <Currency name="GoldNode" x={250} icon="ic_idiamond" kind={DropType.gold} label="labelGold" />
      </node>
    </node>
  );
}
