// One-shot effects, and places on the stage.
import type { Container } from 'pixi.js';
import { NameMovieClip } from '../../engine/movie.ts';
import type { Scroller } from '../../kit/scroller.ts';

/** Plays a named effect once; it goes by itself. */
export const showonceEffect = (name: string, parent: Container, x: number, y: number, scale = 1): void => {
  const clip = Object.assign(new NameMovieClip(), { source: name, x, y });
  clip.scale.set(scale);
  clip.complete.on(() => clip.dispose());
  parent.addChild(clip);
  clip.play(1);
};
/** How something has ended, around what it was done to. */
export const burst = (name: string, parent: Container, x: number, y: number): void => showonceEffect(name, parent, x - 120, y - 120);
/** Scrolls a list so that a row is in view. */
export const showInViewport = (scroller: Scroller, rowHeight: number, index: number): void => {
  const top = rowHeight * index;
  if (top < scroller.scrollV) scroller.scrollV = top;
  else if (top + rowHeight > scroller.scrollV + scroller.height) scroller.scrollV = top + rowHeight - scroller.height;
};
