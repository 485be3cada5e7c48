import { roleFigure } from '../../controls/RoleFigure.ts';
import { button, group, image, label, list, radio, radioGroup, scroller, skin } from '../../kit/skin.ts';
import { popSkin } from '../../ui/popSkin.ts';
import { RankItemRender, ROW } from './RankItemRender.ts';
import { RankTabRender } from './RankTabRender.ts';

export const RankPopSkin = popSkin(
  { title: '排行榜', width: 880, height: 528 },
  {
    sides: radioGroup(
      { x: 16, y: 56 },
      { btn_playerlist: radio('角色', 1, { width: 66, height: 36 }), btn_herolist: radio('英雄', 2, { x: 70, width: 66, height: 36 }) },
    ),
    list_tab: list(RankTabRender, { x: 16, y: 104, gap: 6 }),
    gp_container: group({ x: 168, y: 56 }, {}),
  },
);

const FIGURE = { width: 252, height: 360 };
const third = (n: number) => ({ x: 444 + n * 86, y: 420, width: 80 });
export const RankPanelSkin = skin(
  { width: 696, height: 456 },
  {
    head: label('名次　　　玩家', { x: 14, color: 'quiet', size: 14 }),
    txt_value: label('', { width: ROW.width - 24, align: 'right', color: 'quiet', size: 14 }),
    scroll: scroller({ y: 26, width: ROW.width + 12, height: 396 }, { secondlist: list(RankItemRender, { gap: 4 }) }),
    refresh_time: label('', { y: 432, width: ROW.width, size: 13, color: 'quiet' }),
    bg_m: image('cell', { x: 444, ...FIGURE, height: 408, grid: 8 }),
    grp_m: group({ x: 444 }, { figure: roleFigure(FIGURE) }),
    txt_who: label('', { x: 444, y: 372, width: FIGURE.width, align: 'center', color: 'heading' }),
    btn_look: button('查 看', { ...third(0), main: true }),
    btn_addF: button('加好友', third(1)),
    btn_gz: button('规 则', third(2)),
  },
);
