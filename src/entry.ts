// The game's way into the page: it takes over the launcher's clock, stage and open connection.
import type { Clock } from './engine/clock.ts';
import { locate } from './engine/pictures.ts';
import { resources } from './engine/resources.ts';
import type { Stage } from './engine/stage.ts';
import { startGame } from './game.ts';
import type { Login } from './net/Login.ts';
import { getVirtualUrl } from './shell/GameVersionController.ts';

export function enter(login: Login, page: { clock: Clock; mStage: Stage }): void {
  resources.address = (name, kind) => getVirtualUrl(locate(name, kind));
  const { netManager, gameStateManager } = startGame(page);
  netManager.takeOver(login);
  gameStateManager.changeGameState(1);
}
