// A subject tells its observers by number what has happened, in the order in which they came.
export interface IObserver {
  update(id: number, payload?: unknown): void;
}
export interface ISubject {
  addObserver(observer: IObserver): void;
  removeObserver(observer: IObserver): void;
}

/** The arguments of a notification: a payload that may be undefined may be left out. */
export type Note<N, Id extends keyof N> = undefined extends N[Id] ? [id: Id, payload?: N[Id]] : [id: Id, payload: N[Id]];

/** `N` says what comes with each id. */
export class Subject<N = { [id: number]: unknown }> implements ISubject {
  private readonly observers = new Set<IObserver>();

  addObserver(observer: IObserver): void {
    this.observers.add(observer);
  }
  removeObserver(observer: IObserver): void {
    this.observers.delete(observer);
  }
  /** Whoever leaves during the delivery gets nothing more; whoever fails keeps it from nobody else. */
  sendNotif<Id extends keyof N & number>(...[id, payload]: Note<N, Id>): void {
    for (const observer of [...this.observers]) {
      if (!this.observers.has(observer)) continue;
      try {
        observer.update(id, payload);
      } catch (error) {
        console.error(`an observer failed on ${id}`, error);
      }
    }
  }
}
