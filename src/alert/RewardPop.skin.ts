import { rewardList } from '../controls/cells.ts';
import { button, scroller } from '../kit/skin.ts';
import { popSkin } from '../ui/popSkin.ts';

export const COLUMNS = 7;
export const RewardPopSkin = popSkin(
  { title: '恭喜获得', width: 560, height: 280 },
  {
    scro: scroller({ x: 32, y: 64, width: 496 }, { rewards: rewardList({ columns: COLUMNS, gap: 12 }) }),
    btn_sure: button('确 定', { x: 220 }),
  },
);
