// While an experience buff runs: what it brings flies from here to the line of experience.
import type { Note } from '../data/notifications.ts';
import { gd } from '../globals.ts';
import { group, label, partOf, skin } from '../kit/skin.ts';
import { skinned } from '../kit/skinned.ts';
import { UIBase } from '../ui/UIBase.ts';
import { ExpFlight } from './ExpFlight.ts';
import type { HomeUIDownBase } from './HomeUIDownBase.ts';
import { openPiece } from './layout.ts';
import { place } from './places.ts';

const SIZE = { width: 52, height: 18 };
/** From the place of the flying picture to its middle. */
const MIDDLE = 98;
const H5ExpChangeSkin = skin(SIZE, {
  txt_buff: label('经验加成', { ...SIZE, align: 'center', valign: 'middle', size: 12, color: 'good' }),
  source: group({ x: SIZE.width / 2 - MIDDLE, y: SIZE.height / 2 - MIDDLE }, { expGro: partOf(ExpFlight)() }),
});
export class H5ExpChangeBuffView extends skinned(UIBase, H5ExpChangeSkin) {
  static readonly traits = { besideScene: true } as const;
  protected override refr(): void {
    this.bindSubject(gd.funcopen, gd.spiritPet, gd.player);
    this.updateExpBuff();
  }
  override update(id: Note): void {
    if (id === 'experienceBuff') this.updateExpBuff();
    if (id === 'nextExperience') this.playerGetExpBuff();
  }
  private updateExpBuff(): void {
    this.txt_buff.visible = gd.player.isExpBuff;
  }
  private playerGetExpBuff(): void {
    const { expGro } = this;
    const bar = openPiece<HomeUIDownBase>('bottomBar');
    if (!bar) return;
    const { x, y } = this.source.toLocal(bar.grp_b1.toGlobal({ x: 0, y: 0 }));
    const to = { x: x - 92, y: y - 106 };
    expGro.fly({ x: 0, y: 0 }, to, { x: -42, y: -55 }, { x: 32, y: 56 });
  }
  override onResize(): void {
    this.position.copyFrom(place('experienceBuff'));
  }
}
