// The game's connection: taken over from the launcher, opened again after a loss.
import { clock, gameEventCenter, gd, ncm, zorlGame } from '../globals.ts';
import type { ConnectionEvent } from './Connection2.ts';
import type { Login } from './Login.ts';
import { MessageHandler } from './MessageHandler.ts';
import { createNet } from './net.ts';
import { Repeats } from './repeats.ts';

const CLOSED = 2;
const FAILED = 3;
const CONNECTED = 5;

export class NetManager {
  private readonly repeats = new Repeats();
  readonly handler = new MessageHandler((id) => this.repeats.answered(id, clock.now));
  readonly net = createNet((frame) => {
    if (!this.repeats.isRepeated(frame, clock.now)) this.login?.connection.send(frame);
  }, this.handler);
  private login: Login | undefined;
  private started = false;

  /** The messages that have come since the role was accepted wait until `start`. */
  takeOver(login: Login): void {
    this.login = login;
    // Whoever comes for the first time sees the opening before anything else.
    gd.player.waitToStart = login.isNewborn;
    login.clock = clock;
    login.on = {
      entered: () => gameEventCenter.dispatcher(CONNECTED),
      lost: (event) => this.lost(event),
      refused: (reason) => {
        ncm.err(reason);
        login.close();
        this.lost('failed');
      },
      sentAway: (reason) => {
        login.close();
        zorlGame.connection.sentAway(reason);
      },
    };
    if (this.started) login.handOver(this.handler);
    if (!login.connection.isOpen) this.lost('closed');
  }
  /** Tables, data and routing stand: everything that waits is handled in its order, then each message as it comes. */
  start(): void {
    this.started = true;
    this.login?.handOver(this.handler);
  }
  disconnect(): void {
    this.login?.close();
  }
  reconnect(): void {
    this.login?.reopen();
  }
  /** For mini-game hosts, where one call does both. */
  reconnect2(): void {
    this.disconnect();
    this.reconnect();
  }
  /** Nothing was heard for too long: the connection is dead, though nobody has closed it. */
  giveUp(): void {
    this.disconnect();
    this.lost('failed');
  }
  /** Whether what the server says now has to do with a request that was sent since. */
  isAnswering(since: number): boolean {
    return this.repeats.isAnswering(since, clock.now);
  }
  private lost(event: ConnectionEvent): void {
    gameEventCenter.dispatcher(event === 'closed' ? CLOSED : FAILED);
  }
}
