import { byCareer } from '../../roles/lines.ts';
import type { Rows } from '../../tables.ts';
import { levels } from '../gains.ts';
import { IRON, STAGES, SWORDS, swordEffect } from '../swords.ts';

const POWERS = ['出剑更快', '破开护体真气', '受伤时有几率格挡', '攻击附带寒气', '击杀后恢复生命', '提高暴击伤害', '引动天雷'];
export const rows: Rows<'qixingjianzhen'> = Object.fromEntries(
  SWORDS.map((part) => [
    part,
    levels(STAGES, (level) => ({
      attribute: byCareer({ hp: level * (80 + part * 12), attack: level * (4 + part), defence: level * 3 }),
      cost: `${IRON}#${level * 3}`,
      txt: `剑意：${POWERS[part - 1]}（${level}阶）`,
      effect: swordEffect(part),
    })),
  ]),
);
