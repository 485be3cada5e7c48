// The game's states: exactly one is current; it is asked on every logic tick whether another shall follow.
import { LoadingState } from './states/LoadingState.ts';
import { MapLoadingState } from './states/MapLoadingState.ts';
import { MapState } from './states/MapState.ts';
import { PreLoadingState } from './states/PreLoadingState.ts';
import type { IGameState } from './states/state.ts';

export class GameStateManager {
  curState: IGameState | undefined;
  private readonly states = new Map<number, IGameState>(
    [new PreLoadingState(), new LoadingState(), new MapLoadingState(), new MapState()].map((state) => [state.gameState(), state]),
  );

  changeGameState(id: number): void {
    const next = this.states.get(id);
    if (!next) throw new Error(`there is no game state ${id}`);
    this.curState?.exit();
    this.curState = next;
    next.enter();
  }
  updateLogic(): void {
    const next = this.curState?.update();
    if (next) this.changeGameState(next);
  }
}
