// The race on the fairy island.
import { gd } from '../globals.ts';
import { Fairyisland } from '../net/modules/fairyisland.ts';
import { control } from './control.ts';

export const fairyislandControl = control(Fairyisland, {
  197001: (scores) => gd.xdRace.updateUnionScore(scores),
  197002: (score) => gd.xdRace.setPersonScore(score),
  197004: (strongholds) => gd.xdRace.setXdRaceInfo(strongholds),
});
