// A running guide: step after step, as the player does what it says. Whoever does something else goes her own way.
import type { Container } from 'pixi.js';
import { Box } from '../../engine/box.ts';
import { TP } from '../../engine/touch.ts';
import { clock, cm, emIns, gd, guim, mStage, uim, zorlGame } from '../../globals.ts';
import { Button } from '../../kit/button.ts';
import { List } from '../../kit/list.ts';
import type { GuideRow, GuideStepRow } from '../../tables/guides.ts';
import { Logic } from '../../utils/Logic.ts';
import { splitNum } from '../../utils/packed.ts';
import type { Npc } from '../../world/Npc.ts';
import { isCalm } from '../news.ts';
import type { UIBase } from '../UIBase.ts';
import type { TaskState } from './GuideManager.ts';
import { GuideView } from './GuideView.ts';
import { windowOf } from './room.ts';

const TICK = 100;
const TWICE = 400;
/** So long a target may be missing, and a step may wait for the player. */
const PATIENCE = 15_000;
/** Ways on when a guide ends. */
const QUIETLY = 39;
const AND_TELL = 40;
const NEXT_WAY = 4;

/** Names the first cell that holds something. */
const FILLED = 'filled';
const isFilled = (cell: unknown) => !!(cell as { config?: unknown } | undefined)?.config;
/** The part of that name which lies highest; "list.2" is a row of it, "list.filled" the first that isn't empty, "list.2.btn_get" a part of that row, "btn_a|btn_b" whichever is there. */
function findTarget(target: string, at: Container | undefined): Box | undefined {
  if (target.includes('|')) {
    for (const one of target.split('|')) {
      const found = findTarget(one, at);
      if (found) return found;
    }
    return undefined;
  }
  const [name, row, part] = target.split('.');
  if (!at?.visible) return undefined;
  for (const child of at.children.toReversed()) {
    const found = findTarget(target, child);
    if (found) return found;
  }
  if (!(at instanceof Box) || at.name !== name) return undefined;
  if (row === undefined) return at;
  const found = at instanceof List ? at.row(row === FILLED ? at.items.source.findIndex(isFilled) : Number(row)) : undefined;
  return part && found ? findTarget(part, found) : found;
}
/** No hand shows a button that does nothing yet. */
const isIdle = (part: Box | undefined): boolean => part instanceof Button && !part.enabled;
/** Where a step's part stands. */
function groundOf({ window }: GuideStepRow): Container | undefined {
  if (window === undefined) return zorlGame.baseLayer.alerts;
  return [window].flat().flatMap((uiType) => uim.getUI(uiType) ?? [])[0];
}

/** The layer of the game on which a part stands. */
function layerOf(part: Container): Container {
  const { parent } = zorlGame.baseLayer.popLayer;
  let at = part;
  while (at.parent && at.parent !== parent) at = at.parent;
  return at;
}
/** What the player has opened explains itself at once, unless something else lies over it; a part from below the windows waits for a calm moment, until she has left a talk or a full window, and until nothing lies over it. */
function comesLater(part: Box): boolean {
  const { popLayer } = zorlGame.baseLayer;
  const layers = popLayer.parent?.children ?? [];
  const area = part.getBounds().rectangle;
  const isBelow = layers.indexOf(layerOf(part)) < layers.indexOf(popLayer);
  if (isBelow) return !isCalm() || gd.arpgInst.talks || uim.isReading || uim.isCovered(area);
  const window = windowOf(part);
  return !!window && uim.isUnderAnother(area, window);
}

export class GuideBase {
  private readonly steps: readonly GuideStepRow[];
  private readonly view = new GuideView();
  private readonly ended: () => void;
  /** The one that it belongs to, as it stood then. */
  readonly task: TaskState | undefined;
  private at = 0;
  /** When the last step was done. */
  private done = Number.NEGATIVE_INFINITY;
  private waits = 0;
  private timer = 0;
  private watched: Box | undefined;
  private window: UIBase | undefined;
  private unwatch = () => {};
  private leave = () => {};

  constructor({ steps }: GuideRow, ended: () => void, task?: TaskState) {
    this.steps = steps;
    this.ended = ended;
    this.task = task;
  }
  get target(): Box | null {
    return this.view.visible ? this.view.base : null;
  }
  /** It has pointed at something and has not yet ended, also between two steps. */
  get hasBegun(): boolean {
    return this.at > 0 || !!this.target;
  }
  start(): void {
    this.standOver();
    this.view.visible = false;
    this.timer = clock.every(TICK, () => this.follow());
    this.leave = mStage.on('pointerdown', ({ global }) => {
      const isElsewhere = this.view.visible && !this.view.base?.hitTest(global.x, global.y);
      // The second half of a double tap belongs to the last step.
      if (isElsewhere && clock.now - this.done > TWICE) this.tiaoguoGuide();
    });
    this.follow();
  }
  /** Above everything but questions, and above the one that it is about. */
  private standOver(target?: Box): void {
    const { alerts, tips } = zorlGame.baseLayer;
    const layer = target && layerOf(target) === alerts ? alerts : tips;
    layer.addChild(this.view);
  }
  private follow(): void {
    const step = this.steps[this.at];
    if (!step) {
      this.tiaoguoGuide();
      return;
    }
    if (step.id === QUIETLY || step.id === AND_TELL) {
      this.skinOpenPopGuide(step.id);
      return;
    }
    const found = findTarget(step.target, groundOf(step));
    const target = isIdle(found) ? undefined : found;
    // She has closed the window that it is about, or talks to somebody else who has such a part, too.
    if (this.window?.destroyed || (target && this.isAside)) {
      this.tiaoguoGuide();
      return;
    }
    // One hint at a time.
    const early = !!target && (comesLater(target) || guim.target !== this.target);
    if (!early && !emIns.firstPlayer?.pathArr?.length) this.waits += TICK;
    if (this.waits > PATIENCE) {
      this.tiaoguoGuide();
      return;
    }
    // Whoever does it before it is pointed at needs no hint.
    if (target && target !== this.watched) this.watch(target);
    if (!target || early) {
      this.view.visible = false;
      return;
    }
    if (target !== this.view.base || step !== this.view.step) this.standOver(target);
    this.view.init1(step, target);
  }
  /** Whether she talks to somebody else than the task leads to. */
  private get isAside(): boolean {
    const [goal = 0] = splitNum(cm.task[this.task?.id ?? 0]?.goals, '#');
    const [kind, deliver = 0] = splitNum(cm.goals[goal]?.link, '#');
    const wanted = kind === 2 && cm.deliver[deliver]?.npcId;
    const met = (gd.arpgInst.mDialogNPC as Npc | undefined)?.npcObject.mapnpcid;
    return !!wanted && !!met && wanted !== met;
  }
  /** A tap on the target leads on. */
  private watch(target: Box): void {
    this.unwatch();
    this.watched = target;
    this.window = windowOf(target);
    const next = () => {
      this.unwatch();
      this.window = undefined;
      this.at++;
      this.done = clock.now;
      this.waits = 0;
      this.view.visible = false;
    };
    target.on(TP, next);
    this.unwatch = () => {
      this.watched = undefined;
      if (!target.destroyed) target.off(TP, next);
    };
  }
  skinOpenPopGuide(kind: number): void {
    this.tiaoguoGuide();
    Logic.checkLinkOpen2(cm.taskRecommend[NEXT_WAY]?.event);
    if (kind === AND_TELL) gd.player.sendNotif('guideTakesOver', false);
  }
  /** Ends it, done or not. */
  tiaoguoGuide(): void {
    clock.clear(this.timer);
    this.unwatch();
    this.leave();
    this.view.dispose();
    this.ended();
  }
}
