// A role in the game, as the answers to its requests see it.
import type { Module, Reply } from '../../src/net/module.ts';

export interface Player {
  /** Absent fields go out as 0, zero, "" or false. */
  send<M extends Module, Id extends keyof M['replies'] & number>(module: M, id: Id, payload?: Reply<M, Id>): void;
  /** Refuses a request: a short text that the player reads. */
  notice(text: string): void;
}
