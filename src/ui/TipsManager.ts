// Shows tooltips by kind: one at the pointer, and up to two beside it to compare.
import type { Container, PointData } from 'pixi.js';
import type { GridData } from '../data/items/GridData.ts';
import { Box } from '../engine/box.ts';
import { TP } from '../engine/touch.ts';
import { cm, gameEventCenter, mStage, zorlGame } from '../globals.ts';
import { Capability } from '../shell/Capability.ts';
import type { IGameEventHandler } from '../shell/GameEventCenter.ts';
import { ItemCol } from '../tables/items.ts';
import type { Pointed, TipBase } from './TipBase.ts';
import { UIType } from './uiTypes.ts';

export type TipTable = Record<number, new () => TipBase>;
/** A button of the touch layout; it shows where `fits` holds. With the mouse the tooltip tells what two clicks do: the first that fits of those marked `twice`. */
export type TipAction = {
  label: string;
  twice?: boolean;
  fits(piece: Partial<GridData>): boolean;
  run(piece: Partial<GridData>): void;
};
/** By the `from` of the piece. */
export type TipActions = Record<number, readonly TipAction[]>;

const EQUIPMENT = 0;
const FASHION = 35;
const FASHION_SLOTS = [61, 62];
/** Whoever asks so closes the tip itself. */
const STAYS = 27;
/** It explains a part, which stays in sight. */
export const OF_PART = 28;
/** From the edges of the stage. */
const MARGIN = 20;
/** Where there is room a phone draws their letters of 14 as 18: eleven pixels high. */
const ON_PHONES = 18 / 14;
/** A touch that moves farther is no tap. */
const DRAG = 8;
/** From the middle of a touched cell to beyond its edge. */
const FINGER = 36;
/** Taps in a scroller of that name don't close the tip that holds it. */
const BODY = 'arm_s';

export class TipsManager implements IGameEventHandler {
  /** Tooltip classes by type. */
  readonly classes: TipTable;
  readonly actions: TipActions;
  /** Holds the main tip and those beside it, so that they move together. */
  private readonly row = new Box();
  /** The one view of each kind and place. */
  private readonly views = new Map<string, TipBase>();
  /** The main one, and those beside it. */
  readonly shown: TipBase[] = [];
  /** By how much they are wider than the stage, and whether the last touch has moved them. */
  private excess = 0;
  private dragged = false;
  private from?: number | undefined;
  private at = { x: 0, y: 0 };

  constructor(classes: TipTable, actions: TipActions) {
    this.classes = classes;
    this.actions = actions;
  }
  init(): void {
    zorlGame.baseLayer.getLayerByUIType(UIType.tips).addChild(this.row);
    gameEventCenter.addListener(1, this);
    mStage.on('pointerdown', ({ target }) => {
      if (within(target, (it) => it === this.row)) return;
      this.dragged = false;
      this.closeByTouch();
    });
    mStage.on('wheel', ({ deltaY }) => {
      const turned = this.shown.map((tip) => tip.turn(deltaY));
      // What it explains has moved away from under the mouse.
      if (!this.endsByTouch && this.from !== STAYS && !turned.includes(true)) this.closeTip();
    });
  }

  /** `from` tells who asks; a place in the data counts more than `x` and `y`, and without any it opens at the pointer. Mode 2 and 3 stand beside the first. */
  showTips(type: number, data?: unknown, from?: number, x = 0, y = 0, mode: 1 | 2 | 3 = 1): void {
    const kind = type === EQUIPMENT && this.isSJSJ(data) ? FASHION : type;
    const Made = this.classes[kind];
    if (!Made) return;
    for (const other of this.shown.splice(mode - 1)) other.hide();
    const key = `${kind} ${mode}`;
    const tip = this.views.get(key) ?? this.make(Made);
    this.views.set(key, tip);
    tip.tipsType = kind;
    this.row.addChild(tip);
    this.shown.push(tip);
    tip.show(data, from);
    const { xx, yy } = Object(data) as Pointed;
    tip.touchEnabled = Capability.mobileUI;
    tip.touchChildren = Capability.mobileUI || tip.hasButtons;
    if (mode === 1) {
      this.from = from;
      this.at = { x: xx || x || mStage.pointer.x, y: yy || y || mStage.pointer.y };
    }
    this.place();
  }
  private make(Made: new () => TipBase): TipBase {
    const tip = new Made();
    tip.on('pointerdown', ({ global }) => this.drag(global.x));
    tip.on(TP, ({ target }) => {
      if (!within(target, (it) => it instanceof Box && it.name === BODY)) this.closeByTouch();
    });
    return tip;
  }
  closeTip(): void {
    for (const tip of this.shown.splice(0)) tip.hide();
  }
  /** Fashion weapons and clothes have a tip of their own. */
  isSJSJ(data: unknown): boolean {
    const { config, itemId = 0 } = Object(data) as GridData;
    return FASHION_SLOTS.includes((config ?? cm.item[itemId])?.[ItemCol.slot] ?? 0);
  }
  centerEventHandler(id: number): void {
    if (id === 1) this.place();
  }
  /** Three side by side need more than a small screen: they follow the finger. */
  private drag(from: number): void {
    this.dragged = false;
    if (this.excess <= 0) return;
    const start = this.row.x - from;
    const move = mStage.on('pointermove', ({ global }) => {
      this.dragged ||= Math.abs(global.x - from) > DRAG;
      if (this.dragged) this.row.x = Math.max(MARGIN - this.excess, Math.min(start + global.x, MARGIN));
    });
    const end = mStage.on('pointerup', () => {
      move();
      end();
    });
  }
  /** The next touch elsewhere closes what is shown. */
  get endsByTouch(): boolean {
    const [first] = this.shown;
    return !!first && (Capability.mobileUI || first.hasButtons) && this.from !== STAYS;
  }
  private closeByTouch(): void {
    if (this.endsByTouch && !this.dragged) this.closeTip();
  }
  /** A finger's own row stays free, for what comes next in it is touched next, and so does a part that is explained; what is too tall for that stands to the left. */
  private beside({ x, y }: PointData, width: number, height: number): PointData {
    if (!Capability.mobileUI && this.from !== OF_PART) return { x, y };
    if (y + FINGER + height <= zorlGame.getStageHeight() - MARGIN) return { x, y: y + FINGER };
    if (y - FINGER - height >= MARGIN) return { x, y: y - FINGER - height };
    return { x: x - FINGER - width >= MARGIN ? x - FINGER - width : x + FINGER, y };
  }
  /** Side by side at the pointer, as far as the stage has room; the panels are as tall as the tallest. */
  place(): void {
    const [first, second] = this.shown;
    if (!first) return;
    let height = Math.max(...this.shown.map((tip) => tip.height));
    let width = 0;
    for (const tip of this.shown) {
      if (second) tip.stretch(height);
      tip.position.set(width, 0);
      width += tip.width;
    }
    const room = Math.min((mStage.stageWidth - 2 * MARGIN) / width, (zorlGame.getStageHeight() - 2 * MARGIN) / height);
    const scale = mStage.isSmall ? Math.max(1, Math.min(ON_PHONES, room)) : 1;
    this.row.scale.set(scale);
    width *= scale;
    height *= scale;
    this.excess = width + 2 * MARGIN - mStage.stageWidth;
    const { x, y } = this.beside(zorlGame.offsetView.toLocal(this.at), width, height);
    this.row.position.set(inside(x, width, mStage.stageWidth), inside(y, height, zorlGame.getStageHeight()));
  }
}

const inside = (at: number, size: number, stage: number): number => Math.max(MARGIN, Math.min(at, stage - size - MARGIN));
function within(target: Container | null, is: (it: Container) => boolean): boolean {
  for (let at = target; at; at = at.parent) if (is(at)) return true;
  return false;
}
