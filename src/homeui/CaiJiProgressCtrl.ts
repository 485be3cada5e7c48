// The ring that fills while the player digs, gathers or holds a place.
import { Graphics } from 'pixi.js';
import { clock, emIns, gd, sceneEffectManager } from '../globals.ts';
import { image, label, skin } from '../kit/skin.ts';
import { skinned } from '../kit/skinned.ts';
import { UIBase } from '../ui/UIBase.ts';
import { DateUtil } from '../utils/DateUtil.ts';
import { ratio } from '../utils/ratio.ts';
import type { SceneEffect } from '../world/types.ts';
import { place } from './places.ts';

/** Seconds. `limitTime` is left of `totalTime`; `callback` runs when it is over. With `digType` 1 the player digs. */
export type Progress = { totalTime: number; limitTime: number; typeStr: string; callback?: () => void; digType: number };

/** Its effect. */
const SHOVEL = 10030;
const SIZE = 84;
const TICK = 50;
const TOP = -Math.PI / 2;
const CaiJiProgressSkin = skin(
  { width: SIZE, height: SIZE + 24 },
  {
    img_ground: image('key-shade', { width: SIZE, height: SIZE }),
    txt_left: label('', { width: SIZE, height: SIZE, align: 'center', valign: 'middle', size: 22, bold: true }),
    txt_type: label('', { x: -20, y: SIZE, width: SIZE + 40, align: 'center', size: 14, color: 'heading' }),
  },
);

export class CaiJiProgressCtrl extends skinned(UIBase, CaiJiProgressSkin) {
  typeStr = '';
  private endTime = 0;
  private lastTime = 0;
  private totalTime = 0;
  private limitTime = 0;
  private callback: (() => void) | undefined;
  private timer = 0;
  private shovel: SceneEffect | undefined;
  private readonly ring = new Graphics();

  protected override myCreated(): void {
    this.addChild(this.ring);
    this.owns(() => {
      clock.clear(this.timer);
      this.shovel?.die();
    });
    this.ring.position.set(SIZE / 2);
  }
  showProgress({ totalTime, limitTime, typeStr, callback, digType }: Progress): void {
    this.shovel?.die();
    this.shovel = digType && emIns.firstPlayer ? sceneEffectManager.addEntityEffect(emIns.firstPlayer, SHOVEL, 0, 0) : undefined;
    this.totalTime = totalTime;
    this.limitTime = limitTime;
    this.lastTime = totalTime - limitTime;
    this.endTime = DateUtil.serverNow() / 1000 + limitTime;
    this.callback = callback;
    this.typeStr = this.txt_type.text = typeStr;
    clock.clear(this.timer);
    this.timer = clock.every(TICK, () => this.toUpdateTime());
    this.toUpdateTime();
  }
  private toUpdateTime(): void {
    const left = this.endTime - DateUtil.serverNow() / 1000;
    if (left > 0) {
      this.drawMask(ratio(this.limitTime - left + this.lastTime, this.totalTime));
      const seconds = String(Math.ceil(left));
      if (seconds !== this.txt_left.text) this.txt_left.text = seconds;
      return;
    }
    clock.clear(this.timer);
    const { callback } = this;
    gd.arpgInst.sendNotif('captureBarEnds');
    callback?.();
  }
  private drawMask(share: number): void {
    this.ring
      .clear()
      .arc(0, 0, SIZE / 2 - 6, TOP, TOP + share * 2 * Math.PI)
      .stroke({ width: 6, color: 0xf7d187 });
  }
  override onResize(): void {
    this.position.copyFrom(place('digging'));
  }
}
