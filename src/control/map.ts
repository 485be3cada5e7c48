// The scene: which map the player is on, who is in view there, and how they look and fare.
import { gameSceneManager, gd } from '../globals.ts';
import { MapModule } from '../net/modules/map.ts';
import { control } from './control.ts';
import { onMap } from './onMap.ts';

export const mapControl = control(MapModule, {
  67001: ({ mapId }) => gameSceneManager.changeMap(mapId),
  67002: onMap((map, view) => map.updateView(view)),
  67003: onMap((map, id) => map.exitView(id)),
  67004: onMap((map, move) => map.moveTo(move, move.mode)),
  67005: onMap((map, place) => map.changePosition(place)),
  67006: onMap((map, attributes) => map.updateAttr(attributes)),
  67007: onMap((map, fashion) => map.updateFashion(fashion)),
  67008: onMap((map, ring) => map.updateLight(ring)),
  67009: onMap((map, array) => map.updateJianzhen(array)),
  67010: onMap((map, rank) => map.updateJunXian(rank)),
  67011: onMap((map, sex) => map.updatePlayerSex(sex)),
  67013: onMap((map, general) => map.updateZhanJiang(general)),
  67014: onMap((map, help) => map.updatePlayerAssistInfo(help)),
  67015: onMap((map, punishment) => map.updatePlayerPunishment(punishment)),
  67016: onMap((map, corpse) => map.updateMonsterPickState(corpse)),
  67017: onMap((map, buff) => map.addScenceBuff(buff)),
  67018: (death) => gd.arpgInst.reliveHandle(death),
  67019: onMap((map, revival) => map.relive(revival)),
  67020: (owner) => gd.arpgInst.setOwner(owner),
  67021: onMap((map, worn) => map.updateWorn(worn)),
  67075(times) {
    gd.xuanShang.setMapMonsterTimes(times);
    gd.arpgInst.setComMapMonsterTime(times);
  },
  67081: (target) => gd.arpgInst.endMining(target),
  67082: onMap((map, end) => map.showTrainRoomTime(end)),
  67083: onMap((map, recovery) => map.updateRecovery(recovery)),
  67080: (cheers) => gd.arpgInst.setEncouragement(cheers),
  67022(mode) {
    gd.arpgInst.fightModel = mode;
    gd.arpgInst.sendNotif('fightMode');
    gd.player.sendNotif('fightMode');
  },
});
