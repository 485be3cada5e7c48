// An animation that plays on a part for as long as something holds: added once however often it is asked for, ended with its part.
import { assign } from '../engine/assign.ts';
import type { Box } from '../engine/box.ts';
import { NameMovieClip } from '../engine/movie.ts';

export function loopEffect(host: Box, name: string, on: boolean, x = 0, y = 0, scaleX = 1, scaleY = scaleX): void {
  const old = host.children.find((child) => child instanceof NameMovieClip && child.source === name) as NameMovieClip | undefined;
  if (!on) old?.dispose();
  if (!on || old) return;
  const effect = host.addChild(assign(new NameMovieClip(), { source: name, x, y, blendMode: 'add', measurable: false }));
  effect.scale.set(scaleX, scaleY);
  effect.play();
}
