// A role in the game, as the answers to its requests see it.
import { type Module, type Reply, replyFrame } from '../../src/net/module.ts';
import { Notice } from '../../src/net/modules/notice.ts';
import { User } from '../../src/net/modules/user.ts';
import type { Game } from './Game.ts';
import type { Peer } from './Session.ts';
import type { Role } from './save.ts';
import { Told } from './Told.ts';

/** Ends an answer: the player reads why. Thrown before anything is changed. */
export class Refusal extends Error {}

export class Player {
  readonly game: Game;
  readonly role: Role;
  readonly told = new Told();
  private peer: Peer | undefined;

  constructor(game: Game, role: Role, peer: Peer) {
    this.game = game;
    this.role = role;
    this.peer = peer;
  }
  /** Absent fields go out as 0, zero, "" or false. */
  send<M extends Module, Id extends keyof M['replies'] & number>(module: M, id: Id, payload?: Reply<M, Id>): void {
    const frame = replyFrame(module, id, payload);
    if (this.told.isNews(id, frame)) this.peer?.send(frame);
  }
  /** Any bytes at all, to see what the client makes of them. */
  sendRaw(frame: Uint8Array<ArrayBuffer>): void {
    this.peer?.send(frame);
  }
  /** Good news, or at least no answer to what was asked. */
  notice(text: string): void {
    this.send(Notice, 7001, text);
  }
  /** Whatever waits for an answer is free again. */
  refused({ message }: Refusal): void {
    this.send(Notice, 7002, message);
  }
  refuse(text: string): never {
    throw new Refusal(text);
  }
  /** Ends the player's connection, as a failing network would when no reason is given. */
  leave(reason?: string): void {
    if (reason) this.send(User, 1004, reason);
    this.game.leave(this);
    this.peer?.close();
  }
  hears(peer: Peer): boolean {
    return this.peer === peer;
  }
  /** Another connection takes the role over; the old one is told why, if it still stands. */
  take(peer: Peer): void {
    const old = this.peer;
    if (old) this.send(User, 1004, '您的账号在其他地方登录');
    this.peer = peer;
    old?.close();
  }
  /** In the game still, but hears nothing: what she must know goes into a letter. */
  get isCutOff(): boolean {
    return !this.peer && this.game.has(this);
  }
  /** The connection is lost. */
  drop(): void {
    this.peer = undefined;
  }
  /** Does what an answer has put off; a refusal reaches the player all the same. */
  attempt(run: () => void): void {
    attempt(run, this);
  }
}
function attempt(run: () => void, player: Player | undefined): void {
  try {
    run();
  } catch (error) {
    if (error instanceof Refusal) player?.refused(error);
    else console.error('a request failed:', error);
  }
}
/** Each hears it by itself: one that fails silences no other. `player` reads refusals. */
export function tellEach<Told extends unknown[]>(
  listeners: readonly ((...told: Told) => void)[],
  player: Player | undefined,
  ...told: Told
): void {
  for (const heard of listeners) attempt(() => heard(...told), player);
}
