import type { Memory } from './Traveller';

type Kind = 'task' | 'shop level' | 'adventure point';

export interface Milestone {
  kind: Kind;
  number: number;
  /** Minutes that were played until then, and days that had passed. */
  minutes: number;
  days: number;
  /** Since the one before of its kind. */
  wait: { minutes: number; days: number };
  text: string;
}

/** What is known of a player's way so far, and what his device holds. Can be stored and gone on from. */
export class Diary {
  items = new Map<string, string>();
  /** The saved game when it was closed last, to compare with what the next launch finds. */
  closed = '';
  /** What the player had then. */
  standing = '';
  memory: Memory = new Map();
  launches = 0;
  begun = 0;
  now = 0;
  minutes = 0;
  milestones: Milestone[] = [];
  /** What a launch found changed. */
  losses: string[] = [];
  /** How often something was short, by what the pop-up calls it. */
  shortages = new Map<string, number>();
  /** Texts that nobody should read. */
  flaws = new Set<string>();
  /** What was paid or won otherwise than shown. */
  gaps = new Set<string>();
  errors = new Map<string, number>();
}

export const count = (counts: Map<string, number>, what: string): void => {
  counts.set(what, (counts.get(what) ?? 0) + 1);
};

export function note(diary: Diary, kind: Kind, number: number, text = ''): void {
  const { milestones, minutes } = diary;
  const days = (diary.now - diary.begun) / 86_400_000;
  const last = milestones.findLast((one) => one.kind === kind);
  const wait = { minutes: minutes - (last?.minutes ?? 0), days: days - (last?.days ?? 0) };
  milestones.push({ kind, number, minutes, days, wait, text });
}

export const reached = ({ milestones }: Diary, kind: Kind): number =>
  milestones.findLast((one) => one.kind === kind)?.number ?? 0;
