// Marks on parts: the red dot of something to do, the glow of something ready. They belong to their part and end with it.
import { assign } from '../engine/assign.ts';
import type { Box } from '../engine/box.ts';
import { clock } from '../globals.ts';
import { Button } from '../kit/button.ts';
import { Image } from '../kit/image.ts';

/** The effects that `updateUIEff` knows. */
export const UIEffect = { BUTTON_EFF_RED: 'btn-glow' };

class Mark extends Image {}
const markOf = (target: Box, name: string) =>
  target.children.find((child) => child instanceof Mark && child.name === name) as Mark | undefined;

/** The red dot at the top right corner of a part, moved by `dx` and `dy`. */
export function updateHint(target: Box | null | undefined, on: boolean, dx = 0, dy = 0): void {
  if (!target) return;
  const old = markOf(target, 'hint');
  if (!on) {
    old?.dispose();
    return;
  }
  const dot = old ?? target.addChild(new Mark());
  assign(dot, { name: 'hint', source: 'hint', measurable: false, width: 16, height: 16 });
  dot.position.set(target.width - 12 + dx, -4 + dy);
}

/** The glow around a button, which is golden meanwhile; without an effect it goes out. */
export function updateGlow(target: Box | null | undefined, effect?: string | null): void {
  if (!target) return;
  const old = markOf(target, 'glow');
  if (target instanceof Button) target.glows = !!effect;
  if (!effect) old?.dispose();
  if (!effect || old) return;
  const glow = target.addChildAt(new Mark(), 0);
  assign(glow, { name: 'glow', grid: 16, source: effect, measurable: false, x: -8, y: -8 });
  assign(glow, { width: target.width + 16, height: target.height + 16 });
  clock.tween(glow).to({ alpha: 0.3 }, 600).to({ alpha: 1 }, 600).loop();
}
