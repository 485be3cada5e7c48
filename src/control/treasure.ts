// Treasures.
import { gd } from '../globals.ts';
import { Treasure } from '../net/modules/treasure.ts';
import { control } from './control.ts';

export const treasureControl = control(Treasure, {
  14005: ({ treasureList, roleType }) => gd.trea.setTreasureInfo(treasureList, roleType),
  14006: ({ treasureBean, roleType }) => gd.trea.setroleChangeInfo(treasureBean, roleType),
  14007: ({ treasureBean, roleType }) => gd.trea.setroleChangeInfo(treasureBean, roleType),
});
