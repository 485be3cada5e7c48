// Figures cover each other by depth.
import { Container } from 'pixi.js';
import { expect, test } from 'vitest';
import { AnimationPlayer } from './animation/AnimationPlayer.ts';
import { RoleLayer } from './layers.ts';

// Checks the drawing order that depth gives and the fading of whoever hides the player.
// `showThrough` reads that order, so the figures are sorted first.
test('whoever stands further down is drawn later; whoever is new stands in front until the next sorting', () => {
  const layer = new RoleLayer(6);
  const at = (y: number) => layer.addChild(new Container({ y }));
  const [a, b, c] = [at(20), at(10), at(10)];
  layer.sortByDepth();
  expect(layer.children).toEqual([b, c, a]);
  const d = at(0);
  // Nothing moves because `sortByDepth` has turned `sortableChildren` off; otherwise `d`, whose
  // `zIndex` is still 0, would drop to the back.
  layer.sortChildren();
  expect(layer.children).toEqual([b, c, a, d]);
  b.y = 50;
  layer.sortByDepth();
  expect(layer.children).toEqual([d, c, a, b]);
});

test('in one row the larger stands behind; whoever stands in front of the own player and covers her lets her shine through, softly', () => {
  const layer = new RoleLayer(6);
  const at = (y: number, size = 1) => {
    const figure = Object.assign(new AnimationPlayer(), { y, covers: (_x: number, down: number) => Math.abs(down) < 40 });
    figure.scale.set(size);
    return layer.addChild(figure);
  };
  const [player, leader, mate, far] = [at(100), at(100, 1.3), at(132), at(300)];
  layer.sortByDepth();
  // Depth is y minus scale, so the leader's 98.7 comes before the player's 99.
  expect(layer.children).toEqual([leader, player, mate, far]);
  const alphas = () => [leader, player, mate, far].map(({ alpha }) => alpha);
  layer.showThrough(player);
  expect(mate.alpha).toBeCloseTo(0.9, 1);
  // Each call shifts the alpha a little; with the one above, ten calls bring it down to 0.45.
  for (let i = 0; i < 9; i++) layer.showThrough(player);
  expect(alphas()).toEqual([1, 1, 0.45, 1]);
  mate.y = 200;
  for (let i = 0; i < 9; i++) layer.showThrough(player);
  expect(alphas()).toEqual([1, 1, 1, 1]);
});
