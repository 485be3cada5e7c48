// Short texts of three kinds: what came by itself, what answers a tap, and announcements. All may hold font tags.
import { type PointData, Rectangle } from 'pixi.js';
import { layMarks } from '../controls/chatMarks.ts';
import type { ChatMessage } from '../data/ChatData.ts';
import { SettingId } from '../data/settings.ts';
import { assign } from '../engine/assign.ts';
import type { Box } from '../engine/box.ts';
import type { Colour } from '../engine/inks.ts';
import { TP } from '../engine/touch.ts';
import { clock, gameEventCenter, gd, mStage, netManager, uim, zorlGame } from '../globals.ts';
import { place, sentences } from '../homeui/places.ts';
import { Capability } from '../shell/Capability.ts';
import type { IGameEventHandler } from '../shell/GameEventCenter.ts';
import { ChatMessageParser } from '../utils/ChatMessageParser.ts';
import { DateUtil } from '../utils/DateUtil.ts';
import { type Notice, type NoticeLook, NoticeStack } from './NoticeStack.ts';
import { StandingNotice } from './StandingNotice.ts';

/** One line of their place on the main screen stays free for an answer. */
const gain: NoticeLook = { most: 3, stay: 2000, pace: 5, pitch: 27, size: 16, color: 0xffe4c7, plate: 'notice', height: 27 };
const answer: NoticeLook = { ...gain, most: 1, size: 18, plate: 'answer-plate', grid: 8, height: 34, wraps: true };
const banner: NoticeLook = {
  ...{ most: 1, waits: true, stay: 4000, pitch: 0 },
  ...{ size: 20, color: 'heading', plate: 'notice', height: 32, wraps: true },
};

/** Each kind of announcement: how it looks, and how much lower it stands than others in the place of news. */
const BANNERS: Record<`channel${BannerChannel}` | 'crossServer', { look: NoticeLook; sinks?: number }> = {
  channel4: { look: banner },
  channel5: { look: banner },
  channel6: { look: banner },
  channel7: { look: { ...banner, stay: 5000 } },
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
      wraps: false,
      lap: 3000,
      effect: 'notice8Eff',
    },
    sinks: 10,
  },
};
type Banner = keyof typeof BANNERS;
/** Channels of the chat whose announcements are banners. */
export type BannerChannel = 4 | 5 | 6 | 7;
/** So long after a tap whatever is said answers it. */
const ANSWERS = 2000;
/** From a finger to the middle of the answer above it, and the same for the mouse. */
const FINGER = 60;
const MOUSE = 36;
/** So many gains an answer names. */
const NAMED = 3;
/** Seconds from the call to that war. */
const CROSS_SERVER_NOTICE = 300;

export class NoticeManager implements IGameEventHandler {
  private readonly gains = new NoticeStack(gain);
  private readonly answers = new NoticeStack(answer);
  /** What no tap has led to. */
  private readonly news = new NoticeStack(answer);
  private readonly stacks = new Map<Banner, NoticeStack>();
  /** Those that stay, by their event. */
  private readonly events = new Map<string, StandingNotice>();
  /** All countdowns over the map. */
  private readonly standing = new Set<Box>();
  private kept: Parameters<NoticeManager['gain']>[] | undefined;
  /** Where and when the last tap began, what was said since, and whether what came is being told. */
  private tap = { x: 0, y: 0, at: Number.NEGATIVE_INFINITY, said: '', gains: false };

  init(): void {
    zorlGame.baseLayer.notices.addChild(this.gains);
    zorlGame.baseLayer.answers.addChild(this.news, this.answers);
    gameEventCenter.addListener(1, this);
    mStage.on('press', ({ x, y }) => {
      this.tap = { x, y, at: clock.now, said: '', gains: false };
    });
    mStage.on('keydown', () => {
      assign(this.tap, { at: Number.NEGATIVE_INFINITY, gains: false });
    });
    // Windows come, go and move while a notice stands.
    clock.logic.add(() => {
      if (!uim.isBare) this.gains.clear();
      this.leaveToWindow();
      for (const [kind, { isIdle }] of this.stacks) if (!isIdle) this.place(kind);
    });
  }
  /** What came and what went, a line each; in a window what came answers the tap that was just made, unless something else was said. */
  gain(came: readonly string[], went: readonly string[] = []): void {
    if (this.kept) {
      this.kept.push([came, went]);
      return;
    }
    if (!uim.isBare && this.isTapped && !this.tap.said) {
      this.answer(came.slice(0, NAMED).join('，') + (came.length > NAMED ? `等${came.length}件` : ''));
      this.tap.gains = true;
    }
    this.mention([...came, ...went]);
  }
  /** A window that has opened since the tap shows itself what came. */
  private leaveToWindow(): void {
    const { gains, said, at } = this.tap;
    if (!gains || said || (uim.uiCreateTimeDic[uim.topmost?.uiType ?? 0] ?? 0) < at) return;
    this.answers.clear();
    this.tap.gains = false;
  }
  /** While an arrow turns nobody reads what it will point at: call the answer once it stands still. */
  keepBack(): () => void {
    this.kept ??= [];
    return () => {
      const kept = this.kept ?? [];
      this.kept = undefined;
      // It still answers the tap that set all going.
      if (kept.length) this.tap.at = clock.now;
      for (const lines of kept) this.gain(...lines);
    };
  }
  /** What happened by itself, in one or more lines. The chat keeps it; it floats only where nobody reads anything else. */
  mention(text: string | readonly string[], colour?: Colour): void {
    const lines = [text].flat();
    gd.chat.keep(lines.join('，'));
    if (!uim.isBare) return;
    this.placeGains();
    for (const line of lines) this.gains.say(line, colour);
  }
  private get isTapped(): boolean {
    return clock.now < this.tap.at + ANSWERS;
  }
  /** Answers what the player has just done. What can still be read is said again only to another tap. */
  show(text: string, colour?: Colour): void {
    if (text === this.tap.said && this.answers.children.length + this.news.children.length) return;
    this.tap.said = text;
    this.news.clear();
    this.answers.clear();
    this.answer(text, colour);
  }
  /** What the server says: an answer only while it answers what the last tap has asked. */
  tell(text: string): void {
    if (netManager.isAnswering(this.tap.at)) {
      this.show(text);
      return;
    }
    // It takes no answer away, and whoever looked elsewhere finds it in the chat.
    this.answer(text, undefined, false);
    gd.chat.keep(text);
  }
  private answer(text: string, colour?: Colour, isAsked = this.isTapped): void {
    const stack = isAsked ? this.answers : this.news;
    stack.clear();
    stack.say(text, colour);
    this.placeWithin(stack, isAsked ? this.aboveFinger : this.besideAll);
  }
  /** Why an action was refused. */
  err(text: string, colour = 0xffb066): void {
    this.show(text, colour);
  }
  /** One more line, in white; only on the touch layout. */
  err2(text: string, colour = 0xffffff): void {
    if (Capability.mobileUI) this.show(text, colour);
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
    this.keep('town', '起始镇乱战剩余时间：', end);
  }
  hideOstelTime(): void {
    this.drop('town');
  }
  showRaceTime(end: number): void {
    this.keep('race', '仙岛争夺剩余时间：', end);
  }
  hideRaceTime(): void {
    this.drop('race');
  }
  /** The war of gods and demons is near; a tap sets out for it. */
  showkfyjTime(begins?: () => void, leads?: () => void): void {
    const banner = this.keep('crossServer', '神魔大战即将开始：', DateUtil.serverNow() / 1000 + CROSS_SERVER_NOTICE, begins);
    if (leads) assign(banner, { touchEnabled: true }).on(TP, leads);
    this.hidekfyjTime(!!gd.arpgInst.cfgId);
  }
  /** Battles have banners of their own: meanwhile it counts on out of sight. */
  hidekfyjTime(hides = true): void {
    const banner = this.events.get('crossServer');
    if (banner) banner.visible = !hides;
    this.placeBanners();
  }
  /** Full windows have opened or closed. */
  changeNotice7P(): void {
    this.place('channel4');
  }
  centerEventHandler(): void {
    for (const stack of [this.answers, this.news]) stack.clear();
    this.placeGains();
    for (const kind of this.stacks.keys()) this.place(kind);
    this.placeBanners();
  }
  /** Until it ends, that piece has a place among the countdowns over the map. */
  stands(piece: Box): void {
    if (!this.standing.has(piece)) {
      this.standing.add(piece);
      piece.owns(() => {
        this.standing.delete(piece);
        this.placeBanners();
      });
    }
    this.placeBanners();
  }
  /** Stands until it is dropped or its time has come. */
  private keep(name: string, text: string, end = 0, over?: () => void): StandingNotice {
    this.drop(name);
    const banner = zorlGame.baseLayer.prompts.addChild(new StandingNotice());
    this.events.set(name, banner);
    this.stands(banner);
    banner.show(text, end, () => {
      this.drop(name);
      over?.();
    });
    return banner;
  }
  private drop(name: string): void {
    this.events.get(name)?.dispose();
    this.events.delete(name);
  }
  private placeBanners(): void {
    const { x, y, height } = place('banner');
    const seen = [...this.standing].filter(({ visible }) => visible);
    for (const [i, banner] of seen.entries()) banner.position.set(x, y - i * height);
  }
  private say(kind: Banner, text: Notice): void {
    const stack = this.stacks.get(kind) ?? zorlGame.baseLayer.notices.addChild(new NoticeStack(BANNERS[kind].look, true));
    this.stacks.set(kind, stack);
    this.place(kind);
    stack.say(text);
  }
  /** In the place of news, as near to the middle as it lets them; they wait while a window lies there. */
  private place(kind: Banner): void {
    const stack = this.stacks.get(kind);
    if (!stack) return;
    const { look, sinks = 0 } = BANNERS[kind];
    const { x, y, width, right } = sentences().at;
    const middle = Math.floor(mStage.stageWidth / 2);
    stack.position.set(middle, y + sinks + look.height / 2);
    assign(stack, { widest: width, reach: [middle - x, right - middle] });
    stack.hold(uim.isCovered(new Rectangle(x, y, width, look.height)));
  }
  private placeGains(): void {
    const { x, y, width } = place('notices');
    this.gains.widest = width;
    this.gains.position.set(x + width / 2, y + (gain.most - 0.5) * gain.pitch);
  }
  private placeWithin(stack: NoticeStack, { x, y }: PointData): void {
    const [half, foot] = [stack.width / 2, answer.height / 2];
    const top = stack.height - foot;
    const { safeLeft, safeRight, safeTop, safeBottom, stageWidth } = mStage;
    stack.position.set(
      Math.floor(Math.max(safeLeft + half, Math.min(x, stageWidth - safeRight - half))),
      Math.floor(Math.max(safeTop + top, Math.min(y, zorlGame.getStageHeight() - safeBottom - foot))),
    );
  }
  private get aboveFinger(): PointData {
    const { x, y } = this.tap;
    return { x, y: y - (Capability.mobileUI ? FINGER : MOUSE) };
  }
  /** On the lower edge of the window in use, where no buttons are, or below the gains. */
  private get besideAll(): PointData {
    const { topmost: window } = uim;
    if (window) return { x: window.x + (window.width * window.scaleX) / 2, y: window.y + window.height * window.scaleY };
    const free = place('notices');
    return { x: free.x + free.width / 2, y: free.bottom - answer.height / 2 };
  }
}
