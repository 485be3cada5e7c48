// Opens, closes and finds windows by their number.
import type { Container } from 'pixi.js';
import { clock, gd, mStage, ncm, zorlGame } from '../globals.ts';
import { gameVars } from '../host/gameVars.ts';
import { Capability } from '../shell/Capability.ts';
import { Vars } from '../shell/Vars.ts';
import { Logic } from '../utils/Logic.ts';
import { canDrag } from './dragging.ts';
import { PopCommon } from './PopCommon.ts';
import { UIBase } from './UIBase.ts';
import type { UIData } from './UIData.ts';
import { UIType } from './uiTypes.ts';

export type WindowTable = Record<number, new () => UIBase>;
/** What the main screen (202) does while full windows cover it. */
type MainScreen = UIBase & { showOrHideforMB(show: boolean): void; showOrHideMoney(show: boolean): void };

const CONSOLE_KEY = 'F8';
const isStacked = (uiType: number) => uiType >= 300 && uiType < 600;
/** Not opened on the hero trial's maps. */
const NO_TRIAL = new Set<number>([UIType.character, UIType.bag, UIType.trade, UIType.auction, UIType.oldAuction]);
const REVIEWED = new Set<number>([UIType.firstCharge, UIType.activities, UIType.sevenDayGifts, UIType.buyItem, UIType.firstPurchase]);
const REVIEWED_IOS = new Set<number>([...REVIEWED, UIType.store, UIType.itemSources, UIType.auction, UIType.oldAuction]);
/** They go with the main screen, besides what stands beside the scene. */
const WITH_MAIN_SCREEN = [
  UIType.storage,
  UIType.bag,
  UIType.recycling,
  UIType.character,
  UIType.trade,
  UIType.zodiac,
  UIType.dragonPatterns,
  UIType.experienceBuff,
];
const KEEPS_MONEY_AWAY = new Set<number>([UIType.spiritPower, UIType.wardrobe, UIType.touchChat]);
/** Prompts that wait while a full window is open: a call for help, a boss that is back, a buff to choose, a countdown. */
const SMALL_PROMPTS = new Set<number>([UIType.callForHelp, UIType.bossPrompt, UIType.lentSkill, UIType.godsWarCountdown]);

export class UIManager {
  /** Where the player has left a window; it opens there again. */
  readonly uiPoint: Record<number, [x: number, y: number] | undefined> = {};
  /** Windows that the Escape key closes. */
  readonly escViewType = [UIType.rules];
  /** When each window was last opened, on the clock. */
  readonly uiCreateTimeDic: Record<number, number> = {};
  private readonly _views = new Map<number, UIBase>();
  /** Stacked windows that a newer one hides. */
  private readonly _backViews = new Set<number>();
  /** Window classes by number. */
  readonly bindingrelation: WindowTable;
  /** Those of the desktop layout that have the number of a touch window. */
  private readonly desktop: WindowTable;
  constructor(windows: WindowTable, desktop: WindowTable = {}) {
    this.bindingrelation = windows;
    this.desktop = desktop;
  }
  init(): void {
    mStage.on('keydown', ({ key }) => {
      if (key === 'Escape') for (const uiType of this.escViewType) this.hide(uiType);
      if (key === CONSOLE_KEY && Vars.debug && !Capability.mobileUI) this.showOrHide(UIType.console);
    });
    mStage.on('pointerdown', ({ target }) => this.bringToFront(target));
  }

  /** Of windows that the player can arrange, the one touched comes to the top. */
  private bringToFront(touched: Container | null): void {
    for (let at = touched; at; at = at.parent) if (at instanceof UIBase && canDrag(at.uiType)) at.parent?.addChild(at);
  }

  /** Whether the window is built at all: whoever opens it by a button hides the button when it isn't. */
  has(uiType: number): boolean {
    return uiType in this.bindingrelation;
  }
  getUI<W extends UIBase = UIBase>(uiType: number): W | undefined {
    return this._views.get(uiType) as W | undefined;
  }

  /** `check` asks whether the map and the player's level allow it, `forHero` the hero's; `index` is its place in the layer, -1 the top. */
  show(uiType: number, data: UIData | null = null, check = true, forHero = false, index = -1): UIBase | null {
    if (gd.tianti.tweening || this.isReviewed(uiType)) return null;
    if (uiType === UIType.recharge) {
      Logic.checkOpenRecharge(false);
      return null;
    }
    if (check && !this.isAllowed(uiType, data, forHero)) return null;
    const Made = (!Capability.mobileUI && this.desktop[uiType]) || this.bindingrelation[uiType];
    if (!Made) {
      ncm.err(`没有id为${uiType}的面板`);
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
    const layer = zorlGame.baseLayer.getLayerByUIType(uiType);
    layer.addChildAt(
      window,
      index < 0 ? layer.children.length - (window.parent === layer ? 1 : 0) : Math.min(index, layer.children.length),
    );
    if (!open && this.coversScene(window)) this.fullWindowsChanged(window);
    window.show(data);
    gd.activity.visit(uiType, data?.num(0) ?? 0);
    if (Capability.mobileUI && SMALL_PROMPTS.has(uiType) && this.checkHasPopUI()) window.visible = false;
    return window;
  }
  hide(uiType: number): void {
    if (gd.tianti.tweening) return;
    const window = this._views.get(uiType);
    this._backViews.delete(uiType);
    if (window) {
      this._views.delete(uiType);
      const covered = this.coversScene(window);
      window.preDis();
      if (covered) this.fullWindowsChanged(window);
    }
    if (isStacked(uiType)) this.unstack();
  }
  /** The window that was opened last, of those that lie over the scene. */
  closeNewest(): void {
    const open = [...this._views].filter(([, window]) => window instanceof PopCommon && window.visible);
    const [newest] = open.sort(([a], [b]) => (this.uiCreateTimeDic[b] ?? 0) - (this.uiCreateTimeDic[a] ?? 0));
    if (newest) this.hide(newest[0]);
  }
  showOrHide(uiType: number, data: UIData | null = null): UIBase | null {
    if (!this._views.has(uiType)) return this.show(uiType, data);
    this.hide(uiType);
    return null;
  }

  /** Editions under review show nothing that their players would not see. */
  private isReviewed(uiType: number): boolean {
    const { LMGS, isIOS, checkLMGSUI, banshu } = gameVars;
    return (LMGS && isIOS && checkLMGSUI && REVIEWED_IOS.has(uiType)) || (banshu && REVIEWED.has(uiType));
  }
  private isAllowed(uiType: number, data: UIData | null, forHero: boolean): boolean {
    const { config } = gd.map;
    if (config && NO_TRIAL.has(uiType) && (config.id === 62001 || config.cls === 58)) {
      ncm.err('该场景无法打开此面板');
      return false;
    }
    return Logic.checkOpenLevel(uiType, data?.num(0), data?.num(1), true, forHero);
  }

  /** A stacked window hides the others, except those that stand beside the scene. */
  private checkOpenUi(uiType: number): void {
    this._backViews.delete(uiType);
    if (!isStacked(uiType) || Logic.specialUI(uiType)) return;
    for (const [other, window] of this._views) {
      if (other === uiType || !isStacked(other) || Logic.specialUI(other) || !window.visible) continue;
      window.visible = false;
      this._backViews.add(other);
    }
  }
  /** A stacked window has closed: the one hidden last comes back. */
  private unstack(): void {
    const behind = [...this._backViews].flatMap((uiType) => this._views.get(uiType) ?? []);
    const place = (window: UIBase) => window.parent?.getChildIndex(window) ?? -1;
    const top = behind.reduce<UIBase | null>((best, window) => (best && place(best) > place(window) ? best : window), null);
    if (top) {
      top.visible = true;
      this._backViews.delete(top.uiType);
    }
    this.hide(792);
    gd.player.sendNotif('windowClosed');
  }

  private coversScene(window: UIBase): boolean {
    return Capability.mobileUI && window instanceof PopCommon && !Logic.specialUI(window.uiType);
  }
  /** On the touch layout the first full window hides the scene and the main screen, and the last one brings them back. */
  private fullWindowsChanged(window: UIBase): void {
    Capability.onBack = [...this._views.values()].filter((open) => this.coversScene(open)).length;
    if (gameVars.isAdroid) ncm.changeNotice7P();
    const open = this._views.has(window.uiType);
    if (open || !Capability.onBack) this.hideWithshowOrHide(!open, window.uiType);
  }
  hideWithshowOrHide(show: boolean, uiType: number): void {
    for (const other of WITH_MAIN_SCREEN) {
      const window = this._views.get(other);
      if (window) window.visible = show;
    }
    const main = this.getUI<MainScreen>(202);
    if (!main) return;
    if (gameVars.isAdroid) this._views.get(uiType)?.scale.set(show ? 1 : Capability.androidScale);
    main.showOrHideforMB(show);
    if (!KEEPS_MONEY_AWAY.has(uiType)) main.showOrHideMoney(!show);
  }
  /** Whether a full window covers the scene. */
  checkHasPopUI(): boolean {
    return Capability.onBack > 0;
  }
  /** The small prompts go and come with the main screen. */
  someTipsShowOrHinde(show: boolean): void {
    for (const [uiType, window] of this._views) if (SMALL_PROMPTS.has(uiType)) window.visible = show;
  }
  /** The map changes: the windows through which one enters a map close. */
  hideArpgEnterUI(): void {
    for (const [uiType, window] of this._views) if (window instanceof PopCommon && !Logic.specialUI(uiType)) this.hide(uiType);
  }
}
