// Plays the first hour as a newcomer would who follows the tasks and lets the character fight by itself.
import type { Bench } from './bench.ts';

// The renderer asks for names of a page as soon as it is loaded.
await import('../test/node.ts');
const { Client } = await import('../test/client.ts');
const { LINE, isHunt } = await import('../sandbox/story/line.ts');
const { comeOn } = await import('../sandbox/roles/tasks.ts');

const MINUTE = 60_000;
const LONGEST = 70 * MINUTE;
/** What a player does in a window takes so long; a cart through the valley more. */
const DEED = 40_000;
const CART = 2 * MINUTE;
const MARKS = [10, 30, 50];
const CAREERS = ['战士', '法师', '道士'];

function play(career: number): { marks: number[]; deaths: number } {
  const me = new Client();
  const player = me.enter('测试员', career);
  const { gd, net, emIns, uim } = me.game;
  uim.show(202, null, false);
  const marks: number[] = [];
  let deaths = 0;
  let wasDead = false;
  for (let time = 0; time < LONGEST && marks.length < MARKS.length; ) {
    const task = gd.task.currentMainTask;
    const step = LINE[(task?.id ?? 0) - 1];
    if (task?.state === 2 && step && !isHunt(step)) {
      const ms = step.name === '护送' ? CART : DEED;
      if (step.does.includes('HeroModel.summon')) net.HeroModel.ins().summon(career === 3 ? 1 : 3, 1);
      me.wait(ms);
      time += ms;
      comeOn(player, task.id);
      // Until the client has heard of it.
      me.wait(200);
    } else {
      if (gd.arpgInst.autoFightType !== 1 && !emIns.firstPlayer?.pathArr?.length)
        gd.task.transForTask(task as never, !gd.task.isElsewhere(task as never));
      me.wait(1000);
      time += 1000;
    }
    const isDead = emIns.firstPlayer?.fighterObject.isDead ?? false;
    if (isDead && !wasDead) {
      deaths++;
      net.MapModel.ins().revive(1);
    }
    wasDead = isDead;
    while (marks.length < MARKS.length && player.role.level >= (MARKS[marks.length] ?? 0)) marks.push(time / MINUTE);
  }
  return { marks, deaths };
}

export const bench: Bench = {
  name: 'a newcomer follows the tasks: the slowest career’s minutes to level 50',
  run() {
    const runs = CAREERS.map((name, i) => ({ name, ...play(i + 1) }));
    return {
      value: Math.max(...runs.map(({ marks }) => marks[2] ?? Number.POSITIVE_INFINITY)),
      unit: 'min',
      limit: 66,
      beside: runs.map(({ name, marks, deaths }) => `${name} ${marks.map((at) => at.toFixed(0)).join(', ')} (${deaths} deaths)`).join('; '),
    };
  },
};
