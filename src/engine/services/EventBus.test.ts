/*
 * Small scenarios record in arrays and mocks what an event bus calls. They pin down the order of
 * calls, changes to the list made during a dispatch, and a listener that throws.
 */
import { expect, it, vi } from 'vitest';
import { EventBus } from './EventBus';

type Events = { coins: number; closed: undefined };

it('calls listeners in the order in which they came, with their own target', () => {
  const bus = new EventBus<Events>();
  const heard: unknown[] = [];
  const target = { name: 'wallet' };
  bus.on(
    'coins',
    function (this: unknown, event, coins) {
      heard.push(this, event, coins);
    },
    target,
  );
  bus.once('coins', () => heard.push('once'));
  bus.on('closed', () => heard.push('closed'));
  bus.dispatchEvent('coins', 5);
  expect(heard).toEqual([target, 'coins', 5, 'once']);
  bus.targetOff(target);
  bus.dispatchEvent('coins', 6);
  // The `once` listener left in the first round and the target's was ended, so the 6 adds nothing
  // to the four entries.
  expect(heard).toHaveLength(4);
  expect(bus.count()).toBe(1);
});

it('obeys what listeners do while it calls them', () => {
  const bus = new EventBus<Events>();
  const heard: string[] = [];
  const last = () => heard.push('last');
  bus.on('closed', () => {
    heard.push('first');
    bus.off('closed', last);
    bus.on('closed', late);
  });
  bus.on('closed', last);
  const late = () => heard.push('late');
  // The round runs over a copy of the list: `last` is in it but marked as removed, `late` is not
  // in it and waits for the next round.
  bus.dispatchEvent('closed');
  expect(heard).toEqual(['first']);
  bus.dispatchEvent('closed');
  expect(heard).toEqual(['first', 'first', 'late']);
});

it('a listener that fails is reported and keeps the event from nobody', () => {
  const bus = new EventBus<Events>();
  const errors = vi.spyOn(console, 'error').mockImplementation(() => {});
  const listener = vi.fn();
  bus.once('closed', () => {
    throw new Error('broken');
  });
  bus.on('closed', listener);
  // The same listener again, with the same lack of a target, adds no second entry.
  bus.on('closed', listener);
  bus.dispatchEvent('closed');
  expect(listener).toHaveBeenCalledTimes(1);
  expect(errors).toHaveBeenCalledOnce();
});
