import type { TianfuRow } from '../../../src/tables/roles.ts';
import { TALENT_LEVELS, talentId, talents } from '../../roles/talents.ts';
import type { Rows } from '../../tables.ts';

/** Those below the first two ask for the third level of the one above them. */
const NEEDED = 3;
const levelsOf = ({ name, icon, about, gain, attribute, cls, group }: (typeof talents)[number]): Record<number, TianfuRow> =>
  Object.fromEntries(
    Array.from({ length: TALENT_LEVELS }, (_, i) => {
      const level = i + 1;
      const value = attribute === 12 || attribute === 13 || attribute === 87 ? `${(gain * level) / 100}%` : gain * level;
      const above = (group - 1) % 8 < 2 ? undefined : group - 2;
      const asks = above && level === 1 ? `<br><font color='#958d76'>需要${talents[above - 1]?.name}达到${NEEDED}级</font>` : '';
      const tips = `<font color='#f7d187'>${name}　${level}级</font><br>${about}+${value}${asks}`;
      const condition = above && level === 1 ? { condition: talentId(above, NEEDED) } : {};
      return [level, { id: talentId(group, level), cls, group, name, icon, tips, ...condition }];
    }),
  );
const ofClass = (cls: number) => Object.fromEntries(talents.filter((one) => one.cls === cls).map((one) => [one.group, levelsOf(one)]));
export const rows: Rows<'tianfu'> = { 1: ofClass(1), 2: ofClass(2) };
