// The eyes of a formation: a slot rises while something is worn there, and keeps its level whatever comes next.
import { Ronglian } from '../../src/net/modules/ronglian.ts';
import { Bag } from '../bag/Bag.ts';
import { bodyOf } from '../bag/pieces.ts';
import { BODIES, type Body, wornBy } from '../bag/worn.ts';
import { answers, entering, part } from '../game/answers.ts';
import type { Player } from '../game/Player.ts';
import { eyeSuits } from '../roles/arrayEyes.ts';
import { bonuses, gifts } from '../roles/attributes.ts';
import { demand } from '../roles/conditions.ts';
import { gift } from '../roles/gifts.ts';
import { strengthened, tellAttributes } from '../roles/growth.ts';
import { tellSpecials } from '../roles/skills.ts';
import { EYE_SLOTS, SHELTER } from '../tables/arrayEyes.ts';
import { sampleTables } from '../tables.ts';

const { ronglian } = sampleTables();
const FAR = 80;
type Levels = Record<number, number>;
const levelsOf = part('arrayEyes', ({ role }): Record<Body, Levels> => ({ 1: role.level < FAR ? {} : { 45: 4, 46: 2 }, 2: {} }));
const bean = (levels: Levels, subType: number) => ({ subType, point: 0, level: levels[subType] ?? 0 });

bonuses.push((player, body) => {
  const levels = levelsOf(player)[body];
  const worn = wornBy(player, body);
  return [
    ...EYE_SLOTS.map((slot) => (worn[slot] ? ronglian[slot]?.[levels[slot] ?? 0]?.attribute : undefined)),
    ...eyeSuits(player, body).map(({ attribute }) => attribute),
  ];
});
gifts.push((player, body) => (eyeSuits(player, body).some(({ buff }) => buff) ? gift.spares(SHELTER.share) : undefined));
strengthened.push((player, body) => {
  if (body === 1) tellSpecials(player);
});

function rise(player: Player, role: number, slot: number): void {
  const body = bodyOf(player, role);
  const levels = levelsOf(player)[body];
  if (!ronglian[slot] || !wornBy(player, body)[slot]) player.refuse('请先选择装备');
  const next = ronglian[slot]?.[(levels[slot] ?? 0) + 1] ?? player.refuse('已满级');
  demand(player, next.condition);
  const bag = new Bag(player);
  bag.spendOrTell(next.cost);
  bag.tell();
  levels[slot] = (levels[slot] ?? 0) + 1;
  player.send(Ronglian, 147003, { roleType: body, smeltBean: bean(levels, slot) });
  tellAttributes(player, body);
}
export const arrayEyeAnswers = answers(Ronglian, { raise: rise });
export const arrayEyesEntering = entering('features', (player) => {
  for (const roleType of BODIES) {
    const levels = levelsOf(player)[roleType];
    player.send(Ronglian, 147001, { roleType, smeltList: Object.keys(levels).map((slot) => bean(levels, Number(slot))) });
  }
});
