// Opens, closes and finds windows by their number.
import { type Container, type PointData, Rectangle } from 'pixi.js';
import { Box } from '../engine/box.ts';
import { guard } from '../engine/clock.ts';
import { isWithin } from '../engine/touch.ts';
import { clock, gameSceneManager, gd, guim, mStage, ncm, tipsManager, zorlGame } from '../globals.ts';
import { gameVars } from '../host/gameVars.ts';
import type { Button } from '../kit/button.ts';
import { mainButton } from '../kit/mainButton.ts';
import { Capability } from '../shell/Capability.ts';
import { Logic } from '../utils/Logic.ts';
import { canDrag } from './dragging.ts';
import { PopCommon } from './PopCommon.ts';
import { showsPrice } from './prices.ts';
import { FIRST_WINDOW, UIBase, type WindowTraits } from './UIBase.ts';
import type { UIData } from './UIData.ts';
import { UIType } from './uiTypes.ts';

export type WindowTable = Record<number, new () => UIBase>;
/** What the main screen (202) does while full windows cover it. */
type MainScreen = UIBase & { showOrHideforMB(show: boolean): void };
/** The testers' console opens windows by Escape, too. */
type Console = UIBase & { keepsEscape: boolean };

const CONSOLE_KEY = 'F8';
/** From here on windows lie over others without hiding them. */
const FIRST_DIALOG = 600;
/** Hints of the main screen would lie on a window as wide as this. */
const LARGE = 640;
/** A second tap so soon and so near belongs to the first. */
const TWICE = { within: 300, near: 40 };
/** Whoever taps where a prompt has just gone by itself still means the prompt. */
const LATE = 500;
/** One plays on while these are open: taps beside them are meant for the world. */
const IN_PLAY = new Set<number>([
  ...[UIType.bag, UIType.storage, UIType.trade, UIType.recycling, UIType.character, UIType.otherPlayer],
  ...[UIType.dragonPatterns, UIType.zodiac, UIType.targets, UIType.digPrizes, UIType.npcDialogs],
]);
/** They explain the window that they lie on. */
const NOTES = [UIType.rules, UIType.recycleTips];
type Closable = UIBase & { btn_close?: Button };
const isSeen = ({ visible }: Container): boolean => visible;
const windowsOf = (...layers: readonly Container[]): Closable[] =>
  layers.flatMap(({ children }) => children.filter((it): it is Closable => it instanceof UIBase && it.visible));
function windowAt(touched: Container | null): UIBase | undefined {
  for (let at = touched; at; at = at.parent) if (at instanceof UIBase && at.uiType >= FIRST_WINDOW) return at;
  return undefined;
}
const areaOf = ({ x, y, width, height, scaleX, scaleY }: Box) => new Rectangle(x, y, width * scaleX, height * scaleY);
function leave({ btn_close: close, exit, wasSeen }: Closable): void {
  if (!wasSeen) return;
  if (close?.visible) close.press();
  else exit?.press();
}
const traitsOf = (window: UIBase): WindowTraits => (window.constructor as typeof UIBase).traits;

export class UIManager {
  /** Where the player has left a window; it opens there again. */
  readonly uiPoint: Record<number, [x: number, y: number] | undefined> = {};
  /** When each window was last opened, on the clock. */
  readonly uiCreateTimeDic: Record<number, number> = {};
  private readonly _views = new Map<number, UIBase>();
  /** Stacked windows that a newer one hides. */
  private readonly _backViews = new Set<number>();
  /** Window classes by number. */
  readonly bindingrelation: WindowTable;
  /** Those of the desktop layout that have the number of a touch window. */
  private readonly desktop: WindowTable;
  /** The last touch, the window that it was for, and what lay on top then. */
  private last: PointData & { time: number; at: number; window?: UIBase | undefined; topmost?: UIBase | undefined } = {
    ...{ x: 0, y: 0 },
    ...{ time: Number.NEGATIVE_INFINITY, at: Number.NEGATIVE_INFINITY },
  };
  /** Enter is pressing a button: so nobody orders for real money. */
  byKey = false;
  /** When the player last touched something or pressed a key; the second half of a double tap does nothing. */
  acted = Number.NEGATIVE_INFINITY;
  /** The last prompt that has gone. */
  private gone = { area: new Rectangle(), at: Number.NEGATIVE_INFINITY };
  constructor(windows: WindowTable, desktop: WindowTable = {}) {
    this.bindingrelation = windows;
    this.desktop = desktop;
  }
  init(): void {
    mStage.on('keydown', ({ key, repeat }) => {
      if (!repeat) this.acted = clock.now;
      // A key held down answers nothing that comes after what it was pressed for.
      if (key === 'Enter' && this.topmost && (repeat || this.enter())) mStage.spend();
      if (key === 'Escape' && !this.getUI<Console>(UIType.console)?.keepsEscape) this.closeTopmost();
      if (key === CONSOLE_KEY && gameVars.debug && !Capability.mobileUI) this.showOrHide(UIType.console);
    });
    mStage.on('pointerdown', ({ target }) => {
      this.bringToFront(target);
      this.closeNotes(target);
    });
    mStage.on('press', (at, time) => this.press(at, time));
  }

  /** One tap does one thing: what closes something neither leads the player on nor reaches what lay behind it. */
  private press({ x, y }: PointData, time: number): void {
    const { last, topmost } = this;
    const touched = mStage.boundary.hitTest(x, y);
    this.last = { x, y, time, at: clock.now, window: windowAt(touched), topmost };
    const isNear = time - last.time < TWICE.within && Math.hypot(x - last.x, y - last.y) < TWICE.near;
    const isSecond = isNear && topmost !== last.topmost;
    const isLate = clock.now - this.gone.at < LATE && this.gone.area.contains(x, y) && isWithin(touched, gameSceneManager.root);
    if (isSecond || isLate || this.closeBeside(touched)) mStage.spend();
    else this.acted = clock.now;
  }
  /** Beside windows lie the world and the dark ground of the topmost one. */
  private closeBeside(touched: Container | null): boolean {
    const { unfolded, popLayer, storyLayer, dialogs } = zorlGame.baseLayer;
    const onWorld = isWithin(touched, gameSceneManager.root);
    // These hear the touch, and close by themselves.
    if (onWorld && (this.getUI(UIType.playerMenu) || tipsManager.endsByTouch || unfolded.children.some(isSeen))) return true;
    if (!Capability.mobileUI) return false;
    const window = windowsOf(popLayer, storyLayer, dialogs).findLast((it) => it.btn_close?.visible && !IN_PLAY.has(it.uiType));
    if (!window || !(onWorld || touched === window.bgRect)) return false;
    leave(window);
    return true;
  }

  /** Of windows that the player can arrange, the one touched comes to the top, but never over what has darkened it. */
  private bringToFront(touched: Container | null): void {
    if (this.topmost?.bgRect) return;
    for (let at = touched; at; at = at.parent) if (at instanceof UIBase && canDrag(at.uiType)) at.parent?.addChild(at);
  }

  /** Whoever touches the window again has read them. The tap itself may open or close one: that counts more. */
  private closeNotes(touched: Container | null): void {
    const window = windowAt(touched);
    if (!window || NOTES.some((uiType) => uiType === window.uiType)) return;
    const open = NOTES.filter((uiType) => this._views.has(uiType)).map((uiType) => [uiType, this.uiCreateTimeDic[uiType]] as const);
    if (!open.length) return;
    const stop = mStage.on('pointerup', () => {
      stop();
      clock.next(() => {
        for (const [uiType, since] of open) if (this.uiCreateTimeDic[uiType] === since) this.hide(uiType);
      });
    });
  }

  /** The window that it is or lies in; pieces of the main screen lie in none. */
  windowOf(part: Container): UIBase | undefined {
    return windowAt(part);
  }
  private classOf(uiType: number): (new () => UIBase) | undefined {
    return (!Capability.mobileUI && this.desktop[uiType]) || this.bindingrelation[uiType];
  }
  /** What its class says of a window, whether it is open or not. */
  traits(uiType: number): WindowTraits {
    return (this.classOf(uiType) as typeof UIBase | undefined)?.traits ?? {};
  }
  /** Whether there is such a window for this player: whoever opens it by a button hides the button when there isn't. */
  has(uiType: number): boolean {
    return uiType in this.bindingrelation && Logic.isOpenToAll(this.classOf(uiType));
  }
  getUI<W extends UIBase = UIBase>(uiType: number): W | undefined {
    return this._views.get(uiType) as W | undefined;
  }

  /** `check` asks whether the map and the player's level allow it, `forHero` the hero's; `index` is its place in the layer, -1 the top. */
  show(uiType: number, data: UIData | null = null, check = true, forHero = false, index = -1): UIBase | null {
    if (gd.tianti.tweening) return null;
    if (uiType === UIType.recharge) {
      Logic.checkOpenRecharge(false);
      return null;
    }
    if (check && !this.isAllowed(uiType, data, forHero)) return null;
    const Made = this.classOf(uiType);
    if (!Made) {
      ncm.err(`没有id为${uiType}的面板`);
      return null;
    }
    if (!this.has(uiType)) {
      ncm.err('暂未开放');
      return null;
    }
    this.checkOpenUi(uiType);
    this.uiCreateTimeDic[uiType] = clock.now;
    const open = this._views.get(uiType);
    const window = open ?? new Made();
    if (!open) {
      window.uiType = uiType;
      this._views.set(uiType, window);
    }
    const { baseLayer } = zorlGame;
    const layer = traitsOf(window).isPrompt ? baseLayer.prompts : baseLayer.getLayerByUIType(uiType);
    layer.addChildAt(
      window,
      index < 0 ? layer.children.length - (window.parent === layer ? 1 : 0) : Math.min(index, layer.children.length),
    );
    this.fullWindowsChanged(window, !open);
    window.show(data);
    if (this.isWindow(uiType)) tipsManager.closeTip();
    gd.activity.visit(uiType, data?.num(0) ?? 0);
    return window;
  }
  hide(uiType: number): void {
    if (gd.tianti.tweening) return;
    const window = this._views.get(uiType);
    this._backViews.delete(uiType);
    if (window?.visible && traitsOf(window).isPrompt) this.gone = { area: window.getBounds().rectangle.clone(), at: clock.now };
    if (window) {
      this._views.delete(uiType);
      guard(() => window.preDis());
      if (!window.destroyed) window.removeFromParent();
    }
    if (this.isStacked(uiType)) this.unstack();
    if (window) this.fullWindowsChanged(window);
    if (!window || !this.isWindow(uiType)) return;
    tipsManager.closeTip();
    if (uiType < FIRST_DIALOG) this.hide(UIType.itemSources);
  }
  /** Nothing is open over the main screen that one reads: no window, talk, unfolded list or tooltip, nor the tall chat. */
  get isBare(): boolean {
    const { unfolded, popLayer, storyLayer, dialogs, alerts } = zorlGame.baseLayer;
    const isTall = gd.chat.chatHeighterBool && !Capability.mobileUI;
    const open = [unfolded, popLayer, storyLayer, dialogs, alerts].some((layer) => layer.children.some(isSeen));
    return !open && !isTall && !tipsManager.shown.length;
  }
  /** Questions, talks, dialogs and windows, the topmost last: they can be closed, or darken all behind them. */
  private get opened(): Closable[] {
    const { popLayer, storyLayer, dialogs, alerts } = zorlGame.baseLayer;
    return windowsOf(popLayer, storyLayer, dialogs, alerts).filter((it) => it.btn_close?.visible || it.bgRect);
  }
  get topmost(): Closable | undefined {
    return this.opened.at(-1);
  }
  /** The player has a full window before her, on either layout, or one that is as large. */
  get isReading(): boolean {
    return this.opened.some((window) => window instanceof PopCommon || window.width > LARGE);
  }
  /** Her last touch was for a full window, or has opened one, and it is still there. */
  get isBusy(): boolean {
    const { window, at } = this.last;
    return this.opened.some((one) => one instanceof PopCommon && (one === window || (this.uiCreateTimeDic[one.uiType] ?? 0) >= at));
  }
  /** What Enter presses, and its window: the topmost, or one that stands uncovered beside it. */
  get main(): { button: Button; window: UIBase } | undefined {
    const above: Closable[] = [];
    for (const window of this.opened.reverse()) {
      const isCovered = above.some((one) => areaOf(one).intersects(areaOf(window)));
      const button = isCovered ? undefined : mainButton(window);
      if (button) return { button, window };
      if (window.bgRect) return undefined;
      above.push(window);
    }
    return undefined;
  }
  /** Whether the key was for a window. What costs 灵符 is left to the pointer. */
  private enter(): boolean {
    const { main } = this;
    if (main && (main.button.free || !showsPrice(main.window))) {
      this.byKey = true;
      guard(() => main.button.press());
      this.byKey = false;
    }
    return !!main;
  }
  /** A window or an unfolded list lies there. */
  isCovered(area: Rectangle): boolean {
    const lists = zorlGame.baseLayer.unfolded.children.filter((it): it is Box => it instanceof Box && it.visible);
    return [...lists, ...this.opened].some((it) => areaOf(it).intersects(area));
  }
  /** Another window lies over that part of a window. */
  isUnderAnother(area: Rectangle, window: UIBase): boolean {
    const { opened } = this;
    const at = opened.indexOf(window);
    return at >= 0 && opened.slice(at + 1).some((it) => areaOf(it).intersects(area));
  }
  /** On the touch layout a window darkens another one that it covers in part, unless one plays on beside them. */
  liesOnAnother(window: Closable): boolean {
    const { popLayer, storyLayer } = zorlGame.baseLayer;
    const { uiType } = window;
    if (!Capability.mobileUI || uiType < FIRST_DIALOG || !this.isWindow(uiType) || !window.btn_close || IN_PLAY.has(uiType)) return false;
    return windowsOf(popLayer, storyLayer).some((other) => other !== window && areaOf(other).intersects(areaOf(window)));
  }
  /** What cannot be left stays, and so does all that it darkens. */
  private closeTopmost(): void {
    if (guim.skip()) return;
    const { topmost } = this;
    const list = zorlGame.baseLayer.unfolded.children.findLast(isSeen);
    if (tipsManager.endsByTouch) tipsManager.closeTip();
    else if (!topmost?.bgRect && this.getUI(UIType.playerMenu)) this.hide(UIType.playerMenu);
    else if (topmost) leave(topmost);
    else if (list) list.visible = false;
  }
  showOrHide(uiType: number, data: UIData | null = null): UIBase | null {
    // One that lies hidden behind another comes to the front.
    if (!this._views.has(uiType) || this._backViews.has(uiType)) return this.show(uiType, data);
    this.hide(uiType);
    return null;
  }

  private isAllowed(uiType: number, data: UIData | null, forHero: boolean): boolean {
    const { config } = gd.map;
    if (config && this.traits(uiType).closedInTrial && (config.id === 62001 || config.cls === 58)) {
      ncm.err('该场景无法打开此面板');
      return false;
    }
    return Logic.checkOpenLevel(uiType, data?.num(0), data?.num(1), true, forHero);
  }

  /** Pieces of the main screen and prompts come and go by themselves, and change nothing for others. */
  private isWindow(uiType: number): boolean {
    return uiType >= FIRST_WINDOW && !this.traits(uiType).isPrompt;
  }
  /** Of these only the newest is seen. */
  private isStacked(uiType: number): boolean {
    return this.isWindow(uiType) && uiType < FIRST_DIALOG && !this.traits(uiType).besideScene;
  }
  /** A stacked window hides the others. */
  private checkOpenUi(uiType: number): void {
    this._backViews.delete(uiType);
    if (!this.isStacked(uiType)) return;
    for (const [other, window] of this._views) {
      if (other === uiType || !this.isStacked(other) || !window.visible) continue;
      window.visible = false;
      this._backViews.add(other);
    }
  }
  /** A stacked window has closed: when no other is seen, the one hidden last comes back. */
  private unstack(): void {
    const behind = [...this._backViews].flatMap((uiType) => this._views.get(uiType) ?? []);
    const place = (window: UIBase) => window.parent?.getChildIndex(window) ?? -1;
    const top = behind.reduce<UIBase | null>((best, window) => (best && place(best) > place(window) ? best : window), null);
    const covered = [...this._views].some(([uiType, window]) => window.visible && this.isStacked(uiType));
    if (top && !covered) {
      top.visible = true;
      this._backViews.delete(top.uiType);
    }
    gd.player.sendNotif('windowClosed');
  }

  private coversScene(window: UIBase): boolean {
    return Capability.mobileUI && window instanceof PopCommon && !traitsOf(window).besideScene;
  }
  /** On the touch layout a full window hides the scene and the main screen until none is seen, be they closed or behind another window. */
  private fullWindowsChanged(window: UIBase, isNew = false): void {
    const before = Capability.onBack;
    Capability.onBack = [...this._views].filter(([uiType, open]) => this.coversScene(open) && !this._backViews.has(uiType)).length;
    const covers = this.coversScene(window);
    if (covers && gameVars.isAdroid) ncm.changeNotice7P();
    if ((isNew && covers) || !before !== !Capability.onBack) this.hideWithshowOrHide(!Capability.onBack, window.uiType);
  }
  hideWithshowOrHide(show: boolean, uiType: number): void {
    for (const window of this._views.values()) if (traitsOf(window).besideScene) window.visible = show;
    const main = this.getUI<MainScreen>(UIType.mainScreen);
    if (!main) return;
    this._views.get(uiType)?.scale.set(show ? 1 : Logic.fullScale());
    main.showOrHideforMB(show);
  }
  /** Whether a full window covers the scene. */
  checkHasPopUI(): boolean {
    return Capability.onBack > 0;
  }
  /** The small prompts go and come with the main screen. */
  someTipsShowOrHinde(show: boolean): void {
    zorlGame.baseLayer.prompts.visible = show;
  }
  /** The map changes: the windows through which one enters a map close. */
  hideArpgEnterUI(): void {
    for (const [uiType, window] of this._views) if (traitsOf(window).leadsToMap) this.hide(uiType);
  }
}
