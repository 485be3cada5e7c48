// A soldier of the first camp, with a round of the war that has just begun.
import { assign } from '../../src/engine/assign.ts';
import { UIType } from '../../src/ui/uiTypes.ts';
import type { Player } from '../game/Player.ts';
import { soldier } from '../nationWar/camps.ts';
import { tellHours } from '../nationWar/war.ts';

function enlist(player: Player): void {
  assign(soldier(player), { attends: true, camp: 1, score: 500 });
  tellHours(player);
}
export const asked = { [UIType.warSignUp]: tellHours, [UIType.nationWar]: enlist, [UIType.warTasks]: enlist };
