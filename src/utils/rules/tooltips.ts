// What tooltips of items ask for.
import type { GridData } from '../../data/items/GridData.ts';
import { assign } from '../../engine/assign.ts';

/** A copy of what a cell shows, with the pointer's place: the tooltip may change it. */
export function getEquipCopy<G extends Partial<GridData>>(cell: G, x?: number, y?: number): G {
  const copy = assign(Object.create(Object.getPrototypeOf(cell)), cell) as G;
  return x === undefined ? copy : Object.assign(copy, { xx: x, yy: y });
}
/** The groups of an attribute text. */
export const divideAttrByGrp = (attributes: string | undefined): string[] => (attributes ?? '').split('&');
