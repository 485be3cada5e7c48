import { label, scroller } from '../kit/skin.ts';
import { popSkin } from '../ui/PopCommon.ts';

export const RulesPopSkin = popSkin(560, 420, {
  scro: scroller({ x: 24, y: 60, width: 512, height: 336 }),
  txt_desc: label('', { width: 504, style: { fontSize: 16, lineHeight: 26 } }),
});
