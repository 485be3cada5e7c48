import { ShowType } from '../../../src/tables/names/showTypes.ts';
import type { Rows } from '../../tables.ts';
import { ENDLESS } from '../activityRow.ts';

export const rows: Rows<'activitys'> = {
  324069: {
    ...{ id: 324069, group: 999, showType: ShowType.shopGifts, name: '绝战礼包', picture: 'crossed-swords', index: 324069, remind: 1 },
    ...{ description: '上阵之前，先把行囊备足。\n每种礼包每日限量购买。', ...ENDLESS, param: '9791&9792&9793&9794' },
  },
};
