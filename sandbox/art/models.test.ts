// Figures: whoever wears something else looks different, and frames lie where the game expects them.
import { createHash } from 'node:crypto';
import { expect, it } from 'vitest';
import { rows as wardrobe } from '../tables/title/wardrobe.ts';
import { numbered } from './effectSheets.ts';
import { Film } from './film.ts';
import { model } from './models.ts';
import { namedSheet } from './named.ts';
import { figureSheet, posedSheet, standing } from './sheets.ts';

const digits = (from: number, to: number) => Array.from({ length: to - from + 1 }, (_, i) => from + i);
const careers = [1, 2, 3];
const tiers = [1, 2, 3, 4];
/** What the wardrobe lays over clothes, in the hand and under the rider. */
const worn = Object.values(wardrobe).flatMap((row) => (row?.model.match(/^\d+/) ? row.model.split('/').map(Number) : []));
const MODELS = [
  9003,
  9004,
  ...careers.flatMap((c) => tiers.flatMap((t) => [9001 + c * 100 + t * 10, 9002 + c * 100 + t * 10, 8000 + c * 100 + t * 10])),
  8910,
  8930,
  ...worn,
  ...digits(50001, 50004),
  ...digits(1, 11).flatMap((n) => [4000 + n, 4100 + n]),
  ...digits(4301, 4305),
  4401,
  4402,
  ...digits(6001, 6009),
];
function look(id: number): string {
  const found = model(id);
  if (!found) return 'nothing';
  // At half its size: a quarter of the work, and differences still show.
  const film = new Film({ ...standing(found.room / 2), size: 0.5, dir: 3 });
  found.draw(film, 'stand', 0);
  const canvas = film.develop();
  const { data } = canvas.getContext('2d').getImageData(0, 0, canvas.width, canvas.height);
  return createHash('sha1').update(data).digest('hex');
}

it('no two models look alike, and each looks the same again', () => {
  const looks = MODELS.map(look);
  const twins = MODELS.filter((_, i) => looks.indexOf(looks[i] as string) !== i);
  expect(twins).toEqual([]);
  expect(look(9131)).toBe(looks[MODELS.indexOf(9131)]);
});

it('a sheet has all frames of five directions inside its picture, and figures stand at one point', () => {
  const { canvas, frames: about } = figureSheet(4001, 2);
  expect(about.frames).toHaveLength(5 * about.count);
  for (const { x, y, w, h } of about.frames) {
    expect(x + w).toBeLessThanOrEqual(canvas.width);
    expect(y + h).toBeLessThanOrEqual(canvas.height);
  }
  const { width, height, ox, oy } = figureSheet(8110, 6).frames;
  expect([width, height, ox, oy]).toEqual([272, 272, 136, 158]);
});

it('whoever is posed is as large as on the map, in several times as many pixels', () => {
  const tall = ({ frames }: ReturnType<typeof posedSheet>) => frames.frames[0]?.h ?? 0;
  const posed = posedSheet(4002, true);
  const { fine = 1, canvas } = posed;
  expect(fine).toBeGreaterThan(2);
  // Divided and multiplied again the measures must be the picture's own, or the renderer empties it.
  expect([(canvas.width / fine) * fine, (canvas.height / fine) * fine]).toEqual([canvas.width, canvas.height]);
  expect(tall(posed) / tall(figureSheet(4002, 0, true))).toBeCloseTo(1, 0);
});

it.each([
  ['an effect by number', () => numbered(12006)],
  ['the sparkle of a precious cell', () => namedSheet('grid_eff/qualitys22')],
  ['a cool-down', () => namedSheet('SkillCdEff')],
  ['a name that nobody knows', () => namedSheet('constructor')],
])('%s has its frames', (_what, make) => {
  const made = make();
  expect(made.frames.frames).toHaveLength(made.frames.count);
});
