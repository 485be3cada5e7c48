// The code that locks the bag: the first one is set, a later one takes its place.
import type { Note } from '../../data/notifications.ts';
import type { TextInput } from '../../engine/input.ts';
import { TP } from '../../engine/touch.ts';
import { gd, ncm, net, uim } from '../../globals.ts';
import { button, group, image, input, label, skin } from '../../kit/skin.ts';
import { skinned } from '../../kit/skinned.ts';
import { PopUpBase } from '../../ui/PopUpBase.ts';
import { popSkin } from '../../ui/popSkin.ts';
import { UIBase } from '../../ui/UIBase.ts';
import { UIData } from '../../ui/UIData.ts';
import { UIType } from '../../ui/uiTypes.ts';

/**
 * The settings window takes this number to open on the page with the code; SecondaryPop passes it
 * when no code exists yet.
 */
export const CODE_TAB = 5;
/**
 * The anchors make the whole text count: 123 is too short, 123456789 too long, and 1234a fails on
 * the letter.
 */
const DIGITS = /^\d{4,8}$/;

/**
 * The limit of 8 equals the upper bound in DIGITS, so the two have to change together.
 */
const code = { x: 150, width: 240, height: 38, limit: 8, masked: true, keys: 'numeric' } as const;
const head = { size: 18, bold: true, color: 'heading' } as const;
const SecondaryCodeSkin = skin(
  { width: 848, height: 460 },
  {
    head: label('背包安全锁', { x: 24, y: 8, ...head }),
    txt_about: label('上锁后，背包中的物品不能熔炼、丢弃和交易。密码为4到8位数字，请牢记。', { x: 24, y: 44, color: 'quiet' }),
    grp_set: group(
      { x: 24, y: 92 },
      {
        txt_0: label('设置密码', { y: 10 }),
        textinput0: input({ ...code, y: 0 }),
        txt_1: label('再次输入', { y: 62 }),
        textinput1: input({ ...code, y: 52 }),
        btn_set: button('设 置', { main: true, x: 150, y: 112 }),
      },
    ),
    grp_change: group(
      { x: 24, y: 92, visible: false },
      {
        txt_2: label('原密码', { y: 10 }),
        textinput2: input({ ...code, y: 0 }),
        txt_3: label('新密码', { y: 62 }),
        textinput3: input({ ...code, y: 52 }),
        txt_4: label('再次输入', { y: 114 }),
        textinput4: input({ ...code, y: 104 }),
        btn_change: button('修 改', { x: 150, y: 164 }),
        btn_lock: button('', { x: 280, y: 164 }),
      },
    ),
  },
);
/** What is wrong with a new code, or nothing. */
function fault(first: TextInput, second: TextInput): string {
  // The form is checked before the match, so two different codes that are too short are reported
  // as too short. The second needs no check of its own, since it must equal the first.
  if (!DIGITS.test(first.text)) return '密码须为4到8位数字';
  return first.text === second.text ? '' : '两次输入的密码不一致';
}

/**
 * Setting and changing are two groups in the same place, and draw() shows one of them depending on
 * whether a code exists. The handlers only send requests; the page changes when the bagLock
 * notification comes.
 */
export class SecondaryCode extends skinned(UIBase, SecondaryCodeSkin) {
  protected override myCreated(): void {
    this.btn_set.on(TP, () => {
      const wrong = fault(this.textinput0, this.textinput1);
      if (wrong) ncm.err(wrong);
      else net.SecondaryCodeModel.ins().setCode(this.textinput0.text);
    });
    this.btn_change.on(TP, () => {
      // Only the new code and its repetition are checked here. The old one is sent along as typed,
      // and whether it is right is not decided on this page.
      const wrong = fault(this.textinput3, this.textinput4);
      if (wrong) ncm.err(wrong);
      else net.SecondaryCodeModel.ins().changeCode(this.textinput2.text, this.textinput3.text);
    });
    // Locking is left to the small window, which asks for the code when the bag is locked.
    this.btn_lock.on(TP, () => uim.show(UIType.bagLock));
  }
  protected override refr(): void {
    this.bindSubject(gd.secondaryCode);
    this.draw();
  }
  override update(id: Note): void {
    // Other notifications must not redraw, because draw() would wipe what the player is typing.
    if (id === 'bagLock') this.draw();
  }
  private draw(): void {
    const { isSet, state } = gd.secondaryCode;
    this.grp_set.visible = !isSet;
    this.grp_change.visible = !!isSet;
    this.btn_lock.label = state ? '解 锁' : '上 锁';
    // Emptied on each draw, so that no code stays in a field after it was accepted or when the
    // page is shown again.
    for (const one of [this.textinput0, this.textinput1, this.textinput2, this.textinput3, this.textinput4]) one.text = '';
  }
}

const SecondaryPopSkin = popSkin(
  { title: '安全锁', width: 400, height: 240 },
  {
    img_lock: image('', { x: 170, y: 60, width: 60, height: 60 }),
    txt_state: label('', { x: 20, y: 124, width: 360, align: 'center' }),
    input_code: input({ x: 80, y: 128, width: 240, height: 36, limit: 8, masked: true, keys: 'numeric', prompt: '请输入密码' }),
    btn_do: button('', { main: true, x: 140, y: 184 }),
  },
);
/** Locks and unlocks the bag. */
export class SecondaryPop extends skinned(PopUpBase, SecondaryPopSkin) {
  protected override myCreated(): void {
    super.myCreated();
    this.btn_do.on(TP, () => this.act());
  }
  protected override refr(): void {
    this.bindSubject(gd.secondaryCode);
    this.draw();
  }
  override update(id: Note): void {
    if (id === 'bagLock') this.draw();
  }
  private act(): void {
    // Three cases in this order: without a code the player is led to the page that sets one, a
    // locked bag is unlocked with the typed code, and an open one is locked without asking for it.
    const { isSet, state } = gd.secondaryCode;
    if (!isSet) {
      // Closed before the settings open, so this window does not stay over them.
      this.closeUI();
      uim.show(UIType.settings, new UIData(undefined, CODE_TAB));
    } else if (state) net.SecondaryCodeModel.ins().unlock(this.input_code.text);
    else net.SecondaryCodeModel.ins().lock();
  }
  private draw(): void {
    const { isSet, state } = gd.secondaryCode;
    // Locked takes both values at 1. With isSet 1 and state 0 the window says that the bag is open
    // and offers to lock it; with isSet 0 it offers the way to the settings.
    const locked = isSet === 1 && state === 1;
    this.img_lock.source = locked ? 'set_suo1' : 'set_suo';
    this.txt_state.text = isSet ? '背包未上锁' : '还没有设置安全锁密码';
    // The text and the input field overlap, at y 124 and 128, so exactly one of them is visible.
    this.txt_state.visible = !locked;
    this.input_code.visible = locked;
    this.input_code.text = '';
    this.btn_do.label = isSet ? (locked ? '解 锁' : '上 锁') : '前往设置';
  }
}
