/*
 * Checks the generated sounds by measuring their samples rather than by comparing them with stored
 * files. Effects, the plucked string and the notation are tested directly in Node. Music is
 * encoded to MP3 first and decoded in a real Chromium page, because the seam and the final peaks
 * depend on what the decoder returns. That one page is opened before the tests and shared by those
 * that decode.
 */
import { type Browser, chromium, type Page } from 'playwright-core';
import { afterAll, beforeAll, describe, expect, it } from 'vitest';
import { AudioType } from '../../src/core/enums/AudioType';
import { chromiumPath } from '../../tools/chromium';
import { effects, MUSIC_KILOBITS, music } from './build';
import { renderEffect } from './effects/effect';
import { pluck } from './instruments/pluck';
import { encodeMp3 } from './mp3';
import { Ensemble } from './music/Ensemble';
import { melody } from './music/notation';
import { loopEnd, loopStart, withOverlap } from './music/seam';

let browser: Browser;
let page: Page;
beforeAll(async () => {
  browser = await chromium.launch({ executablePath: chromiumPath() });
  page = await browser.newPage();
});
// The browser is still undefined if its launch failed, hence the optional call.
afterAll(() => browser?.close());

const loudest = (samples: Float32Array) =>
  samples.reduce((most, value) => Math.max(most, Math.abs(value)), 0);

// Compares both ways: a missing clip fails, and so does one that no AudioType value names. The Set
// lets several members share a value.
it('has a clip for every sound that the game asks for', () => {
  expect(Object.keys({ ...music, ...effects }).sort()).toEqual([...new Set(Object.values(AudioType))].sort());
});

describe('effects', () => {
  it.each(Object.entries(effects))(
    '%s is heard at once, does not clip and ends in silence',
    (_name, effect) => {
      const [sound] = renderEffect(effect).channels;
      const peak = loudest(sound);
      expect(peak).toBeGreaterThan(0.1);
      expect(peak).toBeLessThan(0.9);
      // The first 35 % must already reach a tenth of the peak, so a long silent lead-in fails.
      expect(loudest(sound.subarray(0, sound.length * 0.35))).toBeGreaterThan(peak * 0.1);
      expect(loudest(sound.subarray(-200))).toBeLessThan(0.002);
    },
  );
});

it.each([82.41, 293.66, 587.33, 987.77])('a string of %d Hz is in tune within 3 cents', (frequency) => {
  const rate = 24000;
  const sound = pluck(rate, { frequency, seconds: 1, brightness: 0.6 });
  // Phase of the sound against an ideal wave of the wanted frequency, over a bell-shaped window of
  // 0.2 s. The ideal wave runs on absolute time (start + i), so a string in tune gives the same
  // phase wherever the window starts.
  const phaseAt = (start: number) => {
    let re = 0;
    let im = 0;
    for (let i = 0; i < 4800; i++) {
      const weight = (1 - Math.cos((2 * Math.PI * i) / 4800)) * sound[start + i];
      re += weight * Math.cos((2 * Math.PI * frequency * (start + i)) / rate);
      im -= weight * Math.sin((2 * Math.PI * frequency * (start + i)) / rate);
    }
    return Math.atan2(im, re);
  };
  const drift = phaseAt(4800) - phaseAt(2400);
  // The windows start 0.1 s apart, so an error of 1 Hz shows as a drift of 0.63 radians. Sine and
  // cosine bring the drift back into -π to π, which makes errors beyond 5 Hz ambiguous.
  const hertz = Math.atan2(Math.sin(drift), Math.cos(drift)) / (2 * Math.PI * 0.1);
  expect(Math.abs(1200 * Math.log2(1 + hertz / frequency))).toBeLessThan(3);
});

it('refuses a melody whose bar is not full', () => {
  expect(() => melody('A4/4 | A4/3')).toThrow('Bar 2');
});

it('music goes on over the seam as a browser decodes it', async () => {
  const band = new Ensemble({ bars: 1, seconds: 2.4, seed: 1 });
  band.pads('D4 A4');
  band.flute(melody('D5/2 A5/2'), { from: 1 });
  const loop = band.finish();
  // Base64, because the bytes travel into the page as a string argument.
  const file = Buffer.from(encodeMp3(withOverlap(loop), MUSIC_KILOBITS)).toString('base64');

  const samples = await page.evaluate(
    async ({ file, start, end }) => {
      const rate = 48000;
      // Four seconds contain the jump once: playback starts at 0, reaches loopEnd at 0.12 + 2.4 =
      // 2.52 s and goes on from 0.12 s.
      const context = new OfflineAudioContext(1, rate * 4, rate);
      const bytes = Uint8Array.from(atob(file), (sign) => sign.charCodeAt(0));
      const source = context.createBufferSource();
      source.buffer = await context.decodeAudioData(bytes.buffer);
      source.loop = true;
      source.loopStart = start;
      source.loopEnd = end;
      source.connect(context.destination);
      source.start();
      return [...(await context.startRendering()).getChannelData(0)];
    },
    { file, start: loopStart, end: loopEnd(loop) },
  );
  // A click is a sudden bend of the wave: compare the seam's sharpest with that of the music around it.
  const bend = (from: number, to: number) => {
    let most = 0;
    for (let i = Math.round(from * 48000); i < to * 48000; i++) {
      most = Math.max(most, Math.abs(samples[i + 1] - 2 * samples[i] + samples[i - 1]));
    }
    return most;
  };
  const seam = loopEnd(loop);
  expect(bend(seam - 0.1, seam - 0.01)).toBeGreaterThan(0);
  // The 10 ms around the jump may bend at most half as sharply again as the 90 ms before it.
  expect(bend(seam - 0.005, seam + 0.005)).toBeLessThan(1.5 * bend(seam - 0.1, seam - 0.01));
}, 30_000);

it.each(Object.entries(music))(
  '%s does not clip as a browser decodes it',
  async (_, compose) => {
    const file = Buffer.from(encodeMp3(withOverlap(compose()), MUSIC_KILOBITS)).toString('base64');
    const peak = await page.evaluate(async (file) => {
      const bytes = Uint8Array.from(atob(file), (sign) => sign.charCodeAt(0));
      // This context never renders, so a length of one sample is enough; it is there to decode at
      // 48 kHz.
      const sound = await new OfflineAudioContext(2, 1, 48000).decodeAudioData(bytes.buffer);
      return [0, 1].map((side) =>
        sound.getChannelData(side).reduce((most, value) => Math.max(most, Math.abs(value)), 0),
      );
    }, file);
    expect(Math.max(...peak)).toBeLessThan(0.95);
  },
  60_000,
);
