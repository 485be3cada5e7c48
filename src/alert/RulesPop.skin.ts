import { label, scroller } from '../kit/skin.ts';
import { popSkin } from '../ui/popSkin.ts';

export const HIGHEST = 336;
export const RulesPopSkin = popSkin(
  { title: '规则说明', width: 560, height: 420 },
  { scro: scroller({ x: 24, y: 60, width: 512, height: HIGHEST }, { txt_desc: label('', { width: 500, lineHeight: 26 }) }) },
);
