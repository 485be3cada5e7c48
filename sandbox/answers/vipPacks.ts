// Packs of VIP levels: bought with money, then claimed.
import { Recharge } from '../../src/net/modules/recharge.ts';
import { giveAll } from '../bag/giveAll.ts';
import { answers, entering, part } from '../game/answers.ts';
import type { Player } from '../game/Player.ts';
import { growth } from '../roles/growth.ts';
import { paid } from '../roles/payments.ts';
import { sampleTables } from '../tables.ts';

const packs = Object.values(sampleTables().vipfuli).filter((row) => !!row);
/** Bought and claimed, by recharge. */
const kept = part(
  'vipPacks',
  ({ role }): Record<number, [bought: number, claimed: number]> => (role.level < 80 ? {} : { 201: [1, 1], 202: [1, 0] }),
);
const tell = (player: Player) =>
  player.send(
    Recharge,
    39013,
    Object.entries(kept(player)).map(([id, [bought, claimed]]) => ({
      cfgId: Number(id),
      state: Number(bought > claimed),
      hasBuyTimes: bought,
    })),
  );
export const vipPackEntering = entering('features', tell);
paid.push((player, { id }) => {
  const pack = packs.find(({ recharge }) => recharge === id);
  if (!pack) return false;
  const [bought, claimed] = kept(player)[id] ?? [0, 0];
  // Whoever pays for what cannot be had gets diamonds.
  if (bought >= pack.time || growth(player).vip < pack.level - 1) return false;
  kept(player)[id] = [bought + 1, claimed];
  tell(player);
  return true;
});
export const vipPackAnswers = answers(Recharge, {
  claimVipPack(player, id) {
    const pack = packs.find(({ recharge }) => recharge === id) ?? player.refuse('没有这个礼包');
    const [bought, claimed] = kept(player)[id] ?? [0, 0];
    if (claimed >= bought) player.refuse('没有可领取的礼包');
    giveAll(player, pack.reward);
    kept(player)[id] = [bought, claimed + 1];
    tell(player);
  },
});
