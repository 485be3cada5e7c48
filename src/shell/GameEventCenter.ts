// Numbered events for the whole client: 1 stage resized, 2 connection closed, 3 failed, 5 connected, 6 to 8 activity buttons, 12 to 14 drag and drop.
export const Drag = { begins: 12, dropped: 13, ends: 14 } as const;

export interface IGameEventHandler {
  centerEventHandler(id: number, payload?: unknown): void;
}

export class GameEventCenter {
  private readonly listeners = new Map<number, Set<IGameEventHandler>>();

  addListener(id: number, listener: IGameEventHandler): void {
    const all = this.listeners.get(id) ?? new Set();
    this.listeners.set(id, all.add(listener));
  }
  removeListener(id: number, listener: IGameEventHandler): void {
    this.listeners.get(id)?.delete(listener);
  }
  dispatcher(id: number, payload?: unknown): void {
    for (const listener of [...(this.listeners.get(id) ?? [])]) listener.centerEventHandler(id, payload);
  }
}
