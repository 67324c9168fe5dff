import { services } from './services';

/** Between long pieces of work, so that a frame can be drawn. */
export const nextTick = (): Promise<void> =>
  new Promise((resolve) => services.timer.scheduleOnce(() => resolve()));
