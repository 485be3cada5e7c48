// The code with which the player's friends come into the game.
import type { Note } from '../../data/notifications.ts';
import { TP } from '../../engine/touch.ts';
import { gd } from '../../globals.ts';
import { button, image, label } from '../../kit/skin.ts';
import { skinned } from '../../kit/skinned.ts';
import { copyText } from '../../ui/copyText.ts';
import { PopUpBase } from '../../ui/PopUpBase.ts';
import { popSkin } from '../../ui/popSkin.ts';

const InviteCodePopSkin = popSkin(
  { title: '邀请码', width: 400, height: 240 },
  {
    txt_desc: label('好友创建角色时填写，一起闯荡江湖', { y: 64, width: 400, align: 'center', size: 14, color: 'quiet' }),
    bg: image('cell', { x: 60, y: 96, width: 280, height: 56, grid: 8 }),
    txt_jhm: label('', { x: 60, y: 96, width: 280, height: 56, align: 'center', valign: 'middle', size: 24, color: 'golden' }),
    btn_copy: button('复 制', { x: 130, y: 178, width: 140, height: 40 }),
  },
);
export class InviteCodePop extends skinned(PopUpBase, InviteCodePopSkin) {
  protected override myCreated(): void {
    super.myCreated();
    this.btn_copy.on(TP, () => void copyText(gd.fuli.inviteCode));
  }
  protected override refr(): void {
    super.refr();
    this.bindSubject(gd.fuli);
    this.draw();
  }
  override update(id: Note): void {
    if (id === 'ownCode') this.draw();
  }
  private draw(): void {
    this.txt_jhm.text = gd.fuli.inviteCode;
    this.btn_copy.visible = !!gd.fuli.inviteCode;
  }
}
