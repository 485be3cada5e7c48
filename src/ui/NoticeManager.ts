// Short texts that need no answer: why something was refused, what was gained, announcements. All may hold font tags.
import { layMarks } from '../controls/chatMarks.ts';
import type { ChatMessage } from '../data/ChatData.ts';
import { SettingId } from '../data/settings.ts';
import { assign } from '../engine/assign.ts';
import type { Colour } from '../engine/inks.ts';
import { clock, gameEventCenter, gd, mStage, uim, zorlGame } from '../globals.ts';
import { place } from '../homeui/places.ts';
import { Capability } from '../shell/Capability.ts';
import type { IGameEventHandler } from '../shell/GameEventCenter.ts';
import { ChatMessageParser } from '../utils/ChatMessageParser.ts';
import { DateUtil } from '../utils/DateUtil.ts';
import { type Notice, type NoticeLook, NoticeStack } from './NoticeStack.ts';
import { StandingNotice } from './StandingNotice.ts';

const line: NoticeLook = { most: 4, stay: 1800, pitch: 29, size: 16, color: 0xffe4c7, plate: 'notice', height: 30 };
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

/** Each kind: how it looks, and how far down the middle of its newest stands. */
const KINDS = {
  /** Beside whatever is open, or at its place on the main screen. */
  notice: { look: line, y: () => 0 },
  pointer: { look: { ...line, most: 1 }, y: () => mStage.pointer.y - 24 },
  channel4: { look: banner, y: () => 100 },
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
/** The middle of a window's title, from its upper edge. */
const TITLE = 26;
/** Seconds from the call to a cross-server event. */
const CROSS_SERVER_NOTICE = 300;

export class NoticeManager implements IGameEventHandler {
  private readonly stacks = new Map<Kind, NoticeStack>();
  /** Those that stay, by their event. */
  private readonly standing = new Map<string, StandingNotice>();
  /** Banners and calls that wait for each other. */
  private readonly banners = new Set<NoticeStack>();

  init(): void {
    gameEventCenter.addListener(1, this);
    // Windows come, go and move while a notice stands.
    clock.logic.add(() => {
      for (const [kind, { children }] of this.stacks) if (children.length && kind !== 'pointer') this.place(kind);
    });
  }
  /** Why an action was refused. */
  err(text: string, colour = 0xffb066): void {
    this.say('notice', text, colour, true);
  }
  /** One more line, in white; only on the touch layout. */
  err2(text: string, colour = 0xffffff): void {
    if (Capability.mobileUI) this.say('notice', text, colour);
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
  /** The training room closes at `end`, in server seconds. */
  showTrainRoomTime(end: number): void {
    this.keep('trainingRoom', '结束倒计时：', end);
  }
  hideTrainRoomTime(): void {
    this.drop('trainingRoom');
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
    const { look }: { look: NoticeLook } = KINDS[kind];
    const made = zorlGame.baseLayer.notices.addChild(new NoticeStack(look, look.waits && this.banners));
    this.stacks.set(kind, made);
    return made;
  }
  private say(kind: Kind, text: Notice, colour?: Colour, urgent?: boolean): void {
    const stack = this.stackOf(kind);
    this.place(kind);
    stack.say(text, colour, urgent);
  }
  private place(kind: Kind): void {
    if (kind === 'notice') {
      this.placeNotices();
      return;
    }
    const stack = this.stacks.get(kind);
    if (!stack) return;
    const { look, y } = KINDS[kind];
    if (kind === 'pointer') {
      stack.position.set(Math.floor(mStage.pointer.x), Math.floor(y()));
      return;
    }
    // Where a window is open, a banner leaves it for the upper edge of the screen, which has room for one.
    const half = look.height / 2;
    const { topmost: window } = uim;
    stack.alone = !!window && y() + half > window.y && y() - half < window.y + window.height * window.scaleY;
    stack.position.set(Math.floor(mStage.stageWidth / 2), stack.alone ? half : y());
  }
  /** Below the topmost window; without room there above it, and where it fills the screen on its title, below a banner. */
  private placeNotices(): void {
    const stack = this.stacks.get('notice');
    if (!stack) return;
    const { topmost: window } = uim;
    const { x, width, bottom } = place('notices');
    const { height } = line;
    stack.alone = !!window;
    stack.widest = width;
    if (!window) {
      stack.position.set(x + width / 2, bottom - height / 2);
      return;
    }
    const [wide, high] = [window.width * window.scaleX, window.height * window.scaleY];
    const end = window.y + high;
    const below = end + height <= zorlGame.getStageHeight();
    const above = window.y >= height;
    if (below || above) stack.widest = Math.max(width, wide);
    const banner = [...this.banners].find(({ children }) => children.length);
    const free = banner ? 2 * banner.y + height / 2 : 0;
    const half = stack.widest / 2;
    const middle = Math.max(half, Math.min(window.x + wide / 2, mStage.stageWidth - half));
    stack.position.set(
      middle,
      Math.floor(below ? end + height / 2 : above ? window.y - height / 2 : Math.max(free, window.y + TITLE * window.scaleY)),
    );
  }
}
