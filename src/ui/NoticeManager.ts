// Short texts that need no answer: why something was refused, what was gained, announcements. All may hold font tags.
import { layMarks } from '../controls/chatMarks.ts';
import type { ChatMessage } from '../data/ChatData.ts';
import { SettingId } from '../data/settings.ts';
import { assign } from '../engine/assign.ts';
import type { Colour } from '../engine/inks.ts';
import { gameEventCenter, gd, mStage, zorlGame } from '../globals.ts';
import { place } from '../homeui/places.ts';
import { Capability } from '../shell/Capability.ts';
import type { IGameEventHandler } from '../shell/GameEventCenter.ts';
import { ChatMessageParser } from '../utils/ChatMessageParser.ts';
import { DateUtil } from '../utils/DateUtil.ts';
import { type Notice, type NoticeLook, NoticeStack } from './NoticeStack.ts';
import { StandingNotice } from './StandingNotice.ts';

const line: NoticeLook = { most: 4, stay: 1800, pitch: 32, size: 18, color: 0xffe4c7, plate: 'notice', height: 30 };
const banner: NoticeLook = {
  most: 1,
  waits: true,
  stay: 4000,
  pitch: 0,
  size: 18,
  color: 'heading',
  plate: 'notice',
  width: 560,
  height: 30,
};

/** Each kind of notice: how it looks, and how far down it stands. */
const KINDS = {
  notice: { look: line, y: (h: number) => h * 0.74 },
  second: { look: { ...line, most: 1 }, y: (h: number) => h * 0.66 + 34 },
  pointer: { look: { ...line, most: 1 }, y: () => mStage.pointer.y - 24 },
  /** Full windows leave it their upper edge. */
  channel4: { look: banner, y: () => (Capability.onBack ? 20 : 100) },
  channel5: { look: { ...banner, size: 24, height: 40 }, y: () => 236 },
  channel6: { look: banner, y: () => (Capability.mobileUI ? 130 : 160) },
  channel7: { look: { ...banner, stay: 5000 }, y: () => (Capability.mobileUI ? 160 : 190) },
  crossServer: {
    look: {
      ...banner,
      most: 3,
      stay: 9000,
      pitch: 60,
      plate: 'notice-horn',
      size: 16,
      width: 389,
      height: 48,
      lap: 3000,
      effect: 'notice8Eff',
    },
    y: () => 126,
  },
};
type Kind = keyof typeof KINDS;
/** Channels of the chat whose announcements are banners. */
export type BannerChannel = 4 | 5 | 6 | 7;
/** Seconds from the call to a cross-server event. */
const CROSS_SERVER_NOTICE = 300;

export class NoticeManager implements IGameEventHandler {
  private readonly stacks = new Map<Kind, NoticeStack>();
  /** Those that stay, by their event. */
  private readonly standing = new Map<string, StandingNotice>();

  init(): void {
    gameEventCenter.addListener(1, this);
  }
  /** Why an action was refused. */
  err(text: string, colour = 0xffb066): void {
    this.say('notice', text, colour, true);
  }
  /** The same in a second line of its own; only the touch layout has one. */
  err2(text: string, colour = 0xffffff): void {
    if (Capability.mobileUI) this.say('second', text, colour);
  }
  /** The same beside the pointer. */
  mouseErr(text: string): void {
    this.say('pointer', text);
  }
  /** One or more lines. */
  show(text: string | readonly string[], colour?: Colour): void {
    for (const each of [text].flat()) this.say('notice', each, colour);
  }
  /** An announcement, on the channel that is configured for it. */
  announce(channel: BannerChannel, text: string): void {
    if (channel !== 4 || !gd.player.getSetState(SettingId.hideBanners)) this.say(`channel${channel}`, text);
  }
  /** What a player calls out to all servers, shown as it was written. */
  showKuafuAnnouce(message: ChatMessage): void {
    if (gd.player.getSetState(SettingId.hideHorns)) return;
    const emojis: [number, string][] = [];
    const runs = ChatMessageParser.parser(message, emojis, []);
    this.say('crossServer', {
      runs,
      lay: (text) => assign(layMarks(text, message, emojis), { y: (text.height - ChatMessageParser.EmojiWH) >> 1 }),
    });
  }
  /** The fight in the starting town; it is over at `end`, in server seconds. */
  showOstelTime(end: number): void {
    this.keep('town', '新手村活动倒计时：', end);
  }
  hideOstelTime(): void {
    this.drop('town');
  }
  /** A cross-server event is near. */
  showkfyjTime(): void {
    this.keep('crossServer', '跨服活动即将开始：', DateUtil.serverNow() / 1000 + CROSS_SERVER_NOTICE);
  }
  hidekfyjTime(): void {
    this.drop('crossServer');
  }
  /** Full windows have opened or closed. */
  changeNotice7P(): void {
    this.place('channel4');
  }
  centerEventHandler(): void {
    for (const kind of this.stacks.keys()) this.place(kind);
    this.placeBanners();
  }
  /** Stands until it is dropped or its time has come. */
  private keep(name: string, text: string, end = 0): void {
    this.drop(name);
    const banner = zorlGame.baseLayer.prompts.addChild(new StandingNotice());
    this.standing.set(name, banner);
    banner.show(text, end, () => this.drop(name));
    this.placeBanners();
  }
  private drop(name: string): void {
    this.standing.get(name)?.dispose();
    this.standing.delete(name);
    this.placeBanners();
  }
  private placeBanners(): void {
    const { x, y } = place('banner');
    for (const [i, banner] of [...this.standing.values()].entries()) banner.position.set(x, y + i * (banner.height + 4));
  }
  private stackOf(kind: Kind): NoticeStack {
    const known = this.stacks.get(kind);
    if (known) return known;
    const made = zorlGame.baseLayer.notices.addChild(new NoticeStack(KINDS[kind].look));
    this.stacks.set(kind, made);
    return made;
  }
  private say(kind: Kind, text: Notice, colour?: Colour, urgent?: boolean): void {
    const stack = this.stackOf(kind);
    this.place(kind);
    stack.say(text, colour, urgent);
  }
  private place(kind: Kind): void {
    const x = kind === 'pointer' ? mStage.pointer.x : mStage.stageWidth / 2;
    this.stacks.get(kind)?.position.set(Math.floor(x), Math.floor(KINDS[kind].y(zorlGame.getStageHeight())));
  }
}
