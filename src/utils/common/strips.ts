// Pictures that go with the lines of a label: strips behind them, icons beside them.
import { assign } from '../../engine/assign.ts';
import { Image } from '../../kit/image.ts';
import type { Label } from '../../kit/label.ts';

/** Gone again when the label gets another text. */
const pictures = new WeakMap<Label, Image[]>();
/** As high as a line's letters. */
const ICON = 16;
type Line = { y: number; height: number; index: number };

function linesOf(label: Label): Line[] {
  const texts = label.text.split('\n');
  const height = label.textHeight / texts.length;
  return texts.flatMap((text, index) => (text ? [{ y: label.y + index * height, height, index }] : []));
}
function clear(label: Label): void {
  for (const image of pictures.get(label) ?? []) image.dispose();
  pictures.set(label, []);
}
function put(label: Label, source: string, place: { x: number; y: number; width?: number; height: number }, behind: boolean): void {
  const { parent } = label;
  if (!parent) return;
  const image = assign(new Image(), { source, ...place });
  pictures.get(label)?.push(image);
  parent.addChildAt(image, parent.getChildIndex(label) + (behind ? 0 : 1));
}

export type StripLook = { wide?: boolean; dx?: number; height?: number; icon?: string; lineFlags?: boolean[] };
/** A strip behind each line, and an icon at the end of the flagged ones, of all without flags. */
export function createAttrBgi(label: Label, source: string, { wide, dx = 0, height = 30, icon, lineFlags = [] }: StripLook = {}): void {
  clear(label);
  const width = (wide ? 2 * label.width - 45 : label.width) - dx;
  for (const { y, height: tall, index } of linesOf(label)) {
    const top = Math.round(y + (tall - height) / 2);
    put(label, source, { x: label.x + dx, y: top, width, height }, true);
    if (icon && (!lineFlags.length || lineFlags[index]))
      put(label, icon, { x: label.x + label.width - ICON, y: top + (height - ICON) / 2, height: ICON }, false);
  }
}
