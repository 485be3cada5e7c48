// A film that solids are exposed on: seen from above at an angle, then inked and washed like a drawing.
import { type Canvas, createCanvas, ImageData } from '@napi-rs/canvas';
import { type Color, clamp, dice, mix, rgb, smooth, tint } from './numbers.ts';
import { BALL, BOX, hit, meetBlock, meetRound, Place, ray, rod, type Solid } from './space.ts';

const { abs, atan2, cos, floor, hypot, max, min, PI, round, sin, sqrt } = Math;

/** Drawn at double size. */
const FINE = 2;
/** The light comes over the viewer's left shoulder. */
const SUN = { x: -0.42, y: -0.72, z: 0.55 };
/** By light from -1.6 to 1.6: brightness in three soft steps, and what metal mirrors of the sky. */
const WASH = new Float32Array(640);
const SKY = new Float32Array(640);
for (let i = 0; i < 640; i++) {
  const light = i * 0.005 - 1.6;
  WASH[i] = 0.5 + 0.38 * smooth(-0.1, 0.3, light) + 0.2 * smooth(0.45, 0.95, light);
  SKY[i] = 80 * smooth(0.8, 0.93, light) + 32 * smooth(0.3, 0.1, abs(light - 0.1));
}
const GRAIN = Uint8Array.from(
  { length: 65536 },
  (
    (roll) => () =>
      roll() * 256
  )(dice('grain')),
);
export const grain = (x: number, y: number): number => GRAIN[((y & 255) << 8) | (x & 255)] as number;

/** Hairs lie side by side, and longer than wide. */
const hair = (x: number, y: number): number => grain((x + sin(y * 0.4)) | 0, (y / 6 + (x | 0) * 0.37) | 0);

/** The colour at a point of the solid, if it is another than the solid's own. */
export type Paint = (x: number, y: number, z: number) => Color | false | undefined;
export type Surface = {
  /** Metal. */
  shine?: number;
  /** Light of its own. */
  glow?: number;
  paint?: Paint;
  /** Depth of pleats, and how many. */
  fold?: number;
  folds?: number;
  /** Fur and leaves. */
  rough?: number;
};
/** What has edges keeps them. */
type Finish = { shine: number; glow: number; edged: boolean };
export type View = {
  w?: number;
  h?: number;
  /** How far above the lower edge it stands. */
  foot?: number;
  /** 0 up, then clockwise to 4, down; the others are these mirrored. */
  dir?: number;
  yaw?: number;
  pitch?: number;
  size?: number;
  /** All pressed to the ground along the light: a shadow. */
  flat?: boolean;
  /** How many times larger than on the map it is drawn, to be looked at: solids of one body run into each other, and fur has hairs. */
  close?: number;
};
type Vector = readonly [number, number, number];
const cross = (a: Vector, b: Vector): Vector => [a[1] * b[2] - a[2] * b[1], a[2] * b[0] - a[0] * b[2], a[0] * b[1] - a[1] * b[0]];

/** The next picture of that size is taken on the same film: a new one for each took a seventh of the time. */
let last: Film | undefined;

/** Each is developed before the next one begins. */
export class Film {
  /** What is exposed now belongs to this layer. */
  layer = 1;
  private readonly w: number;
  private readonly h: number;
  private readonly eye: Place;
  /** Nearness, 0 where nothing is. */
  private readonly near: Float32Array;
  private readonly colors: Float32Array;
  private readonly lights: Float32Array;
  /** Which of `surfaces` is there. */
  private readonly made: Uint16Array;
  private readonly surfaces: Finish[] = [{ shine: 0, glow: 0, edged: false }];
  private readonly sparks: [x: number, y: number, reach: number, color: Color][] = [];
  private readonly close: number;
  private readonly owner: Uint8Array;
  private left: number;
  private top: number;
  private right = 0;
  private bottom = 0;

  constructor({ w = 200, h = 200, foot = 60, dir = 4, yaw = (4 - dir) * 45, pitch = 32, size = 1, flat = false, close = 0 }: View) {
    const c = cos((pitch * PI) / 180) * FINE;
    const s = sin((pitch * PI) / 180) * FINE;
    this.w = this.left = w * FINE;
    this.h = this.top = h * FINE;
    const pixels = this.w * this.h;
    const used = last?.near.length === pixels ? last : undefined;
    this.near = used?.near.fill(0) ?? new Float32Array(pixels);
    this.colors = used?.colors.fill(0) ?? new Float32Array(pixels * 3);
    this.lights = used?.lights.fill(0) ?? new Float32Array(pixels);
    this.made = used?.made.fill(0) ?? new Uint16Array(pixels);
    this.owner = used?.owner.fill(0) ?? new Uint8Array(pixels);
    last = this;
    this.close = close;
    const eye = new Place([FINE, 0, 0, 0, -c, s, 0, s, c, (w / 2) * FINE, (h - foot) * FINE, 1e4]);
    this.eye = (flat ? eye.in([1, 0, 0, 0.62, 0.01, 0.1, 0, 0, 1, 0, 0, 0]) : eye).yaw(yaw).size(size);
  }
  ball(place: Place, w: number, h: number, d: number, color: Color, surface?: Surface): void {
    this.add(place.size(w, h, d), BALL, color, surface);
  }
  /** Narrows to `top` above; a `shell` is open in front. */
  rod(place: Place, w: number, h: number, d: number, color: Color, surface?: Surface & { top?: number; shell?: boolean }): void {
    this.add(place.size(w, h, d), rod(surface?.top, surface?.shell), color, surface);
  }
  block(place: Place, w: number, h: number, d: number, color: Color, surface?: Surface & { solid?: Solid }): void {
    this.add(place.size(w, h, d), surface?.solid ?? BOX, color, surface);
  }

  /** Light that nothing hides. */
  spark(place: Place, reach: number, color: Color): void {
    const m = this.eye.in(place.m).m;
    this.sparks.push([m[9] / FINE, m[10] / FINE, (reach * hypot(m[0], m[1], m[2])) / FINE, color]);
  }

  add(place: Place, solid: Solid, color: Color, surface: Surface = {}): void {
    const { shine = 0, glow = 0, paint, fold = 0, folds = 9, rough = 0 } = surface;
    const { w, h, near, colors, lights, made, owner, layer, close } = this;
    const [a0, a1, a2, b0, b1, b2, c0, c1, c2, ox, oy, oz] = this.eye.in(place.m).m;
    const a: Vector = [a0, a1, a2];
    const b: Vector = [b0, b1, b2];
    const c: Vector = [c0, c1, c2];
    const bc = cross(b, c);
    const det = a0 * bc[0] + a1 * bc[1] + a2 * bc[2];
    if (abs(det) < 1e-9) return;
    // the way back from the film into the solid
    const back = (v: Vector): Vector => [v[0] / det, v[1] / det, v[2] / det];
    const [xx, xy, xz] = back(bc);
    const [yx, yy, yz] = back(cross(c, a));
    const [zx, zy, zz] = back(cross(a, b));
    // how far it reaches
    const sides = 'sides' in solid;
    const finish = this.surfaces.push({ shine, glow, edged: sides }) - 1;
    const wide = sides ? 1 : max(1, solid.top);
    const reach = (a: number, b: number, c: number) => rough + (solid === BALL ? hypot(a, b, c) : abs(a) * wide + abs(b) + abs(c) * wide);
    const [ex, ey, ez] = [reach(a0, b0, c0), reach(a1, b1, c1), reach(a2, b2, c2)];
    const x0 = max(4, floor(ox - ex));
    const x1 = min(w - 5, ox + ex);
    const y0 = max(10, floor(oy - ey));
    const y1 = min(h - 5, oy + ey);
    this.left = min(this.left, x0);
    this.top = min(this.top, y0);
    this.right = max(this.right, x1);
    this.bottom = max(this.bottom, y1);
    // Rows of a solid without fur or openings have no gaps.
    const whole = !rough && (sides || !solid.shell);
    const plain = rgb(color);
    ray.bx = xz;
    ray.by = yz;
    ray.bz = zz;
    for (let y = y0; y <= y1; y++) {
      for (let x = x0, inside = false; x <= x1; x++) {
        const j = y * w + x;
        const nearest = near[j] as number;
        if (nearest >= oz + ez) continue;
        let px = x + 0.5 - ox;
        let py = y + 0.5 - oy;
        if (rough) {
          const q = close ? hair(x / close, y / close) : grain(x >> 2, y >> 2);
          px += ((q & 15) / 7.5 - 1) * rough;
          py += ((q >> 4) / 7.5 - 1) * rough;
        }
        const ax = xx * px + xy * py;
        const ay = yx * px + yy * py;
        const az = zx * px + zy * py;
        ray.ax = ax;
        ray.ay = ay;
        ray.az = az;
        if (!(sides ? meetBlock(solid) : meetRound(solid))) {
          if (inside && whole) break;
          continue;
        }
        inside = true;
        const { t, x: u, y: v, z: n } = hit;
        if (oz + t <= nearest) continue;
        const qx = ax + t * xz;
        const qy = ay + t * yz;
        const qz = az + t * zz;
        const nx = xx * u + yx * v + zx * n;
        const ny = xy * u + yy * v + zy * n;
        const nz = xz * u + yz * v + zz * n;
        const lit = ((nx * SUN.x + ny * SUN.y + nz * SUN.z) * (nz < 0 ? -1 : 1)) / sqrt(nx * nx + ny * ny + nz * nz);
        const light = fold ? lit + fold * sin(atan2(qx, qz) * folds) * clamp(0.6 - qy) : lit;
        const p = paint ? rgb(paint(qx, qy, qz) || color) : plain;
        near[j] = oz + t;
        owner[j] = layer;
        lights[j] = light;
        made[j] = finish;
        colors[j * 3] = p[0];
        colors[j * 3 + 1] = p[1];
        colors[j * 3 + 2] = p[2];
      }
    }
  }

  /** The light, run together wherever one solid grows out of another. */
  private melted(): Float32Array {
    const { w, near, close, surfaces, made } = this;
    const reach = 3 * round(close);
    let from = this.lights;
    for (const step of [1, w, 1, w]) {
      const to = new Float32Array(from.length);
      for (let y = this.top; y <= this.bottom; y++)
        for (let x = this.left; x <= this.right; x++) {
          const i = y * w + x;
          const own = near[i] as number;
          if (!own) continue;
          if (surfaces[made[i] as number]?.edged) {
            to[i] = from[i] as number;
            continue;
          }
          let sum = 0;
          let n = 0;
          for (let k = -reach; k <= reach; k += 3) {
            const j = i + k * step;
            if (abs((near[j] as number) - own) > close * 5) continue;
            sum += from[j] as number;
            n++;
          }
          to[i] = sum / n;
        }
      from = to;
    }
    return from;
  }

  /**
   * The picture; or some layers of it, without what other layers hide; or one even stain.
   * Ink stands wherever something much nearer begins.
   */
  develop({ only, stain = 0 }: { only?: readonly number[]; stain?: number } = {}): Canvas {
    const { w, near, colors, made, surfaces, owner } = this;
    const lights = this.close ? this.melted() : this.lights;
    const scale = max(1, this.close);
    const shade = round(scale) * (3 * w + 2);
    const W = w / FINE;
    const H = this.h / FINE;
    const canvas = createCanvas(W, H);
    const image = new ImageData(W, H);
    const out = image.data;
    const around = [2, -2, 2 * w, -2 * w] as const;
    const shown = Uint8Array.from({ length: 8 }, (_, layer) => (layer && (!only || only.includes(layer)) ? 1 : 0));
    for (let Y = (this.top >> 1) - 1; Y <= (this.bottom >> 1) + 1; Y++)
      for (let X = (this.left >> 1) - 1; X <= (this.right >> 1) + 1; X++) {
        let R = 0;
        let G = 0;
        let B = 0;
        let n = 0;
        for (let q = 0; q < 4; q++) {
          const i = (Y * 2 + (q >> 1)) * w + X * 2 + (q & 1);
          const own = near[i] as number;
          let high = own + 7 * scale;
          let who = owner[i] as number;
          let line = false;
          for (let k = 0; k < 4; k++) {
            const j = i + (around[k] as number);
            if ((near[j] as number) > high) {
              high = near[j] as number;
              who = owner[j] as number;
              line = true;
            }
          }
          if (!shown[who]) continue;
          n++;
          if (stain) continue;
          let s = 1;
          if (line) {
            s = 0.22;
            R += 26;
            G += 18;
            B += 14;
          } else
            for (let k = 1; k < 4; k++) {
              // in the shade of what stands towards the light
              const up = ((near[i - k * shade] as number) - own) / scale;
              if (up > k * 3 && up < 60) s = 0.74;
            }
          const { shine, glow } = surfaces[made[i] as number] as Finish;
          const tone = ((lights[i] as number) * 200 + 320) | 0;
          const lit = mix(WASH[tone] as number, 1, glow);
          const mirror = shine * (SKY[tone] as number);
          // The shade is cooler than the light.
          R += ((colors[i * 3] as number) * lit + mirror) * s;
          G += ((colors[i * 3 + 1] as number) * (lit * 0.97 + 0.02) + mirror) * s;
          B += ((colors[i * 3 + 2] as number) * (lit * 0.85 + 0.15) + mirror) * s;
        }
        if (!n) continue;
        const o = (Y * W + X) * 4;
        // 32 tones a channel halve the file.
        out[o] = min(R / n, 255) & 248;
        out[o + 1] = min(G / n, 255) & 248;
        out[o + 2] = min(B / n, 255) & 248;
        out[o + 3] = n * 63.75 * (stain || 1);
      }
    const g = canvas.getContext('2d');
    g.putImageData(image, 0, 0);
    g.globalCompositeOperation = 'lighter';
    for (const [x, y, reach, color] of this.sparks) {
      const light = g.createRadialGradient(x, y, 0, x, y, reach);
      light.addColorStop(0, '#ffffff');
      light.addColorStop(0.25, tint(color, 0.8));
      light.addColorStop(0.6, tint(color, 0.2));
      light.addColorStop(1, tint(color, 0));
      g.fillStyle = light;
      g.fillRect(x - reach, y - reach, 2 * reach, 2 * reach);
    }
    return canvas;
  }
}
