import { expect, test } from 'vitest';
import { Client } from '../../test/client.ts';
import { prize } from '../battles/prizes.ts';
import type { Player } from '../game/Player.ts';
import { gainExp } from '../roles/growth.ts';
import { running, sendTasks } from '../roles/tasks.ts';
import { sampleTables } from '../tables.ts';
import { passOver } from './deeds.ts';
import { isHunt, LINE, potionsAt } from './line.ts';

const { level: levels } = sampleTables();
const ACCEPTED = 2;

/** Somebody for whom this task has just begun, with all that the tasks before have brought. */
function reach(task: number) {
  const me = new Client();
  const player = me.enter();
  me.wait(300);
  const { level } = LINE[task - 1] as (typeof LINE)[number];
  gainExp(
    player,
    Array.from({ length: level - 1 }, (_, i) => levels[i + 1]?.upgrade ?? 0).reduce((a, b) => a + b, 1),
  );
  for (const one of LINE.slice(0, task - 1)) prize(player, [one.gives, potionsAt(one.level)].filter(Boolean).join('&'), '');
  running(player)[1] = { id: task, state: ACCEPTED, counts: [0] };
  sendTasks(player);
  me.game.uim.show(202);
  me.wait(1000);
  return { me, player };
}

/** What has come on the way: an old sword, a robe that was put into the wardrobe, today's name in the book. */
const before: Record<string, (me: Client, player: Player) => void> = {
  第一份工钱: (me) => me.game.net.WelfareModel.ins().signIn(1),
  轻装上路: (_, player) => void prize(player, '2010101#2', ''),
  人靠衣装: (me) => {
    me.game.gd.bag.sendReqUseItem(1, 3101);
    me.wait(300);
    me.tap('主 角');
  },
};
const ANSWERS = ['确 定', '快速开启'];
/** Beasts are hunted for, a cart walks for minutes: there the way is all that a tap can do. */
const WALKS = ['悬赏', '护送', '四圣兽'];
/** Seconds. */
const PATIENCE = 180;

const deeds = LINE.flatMap((step, at) => (isHunt(step) || WALKS.includes(step.name) ? [] : [{ task: at + 1, name: step.name }]));
test.each(deeds)('task $task, $name: a tap on the tracker and the guide lead to its end', ({ task, name }) => {
  const { me, player } = reach(task);
  before[name]?.(me, player);
  me.wait(300);
  const isDone = () => (player.role.parts.deeds as { tasks: number[] } | undefined)?.tasks.includes(task) ?? false;
  if (!isDone()) me.tap(name);
  for (let second = 0; second < PATIENCE && !isDone(); second += 0.25) {
    me.wait(250);
    const answer = me.texts.includes('提示') && ANSWERS.find((one) => me.texts.includes(one));
    const target = me.game.guim.target;
    if (answer) me.tap(answer);
    else if (target) me.tap(target);
  }
  expect(isDone(), me.texts.slice(-30).join(' | ')).toBe(true);
});

test('an event that is over, or a ladder that rests, holds nobody up', () => {
  const { me, player } = reach(LINE.findIndex(({ name }) => name === '东边的吼声'));
  const { game } = player;
  // A world that opened long ago: its trial is over.
  game.saved.opened -= 1000 * 86_400_000;
  passOver(player);
  me.wait(3000);
  expect(running(player)[1]?.id).toBe(LINE.findIndex(({ name }) => name === '东边的吼声') + 1);
});
