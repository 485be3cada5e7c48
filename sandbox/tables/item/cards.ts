// Cards and scrolls that open a dialog of their own.
import { UseType } from '../../bag/effects.ts';
import { itemRows, thing } from '../itemRow.ts';

const card = (id: number, name: string, icon: string, quality: number, description: string) =>
  thing(id, name, icon, quality, description, { stack: 99 });
const scroll = (id: number, times: string, quality: number) =>
  card(id, `${times}倍经验卷轴`, 'scroll-unfurled', quality, `从经验池中提取经验，所得为存储的${times}倍。`);

export const rows = itemRows([
  { ...card(4611, '转职卡', 'card-exchange', 4, '刀剑、法杖与道符，换一条路走，从前的功夫也不白费。'), useType: UseType.career },
  { ...card(4732, '英雄转职卡', 'hero-scroll', 4, '让身边的英雄改学另一门本事。'), useType: UseType.career },
  card(3061, '充值代金券', 'ticket', 3, '充值时每张可抵六元。'),
  card(3062, '元宝充值券', 'ticket', 4, '充值时每张可抵三十元。'),
  scroll(3051, '一', 2),
  scroll(3052, '二', 3),
  scroll(3053, '三', 4),
]);
