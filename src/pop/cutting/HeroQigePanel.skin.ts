import { button, group, image, label, skin } from '../../kit/skin.ts';

const LEFT = 520;
const HEIGHT = 372;
/** The ten steps of a stage wind upwards. */
const PATH = [
  [52, 292],
  [118, 252],
  [52, 206],
  [118, 160],
  [196, 206],
  [262, 252],
  [328, 206],
  [394, 160],
  [328, 114],
  [394, 68],
] as const;
const SIZE = 44;
const place = (at: number) => {
  const [x = 0, y = 0] = PATH[at] ?? [];
  return { x, y };
};
const point = (at: number) => image('jingjiedian', { ...place(at), width: SIZE, height: SIZE });
/** Holds the mark of the next step. */
const mark = (at: number) => group({ ...place(at), width: SIZE, height: SIZE }, {});
/** From the step before it; the first has none. */
function line(at: number) {
  const to = place(at);
  const from = place(Math.max(0, at - 1));
  const [dx, dy] = [to.x - from.x, to.y - from.y];
  const length = Math.hypot(dx, dy) - SIZE;
  const angle = Math.atan2(dy, dx);
  const reach = SIZE / 2;
  return image('jingline1', {
    x: from.x + reach + Math.cos(angle) * reach,
    y: from.y + reach + Math.sin(angle) * reach,
    width: Math.max(0, length),
    height: 3,
    rotation: (angle * 180) / Math.PI,
    visible: at > 0,
  });
}

export const HeroQigePanelSkin = skin(
  { width: 848, height: 460 },
  {
    bg0: image('cell', { width: LEFT, height: HEIGHT, grid: 8 }),
    img_title: image('', { x: 24, y: 12 }),
    star_level: label('', { x: 24, y: 60, size: 18, color: 'heading' }),
    ...{ line0: line(0), line1: line(1), line2: line(2), line3: line(3), line4: line(4) },
    ...{ line5: line(5), line6: line(6), line7: line(7), line8: line(8), line9: line(9) },
    ...{ dian0: point(0), dian1: point(1), dian2: point(2), dian3: point(3), dian4: point(4) },
    ...{ dian5: point(5), dian6: point(6), dian7: point(7), dian8: point(8), dian9: point(9) },
    ...{ dianGrop0: mark(0), dianGrop1: mark(1), dianGrop2: mark(2), dianGrop3: mark(3), dianGrop4: mark(4) },
    ...{ dianGrop5: mark(5), dianGrop6: mark(6), dianGrop7: mark(7), dianGrop8: mark(8), dianGrop9: mark(9) },
    bg1: image('cell', { x: LEFT + 16, width: 848 - LEFT - 16, height: HEIGHT, grid: 8 }),
    txt_now: label('当前属性', { x: LEFT + 40, y: 18, size: 18, color: 'heading' }),
    txt_attr: label('', { x: LEFT + 40, y: 52, width: 270, lineHeight: 28 }),
    txt_then: label('下一级', { x: LEFT + 40, y: 196, size: 18, color: 'heading' }),
    txt_attr1: label('', { x: LEFT + 40, y: 230, width: 270, lineHeight: 28 }),
    Btn_question: button('规 则', { y: 408, width: 110, height: 40 }),
    btn_shuxingdan: button('属性丹', { x: 126, y: 408, width: 130, height: 40 }),
    btn_up: button('升级', { main: true, x: 690, y: 408, width: 158, height: 40 }),
  },
);
