// The scene: which map the player is on.
import { gameSceneManager } from '../globals.ts';
import { MapModule } from '../net/modules/map.ts';
import { control } from './control.ts';

export const mapControl = control(MapModule, {
  67001: ({ mapId }) => gameSceneManager.changeMap(mapId),
});
