/*
 * Tests how AudioManager treats music whose loading ends after the situation has changed: the game
 * was paused, or the music was switched off. Loads stay pending until a test settles them by hand,
 * which fixes the order of events.
 */
import { beforeEach, expect, it } from 'vitest';
import { Node } from '../../engine/scene/Node';
import { tree } from '../../engine/scene/SceneTree';
import type { AudioClip } from '../../engine/services/audio/audioOutput';
import { LocalStore } from '../../engine/services/LocalStore';
import { memoryStore } from '../../engine/services/plainStore';
import { services } from '../services';
import { AudioManager } from './AudioManager';
import { AudioMusic } from './AudioMusic';

let audio: AudioManager;
/**
 * One entry for each load, in the order of the requests; calling it delivers that clip.
 */
let arrive: (() => Promise<void>)[];
const heard = (): string | undefined => {
  const music = audio.getComponent(AudioMusic)!;
  return music.playing ? music.clip?.name : undefined;
};

beforeEach(() => {
  arrive = [];
  services.storage = new LocalStore(memoryStore(new Map()));
  services.res = {
    load: (_: string, name: string) =>
      new Promise<AudioClip>((resolve) => {
        arrive.push(async () => {
          resolve({ name, url: name, duration: 60 });
          // Gives the code that awaits the clip time to run before the test goes on.
          await new Promise(setImmediate);
        });
      }),
    release() {},
  } as unknown as typeof services.res;
  audio = tree.root.addChild(new Node()).addComponent(AudioManager);
  audio.load();
});

it('begins music that arrives in the background when the game comes back', async () => {
  audio.playMusic('evening');
  audio.pauseAll();
  tree.paused = true;
  await arrive[0]();
  expect(heard()).toBeUndefined();
  audio.resumeAll();
  tree.paused = false;
  expect(heard()).toBe('evening');
});

it('stays silent when the music was switched off before it arrived, until it is switched on', async () => {
  audio.playMusic('evening');
  audio.switchMusic = false;
  await arrive[0]();
  // Coming back from the background must not start music that is switched off.
  audio.pauseAll();
  audio.resumeAll();
  expect(heard()).toBeUndefined();
  audio.switchMusic = true;
  // Switching on asks for the menu music anew, hence a second load.
  await arrive[1]();
  expect(heard()).toBeDefined();
});
