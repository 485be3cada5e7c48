// What the first minutes of a game show, the most urgent first.
import { CAREERS } from '../../src/utils/careers.ts';
import { maps } from '../maps/maps.ts';
import { SHEET } from '../maps/sheets.ts';
import type { SampleMap, Spot } from '../maps/types.ts';
import { beasts } from '../world/beasts.ts';
import { NUMBERS } from './models.ts';

/** New roles begin here. */
const START = 2;
const CELL = { w: 48, h: 32 };
/** The default body of a man and of a woman: everybody wears it until the own clothes have come. */
const BODIES = [9003, 9004];

/** A map's sheets of ground, what lies nearest to a cell first. */
function ground({ id, land }: SampleMap, { x, y }: Spot): string[] {
  const across = Math.ceil(land.width / SHEET.w);
  const sheets = Array.from({ length: across * Math.ceil(land.height / SHEET.h) }, (_, i) => ({
    name: `map/Tiles/Tiles${id + 1}_${i + 1}`,
    far: Math.hypot(((i % across) + 0.5) * SHEET.w - x * CELL.w, (Math.floor(i / across) + 0.5) * SHEET.h - y * CELL.h),
  }));
  return sheets.sort((a, b) => a.far - b.far).map(({ name }) => name);
}
/** What a new role of any career and sex wears and carries. */
const CLOTHES = CAREERS.flatMap(({ id: career }) => [9011 + career * 100, 9012 + career * 100, 8010 + career * 100]);
/** Where heroes are chosen, and who one may become. */
const LAUNCHER = ['img/logo', 'ncrer_bgi1', ...CAREERS.flatMap(({ id: career }) => [1, 2].map((sex) => `nimg_carrer${career}_${sex}`))];
const actions = (model: number): string[] => Object.keys(NUMBERS).map((action) => `action/${model}/${action}`);

export function firstPictures(): string[] {
  const start = maps[START] as SampleMap;
  const near = ground(start, start.born);
  return [
    ...LAUNCHER,
    `map/Objects/Objects${START + 1}_1`,
    'minimap',
    ...near.slice(0, 12),
    ...BODIES.flatMap(actions),
    ...CLOTHES.flatMap(actions),
    ...near.slice(12),
    ...beasts.flatMap(({ look }) => actions(look.model)),
    ...Object.values(maps).flatMap((map) =>
      map === start || map.apart ? [] : [`map/Objects/Objects${map.id + 1}_1`, ...ground(map, map.born)],
    ),
  ];
}
