import { button, input, skin } from '../kit/skin.ts';

export const QuantitySkin = skin(
  { width: 260, height: 36 },
  {
    btn_less: button('−', { width: 40 }),
    txt_input: input({ x: 46, width: 100, height: 36, keys: 'numeric', limit: 9 }),
    btn_more: button('+', { x: 152, width: 40 }),
    btn_max: button('最大', { x: 200, width: 60 }),
  },
);
