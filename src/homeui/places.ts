// Where everything on the main screen stands. No two places share a pixel; a new piece gets its own here, and `onResize` takes it by `place(name)`.
import { Rectangle } from 'pixi.js';
import { mStage, zorlGame } from '../globals.ts';
import { Capability } from '../shell/Capability.ts';
import { getMiniGameSafeAreaTop } from '../utils/rules/editions.ts';

/** `l`, `r`, `t` and `b` are distances from the safe edges, `c` is the way from the stage's middle to the place's own. */
type Spot = {
  l?: number;
  r?: number;
  c?: number;
  t?: number;
  b?: number;
  width: number;
  height: number;
  /** So much wider on wide stages. */
  grows?: number;
  /** So much taller, or so much lower down, on tall ones. */
  stretches?: number;
  sinks?: number;
};
type Plan = Record<string, Spot>;
/** The narrowest and lowest stage, for which the sizes are made. */
const NARROW = 1136;
const LOW = 640;
/** News stand beside the target on every stage. */
const WIDE = Number.POSITIVE_INFINITY;
/** At most so much longer is the list of tasks. */
const MORE_TASKS = 200;

/** Countdowns and the like; `ncm.stands` puts them one above the other. */
export const BANNER = { width: 168, height: 36 } as const;
/** A card in the place of news, at its right end, and the least that a sentence beside it needs. */
export const NEWS = { width: 260, height: 92 };
const SENTENCE = 340;

const BOTH = {
  head: { l: 12, t: 12, width: 248, height: 76 },
  /** Attack mode, effects, luck, recharge. */
  chips: { l: 12, t: 94, width: 248, height: 28 },
  target: { l: 264, t: 12, width: 320, height: 100 },
  activities: { r: 168, t: 12, width: 384, height: 78, grows: 128 },
  map: { r: 12, t: 12, width: 148, height: 100 },
  /** What the scene offers: exit, rules, prizes. */
  scene: { l: 264, t: 122, width: 280, height: 30 },
  /** At the side of the fight, not in it. */
  battleButtons: { l: 320, t: 158, width: 116, height: 62 },
  goals: { l: 264, t: 158, width: 48, height: 74 },
  event: { l: 264, t: 236, width: 64, height: 82 },
} satisfies Plan;

const TOUCH = {
  /** Tasks, team, and what the scene has to tell. */
  tasks: { l: 4, t: 128, width: 242, height: 202, stretches: MORE_TASKS },
  hero: { l: 4, t: 336, width: 242, height: 66, sinks: MORE_TASKS },
  /** Of the tower that is climbed by them. */
  dice: { r: 12, t: 254, width: 200, height: 52 },
  /** Above two countdowns: in battles, where there are more, it is away. */
  taskBoss: { l: 250, t: 322, width: 236, height: 116 },
  system: { r: 12, t: 122, width: 168, height: 60 },
  news: { r: 186, t: 92, width: 362, height: 96, grows: WIDE },
  /** Automatic fighting, targets, called beasts; then the hero's target. */
  fight: { r: 12, t: 190, width: 168, height: 60 },
  lock: { r: 180, t: 190, width: 56, height: 60 },
  keys: { r: 12, b: 10, width: 345, height: 322 },
  stick: { l: 42, b: 42, width: 136, height: 136 },
  pace: { l: 12, b: 178, width: 108, height: 58 },
  chat: { l: 264, b: 10, width: 286, height: 66, grows: 144 },
  reminders: { r: 365, b: 10, width: 208, height: 62 },
  handItems: { l: 264, b: 84, width: 249, height: 45 },
  medal: { l: 186, b: 50, width: 72, height: 30 },
  prompts: { r: 357, b: 98, width: 204, height: 124 },
  /** Of battles; three find room below the hero, and nobody fights there. */
  banner: { l: 184, b: 130, ...BANNER },
  talk: { l: 360, b: 136, width: 104, height: 40 },
  fightsItself: { l: 470, b: 136, width: 96, height: 24 },
  picksUp: { l: 470, b: 160, width: 96, height: 16 },
  digging: { c: -36, b: 180, width: 84, height: 108 },
  /** What was gained, and below it what no tap was the reason for. */
  notices: { c: 198, t: 190, width: 268, height: 118 },
  /** A skill for one battle, or the shovel of a dig. */
  lentSkill: { r: 357, b: 230, width: 72, height: 72 },
  experienceBuff: { l: 186, b: 28, width: 52, height: 18 },
  clock: { l: 8, b: 8, width: 128, height: 18 },
  figures: { l: 136, b: 8, width: 122, height: 18 },
} satisfies Plan;

const DESKTOP = {
  tasks: { r: 12, t: 118, width: 242, height: 202, stretches: MORE_TASKS },
  hero: { l: 4, t: 128, width: 242, height: 66 },
  dice: { l: 64, t: 226, width: 196, height: 52 },
  /** Between the dice and the tall chat. */
  banner: { l: 64, t: 282, ...BANNER },
  /** Below the announcements. */
  taskBoss: { r: 262, t: 228, width: 236, height: 116 },
  system: { r: 8, b: 118, width: 329, height: 53 },
  news: { r: 262, t: 92, width: 286, height: 96, grows: WIDE },
  lock: { l: 12, t: 200, width: 48, height: 60 },
  bar: { r: 0, b: 5, width: 576, height: 110 },
  chat: { l: 4, b: 8, width: 552, height: 120 },
  reminders: { r: 345, b: 116, width: 208, height: 60 },
  handItems: { r: 226, b: 179, width: 249, height: 45 },
  prompts: { r: 8, b: 176, width: 204, height: 124 },
  talk: { r: 226, b: 256, width: 104, height: 40 },
  fightsItself: { c: 121, b: 228, width: 84, height: 24 },
  picksUp: { c: 121, b: 252, width: 84, height: 18 },
  /** To the right of the chat, which can grow up to the event's icon. */
  digging: { c: 36, b: 184, width: 84, height: 108 },
  notices: { c: -156, t: 344, width: 292, height: 118 },
  lentSkill: { r: 332, b: 224, width: 72, height: 72 },
  experienceBuff: { l: 68, t: 204, width: 52, height: 18 },
  medal: { l: 124, t: 195, width: 72, height: 30 },
} satisfies Plan;

export type PlaceName = keyof typeof BOTH | keyof typeof TOUCH | keyof typeof DESKTOP;
/** Those of the current layout. */
export const plan = (): Plan => ({ ...BOTH, ...(Capability.mobileUI ? TOUCH : DESKTOP) });

export function place(name: PlaceName): Rectangle {
  // A piece that this layout lacks stands where the other has it.
  const { [name]: spot } = { ...TOUCH, ...DESKTOP, ...plan() } as Record<PlaceName, Spot>;
  const { l, r = 0, c, t, b = 0, grows = 0, stretches = 0, sinks = 0 } = spot;
  const { stageWidth, safeRight, safeTop, safeBottom } = mStage;
  const left = Math.max(mStage.safeLeft, getMiniGameSafeAreaTop());
  const width = spot.width + Math.min(grows, Math.max(0, stageWidth - left - safeRight - NARROW));
  const x = c !== undefined ? Math.round(stageWidth / 2 + c - width / 2) : l !== undefined ? left + l : stageWidth - safeRight - r - width;
  const bottom = zorlGame.getStageHeight() - safeBottom;
  const more = Math.max(0, bottom - safeTop - LOW);
  const height = spot.height + Math.min(stretches, more);
  const y = t !== undefined ? safeTop + t + Math.min(sinks, more) : bottom - b - height;
  return new Rectangle(x, y, width, height);
}
/** Where sentences run in the place of news: beside its card, or in its stead where there is no room for both. */
export function sentences(): { at: Rectangle; besideCard: boolean } {
  const at = place('news');
  const besideCard = at.width - NEWS.width >= SENTENCE;
  if (besideCard) at.width -= NEWS.width;
  return { at, besideCard };
}
