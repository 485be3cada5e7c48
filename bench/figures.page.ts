import { Container, RenderTexture, Sprite, type Texture } from 'pixi.js';
import { type Bench, typical } from './bench.ts';
import { enter, prepare } from './crowd.ts';
import { openGame } from './game.ts';

const FIGURES = 500;
const PARTS = 5;
/** Nearly nothing is filled, so that what remains is the script's work. */
const SMALL = 0.02;
type Figure = Container & { speed: number };

/** What cannot be done with less: pictures in boxes that move on every frame and are sorted by depth on every sixth. */
function bareScene(textures: readonly Texture[]): { root: Container; step: () => void } {
  const figures = Array.from({ length: FIGURES }, (_, i): Figure => {
    const figure = Object.assign(new Container(), { speed: 1 + (i % 5) / 3 });
    for (let part = 0; part <= PARTS; part++) figure.addChild(new Sprite(textures[(i * 7 + part) % textures.length] as Texture));
    figure.position.set((i * 97) % 1136, (i * 61) % 640);
    return figure;
  });
  let frame = 0;
  const step = () => {
    frame++;
    for (const figure of figures) {
      figure.x = (figure.x + figure.speed) % 1136;
      figure.y = (figure.y + figure.speed / 2) % 640;
      if (frame % 6 === 0) figure.zIndex = figure.y;
    }
  };
  const layer = new Container({ sortableChildren: true, children: figures });
  return { root: new Container({ isRenderGroup: true, children: [layer], scale: SMALL }), step };
}

export const bench: Bench = {
  name: '500 players who walk, with names and bars, script a frame, against as many plain boxes of pictures',
  async run() {
    const { renderer, game } = await openGame();
    const { clock, mStage, emIns } = game;
    const gl = renderer.gl;
    // As old as the figures, and several: depending on where its objects have come to lie in the memory, one takes a third longer than the next.
    const textures = Array.from({ length: 40 }, () => RenderTexture.create({ width: 64, height: 64 }));
    const scenes = Array.from({ length: 5 }, () => bareScene(textures));
    prepare(game);
    for (let i = 0; i < FIGURES; i++) enter(game, i);
    const dressed = () => Object.values(emIns.getAllPlayer()).every((player) => player.animal?.complete);
    for (const end = performance.now() + 60_000; !dressed(); ) {
      if (performance.now() > end) throw new Error('the figures have no pictures');
      clock.step(1000 / 60);
      renderer.render(mStage.root);
      await new Promise((done) => setTimeout(done));
    }
    renderer.resize(64, 36, 1);
    mStage.root.scale.set(SMALL);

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
    for (let i = 0; i < 36; i++) {
      // The first ones warm up.
      if (i === 6) mine.length = theirs.length = 0;
      const bare = scenes[i % scenes.length] as (typeof scenes)[number];
      const turns = [() => round(mine, () => clock.step(1000 / 60), mStage.root), () => round(theirs, bare.step, bare.root)];
      for (const run of i % 2 ? turns : turns.reverse()) run();
    }
    const [own, other] = [mine, theirs].map(typical) as [number, number];
    return { value: own / other, unit: 'times', limit: 1.25, beside: `${own.toFixed(2)} ms against ${other.toFixed(2)} ms` };
  },
};
