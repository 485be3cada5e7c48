// The chat window of the touch layout, which slides in from the left over the game.
import { Channel, type ChatMessage } from '../../data/ChatData.ts';
import type { Note } from '../../data/notifications.ts';
import { assign } from '../../engine/assign.ts';
import { ease } from '../../engine/ease.ts';
import { TP } from '../../engine/touch.ts';
import { clock, gd, mStage, ncm, net } from '../../globals.ts';
import { skinned } from '../../kit/skinned.ts';
import { Long } from '../../net/Long.ts';
import { fresh } from '../../utils/fresh.ts';
import { Logic } from '../../utils/Logic.ts';
import { ChatWindow, useHorn } from './ChatWindow.ts';
import { H5ChatmaxCtrlSkin } from './H5ChatmaxCtrl.skin.ts';
import { NATION_WAR } from './nationWar.ts';

/** Where it waits outside of the stage. */
const INITX = -480;
const INK = 57;
const INPUT_WIDTH = 278;
const INPUT_X = 72;
/** The first argument says what the others are. */
const Opens = { phrase: 1, partner: 2, channel: 3 } as const;

/** What was written and not sent; it waits until the window opens again. */
const draft = fresh(() => ({ lastMsg: '' }));

export class H5ChatmaxCtrl extends skinned(ChatWindow, H5ChatmaxCtrlSkin) {
  private curShowType = -1;
  private drawing = false;

  protected override myCreated(): void {
    super.myCreated();
    this.occupation.change.on((channel) => this.onRadioSelected(channel));
    this.sendTypes.change.on((channel) => this.changeSelectSendType(channel));
    this.txt_input.change.on((text) => {
      draft.lastMsg = text;
    });
    this.btn_close.on(TP, () => this.changeShowOrHide(false));
    this.btn_sendChannel.on(TP, () => this.foldSendTypes(!this.sendTypes.visible));
    this.grp_newTips.on(TP, () => this.readOn());
    this.txt_private.on(TP, () => this.showTips());
    this.txt_kuafu.on(TP, useHorn);
    this.btn_close2.on(TP, () => this.hideTips());
    this.btn_search.on(TP, () => this.doPrivateChatRoleSearch());
    this.list_history.itemTap.on((partner) => gd.chat.storageFindPrivateChatRoleInfo(partner));
    this.txt_private.color = this.txt_kuafu.color = Logic.getCol(INK);
    this.scroller.scroll.on(() => {
      if (this.drawing) return;
      this.isLookingMsg = this.scroller.scrollV < this.scroller.maxV - 8;
      if (!this.isLookingMsg) this.grp_newTips.visible = false;
    });
    this.x = INITX;
  }

  protected override refr(): void {
    this.bindSubject(gd.chat);
    this.checkSendMsgCD();
    const nation = gd.map.config?.cls === NATION_WAR;
    this.radio_guojia.visible = this.send_guojia.visible = nation;
    this.occupation.arrange();
    this.sendTypes.arrange();
    this.txt_input.text = draft.lastMsg;
    this.select(this.openedWith(nation));
    this.updateNotice();
    this.changeShowOrHide(true);
  }
  /** The channel to show; a phrase or a partner comes with it. */
  private openedWith(nation: boolean): number {
    const [kind, first, second] = this.opd.args;
    if (kind === Opens.phrase) {
      this.offer(String(second ?? ''));
      return Number(first);
    }
    if (kind === Opens.partner && first instanceof Long) {
      assign(gd.chat, { talkToId: first, talkToName: String(second ?? '') });
      return Channel.private;
    }
    if (kind === Opens.channel) return Number(first);
    if (nation) return Channel.nation;
    return gd.chat.lastEnterChannel === Channel.nation ? Channel.world : gd.chat.lastEnterChannel;
  }
  private select(channel: number): void {
    this.occupation.selectedValue = channel;
    this.onRadioSelected(channel);
  }
  override update(id: Note, payload?: unknown): void {
    if (id === 'chatMessage') this.arrived(payload as ChatMessage);
    else if (id === 'privatePartner') {
      this.txt_input2.text = '';
      this.hideTips();
      this.updatePrivateChatInfo();
    } else if (id === 'privatePartners') this.list_history.items = gd.chat.privateChatHistoryRoleValues;
    else if (id === 'ownMessage') this.isLookingMsg = false;
    else if (id === 'privateWaiting') this.updateNotice();
    else if (id === 'messagesRemoved') this.redraw();
    else if (id === 'nextMessageTime') this.checkSendMsgCD();
  }
  private updateNotice(): void {
    this.updateHint(this.radio_private, gd.chat.noticeSiliao);
  }

  // Reading

  private onRadioSelected(channel: number): void {
    this.scroller.stop();
    if (channel !== this.curShowType) {
      this.curShowType = gd.chat.lastEnterChannel = channel;
      this.readOn();
    }
    this.changeSelectSendType(channel === Channel.system ? Channel.world : channel);
  }
  private arrived(message: ChatMessage): void {
    if (!gd.chat.chatMsgDic[this.curShowType]?.includes(message)) return;
    if (this.isLookingMsg) this.grp_newTips.visible = true;
    else this.redraw();
  }
  private readOn(): void {
    this.isLookingMsg = false;
    this.grp_newTips.visible = false;
    this.redraw();
  }
  /** Once a frame, however many messages come. */
  private redraw(): void {
    if (this.drawing) return;
    this.drawing = true;
    this.after(0, () => {
      this.updateMsg(this.curShowType);
      this.drawing = false;
    });
  }
  private updateMsg(channel: number): void {
    const lines = gd.chat.chatMsgDic[channel] ?? [];
    const { scrollV, maxV } = this.scroller_sys;
    const split = channel === Channel.all;
    const fromSystem = ({ type }: ChatMessage) => split && type === Channel.system;
    this.scroller_sys.visible = this.line_sys.visible = split;
    this.list_sys.items = lines.filter(fromSystem);
    this.list_msg.items = lines.filter((line) => !fromSystem(line));
    this.placeLists();
    // Whoever reads on above isn't torn away.
    if (scrollV > maxV - 8) this.scroller_sys.scrollV = this.scroller_sys.maxV;
    if (!this.isLookingMsg) this.scroller.scrollV = this.scroller.maxV;
  }

  // Writing

  protected override write(text: string): void {
    super.write(text);
    draft.lastMsg = text;
  }
  private foldSendTypes(open: boolean): void {
    this.sendTypes.visible = this.bg_sendTypes.visible = open;
  }
  private changeSelectSendType(channel: number): void {
    this.curSendType = channel || Channel.world;
    this.sendTypes.selectedValue = this.curSendType;
    this.btn_sendChannel.label = Logic.getType(this.curSendType);
    this.foldSendTypes(false);
    this.updatePrivateChatInfo();
  }
  /** Whom the text goes to, and the room that is left for it. */
  private updatePrivateChatInfo(): void {
    const { curSendType, txt_private, grp_input, txt_input } = this;
    const isPrivate = curSendType === Channel.private;
    if (isPrivate && gd.chat.noticeSiliao) {
      gd.chat.noticeSiliao = false;
      gd.chat.sendNotif('privateWaiting');
    }
    txt_private.visible = isPrivate;
    txt_private.text = isPrivate ? gd.chat.talkToName || '[选择玩家]' : '';
    const taken = isPrivate ? Math.ceil(txt_private.textWidth) + 4 : 0;
    grp_input.x = INPUT_X + taken;
    txt_input.width = INPUT_WIDTH - taken;
    grp_input.visible = this.btn_send.visible = curSendType !== Channel.crossServer;
    this.txt_kuafu.visible = curSendType === Channel.crossServer;
  }

  private showTips(): void {
    this.grp_tips.visible = true;
    this.list_history.items = gd.chat.privateChatHistoryRoleValues;
    net.ChatModel.ins().askPartners();
  }
  private hideTips(): void {
    this.grp_tips.visible = false;
  }
  private doPrivateChatRoleSearch(): void {
    const name = this.txt_input2.text.trim();
    if (name) net.ChatModel.ins().findPartner(name);
    else ncm.err('请输入玩家名字');
  }

  // Its place

  changeShowOrHide(show: boolean): void {
    clock.stopTweens(this);
    if (!show) this.foldPages();
    clock
      .tween<H5ChatmaxCtrl>(this)
      .to({ x: show ? this.shownX : INITX }, 200, ease.quadOut)
      .call(() => {
        if (!show) this.closeUI();
      });
  }
  private get shownX(): number {
    return Logic.isMiniGame() ? Logic.getMiniGameSafeAreaTop() : mStage.safeLeft;
  }
  override onResize(_width: number, stageHeight: number): void {
    this.height = stageHeight - 29;
    if (this.x > INITX) this.x = this.shownX;
    this.y = 0;
    this.bg.height = this.height;
    this.grp_write.y = this.height - 48;
    this.grp_tools.y = this.height - 86;
    this.grp_newTips.position.set(212, this.height - 122);
    this.sendTypes.y = this.grp_write.y - 8 * 36 - 12;
    assign(this.bg_sendTypes, { y: this.sendTypes.y - 8, height: 8 * 36 + 12 });
    this.grp_tips.y = Math.floor((stageHeight - 230) / 2);
    this.placeLists();
  }
  private placeLists(): void {
    const top = this.scroller_sys.visible ? 14 + gd.chat.sysHeight + 10 : 14;
    this.scroller_sys.height = gd.chat.sysHeight;
    this.line_sys.y = top - 6;
    assign(this.scroller, { y: top, height: this.height - 94 - top });
  }
}
