import { SPIRIT_TALENTS, spiritEffect, spirits } from '../../roles/spirits.ts';
import type { Rows } from '../../tables.ts';

export const rows: Rows<'zhanlingTf'> = Object.fromEntries(
  spirits.map(({ icon, talent, gives }, i) => {
    const row = (level: number) => ({
      icon,
      effect: spiritEffect(i + 1),
      name: level ? `${talent}　${level}级` : talent,
      txt: level ? `${gives(level).says}。` : `${gives(1).says}。激活后生效。`,
      ...(level < SPIRIT_TALENTS && { cost: `91606#${5 + 5 * level + i * 2}` }),
    });
    return [i + 1, Object.fromEntries(Array.from({ length: SPIRIT_TALENTS + 1 }, (_, level) => [level, row(level)]))];
  }),
);
