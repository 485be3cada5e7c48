// Locks the hero's attack on the player's target, or lets it choose again.
import type { Note } from '../data/notifications.ts';
import { TP } from '../engine/touch.ts';
import { emIns, gd, net } from '../globals.ts';
import { partOf, skin } from '../kit/skin.ts';
import { skinned } from '../kit/skinned.ts';
import { Long } from '../net/Long.ts';
import { loopEffect } from '../ui/loopEffect.ts';
import { UIBase } from '../ui/UIBase.ts';
import { RoundButton } from './line/RoundButton.ts';
import { place } from './places.ts';

const SIZE = 44;
const LockDestinationSkin = skin(
  { width: SIZE, height: SIZE },
  { btn_lock: partOf(RoundButton)({ width: SIZE, height: SIZE, up: 'bt_wsd', text: '锁定' }) },
);

export class LockDestinationCtrl extends skinned(UIBase, LockDestinationSkin) {
  /** The hero is held to the player's current target. */
  isLock = false;

  protected override myCreated(): void {
    this.btn_lock.on(TP, () => this.onClick());
  }
  protected override refr(): void {
    this.bindSubject(gd.player, gd.hero);
    this.showInfo();
  }
  override update(id: Note): void {
    if (id === 'heroTarget') this.showInfo();
  }
  private showInfo(): void {
    const target = emIns.firstPlayer?._entityTargetId;
    this.isLock = !!target && gd.hero.heroAtkTargetId?.toString() === target;
    this.btn_lock.up = this.isLock ? 'bt_ysd' : 'bt_wsd';
    this.btn_lock.text = this.isLock ? '解锁' : '锁定';
    loopEffect(this, 'ysdEff', this.isLock, -10, -10);
  }
  /** The picture changes when the server has agreed. */
  private onClick(): void {
    const target = emIns.getEntity(emIns.firstPlayer?._entityTargetId ?? '');
    if (target) net.HeroModel.ins().setTarget(this.isLock ? Long.Zero : (target.gameObject.id as Long));
  }
  override onResize(): void {
    this.position.copyFrom(place('lock'));
  }
}
