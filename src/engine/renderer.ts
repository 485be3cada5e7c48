// The page's renderer as the game needs it. Only the page's entry and the measurements import this.
import 'pixi.js/browser';
import 'pixi.js/particle-container';
import { Particle, ParticleContainer, RenderTexture, Texture, type WebGLOptions, WebGLRenderer } from 'pixi.js';

export async function pageRenderer(more: Partial<WebGLOptions> = {}): Promise<WebGLRenderer> {
  const renderer = new WebGLRenderer();
  await renderer.init({
    width: 1136,
    height: 640,
    antialias: true,
    background: '#000',
    manageImports: false,
    roundPixels: true,
    eventFeatures: { globalMove: true },
    ...more,
  });
  // Where drawing is done in software, a shader that asks 32 textures for every pixel takes more than twice the time.
  const limit = () => {
    renderer.limits.maxBatchableTextures = 8;
  };
  limit();
  renderer.canvas.addEventListener('webglcontextrestored', limit);
  // Pictures stand on whole pixels; shapes would lose their curves that way.
  renderer.renderPipes.graphics.renderer = Object.create(renderer, { _roundPixels: { value: 0 } });
  return renderer;
}

/** Draws a cloud where nobody sees it: the first one takes as long as a whole frame, and the start page has none. */
export function rehearse(renderer: WebGLRenderer): void {
  const target = RenderTexture.create({ width: 1, height: 1 });
  const container = new ParticleContainer({ particles: [new Particle(Texture.WHITE)] });
  renderer.render({ container, target });
  container.destroy();
  target.destroy(true);
}
