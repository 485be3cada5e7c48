// What the chat windows of both layouts share: writing, and what the page panel puts into what is written.
import { Channel } from '../../data/ChatData.ts';
import type { TextInput } from '../../engine/input.ts';
import { TP } from '../../engine/touch.ts';
import { clock, emIns, gd, mStage, ncm, net, platformManager, uim } from '../../globals.ts';
import type { Button } from '../../kit/button.ts';
import { Long } from '../../net/Long.ts';
import { Capability } from '../../shell/Capability.ts';
import { Awaited } from '../../ui/Awaited.ts';
import { UIBase } from '../../ui/UIBase.ts';
import { UIType } from '../../ui/uiTypes.ts';
import { ChatMessageParser } from '../../utils/ChatMessageParser.ts';
import { CommonUtils } from '../../utils/CommonUtils.ts';
import { type ChatPagePanel, Page } from './pages.ts';

export const MOST_LETTERS = 60;
/** What the player can get back by the history button. */
const MOST_HISTORY = 20;

/** What is said to other servers costs one. */
const HORN = 403;
export function useHorn(): void {
  if (gd.bag.getCount(HORN) > 0) uim.show(UIType.horn);
  else CommonUtils.quickGetItem(HORN);
}

export abstract class ChatWindow extends UIBase {
  declare readonly txt_input: TextInput;
  declare readonly btn_send: Button;
  declare readonly btn_history: Button;
  declare readonly btn_at: Button;
  declare readonly btn_emoji: Button;
  declare readonly btn_bag: Button;
  declare readonly btn_pos: Button;
  /** The channel written to. */
  protected curSendType: number = Channel.world;
  /** The player has scrolled up to read. */
  protected isLookingMsg = false;
  private historyIndex = 0;
  private lastSaid = '';
  /** A line that the server refuses comes back, unless the next one is begun. */
  private readonly answer = new Awaited(this, () => {
    if (!this.txt_input.text) this.write(this.lastSaid);
  });
  private sendMsgTimer = 0;

  protected override myCreated(): void {
    super.myCreated();
    this.txt_input.limit = MOST_LETTERS;
    this.btn_send.on(TP, () => this.sendMsg());
    this.btn_history.on(TP, () => this.getBackHistoryTxt());
    this.btn_at.on(TP, () => this.pages.showOrHideGrpPage(Page.at));
    this.btn_emoji.on(TP, () => this.pages.showOrHideGrpPage(Page.emoji));
    this.btn_bag.on(TP, () => this.pages.showOrHideGrpPage(Page.bag));
    this.btn_pos.on(TP, () => this.onShowPos());
    this.owns(mStage.on('keydown', ({ key }) => key === 'Enter' && this.enter()));
    this.owns(() => this.foldPages());
    this.initHistoryIndex();
  }
  /** What was written goes out, and the keys belong to the game again. */
  protected enter(): void {
    if (!this.txt_input.focused) return;
    if (this.txt_input.text.trim()) this.sendMsg();
    this.txt_input.blur();
  }
  private get pages(): ChatPagePanel {
    return (uim.getUI(UIType.chatPages) ?? uim.show(UIType.chatPages)) as unknown as ChatPagePanel;
  }
  protected foldPages(): void {
    const panel = uim.getUI(UIType.chatPages) as unknown as ChatPagePanel | undefined;
    if (panel?.grpPageIsShow) panel.showOrHideGrpPage(panel.page);
  }

  /** Whether it went out. */
  doSend(text: string, lids: readonly Long[] = [], slots: readonly number[] = []): boolean {
    const { talkToId } = gd.chat;
    const isPrivate = this.curSendType === Channel.private;
    if (!gd.chat.maySpeak()) return false;
    if (isPrivate && talkToId.isZero()) ncm.err('请先选择私聊对象');
    else if (this.curSendType === Channel.guild && !gd.union.haveUnion) ncm.err('您还没有加入行会');
    else if (this.curSendType === Channel.team && !Object.keys(gd.group.teamMember).length) ncm.err('您还没有加入队伍');
    else {
      const channel = this.curSendType || Channel.world;
      net.ChatModel.ins().say(isPrivate ? talkToId : Long.Zero, channel, text, [...lids], [...slots]);
      gd.chat.lastSendMsgChannel = channel;
      return true;
    }
    return false;
  }
  protected sendMsg(): void {
    const text = this.txt_input.text.trim();
    if (!text) {
      ncm.err('请输入聊天内容');
      return;
    }
    platformManager.msgCheck(text, () => {
      if (this.destroyed || !this.doSend(text)) return;
      const { chat } = gd;
      chat.sendMsgHistory = [...chat.sendMsgHistory.filter((old) => old !== text), text].slice(-MOST_HISTORY);
      this.initHistoryIndex();
      this.write('');
      this.lastSaid = text;
      this.answer.begin();
    });
  }
  protected write(text: string): void {
    this.txt_input.text = text;
  }
  /** One of several phrases, joined by "|", to be said. */
  protected offer(phrases: string): void {
    const all = phrases.split('|');
    this.write(all[Math.floor(Math.random() * all.length)] ?? '');
  }
  /** Adds to what is being written. With a keyboard one writes on. */
  addText(text: string): void {
    const written = this.txt_input.text + text;
    if ([...written].length > MOST_LETTERS) ncm.err('字符已达上限！');
    else this.write(written);
    if (!Capability.mobileUI) this.txt_input.focus();
  }
  setInputTxt(code: string): void {
    this.addText(`#${code}`);
  }
  onShowPos(): void {
    const here = emIns.firstPlayer?.gameObject;
    const map = gd.map.config;
    if (here && map) this.addText(ChatMessageParser.place(map.name, here.gridX, here.gridY));
  }
  /** Each tap goes one text further back, and after the oldest begins anew. */
  private getBackHistoryTxt(): void {
    const { sendMsgHistory: past } = gd.chat;
    if (!past.length) {
      ncm.err('还没有发送过消息');
      return;
    }
    this.historyIndex = (this.historyIndex || past.length) - 1;
    this.write(past[this.historyIndex] ?? '');
  }
  private initHistoryIndex(): void {
    this.historyIndex = gd.chat.sendMsgHistory.length;
  }

  /** The button counts down until the next message may go out. */
  protected checkSendMsgCD(): void {
    const left = gd.chat.secondsToWait;
    // She has spoken.
    if (left > 0) this.answer.end();
    this.btn_send.label = left > 0 ? String(left) : '发送';
    this.btn_send.enabled = left <= 0;
    if (left > 0) this.sendMsgTimer ||= this.every(1000, () => this.checkSendMsgCD());
    else {
      clock.clear(this.sendMsgTimer);
      this.sendMsgTimer = 0;
    }
  }
}
