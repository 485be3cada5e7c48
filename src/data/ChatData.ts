// What everybody says, by channel; whom the player talks to in private; announcements, which become lines or banners.

import { clock, cm, gd, ncm, net, platformManager, uim } from '../globals.ts';
import { Long } from '../net/Long.ts';
import type { Payload } from '../net/module.ts';
import type { Chat } from '../net/modules/chat.ts';
import { Capability } from '../shell/Capability.ts';
import { constants } from '../shell/constants.ts';
import type { BannerChannel } from '../ui/NoticeManager.ts';
import { UIType } from '../ui/uiTypes.ts';
import { ChatAnnounce } from '../utils/ChatAnnounce.ts';
import { ChatMessageParser } from '../utils/ChatMessageParser.ts';
import { DateUtil } from '../utils/DateUtil.ts';
import { Html } from '../utils/Html.ts';
import { Logic } from '../utils/Logic.ts';
import { oneLine } from '../utils/names.ts';
import { splitNum } from '../utils/packed.ts';
import { DataBase } from './DataBase.ts';
import type { LookFrom } from './viewedRole.ts';

/** The numbers of the channels; 6 and 9 have no name. */
export const Channel = {
  all: 0,
  world: 1,
  guild: 2,
  system: 3,
  near: 4,
  team: 5,
  alliance: 7,
  crossServer: 8,
  camp: 9,
  nation: 11,
  private: 100,
} as const;

type Line = Payload<typeof Chat, 6004>;
/** A line of the server, or one that the client makes itself. */
export type ChatMessage = Pick<Line, 'type' | 'content'> & Partial<Line>;
export type Partner = Payload<typeof Chat, 6016>;

type LookUp = { uid: Long; from: LookFrom; side: number };
/** So long an answer is waited for. */
const PATIENCE = 3000;

type ChatWindow = { occupation: { selectedValue: number } };

/** Also shown on the main screen. */
const ON_SCREEN: readonly number[] = [1, 2, 3, 5, 100, 7, 8, 11];
export const MOST_ON_SCREEN = 3;
const MOST_OWN = 2;
/** Who is on the blacklist is not heard there. */
const BLOCKED: readonly number[] = [0, 1, 2, 4, 5, 6, 7, 8, 100];
/** Announcements of these channels are banners. */
const isBanner = (channel: number): channel is BannerChannel => channel >= 4 && channel <= 7;
/** The channel that the announcement's last value names. */
const GIVEN = 99;
/** A dice that somebody has thrown. */
const DICE = 6309;

export class ChatData extends DataBase<'chat'> {
  /** By channel, the oldest first. */
  chatMsgDic: { [channel: number]: ChatMessage[] | undefined } = {};
  /** The last ones for the main screen. */
  chatArr: ChatMessage[] = [];
  /** Their private messages are dropped; by id text. */
  banedPlayers: { [uid: string]: unknown } = {};
  /** A private message waits to be read, and who wrote the last one. */
  noticeSiliao = false;
  lastPrivate: Pick<Partner, 'uid' | 'name'> = { uid: Long.Zero, name: '' };
  /** Server seconds before which the player may not write again. */
  nextMsgTime = 0;
  /** The channel that was shown last, and the one written to. */
  lastEnterChannel: number = Channel.all;
  lastSendMsgChannel: number = Channel.world;
  /** What the player has written, the newest last. */
  sendMsgHistory: string[] = [];
  /** The desktop's window is tall. */
  chatHeighterBool = false;
  /** The last of what happened to the player herself. */
  own: readonly ChatMessage[] = [];
  /** How high the system's own lines stand above the others. */
  sysHeight = 100;
  /** The player last looked up. */
  otherPlayerUid?: Long;
  /** The first one is on its way. */
  private readonly lookUps: LookUp[] = [];
  private patience = 0;
  /** Whom the player has talked to in private, and whom she talks to now. */
  privateChatHistoryRoleValues: Partner[] = [];
  talkToId = Long.Zero;
  talkToName = '';

  sendGetPlayerInfo(uid: Long, from: LookFrom, side = 1): void {
    this.otherPlayerUid = uid;
    // Whoever runs through a list wants only the last.
    const before = this.lookUps.findIndex((one, at) => at > 0 && one.from === from);
    if (before > 0) this.lookUps.splice(before, 1);
    this.lookUps.push({ uid, from, side });
    if (this.lookUps.length === 1) this.ask();
  }
  /** What an answer belongs to. */
  get lookUp(): LookUp | undefined {
    return this.lookUps[0];
  }
  private ask(): void {
    const { lookUp } = this;
    if (!lookUp) return;
    net.ChatModel.ins().lookUp(lookUp.uid, lookUp.side);
    this.patience = clock.after(PATIENCE, () => this.askNext());
  }
  /** The answer is there, or won't come. */
  askNext(): void {
    clock.clear(this.patience);
    this.lookUps.shift();
    this.ask();
  }

  /** Lines of the time before go to the front: they were there first, and are no news. */
  onRecivedMsg(message: ChatMessage, calls = true, atFront = false): void {
    const { type, otherMsgBean: who } = message;
    if (who) message.content = oneLine(message.content);
    const sender = who?.sendUid ?? Long.Zero;
    const isOwn = !sender.isZero() && sender.equals(gd.player.uid);
    if (isOwn && !atFront) platformManager.chatSDK(message.content, type, Logic.getType(type), textOf(who?.targetUid));
    if (BLOCKED.includes(type) && !isOwn && gd.friend.isInHeiMingDan(sender)) return;
    if (type === Channel.private && !isOwn) {
      if (sender.toString() in this.banedPlayers) return;
      if (!atFront) this.remindOfPrivate({ uid: sender, name: who?.sendName ?? '' });
    }
    if (type === Channel.crossServer && calls && !atFront) ncm.showKuafuAnnouce(message);
    this.store(type, message, atFront);
    if (type !== Channel.all && type !== Channel.camp) this.store(Channel.all, message, atFront);
    if (!atFront && ON_SCREEN.includes(type)) this.chatArr = [...this.chatArr, message].slice(-MOST_ON_SCREEN);
    if (isOwn) this.sendNotif('ownMessage');
    this.sendNotif('chatMessage', message);
    if (type === Channel.camp) this.sendNotif('channel9Message');
  }
  /** What happened to the player herself, among the system's lines only: there is so much of it that it would drown all talk. */
  keep(content: string): void {
    const message = { type: Channel.system, content };
    this.own = [...this.own, message].slice(-MOST_OWN);
    this.store(Channel.system, message, false);
    this.sendNotif('chatMessage', message);
  }
  private remindOfPrivate(sender: Pick<Partner, 'uid' | 'name'>): void {
    this.lastPrivate = sender;
    const open = uim.getUI(Capability.mobileUI ? UIType.touchChat : UIType.chat) as unknown as ChatWindow | undefined;
    if (open?.occupation.selectedValue === Channel.private) return;
    this.noticeSiliao = true;
    this.sendNotif('privateWaiting');
  }
  private store(channel: number, message: ChatMessage, atFront: boolean): void {
    this.chatMsgDic[channel] ??= [];
    const lines = this.chatMsgDic[channel];
    while (lines.length > constants.CHAT_MSG_MAX_LEN) lines.shift();
    if (atFront) lines.unshift(message);
    else lines.push(message);
  }

  /** The announcement's number, then what its text names. */
  onRecivedAnnouce(given: readonly string[]): void {
    const [id = '', who] = given;
    const row = cm.announce[id];
    if (!row) {
      ncm.err(`公告id ${id} 不存在`);
      return;
    }
    const isDice = Number(id) === DICE;
    if (isDice && who === gd.player.uid.toString()) this.sendNotif('ownMessage');
    const channels = splitNum(Capability.mobileUI ? row.sychannel : row.channel, '#');
    const values = [...given];
    const named = channels.includes(GIVEN) ? Number(values.pop()) : 0;
    this.announce(channels, ChatAnnounce.getContent(values), named, isDice);
  }
  /** One that is written out. */
  onRecivedAnnouce2({ channels, text }: { channels: string; text: string }): void {
    this.announce(splitNum(channels, '#'), text);
  }
  private announce(channels: readonly number[], text: string, named = 0, coloured = false): void {
    for (const channel of channels) {
      const type = channel === GIVEN ? named : channel;
      if (isBanner(channel)) ncm.announce(channel, text);
      else this.onRecivedMsg({ type, content: coloured ? Html.wrap(text, ChatMessageParser.colourOf(type)) : text }, false);
    }
  }

  removeMsg(content: string): void {
    this.removeWhere((message) => message.content === content);
  }
  removeMsgByUid(uid: Long): void {
    this.removeWhere(({ otherMsgBean }) => otherMsgBean?.sendUid.equals(uid) ?? false);
  }
  private removeWhere(goes: (message: ChatMessage) => boolean): void {
    const stays = (message: ChatMessage) => !goes(message);
    for (const [channel, lines = []] of Object.entries(this.chatMsgDic)) this.chatMsgDic[Number(channel)] = lines.filter(stays);
    if (Capability.mobileUI) this.chatArr = this.chatArr.filter(stays);
    this.sendNotif('messagesRemoved');
  }

  updatePrivateChatHistoryData(partners: readonly (Partner | undefined)[]): void {
    this.privateChatHistoryRoleValues = partners.filter((one) => one !== undefined);
    this.sendNotif('privatePartners');
  }
  storageFindPrivateChatRoleInfo({ uid, name }: Pick<Partner, 'uid' | 'name'>): void {
    this.talkToId = uid;
    this.talkToName = name;
    this.sendNotif('privatePartner');
  }
  updateNextCheckTime(time: number): void {
    this.nextMsgTime = time;
    this.sendNotif('nextMessageTime');
  }
  /** Until the player may speak again. */
  get secondsToWait(): number {
    return Math.ceil(this.nextMsgTime - DateUtil.serverNow() / 1000);
  }
  /** Ask before a text leaves its field: whoever has only just spoken reads that she has to wait. */
  maySpeak(): boolean {
    const waits = this.secondsToWait > 0;
    if (waits) ncm.err('您说话太快了，请稍后再说');
    return !waits;
  }
}
const textOf = (uid?: Long) => (uid && !uid.isZero() ? uid.toString() : '');
