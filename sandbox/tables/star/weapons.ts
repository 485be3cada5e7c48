import type { Rows } from '../../tables.ts';

const SAND = 92008;
/** The light over the tooltip. */
const LIGHT = 16010;
/** `icon` lies on the ground when somebody has lost a piece with it. */
const told = (icon: string, txt: string) => ({ icon: `${icon}.5`, effect: LIGHT, txt });
export const rows: Rows<'star'> = {
  1: {
    id: 1,
    name: '·天狼',
    itemid: 2900101,
    cost: `${SAND}#10`,
    splitCost: '1#20000',
    attribute1: '4#60|5#130',
    ...told('winged-sword', '攻击 60-130'),
  },
  2: {
    id: 2,
    name: '·北斗',
    itemid: 2900102,
    cost: `${SAND}#6`,
    splitCost: '1#20000',
    attribute1: '1#600|5#40',
    ...told('star-pupil', '生命 +600<br>攻击上限 +40'),
  },
  3: {
    id: 3,
    name: '·追星',
    itemid: 2900103,
    cost: `${SAND}#6`,
    splitCost: '1#20000',
    attribute1: '1#600|21#60',
    ...told('walking-boot', '生命 +600<br>魔防上限 +60'),
  },
};
