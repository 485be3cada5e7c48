// The layers of the scene, bottom first. Their numbers are keys, not heights.
import { Container } from 'pixi.js';
import type { OriginalTile } from './tiles/OriginalTile.ts';

/** Ground, objects, effects: everything that keeps the order in which it came, or the order of its key. */
export class MapLayer extends Container {
  readonly id: number;
  childrenTile: OriginalTile[] = [];
  constructor(id: number) {
    super({ eventMode: 'none' });
    this.id = id;
  }
}

/** The entities: who stands further down covers who stands further up. */
export class RoleLayer extends MapLayer {}

/** What lies over the entities: names, marks, level-up flashes. */
export class InfoLayer extends MapLayer {}
