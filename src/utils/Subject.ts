// A subject tells its observers by name what has happened, in the order in which they came.
import type { Note } from '../data/notifications.ts';

export interface IObserver {
  /** A field, not a method: so the compiler finds every observer that waits for what nobody sends. */
  update: (id: Note, payload?: unknown) => void;
}
export interface ISubject {
  addObserver(observer: IObserver): void;
  removeObserver(observer: IObserver): void;
}

/** The arguments of a notification: a payload that may be undefined may be left out. */
export type NoteArgs<N, Id extends keyof N> = undefined extends N[Id] ? [id: Id, payload?: N[Id]] : [id: Id, payload: N[Id]];

/** `N` says what comes with each name. The models of the protocol send message numbers: who hears them takes `Note | number`. */
export class Subject<N = { [id: number]: unknown }> implements ISubject {
  private readonly observers = new Set<IObserver>();

  addObserver(observer: IObserver): void {
    this.observers.add(observer);
  }
  removeObserver(observer: IObserver): void {
    this.observers.delete(observer);
  }
  /** Whoever leaves during the delivery gets nothing more; whoever fails keeps it from nobody else. */
  sendNotif<Id extends keyof N & (string | number)>(...[id, payload]: NoteArgs<N, Id>): void {
    for (const observer of [...this.observers]) {
      if (!this.observers.has(observer)) continue;
      try {
        observer.update(id as Note, payload);
      } catch (error) {
        console.error(`an observer failed on ${String(id)}`, error);
      }
    }
  }
}
