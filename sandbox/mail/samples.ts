// What lies in the letter box of those who come, and the pages of the treasured manual.
import { UIType } from '../../src/ui/uiTypes.ts';
import type { Text } from './letters.ts';

const go = (name: string, link: string | number) => `<a href='event:${link}'><font color='#01f801'><u>${name}</u></font></a>`;
export const welcome: readonly Text[] = [
  {
    title: '欢迎来到翠谷',
    text: [
      '少侠初来乍到，先去镇上看看吧。',
      '铁匠铺的门总是开着，药铺的先生会告诉你哪里的草药最好。',
      `不知从何做起，就翻翻${go('新手宝典', UIType.handbook)}。`,
      '一点心意，请收下。',
    ].join('\n'),
    items: '1#5000&6#50&3001#10',
  },
  {
    title: '讨伐首领的谢礼',
    text: '幽冥殿近来清净了许多，镇上的人托我把这些交给你。',
    items: '1#20000&20#100&41#50&3041#20&3042#5',
    sender: '镇长',
  },
  { title: '更新公告', text: '行会神兽已经苏醒。\n喂饱它，召唤它，然后和兄弟们一起击败它。' },
  { title: '拍卖行结算', text: '您寄售的精铁石已经售出，所得如下。', items: '2#120', sender: '拍卖行' },
];
export const manual: readonly Text[] = [
  { title: '如何变强', text: `装备、技能、转生，缺一不可。\n${go('打开角色', '501')}，看看还有哪里可以提升。`, items: '3041#5' },
  { title: '首领的宝藏', text: `越强的首领，留下的东西越好。\n${go('前往首领', '549')}，选一个与你等级相当的。`, items: '3005#3' },
  { title: '加入行会', text: `一个人走得快，一群人走得远。\n${go('打开行会', '506')}，找到你的兄弟。`, items: '1#3000' },
];
