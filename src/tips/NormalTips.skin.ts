import { image, label, skin } from '../kit/skin.ts';

export const NormalTipsSkin = skin(
  { width: 320, height: 60 },
  {
    bg: image('card', { grid: 16 }),
    txt: label('', { x: 16, y: 12, width: 288, size: 14, lineHeight: 22 }),
  },
);
