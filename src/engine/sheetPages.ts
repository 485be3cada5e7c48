// Pages that the sheets of a crowd share. What comes from a few textures is drawn in a few steps, and whoever turns or goes on asks for no
// texture that the renderer did not count on: that has it lay out the whole scene anew.
import { ExtensionType, extensions, type GlTexture, Rectangle, Texture, TextureSource } from 'pixi.js';

const SIDE = 2048;
/** Of 16 MB each. */
const MOST = 4;
/** Places begin at every so many pixels. */
const CELL = 16;
const ROW = SIDE / CELL;
/** Around each picture its outermost pixels are repeated: so the renderer continues a texture of one's own. */
const EDGE = 1;
const UPLOAD = 'sheetPage';

/** Counted in cells. */
type Place = { x: number; y: number; wide: number; high: number };

class Page extends TextureSource {
  /** What the graphics memory has not got yet. */
  readonly coming: { picture: ImageBitmap; x: number; y: number }[] = [];
  places = 0;
  private readonly taken = new Uint8Array(ROW * ROW);

  constructor() {
    super({ width: SIDE, height: SIDE });
    this.uploadMethodId = UPLOAD;
    this.autoGarbageCollect = false;
  }
  /** It never changes its size. Else each of its thousands of frames would listen for that, and be searched for among them when it goes. */
  override on(...args: Parameters<TextureSource['on']>): this {
    return args[0] === 'resize' ? this : super.on(...args);
  }
  /** The first that is free, row by row. */
  find(wide: number, high: number): Place | undefined {
    for (let y = 0; y + high <= ROW; y++)
      for (let x = 0, next = 0; x + wide <= ROW; x = next) {
        next = this.behind({ x, y, wide, high });
        if (next === x) return { x, y, wide, high };
      }
    return undefined;
  }
  /** Where to look on when something lies there. */
  private behind({ x, y, wide, high }: Place): number {
    for (let start = y * ROW + x, end = start + high * ROW; start < end; start += ROW) {
      const last = this.taken.subarray(start, start + wide).lastIndexOf(1);
      if (last >= 0) return x + last + 1;
    }
    return x;
  }
  mark({ x, y, wide, high }: Place, taken: 0 | 1): void {
    for (let start = y * ROW + x, end = start + high * ROW; start < end; start += ROW) this.taken.fill(taken, start, start + wide);
    this.places += taken || -1;
  }
}
const pages = new Set<Page>();

/** A picture's part of a page. */
export class Shared extends Texture<Page> {
  private readonly place: Place;

  constructor(page: Page, place: Place, width: number, height: number) {
    super({ source: page, frame: new Rectangle(place.x * CELL + EDGE, place.y * CELL + EDGE, width, height) });
    this.place = place;
    page.mark(place, 1);
  }
  put(picture: ImageBitmap): void {
    this.source.coming.push({ picture, x: this.frame.x, y: this.frame.y });
    this.source.update();
  }
  /** The page goes with the last one. */
  override destroy(): void {
    const page = this.source;
    page.mark(this.place, 0);
    if (!page.places) pages.delete(page);
    super.destroy(!page.places);
  }
}

/** A place on a page for a picture of that size; none for large ones, and when all pages are full. */
export function share(width: number, height: number): Shared | undefined {
  const [wide, high] = [width, height].map((pixels) => Math.ceil((pixels + 2 * EDGE) / CELL)) as [number, number];
  if (Math.max(wide, high) > ROW / 2) return undefined;
  for (const page of pages) {
    const place = page.find(wide, high);
    if (place) return new Shared(page, place, width, height);
  }
  if (pages.size === MOST) return undefined;
  const page = new Page();
  pages.add(page);
  return new Shared(page, { x: 0, y: 0, wide, high }, width, height);
}

/** Where a picture's parts begin in it and on the page, and how long they are: an edge, the whole, the other edge. */
const parts = (length: number) => [
  [0, -EDGE, EDGE],
  [0, 0, length],
  [length - EDGE, length, EDGE],
];
extensions.add({
  type: ExtensionType.TextureUploaderWebGL,
  name: UPLOAD,
  ref: {
    id: UPLOAD,
    upload({ coming }: Page, texture: GlTexture, gl: WebGL2RenderingContext) {
      const { target, internalFormat, format, type } = texture;
      if (texture.width !== SIDE) gl.texImage2D(target, 0, internalFormat, SIDE, SIDE, 0, format, type, null);
      texture.width = texture.height = SIDE;
      for (const { picture, x, y } of coming.splice(0))
        for (const [left, toX, wide] of parts(picture.width) as [number, number, number][])
          for (const [top, toY, high] of parts(picture.height) as [number, number, number][]) {
            gl.pixelStorei(gl.UNPACK_SKIP_PIXELS, left);
            gl.pixelStorei(gl.UNPACK_SKIP_ROWS, top);
            gl.texSubImage2D(target, 0, x + toX, y + toY, wide, high, format, type, picture);
          }
      gl.pixelStorei(gl.UNPACK_SKIP_PIXELS, 0);
      gl.pixelStorei(gl.UNPACK_SKIP_ROWS, 0);
    },
  },
});
