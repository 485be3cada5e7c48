// Five ranks of ten stars; every fifth star a pack is offered with it.
import { treasureEffect, treasureGift } from '../../roles/divine.ts';
import { byCareer } from '../../roles/lines.ts';
import type { Rows } from '../../tables.ts';
import { levels } from '../gains.ts';
import { TREASURE_SAND } from '../item/divine.ts';

const [RANKS, STARS] = [5, 10];
export const PACKS = [5, 10, 20, 30, 40, 50];
export const packId = (at: number): number => 5100 + at;
export const packOf = (at: number): string => `${TREASURE_SAND}#${20 * (at + 1)}&3042#${5 * (at + 1)}&3044#${at + 1}`;

export const rows: Rows<'shenbao'> = levels(RANKS * STARS, (level) => {
  const rank = Math.ceil(level / STARS);
  const pack = PACKS.indexOf(level);
  return {
    rank,
    star: ((level - 1) % STARS) + 1,
    effect: treasureEffect(rank),
    attribute: byCareer({ hp: level * 120, attack: level * 9, defence: level * 5 }),
    txt: `<font color="#d7a53c">神宝护体</font>\n${treasureGift(level).says}`,
    cost: `${TREASURE_SAND}#${2 + level}&1#${level * 800}`,
    condition: String(10000 + Math.min(150, 30 + level * 2)),
    ...(pack >= 0 && { storeid: packId(pack), showGoods: packOf(pack) }),
  };
});
