// Texts over heads. All share a few canvases, so that a crowd's names cost one upload a frame, and equal texts one place.
import { CanvasSource, Container, DOMAdapter, Rectangle, Texture } from 'pixi.js';
import { assign } from '../../engine/assign.ts';
import { Cloud } from './Cloud.ts';

/** Twice as fine as the stage's units, for screens that are. */
const FINE = 2;
const [COLUMNS, ROWS] = [8, 25];
export const SLOT = { width: 128, height: 20 };
/** Texts written in a frame. */
const AT_ONCE = 12;
const FONT = '"PingFang SC", "Microsoft YaHei", "Noto Sans CJK SC", sans-serif';
const PLAIN = 14;

/** A written text: `texture` is empty until its turn has come. */
export type Written = {
  readonly key: string;
  texture: Texture;
  cloud: Cloud | null;
  width: number;
  uses: number;
  readonly seen: Set<() => void>;
};
type Page = { pen: CanvasRenderingContext2D; source: CanvasSource; cloud: Cloud; free: Texture[] };
type Waiting = { written: Written; text: string; color: number; size: number };

export class TextBoard extends Container {
  private readonly pages: Page[] = [];
  private readonly written = new Map<string, Written>();
  private readonly waiting: Waiting[] = [];

  /** `seen` is called when it has been written, unless that has been done before. */
  take(text: string, color: number, seen: () => void, size = PLAIN): Written {
    const key = `${size} ${color} ${text}`;
    let written = this.written.get(key);
    if (!written) {
      written = { key, texture: Texture.EMPTY, cloud: null, width: 0, uses: 0, seen: new Set() };
      this.written.set(key, written);
      this.waiting.push({ written, text, color, size });
    }
    written.uses++;
    if (written.texture === Texture.EMPTY) written.seen.add(seen);
    return written;
  }
  give(written: Written, seen: () => void): void {
    written.seen.delete(seen);
    if (--written.uses) return;
    this.written.delete(written.key);
    if (written.texture === Texture.EMPTY) return;
    this.pages.find(({ source }) => source === written.texture.source)?.free.push(written.texture);
  }

  /** Writes what waits, a little a frame. */
  writeSome(): void {
    if (!this.waiting.length) return;
    const changed = new Set<CanvasSource>();
    for (let left = AT_ONCE; left > 0 && this.waiting.length; ) {
      const { written, text, color, size } = this.waiting.shift() as Waiting;
      if (!written.uses) continue;
      const page = this.pages.find(({ free }) => free.length) ?? this.addPage();
      written.texture = page.free.pop() as Texture;
      written.cloud = page.cloud;
      written.width = write(page.pen, written.texture.frame, text, color, size);
      changed.add(page.source);
      left--;
      for (const seen of written.seen) seen();
      written.seen.clear();
    }
    for (const source of changed) source.update();
  }
  private addPage(): Page {
    const canvas = DOMAdapter.get().createCanvas(COLUMNS * SLOT.width * FINE, ROWS * SLOT.height * FINE);
    const source = new CanvasSource({ resource: canvas as HTMLCanvasElement, resolution: FINE });
    source.autoGarbageCollect = false;
    const pen = canvas.getContext('2d') as CanvasRenderingContext2D;
    pen.scale(FINE, FINE);
    assign(pen, { textAlign: 'center', lineJoin: 'round', lineWidth: 3, strokeStyle: '#120d08' });
    const free = Array.from({ length: COLUMNS * ROWS }, (_, i) => {
      const frame = new Rectangle((i % COLUMNS) * SLOT.width, Math.floor(i / COLUMNS) * SLOT.height, SLOT.width, SLOT.height);
      return new Texture({ source, frame });
    });
    const page = { pen, source, free, cloud: this.addChild(new Cloud()) };
    this.pages.push(page);
    return page;
  }
}

/** Whatever does not fit is written narrower. */
function write(pen: CanvasRenderingContext2D, { x, y }: Rectangle, text: string, color: number, size: number): number {
  const { width, height } = SLOT;
  pen.clearRect(x, y, width, height);
  pen.font = `${size}px ${FONT}`;
  pen.fillStyle = `#${color.toString(16).padStart(6, '0')}`;
  pen.strokeText(text, x + width / 2, y + 15, width - 4);
  pen.fillText(text, x + width / 2, y + 15, width - 4);
  return Math.min(pen.measureText(text).width, width - 4);
}
