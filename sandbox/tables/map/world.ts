// The sandbox's maps.
import { NO_DROPS, Revival } from '../../../src/tables/maps.ts';
import { maps } from '../../maps/maps.ts';
import type { Rows } from '../../tables.ts';

export const rows: Rows<'map'> = Object.fromEntries(
  Object.values(maps).map(({ id, name, cls, apart, awaits, battle, revival, drops, land: { width, height } }) => [
    id,
    {
      id,
      name,
      img: `${id}`,
      fmap: `hh00${id}`,
      width,
      height,
      cls,
      automatic: awaits ? 1 : 0,
      serverType: 1,
      canBuyRelive: battle ? Revival.battle : (revival ?? Revival.spot),
      hereReliveCost: revival === Revival.rising ? '10#10#100' : '10#5#30',
      deathDrop: drops ? `${drops}#1` : NO_DROPS,
      cancross: 1,
      safe: 0,
      convene: 1,
      symbol: apart ? 0 : 1,
    },
  ]),
);
