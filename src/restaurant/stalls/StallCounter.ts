import { smc } from '../../account/smc';
import { services } from '../../core/services';
import { ViewUtil } from '../../core/ViewUtil';
import { Component } from '../../engine/scene/Component';
import type { Node } from '../../engine/scene/Node';
import { stopTweens, tween } from '../../engine/scene/tween/Tween';
import type { Skeleton } from '../../engine/scene/ui/Skeleton';
import type { Sprite } from '../../engine/scene/ui/Sprite';
import { ChefConfigData } from '../../tables/ChefConfigData';
import { byId } from '../../tables/lists';
import { lookOf } from '../facilities/saved';
import { playOnce } from '../playOnce';
import type { AddSpeedTipsCtr } from './AddSpeedTipsCtr';
import { chefFigure, cookingAnimation } from './chefFigure';
import type { Stall } from './Stall';
import type { StallModelComp } from './StallModelComp';
import { StallState } from './StallState';

/** How high the cook of each stall stands. */
const chefHeights = [38, 50, 35, 35, 45, 30];

/** What a stall looks like: counter, cook, and the signs over them. */
export abstract class StallCounter extends Component {
  cookNode!: Node;
  cookPro!: Sprite;
  foodIc!: Node;
  chefSpineDown!: Skeleton;
  chefSpineUp!: Skeleton;
  materialPoorNode!: Node;
  unlockTips!: Node;
  unlockIcon!: Node;
  btnAddSpeed!: Node;
  stopTips!: Node;
  tips!: Node;
  worktop!: Sprite;
  front!: Sprite;
  pot!: Sprite;
  /** Where a tap takes the coins. */
  table!: Node;
  coinRoot!: Node;
  /** Carries the coins, and what shows over them. */
  tabletop!: Node;
  /** The counter and what is on it, each from the floor up. */
  readonly standing: Node[] = [];
  upLevelSpine!: Skeleton;
  finger!: Node;
  posAddspeed!: Node;
  posUplevel!: Node;
  tipsCtr!: AddSpeedTipsCtr;
  /** Pictures that belong to the stall's trade. */
  back!: Node;
  goods!: Node;
  awning!: Node;

  stall!: Stall;
  curState = StallState.Idle;
  /** The skin that the cook wears; it decides how well dishes come out. */
  currentChenSKin: ChefConfigData | undefined;

  protected get model(): StallModelComp {
    return this.stall.StallModel;
  }

  /** The counter's pieces, in the order of their pictures. */
  private get extendsSps(): readonly Sprite[] {
    return [this.worktop, this.front, this.pot];
  }

  /** Draws the stall in the look that was chosen for it. */
  refreshUI(): void {
    const { id } = this.model;
    const look = lookOf(id);
    for (const [part, sprite] of this.extendsSps.entries()) {
      ViewUtil.setSingleSpriteFrame(
        sprite.node,
        `texture/shop_1/zaotai_${look}/zaotai_${look}_${part}`,
        'maps',
      );
    }
    // The pot belongs to the first stall.
    this.pot.node.active = id === 1;
  }

  protected drawTrade(): void {
    const { id } = this.model;
    for (const part of ['back', 'goods', 'awning'] as const) {
      ViewUtil.setSingleSpriteFrame(this[part], `texture/stall/${part}_${id}`, 'maps');
    }
  }

  protected celebrate(animation = 'am_stallUp'): void {
    const { upLevelSpine: effect } = this;
    effect.node.active = true;
    playOnce(effect, animation, () => {
      effect.node.active = false;
    });
    for (const node of this.standing) squash(node);
  }

  // The cook

  /** Puts the cook into the skin that the player chose. */
  protected dressChef(): void {
    const { id } = this.model;
    const { curSkin } = byId(smc.account.AccountModel.map.chefs, id) ?? {};
    this.currentChenSKin = curSkin ? ChefConfigData.getDataById(curSkin) : undefined;
    if (!this.currentChenSKin) return;
    void this.loadLayer(this.chefSpineDown, chefFigure(this.currentChenSKin, 'down'));
    void this.loadLayer(this.chefSpineUp, chefFigure(this.currentChenSKin, 'up'));
  }

  private async loadLayer(layer: Skeleton, path: string): Promise<void> {
    const skin = this.currentChenSKin;
    try {
      const figure = await services.res.load('animations', path, 'skeleton');
      if (!this.isValid || skin !== this.currentChenSKin) return;
      layer.data = figure;
      layer.node.y = chefHeights[this.model.id - 1];
      layer.setAnimation(
        0,
        this.curState === StallState.Work ? cookingAnimation(this.model.id) : 'sleep',
        true,
      );
    } catch (error) {
      console.error(`The cook's figure ${path} could not be loaded`, error);
    }
  }

  protected playChef(animation: string, loop = true): void {
    this.chefSpineDown.setAnimation(0, animation, loop);
    this.chefSpineUp.setAnimation(0, animation, loop);
  }
}

function squash(node: Node): void {
  stopTweens(node);
  tween(node).to(0.15, { scaleY: 0.7 }).to(0.15, { scaleY: 1.2 }).to(0.1, { scaleY: 1 }).start();
}
