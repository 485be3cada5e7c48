import { CUT_STAGES, stageOf } from '../../roles/cut.ts';
import { byCareer } from '../../roles/lines.ts';
import type { Rows } from '../../tables.ts';

const TOP = CUT_STAGES.length * 10;
export const rows: Rows<'qiege'> = Object.fromEntries(
  Array.from({ length: TOP + 1 }, (_, level) => {
    const attribute = byCareer({ hp: level * 150, attack: level * 12, defence: level * 6 })
      .split('&')
      .map((list) => `${list}|50#${level * 60}`)
      .join('&');
    const cost = level < TOP && { cost: `91604#${level % 10 || !level ? 3 + Math.floor(level / 4) : 15 + level}` };
    return [level, { level, star: level && (level % 10 || 10), name: stageOf(level), groupName: stageOf(level), attribute, ...cost }];
  }),
);
