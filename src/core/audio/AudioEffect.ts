/*
 * Loads a sound by name, plays it once on arrival and remembers its name, so that release can hand
 * back what was loaded.
 */
import { tree } from '../../engine/scene/SceneTree';
import { AudioSource } from '../../engine/services/audio/AudioSource';
import type { AudioClip } from '../../engine/services/audio/audioOutput';
import { services } from '../services';

/** Plays short sounds; they may overlap. */
export class AudioEffect extends AudioSource {
  readonly effects = new Map<string, AudioClip>();

  async load(name: string, callback?: () => void, bundle = 'audio', pitch = 1): Promise<void> {
    try {
      const clip = await services.res.load(bundle, name, 'audio');
      this.effects.set(name, clip);
      // A sound that arrives during a pause is skipped, not postponed; its callback still runs.
      if (!tree.paused) this.playOneShot(clip, 1, pitch);
      callback?.();
    } catch (error) {
      // Errors thrown by the callback end here too.
      console.error(error);
    }
  }

  release(): void {
    for (const name of this.effects.keys()) services.res.release(name, 'audio');
    this.effects.clear();
  }
}
