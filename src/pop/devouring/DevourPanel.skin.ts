import { BagEquipRender } from '../../controls/BagEquipRender.ts';
import { button, group, image, label, list, scroller, skin } from '../../kit/skin.ts';
import { DevouritemRender } from './DevouritemRender.ts';

const LEFT = 424;
const WIDTH = 848 - LEFT;
/** What is put in on the left; the bag beside it, or what devouring has brought. */
export const DevourSkin = skin(
  { width: 848, height: 460 },
  {
    bg: image('cell', { width: 416, height: 460, grid: 8 }),
    /** Behind the places. */
    grp_cloud: group({ x: 208, y: 210 }, {}),
    eatList: list(DevouritemRender, { x: 8, y: 8, columns: 6, gap: 8, virtual: false }),
    btn_eat: button('吞 噬', { main: true, x: 8, y: 418, width: 128 }),
    btn_reward: button('预 览', { x: 144, y: 418, width: 128 }),
    btn_qustion: button('规 则', { x: 280, y: 418, width: 128 }),
    Gr_bag: group(
      { x: LEFT },
      {
        bagScro: scroller({ width: WIDTH, height: 410 }, { bagList: list(BagEquipRender, { columns: 6, gap: 8 }) }),
        btn_back: button('吞噬属性', { x: (WIDTH - 150) / 2, y: 418, width: 150 }),
      },
    ),
    Gr_sx: group(
      { x: LEFT, visible: false },
      {
        bgAttr: image('cell', { width: WIDTH, height: 410, grid: 8 }),
        txt_lv: label('', { y: 20, width: WIDTH, align: 'center', size: 20, color: 'heading' }),
        txt_wjh: label('未激活', { x: 40, y: 98, color: 'quiet' }),
        txt_now: label('当前', { x: 40, y: 66, size: 15, color: 'caption' }),
        txt_next: label('下一级', { x: 232, y: 66, size: 15, color: 'caption' }),
        curData: label('', { x: 40, y: 98, width: 180, lineHeight: 28 }),
        nextData: label('', { x: 232, y: 98, width: 180, lineHeight: 28 }),
        txt_full: label('已满级', { x: 232, y: 98, color: 'heading' }),
        txt_contion: label('', { y: 300, width: WIDTH, align: 'center' }),
        btn_up: button('提 升', { x: (WIDTH - 150) / 2, y: 358, width: 150 }),
        btn_put: button('返回背包', { x: (WIDTH - 150) / 2, y: 418, width: 150 }),
      },
    ),
    Gr_Pre: group(
      { x: 60, y: 120, visible: false },
      {
        preBg: image('panel', { width: 300, height: 160, grid: 48, touchEnabled: true }),
        txt_pre: label('吞噬后获得', { y: 20, width: 300, align: 'center', color: 'heading' }),
        prelist: list(BagEquipRender, { y: 64, columns: 4, gap: 8, virtual: false }),
      },
    ),
  },
);
