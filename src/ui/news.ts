// What comes by itself waits for a calm moment, and comes one after the other: news in its one place on the main screen, questions, hints of the guide.

import { inBattle } from '../data/battlefields.ts';
import type { Box } from '../engine/box.ts';
import { clock, gd, guim, uim } from '../globals.ts';
import { sentences } from '../homeui/places.ts';
import { fresh } from '../utils/fresh.ts';
import { isFree, queueUp, type Turn } from './turns.ts';
import { UIData } from './UIData.ts';
import { UIType } from './uiTypes.ts';

/** A picture, what it is, and what it brings; a tap opens a window, or does what it `opens`. */
export type News = { picture: string; title: string; text: string; opens: number | (() => void); args?: readonly unknown[] };
/** Makes and shows it, or answers nothing when there is nothing to tell any more. */
type Shows = () => Box | null | undefined;
const SECOND = 1000;
const cards: Turn = {
  get isShown() {
    return !!queue.now && !sentences().besideCard;
  },
  next,
};
const queue = fresh(() => ({ now: null as Box | null, waiting: [] as Shows[], look: 0 }));

/** Nobody listens in a fight with a leader, nor while something else stands there to be read or answered. */
export const isCalm = (): boolean => !queue.now && !gd.arpgInst.fightsLeader && !uim.topmost?.bgRect;
/** Nobody would see it behind a full window or before the world is there, and nobody wants it in a battle. */
const isWelcome = (): boolean => isCalm() && !guim.isRunning && !uim.checkHasPopUI() && !uim.getUI(UIType.loading) && !inBattle();

/** For what asks the player something that she hasn't asked for. */
export function whenCalm(ask: () => void): void {
  if (isWelcome()) ask();
  else clock.after(SECOND, () => whenCalm(ask));
}
/** Its turn ends when what it has shown is gone. */
export function tellNews(news: News | Shows): void {
  queue.waiting.push(typeof news === 'function' ? news : () => uim.show(UIType.news, new UIData(news)));
  next();
}
function next(): void {
  clock.clear(queue.look);
  if (queue.now || !queue.waiting.length) return;
  if (!isWelcome() || !isFree(cards)) {
    queue.look = clock.after(SECOND, next);
    return;
  }
  while (!queue.now && queue.waiting.length) queue.now = queue.waiting.shift()?.() ?? null;
  const { now } = queue;
  now?.owns(() => {
    queue.now = null;
    clock.after(0, () => queueUp(cards));
  });
}
