// Shines beside the effects as long as the player has luck.
import type { Note } from '../../data/notifications.ts';
import { Signal } from '../../engine/signal.ts';
import { TP } from '../../engine/touch.ts';
import { cm, emIns, gd, tipsManager } from '../../globals.ts';
import { image, skin } from '../../kit/skin.ts';
import { skinned } from '../../kit/skinned.ts';
import { loopEffect } from '../../ui/loopEffect.ts';
import { UIBase } from '../../ui/UIBase.ts';
import { DateUtil } from '../../utils/DateUtil.ts';
import { Html } from '../../utils/Html.ts';
import { type Buff, buffsOf } from './ownBuffs.ts';

/** What a buff of luck does, in its row. */
const LUCK = 1045;
const TEXT_TIP = 5;
const FROM_SCREEN = 4;
const SIZE = 28;
const RING = 60;

const LuckBuffSkin = skin(
  { width: SIZE, height: SIZE },
  {
    bg: image('tip-plate', { width: SIZE, height: SIZE, grid: 8, touchEnabled: true, cursor: 'pointer' }),
    img_luck: image('skill/clover', { x: 3, y: 3, width: SIZE - 6, height: SIZE - 6 }),
  },
);
export class LuckBuffView extends skinned(UIBase, LuckBuffSkin) {
  /** It has come or gone. */
  readonly changed = new Signal();

  private get luck(): Buff | undefined {
    const { fighterObject } = emIns.firstPlayer ?? {};
    const at = Object.values(fighterObject?.arpgBuffList ?? {}).findIndex(({ buffId }) => cm.buff[buffId]?.buffeffect === LUCK);
    return buffsOf(fighterObject)[at];
  }
  protected override myCreated(): void {
    loopEffect(this, 'act_effect', true, (SIZE - RING) / 2, (SIZE - RING) / 2);
    this.bg.on(TP, ({ global }) => {
      const { luck } = this;
      if (!luck) return;
      const left = DateUtil.getLeftTimeStr3(Math.max(0, (luck.endTime ?? 0) - DateUtil.serverNow() / 1000));
      tipsManager.showTips(TEXT_TIP, `${Html.str(luck.name, 'heading')}<br>${luck.text}<br>剩余${left}`, FROM_SCREEN, global.x, global.y);
    });
  }
  protected override refr(): void {
    this.bindSubject(gd.arpgInst);
    this.checkLuckShow();
  }
  override update(id: Note): void {
    if (id === 'buffCame' || id === 'buffWent' || id === 'mapReady') this.checkLuckShow();
  }
  private checkLuckShow(): void {
    const shows = !!this.luck;
    if (shows === this.visible) return;
    this.visible = shows;
    this.changed.emit();
    gd.player.sendNotif('luckView', shows);
  }
}
