// Rebirth: star points, and the materials that light them.
import { Role } from '../../src/net/modules/role.ts';
import { Bag } from '../bag/Bag.ts';
import { spend } from '../bag/pay.ts';
import { bodyOf } from '../bag/pieces.ts';
import { answers, entering } from '../game/answers.ts';
import { demand } from '../roles/conditions.ts';
import { growth } from '../roles/growth.ts';
import { heroOf } from '../roles/hero.ts';
import { beginTrials, rise, stepOf, tellRebirth } from '../roles/rebirth.ts';
import { advance, running } from '../roles/tasks.ts';
import { TRIALS } from '../roles/trial.ts';
import { sampleTables } from '../tables.ts';

const { reinLv: levels, reinMaterial: materials } = sampleTables();
const POINTS = 10;

export const trialsEntering = entering('bag', (player) => {
  beginTrials(player);
  if (heroOf(player).career) tellRebirth(player, 2);
});
export const rebirthAnswers = answers(Role, {
  askRebirth: (player, role) => tellRebirth(player, role === 2 ? 2 : 1),
  rebirth(player, role) {
    const body = bodyOf(player, role);
    const { level, point } = stepOf(player, body);
    const next = levels[level]?.[point + 1];
    if (!next || point >= POINTS) return player.refuse('星位已全部点亮');
    if (running(player)[TRIALS[body]]?.id !== TRIALS[body] * 1000 + (level + 1) * 10) player.refuse('当前没有星位试炼');
    demand(player, String(next.condition));
    spend(player, body === 2 ? next.cost1 : next.cost);
    const lit = Math.random() * 100 < (next.chance ?? 100);
    player.send(Role, 8010, Number(lit));
    if (!lit) return;
    rise(player, body);
    advance(player, TRIALS[body]);
  },
  makeMaterial(player, itemId, count) {
    const price = (materials[itemId]?.takes ?? 0) * count;
    if (price <= 0 || growth(player).points < price) player.refuse('修为不足');
    const bag = new Bag(player);
    bag.give(itemId, count);
    bag.tell();
    growth(player).points -= price;
    tellRebirth(player, 1);
  },
  dissolveMaterial(player, itemId, count) {
    const row = materials[itemId];
    if (!row) return player.refuse('该物品无法分解');
    const bag = new Bag(player);
    bag.take(itemId, count);
    bag.tell();
    growth(player).points += row.gives * count;
    tellRebirth(player, 1);
  },
});
