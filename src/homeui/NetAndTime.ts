// How good the connection is, and the time of day.
import type { Note } from '../data/notifications.ts';
import { ports } from '../engine/ports.ts';
import { gd, secondTimerUtil } from '../globals.ts';
import { image, label, skin } from '../kit/skin.ts';
import { skinned } from '../kit/skinned.ts';
import { UIBase } from '../ui/UIBase.ts';
import { place } from './places.ts';

const MOST = 999;
/** The text styles of good, middling and bad. */
const STYLES = [
  [100, 79],
  [200, 90],
  [Number.POSITIVE_INFINITY, 82],
] as const;
export const styleOfLatency = (ms: number): number => STYLES.find(([below]) => ms < below)?.[1] ?? 82;
/** " 9:05", and which quarter of the day it is. */
export const timeOf = (at: Date): { text: string; quarter: number } => ({
  text: ` ${at.getHours()}:${String(at.getMinutes()).padStart(2, '0')}`,
  quarter: Math.floor(at.getHours() / 6),
});

const SIZE = { width: 126, height: 18 };
const NetAndTimeSkin = skin(SIZE, {
  bg: image('glass', { ...SIZE, grid: 8 }),
  img_net: image('wifi', { x: 4, y: 1, width: 16, height: 16 }),
  txt_ms: label('', { x: 23, size: 13, lineHeight: SIZE.height }),
  img_time: image('', { x: 69, y: 1, width: 16, height: 16 }),
  txt_time: label('', { x: 84, size: 13, lineHeight: SIZE.height }),
});

export class NetAndTime extends skinned(UIBase, NetAndTimeSkin) {
  private updateTimeTimer = 0;

  protected override myCreated(): void {
    this.updateTimeTimer = secondTimerUtil.addSecondTask(() => this.updateTime());
    this.owns(() => secondTimerUtil.removeTask(this.updateTimeTimer));
  }
  protected override refr(): void {
    this.bindSubject(gd.serv);
    this.updateNetWorkMs();
    this.updateTime();
  }
  override update(id: Note): void {
    if (id === 'latency') this.updateNetWorkMs();
  }
  private updateNetWorkMs(): void {
    gd.serv.latency = Math.min(MOST, gd.serv.latency);
    this.img_net.source = ports.onWifi() ? 'wifi' : 'unwifi';
    this.txt_ms.text = `${gd.serv.latency}ms`;
    this.txt_ms.style = styleOfLatency(gd.serv.latency);
  }
  private updateTime(): void {
    const { text, quarter } = timeOf(new Date());
    if (text === this.txt_time.text) return;
    this.txt_time.text = text;
    this.img_time.source = `y_h5h_t_${quarter}`;
  }
  override onResize(): void {
    this.position.copyFrom(place('clock'));
  }
}
