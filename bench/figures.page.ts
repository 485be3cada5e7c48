import { Container, RenderTexture, Sprite, type Texture } from 'pixi.js';
import { Box } from '../src/engine/box.ts';
import { type Bench, typical } from './bench.ts';
import { openGame } from './game.ts';

const FIGURES = 500;
const PARTS = 5;
type Figure = Container & { speed: number };

/** Both scenes: figures walk on every frame and are sorted by depth on every sixth. */
function walk(figures: Figure[], frame: number): void {
  for (const figure of figures) {
    figure.x = (figure.x + figure.speed) % 1136;
    figure.y = (figure.y + figure.speed / 2) % 640;
    if (frame % 6 === 0) figure.zIndex = figure.y;
  }
}

export const bench: Bench = {
  name: '500 walking figures of five pictures and a name, script a frame, against a bare scene that does the same',
  async run() {
    const { renderer, game } = await openGame();
    const { clock, mStage } = game;
    const gl = renderer.gl;
    const textures = Array.from({ length: 40 }, () => RenderTexture.create({ width: 64, height: 64 }));
    const fill = <T extends Figure>(made: T, i: number): T => {
      for (let part = 0; part <= PARTS; part++) made.addChild(new Sprite(textures[(i * 7 + part) % textures.length] as Texture));
      made.position.set((i * 97) % 1136, (i * 61) % 640);
      return made;
    };
    const scene = (make: () => Figure) => {
      const figures = Array.from({ length: FIGURES }, (_, i) => fill(Object.assign(make(), { speed: 1 + (i % 5) / 3 }), i));
      const layer = new Container({ sortableChildren: true, children: figures });
      let frame = 0;
      return { layer, step: () => walk(figures, frame++) };
    };
    const ours = scene(() => new Box() as Box & Figure);
    const bare = scene(() => new Container() as Figure);
    const bareRoot = new Container({ isRenderGroup: true, children: [bare.layer] });
    mStage.root.addChild(ours.layer);
    clock.frame.add(ours.step);
    // Nearly nothing is filled, so that what remains is the script's work.
    renderer.resize(64, 36, 1);
    for (const root of [mStage.root, bareRoot]) root.scale.set(0.02);

    const pixel = new Uint8Array(4);
    const round = (times: number[], step: () => void, root: Container) => {
      for (let i = 0; i < 12; i++) {
        const start = performance.now();
        step();
        renderer.render(root);
        times.push(performance.now() - start);
        // Waits for the drawing, which is not measured.
        gl.readPixels(0, 0, 1, 1, gl.RGBA, gl.UNSIGNED_BYTE, pixel);
      }
    };
    const [mine, theirs]: [number[], number[]] = [[], []];
    const rounds = [() => round(mine, () => clock.step(1000 / 60), mStage.root), () => round(theirs, bare.step, bareRoot)];
    for (let i = 0; i < 30; i++) for (const run of rounds.reverse()) run();
    // The first rounds warm up.
    const [own, other] = [mine, theirs].map((times) => typical(times.slice(60))) as [number, number];
    return { value: own / other, unit: 'times', limit: 1.25, beside: `${own.toFixed(2)} ms against ${other.toFixed(2)} ms` };
  },
};
