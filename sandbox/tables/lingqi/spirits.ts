import { byCareer } from '../../roles/lines.ts';
import type { Rows } from '../../tables.ts';
import { SPIRIT_DUST } from '../spirits.ts';

const SPIRITS = [
  ['青冥剑', 'sword-altar', '剑鸣三声，鬼神辟易'],
  ['玄水镜', 'mirror-mirror', '照见的不是脸，是心'],
  ['赤焰旗', 'flying-flag', '旗在，阵就在'],
  ['紫金铃', 'ringing-bell', '铃响之处，万籁俱寂'],
  ['九龙鼎', 'cauldron', '能煮天下，也能煮一碗面'],
  ['昆仑印', 'seal', '按下去，山都要让路'],
  ['太虚琴', 'guqin', '无弦也能成曲'],
  ['混元伞', 'umbrella', '挡得住雨，也挡得住天劫'],
] as const;
export const rows: Rows<'lingqi'> = Object.fromEntries(
  SPIRITS.map(([name, icon, txt], i) => [
    i + 1,
    {
      ...{
        name,
        icon: `${icon}.${Math.min(5, 2 + (i >> 1))}`,
        txt,
        cost: `${SPIRIT_DUST}#${(i + 1) * 8}`,
        condition: String(10010 + i * 10),
      },
      attribute: byCareer({ hp: 400 * (i + 1), attack: 18 * (i + 1), defence: 12 * (i + 1) }),
    },
  ]),
);
