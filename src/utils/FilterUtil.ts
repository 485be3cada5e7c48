// Looks that are laid over parts and come off again: `button.filters = [FilterUtil.FILTER_GRAY()]`, then `= null`.
import { ColorMatrixFilter, type ColorSource, type Container, type Filter } from 'pixi.js';
import { grey, Sweep } from '../engine/filters.ts';

export const FilterUtil = {
  /** Disabled, or not owned. */
  FILTER_GRAY: grey,
  /** Failed: dark and red. */
  FILTER_FAIL(): Filter {
    const filter = new ColorMatrixFilter();
    filter.tint(0xb05050);
    return filter;
  },
  /** The hand of a clock that wipes a picture away; its `angle` grows from 0 to 360. */
  sweep: (): Sweep => new Sweep(),
  /** White takes the colour off. */
  setImageColor(image: Container, colour: ColorSource): void {
    image.tint = colour;
  },
};
