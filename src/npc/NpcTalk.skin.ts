import { button, group, image, label, list, scroller, skin } from '../kit/skin.ts';
import { NpcButton, NpcDialogItem } from './choices.ts';

export const NpcTalkSkin = skin(
  { width: 420, height: 480 },
  {
    pane: group(
      { x: 12, y: 92 },
      {
        bg: image('panel', { width: 400, height: 200, grid: 48, touchEnabled: true }),
        titleBg: image('panel-title', { x: 8, y: 8, width: 384, height: 36 }),
        txt_title: label('', { x: 48, y: 12, width: 304, size: 22, bold: true, color: 'heading', align: 'center' }),
        btn_close: button('', { x: 356, y: 8, width: 36, height: 36, up: 'btn-close' }),
        scro: scroller(
          { x: 20, y: 56, width: 368 },
          {
            said: group(
              { columns: 1, gap: 14 },
              {
                talk: group(
                  {},
                  {
                    img_who: image('', { width: 72, height: 90 }),
                    txt_desc: label('', { x: 84, width: 276, lineHeight: 25 }),
                  },
                ),
                list_wayget: list(NpcDialogItem, { gap: 6, virtual: false }),
                list_deliver: list(NpcButton, { columns: 2, gap: 12, virtual: false }),
              },
            ),
          },
        ),
      },
    ),
  },
);
