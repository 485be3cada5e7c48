// The scene: which map the player is on.
import { gameSceneManager, gd } from '../globals.ts';
import { MapModule } from '../net/modules/map.ts';
import { control } from './control.ts';

export const mapControl = control(MapModule, {
  67001: ({ mapId }) => gameSceneManager.changeMap(mapId),
  67018: (death) => gd.arpgInst.reliveHandle(death),
});
