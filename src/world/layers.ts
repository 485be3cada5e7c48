// The layers of the scene. Their numbers are keys, not heights.
import { Container, type ContainerOptions } from 'pixi.js';
import { AnimationPlayer } from './animation/AnimationPlayer.ts';
import { Cloud } from './info/Cloud.ts';
import { TextBoard } from './info/TextBoard.ts';
import type { OriginalTile } from './tiles/OriginalTile.ts';

/** The numbers of those that others put something on. */
export const Layer = { below: 5, figures: 6, above: 7, info: 9 } as const;

/** Ground, objects, effects: everything that keeps the order in which it came, or the order of its key. */
export class MapLayer extends Container {
  readonly id: number;
  /** The tiles among its children, lowest key first. */
  childrenTile: OriginalTile[] = [];

  constructor(id: number, options: ContainerOptions = {}) {
    super({ eventMode: 'none', ...options });
    this.id = id;
  }
  /** Over all tiles with a lower key or the same. */
  addChildByIndex(tile: OriginalTile): void {
    const tiles = this.childrenTile;
    let low = 0;
    for (let high = tiles.length; low < high; ) {
      const middle = (low + high) >> 1;
      if ((tiles[middle] as OriginalTile).childindex <= tile.childindex) low = middle + 1;
      else high = middle;
    }
    tiles.splice(low, 0, tile);
    this.addChildAt(tile.bitmap, low);
  }
  removeChildByIndex(tile: OriginalTile): void {
    const at = this.childrenTile.indexOf(tile);
    if (at < 0) return;
    this.childrenTile.splice(at, 1);
    this.removeChild(tile.bitmap);
  }
}

/** Who stands further down covers who stands further up; in one row the larger stands behind. */
const depth = ({ y, scale }: Container): number => y - scale.y;

/** The entities. */
export class RoleLayer extends MapLayer {
  /** On the logic tick: to draw in another order costs far more than to move, and nobody sees a tenth of a second. */
  sortByDepth(): void {
    const { children } = this;
    if (children.every((child, i) => !i || depth(children[i - 1] as Container) <= depth(child))) return;
    for (const child of children) child.zIndex = depth(child);
    this.sortChildren();
    // Else whoever comes next would be put at the very back until the next tick.
    this.sortableChildren = false;
  }
  /** Whoever stands in front of the own player and covers her lets her shine through. */
  showThrough(player: AnimationPlayer): void {
    const { x, y, tall } = player;
    let isBehind = true;
    for (const child of this.children) {
      if (child === player) isBehind = false;
      else if (child instanceof AnimationPlayer) child.letThrough(!isBehind && child.covers(x - child.x, y - tall / 2 - child.y));
    }
  }
}

/** Under the entities. */
export class ShadowLayer extends MapLayer {
  readonly shadows = this.addChild(new Cloud());
}

/** What lies over the entities: bars, texts, marks, level-up flashes. */
export class InfoLayer extends MapLayer {
  readonly bars = this.addChild(new Cloud());
  readonly texts = this.addChild(new TextBoard());
}
