import { UIType } from '../../../src/ui/uiTypes.ts';
import type { Rows } from '../../tables.ts';

/** One each for touch and mouse. */
const TASKS = [UIType.sidePanel, UIType.desktopPanel];
const BAR = [UIType.touchBar, UIType.desktopBar];

export const rows: Rows<'guide'> = {
  /** After the opening: what to do. */
  302: {
    id: 302,
    steps: [{ id: 1, target: 'tasks.0', window: TASKS, direction: 3, showText: "点一下<font color='#f7d187'>任务</font>，就会自己上路。" }],
  },
  /** At the level of `global` 21001: what lies in the bag. */
  300: {
    id: 300,
    steps: [
      { id: 1, target: 'btn_bag', window: BAR, direction: 1, showText: "打怪所得都在<font color='#f7d187'>背包</font>里，打开看看。" },
      {
        id: 2,
        target: 'itemList.filled',
        window: UIType.bag,
        direction: 4,
        showText: "点两下就能<font color='#f7d187'>使用或穿戴</font>。",
      },
    ],
  },
  /** At the first treasure dig, for whoever has a mouse. */
  45: {
    id: 45,
    steps: [
      {
        id: 1,
        target: 'btn_dig',
        window: UIType.desktopBar,
        direction: 2,
        showText: "点<font color='#f7d187'>铲子</font>，就会走到最近的标记处开挖。",
      },
    ],
  },
  /** With the second task: how to grow. */
  301: {
    id: 301,
    steps: [{ id: 1, target: 'btn_role', window: BAR, direction: 1, showText: '装备和技能都在这里，别忘了常来看看。' }],
  },
};
