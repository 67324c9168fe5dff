/*
 * Draws a skeleton as one set of quads, one for each slot of its pose, all cut from a single atlas
 * page. A refresh first replaces the display if the skeleton has another pose object, then recuts
 * the slots whose attachment has changed, and last lets the pose write the corners. Without a pose
 * or a page the display is an empty container and the refresh ends early.
 */
import { Container } from 'pixi.js';
import type { SkeletonPose } from '../scene/skeleton/SkeletonPose';
import type { Skeleton } from '../scene/ui/Skeleton';
import { type AtlasPage, picture } from '../services/pictures';
import type { Drawing } from './Drawing';
import { Quads } from './Quads';
import { pageTexture } from './textures';

export class SkeletonDrawing implements Drawing {
  display: Container = new Container();
  scaleX = 1;
  /** Figures count upwards, the screen downwards. */
  scaleY = -1;
  offsetX = 0;
  offsetY = 0;
  private pose: SkeletonPose | null = null;
  private shown: (object | undefined)[] = [];

  constructor(private readonly skeleton: Skeleton) {
    skeleton.takePose();
    this.refresh();
  }

  refresh(): void {
    const { pose, color } = this.skeleton;
    if (pose !== this.pose) this.begin(pose);
    const { display } = this;
    if (!pose || !(display instanceof Quads)) return;
    for (let slot = 0; slot < pose.slotCount; slot++) {
      const attachment = pose.attachmentOf(slot);
      if (attachment === this.shown[slot]) continue;
      this.shown[slot] = attachment;
      const frame = attachment && picture(attachment.picture);
      if (frame) display.cut(slot, frame.x, frame.y, frame.cutWidth, frame.cutHeight);
    }
    pose.writeQuads(display.corners);
    display.moved();
    display.tint = color;
  }

  private begin(pose: SkeletonPose | null): void {
    this.pose = pose;
    // New quads hold no cuts yet, so the refresh must take every attachment for a changed one.
    this.shown = [];
    this.display.destroy();
    const page = pose && pageOf(pose);
    this.display = page ? new Quads(pageTexture(page), pose.slotCount) : new Container();
  }
}

/**
 * The first attachment whose picture is known decides the page for the whole skeleton.
 */
function pageOf(pose: SkeletonPose): AtlasPage | null {
  for (const attachment of pose.rig.attachments) {
    const frame = picture(attachment.picture);
    if (frame) return frame.page;
  }
  return null;
}
