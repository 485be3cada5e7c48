import type { Rows } from '../../tables.ts';
import { bySlot, gains, levels } from '../gains.ts';

const GOLD = 92007;
/** Of `cm.effect`. */
const SHINE = 662;
const PREFIX = ['', '灵铸·', '灵铸·', '玄铸·', '玄铸·', '天铸·', '天铸·', '神铸·'];
const SKILLS: Record<number, readonly [icon: string, name: string]> = {
  3: ['sword-spin', '剑意初成'],
  5: ['fire-shield', '炉火护身'],
  7: ['sun-radiations', '天工开物'],
};
export const rows: Rows<'shenZhu'> = bySlot([1, 4, 5, 8, 2, 3, 6, 7, 11, 31], (slot) =>
  levels(7, (level) => {
    const [icon, name] = SKILLS[level] ?? [];
    const rebirth = level;
    return {
      ...{ type: slot, level, attribute: gains(slot, 18 * level), specialAtt: `12#${level * 50}`, miniTips: '装备基础属性　+' },
      ...{ prefix: PREFIX[level] ?? '', cost: `${GOLD}#${level * 2}`, condition: `${31000 + rebirth}`, condition1: `${32000 + rebirth}` },
      specialTips: `装备基础属性提高${level / 2}%`,
      ...(level > 2 && { evolution: SHINE }),
      ...(icon && {
        skillCondition: `${level}`,
        conditionTxt: `神铸${level}级激活`,
        specialIcon: icon,
        specialTxt: `${name}\n神铸达到${level}级时激活，战斗中造成的伤害提高1%。`,
      }),
    };
  }),
);
