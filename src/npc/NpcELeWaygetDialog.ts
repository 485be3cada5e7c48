// The same, with how often the player can still own what the bosses of its play drop.
import { BossData } from '../data/BossData.ts';
import type { Note } from '../data/notifications.ts';
import { gd, net } from '../globals.ts';
import { Html } from '../utils/Html.ts';
import { Logic } from '../utils/Logic.ts';
import { NpcDeliverAndWaygetDialog } from './NpcDeliverAndWaygetDialog.ts';
import type { Said } from './NpcTalk.ts';

const PLAY = 15;

export class NpcELeWaygetDialog extends NpcDeliverAndWaygetDialog {
  protected override refr(): void {
    this.bindSubject(gd.boss);
    net.PlayModel.ins().askPlays(PLAY);
    super.refr();
  }
  override update(id: Note): void {
    if (id === 'playBosses') this.greet();
  }
  protected override say(said: Said): void {
    super.say({ ...said, text: `${said.text ?? ''}${this.count()}` });
  }
  private count(): string {
    const [entry] = gd.boss.getBossListByType1(PLAY, BossData.Play_Arpg);
    if (!entry) return '';
    const { ownerDropCount: left = 0, totalOwnerDropCount: all = 0 } = entry;
    const number = Html.met(left);
    return `<br>${Html.str('剩余次数:', Logic.getCol(47))}${number}${Html.str(`/${all}`, Logic.getCol(50))}`;
  }
}
