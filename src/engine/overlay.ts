// Elements of the page that lie exactly over a box of the stage, wherever it goes. Only the page's entry and the editor import this.
import { clock, mStage } from '../globals.ts';
import type { Box } from './box.ts';

export const OVERLAY = 'position:fixed;left:0;top:0;transform-origin:0 0;box-sizing:border-box;margin:0;border:0;';

/** The answer takes it away; `each` runs before it is placed. */
export function overlay(canvas: HTMLCanvasElement, element: HTMLElement, box: Box, each = () => {}): () => void {
  const follow = () => {
    each();
    const scale = canvas.clientWidth / mStage.stageWidth;
    const { a, b, c, d, tx, ty } = box.worldTransform;
    element.style.transform = `matrix(${[a, b, c, d, tx, ty].map((n) => n * scale)})`;
    element.style.width = `${box.width}px`;
    element.style.height = `${box.height}px`;
  };
  clock.frame.add(follow);
  document.body.append(element);
  follow();
  return () => {
    clock.frame.delete(follow);
    element.remove();
  };
}

/** A page from elsewhere, shown over a box until it ends. */
export const pageFrame =
  (canvas: HTMLCanvasElement) =>
  (address: string, box: Box): (() => void) => {
    const frame = document.createElement('iframe');
    // Pages without a ground of their own are written for white.
    frame.style.cssText = `${OVERLAY}background:#fff;`;
    frame.setAttribute('sandbox', 'allow-scripts allow-forms allow-same-origin allow-popups');
    frame.referrerPolicy = 'no-referrer';
    frame.src = address;
    return overlay(canvas, frame, box);
  };
