// What the first minutes of a game show, in the order in which it is seen.
import { CAREERS } from '../../src/utils/careers.ts';
import { maps } from '../maps/maps.ts';
import { CELL } from '../maps/objects.ts';
import { SHEET } from '../maps/sheets.ts';
import type { SampleMap, Spot } from '../maps/types.ts';
import { people } from '../npcs/people.ts';
import { beasts } from '../world/beasts.ts';
import { crops } from '../world/crops.ts';
import { NUMBERED } from './effectSheets.ts';
import { HUD, MAIN_SCREEN } from './hud.ts';
import { KIT } from './kit.ts';
import { NUMBERS } from './models.ts';
import { MOVIE } from './named.ts';
import { WAR } from './nationWar.ts';

/** New roles begin here. */
const START = 2;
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
/** The models of what lives or grows on a map, those first that one meets first. */
function life({ born, haunts }: SampleMap): number[] {
  const far = ({ x, y }: Spot) => Math.hypot(x - born.x, y - born.y);
  const near = [...haunts].sort((a, b) => far(a) - far(b));
  return near.flatMap(({ monsterId }) => [...beasts, ...crops].filter(({ look }) => look.id === monsterId)).map(({ look }) => look.model);
}
/** What a new role of any career and sex wears and carries: nothing of its own yet, then the first piece. */
const CLOTHES = CAREERS.flatMap(({ id }) => [9001, 9002, 8010, 9011, 9012].map((model) => model + id * 100));
const actions = (model: number): string[] => Object.keys(NUMBERS).map((action) => `action/${model}/${action}`);
const stand = (model: number): string => `action/${model}/0`;
const movies = (...names: string[]): string[] => names.map((name) => MOVIE + name);

/** All that the start page shows, also under a finger. */
export const START_PAGE = [
  ...['img/bg', 'img/logo', 'btn-main', 'btn-main-on', 'plate-server', 'glass', 'check', 'check-on', 'btn', 'btn-on'],
  ...movies('android_qufu'),
];
/** Where heroes are chosen, and who one may become. */
const heroes = CAREERS.flatMap(({ id: career }) => [1, 2].map((sex) => `carrer${career}_${sex}`));
const ROLES = [
  'ncrer_bgi1',
  'nimg_carrer1_1',
  'panel',
  'subtab',
  'subtab-on',
  'dice',
  ...movies('startbtn_eff', 'txt_eff3', 'txt_eff4', 'create_eff'),
];

export function firstPictures(): string[] {
  const start = maps[START] as SampleMap;
  const near = ground(start, start.born);
  const all = [
    ...START_PAGE,
    'img/splash1',
    ...ROLES,
    ...movies(...heroes.slice(0, 1)),
    // It takes longest.
    'minimap',
    ...heroes.map((name) => `nimg_${name}`),
    // While the game is loaded.
    ...Object.keys(KIT),
    ...BODIES.flatMap(actions),
    ...MAIN_SCREEN,
    // The map.
    `map/Objects/Objects${START + 1}_1`,
    ...near.slice(0, 20),
    ...movies('startEff1', 'startEff2', 'startEff3', 'act_effect'),
    // Who stands there, and under which flag.
    ...CLOTHES.map(stand),
    ...people.flatMap(({ mapId, model }) => (mapId === START ? [stand(model)] : [])),
    ...life(start).map(stand),
    // Others hunt there already.
    ...life(start).slice(0, 3).flatMap(actions),
    'item/two-coins.6',
    ...Object.keys(WAR).filter((name) => name.startsWith('gz_f')),
    ...NUMBERED.map((_, i) => stand(10001 + i)),
    'sound/10',
    'sound/5002',
    ...CLOTHES.flatMap(actions),
    ...life(start).flatMap(actions),
    ...Object.keys(HUD),
    ...near.slice(20),
    ...movies(...heroes),
    ...beasts.flatMap(({ look }) => actions(look.model)),
    ...Object.values(maps).flatMap((map) =>
      map === start || map.apart ? [] : [`map/Objects/Objects${map.id + 1}_1`, ...ground(map, map.born)],
    ),
  ];
  return [...new Set(all)];
}
