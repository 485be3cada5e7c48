import { button, group, image, skin } from '../kit/skin.ts';

/** The dial's middle is that of its group; the large key stands nearer to the thumb. */
export const DIAL = 234;
/** The middle of the large key, both ways. */
export const THUMB = 176;
export const SkillKeysSkin = skin(
  { width: 2 * DIAL, height: 2 * DIAL },
  {
    grp_skills: group({ x: DIAL, y: DIAL, width: 2 * DIAL, height: 2 * DIAL }, {}),
    grp_skillBtn0: group({ x: THUMB, y: THUMB }, {}),
    grp_seek: group(
      { x: THUMB, y: THUMB, visible: false },
      {
        img_p: image('y_h5h_img34', { y: -80 }),
        img_h: image('y_h5h_img37', { x: -66, y: 48 }),
        img_m: image('y_h5h_img32', { x: 58, y: 52 }),
      },
    ),
    btn_cskill: button('', { x: 92, y: 108, width: 40, height: 40, up: 'key', down: 'key-on', grid: 0, size: 12, lineHeight: 14 }),
  },
);
