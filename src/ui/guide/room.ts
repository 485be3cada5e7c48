// Finds room for what explains a part: outside its window, or else where it hides neither number nor button.
import { type Container, Rectangle } from 'pixi.js';
import { Button } from '../../kit/button.ts';
import { Label } from '../../kit/label.ts';
import { Scroller } from '../../kit/scroller.ts';
import { FIRST_WINDOW, UIBase } from '../UIBase.ts';

/** From one place that is tried to the next. */
const STEP = 8;

/** Where a part lies within another, as large as it is drawn there. */
export function areaOf(part: Container, within: Container): Rectangle {
  const { x, y } = within.toLocal({ x: 0, y: 0 }, part);
  const far = within.toLocal({ x: part.width, y: part.height }, part);
  return new Rectangle(x, y, far.x - x, far.y - y);
}
/** Further from the hand nobody would look for what it says. */
const NEAR = 160;
/** Texts are often shorter than the room that they have. */
function inkOf(part: Container, within: Container): Rectangle {
  const area = areaOf(part, within);
  if (!(part instanceof Label) || !part.width) return area;
  const ink = Math.min(area.width, (part.textWidth * area.width) / part.width);
  const before = { left: 0, center: 0.5, right: 1 }[part.align] * (area.width - ink);
  return new Rectangle(area.x + before, area.y, ink, area.height);
}
/** A hand must lie on no text, and what it says hides no number. */
const [ANY, NUMBERS] = [/\S/, /\d/];
/** Where buttons and such texts are, but for `left`; of a list only what its frame shows. */
function* inSight(at: Container, texts: RegExp, within: Container, left?: Container, frame?: Rectangle): Generator<Rectangle> {
  if (!at.visible || at === left) return;
  if (at instanceof Button || (at instanceof Label && texts.test(at.text))) {
    const area = inkOf(at, within);
    if (!frame || frame.intersects(area)) yield area;
    return;
  }
  const shown = at instanceof Scroller ? areaOf(at, within) : frame;
  for (const child of at.children) yield* inSight(child, texts, within, left, shown);
}
export function windowOf(part: Container): UIBase | undefined {
  let window: UIBase | undefined;
  for (let at: Container | null = part; at; at = at.parent) if (at instanceof UIBase) window = at;
  return window;
}
/** How much must stay in sight around a part: lists may fill later. */
export function keptAround(part: Container, within: Container): number {
  const window = windowOf(part);
  return window ? [...inSight(window, NUMBERS, within)].length : 0;
}
/** Whether a hand there would lie on a text or another button of the part's window, or beyond the stage. */
export function hides(hand: Rectangle, part: Container, stage: Rectangle, within: Container): boolean {
  const window = windowOf(part);
  const inside = hand.x >= 0 && hand.y >= 0 && hand.right <= stage.right && hand.bottom <= stage.bottom;
  return !inside || (!!window && [...inSight(window, ANY, within, part)].some((area) => area.intersects(hand)));
}
/** The room nearest to `wanted`, which has the size; `taken` stays free in any case. */
export function roomBeside(part: Container, wanted: Rectangle, stage: Rectangle, within: Container, taken: Rectangle[]): Rectangle {
  const window = windowOf(part);
  if (!window) return wanted;
  const { width, height } = wanted;
  const spots = [wanted];
  for (let x = 0; x + width <= stage.width; x += STEP)
    for (let y = 0; y + height <= stage.height; y += STEP) spots.push(new Rectangle(x, y, width, height));
  const far = ({ x, y }: Rectangle) => Math.hypot(x - wanted.x, y - wanted.y);
  spots.sort((a, b) => far(a) - far(b));
  const kept = [...taken, ...inSight(window, NUMBERS, within)];
  const free = (areas: Rectangle[]) => spots.find((spot) => !areas.some((area) => area.intersects(spot)));
  const outside = window.uiType < FIRST_WINDOW ? undefined : free([areaOf(window, within), ...kept]);
  const beside = outside && far(outside) < NEAR ? outside : free(kept);
  return beside ?? outside ?? wanted;
}
