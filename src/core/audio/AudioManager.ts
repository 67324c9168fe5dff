/*
 * Stands between the game and two audio sources on its own node, one for music and one for short
 * sounds, and applies the player's settings to both. load must come first: it creates the sources
 * and reads the stored record, and until then requests to play fall through. Setters change the
 * settings in memory and, where it applies, the source at once; only save writes them to storage.
 */
import { Component } from '../../engine/scene/Component';
import { AudioType } from '../enums/AudioType';
import { services } from '../services';
import { AudioEffect } from './AudioEffect';
import { AudioMusic } from './AudioMusic';

const storeKey = 'game_audio';

interface Settings {
  volume_music: number;
  volume_effect: number;
  switch_music: boolean;
  switch_effect: boolean;
  _switch_shake: boolean;
}

const defaults: Settings = {
  volume_music: 1,
  volume_effect: 1,
  switch_music: true,
  switch_effect: true,
  _switch_shake: true,
};

/** The game's music and sounds with the player's settings. */
export class AudioManager extends Component {
  private music: AudioMusic | null = null;
  private effect: AudioEffect | null = null;
  /** The stored record; members that this version doesn't know stay in it. */
  private local_data: Partial<Settings> = {};
  /**
   * A copy, because the setters write into it and the defaults must keep their values.
   */
  private settings = { ...defaults };

  /** Takes the stored settings; until then nothing sounds. */
  load(): void {
    this.music = this.node.getComponent(AudioMusic) ?? this.node.addComponent(AudioMusic);
    this.effect = this.node.getComponent(AudioEffect) ?? this.node.addComponent(AudioEffect);
    const stored = services.storage.get(storeKey);
    // Without a record the defaults stand and the sources keep the volume they were created with.
    if (!stored) return;
    this.local_data = parse(stored);
    // Members that are missing or of the wrong type fall back to their defaults.
    this.settings = { ...defaults, ...pick(this.local_data) };
    this.music.volume = this.settings.volume_music;
    this.effect.volume = this.settings.volume_effect;
  }

  save(): void {
    // The current settings come last so that they win over the stored ones, while unknown members
    // of the record are carried along.
    this.local_data = { ...this.local_data, ...this.settings };
    services.storage.set(storeKey, this.local_data);
  }

  playMusic(name: string, callback?: () => void): void {
    if (this.settings.switch_music) void this.music?.load(name, callback);
  }

  playEffect(name: string, pitch = 1): void {
    // The two undefined arguments mean no callback and the default bundle.
    if (this.settings.switch_effect) void this.effect?.load(name, undefined, undefined, pitch);
  }

  get switchMusic(): boolean {
    return this.settings.switch_music;
  }
  set switchMusic(on: boolean) {
    // Must be set before playMusic, which does nothing while the switch is off. Switching on
    // starts the menu music, whatever was playing before.
    this.settings.switch_music = on;
    if (on) this.playMusic(AudioType.Bgm_Menu);
    else this.music?.stop();
  }

  get switchEffect(): boolean {
    return this.settings.switch_effect;
  }
  set switchEffect(on: boolean) {
    this.settings.switch_effect = on;
    // Switching on plays nothing by itself; the next playEffect is heard again.
    if (!on) this.effect?.stop();
  }

  get switchShake(): boolean {
    return this.settings._switch_shake;
  }
  set switchShake(on: boolean) {
    this.settings._switch_shake = on;
  }

  get volumeMusic(): number {
    return this.settings.volume_music;
  }
  set volumeMusic(volume: number) {
    this.settings.volume_music = volume;
    if (this.music) this.music.volume = volume;
  }

  get volumeEffect(): number {
    return this.settings.volume_effect;
  }
  set volumeEffect(volume: number) {
    this.settings.volume_effect = volume;
    if (this.effect) this.effect.volume = volume;
  }

  get progressMusic(): number {
    return this.music?.progress ?? 0;
  }
  set progressMusic(share: number) {
    if (this.music) this.music.progress = share;
  }

  /**
   * Called without an argument, it removes the callback.
   */
  setMusicComplete(callback: (() => void) | null = null): void {
    if (this.music) this.music.onComplete = callback;
  }

  pauseAll(): void {
    this.music?.pause();
    this.effect?.pause();
  }

  resumeAll(): void {
    // pauseAll ignores the switches, but resuming respects them, or a return to the game would
    // start sound that the player turned off.
    if (this.settings.switch_music) this.music?.play();
    if (this.settings.switch_effect) this.effect?.play();
  }

  stopAll(): void {
    this.music?.stop();
    this.effect?.stop();
  }
}

/**
 * Text that isn't valid JSON, or that holds null or a bare number, counts as an empty record, so a
 * damaged entry leads to the defaults and not to an exception.
 */
function parse(stored: string): Partial<Settings> {
  try {
    const value: unknown = JSON.parse(stored);
    return value && typeof value === 'object' ? value : {};
  } catch {
    return {};
  }
}

/** Only values of the right kind count: a volume of "loud" would silence the game for good. */
function pick(stored: Partial<Settings>): Partial<Settings> {
  // Going by the keys of the defaults also keeps unknown members out of the settings. From
  // {"volume_music": "loud", "switch_music": false} only switch_music is kept, and the volume
  // stays 1.
  const keys = Object.keys(defaults) as (keyof Settings)[];
  return Object.fromEntries(
    keys.filter((key) => typeof stored[key] === typeof defaults[key]).map((key) => [key, stored[key]]),
  );
}
