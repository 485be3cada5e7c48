// Looks that are laid over parts and come off again: `button.filters = [FilterUtil.FILTER_GRAY()]`, then `= null`.
import { ColorMatrixFilter, type ColorSource, type Container, type Filter } from 'pixi.js';
import { grey } from '../engine/filters.ts';

export const FilterUtil = {
  /** Disabled, or not owned. */
  FILTER_GRAY: grey,
  /** Failed: dark and red. */
  FILTER_FAIL(): Filter {
    const filter = new ColorMatrixFilter();
    filter.tint(0xb05050);
    return filter;
  },
  /** White takes the colour off. */
  setImageColor(image: Container, colour: ColorSource): void {
    image.tint = colour;
  },
};
