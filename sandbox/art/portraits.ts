// Faces and whole figures as single pictures: heads of beasts and people, and who stands in windows.

import { Film } from './film.ts';
import { type Model, model } from './models.ts';
import type { Paint } from './plates.ts';
import { trim } from './sheets.ts';

/** Large enough that it may be drawn at `size` times its size in the world. */
function pose({ room, draw }: Model, size: number, dir = 3): ReturnType<typeof trim> {
  const side = Math.round(room * size);
  const film = new Film({ w: side, h: side, foot: Math.round(side * 0.35), size, dir, pitch: 14 });
  draw(film, 'stand', 0.1);
  return trim(film.develop());
}

/** The head of a person, the whole of a beast, as large as fits into `share` of the square. */
export const head =
  (id: number, share = 0.86): Paint =>
  (g, w, h) => {
    const found = model(id);
    if (!found) return;
    const { canvas, left, top, w: wide, h: high } = pose(found, found.kind === 'monster' ? 1 : 1.7);
    const part = found.kind === 'monster' ? high : Math.min(high, wide * 0.95);
    const scale = Math.min((w * share) / wide, (h * share) / part);
    g.imageSmoothingQuality = 'high';
    g.drawImage(canvas, left, top, wide, part, (w - wide * scale) / 2, (h - part * scale) / 2, wide * scale, part * scale);
  };
