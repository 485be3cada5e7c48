// The game's states: 1 start, 3 loading, 8 in a map.
export interface IGameState {
  gameState(): number;
  enter(): void;
  exit(): void;
  /** 0 to stay, or the state to change to. */
  update(): number;
}

export class GameStateManager {
  curState: IGameState | undefined;
  changeGameState(_id: number): void {}
}
