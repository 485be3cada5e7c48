// Points at a part of the interface: everything else grows dark, a hand and a text say what to do.
import { Graphics, Rectangle } from 'pixi.js';
import { Box } from '../../engine/box.ts';
import { clock, mStage, zorlGame } from '../../globals.ts';
import { Image } from '../../kit/image.ts';
import { Label } from '../../kit/label.ts';
import type { GuideStepRow } from '../../tables/guides.ts';
import { areaOf, hides, keptAround, roomBeside } from './room.ts';

/** These point at nothing. */
const HIDDEN = [27, 31];
const FAR = 4000;
const HAND = 48;
const CORNER = 14;
/** So far the corners move out and back, as the hand does. */
const BEAT = 4;

/** Darkens all but a hole; touches go through it. */
export class GuideShade extends Box {
  private readonly dark = new Graphics();
  protected override createChildren(): void {
    this.addChild(this.dark);
  }
  showHole({ x, y, width, height }: Rectangle): void {
    this.dark
      .clear()
      .rect(-FAR, -FAR, 2 * FAR, FAR + y)
      .rect(-FAR, y + height, 2 * FAR, FAR)
      .rect(-FAR, y, FAR + x, height)
      .rect(x + width, y, FAR, height)
      .fill({ color: 0, alpha: 0.45 });
  }
}

/** Which way the hand turns and comes from: above, left, below, right. */
const HANDS = {
  1: { rotation: 180, dx: 0, dy: -1 },
  2: { rotation: 90, dx: -1, dy: 0 },
  3: { rotation: 0, dx: 0, dy: 1 },
  4: { rotation: -90, dx: 1, dy: 0 },
} as const;

/** With the way that it goes to and fro. */
const REACH = HAND + 12;
/** The hand at that side of a part, and beyond it the words, which are so large. */
function handAt({ x, y, width, height }: Rectangle, side: keyof typeof HANDS, words: { width: number; height: number }) {
  const { dx, dy } = HANDS[side];
  const at = { x: x + (width * (1 + dx)) / 2, y: y + (height * (1 + dy)) / 2 };
  const hand = new Rectangle(at.x + (dx * REACH - HAND) / 2, at.y + (dy * REACH - HAND) / 2, HAND, HAND);
  const left = at.x + dx * (REACH + 8) + ((dx - 1) * words.width) / 2;
  const top = at.y + dy * (REACH + 8) + ((dy - 1) * words.height) / 2;
  return { ...HANDS[side], at, hand, beyond: new Rectangle(left, top, words.width, words.height) };
}

/** Where no side is free the hand lies on the end of the part itself, if that has room: whoever taps the hand taps what it shows. */
function handOn(rect: Rectangle, side: keyof typeof HANDS, words: { width: number; height: number }) {
  const beside = handAt(rect, side, words);
  if (rect.width < 2 * REACH || rect.height < HAND) return beside;
  const at = { x: rect.right - REACH, y: rect.y + rect.height / 2 };
  return { ...beside, ...HANDS[4], at, hand: new Rectangle(at.x, at.y - HAND / 2, REACH, HAND) };
}

export class GuideView extends Box {
  private _base: Box | null = null;
  private _step: GuideStepRow | null = null;
  private readonly shade = new GuideShade();
  private readonly marks = Object.fromEntries(
    ['left_top', 'left_down', 'right_down', 'right_top'].map((name) => [name, new Graphics()]),
  ) as Record<'left_top' | 'left_down' | 'right_down' | 'right_top', Graphics>;
  private readonly grp_point = new Box();
  private readonly bubble = new Box();
  private readonly text = new Label();
  private readonly plate = new Image();
  private drawn = '';

  protected override createChildren(): void {
    this.touchChildren = false;
    this.grp_point.addChild(Object.assign(new Image(), { source: 'pointing', width: HAND, height: HAND, x: -HAND / 2 }));
    Object.assign(this.plate, { source: 'card', grid: 16 });
    Object.assign(this.text, { x: 20, y: 16, width: 200, lineHeight: 24 });
    this.bubble.addChild(this.plate, this.text);
    this.addChild(this.shade, ...Object.values(this.marks), this.grp_point, this.bubble);
  }
  /** Shows a step at its target, as large as it is drawn there; again while the target moves or more appears around it. */
  init1(step: GuideStepRow, base: Box): void {
    this._base = base;
    this._step = step;
    this.visible = !HIDDEN.includes(step.id);
    const rect = areaOf(base, zorlGame.offsetView);
    const now = JSON.stringify([step, rect.x, rect.y, rect.width, rect.height, keptAround(base, zorlGame.offsetView)]);
    if (now === this.drawn) return;
    this.drawn = now;
    this.init(rect, step, base);
  }
  get step(): GuideStepRow | null {
    return this._step;
  }
  get base(): Box | null {
    return this._base;
  }
  private init(rect: Rectangle, { direction, showText }: GuideStepRow, base: Box): void {
    const { x, y, width: w, height: h } = rect;
    this.shade.showHole(rect);
    this.removeAllTween();
    const corners = {
      left_top: [x, y, 0],
      right_top: [x + w, y, 90],
      right_down: [x + w, y + h, 180],
      left_down: [x, y + h, 270],
    } as const;
    for (const [name, [cx, cy, turn]] of Object.entries(corners)) {
      const mark = this.marks[name as keyof typeof corners];
      mark.clear().moveTo(0, CORNER).lineTo(0, 0).lineTo(CORNER, 0).stroke({ color: 0xf7d187, width: 3 });
      mark.position.set(cx, cy);
      mark.angle = turn;
      const out = { x: cx + Math.sign(cx - x - w / 2) * BEAT, y: cy + Math.sign(cy - y - h / 2) * BEAT };
      clock.tween<Graphics>(mark).to(out, 400).to({ x: cx, y: cy }, 400).loop();
    }
    this.text.markup = showText;
    const [width, height] = [Math.ceil(this.text.textWidth) + 40, this.text.textHeight + 32];
    Object.assign(this.plate, { width, height });
    // From another side where hand or words would lie on a price or a text.
    const stage = new Rectangle(0, 0, mStage.stageWidth, zorlGame.getStageHeight());
    const isFree = (area: Rectangle) => !hides(area, base, stage, zorlGame.offsetView);
    const sides = ([direction, 4, 2, 3, 1] as const).map((side) => handAt(rect, side, { width, height }));
    const free = sides.find((one) => isFree(one.hand) && isFree(one.beyond));
    const { rotation, dx, dy, at, hand, beyond } =
      free ?? sides.find((one) => isFree(one.hand)) ?? handOn(rect, direction, { width, height });
    Object.assign(this.grp_point, { rotation, x: at.x, y: at.y });
    clock
      .tween<Box>(this.grp_point)
      .to({ x: at.x + dx * 12, y: at.y + dy * 12 }, 400)
      .to({ x: at.x, y: at.y }, 400)
      .loop();
    const wanted = new Rectangle(
      Math.max(8, Math.min(beyond.x, stage.width - width - 8)),
      Math.max(8, Math.min(beyond.y, stage.height - height - 8)),
      width,
      height,
    );
    const { x: bx, y: by } = free ? wanted : roomBeside(base, wanted, stage, zorlGame.offsetView, [rect, hand]);
    this.bubble.position.set(bx, by);
  }
  removeAllTween(): void {
    for (const part of [this.grp_point, ...Object.values(this.marks)]) clock.stopTweens(part);
  }
}
