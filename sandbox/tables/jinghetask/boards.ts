import type { Rows } from '../../tables.ts';

/** Things that everybody comes by on the field. */
export const rows: Rows<'jinghetask'> = {
  1: { cost: '3041#5', showboss: 104, tips1: '石中之核#击碎石林里的石怪，取它们心里的铁', deliver: '2#5' },
  2: { cost: '3042#2', showboss: 103, tips1: '亡魂之核#旧营地的亡魂还守着没读完的卷轴', deliver: '2#4' },
  3: { cost: '3005#3', showboss: 102, tips1: '草木之核#林边的野兽知道哪里长着草药', deliver: '2#3' },
  4: { cost: '3001#10', showboss: 101, tips1: '清泉之核#野兔知道哪里的水最甜', deliver: '2#11' },
};
