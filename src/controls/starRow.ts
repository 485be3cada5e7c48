// Ten stars in a row, of which some are lit.
import { Renderer } from '../kit/renderer.ts';
import { image, list, skin } from '../kit/skin.ts';
import { skinned } from '../kit/skinned.ts';

export const STARS = 10;
const SIZE = { width: 28, height: 28 };
class Star extends skinned(Renderer<string>, skin(SIZE, { icon: image('', SIZE) })) {
  protected override dataChanged(): void {
    this.icon.source = this.data;
  }
}
const [GAP, WIDE] = [4, 316];
/** In the middle of a page so wide; its items are `stars(…)`. */
export const starRow = (width: number, y: number) => list(Star, { x: (width - WIDE) / 2, y, columns: STARS, gap: GAP });
/** The pictures of the lit stars, then those of the dark ones. */
export const stars = (lit: number, on: string, off: string): string[] => Array.from({ length: STARS }, (_, i) => (i < lit ? on : off));
