// A routing table: message id → operation of a data singleton. Every control that a file here exports is bound at start.
import type { Note } from '../data/notifications.ts';
import type { Module, Payload } from '../net/module.ts';
import type { IObserver } from '../utils/Subject.ts';

export class Control implements IObserver {
  readonly module: Module;
  private readonly routes: { readonly [id: number]: (payload: unknown) => void };

  constructor(module: Module, routes: Control['routes']) {
    this.module = module;
    this.routes = routes;
  }
  update(id: Note | number, payload?: unknown): void {
    this.routes[Number(id)]?.(payload);
  }
}

export function control<M extends Module>(
  module: M,
  routes: { readonly [Id in keyof M['replies']]?: (payload: Payload<M, Id>) => void },
): Control {
  return new Control(module, routes as Control['routes']);
}
