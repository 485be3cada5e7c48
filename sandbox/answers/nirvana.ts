// Nirvana levels of the slots of a role and its hero.
import { Niepan } from '../../src/net/modules/niepan.ts';
import { spend } from '../bag/pay.ts';
import { bodyOf } from '../bag/pieces.ts';
import { BODIES, type Body, wornBy } from '../bag/worn.ts';
import { answers, entering, part } from '../game/answers.ts';
import type { Player } from '../game/Player.ts';
import { bonuses } from '../roles/attributes.ts';
import { demand } from '../roles/conditions.ts';
import { tellAttributes } from '../roles/growth.ts';
import { sights } from '../roles/seen.ts';
import { sampleTables } from '../tables.ts';

const { niepan } = sampleTables();
type Levels = Record<number, number>;
const nirvana = part('nirvana', ({ role }): Record<Body, Levels> => ({ 1: role.level < 80 ? {} : { 1: 5, 4: 3, 5: 7, 159: 2 }, 2: {} }));
const entry = (slot: number, level: number) => ({ subType: slot, level, fightPower: level * 50 });
const all = (player: Player, body: Body) => Object.entries(nirvana(player)[body]).map(([slot, level]) => entry(Number(slot), level));

bonuses.push((player, body) =>
  Object.entries(nirvana(player)[body]).map(([slot, level]) =>
    wornBy(player, body)[Number(slot)] ? niepan[slot]?.[level]?.attribute : undefined,
  ),
);
sights.push((player, body) => ({ niePanInfoList: all(player, body) }));

export const nirvanaAnswers = answers(Niepan, {
  refine(player, role, slot) {
    const body = bodyOf(player, role);
    if (!wornBy(player, body)[slot]) player.refuse('当前部位未穿戴装备');
    const own = nirvana(player)[body];
    const level = (own[slot] ?? 0) + 1;
    const next = niepan[slot]?.[level];
    if (!next) return player.refuse('当前炼魂已达上限');
    demand(player, String(body === 2 ? next.condition1 : next.condition));
    spend(player, body === 2 ? next.heroCost : next.itemid);
    own[slot] = level;
    player.send(Niepan, 95003, { roleType: body, niePanBean: entry(slot, level) });
    tellAttributes(player, body);
  },
});
export const nirvanaEntering = entering('features', (player) => {
  for (const body of BODIES) player.send(Niepan, 95002, { roleType: body, niePanInfoList: all(player, body) });
});
