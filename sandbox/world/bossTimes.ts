// When the leaders of a map are back: told to whoever asks, and to all who are there as soon as one falls or returns.
import type { Reply } from '../../src/net/module.ts';
import { MapModule } from '../../src/net/modules/map.ts';
import { sampleTables } from '../tables.ts';
import { watchers } from './Monster.ts';
import type { Scene } from './Scene.ts';

const { monzdxl } = sampleTables();
export const bossTimes = ({ map, monsters }: Scene): Reply<typeof MapModule, 67075> =>
  monsters
    .filter(({ beast }) => monzdxl[map.id]?.[beast.look.id])
    .map(({ beast, back }) => ({ monsterId: beast.look.id, reliveTime: Math.ceil(back / 1000) }));

watchers.push(({ scene, life, most }, owner) => {
  // A mere strike changes nothing.
  if (owner || life.hp === most.hp) scene.tell(MapModule, 67075, bossTimes(scene));
});
