// The panel that every window hangs on: title, close button, room for a page.
import { button, group, image, label, type SkinParts, skin } from '../kit/skin.ts';

/** On phones a full window is drawn larger by a sixth: up to 900 × 540 it fits. */
export const popSkin = <P extends SkinParts>({ title = '', width = 900, height = 540 }, parts: P) =>
  skin(
    { width, height },
    {
      topBg: image('panel', { width, height, grid: 48, touchEnabled: true }),
      txt_title: label(title, { x: 48, y: 12, width: width - 96, size: 22, bold: true, color: 0xf7d187, align: 'center' }),
      btn_close: button('', { x: width - 44, y: 8, width: 36, height: 36, up: 'btn-close', down: '', disabled: '' }),
      group_page: group({ x: 12, y: 52 }, {}),
      ...parts,
    },
  );
