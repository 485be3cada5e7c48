// Where a cell's pictures lie: which sheet, which frame in it, and in what order they cover each other.
import type { OriginalData } from './OriginalDataReader.ts';

/** How many pictures one sheet holds. */
export const PAGE = { Tiles: 20, smtiles: 50, Objects: 1000 } as const;

export type TilePicture = { sheet: string; frame: number; order: number };

function find(kind: keyof typeof PAGE, set: number, index: number, order: number): TilePicture {
  const page = Math.floor(index / PAGE[kind]);
  return { sheet: `${kind}/${kind}${set ? set + 1 : ''}_${page + 1}`, frame: index - page * PAGE[kind], order };
}
/** Higher sets cover lower ones. */
const layer = (set: number, index: number) => (set > 0 ? 10000 * (set + 1) + index : index);

type Find = (cell: OriginalData, column: number, row: number) => TilePicture | undefined;
/** One picture covers 2 by 2 cells. */
export const ground: Find = ({ BkImg, TilesArea }, column, row) =>
  BkImg >= 0 && column % 2 === 0 && row % 2 === 0 ? find('Tiles', TilesArea, BkImg, layer(TilesArea, BkImg)) : undefined;
export const small: Find = ({ MidImg, SmTilesArea }) =>
  MidImg >= 0 ? find('smtiles', SmTilesArea, MidImg, layer(SmTilesArea, MidImg)) : undefined;
/** Who stands further down covers who stands further up. */
export const object: Find = ({ FrImg, Area, AniFrame }, _column, row) =>
  FrImg >= 0 && AniFrame === 0 ? find('Objects', Area, FrImg, row) : undefined;
