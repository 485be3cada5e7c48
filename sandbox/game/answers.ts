// What the server does when a player asks: one table a module, in sandbox/answers/<feature>.ts, found by itself.
import type { Answer, Module } from '../../src/net/module.ts';
import type { Player } from './Player.ts';

export type Answers = { readonly module: Module; readonly table: Readonly<Record<string, unknown>> };

export function answers<M extends Module>(
  module: M,
  table: { readonly [S in keyof M['requests']]?: Answer<Player, M['requests'][S]> },
): Answers {
  return { module, table };
}
