import { GlobalId } from '../../../src/tables/names/global.ts';
import type { Rows } from '../../tables.ts';

const naming = '这方天地，还缺一个响亮的名字。<br>累计充值100元可领取冠名礼包，最先达到1000元者可为服务器冠名。';
export const rows: Rows<'global'> = {
  [GlobalId.weekendMaster]: { value: '30#9301' },
  [GlobalId.serverName]: { value: '名字一旦落笔，全服都会看见。请为服务器取一个名字：' },
  [GlobalId.serverNaming]: { value: naming },
  [GlobalId.serverNamingDays]: { value: naming },
};
