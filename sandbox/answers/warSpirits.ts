// War spirits: a talent wakes them, levels make them strong.
import { Zhanling } from '../../src/net/modules/zhanling.ts';
import { payStep } from '../bag/pay.ts';
import { bodyOf } from '../bag/pieces.ts';
import { BODIES } from '../bag/worn.ts';
import { answers, entering } from '../game/answers.ts';
import { spiritsOf } from '../roles/cultivation.ts';
import { tellAttributes } from '../roles/growth.ts';
import { sampleTables } from '../tables.ts';

const { zhanling, zhanlingTf } = sampleTables();
const beans = (levels: Record<number, number>) => Object.entries(levels).map(([group, level]) => ({ group: Number(group), level }));

export const spiritAnswers = answers(Zhanling, {
  raise(player, role, group) {
    const body = bodyOf(player, role);
    const own = spiritsOf(player)[body];
    const level = own.levels[group] ?? 0;
    const row = zhanling[group]?.[level];
    if (!own.talents[group]) player.refuse('请先激活战灵天赋');
    if ((own.talents[group] ?? 0) < (row?.xianzhi ?? 0)) player.refuse(`需要天赋达到${row?.xianzhi}级`);
    payStep(player, row?.cost);
    own.levels[group] = level + 1;
    player.send(Zhanling, 196002, { roleType: body, info: { group, level: level + 1 } });
    tellAttributes(player, body);
  },
  raiseTalent(player, role, group) {
    const body = bodyOf(player, role);
    const own = spiritsOf(player)[body];
    const level = own.talents[group] ?? 0;
    payStep(player, zhanlingTf[group]?.[level]?.cost);
    own.talents[group] = level + 1;
    player.send(Zhanling, 196005, { roleType: body, info: { group, level: level + 1 } });
    tellAttributes(player, body);
  },
});
export const spiritsEntering = entering('features', (player) => {
  for (const body of BODIES) {
    const { levels, talents } = spiritsOf(player)[body];
    player.send(Zhanling, 196003, { roleType: body, list: beans(levels) });
    player.send(Zhanling, 196006, { roleType: body, list: beans(talents) });
  }
});
