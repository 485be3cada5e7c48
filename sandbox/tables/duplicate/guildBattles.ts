import { GuildBattle } from '../../battles/plays.ts';
import { island, summit, territory } from '../../maps/battlefields.ts';
import type { Rows } from '../../tables.ts';

/** The battle on the guild's territory is an instance; the others are plays of their maps. */
const TERRITORY = 28;
const row = (id: number, name: string, mapId: number, duplicateType?: number) => ({
  [id]: { id, mapId, name, totalTime: 300, ...(duplicateType && { duplicateType }) },
});
export const rows: Rows<'duplicate'> = {
  ...row(GuildBattle.prize, '鸿蒙灵气', summit.id),
  ...row(GuildBattle.race, '仙岛争夺', island.id),
  ...row(GuildBattle.territory, '行会领地', territory.id, TERRITORY),
};
