import { button, group, skin } from '../../../kit/skin.ts';

/** The toggle hangs to the left of its point, where the small map begins. */
export const ActiveButtonsSkin = skin(
  { width: 0, height: 0 },
  {
    btnGro0: group({ y: 28 }, {}),
    btn_hideUp: button('', { y: 14, width: 28, height: 28, up: 'fold' }),
  },
);
