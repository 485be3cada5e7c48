import { group, image, skin } from '../kit/skin.ts';

/** The stick rests with its middle at 110, 120. */
export const HomeUIVirtualSkin = skin(
  { width: 240, height: 240 },
  {
    rect_vir: group({ width: 240, height: 216, touchEnabled: true }, {}),
    grp_container: group(
      { x: 110, y: 120 },
      {
        img_base: image('stick', { x: -68, y: -68, width: 136, height: 136 }),
        grp_ball: group({}, { img_ball: image('stick-ball', { x: -30, y: -30, width: 60, height: 60 }) }),
      },
    ),
  },
);
