// Animations that windows ask for by name: sparkles round cells, and what tells that something has worked or failed.
import type { Canvas } from '@napi-rs/canvas';
import type { Frames } from '../../src/engine/sheet.ts';
import { type Effects, effectSheet } from './effects.ts';
import type { Color } from './numbers.ts';

type Named = {
  effect: Effects;
  color?: Color /** The point of the picture, from its upper left, where the effect's middle lies. */;
  at?: readonly [x: number, y: number];
};

/** Cells put them where the sparkles of that quality have always been; they lie round a cell of 60. */
function sparkle(quality: number): Named {
  const at = quality > 29 ? [41, 41] : quality > 24 ? [72, 75] : [quality === 23 ? 36 : 35, 36];
  const colors: readonly Color[] = ['#ffb066', '#ff8a7a', '#ffe27a', '#7affe6', '#ff9ad8', '#d58cff'];
  return { effect: 'cell', color: colors[quality % colors.length], at: at as [number, number] };
}
const worked: Named = { effect: 'success' };
const failed: Named = { effect: 'death', color: '#ff8a7a' };
const NAMES: Record<string, Named> = {
  succEff: worked,
  clSuc_eff: worked,
  suitEff: worked,
  qStarSuccessEff: worked,
  soulSuccess: { effect: 'success', color: '#d58cff' },
  jihuo_eff: worked,
  juexue_success: worked,
  task_complete: worked,
  failureEff: failed,
  clFail_eff: failed,
  soulFailure: failed,
  juexue_fail: failed,
  h5ShortCut_eff2: { effect: 'hit', color: '#ffe27a' },
  grid_gold_eff: { effect: 'cell', color: '#ffe27a' },
  grid_red_eff: { effect: 'cell', color: '#ff8a7a' },
  startbtn_eff: { effect: 'button' },
  act_effect: { effect: 'circle' },
};

export function namedSheet(name: string): { canvas: Canvas; frames: Frames } | null {
  const quality = /^grid_eff\/(?:qualitys|lh_quality)(\d+)$/.exec(name)?.[1];
  const found = quality ? sparkle(Number(quality)) : Object.hasOwn(NAMES, name) ? NAMES[name] : undefined;
  if (!found) return null;
  const { canvas, frames } = effectSheet(found.effect, found.color);
  if (!found.at) return { canvas, frames };
  const [x, y] = found.at;
  const moved = frames.frames.map((frame) => ({ ...frame, left: frame.left + x - frames.ox, top: frame.top + y - frames.oy }));
  return { canvas, frames: { ...frames, width: x * 2, height: y * 2, ox: x, oy: y, frames: moved } };
}
