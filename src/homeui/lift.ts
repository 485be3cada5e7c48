// Lifts a piece of the main screen above the windows, for as long as something is carried there.
import { assign } from '../engine/assign.ts';
import type { Box } from '../engine/box.ts';
import { zorlGame } from '../globals.ts';
import { Image } from '../kit/image.ts';

const EDGE = 3;

/** It stays where it is seen, on a plate of its own. The answer puts it back. */
export function lift(piece: Box): () => void {
  const { parent, x, y } = piece;
  if (!parent) return () => {};
  const index = parent.getChildIndex(piece);
  const { topLayer } = zorlGame.baseLayer;
  const at = topLayer.toLocal({ x, y }, parent);
  topLayer.addChild(piece).position.copyFrom(at);
  const { width, height } = piece;
  const ground = { source: 'card', grid: 16, x: -EDGE, y: -EDGE, width: width + 2 * EDGE, height: height + 2 * EDGE, touchEnabled: true };
  const plate = piece.addChildAt(assign(new Image(), ground), 0);
  return () => {
    if (piece.destroyed) return;
    plate.dispose();
    if (parent.destroyed) piece.dispose();
    else parent.addChildAt(piece, index).position.set(x, y);
  };
}
