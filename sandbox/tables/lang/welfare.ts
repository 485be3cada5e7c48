import type { Rows } from '../../tables.ts';

const head = (text: string) => `<font color='#f7d187' size='18'>${text}</font>`;
export const rows: Rows<'lang'> = {
  5000: { text: '昨天没来得及做的事，今天花点钱也能补上。' },
  /** What the game's makers announce. */
  5001: {
    text: [
      head('翠谷镇近日要闻'),
      '各位少侠：',
      '1. 荒原上的沉睡者又翻了个身，周边野兽受惊，数量有所增加，请结伴而行。',
      "2. <font color='#01f801'>矿坑重新开放</font>，每日可挖五次。矿工老周说，锄头自备，运气也自备。",
      '3. 行商钱多多的驴子到了，货也到了，只是清单被驴吃了，一切以柜台实物为准。',
      '',
      head('温馨提示'),
      '夜深了就歇一歇。江湖很大，明天它还在。',
    ].join('<br>'),
  },
};
