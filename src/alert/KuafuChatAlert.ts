// A message to all servers, for the price of a horn.
import { ChatEmojiItemRender, offeredEmojis } from '../controls/ChatEmojiItemRender.ts';
import { Channel } from '../data/ChatData.ts';
import { TP } from '../engine/touch.ts';
import { gd, mStage, ncm, net, platformManager } from '../globals.ts';
import { button, group, image, input, label, list, scroller } from '../kit/skin.ts';
import { skinned } from '../kit/skinned.ts';
import { Long } from '../net/Long.ts';
import { PopUpBase } from '../ui/PopUpBase.ts';
import { popSkin } from '../ui/popSkin.ts';

/** With so many characters no emoji is added; one takes four. */
const FULL = 35;
const EMOJI = 4;

const KuafuChatAlertSkin = popSkin(
  { title: '跨服喊话', width: 480, height: 232 },
  {
    txt_input: input({ x: 32, y: 68, width: 368, height: 72, multiline: true, limit: FULL - 1 + EMOJI, prompt: '请输入要对所有人说的话' }),
    btn_emoji: button('', { x: 408, y: 82, width: 44, height: 44, up: 'y_c_e_000' }),
    txt_cost: label('每次消耗一个跨服喇叭', { x: 32, y: 150, size: 14, color: 'quiet' }),
    btn_enter: button('发 送', { x: 180, y: 178 }),
    emojiGroup: group(
      { x: 32, y: 236, visible: false, touchEnabled: true, width: 416, height: 188 },
      {
        bg_emoji: image('panel', { width: 416, height: 188, grid: 48 }),
        scro_emoji: scroller({ x: 12, y: 12, width: 396, height: 164 }, { list_emoji: list(ChatEmojiItemRender, { columns: 9 }) }),
      },
    ),
  },
);
export class KuafuChatAlert extends skinned(PopUpBase, KuafuChatAlertSkin) {
  protected override modal = true;

  protected override myCreated(): void {
    super.myCreated();
    this.btn_emoji.on(TP, () => {
      this.emojiGroup.visible = !this.emojiGroup.visible;
      if (!this.list_emoji.items.length) this.list_emoji.items = offeredEmojis();
    });
    this.list_emoji.itemTap.on(({ emojiName }) => this.add(emojiName));
    this.btn_enter.on(TP, () => this.send());
    this.owns(mStage.on('keydown', ({ key }) => key === 'Enter' && this.send()));
  }
  private add(emojiName: string): void {
    this.emojiGroup.visible = false;
    const { txt_input } = this;
    if ([...txt_input.text].length >= FULL) ncm.err('字符已达上限！');
    else txt_input.text += `#${emojiName}`;
  }
  private send(): void {
    const text = this.txt_input.text.trim();
    if (!text) {
      ncm.err('请输入聊天内容');
      return;
    }
    if (!gd.chat.maySpeak()) return;
    platformManager.msgCheck(text, () => {
      if (this.destroyed) return;
      net.ChatModel.ins().say(Long.Zero, Channel.crossServer, text, [], []);
      this.closeUI();
    });
  }
}
