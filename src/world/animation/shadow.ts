// The soft shadow under everybody's feet.
import { CanvasSource, DOMAdapter, Texture } from 'pixi.js';

const [WIDTH, HEIGHT] = [64, 26];
let made: Texture | undefined;

export function shadow(): Texture {
  if (made) return made;
  const canvas = DOMAdapter.get().createCanvas(WIDTH, HEIGHT);
  const g = canvas.getContext('2d') as CanvasRenderingContext2D;
  const ramp = g.createRadialGradient(0, 0, 0, 0, 0, WIDTH / 2);
  for (const [at, alpha] of [
    [0, 0.42],
    [0.55, 0.34],
    [1, 0],
  ] as const)
    ramp.addColorStop(at, `rgba(12, 18, 10, ${alpha})`);
  g.setTransform(1, 0, 0, HEIGHT / WIDTH, WIDTH / 2, HEIGHT / 2);
  g.fillStyle = ramp;
  g.fillRect(-WIDTH / 2, -WIDTH / 2, WIDTH, WIDTH);
  const source = new CanvasSource({ resource: canvas as HTMLCanvasElement });
  source.autoGarbageCollect = false;
  made = new Texture({ source });
  return made;
}
