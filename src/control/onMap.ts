// Routes to the current map. Between two maps there is nobody to whom it could happen.
import { gameSceneManager } from '../globals.ts';
import type { ARPGInstanceBase } from '../world/ARPGInstanceBase.ts';

export const onMap =
  <P>(act: (map: ARPGInstanceBase, payload: P) => void) =>
  (payload: P): void => {
    const map = gameSceneManager.curInstance;
    if (map) act(map, payload);
  };
