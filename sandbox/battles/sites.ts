// The strongholds of the island: who stands in the ring of one for long enough takes it for the guild.
import type { StrongholdRow } from '../../src/tables/maps.ts';

type Site = Required<StrongholdRow>;
/** Places of people on the map begin there. */
const FIRST = 91;
const site = (id: number, name: string, posX: number, posY: number, coulour: string, score: number): Site => ({
  ...{ id, name, mapName: name, posX, posY, coulour, score, time: 8, npcid: FIRST + id - 1, round: 3 },
});
/** The one in the middle brings most. */
export const sites: readonly Site[] = [
  site(1, '凌霄台', 32, 31, 'ff0000', 10),
  site(2, '听雪亭', 12, 17, 'fcd123', 5),
  site(3, '望月坛', 52, 17, 'ff00ff', 5),
  site(4, '寒潭渡', 13, 51, '00ffff', 5),
  site(5, '松风崖', 51, 51, '00ff00', 5),
];
