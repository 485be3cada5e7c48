import { button, group, label } from '../kit/skin.ts';
import { popSkin } from '../ui/popSkin.ts';

export const NpcNewFunctionSkin = popSkin(
  { width: 480, height: 300 },
  {
    txt_desc: label('', { x: 28, y: 64, width: 424, lineHeight: 26 }),
    grp_cure: group(
      { x: 28, y: 172 },
      {
        txt_special0: label('', { width: 200, align: 'center' }),
        txt_times: label('', { x: 224, width: 200, align: 'center' }),
        btn_cure0: button('免费治疗', { main: true, x: 30, y: 32, width: 140, height: 40 }),
        btn_cure1: button('快速治疗', { x: 254, y: 32, width: 140, height: 40 }),
      },
    ),
    btn_g: button('', { x: 160, y: 232, width: 160, height: 40 }),
  },
);
