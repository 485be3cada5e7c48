// A routing table: message id → operation of a data singleton. Every control that a file here exports is bound at start.
import type { Module, Payload } from '../net/module.ts';
import type { IObserver } from '../utils/Subject.ts';

export interface Control extends IObserver {
  readonly module: Module;
}

export function control<M extends Module>(
  module: M,
  routes: { readonly [Id in keyof M['replies']]?: (payload: Payload<M, Id>) => void },
): Control {
  const table = routes as Record<number, ((payload: unknown) => void) | undefined>;
  return { module, update: (id, payload) => table[id]?.(payload) };
}
