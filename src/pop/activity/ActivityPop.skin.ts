import { group, image, scroller } from '../../kit/skin.ts';
import { popSkin } from '../../ui/popSkin.ts';

export const MENU = 128;
export const ActivityPopSkin = popSkin(
  { title: '活 动' },
  {
    festivalBg: image('', { x: 8, y: 44, width: 864, height: 476 }),
    menuBg: image('cell', { x: 12, y: 50, width: 124, height: 464, grid: 8 }),
    // Badges and red dots stand out over their tab.
    scroll: scroller({ x: 12, y: 50, width: 124, height: 464, bar: false }, { group_menu: group({ x: 4, y: 8, columns: 1, gap: 6 }, {}) }),
    group_main: group({ x: 16, y: 52 }, {}),
  },
);
