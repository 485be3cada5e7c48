// The layers that everything stands on, found by window number. The numbers are keys, not heights.
import type { Container } from 'pixi.js';
import { Box } from '../engine/box.ts';
import { UIType } from './uiTypes.ts';

export class MainLayer {
  // Bottom to top.
  readonly world = new Box();
  readonly hud = new Box();
  /** What comes and goes on the main screen by itself: prompts, news, countdowns, a lent skill. */
  readonly prompts = new Box();
  /** A banner and map icons. */
  readonly commonLayer = new Box();
  readonly popLayer = new Box();
  readonly storyLayer = new Box();
  /** Dialogs, banners and prompts of 800 and more. */
  readonly dialogs = new Box();
  /** Lists that unfold from pieces of the main screen, also beside a small window. */
  readonly unfolded = new Box();
  /** Pieces of the main screen lifted above the windows. */
  readonly topLayer = new Box();
  readonly tips = new Box();
  /** The testers' tools. */
  readonly eyiIpLayer = new Box();
  readonly notices = new Box();
  readonly alerts = new Box();
  /** What the last tap has led to, in words. */
  readonly answers = new Box();

  private readonly own: Record<number, Box> = {
    [UIType.loading]: this.topLayer,
    [UIType.tips]: this.tips,
    // Among the windows: what is opened beside a talk lies above it.
    [UIType.npcDialogs]: this.popLayer,
    [UIType.newTask]: this.popLayer,
    [UIType.notices]: this.notices,
    [UIType.alerts]: this.alerts,
    // Above the window in which the piece was put on.
    [UIType.inheritance]: this.dialogs,
  };

  initContainer(root: Container): void {
    root.addChild(...Object.values(this).filter((it) => it instanceof Box));
    // Cool-downs change ten times a second: the figures of the world need not be laid out anew for them.
    this.hud.enableRenderGroup();
  }
  getLayerByUIType(uiType: number): Box {
    return this.own[uiType] ?? (uiType < 300 ? this.hud : uiType < 800 ? this.popLayer : this.dialogs);
  }
}
