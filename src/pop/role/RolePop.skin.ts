import { group, label } from '../../kit/skin.ts';
import { popSkin } from '../../ui/popSkin.ts';

const WIDTH = 376;
/** Narrow enough to stand beside the bag; its pages have 344 × 474. */
export const RolePopSkin = popSkin(
  { width: WIDTH, height: 560 },
  {
    txt_name: label('', { x: 16, y: 48, width: WIDTH - 32, align: 'center', color: 0xffe4c7 }),
    group_page: group({ x: 16, y: 74 }, {}),
  },
);
