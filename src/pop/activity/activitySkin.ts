// What activity pages look like: a banner with description and time, and room for the rest from `PAGE_TOP` on.
import { image, label, type SkinParts, skin } from '../../kit/skin.ts';

/** Beside the menu of the activity window. Windows without a menu give a page 848 pixels. */
export const PAGE = { width: 720, height: 460 } as const;
export const PAGE_TOP = 116;

export const activitySkin = <P extends SkinParts>(parts: P, { width = PAGE.width as number } = {}) =>
  skin(
    { width, height: PAGE.height },
    {
      img_banner: image('', { width, height: 104, alpha: 0.8 }),
      txt_desc: label('', { x: 20, y: 12, width: width - 180, height: 56 }),
      txt_time: label('', { x: 20, y: 74, width: 310, size: 14, color: 'good' }),
      txt_left: label('', { x: 330, y: 74, width: width - 460, size: 14, color: 'golden' }),
      ...parts,
    },
  );

/** The rest of a page, for a list. */
export const below = (y: number = PAGE_TOP, width: number = PAGE.width) => ({ y, width, height: PAGE.height - y });
