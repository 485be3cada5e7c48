// Clothes that grow with each hunt in which they are worn.
import { Long } from '../../src/net/Long.ts';
import { Growup } from '../../src/net/modules/growup.ts';
import { packPairs, pairs } from '../../src/utils/packed.ts';
import { BODIES, type Body } from '../bag/worn.ts';
import { entering, part } from '../game/answers.ts';
import type { Player } from '../game/Player.ts';
import { bonuses } from '../roles/attributes.ts';
import { tellAttributes } from '../roles/growth.ts';
import { hunts } from '../roles/tasks.ts';
import { Kind, wardrobes } from '../roles/wardrobe.ts';
import { GROWS } from '../tables/attgrowup/wardrobe.ts';
import { sampleTables } from '../tables.ts';

const { attgrowup, title } = sampleTables();
/** Beasts that were felled in each, by the row of its growth. */
const felled = part('growingClothes', (): Record<Body, Record<number, number>> => ({ 1: {}, 2: {} }));
const stepsOf = (count: number): number => Math.min(GROWS.most, Math.floor(count / GROWS.each));
const gains = (id: number, count: number) =>
  pairs(attgrowup[id]?.attribute, '|').map(([type, value]): [number, number] => [type, Math.floor((value * stepsOf(count)) / GROWS.most)]);
const bean = (id: number, count: number) => ({
  cfgId: id,
  killCount: stepsOf(count) * GROWS.each,
  attrList: gains(id, count).map(([type, value]) => ({ type, value: Long.from(value) })),
});
const grown = (player: Player, body: Body) => Object.entries(felled(player)[body]).map(([id, count]) => [Number(id), count] as const);

bonuses.push((player, body) => grown(player, body).map(([id, count]) => packPairs(gains(id, count), '|')));
hunts.push((player) => {
  for (const body of BODIES) {
    const id = title[wardrobes(player)[body].worn[Kind.cloth] ?? 0]?.growupId;
    if (!id) continue;
    const own = felled(player)[body];
    const before = own[id] ?? 0;
    own[id] = before + 1;
    if (stepsOf(before) === stepsOf(own[id])) continue;
    player.send(Growup, 45002, { bean: bean(id, own[id]), roleType: body });
    tellAttributes(player, body);
  }
});
export const growingClothesEntering = entering('features', (player) => {
  for (const roleType of BODIES) player.send(Growup, 45001, { list: grown(player, roleType).map((one) => bean(...one)), roleType });
});
