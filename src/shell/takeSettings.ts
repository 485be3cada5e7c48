// What the page's configuration means for this run of the game.
import { assign } from '../engine/assign.ts';
import { gameVars } from '../host/gameVars.ts';
import { Logic } from '../utils/Logic.ts';
import { Capability } from './Capability.ts';
import { Vars } from './Vars.ts';

export function takeSettings(): void {
  const { username, token, qudao, channel, serverid, client, debug, cdnServer, modelScale, isWyrn, isIOS, createRoleName } = gameVars;
  assign(Vars, { username, token, qudao, serverid, client, debug, cdnServer, modelScale, isWyrn, createRoleName });
  Vars.$channel = channel;
  Vars.ios = isIOS;
  Vars.otherneedmsg = gameVars.otherneedmsg;
  Vars.weiduan = client === 2;
  Vars.platform = Number(gameVars.platform) || 0;
  Vars.erweiurl = gameVars.erweiurl;
  Vars.erweicode = gameVars.erweicode;
  Vars.erweiurlType = Number(gameVars.erweiurlType) || 0;
  Vars.payType = Number(gameVars.payType) || 0;
  Vars.is_adult = Number(gameVars.is_adult) || 0;
  Capability.mobileUI = gameVars.mobileUI;
  if (!Logic.isMiniGame()) return;
  if (gameVars.mGoodEquipment) Capability.miniGameMediumCacheSize();
  else Capability.miniGameLowCacheSize();
}
