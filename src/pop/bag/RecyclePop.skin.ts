import { rewardList } from '../../controls/cells.ts';
import { button, checkBox, image, label, list, scroller } from '../../kit/skin.ts';
import { popSkin } from '../../ui/popSkin.ts';
import { RecyclePopRender } from './RecyclePopRender.ts';

const WIDTH = 420;
const grey = { size: 14, color: 'quiet' } as const;
export const RecyclePopSkin = popSkin(
  { title: '回收', width: WIDTH, height: 560 },
  {
    txt_groups: label('自动回收的种类', { x: 24, y: 56, ...grey }),
    btn_tips: button('说 明', { x: WIDTH - 104, y: 50, width: 80, height: 30 }),
    scro: scroller({ x: 24, y: 88, width: WIDTH - 48, height: 118 }, { groups: list(RecyclePopRender, { gap: 8, virtual: false }) }),
    auto: checkBox('自动回收（捡到即回收）', { x: 24, y: 218 }),
    bg: image('cell', { x: 24, y: 256, width: WIDTH - 48, height: 236, grid: 8 }),
    txt_count: label('', { x: 40, y: 268 }),
    txt_tip: label('点击背包里的装备，可加入或移出回收', { x: 40, y: 462, width: WIDTH - 80, ...grey }),
    yieldScro: scroller(
      { x: 40, y: 298, width: WIDTH - 80, height: 152, bar: false },
      { yields: rewardList({ columns: 5, gap: 8, empty: '' }) },
    ),
    btn_recycle: button('回 收', { main: true, x: (WIDTH - 160) / 2, y: 506, width: 160, height: 40 }),
  },
);
