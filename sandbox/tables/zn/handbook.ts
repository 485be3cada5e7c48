import type { GuidePageRow } from '../../../src/tables/welfare.ts';
import { guardianEffect, spiritEffect } from '../../roles/spirits.ts';
import type { Rows } from '../../tables.ts';

const page = (id: number, type2: number, typeName: string, type: number, more: Partial<GuidePageRow>): GuidePageRow => ({
  id,
  type2,
  typeName,
  sort: id,
  type,
  ...more,
});
const gold = (text: string) => `<font color='#f7d187'>${text}</font>`;

/** Groups 1 and 2 are the handbook, 4 the rules. */
export const rows: Rows<'zn'> = Object.fromEntries(
  [
    page(101, 1, '初入江湖', 4, {
      range: 2,
      text: [
        `${gold('打不过怎么办？')}先喝药。`,
        '红的回血itemId:3001蓝的回蓝itemId:3002行商那里都有。',
        '首领出狠招之前，地面先红一片。走出去，就打不着你。',
        '赶路累了，捏碎itemId:3022就到家。',
      ].join('<br>'),
      show: [1, 2, 3, 4].map(guardianEffect).join('&'),
    }),
    page(102, 1, '变强之路', 1, {
      prompt: 1,
      conditions: '10025',
      text: [
        gold('一、装备'),
        '捡来的先穿上，穿不下的去铁匠那里熔掉。强化跟着部位走，换装备不吃亏。',
        '',
        gold('二、技能'),
        '武学残页别卖。修炼技能要它，突破也要它。',
        '',
        gold('三、强星'),
        '12级起，常穿的那几件交给铁匠。星星亮一颗，身上就硬一分。',
        '',
        gold('四、幻兽'),
        '40级起，影子里会走出一只。养大了，它打你的仗，你得它的力。',
        '',
        gold('五、转生'),
        '50级起，点亮十颗星，再过两道试炼。每转一次，都像重新长大。',
        '',
        gold('六、朋友'),
        '一个人走得快，两个人能多打一只首领。',
      ].join('<br>'),
    }),
    page(103, 1, '珍稀宝物', 2, {
      text: '出门必备&修炼所需&有缘再见',
      show: '3001#3002#3011#3021#3022&3031#3041#3042#3044#3045#3046&39051#39052#39053#39054',
    }),
    page(201, 2, '守护图鉴', 3, { prompt: 1, conditions: '10030', show: [1, 2, 3, 4].map(guardianEffect).join('&') }),
    page(202, 2, '战灵图鉴', 3, { show: [1, 2, 3].map(spiritEffect).join('&') }),
    page(401, 4, '江湖规矩', 1, {
      text: [
        gold('一、城内禁武'),
        '翠谷镇里不许动手，村长会生气。',
        '',
        gold('二、愿赌服输'),
        '战场上掉的东西，谁捡到归谁。',
        '',
        gold('三、不许用外挂'),
        '剑可以快，手不能假。违者逐出江湖。',
      ].join('<br>'),
    }),
    page(402, 4, '交易须知', 1, {
      text: '面对面交易前请看清对方给的是什么。<br>锁上背包的人，从来不怕手滑。',
    }),
  ].map((row) => [row.id, row]),
);
