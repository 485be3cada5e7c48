import { Rectangle } from 'pixi.js';
import { expect, test } from 'vitest';
import { Stage } from '../engine/stage.ts';
import { bind } from '../globals.ts';
import { Capability } from '../shell/Capability.ts';
import type { ZorlGame } from '../shell/ZorlGame.ts';
import { type PlaceName, place, plan } from './places.ts';

/** Around the middle of the stage stand the player, her companion and their names. */
const FIGHT = { width: 250, above: 170, below: 100 };
/** What one presses in the middle of a fight. */
const BESIDE: readonly string[] = ['battleButtons', 'dice', 'goals', 'event', 'system', 'hero', 'banner'];

test.each([
  [1136, 640, 0],
  [1366, 640, 44],
  [1280, 720, 0],
  [1136, 852, 0],
  [1920, 1080, 0],
])('on %i × %i, %i beside them for a notch, no two places share a pixel', (width, height, notch) => {
  const mStage = new Stage();
  bind({ mStage, zorlGame: { getStageHeight: () => height } as ZorlGame });
  Object.assign(mStage, { safeLeft: notch, safeRight: notch });
  mStage.resize(width, height);
  for (const touch of [true, false]) {
    Capability.mobileUI = touch;
    const places = Object.keys(plan()).map((name) => ({ name, at: place(name as PlaceName) }));
    const faults = places.flatMap(({ name, at }, i) => [
      ...(at.left < notch || at.right > width - notch || at.top < 0 || at.bottom > height ? [`${name} stands outside`] : []),
      ...places
        .slice(i + 1)
        .filter((other) => at.intersects(other.at))
        .map((other) => `${name} and ${other.name}`),
    ]);
    expect(faults).toEqual([]);
    const fight = new Rectangle((width - FIGHT.width) / 2, height / 2 - FIGHT.above, FIGHT.width, FIGHT.above + FIGHT.below);
    expect(places.filter(({ name, at }) => BESIDE.includes(name) && at.intersects(fight))).toEqual([]);
  }
});
