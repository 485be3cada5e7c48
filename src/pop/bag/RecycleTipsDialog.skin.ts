import { label, list, scroller } from '../../kit/skin.ts';
import { popSkin } from '../../ui/popSkin.ts';
import { RecycleTipsRender } from './RecycleTipsRender.ts';

const WIDTH = 560;
export const RecycleTipsDialogSkin = popSkin(
  { title: '回收说明', width: WIDTH, height: 460 },
  {
    txt_desc: label('勾选的种类会自动选入回收。强化、融合、附魔、投保的装备，以及比身上更好的装备都会留下。', {
      x: 24,
      y: 56,
      width: WIDTH - 48,
      lineHeight: 24,
    }),
    scro: scroller({ x: 24, y: 116, width: WIDTH - 48, height: 320 }, { kinds: list(RecycleTipsRender, { gap: 12, virtual: false }) }),
  },
);
