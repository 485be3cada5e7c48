import type { Rows } from '../../tables.ts';

const gold = (text: string) => `<font color='#fcd132'>${text}</font>`;
/** The card of a week and that of a month. */
export const rows: Rows<'monthCard'> = {
  101: {
    id: 101,
    name: '周 卡',
    type: 1,
    price: 6,
    rechargeId: 2211,
    reward: '2#60',
    dailyreward: '6#60&3031#1',
    txt: `激活立得${gold('60灵符')}\n每日可领${gold('60绑定灵符')}和${gold('经验丹')}\n持续七天&3031`,
  },
  102: {
    id: 102,
    name: '月 卡',
    type: 2,
    price: 30,
    rechargeId: 2212,
    reward: '2#300',
    dailyreward: '6#120&3032#1',
    txt: `激活立得${gold('300灵符')}\n每日可领${gold('120绑定灵符')}和${gold('远行宝箱')}\n持续三十天&3032`,
  },
};
