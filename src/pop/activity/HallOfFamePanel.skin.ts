import { button, group, image, label, list, radio, radioGroup, scroller, skin } from '../../kit/skin.ts';
import { HOFRankItem, PeriodiBtnItem, ROW } from './hofRows.ts';

const LEFT = 240;
const tab = (name: string, value: number) => radio(name, value, { x: value * 112, width: 106, height: 34 });
const side = { width: LEFT - 16, x: 8, align: 'center' } as const;
/** The group has no menu: the page takes the whole window. */
export const HallOfFamePanelSkin = skin(
  { width: 848, height: 460 },
  {
    bg: image('cell', { width: LEFT, height: 460, grid: 8 }),
    bitl_period: label('', { ...side, y: 12, size: 24, bold: true, color: 'heading' }),
    img_noplay: image('nothing', { x: 72, y: 160, width: 96, height: 96 }),
    grp_playInfo: group(
      {},
      {
        grp_model: group({ x: LEFT / 2 - 150, y: 190 }, {}),
        txt_user_name: label('', { ...side, y: 52, size: 18 }),
        txt_s_name: label('', { ...side, y: 78, size: 14, color: 'quiet' }),
        grp_union: group({ y: 98 }, { txt_union_name: label('', { ...side, size: 14, color: 0x4ba0de }) }),
      },
    ),
    txt_time: label('', { ...side, y: 430, size: 14, color: 'golden' }),
    occupation: radioGroup({ x: 252 }, { radio_0: tab('本期排行', 0), radio_1: tab('排名奖励', 1), radio_2: tab('往期回顾', 2) }),
    btn_f5: button('', { x: 722, width: 34, height: 34, up: 'pages', size: 12 }),
    btn_desc: button('规 则', { x: 768, y: 1, width: 80, height: 32 }),
    scroller: scroller({ x: 252, y: 72, width: ROW.width + 8, height: 308 }, { list_rank: list<object>(HOFRankItem, { gap: 4 }) }),
    txt_spent: label('消耗灵符', { x: 640, y: 44, width: 182, align: 'right', size: 14, color: 'caption' }),
    grp_look: group(
      { x: 252, y: 38 },
      {
        img_bg: image('tip-plate', { width: 160, height: 28, grid: 8, touchEnabled: true }),
        txt_pre: label('', { width: 132, height: 28, align: 'center', valign: 'middle' }),
        img_choose: image('img_down', { x: 144, y: 14, width: 16, height: 16 }),
        grp_periodi: group(
          { y: 30 },
          {
            bg_periodi: image('card', { width: 160, grid: 16, touchEnabled: true }),
            list_periodi: list<{ periodi: number }>(PeriodiBtnItem, { x: 10, y: 10, gap: 2 }),
          },
        ),
      },
    ),
    txt_info: label('', { x: 260, y: 392, width: 330 }),
    txt_rank: label('', { x: 600, y: 392, width: 240, align: 'right' }),
    txt_time2: label('', { x: 260, y: 424, width: 580, size: 13, color: 'quiet' }),
  },
);
