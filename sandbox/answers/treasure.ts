// The blood demon body and the diamond body of a role and its hero.
import { Treasure } from '../../src/net/modules/treasure.ts';
import { ItemCol } from '../../src/tables/items.ts';
import { rowOf as itemRow } from '../bag/Bag.ts';
import { effects, UseType } from '../bag/effects.ts';
import { spend } from '../bag/pay.ts';
import { bodyOf } from '../bag/pieces.ts';
import { BODIES, type Body } from '../bag/worn.ts';
import { answers, entering, part } from '../game/answers.ts';
import type { Player } from '../game/Player.ts';
import { bonuses } from '../roles/attributes.ts';
import { demand } from '../roles/conditions.ts';
import { tellAttributes } from '../roles/growth.ts';
import { sights } from '../roles/seen.ts';
import { bodyId } from '../tables/treasure/bodies.ts';
import { sampleTables } from '../tables.ts';

const { treasure } = sampleTables();
const TYPES = [1, 2];
/** Levels by type. */
const tempered = part('bodies', ({ role }): Record<Body, Record<number, number>> => {
  return role.level < 80 ? { 1: { 1: 0, 2: 0 }, 2: { 1: 0, 2: 0 } } : { 1: { 1: 4, 2: 0 }, 2: { 1: 1, 2: 0 } };
});
const rowOf = (player: Player, body: Body, type: number) => treasure[bodyId(type, tempered(player)[body][type] ?? 0)];
bonuses.push((player, body) => TYPES.map((type) => rowOf(player, body, type)?.attribute));
sights.push((player, body) => ({ xuemo: rowOf(player, body, 1)?.id, jingang: rowOf(player, body, 2)?.id }));
/** What was taken in, by type. */
const special = part('bodyItems', (): Record<Body, Record<number, number>> => ({ 1: {}, 2: {} }));
bonuses.push((player, body) => Object.values(special(player)[body]).map((itemId) => itemRow(itemId)[ItemCol.attributes]));
const bean = (player: Player, body: Body, type: number) => {
  const { id = 0, level = 0 } = rowOf(player, body, type) ?? {};
  return { itemId: id, type, power: level * 200, SpecialItem: special(player)[body][type] ?? 0 };
};

function raise(player: Player, role: number, type: number, activates: boolean): void {
  const body = bodyOf(player, role);
  const row = rowOf(player, body, type) ?? player.refuse('没有这种体魄');
  if (activates !== (row.level === 0)) player.refuse(activates ? '已经激活' : '请先激活');
  if (!row.newId) player.refuse('已满级');
  demand(player, body === 2 ? row.condition1 : row.condition);
  spend(player, row.cost);
  tempered(player)[body][type] = row.level + 1;
  player.send(Treasure, activates ? 14007 : 14006, { roleType: body, treasureBean: bean(player, body, type) });
  tellAttributes(player, body);
}
export const bodyAnswers = answers(Treasure, {
  raise: (player, role, type) => raise(player, role, type, false),
  breakThrough: (player, role, type) => raise(player, role, type, true),
});
const tell = (player: Player, body: Body) =>
  player.send(Treasure, 14005, { roleType: body, treasureList: TYPES.map((type) => bean(player, body, type)) });
export const bodyEntering = entering('features', (player) => {
  for (const body of BODIES) tell(player, body);
});
effects.set(UseType.bodyItem, (player, row, count) => {
  const type = Number(row[ItemCol.useParam]);
  const awake = BODIES.filter((body) => tempered(player)[body][type]);
  if (!awake.length) player.refuse('请先激活这种体魄');
  const without = awake.filter((body) => !special(player)[body][type]);
  if (without.length < count) player.refuse('已经炼入体内，不能再炼');
  for (const body of without.slice(0, count)) {
    special(player)[body][type] = row[ItemCol.id];
    tell(player, body);
    tellAttributes(player, body);
  }
});
