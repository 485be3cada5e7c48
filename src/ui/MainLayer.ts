// The layers that windows stand on, found by window number.
import type { Container } from 'pixi.js';
import { Box } from '../engine/box.ts';

/** Bottom to top. */
const ORDER = ['world', 'hud', 'popLayer', 'storyLayer', 'dialogs', 'topLayer', 'npc', 'tips', 'testers', 'notices', 'alerts'] as const;
type Name = (typeof ORDER)[number];
const OWN: Record<number, Name> = { 11: 'topLayer', 803: 'tips', 818: 'npc', 859: 'notices', 2001: 'alerts' };

export class MainLayer {
  readonly layers = Object.fromEntries(ORDER.map((name) => [name, new Box()])) as Record<Name, Box>;

  initContainer(root: Container): void {
    root.addChild(...ORDER.map((name) => this.layers[name]));
  }
  getLayerByUIType(uiType: number): Box {
    return this.layers[OWN[uiType] ?? (uiType < 300 ? 'hud' : uiType < 800 ? 'popLayer' : 'dialogs')];
  }
}
