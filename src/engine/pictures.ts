// The page's source of pictures and files. Only the page's entry imports this.
import { ImageSource, Texture, type WebGLRenderer } from 'pixi.js';
import { clock } from '../globals.ts';
import type { Kind, Source } from './resources.ts';
import { Shared, share } from './sheetPages.ts';

/** Pictures, sheets and sounds are asked for by name; files and remote addresses as they stand. */
const FOLDERS: Partial<Record<Kind, [folder: string, ending: string]>> = {
  image: ['art/', '.png'],
  sheet: ['art/', '.json'],
  sound: ['art/sound/', '.wav'],
};
export function locate(name: string, kind: Kind): string {
  const [folder, ending] = FOLDERS[kind] ?? [];
  if (!folder || /^https?:/.test(name)) return name;
  return folder + encodeURIComponent(/\.(png|jpg)$/.test(name) ? name : name + ending);
}

/** So long nothing at all may come: a slow phone's requests wait much longer for their turn. */
const PATIENCE = 15_000;
let heard = 0;
/** Less than this comes at once, also there: reading hundreds of small pictures piece by piece would hold up the first screen. */
const SMALL = 32_000;

async function get(address: string): Promise<{ file: Blob; headers: Headers }> {
  const request = new AbortController();
  const began = clock.now;
  let timer = 0;
  const watch = () => {
    const left = Math.max(began, heard) + PATIENCE - clock.now;
    if (left > 0) timer = clock.after(left, watch);
    else request.abort(new Error('no answer'));
  };
  watch();
  try {
    const answer = await fetch(address, { signal: request.signal });
    const { ok, status, headers, body } = answer;
    heard = clock.now;
    if (!ok) throw new Error(`HTTP ${status}`);
    if (Number(headers.get('content-length') ?? Number.POSITIVE_INFINITY) < SMALL) return { file: await answer.blob(), headers };
    const pieces: Uint8Array<ArrayBuffer>[] = [];
    const reader = body?.getReader();
    for (let piece = await reader?.read(); piece?.value; piece = await reader?.read()) {
      heard = clock.now;
      pieces.push(piece.value);
    }
    return { file: new Blob(pieces, { type: headers.get('content-type') ?? '' }), headers };
  } finally {
    clock.clear(timer);
  }
}
/** Buttons always have it. */
let warned = false;
/** `fine`: its own pixels for each of the stage, as the server tells. */
async function bitmap(address: string): Promise<{ resource: ImageBitmap; fine: number }> {
  const { file, headers } = await get(address);
  const fine = Number(headers.get('content-dpr'));
  if (!fine && !warned && /\/art\/btn[^/]*$/.test(address)) {
    warned = true;
    console.warn(`${address}: content-dpr is hidden, so pictures come too large. Send Access-Control-Expose-Headers: content-dpr`);
  }
  return { resource: await createImageBitmap(file), fine: fine || 1 };
}

export function pageSource(renderer: WebGLRenderer): Source {
  const live = new Map<Texture, string>();
  /** The renderer has its own copy from here on: keeping ours would double the memory. */
  const hand = (texture: Texture, picture: ImageBitmap) => {
    const { source } = texture;
    if (texture instanceof Shared) texture.put(picture);
    else {
      source.resource = picture;
      source.update();
    }
    renderer.texture.initSource(source);
    picture.close();
  };
  // A lost context takes those copies with it, so all are asked for again.
  renderer.canvas.addEventListener('webglcontextrestored', () => {
    for (const [texture, address] of live)
      bitmap(address).then(({ resource }) => texture.destroyed || hand(texture, resource), console.error);
  });
  const own = (resource: ImageBitmap, resolution: number) => {
    const source = new ImageSource({ resource, resolution });
    source.autoGarbageCollect = false;
    return new Texture({ source });
  };
  return {
    async image(address, inCrowds = false) {
      const { resource, fine } = await bitmap(address);
      // Older renderers can't put a part of a picture on a page.
      const shares = inCrowds && fine === 1 && renderer.context.webGLVersion === 2;
      const texture = (shares && share(resource.width, resource.height)) || own(resource, fine);
      live.set(texture, address);
      texture.once('destroy', () => live.delete(texture));
      hand(texture, resource);
      return texture;
    },
    bytes: async (address) => new Uint8Array(await (await get(address)).file.arrayBuffer()),
  };
}
