import type { Rows } from '../../tables.ts';
import { equipmentId } from '../tiers.ts';

const gear = (tier: number) =>
  [
    ...[2, 3, 6, 7, 8].map((slot) => equipmentId(0, tier, slot)),
    ...[1, 2, 3].flatMap((career) => [1, 4, 5].map((slot) => equipmentId(career, tier, slot))),
  ].join('#');
/** What the cloud trader buys. */
export const rows: Rows<'huishou'> = {
  21: { id: 21, type: 2, name: '粗制旧货', itemId: gear(0) },
  22: { id: 22, type: 2, name: '精制旧货', itemId: gear(1) },
  23: { id: 23, type: 2, name: '猎物', itemId: '3043' },
  24: { id: 24, type: 2, name: '小瓶药品', itemId: '3001#3002' },
};
