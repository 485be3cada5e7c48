// The fight for the territory of a guild: who has hurt its lord, and who owns it.
import { gd, uim } from '../globals.ts';
import { Territory } from '../net/modules/territory.ts';
import { UIData } from '../ui/UIData.ts';
import { UIType } from '../ui/uiTypes.ts';
import { control } from './control.ts';

export const territoryControl = control(Territory, {
  157002: (guilds) => gd.union.setLandGuilds(guilds),
  157004: (seconds) => gd.union.checkShowUnionLzInvincible(seconds),
  157005: (result) => void uim.show(UIType.territoryResult, new UIData(result, gd.map.config?.cls)),
  157006: (players) => gd.union.setLandPlayers(players),
  157008: (land) => gd.union.setUnionLzInfo(land),
});
