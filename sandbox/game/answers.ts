// What a feature brings to the game server, each in its file sandbox/answers/<feature>.ts, found by itself.
import { guard } from '../../src/engine/clock.ts';
import type { Answer, Module } from '../../src/net/module.ts';
import type { Game } from './Game.ts';
import type { Player } from './Player.ts';
import { apart } from './save.ts';

/**
 * The order in which a role's data goes out when it enters. What belongs to `features` is looked through again while the role plays,
 * and what differs is told by itself; `once` is for what must not be repeated.
 */
export const STAGES = ['role', 'hero', 'settings', 'bag', 'equipment', 'skills', 'tasks', 'features', 'once'] as const;
export type Stage = (typeof STAGES)[number];

export type AnswerTable<M extends Module, Who> = { readonly [S in keyof M['requests']]?: Answer<Who, M['requests'][S]> };

export class Answers {
  readonly module: Module;
  readonly table: Readonly<Record<string, (player: Player, ...values: unknown[]) => void>>;
  constructor(module: Module, table: Answers['table']) {
    this.module = module;
    this.table = table;
  }
}
/** What the server does on each request of a module. */
export function answers<M extends Module>(module: M, table: AnswerTable<M, Player>): Answers {
  return new Answers(module, table as Answers['table']);
}

/** Those who hear of every request that was granted. */
export const granted: ((player: Player, request: string) => void)[] = [];

export class Entering {
  readonly stage: Stage;
  readonly run: (player: Player) => void;
  constructor(stage: Stage, run: (player: Player) => void) {
    this.stage = stage;
    this.run = run;
  }
  /** Tells what has changed since it was told. */
  again(player: Player): void {
    player.told.again(this, () => guard(() => this.run(player)));
  }
}
/** What is sent to a role that enters the game. */
export const entering = (stage: Stage, run: (player: Player) => void): Entering => new Entering(stage, run);

export class Daily {
  readonly run: (player: Player) => void;
  constructor(run: (player: Player) => void) {
    this.run = run;
  }
}
/** What a role that plays on past midnight is sent of the new day beside its features' data: full messages, too. */
export const daily = (run: (player: Player) => void): Daily => new Daily(run);

export class Closing {
  readonly name: string;
  readonly next: (time: number) => number;
  readonly run: (game: Game, end: number) => void;
  constructor(name: string, next: Closing['next'], run: Closing['run']) {
    this.name = name;
    this.next = next;
    this.run = run;
  }
}
/**
 * The end of a ranking, by the clock: `next` tells when it comes after a given time, `run` keeps the places and pays them.
 * One that passed while the server was off is made up for at the next start, once.
 */
export const closing = (name: string, next: Closing['next'], run: Closing['run']): Closing => new Closing(name, next, run);

const taken = new Set<string>();
/** A feature's own part of a role: made when it is first asked for, and saved with the role. What `make` names twice is two things from then on. */
export function part<T extends object>(name: string, make: (player: Player) => T): (player: Player) => T {
  if (taken.has(name)) throw new Error(`two features keep something of a role under the name ${name}`);
  taken.add(name);
  return (player) => {
    player.role.parts[name] ??= apart(make(player));
    return player.role.parts[name] as T;
  };
}
/** The same of the whole world, as all of its players share it. */
export function worldPart<T extends object>(name: string, make: (game: Game) => T): (game: Game) => T {
  return (game) => {
    game.saved.world ??= {};
    game.saved.world[name] ??= apart(make(game));
    return game.saved.world[name] as T;
  };
}
/** What belongs to all is told to everybody who is online. */
export function tellEverybody(game: Game, tell: (player: Player) => void): void {
  for (const player of game.players.values()) tell(player);
}
