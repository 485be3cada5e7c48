// Numbers that fly up from whoever is hurt or healed: digits from one picture, kept for reuse.
import { CanvasSource, Container, DOMAdapter, Rectangle, Sprite, Texture } from 'pixi.js';
import { assign } from '../engine/assign.ts';
import { ease } from '../engine/ease.ts';
import { clock, emIns, gameSceneManager } from '../globals.ts';
import { HurtKind } from './HurtKind.ts';
import { type Room, raiseOver } from './info/rooms.ts';

/** What is said in place of a number. */
const WORDS: Record<number, string> = {
  [HurtKind.miss]: '闪避',
  [HurtKind.poisoned]: '中毒',
  [HurtKind.bleeding]: '流血',
  [HurtKind.held]: '定身',
  [HurtKind.disarmed]: '缴械',
  [HurtKind.immune]: '免疫',
  [HurtKind.burning]: '灼烧',
  [HurtKind.thunder]: '落雷',
  [HurtKind.swords]: '剑气',
  [HurtKind.numb]: '麻痹',
};
const GLYPHS = [...'0123456789+-', ...Object.values(WORDS)];
const COLUMNS = 6;
const FINE = 2;
const [WIDTH, HEIGHT] = [60, 34];
const KEPT = 100;
/** How high a number is, and for how many there is room one above the other. */
const [LINE, LINES] = [25, 5];
/** How far aside a number may stand. */
const ASIDE = Array.from({ length: 8 }, (_, i) => i * 20);
/** Lest two beside each other read as one. */
const GAP = 10;
/** White, and coloured by its kind; a critical hit is larger. */
const LOOKS: Record<number, { color: number; size?: number }> = {
  [HurtKind.plain]: { color: 0xffffff },
  [HurtKind.critical]: { color: 0xffd84a, size: 1.45 },
  [HurtKind.miss]: { color: 0xc8d4e0 },
  [HurtKind.heal]: { color: 0x6fe58a },
  [HurtKind.magic]: { color: 0x6fb8ff },
  [HurtKind.poison]: { color: 0xb8e05a },
  [HurtKind.poisoned]: { color: 0xb8e05a },
  [HurtKind.bleeding]: { color: 0xff6a55 },
  [HurtKind.held]: { color: 0xffb35a },
  [HurtKind.disarmed]: { color: 0xffb35a },
  [HurtKind.immune]: { color: 0xc8d4e0 },
  [HurtKind.burning]: { color: 0xffb35a },
  [HurtKind.thunder]: { color: 0x9fd0ff },
  [HurtKind.swords]: { color: 0xffe27a },
  [HurtKind.numb]: { color: 0xffe27a },
};
/** What the own side loses. */
const OWN_LOSS = 0xff6a55;

type Glyph = { texture: Texture; width: number };
let glyphs: Map<string, Glyph> | undefined;
function makeGlyphs(): Map<string, Glyph> {
  const canvas = DOMAdapter.get().createCanvas(WIDTH * FINE * COLUMNS, HEIGHT * FINE * Math.ceil(GLYPHS.length / COLUMNS));
  const g = canvas.getContext('2d') as CanvasRenderingContext2D;
  g.scale(FINE, FINE);
  assign(g, { font: 'bold 24px "PingFang SC", "Microsoft YaHei", "Noto Sans CJK SC", sans-serif', lineJoin: 'round', lineWidth: 5 });
  assign(g, { strokeStyle: '#1a0f08', fillStyle: '#fff' });
  const source = new CanvasSource({ resource: canvas as HTMLCanvasElement, resolution: FINE });
  source.autoGarbageCollect = false;
  return new Map(
    GLYPHS.map((text, i) => {
      const [x, y] = [(i % COLUMNS) * WIDTH, Math.floor(i / COLUMNS) * HEIGHT];
      const width = Math.ceil(g.measureText(text).width);
      g.strokeText(text, x + 3, y + 25);
      g.fillText(text, x + 3, y + 25);
      return [text, { texture: new Texture({ source, frame: new Rectangle(x, y, width + 6, HEIGHT) }), width }];
    }),
  );
}

export class BloodMovie extends Container {
  long = 0;
  room: Room = { left: 0, right: 0, top: 0, bottom: 0 };

  /** A word, or the digits of a number. */
  write(text: readonly string[], color: number): void {
    glyphs ??= makeGlyphs();
    const letters = text.map((letter) => glyphs?.get(letter)).filter((it) => it !== undefined);
    while (this.children.length < letters.length) this.addChild(new Sprite());
    let x = 0;
    this.children.forEach((child, i) => {
      const sprite = child as Sprite;
      const letter = letters[i];
      sprite.visible = !!letter;
      if (!letter) return;
      assign(sprite, { texture: letter.texture, x, tint: color });
      x += letter.width;
    });
    this.long = x + GAP;
    this.pivot.set(x / 2 + 3, HEIGHT / 2);
  }
}

const free: BloodMovie[] = [];
/** Losses stand right of the head's middle, gains left of it, above all that is there already, or further aside; without room under the buttons they begin lower. */
function placeOf(x: number, above: number, { long }: BloodMovie, size: number, gained: boolean): Room {
  const { ceiling, taken } = emIns.names;
  const [width, height] = [long * size, LINE * size];
  const numbers = gameSceneManager.hurtEffectLayer.children.flatMap((one) => (one instanceof BloodMovie ? one.room : []));
  const reach = width + Math.max(...ASIDE);
  const there = [...numbers, ...taken].filter(({ left, right }) => right > x - reach && left < x + reach);
  const lower = Math.max(above, ceiling + LINES * LINE);
  const placeAt = (bottom: number, aside: number): Room => {
    const left = gained ? x - width - aside : x + aside;
    return { left, right: left + width, top: bottom - height, bottom };
  };
  for (const bottom of [above, lower])
    for (const aside of ASIDE) {
      const room = raiseOver(placeAt(bottom, aside), there, ceiling);
      if (room) return room;
    }
  return placeAt(lower, 0);
}
export const bloodPool = {
  /** Over a head that ends at that height. */
  show(x: number, above: number, value: number, kind: number, own: boolean): void {
    const said = value || WORDS[kind] ? kind : HurtKind.miss;
    const { color, size = 1 } = LOOKS[said] ?? LOOKS[HurtKind.plain] ?? { color: 0xffffff };
    const movie = free.pop() ?? new BloodMovie({ eventMode: 'none' });
    const text = value ? [...`${value > 0 ? '+' : ''}${Math.round(value)}`] : [WORDS[said] ?? ''];
    movie.write(text, own && value < 0 ? OWN_LOSS : color);
    const room = placeOf(x, above, movie, size, value > 0);
    movie.room = room;
    gameSceneManager.hurtEffectLayer.addChild(movie);
    const y = (room.top + room.bottom) / 2;
    movie.position.set((room.left + room.right) / 2, y);
    movie.alpha = 1;
    movie.scale.set(size * 0.6);
    const done = () => {
      movie.removeFromParent();
      if (free.length < KEPT) free.push(movie);
      else movie.destroy({ children: true });
    };
    // Leaps up, stays long enough to be read, fades where it stands.
    clock.tween(movie.scale).to({ x: size, y: size }, 130, ease.backOut);
    clock
      .tween(movie)
      .wait(500)
      .to({ y: y - 6, alpha: 0 }, 250)
      .call(done);
  },
};
