import { GameTool } from '../../core/GameTool';
import { services } from '../../core/services';
import { Component } from '../../engine/scene/Component';
import type { Node } from '../../engine/scene/Node';
import type { Label } from '../../engine/scene/ui/Label';
import type { Skeleton } from '../../engine/scene/ui/Skeleton';
import type { Sprite } from '../../engine/scene/ui/Sprite';
import { GuestConfigData } from '../../tables/GuestConfigData';
import type { Guest } from './Guest';
import { type GuestModelComp, GuestType } from './GuestModelComp';

const specialFigures = { [GuestType.Special]: 'am_adNpc2', [GuestType.GoldBoy]: 'am_adNpc1' };

/** What a guest looks like, and the marks over its head. */
export abstract class GuestBody extends Component {
  spine!: Skeleton;
  waitePro!: Sprite;
  waiteNode!: Node;
  /** The waiting guest itself, to be tapped. */
  need!: Node;
  heartNode!: Node;
  heartProSp!: Sprite;
  eatFoodSp!: Sprite;
  fullSpine!: Node;
  spineEat!: Skeleton;
  labelId!: Label;
  angryNode!: Node;
  btnChoose!: Node;

  /** The guest that this node serves now. */
  roleData: Guest | null = null;
  walkName = 'walk';
  eatName = 'eat';

  protected get model(): GuestModelComp {
    return this.roleData!.GuestModel;
  }

  /** Puts everything as it is when a guest comes in. */
  protected dress(): void {
    const { type, skinId } = this.model;
    if (type === GuestType.Normal) {
      this.walkName =
        GameTool.randArray(GuestConfigData.getDataById(skinId)?.walkValue.split('|') ?? []) ?? 'walk';
      this.eatName = GameTool.randArray(['eat', 'eat2'])!;
      void this.loadFigure(`spine/guest/${skinId}/guest_${skinId}`);
    } else {
      this.walkName = 'walk';
      this.eatName = 'eat';
      const name = specialFigures[type];
      void this.loadFigure(`spine/specialGuest/${name}/${name}`);
    }
    this.waitePro.fillRange = 1;
    this.heartProSp.fillRange = 0;
    this.heartNode.active = type !== GuestType.GoldBoy;
    for (const mark of [
      this.fullSpine,
      this.waiteNode,
      this.eatFoodSp.node,
      this.angryNode,
      this.btnChoose,
    ]) {
      mark.active = false;
    }
    this.spineEat.node.active = false;
    this.spine.timeScale = 1;
    this.faceRight();
  }

  /** The guest walks, queues and eats whether or not its figure has come. */
  private async loadFigure(path: string): Promise<void> {
    const { roleData, spine } = this;
    try {
      const figure = await services.res.load('animations', path, 'skeleton');
      if (this.roleData !== roleData) return;
      spine.data = figure;
      spine.setSkin('main');
      if (!spine.setAnimation(0, this.walkName, true)) {
        this.walkName = 'walk';
        this.playMove();
      }
    } catch (error) {
      console.error(`The guest's figure ${path} could not be loaded`, error);
      if (this.roleData === roleData) spine.data = null;
    }
  }

  // Figures look to the left by themselves.
  protected faceRight(): void {
    this.spine.node.scaleX = -Math.abs(this.spine.node.scaleY);
  }
  protected faceLeft(): void {
    this.spine.node.scaleX = Math.abs(this.spine.node.scaleY);
  }

  playIdle(): void {
    this.spine.setAnimation(0, 'idle', true);
  }
  playMove(): void {
    this.spine.setAnimation(0, this.walkName, true);
  }
  /** The beggar's plea. */
  playFret(): void {
    this.spine.setAnimation(0, 'fret', true);
  }
  /** The gold boy throws his coins about. */
  playSa(): void {
    this.spine.setAnimation(0, 'sa', true);
  }
  /** A guest who leaves without having eaten is sad. */
  playSad(): void {
    const { hasGetMenus, neddMenus } = this.model;
    if (!hasGetMenus.length && !neddMenus.length) this.spine.setAnimation(0, 'down2', true);
    else this.playMove();
  }

  protected showOrder(): void {
    this.labelId.text = this.model.neddMenus.join(',');
  }
}
