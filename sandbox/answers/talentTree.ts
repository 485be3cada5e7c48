// The talent tree: a node wakes after one of those before it, a tier after the one before is full.
import { Newtianfu } from '../../src/net/modules/newtianfu.ts';
import { GlobalId } from '../../src/tables/names/global.ts';
import { pairs, splitNum } from '../../src/utils/packed.ts';
import { Bag } from '../bag/Bag.ts';
import { spend } from '../bag/pay.ts';
import { bodyOf } from '../bag/pieces.ts';
import type { Body } from '../bag/worn.ts';
import { answers, entering, part } from '../game/answers.ts';
import type { Player } from '../game/Player.ts';
import { bonuses } from '../roles/attributes.ts';
import { demand } from '../roles/conditions.ts';
import { tellAttributes } from '../roles/growth.ts';
import { sampleTables } from '../tables.ts';

const { tianfuXin, global } = sampleTables();
const FAR = 80;
/** Ids of the woken nodes. */
const woken = part('talentTree', ({ role }): Record<Body, number[]> => ({ 1: role.level < FAR ? [] : [101, 102, 103, 104, 106], 2: [] }));
const rows = new Map(
  Object.values(tianfuXin).flatMap((nodes) => Object.values(nodes ?? {}).flatMap((row) => (row ? [[row.id, row] as const] : []))),
);
bonuses.push((player, body) => woken(player)[body].map((id) => rows.get(id)?.attribute));

const beans = (ids: readonly number[]) => ids.flatMap((id) => rows.get(id) ?? []).map(({ cls, group }) => ({ cls, group }));
const tell = (player: Player, body: Body) => player.send(Newtianfu, 91003, { roleType: body, beanList: beans(woken(player)[body]) });
const inTier = (ids: readonly number[], tier: number) => ids.filter((id) => rows.get(id)?.cls === tier);

export const talentTreeAnswers = answers(Newtianfu, {
  wake(player, role, id) {
    const body = bodyOf(player, role);
    const own = woken(player)[body];
    const row = rows.get(id) ?? player.refuse('没有这个天赋');
    if (own.includes(id)) player.refuse('天赋已激活');
    const limit = (tier: number) => tianfuXin[tier]?.[1]?.limit ?? 0;
    for (let tier = 1; tier < row.cls; tier++) if (inTier(own, tier).length < limit(tier)) player.refuse('上一重天赋未激活满');
    if (inTier(own, row.cls).length >= limit(row.cls)) player.refuse('本重可激活天赋已达上限');
    const before = splitNum(row.condition, '|');
    if (before.length && !before.some((one) => own.includes(one))) player.refuse('未激活前置天赋');
    demand(player, body === 1 ? row.condition1 : row.condition2);
    spend(player, body === 1 ? row.cost : row.cost1);
    own.push(id);
    player.send(Newtianfu, 91002, { roleType: body, cls: row.cls, tianfuBean: { cls: row.cls, group: row.group } });
    tellAttributes(player, body);
  },
  reset(player, role, tier) {
    const body = bodyOf(player, role);
    const all = woken(player);
    const gone = all[body].filter((id) => (rows.get(id)?.cls ?? 0) >= tier);
    if (!gone.length) player.refuse('本重尚未激活天赋');
    const bag = new Bag(player);
    bag.take(Number(global[GlobalId.talentTreeReset]?.value), 1);
    for (const id of gone) for (const [item, count] of pairs(rows.get(id)?.cost)) bag.give(item, count);
    bag.tell();
    all[body] = all[body].filter((id) => !gone.includes(id));
    tell(player, body);
    tellAttributes(player, body);
  },
});
export const talentTreeEntering = entering('features', (player) => {
  tell(player, 1);
  tell(player, 2);
});
