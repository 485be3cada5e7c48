import { rewardList } from '../../controls/cells.ts';
import { button, group, image, label, list, scroller, skin } from '../../kit/skin.ts';
import { GoalVipGoalItem, GoalVipRadioItem, type Level, type LevelGoal } from './GoalVipRows.ts';

/** From level to level. */
export const PITCH = 99;
const [LEFT, RIGHT] = [400, 436];
const X = LEFT + 12;

export const GoalVipPanelSkin = skin(
  { width: 848, height: 460 },
  {
    scro_levels: scroller(
      { width: 848, height: 76, horizontal: true, vertical: false, bar: false },
      { list_radio: list<Level>(GoalVipRadioItem, { columns: Number.POSITIVE_INFINITY, gap: PITCH - 88, virtual: false }) },
    ),
    bg_left: image('cell', { y: 84, width: LEFT, height: 376, grid: 8 }),
    img_vip: image('', { x: 100, y: 94, width: 200, height: 48 }),
    scroller: scroller(
      { x: 20, y: 152, width: LEFT - 32, height: 236 },
      { grp_icons: group({}, {}), txt_desc: label('', { x: 32, width: LEFT - 76, size: 15, lineHeight: 23 }) },
    ),
    btn_soonUp: button('', { x: 120, y: 406, width: 160, height: 40 }),
    btn_ms: button('', { x: 120, y: 406, width: 160, height: 40 }),
    bg_right: image('cell', { x: X, y: 84, width: RIGHT, height: 214, grid: 8 }),
    txt_goals: label('升级目标', { x: X + 16, y: 94, size: 17, color: 'heading' }),
    txt_mine: label('', { x: X + 196, y: 95, width: RIGHT - 212, align: 'right', color: 'golden' }),
    scro_goals: scroller(
      { x: X + 12, y: 122, width: RIGHT - 20, height: 132 },
      { list_nextLvGoal: list<LevelGoal>(GoalVipGoalItem, { gap: 4, empty: '' }) },
    ),
    txt_tips: label('', { x: X + 16, y: 264, width: RIGHT - 32, size: 14, color: 'quiet' }),
    grp_warm: group(
      { x: X, y: 160 },
      {
        img_lock: image('padlock', { x: RIGHT / 2 - 20, width: 40, height: 40 }),
        txt_warm: label('达成前面的等级后开启', { y: 50, width: RIGHT, align: 'center', color: 'quiet' }),
      },
    ),
    bg_reward: image('cell', { x: X, y: 306, width: RIGHT, height: 154, grid: 8 }),
    txt_reward: label('等级奖励', { x: X + 16, y: 314, size: 17, color: 'heading' }),
    list_reward: rewardList({ x: X + 16, y: 340 }),
    btn_reward: button('', { x: X + RIGHT - 156, y: 412, width: 140, height: 38 }),
  },
);
