import type { Container } from 'pixi.js';
import { expect, test } from 'vitest';
import type { Player } from '../../sandbox/game/Player.ts';
import { prize } from '../../sandbox/mail/prizes.ts';
import { gainExp } from '../../sandbox/roles/growth.ts';
import { LINE, potionsAt } from '../../sandbox/story/line.ts';
import { sampleTables } from '../../sandbox/tables.ts';
import { Client, UIData } from '../../test/client.ts';
import { NameMovieClip } from '../engine/movie.ts';
import type { RadioButton } from '../kit/toggle.ts';
import type { ActivityPop } from '../pop/activity/ActivityPop.ts';
import { UIType } from '../ui/uiTypes.ts';
import type { RoundButton } from './line/RoundButton.ts';

const { level: levels } = sampleTables();
const MOST = 3;
/** The group of activities for payments. */
const PAYMENTS = 5;

/** The names of those buttons on the screen that have a red dot. */
function dotted(at: Container): string[] {
  if (!at.visible) return [];
  const { hinted, text } = at as { hinted?: boolean; text?: string };
  return [...(hinted ? [text ?? ''] : []), ...at.children.flatMap(dotted)];
}

/** Gives what the main line gives up to that level. */
function grow(player: Player, level: number): void {
  for (const step of LINE.filter((one) => one.level > player.role.level && one.level <= level))
    prize(player, [step.gives, potionsAt(step.level)].filter(Boolean).join('&'), '');
  while (player.role.level < level) gainExp(player, levels[player.role.level]?.upgrade ?? 0);
}

test.each(['touch', 'desktop'])('a newcomer who follows the tasks sees few red dots at once, %s', (layout) => {
  const me = new Client();
  me.capability.mobileUI = layout === 'touch';
  const player = me.enter();
  const { gd, net, mStage } = me.game;
  me.open(UIType.mainScreen);
  const seen: Record<number, string[]> = {};
  for (const level of [1, 5, 10, 15, 20]) {
    grow(player, level);
    // Two of the tasks: today's name in the book, and a letter with a gift.
    if (level === 5) net.WelfareModel.ins().signIn(1);
    if (level === 10) net.EmailModel.ins().take(gd.email.lettersOf(1).map(({ id }) => id));
    me.wait(4000);
    seen[level] = dotted(mStage.root);
  }
  expect(Object.values(seen).filter(({ length }) => length > MOST)).toEqual([]);
  // The test sees dots at all.
  expect(seen[1]).toEqual([expect.stringContaining('背包')]);
});

test('offers have a dot until they were looked at, and payments that were not made have none', () => {
  const me = new Client();
  me.capability.mobileUI = true;
  grow(me.enter(), 50);
  me.open(UIType.mainScreen);
  me.wait(4000);
  const button = () => dotted(me.game.mStage.root).includes('每日充值');
  expect(button()).toBe(true);
  const window = me.open<ActivityPop>(UIType.activities, new UIData(null, PAYMENTS));
  const marked = (at: Container): boolean => at.visible && ((at as { source?: string }).source === 'hint' || at.children.some(marked));
  const tabs = [...window.radioDic.values()].filter(marked);
  for (const tab of tabs) {
    window.scroll.reveal(tab);
    me.tap(tab);
    me.wait(500);
    expect([tab.label, marked(window.group_main)]).toEqual([tab.label, false]);
  }
  expect(tabs.length).toBeGreaterThan(1);
  expect([...window.radioDic.values()].filter(marked)).toEqual([]);
  me.game.uim.hide(UIType.activities);
  me.wait(1500);
  expect(button()).toBe(false);
});

type Part = Partial<Omit<RadioButton, keyof Container>> & Container & { source?: string; hinted?: boolean };
function* partsOf(at: Part): Generator<Part> {
  if (!at.visible) return;
  yield at;
  for (const child of at.children) yield* partsOf(child);
}
const isMarked = ({ children }: Part) => children.some((child: Part) => child.visible && child.source === 'hint');
/** On pieces that are better than the worn one. */
const ARROW = 'c_bg17';
/** Something to be done there: it has a dot, is golden or shines. */
const calls = (at: Part) => (isMarked(at) && !at.group) || at.isGolden || at instanceof NameMovieClip || at.source === ARROW;

test.each(['newcomer', 'veteran'])('every dot of the main screen leads a %s to something that calls', (who) => {
  const me = new Client();
  me.capability.mobileUI = true;
  if (who === 'veteran') me.enterVeteran();
  else grow(me.enter(), 50);
  const { uim, mStage } = me.game;
  me.open(UIType.mainScreen);
  me.wait(4000, 100);
  const lit = () => [...partsOf(mStage.root)].filter((at): at is Part & RoundButton => !!at.hinted);
  const isMore = ({ name }: Part) => name === 'btn_more';
  for (const more of lit().filter(isMore)) more.press();
  const ends: string[] = [];
  for (const button of lit().filter((at) => !isMore(at))) {
    button.press();
    me.wait(500, 100);
    const window = uim.topmost;
    const seen: Part['label'][] = [];
    const parts = () => (window ? [...partsOf(window)] : []);
    const next = () => parts().find((at) => at.group && isMarked(at) && !seen.includes(at.label));
    const isEnd = () => !next() && !parts().some(calls);
    // For some a first look is enough.
    if (button.hinted && isEnd()) ends.push(button.text);
    for (let tab = next(); tab; tab = next()) {
      seen.push(tab.label);
      tab.group?.select(tab.value ?? 0);
      me.wait(500, 100);
      if (isMarked(tab) && isEnd()) ends.push(`${button.text} > ${tab.label}`);
    }
    if (window) uim.hide(window.uiType);
  }
  expect(ends).toEqual([]);
});
