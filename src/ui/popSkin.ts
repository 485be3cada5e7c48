// The panel that every window hangs on: title, close button, room for a page.
import { button, group, image, label, type SkinParts, skin } from '../kit/skin.ts';

/** On phones a full window is drawn larger by a sixth: up to 880 × 528 it fits. Its page has 848 × 460. */
export const popSkin = <P extends SkinParts>({ title = '', width = 880, height = 528 }, parts: P) =>
  skin(
    { width, height },
    {
      topBg: image('panel', { width, height, grid: 48, touchEnabled: true }),
      titleBg: image('panel-title', { x: 8, y: 8, width: width - 16, height: 36 }),
      txt_title: label(title, { x: 48, y: 12, width: width - 96, size: 22, bold: true, color: 0xf7d187, align: 'center' }),
      btn_close: button('', { x: width - 44, y: 8, width: 36, height: 36, up: 'btn-close' }),
      group_page: group({ x: 16, y: 52 }, {}),
      ...parts,
    },
  );
