// Figures cover each other by depth.
import { Container } from 'pixi.js';
import { expect, test } from 'vitest';
import { RoleLayer } from './layers.ts';

test('whoever stands further down is drawn later; whoever is new stands in front until the next sorting', () => {
  const layer = new RoleLayer(6);
  const at = (y: number) => layer.addChild(new Container({ y }));
  const [a, b, c] = [at(20), at(10), at(10)];
  layer.sortByDepth();
  expect(layer.children).toEqual([b, c, a]);
  const d = at(0);
  layer.sortChildren();
  expect(layer.children).toEqual([b, c, a, d]);
  b.y = 50;
  layer.sortByDepth();
  expect(layer.children).toEqual([d, c, a, b]);
});
