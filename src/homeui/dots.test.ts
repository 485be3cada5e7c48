import type { Container } from 'pixi.js';
import { expect, test } from 'vitest';
import { prize } from '../../sandbox/mail/prizes.ts';
import { gainExp } from '../../sandbox/roles/growth.ts';
import { LINE, potionsAt } from '../../sandbox/story/line.ts';
import { sampleTables } from '../../sandbox/tables.ts';
import { Client } from '../../test/client.ts';
import { UIType } from '../ui/uiTypes.ts';

const { level: levels } = sampleTables();
const MOST = 3;

/** The names of those buttons on the screen that have a red dot. */
function dotted(at: Container): string[] {
  if (!at.visible) return [];
  const { hinted, text } = at as { hinted?: boolean; text?: string };
  return [...(hinted ? [text ?? ''] : []), ...at.children.flatMap(dotted)];
}

test.each(['touch', 'desktop'])('a newcomer who follows the tasks sees few red dots at once, %s', (layout) => {
  const me = new Client();
  me.capability.mobileUI = layout === 'touch';
  const player = me.enter();
  const { gd, net, mStage } = me.game;
  me.open(UIType.mainScreen);
  const seen: Record<number, string[]> = {};
  for (const level of [1, 5, 10, 15, 20]) {
    for (const step of LINE.filter((one) => one.level > player.role.level && one.level <= level))
      prize(player, [step.gives, potionsAt(step.level)].filter(Boolean).join('&'), '');
    while (player.role.level < level) gainExp(player, levels[player.role.level]?.upgrade ?? 0);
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
