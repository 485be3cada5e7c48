// The game's root: start-up order, update lists, background and foreground, loss of the connection.
import type { MainLayer } from '../ui/MainLayer.ts';

export class ZorlGame {
  readonly baseLayer: MainLayer;
  constructor(baseLayer: MainLayer) {
    this.baseLayer = baseLayer;
  }
}
