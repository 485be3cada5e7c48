// What the world map shows of a map besides its picture.
import type { Colour } from '../../engine/inks.ts';
import { cm, gd } from '../../globals.ts';
import { Battlefield } from '../../tables/maps.ts';
import type { Table } from '../../tables/tables.ts';
import { DateUtil } from '../../utils/DateUtil.ts';

/** A cell, and what stands there. */
export type Mark = { x: number; y: number; picture: string; text?: string | undefined; color?: Colour };

const RACE = 91;
const NATION_WAR = 188;
const WITHOUT_MONSTERS = 8007;
const TAKEN = 2;
/** Plates of strongholds by the colour of their row; the last for any other. */
const PLATES = ['ff0500', 'fcd123', 'ff00ff', '00ffff'];

const rowsOn = <Row extends { mapId: number }>(table: Table<Row>, mapId: number): Row[] =>
  Object.values(table).filter((row): row is Row => row?.mapId === mapId);

/** Those of the map's own kind come last. */
export const marksOf = (mapId: number): Mark[] => [
  ...rowsOn(cm.transfer, mapId).map(
    ({ x, y, toMapId }): Mark => ({ x, y, picture: 'mark/magic-portal', text: cm.map[toMapId]?.name, color: 'blue' }),
  ),
  ...rowsOn(cm.mapnpc, mapId).map(({ x, y, nid }): Mark => ({ x, y, picture: 'mark/person', text: cm.npc[nid]?.little, color: 0x8ff08a })),
  ...leaders(mapId),
  ...strongholds(),
  ...canyon(),
  ...calledMonsters(mapId),
];
/** Where the leaders stand, or their graves until they are back. */
function leaders(mapId: number): Mark[] {
  // Guards stand where the strongholds are marked.
  if (gd.map.config?.cls === Battlefield.canyon) return [];
  return Object.entries(cm.monzdxl[mapId] ?? {}).flatMap(([id, place]) => {
    if (!place) return [];
    const { name = '', showLevel } = cm.getMonsterConfig(Number(id)) ?? {};
    const left = Math.ceil((gd.arpgInst.mapComMonsterTime?.[Number(id)] ?? 0) - DateUtil.serverNow() / 1000);
    return left > 0
      ? { ...place, picture: 'mark/tombstone', text: `${name} ${DateUtil.getTimeLeft(left)}`, color: 'faded' }
      : { ...place, picture: 'mark/crowned-skull', text: showLevel ? `${name} ${showLevel}级` : name, color: 'orange' };
  });
}
function strongholds(): Mark[] {
  if (gd.map.config?.cls !== RACE) return [];
  return Object.values(cm.xiandao).flatMap((row) => {
    if (!row) return [];
    const owner = gd.xdRace.XdRaceInfo[row.id];
    const plate = PLATES.indexOf(row.coulour) + 1 || PLATES.length + 1;
    const text = `${row.mapName}(${owner?.state === TAKEN ? owner.unionName : '无归属'})`;
    return [{ x: row.posX, y: row.posY, picture: `y_map_c${plate}`, text, color: `#${row.coulour}` }];
  });
}
/** The strongholds of the canyon, whose owners the map asks for. */
function canyon(): Mark[] {
  if (gd.map.config?.cls !== Battlefield.canyon) return [];
  const { strongholdarr, qzjdmayinfo } = gd.honourbattle;
  return strongholdarr.flatMap(({ lid, belong }): Mark[] => {
    const row = cm.kuafuduodian[lid];
    const [owner, color]: [string, Colour] = !belong
      ? ['无归属', 'faded']
      : belong === qzjdmayinfo?.team
        ? ['我方', 'blue']
        : ['敌方', 'orange'];
    return row ? [{ x: row.x, y: row.y, picture: 'mark/castle', text: `${row.txt}(${owner})`, color }] : [];
  });
}
function calledMonsters(mapId: number): Mark[] {
  if (gd.map.config?.cls !== NATION_WAR || mapId <= WITHOUT_MONSTERS) return [];
  return Object.values(gd.guozhan.CallMonsterInfo).map(({ mid, x, y }) => {
    const row = cm.getMonsterConfig(mid);
    return { x, y, picture: 'mark/skull', text: row?.name, color: `#${row?.color ?? 'ffffff'}` };
  });
}
