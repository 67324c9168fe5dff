import { services } from './services';

export const nextTick = (): Promise<void> =>
  new Promise((resolve) => services.timer.scheduleOnce(() => resolve()));

/** Between long pieces of work: until what there is by now has been drawn, which is long work itself. */
export async function breathe(): Promise<void> {
  await nextTick();
  await nextTick();
}
