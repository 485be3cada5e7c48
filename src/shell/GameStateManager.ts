// The game's states: 1 start, 3 loading, 8 in a map.
export class GameStateManager {
  curState = 0;
}
