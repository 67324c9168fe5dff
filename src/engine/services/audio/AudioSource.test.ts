/*
 * Counts how many sounds an AudioSource starts on a fake output, whose clock stands still until
 * the test moves it.
 */
import { expect, it } from 'vitest';
import { Node } from '../../scene/Node';
import { AudioSource } from './AudioSource';
import { type Playing, setAudioOutput } from './audioOutput';

it('lets a sound overlap itself, but not start twice at one moment', () => {
  const started: Playing[] = [];
  setAudioOutput({
    load: async () => {},
    play() {
      const sound = { volume: 1, time: 0, playing: true, ended: false, pause() {}, resume() {}, stop() {} };
      started.push(sound);
      return sound;
    },
  });
  const source = new Node().addComponent(AudioSource);
  const [hit, coin] = ['hit', 'coin'].map((name) => ({ name, url: name, duration: 1 }));
  for (const clip of [hit, hit, coin, hit]) source.playOneShot(clip);
  // At time 0 the later hits are closer than 0.04 seconds to the first, so one hit and one coin
  // start; at 0.1 another hit may.
  expect(started).toHaveLength(2);
  started[0].time = 0.1;
  source.playOneShot(hit);
  expect(started).toHaveLength(3);
});
