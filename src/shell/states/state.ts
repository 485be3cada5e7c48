// What every state of the game offers.
export interface IGameState {
  gameState(): number;
  enter(): void;
  exit(): void;
  /** 0 to stay, or the state that shall follow. */
  update(): number;
}
export const GameState = { start: 1, loading: 3, mapLoading: 7, map: 8 } as const;

export abstract class StateBase implements IGameState {
  private _stateTo = 0;
  abstract gameState(): number;
  enter(): void {}
  exit(): void {
    this._stateTo = 0;
  }
  update(): number {
    return this._stateTo;
  }
  setStateTo(id: number): void {
    this._stateTo = id;
  }
}
