import { tree } from '../../engine/scene/SceneTree';
import { AudioSource } from '../../engine/services/audio/AudioSource';
import { services } from '../services';

/** Plays one piece of music over and over. */
export class AudioMusic extends AudioSource {
  onComplete: (() => void) | null = null;
  private _progress = 0;
  private url: string | null = null;
  /** The track has been heard; once it falls silent, that is its end. */
  private isPlay = false;
  private asked = 0;

  async load(name: string, callback?: () => void, bundle = 'audio'): Promise<void> {
    const turn = ++this.asked;
    try {
      const clip = await services.res.load(bundle, name, 'audio');
      // Another piece has been asked for since; it plays, whichever has loaded first.
      if (turn !== this.asked) return;
      this.isPlay = false;
      super.stop();
      if (this.url && this.url !== name) services.res.release(this.url, bundle);
      this.enabled = true;
      this.clip = clip;
      this.loop = true;
      this.url = name;
      callback?.();
      // What arrives in the background is resumed with the game.
      if (!tree.paused) this.play();
    } catch (error) {
      console.error(error);
      if (turn === this.asked) this.stop();
    }
  }

  /** Also what is still on its way stays silent. */
  override stop(): void {
    this.asked++;
    super.stop();
  }

  /** The share of the track that has been played. */
  get progress(): number {
    if (this.duration > 0) this._progress = this.currentTime / this.duration;
    return this._progress;
  }
  set progress(share: number) {
    this._progress = share;
    this.currentTime = share * this.duration;
  }

  override update(): void {
    if (this.currentTime > 0) this.isPlay = true;
    if (!this.isPlay || this.playing) return;
    this.isPlay = false;
    this.enabled = false;
    this.onComplete?.();
  }

  release(): void {
    if (this.url) services.res.release(this.url, 'audio');
    this.url = null;
  }
}
