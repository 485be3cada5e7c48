import { group, image, skin } from '../kit/skin.ts';

/** The stick rests with its middle at 110, 120. */
export const HomeUIVirtualSkin = skin(
  { width: 280, height: 240 },
  {
    rect_vir: group({ width: 280, height: 216, touchEnabled: true }, {}),
    grp_container: group(
      { x: 110, y: 120 },
      {
        img_base: image('rocker', { x: -62, y: -62, width: 124, height: 124 }),
        grp_ball: group({}, { img_ball: image('rocker-ball', { x: -28, y: -28, width: 56, height: 56 }) }),
      },
    ),
  },
);
