/*
 * Runs a ResourceLoader against a fake server that records each JSON request, fails those whose
 * address contains a given text, and holds back pages until a promise resolves. Each test names
 * its own bundle, because pictures are registered outside the loader and would otherwise still be
 * there from an earlier test.
 */
import { expect, it, vi } from 'vitest';
import { picture } from './pictures';
import { type AssetSource, ResourceLoader } from './ResourceLoader';

/**
 * Both tables lie in one file, so loading either brings the other. At scale 2 the picture of 20 by
 * 10 pixels measures 10 by 5.
 */
const index = {
  atlases: [{ file: 'atlas.webp', width: 64, height: 64, scale: 2, isLate: false }],
  frames: { 'texture/bowl': [0, 0, 0, 20, 10, 0, 0, 20, 10] },
  slices: {},
  data: { 'config/Food': 'tables.json', 'config/Guest': 'tables.json' },
  sounds: { tap: { file: 'tap.mp3' } },
};

/** A server whose answers a test can break and hold back. */
function server(bundle: string) {
  const state = { broken: '', asked: [] as string[], page: Promise.resolve() };
  const source: AssetSource = {
    root: './',
    async json(url) {
      state.asked.push(url);
      if (state.broken && url.includes(state.broken)) throw new Error('no network');
      return url.endsWith('index.json') ? index : { 'config/Food': [1], 'config/Guest': [2] };
    },
    page: () => state.page,
    prefabs: async () => ({ 'prefab/screen': () => ({ type: 'node', props: {}, children: [] }) }),
  };
  return { state, loader: new ResourceLoader(source), bundle };
}

it('asks once for what several wait for', async () => {
  const { state, loader, bundle } = server('once');
  const [food, guest] = await Promise.all([
    loader.loadJson(bundle, 'config/Food'),
    loader.loadJson(bundle, 'config/Guest'),
    loader.load(bundle, 'prefab/screen', 'prefab'),
  ]);
  expect([food, guest]).toEqual([[1], [2]]);
  // Three loads share one index, and the two tables share one file.
  expect(state.asked).toEqual(['./bundles/once/index.json', './bundles/once/tables.json']);
  loader.release('config/Food', bundle);
  await loader.loadJson(bundle, 'config/Food');
  // Releasing one path drops the whole file, so it is asked for a third time; the index is kept.
  expect(state.asked).toHaveLength(3);
});

it.each(['index', 'tables'])('loads on the second attempt what failed at the first: %s', async (broken) => {
  const { state, loader, bundle } = server(`broken ${broken}`);
  state.broken = broken;
  // Both calls come before the failure and share one promise, so both are rejected. `askOnce` then
  // forgets it, which lets the later call ask anew.
  const attempts = [loader.loadJson(bundle, 'config/Food'), loader.loadJson(bundle, 'config/Food')];
  for (const { status } of await Promise.allSettled(attempts)) expect(status).toBe('rejected');
  state.broken = '';
  expect(await loader.loadJson(bundle, 'config/Food')).toEqual([1]);
});

it('shows a picture to nobody before its page has arrived', async () => {
  const { state, loader, bundle } = server('slow');
  let arrive = () => {};
  state.page = new Promise((resolve) => {
    arrive = resolve;
  });
  const loading = loader.loadBundle(bundle);
  // Leaves time for the index and the prefabs to arrive, so that the page alone holds the bundle
  // back.
  await new Promise((resolve) => setTimeout(resolve, 5));
  expect(picture('texture/bowl', bundle)).toBeNull();
  arrive();
  await loading;
  expect(picture('texture/bowl', bundle)).toMatchObject({ width: 10, height: 5 });
  // The ending `/spriteFrame` is taken off before the lookup, which gives the very same object.
  expect(await loader.load(bundle, 'texture/bowl/spriteFrame', 'spriteFrame')).toBe(
    picture('texture/bowl', bundle),
  );
});

it('has what was brought ahead when it opens the bundle, and shows nothing of it before', async () => {
  const { state, loader, bundle } = server('ahead');
  loader.bringAhead([bundle]);
  await vi.waitFor(() => expect(state.asked).toHaveLength(1));
  await new Promise((resolve) => setTimeout(resolve, 5));
  expect(picture('texture/bowl', bundle)).toBeNull();
  // Opening finds the content already under way or there, and only now registers the pictures;
  // hence no second request.
  await loader.loadBundle(bundle);
  expect(picture('texture/bowl', bundle)).not.toBeNull();
  expect(state.asked).toHaveLength(1);
});

it('asks again for what did not come ahead', async () => {
  const { state, loader, bundle } = server('too early');
  state.broken = 'index';
  loader.bringAhead([bundle]);
  // The failure must have happened and been forgotten before the server works again, or opening
  // would share the failed promise.
  await new Promise((resolve) => setTimeout(resolve, 5));
  state.broken = '';
  await expect(loader.loadBundle(bundle)).resolves.toMatchObject({ name: bundle });
});

it('opens a bundle without its late pages, and whoever wants one of their pictures waits for it', async () => {
  const { state, loader, bundle } = server('late');
  // Must be set before the bundle is loaded, since its pages are sorted into late and awaited ones
  // then.
  index.atlases[0].isLate = true;
  let arrive = () => {};
  state.page = new Promise((resolve) => {
    arrive = resolve;
  });
  await loader.loadBundle(bundle);
  const { page } = picture('texture/bowl', bundle)!;
  // The picture is registered with its size and page, but the page can't be drawn yet.
  expect(loader.has(page)).toBe(false);
  const wanted = vi.fn();
  const loading = loader.load(bundle, 'texture/bowl/spriteFrame', 'spriteFrame').then(wanted);
  await new Promise((resolve) => setTimeout(resolve, 5));
  expect(wanted).not.toHaveBeenCalled();
  arrive();
  // Both wait for the same request for the page, and the loader marks the page as arrived before
  // either goes on.
  await Promise.all([loading, loader.loadLatePages()]);
  expect(loader.has(page)).toBe(true);
  // The index is shared by the tests, so the mark is taken back.
  index.atlases[0].isLate = false;
});

it.each([
  ['json', 'config/Nothing'],
  ['prefab', 'prefab/nothing'],
  ['spriteFrame', 'texture/nothing/spriteFrame'],
  ['audio', 'nothing'],
] as const)('answers 404 for a %s that does not exist', async (kind, path) => {
  vi.spyOn(console, 'error').mockImplementation(() => {});
  const { loader, bundle } = server('missing');
  // The message has to be exactly 404, since callers know a missing asset by it.
  await expect(loader.load(bundle, path, kind)).rejects.toThrow(/^404$/);
});
