// News has one place on the main screen and comes there one after the other: offers, new buttons, events of the day.

import { inBattle } from '../data/battlefields.ts';
import type { Box } from '../engine/box.ts';
import { clock, uim } from '../globals.ts';
import { fresh } from '../utils/fresh.ts';
import { UIData } from './UIData.ts';
import { UIType } from './uiTypes.ts';

/** A picture, what it is, and what it brings; a tap opens a window, or does what it `opens`. */
export type News = { picture: string; title: string; text: string; opens: number | (() => void); args?: readonly unknown[] };
/** Makes and shows it, or answers nothing when there is nothing to tell any more. */
type Shows = () => Box | null | undefined;
const queue = fresh(() => ({ now: null as Box | null, waiting: [] as Shows[], look: 0 }));
const SECOND = 1000;

/** Its turn ends when what it has shown is gone. */
export function tellNews(news: News | Shows): void {
  queue.waiting.push(typeof news === 'function' ? news : () => uim.show(UIType.news, new UIData(news)));
  next();
}
/** Nobody would see it behind a full window or before the world is there, and nobody wants it in a battle. */
const isUnwelcome = (): boolean => uim.checkHasPopUI() || !!uim.getUI(UIType.loading) || inBattle();
function next(): void {
  clock.clear(queue.look);
  if (queue.now || !queue.waiting.length) return;
  if (isUnwelcome()) {
    queue.look = clock.after(SECOND, next);
    return;
  }
  while (!queue.now && queue.waiting.length) queue.now = queue.waiting.shift()?.() ?? null;
  const { now } = queue;
  now?.owns(() => {
    queue.now = null;
    clock.after(0, next);
  });
}
