import { itemCell, rewardList } from '../../controls/cells.ts';
import { sceneFigure } from '../../controls/SceneFigure.ts';
import { button, group, image, label, list, radio, radioGroup, scroller, skin } from '../../kit/skin.ts';
import { NewFakeVipGoalItem, NewFakeVipRadioItem, type Star, type StarGoal } from './rows.ts';

/** From star to star. */
export const PITCH = 99;
const [LEFT, RIGHT] = [400, 436];
const X = LEFT + 12;
const heading = { size: 17, color: 'heading' } as const;
const choice = (text: string, value: number) => radio(text, value, { x: 88 + value * 100, width: 96, height: 32 });

export const NewFakeVipPanelSkin = skin(
  { width: 848, height: 460 },
  {
    scro_levels: scroller(
      { width: 848, height: 76, horizontal: true, vertical: false, bar: false },
      { list_radio: list<Star>(NewFakeVipRadioItem, { columns: Number.POSITIVE_INFINITY, gap: PITCH - 88, virtual: false }) },
    ),
    bg_left: image('cell', { y: 84, width: LEFT, height: 376, grid: 8 }),
    grp_model: group({ x: LEFT / 2, y: 272 }, { figure: sceneFigure() }),
    grp_next: group(
      { y: 96 },
      {
        txt_next: label('下一星级', { width: LEFT, align: 'center', size: 14, color: 'quiet' }),
        bit_next: label('', { y: 18, width: LEFT, align: 'center', size: 26, bold: true, color: 'golden' }),
      },
    ),
    txt_rank: label('', { x: LEFT - 88, y: 96, touchEnabled: true }),
    grp_item: group({ x: 16, y: 346 }, { item: itemCell(), txt_used: label('', { x: 70, y: 6, lineHeight: 24 }) }),
    grp_setting: radioGroup(
      { x: 8, y: 418 },
      {
        txt_setting: label('主界面显示', { x: 4, height: 32, valign: 'middle', size: 14, color: 'quiet' }),
        radio0: choice('当前目标', 0),
        radio1: choice('下一星级', 1),
        radio2: choice('不显示', 2),
      },
    ),
    bg_right: image('cell', { x: X, y: 84, width: RIGHT, height: 214, grid: 8 }),
    txt_goals: label('升星目标', { x: X + 16, y: 94, ...heading }),
    scro_goals: scroller(
      { x: X + 12, y: 122, width: RIGHT - 20, height: 168 },
      { list_goal: list<StarGoal>(NewFakeVipGoalItem, { empty: '' }) },
    ),
    grp_warm: group(
      { x: X, y: 160 },
      {
        img_lock: image('padlock', { x: RIGHT / 2 - 20, width: 40, height: 40 }),
        txt_warm: label('达成前面的星级后开启', { y: 50, width: RIGHT, align: 'center', color: 'quiet' }),
      },
    ),
    grp_seal: group(
      { x: X + 16, y: 126 },
      {
        txt_seal: label('', { width: RIGHT - 32, lineHeight: 24 }),
        txt_tips: label('', { y: 78, width: RIGHT - 32, size: 14, lineHeight: 20, color: 'quiet' }),
        txt_count: label('', { y: 132, height: 36, valign: 'middle' }),
        btn_go: button('前往试炼', { main: true, x: RIGHT - 172, y: 128, width: 140, height: 38 }),
      },
    ),
    bg_reward: image('cell', { x: X, y: 306, width: RIGHT, height: 154, grid: 8 }),
    txt_reward: label('星级奖励', { x: X + 16, y: 314, ...heading }),
    list_reward: rewardList({ x: X + 16, y: 340 }),
    btn_reward: button('', { x: X + RIGHT - 156, y: 412, width: 140, height: 38 }),
  },
);
