// The chat window of the desktop, at the lower left: a few lines, or as many as the screen has room for.
import { Channel, type ChatMessage } from '../../data/ChatData.ts';
import type { Note } from '../../data/notifications.ts';
import { assign } from '../../engine/assign.ts';
import { TextInput } from '../../engine/input.ts';
import { TP } from '../../engine/touch.ts';
import { gd, uim } from '../../globals.ts';
import { place } from '../../homeui/places.ts';
import { button, group, image, input, label, list, radio, radioGroup, scroller, skin } from '../../kit/skin.ts';
import { skinned } from '../../kit/skinned.ts';
import { Long } from '../../net/Long.ts';
import { ChatMessageParser } from '../../utils/ChatMessageParser.ts';
import { Logic } from '../../utils/Logic.ts';
import { ChatMsgRender } from './ChatMsgRender.ts';
import { ChatWindow, useHorn } from './ChatWindow.ts';
import { channelOfMap, NATION_WAR } from './nationWar.ts';

/** The line in which one writes. */
const ROW = 36;
/** What keeps the tall window from what stands above it. */
const AIR = 6;
const INPUT = { x: 63, width: 456 };
const TOOLS = 5 * 42 + 60;
/** Gains have no room on the screen beside the tall window: the last ones stand above its other lines. */
const OWN = { y: 6, height: 44, size: 14 };
/** Above it stands to whom, in private. */
const PARTNER = 20;
const INK = 57;
/** What the first argument says of the others: phrases for a channel, whom to talk to. */
const Opens = { phrase: 1, partner: 2 } as const;
/** Here nobody writes: what the system says, and what is shouted to other servers by a horn. */
const READ_ONLY: readonly number[] = [Channel.system, Channel.crossServer];

const tool = { width: 40, height: 30, up: 'subtab', down: 'subtab-on', size: 13 };
const choice = { width: 56, height: 26, size: 14 };
const ChatMaxSkin = skin(
  { width: 552, height: 120 },
  {
    bigBg: image('glass', { width: 552, grid: 8, touchEnabled: true }),
    txt_own: label('', { x: 8, width: 530, ...OWN }),
    line_own: image('com_line', { y: OWN.y + OWN.height, width: 552 }),
    scroller: scroller({ x: 8, y: 4, width: 540 }, { list_msg: list(ChatMsgRender, { virtual: false, empty: '还没有人说话' }) }),
    grp_newTips: button('有新消息', {
      x: 218,
      width: 120,
      height: 26,
      up: 'tip-plate',
      grid: 8,
      size: 14,
      color: 'heading',
      visible: false,
    }),
    grp_write: group(
      {},
      {
        btn_channel: button('', { x: 2, y: 2, width: 58, height: 30, size: 14 }),
        txt_private: label('', { x: INPUT.x + 8, y: -PARTNER, size: 14, visible: false }),
        txt_read: label('系统消息，仅供查看', { x: INPUT.x + 8, y: 8, size: 14, color: 'quiet', visible: false }),
        btn_horn: button('使用跨服喇叭', { x: INPUT.x, y: 2, width: 120, height: 30, size: 14, visible: false }),
        grp_input: group(
          { x: INPUT.x },
          {
            txt_input: input({ y: 2, width: INPUT.width - TOOLS, height: 30, size: 14, prompt: '按回车发送' }),
            grp_tools: group(
              { x: INPUT.width - TOOLS + 4, y: 2, columns: Number.POSITIVE_INFINITY, gap: 2 },
              {
                btn_emoji: button('表情', tool),
                btn_at: button('@', tool),
                btn_bag: button('物品', tool),
                btn_pos: button('位置', tool),
                btn_history: button('历史', tool),
                btn_send: button('发送', { main: true, width: 56, height: 30, size: 14 }),
              },
            ),
          },
        ),
        btn_chat: button('', { x: 520, y: 2, width: 30, height: 30, up: 'img_up' }),
      },
    ),
    bg_channels: image('card', { x: 0, width: 72, grid: 16, touchEnabled: true, visible: false }),
    occupation: radioGroup(
      { x: 8, columns: 1, visible: false },
      {
        radio_all: radio('综合', Channel.all, choice),
        radio_guojia: radio('国家', Channel.nation, choice),
        radio_world: radio('世界', Channel.world, choice),
        radio_union: radio('行会', Channel.guild, choice),
        radio_meng: radio('同盟', Channel.alliance, choice),
        radio_team: radio('队伍', Channel.team, choice),
        radio_near: radio('附近', Channel.near, choice),
        radio_private: radio('私聊', Channel.private, choice),
        radio_kuafu: radio('跨服', Channel.crossServer, choice),
        radio_system: radio('系统', Channel.system, choice),
      },
    ),
  },
);

export class ChatMaxCtrl extends skinned(ChatWindow, ChatMaxSkin) {
  private _curSelect = -1;

  protected override myCreated(): void {
    super.myCreated();
    this.btn_chat.on(TP, () => {
      gd.chat.chatHeighterBool = !gd.chat.chatHeighterBool;
      this.changeHeight();
    });
    this.btn_channel.on(TP, () => this.foldChannels(!this.occupation.visible));
    this.occupation.change.on((channel) => this.select(channel));
    // Also the one that is chosen already.
    for (const channel of this.occupation.children) channel.on(TP, () => this.foldChannels(false));
    this.btn_horn.on(TP, useHorn);
    this.grp_newTips.on(TP, () => this.readOn());
    this.scroller.scroll.on(() => this.onLookMsg());
    this.txt_private.color = Logic.getCol(INK);
  }
  protected override refr(): void {
    this.bindSubject(gd.chat, gd.arpgInst);
    this.checkSendMsgCD();
    const [kind, first, second] = this.opd.args;
    const shown = this._curSelect < 0 ? gd.chat.lastEnterChannel : this._curSelect;
    if (kind === Opens.partner && first instanceof Long) assign(gd.chat, { talkToId: first, talkToName: String(second ?? '') });
    this.select(kind === Opens.phrase ? Number(first) : kind === Opens.partner ? Channel.private : shown);
    if (kind === Opens.phrase && second) this.offer(String(second));
    this.changeHeight();
  }
  override update(id: Note, payload?: unknown): void {
    if (id === 'chatMessage') this.arrived(payload as ChatMessage);
    else if (id === 'privatePartner') this.select(Channel.private);
    else if (id === 'ownMessage') this.isLookingMsg = false;
    else if (id === 'messagesRemoved') this.draw();
    else if (id === 'nextMessageTime') this.checkSendMsgCD();
    else if (id === 'mapChanged') {
      const channel = channelOfMap(this._curSelect);
      if (channel !== undefined) this.select(channel);
    }
  }

  /** Without any line that is written in, Enter begins one here. */
  protected override enter(): void {
    if (TextInput.active) super.enter();
    else if (!uim.topmost?.bgRect) {
      if (!this.grp_input.visible) this.select(Channel.all);
      this.txt_input.focus();
    }
  }
  private select(channel: number): void {
    this._curSelect = this.occupation.selectedValue = gd.chat.lastEnterChannel = channel;
    this.curSendType = channel || Channel.world;
    this.btn_channel.label = Logic.getType(channel) || '综合';
    this.foldChannels(false);
    if (channel === Channel.private && gd.chat.noticeSiliao) {
      gd.chat.noticeSiliao = false;
      gd.chat.sendNotif('privateWaiting');
    }
    const reads = READ_ONLY.includes(channel);
    this.grp_input.visible = !reads;
    this.txt_read.visible = channel === Channel.system;
    this.btn_horn.visible = channel === Channel.crossServer;
    this.showPrivateChatInfo();
    this.readOn();
  }
  private arrived(message: ChatMessage): void {
    if (gd.chat.chatHeighterBool) this.showPrivateChatInfo();
    if (!gd.chat.chatMsgDic[this._curSelect]?.includes(message)) return;
    if (this.isLookingMsg) this.grp_newTips.visible = true;
    else this.draw();
  }
  private readOn(): void {
    this.isLookingMsg = this.grp_newTips.visible = false;
    this.draw();
  }
  private onLookMsg(): void {
    const { scrollV, maxV } = this.scroller;
    this.isLookingMsg = scrollV < maxV - 8;
    if (!this.isLookingMsg) this.grp_newTips.visible = false;
  }
  private draw(): void {
    const reads = this.isLookingMsg;
    this.list_msg.items = [...(gd.chat.chatMsgDic[this._curSelect] ?? [])];
    if (!reads) this.scroller.scrollV = this.scroller.maxV;
  }

  private showOwn(): void {
    const { own, chatHeighterBool } = gd.chat;
    this.txt_own.visible = this.line_own.visible = chatHeighterBool && own.length > 0 && this._curSelect !== Channel.system;
    this.txt_own.textFlow = own.flatMap((message, i) => [
      ...(i ? [{ text: '\n' }] : []),
      ...ChatMessageParser.brief(message, this.txt_own.width, OWN.size),
    ]);
  }
  private showPrivateChatInfo(): void {
    this.showOwn();
    const { talkToName } = gd.chat;
    const named = this.curSendType === Channel.private && !!talkToName;
    this.txt_private.visible = named;
    this.txt_private.text = named ? `对${talkToName}说:` : '';
    const top = this.txt_own.visible ? OWN.y + OWN.height + 4 : 4;
    assign(this.scroller, { y: top, height: this.grp_write.y - (named ? PARTNER : 0) - top - 2 });
  }
  private foldChannels(open: boolean): void {
    this.radio_guojia.visible = gd.map.config?.cls === NATION_WAR;
    this.occupation.arrange();
    this.occupation.visible = this.bg_channels.visible = open;
    const height = this.occupation.contentHeight;
    this.occupation.y = this.grp_write.y - height - 8;
    assign(this.bg_channels, { y: this.occupation.y - 8, height: height + 16 });
  }
  private changeHeight(): void {
    const tall = gd.chat.chatHeighterBool;
    const { x, y, bottom } = place('chat');
    const top = tall ? place('event').bottom + AIR : y;
    const height = bottom - top - ROW;
    this.position.set(x, top);
    this.height = this.bigBg.height = bottom - top;
    this.grp_write.y = height;
    this.grp_newTips.y = height - 30;
    this.btn_chat.up = tall ? 'img_down' : 'img_up';
    this.showPrivateChatInfo();
    this.foldChannels(false);
    this.readOn();
  }
  override onResize(): void {
    this.changeHeight();
  }
}
