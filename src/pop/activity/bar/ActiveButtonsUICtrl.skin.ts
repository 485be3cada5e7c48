import { button, group, image, skin } from '../../../kit/skin.ts';

/** The toggle hangs to the left of its point, where the small map begins. */
export const ActiveButtonsSkin = skin(
  { width: 0, height: 0 },
  {
    btnGro0: group(
      { y: 28 },
      {
        btn_more: image('btn_more', { width: 44, height: 44, touchEnabled: true, cursor: 'pointer' }),
        // Those that have no room in the lines, with their names.
        grp_more: group({ visible: false }, { bg_more: image('panel', { grid: 48, touchEnabled: true }), names: group({}, {}) }),
      },
    ),
    btn_hideUp: button('', { y: 14, width: 28, height: 28, up: 'fold' }),
  },
);
