// Filters for display objects: `box.filters = [grey()]`, and `box.filters = null` takes them off again.
import { ColorMatrixFilter, type Filter } from 'pixi.js';

/** Drained of colour: disabled, locked, not owned. */
export function grey(): Filter {
  const filter = new ColorMatrixFilter();
  filter.desaturate();
  return filter;
}
