// What covers what on the main screen: every button is tried in its middle, every text is compared with the others.
import { type Container, Rectangle, Text, updateRenderGroupTransforms } from 'pixi.js';
import { Box } from '../src/engine/box.ts';
import { NameMovieClip } from '../src/engine/movie.ts';
import { TP } from '../src/engine/touch.ts';
import type { Game } from '../src/game.ts';
import { HomeUIVirtual } from '../src/homeui/HomeUIVirtual.ts';
import { ButtonLine } from '../src/homeui/line/ButtonLine.ts';
import { Button } from '../src/kit/button.ts';
import { Image } from '../src/kit/image.ts';
import { Label } from '../src/kit/label.ts';
import { NoticeStack } from '../src/ui/NoticeStack.ts';
import { StandingNotice } from '../src/ui/StandingNotice.ts';
import { UIBase } from '../src/ui/UIBase.ts';

/** A part, where it stands on the stage, and the piece that it belongs to. */
type Part = { at: Container; box: Rectangle; piece: Container };
/** Points that are tried over the whole screen, and how far beside a part a tap may still be meant for it. */
const [MESH, NEAR] = [24, 16];
/** Letters are smaller than their line. */
const AIR = { x: 2, y: 6 };

const isWithin = (at: Container | null, other: Container): boolean => !!at && (at === other || isWithin(at.parent, other));
const overlap = (a: Rectangle, b: Rectangle, { x, y } = AIR): boolean =>
  Math.min(a.right, b.right) - Math.max(a.x, b.x) > x && Math.min(a.bottom, b.bottom) - Math.max(a.y, b.y) > y;
const cut = (a: Rectangle, b: Rectangle): Rectangle => {
  const [x, y] = [Math.max(a.x, b.x), Math.max(a.y, b.y)];
  return new Rectangle(x, y, Math.max(0, Math.min(a.right, b.right) - x), Math.max(0, Math.min(a.bottom, b.bottom) - y));
};
const placeOf = (at: Container): Rectangle => {
  const corners = [
    [0, 0],
    [at.width, 0],
    [0, at.height],
    [at.width, at.height],
  ].map(([x = 0, y = 0]) => at.toGlobal({ x, y }));
  const [xs, ys] = [corners.map(({ x }) => x), corners.map(({ y }) => y)];
  const [x, y] = [Math.min(...xs), Math.min(...ys)];
  return new Rectangle(x, y, Math.max(...xs) - x, Math.max(...ys) - y);
};
function textOf(at: Container): string {
  if (at instanceof Label) return at.text;
  if (at instanceof Text) return at.text;
  return at.children.map(textOf).find(Boolean) ?? '';
}
const nameOf = (at: Container): string => (at instanceof Box && at.name) || textOf(at) || at.constructor.name;
const tell = ({ at, piece }: Part): string => `"${nameOf(at)}" (${piece.constructor.name})`;

export function clashes({ mStage, zorlGame }: Game): string[] {
  const { root, boundary, safeLeft, safeTop, safeWidth, safeHeight } = mStage;
  const { world, unfolded, popLayer, notices, answers } = zorlGame.baseLayer;
  const screen = new Rectangle(0, 0, mStage.stageWidth, mStage.stageHeight);
  const safe = new Rectangle(safeLeft, safeTop, safeWidth, safeHeight);
  const buttons: Part[] = [];
  const texts: Part[] = [];
  const pictures: Part[] = [];
  updateRenderGroupTransforms(root.renderGroup, true);

  /** `view` is what masks leave to be seen. Answers to a tap hide for a moment what lies under them, and take no taps. */
  function walk(at: Container, piece: Container, view: Rectangle): void {
    if (!at.visible || at.alpha < 0.05 || at === world || at === answers) return;
    const own = at instanceof UIBase || at instanceof ButtonLine || at instanceof NoticeStack || at instanceof StandingNotice ? at : piece;
    const mask = at.mask as Container | null;
    const seen = mask ? cut(view, mask.getBounds().rectangle) : view;
    if (at instanceof Text) {
      const box = at.getBounds().rectangle;
      if (at.text.trim() && seen.contains(box.x + box.width / 2, box.y + box.height / 2))
        texts.push({ at, box: cut(box, seen), piece: own });
      return;
    }
    const box = placeOf(at);
    if (at instanceof Image && at.source && !(at instanceof NameMovieClip)) pictures.push({ at, box: cut(box, seen), piece: own });
    const isEmpty = at instanceof Label && !at.text;
    if (!isEmpty && at.listenerCount(TP) && at.eventMode === 'static' && seen.contains(box.x + box.width / 2, box.y + box.height / 2))
      buttons.push({ at, box: cut(box, seen), piece: own });
    for (const child of at.children) walk(child as Container, own, seen);
  }
  walk(root, root, screen);

  /** What lies under an unfolded list is back with the next touch, and under a window when it is closed. Notices have no business there. */
  const lists = [...unfolded.children, ...popLayer.children].filter(({ visible }) => visible).map((list) => placeOf(list as Container));
  const isUnder = ({ at, box }: Part) =>
    ![unfolded, popLayer, notices].some((layer) => isWithin(at, layer)) && lists.some((list) => overlap(list, box));
  const related = (a: Part, b: Part) =>
    isWithin(a.at, b.at) || isWithin(b.at, a.at) || isWithin(a.piece, b.piece) || isWithin(b.piece, a.piece);
  const faults: string[] = [];
  const open = buttons.filter((part) => !isUnder(part));
  for (const part of open) {
    const { at, box, piece } = part;
    const seen = cut(box, safe);
    // A bar from edge to edge is no button, and may go on behind the notch.
    if (at instanceof Button && (seen.width < box.width - 1 || seen.height < box.height - 1)) faults.push(`${tell(part)} stands outside`);
    const hit = boundary.hitTest(box.x + box.width / 2, box.y + box.height / 2);
    // A plate that takes taps may hold smaller buttons.
    if (!isWithin(hit, at) && !(hit && !(at instanceof Button) && isWithin(hit, piece)))
      faults.push(`${hit ? nameOf(hit) : 'nothing'} takes the tap on ${tell(part)}`);
  }
  const read = texts.filter((part) => !isUnder(part));
  for (const [i, text] of read.entries()) {
    for (const other of read.slice(i + 1))
      if (overlap(text.box, other.box)) faults.push(`${tell(text)} and ${tell(other)} are written over each other`);
    for (const button of open)
      if (!related(text, button) && overlap(text.box, button.box)) faults.push(`${tell(button)} and the text ${tell(text)} share a place`);
  }
  for (const picture of pictures.filter((part) => !isUnder(part)))
    for (const other of [...read, ...open])
      if (!related(picture, other) && overlap(picture.box, other.box))
        faults.push(`the picture ${(picture.at as Image).source} (${picture.piece.constructor.name}) and ${tell(other)} share a place`);
  for (const [i, button] of open.entries())
    for (const other of open.slice(i + 1))
      if (!related(button, other) && overlap(button.box, other.box)) faults.push(`${tell(button)} and ${tell(other)} share a place`);
  // Where nothing is drawn the world is seen, and taps are for whoever stands there. The stick hands them on.
  const drawn = [...pictures, ...texts, ...buttons].map(({ box }) => box.clone().pad(NEAR));
  const swallows = new Set<string>();
  for (let x = MESH / 2; x < screen.width; x += MESH)
    for (let y = MESH / 2; y < screen.height; y += MESH) {
      const hit = boundary.hitTest(x, y);
      const isFree = hit && !isWithin(hit, world) && !(hit.parent instanceof HomeUIVirtual) && !drawn.some((box) => box.contains(x, y));
      if (isFree) swallows.add(nameOf(hit));
    }
  return [...faults, ...[...swallows].map((name) => `${name} takes taps where nothing is drawn`)];
}
