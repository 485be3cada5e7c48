// What comes by itself waits for a calm moment, and comes one after the other: news in its one place on the main screen, questions, hints of the guide.

import { inBattle } from '../data/battlefields.ts';
import type { Box } from '../engine/box.ts';
import { clock, cm, gd, guim, uim } from '../globals.ts';
import { sentences } from '../homeui/places.ts';
import { fresh } from '../utils/fresh.ts';
import { isFree, queueUp, type Turn } from './turns.ts';
import { UIData } from './UIData.ts';
import { UIType } from './uiTypes.ts';

/** A picture, what it is, and what it brings; a tap opens a window, or does what it `opens`. */
export type News = { picture: string; title: string; text: string; opens: number | (() => void); args?: readonly unknown[] };
type Card = Box & { putAway?(): void };
/** Makes and shows it, or answers nothing when there is nothing to tell any more. */
type Shows = () => Card | null | undefined;
const SECOND = 1000;
const cards: Turn = {
  get isShown() {
    return !!queue.now && !sentences().besideCard;
  },
  next,
};
const queue = fresh(() => ({ now: null as Card | null, waiting: [] as Shows[], look: 0 }));

/** In a battle, against a leader and where time runs out, as in a lair, one looks at nothing else. */
const isFighting = (): boolean => gd.arpgInst.fightsLeader || inBattle() || !!cm.duplicate[gd.arpgInst.cfgId ?? 0]?.totalTime;
/** Something else stands there to be read or answered. */
const isTaken = (): boolean => !!queue.now || !!uim.topmost?.bgRect;
/** Nobody listens on a hunt. */
export const isCalm = (): boolean => !isTaken() && !gd.arpgInst.hunts;
/** Nobody would see it behind a full window or before the world is there. */
const isWelcome = (): boolean => !isTaken() && !isFighting() && !guim.teaches && !uim.checkHasPopUI() && !uim.getUI(UIType.loading);

/** For what asks the player something that she hasn't asked for. */
export function whenCalm(ask: () => void): void {
  if (isWelcome() && isCalm()) ask();
  else clock.after(SECOND, () => whenCalm(ask));
}
/** Its turn ends when what it has shown is gone. A fight that begins meanwhile puts it off. */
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
  const [shows] = queue.waiting.splice(0, 1) as [Shows];
  const card = shows();
  if (!card) {
    next();
    return;
  }
  queue.now = card;
  card.owns(() => {
    queue.now = null;
    clock.after(0, () => queueUp(cards));
  });
  card.every(SECOND, () => {
    if (!card.putAway || !isFighting()) return;
    queue.waiting.unshift(shows);
    card.putAway();
  });
}
