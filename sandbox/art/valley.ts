// The valley at dusk, behind the loading bar: ridges in ink one behind the other, a low moon, mist between them.
import type { SKRSContext2D } from '@napi-rs/canvas';

/** From far to near: how high it stands, how rough it is, its colour. */
const RIDGES: readonly [top: number, rough: number, colour: string][] = [
  [0.46, 0.1, '#5a4a3a'],
  [0.55, 0.13, '#44362a'],
  [0.66, 0.12, '#31261d'],
  [0.78, 0.1, '#211912'],
  [0.9, 0.06, '#130e0a'],
];
/** Hills of many sizes on each other, different for each ridge. */
const height = (x: number, ridge: number) => {
  let sum = 0;
  for (let octave = 1; octave < 7; octave++)
    sum += Math.abs(Math.sin(x * 1.7 * octave ** 1.6 + ridge * 7.3 + octave * 2.1)) / octave ** 1.35;
  return 1 - sum / 1.6;
};

export function valley(g: SKRSContext2D, w: number, h: number): void {
  const sky = g.createLinearGradient(0, 0, 0, h * 0.8);
  for (const [at, colour] of [
    [0, '#17120f'],
    [0.45, '#4d3521'],
    [0.75, '#a8763c'],
    [1, '#e3b673'],
  ] as const)
    sky.addColorStop(at, colour);
  g.fillStyle = sky;
  g.fillRect(0, 0, w, h);

  const [x, y, r] = [w * 0.68, h * 0.3, h * 0.085];
  const halo = g.createRadialGradient(x, y, r * 0.9, x, y, r * 4);
  halo.addColorStop(0, 'rgba(247,225,170,.35)');
  halo.addColorStop(1, 'rgba(247,225,170,0)');
  g.fillStyle = halo;
  g.fillRect(0, 0, w, h);
  g.fillStyle = '#f3ddb0';
  g.beginPath();
  g.arc(x, y, r, 0, 7);
  g.fill();

  for (const [ridge, [top, rough, colour]] of RIDGES.entries()) {
    g.beginPath();
    g.moveTo(0, h);
    for (let px = 0; px <= w; px += 2) g.lineTo(px, h * (top + rough * height(px / w + 0.2, ridge)));
    g.lineTo(w, h);
    const mist = g.createLinearGradient(0, h * top, 0, h * (top + 0.3));
    mist.addColorStop(0, colour);
    mist.addColorStop(1, ridge < 4 ? 'rgba(168,118,60,.55)' : colour);
    g.fillStyle = colour;
    g.fill();
    g.fillStyle = mist;
    g.fill();
  }
}
