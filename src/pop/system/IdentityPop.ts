// Who plays: asked for the protection of minors. What is typed goes to the server and nowhere else.
import type { Note } from '../../data/notifications.ts';
import { TP } from '../../engine/touch.ts';
import { gd, ncm, net, uim } from '../../globals.ts';
import { button, input, label } from '../../kit/skin.ts';
import { skinned } from '../../kit/skinned.ts';
import { PopUpBase } from '../../ui/PopUpBase.ts';
import { popSkin } from '../../ui/popSkin.ts';
import { UIType } from '../../ui/uiTypes.ts';

const IdentityPopSkin = popSkin(
  { title: '实名认证', width: 460, height: 320 },
  {
    txt_why: label('根据国家关于防止未成年人沉迷网络游戏的规定，请填写您的真实身份信息。', {
      x: 32,
      y: 60,
      width: 396,
      lineHeight: 24,
      size: 15,
    }),
    txt_name: label('姓　　名', { x: 32, y: 132 }),
    input_name: input({ x: 116, y: 124, width: 300, height: 38, limit: 20, prompt: '请输入真实姓名' }),
    txt_number: label('身份证号', { x: 32, y: 184 }),
    input_number: input({ x: 116, y: 176, width: 300, height: 38, limit: 18, prompt: '请输入18位身份证号' }),
    btn_submit: button('提 交', { x: 160, y: 248, width: 140 }),
  },
);
/** As `UIType.identity` the server opens it: then it can be closed only when that says so. */
export class IdentityPop extends skinned(PopUpBase, IdentityPopSkin) {
  /**
   * The window is modal in both of its uses, demanded or opened by the player.
   */
  protected override modal = true;

  protected override myCreated(): void {
    super.myCreated();
    this.btn_submit.on(TP, () => this.submit());
  }
  protected override refr(): void {
    // Without this binding the notification that ends the window would not reach update.
    this.bindSubject(gd.fcm);
    // Missing data counts as not closable, which matters only when the window is demanded.
    const { canClose = false } = (this.opd.data ?? {}) as { canClose?: boolean };
    const isDemanded = this.uiType === UIType.identity;
    this.btn_close.visible = !isDemanded || canClose;
    // The demanded window replaces the voluntary one, so that the player is not asked twice at the
    // same time.
    if (isDemanded) uim.hide(UIType.realName);
  }
  override update(id: Note, state?: unknown): void {
    // Other notes, and a falsy state, leave the window open with what was typed, so the player can
    // correct it.
    if (id !== 'identityBound' || !state) return;
    ncm.show('认证成功');
    this.closeUI();
  }
  private submit(): void {
    const name = this.input_name.text.trim();
    // A small x at the end is raised first, because the pattern accepts only the capital. The
    // pattern checks the form alone, 17 digits and then a digit or X; neither the date in it nor
    // the check digit is computed here.
    const number = this.input_number.text.trim().toUpperCase();
    if (!name) ncm.err('请输入真实姓名');
    else if (!/^\d{17}[\dX]$/.test(number)) ncm.err('请输入正确的身份证号');
    else net.FcmModel.ins().identify(name, number);
  }
}
