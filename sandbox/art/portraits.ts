// People and beasts as single pictures: heads in frames, whole figures that stand in windows.
import type { Sex } from './body.ts';
import { Film } from './film.ts';
import { WEAPONS } from './gear.ts';
import { fineness } from './icons.ts';
import { type Career, dressed, LAYER, model, person, type Rider, stance } from './models.ts';
import type { Action } from './movement.ts';
import type { Paint } from './plates.ts';
import { trim } from './sheets.ts';

type Cut = ReturnType<typeof trim>;
/** `yaw` in degrees to the viewer's left. */
export type Pose = { size: number; yaw?: number; action?: Action; t?: number; pitch?: number; mount?: Rider };
/** Everybody stands at this share of the height. */
export const STANDS = 0.35;
/** `draw` exposes the film; the picture is cut to what is on it. */
function shoot(room: number, { size, yaw = 45, pitch = 14 }: Pose, draw: (f: Film) => void): Cut {
  const side = Math.round(room * size);
  const film = new Film({ w: side, h: side, foot: Math.round(side * STANDS), size, yaw, pitch });
  draw(film);
  return trim(film.develop());
}

/** The head of a person; a beast as near as it still shows what it is. */
export const head =
  (id: number): Paint =>
  (g, w, h) => {
    const found = model(id);
    if (!found) return;
    const beast = found.kind === 'monster';
    const {
      canvas,
      left,
      top,
      w: wide,
      h: high,
    } = shoot(found.room, { size: 1.7 * fineness(g), yaw: beast ? 40 : 20 }, (f) => found.draw(f, 'stand', 0.1));
    const part = beast ? high : high * 0.56;
    const fits = Math.min(w / wide, h / part);
    const scale = beast ? Math.min(fits * 1.25, Math.max(w / wide, h / part)) : fits;
    g.beginPath();
    g.roundRect(0, 0, w, h, 6);
    g.clip();
    g.imageSmoothingQuality = 'high';
    // Beasts look to the right: what has no room goes at their tail.
    const x = beast ? Math.min(w - wide * scale, (w - wide * scale) / 2) : (w - wide * scale) / 2;
    g.drawImage(
      canvas,
      left,
      top,
      wide,
      high,
      x,
      beast ? Math.max(0, (h - high * scale) / 2) : (h - part * scale) / 2,
      wide * scale,
      high * scale,
    );
  };

/** Somebody or something as a whole, as large as fits. */
export const whole =
  (id: number): Paint =>
  (g, w, h) => {
    const found = model(id);
    if (!found) return;
    fit(shoot(found.room, { size: 1.7 * fineness(g), yaw: -24 }, (f) => found.draw(f, 'stand', 0.1)))(g, w, h);
  };
/** As large as there is room, on the ground. */
const fit =
  ({ canvas, left, top, w: wide, h: high }: Cut): Paint =>
  (g, w, h) => {
    const scale = Math.min((w - 4) / wide, (h - 4) / high);
    g.drawImage(canvas, left, top, wide, high, (w - wide * scale) / 2, h - 2 - high * scale, wide * scale, high * scale);
  };

/** Somebody of a career in the clothes of a tier, armed. */
export function hero(career: Career, sex: Sex, tier: number, pose: Pose): Cut {
  const { action = 'stand', t = 0.1, mount } = pose;
  return shoot(mount || action !== 'stand' ? 250 : 190, pose, (f) => {
    person(f, dressed(career, sex, tier), action, t, mount);
    f.layer = LAYER.weapon;
    WEAPONS[career][tier - 1]?.(f, stance(action, t, sex, mount).grip);
  });
}

export const standing =
  (career: Career, sex: Sex, tier: number): Paint =>
  (g, w, h) =>
    fit(hero(career, sex, tier, { size: 1.7 * fineness(g), yaw: -24 }))(g, w, h);

/** Head and shoulders in a round frame. */
export const portrait =
  (career: Career, sex: Sex): Paint =>
  (g, w, h) => {
    const {
      canvas,
      left,
      top,
      w: wide,
    } = shoot(250, { size: 1.6 * fineness(g), yaw: -20, pitch: 8 }, (f) => person(f, dressed(career, sex, 2), 'stand', 0.1));
    const r = Math.min(w, h) / 2 - 6;
    g.beginPath();
    g.arc(w / 2, h / 2, r, 0, 7);
    g.clip();
    const scale = (2 * r) / wide;
    g.drawImage(canvas, left, top, wide, wide, w / 2 - r, h / 2 - r * 0.9, wide * scale, wide * scale);
  };
