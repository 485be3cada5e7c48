import { group, image, label, partOf, skin } from '../kit/skin.ts';
import { RecordButton } from './RecordButton.ts';

export const HomeSmallMapSkin = skin(
  { width: 148, height: 100 },
  {
    img_bg: image('glass', { width: 148, height: 100, grid: 8 }),
    grp_view: group({ x: 4, y: 4, width: 140, height: 72 }, { grp_map: group({}, { img_0: image('', {}), grp_points: group({}, {}) }) }),
    txt_place: label('', { y: 77, width: 148, align: 'center', size: 13 }),
    grp_lp: partOf(RecordButton)({ x: 8, y: 8 }),
  },
);
