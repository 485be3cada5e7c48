// An element of a part: how full and how high it is, or a lock.
import { Renderer } from '../../kit/renderer.ts';
import { image, label, skin } from '../../kit/skin.ts';
import { skinned } from '../../kit/skinned.ts';
import { elementBall } from './ElementBall.ts';

const SIZE = 90;
export type Element = { xType: number; name: string; level: number; value: number; most: number; open: boolean; ready: boolean };

const DragonElementSkin = skin(
  { width: SIZE, height: SIZE },
  {
    bg_ball: image('dragon_ball', { width: SIZE, height: SIZE }),
    ball: elementBall({}),
    img_sel: image('dragon_ball_on', { x: -6, y: -6, width: 102, height: 102, visible: false }),
    img_lock: image('suo1', { x: 27, y: 27, width: 36, height: 36 }),
    txt_sz: label('', { width: SIZE, y: 34, align: 'center', size: 15, bold: true }),
    txt_lv: label('', { x: -30, y: 98, width: 150, align: 'center' }),
    img_up: image('img_up', { x: 76, y: -2, width: 20, height: 20 }),
  },
);
export class DragonElement extends skinned(Renderer<Element>, DragonElementSkin) {
  protected override dataChanged(): void {
    const { xType, name, level, value, most, open, ready } = this.data;
    this.ball.element = xType - 1;
    this.ball.fill(most ? value / most : 0);
    this.img_lock.visible = !open;
    this.img_up.visible = ready;
    this.txt_sz.text = open ? `${value}/${most}` : '';
    this.txt_lv.text = `${name}${level}级`;
  }
  protected override selectedChanged(): void {
    this.img_sel.visible = this.selected;
  }
}
