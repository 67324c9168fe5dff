/*
 * Lays out the pop-up that offers a facility's next star: the present look and the next one side
 * by side, the bonus below them, and two ways to get it. It holds no state and decides nothing.
 * The strings given to bind, click, close, stars and icon name members of StallUpgradeStarView,
 * which fills the labels, pictures and stars in its start and answers the two buttons.
 */
import { AdvertButton } from '../../core/looks/AdvertButton';
import { lang } from '../../core/looks/lang';
import { warm } from '../../core/looks/letters';
import { Panel } from '../../core/looks/Panel';
import { PopUpScreen } from '../../core/looks/PopUpScreen';
import { StarRow } from '../../core/looks/Stars';
import type { Element } from '../../engine/scene/prefab/Prefab';
import { PriceButton } from '../../goods/Price';
import { StallUpgradeStarView } from './StallUpgradeStarView';

/**
 * Star places drawn in each row. The view lights those whose index is below the star level, so at
 * star 1 the left row lights one of three and the right row two.
 */
const highestStar = 3;

export function StallUpgradeStarPrefab(): Element {
  return (
    <PopUpScreen name="StallUpgradeStarView" use={StallUpgradeStarView} close="close">
      <Panel title="stallUnlock.tips8" w={650} h={760} close="close">
        <label name="stallDesc" y={290} w={520} h={50} fit="shrink" size={36} bind="stallDesc" />
        <label name="desc" y={242} w={480} h={36} fit="shrink" size={26} color={warm} bind="desc" />
        <Look x={-152} caption="stallUnlock.tips9" stars="starContetNow" icon="iconNow" />
        <sprite picture="texture/ui/arrow" y={60} w={42} h={48} scaleX={-1} />
        <Look x={152} caption="stallUnlock.tips10" stars="starContentNext" icon="iconNext" isNext />
        <sprite picture="texture/ui/inset" y={-178} w={540} h={64}>
          <label x={-60} w={380} h={44} fit="shrink" align="left" size={28} bind="TextAttDesc" />
          <label
            x={180}
            w={130}
            h={44}
            fit="shrink"
            align="right"
            size={32}
            color="#3f8a5c"
            bind="TextAttValue"
          />
        </sprite>
        <AdvertButton
          name="btnVideo"
          x={-142}
          y={-282}
          w={250}
          accent="jade"
          label="stallUnlock.tips11"
          click="onBtnVideo"
        />
        <PriceButton name="btnGold" x={142} y={-282} w={250} click="onBtnGold" bind="price" />
      </Panel>
    </PopUpScreen>
  );
}

interface LookProps {
  x: number;
  caption: string;
  /**
   * Like icon, the name of a field of the view and not a picture; it has to match that field to
   * the letter.
   */
  stars: string;
  icon: string;
  /**
   * Left out for the present look, which then gets the plain cell.
   */
  isNext?: boolean;
}

/** How the facility looks at a star. */
function Look({ x, caption, stars, icon, isNext }: LookProps): Element {
  return (
    <sprite picture={isNext ? 'texture/ui/cell_selected' : 'texture/ui/cell'} x={x} y={42} w={250} h={330}>
      <label y={134} w={210} h={36} fit="shrink" size={26} color={warm} use={lang(caption)} />
      <sprite type="contained" y={6} w={216} h={210} bindNode={icon} />
      <StarRow y={-130} count={highestStar} size={44} stars={stars} />
    </sprite>
  );
}
