import type { Rows } from '../../tables.ts';

const naming = '这方天地，还缺一个响亮的名字。<br>累计充值100元可领取冠名礼包，最先达到1000元者可为服务器冠名。';
export const rows: Rows<'global'> = {
  /** Hunts of the weekend's master, and the title. */
  36001: { value: '30#9301' },
  210010: { value: '名字一旦落笔，全服都会看见。请为服务器取一个名字：' },
  210011: { value: naming },
  210012: { value: naming },
};
