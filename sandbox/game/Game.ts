// The game server without its sockets: who is connected, who plays, what time it is.
import { Clock, guard } from '../../src/engine/clock.ts';
import { Long } from '../../src/net/Long.ts';
import type { Reply } from '../../src/net/module.ts';
import { User } from '../../src/net/modules/user.ts';
import { plainName } from '../../src/utils/names.ts';
import { maps } from '../maps/maps.ts';
import { famousNamed } from '../roles/everybody.ts';
import { levelled } from '../roles/growth.ts';
import { sampleAccounts } from '../roles/samples.ts';
import { World } from '../world/World.ts';
import { fewAtATime } from './hourly.ts';
import type { Player } from './Player.ts';
import { breaks, comings, departures, whileHere } from './presence.ts';
import { awaitEnds, keepTold, sendAll, sendDay, sendNews } from './requests.ts';
import { type Peer, Session } from './Session.ts';
import { type Role, Save, type Saved } from './save.ts';

const DAY = 86_400_000;
const ABSENCE = 60_000;
/** At least until the next save; packing stops the game for a hundredth of its time at most. */
const [PAUSE, SHARE] = [5000, 100];
const dayStart = (time: number) => new Date(time).setHours(0, 0, 0, 0);
/** A new server behaves like one that has been open for a month, so that little is still closed. */
const fresh = (now: number): Saved => ({ opened: dayStart(now - 29 * DAY), lastId: 1000, accounts: sampleAccounts(now) });

/** A new level opens much: all of it is told once, however many levels came together. */
const grown = (player: Player): boolean => {
  sendNews(player);
  return false;
};
levelled.push((player, body) => {
  if (body === 1) whileHere(player, 1, grown);
});

const strolling = new Set(Object.values(maps).flatMap(({ strollers }) => strollers.map(({ name }) => name)));

export class Game {
  readonly clock = new Clock();
  readonly world = new World(this);
  /** Those who are in the game, by the text of their role's id. */
  readonly players = new Map<string, Player>();
  private readonly started = Date.now();
  private readonly save: Save;
  private nextSave = 0;
  /** Until whoever has lost the connection leaves. */
  private readonly absences = new WeakMap<Player, number>();
  /** Roles that were made within the last hour, the oldest first. */
  newcomers: { address: string; at: number }[] = [];
  /** Trouble on demand: frames to clients come this late, logins are refused with this text, nobody gets a connection. */
  readonly trouble = { delay: 0, refusal: '', away: false };

  /** Commands for testers are answered. */
  readonly testers: boolean;

  constructor(file?: string, testers = false) {
    this.testers = testers;
    this.save = new Save(() => fresh(this.now), file);
    this.clock.every(PAUSE, () => this.keep());
    // Before midnight is told: it brings new rankings.
    awaitEnds(this);
    this.waitForMidnight();
    keepTold(this);
  }
  /** The server's time in milliseconds. */
  get now(): number {
    return this.started + this.clock.now;
  }
  get saved(): Saved {
    return this.save.data;
  }
  /** An id that nothing else has, for roles, items and whatever stands on a map. */
  nextId(): Long {
    return Long.from(++this.saved.lastId);
  }
  /** By a role, by somebody who strolls on a map, or by one of the famous. */
  isTaken(name: string): boolean {
    const plain = plainName(name);
    const isSame = (role: Role) => plainName(role.name) === plain;
    return strolling.has(plain) || !!famousNamed(this, plain) || this.saved.accounts.some(({ roles }) => roles.some(isSame));
  }

  connect(peer: Peer): Session {
    const send: Peer['send'] = (frame) => {
      if (this.trouble.delay) this.clock.after(this.trouble.delay, () => peer.send(frame));
      else peer.send(frame);
    };
    const session = new Session(this, { ...peer, send, close: () => peer.close() });
    if (this.trouble.away) session.close();
    return session;
  }
  /** Everything that the role needs, in the order in which a client expects it. */
  enter(player: Player): void {
    this.clock.clear(this.absences.get(player) ?? 0);
    const comes = !this.has(player);
    this.players.set(player.role.id.toString(), player);
    player.send(User, 1007, this.calendar(player));
    sendAll(player);
    player.send(User, 1009);
    this.world.enter(player);
    for (const heard of comes ? comings : breaks) guard(() => heard(player));
  }
  /** False once the role has left. A lost connection alone doesn't end its stay. */
  has(player: Player): boolean {
    return this.players.get(player.role.id.toString()) === player;
  }
  leave(player: Player): void {
    if (!this.has(player)) return;
    this.players.delete(player.role.id.toString());
    player.role.left = this.now;
    this.world.leave(player);
    for (const heard of departures) guard(() => heard(player));
  }
  /** Whoever is back within a minute goes on where the connection was lost. */
  lost(player: Player): void {
    player.drop();
    this.absences.set(
      player,
      this.clock.after(ABSENCE, () => this.leave(player)),
    );
    for (const heard of breaks) guard(() => heard(player));
  }
  /** Sends everybody home and writes down what has happened. */
  close(): void {
    for (const player of [...this.players.values()]) player.leave();
    this.save.close();
  }

  private keep(): void {
    if (this.clock.now < this.nextSave) return;
    const begun = performance.now();
    void this.save.write();
    this.nextSave = this.clock.now + SHARE * (performance.now() - begun);
  }
  private calendar({ role }: Player): Reply<typeof User, 1007> {
    const today = dayStart(this.now);
    const days = (since: number) => Math.round((today - dayStart(since)) / DAY) + 1;
    return {
      now: Long.from(this.now),
      openDay: days(this.saved.opened),
      createDay: days(role.created),
      openTime: Long.from(this.saved.opened),
      zeroTime: Long.from(today),
      weekDay: new Date(this.now).getDay() || 7,
    };
  }
  private newDay(): void {
    const greet = (player: Player) => {
      if (!this.has(player)) return;
      // She hears of it when she is back.
      if (player.isCutOff) {
        this.clock.after(1000, () => greet(player));
        return;
      }
      player.send(User, 1007, this.calendar(player));
      sendDay(player);
    };
    fewAtATime(this, [...this.players.values()], greet, undefined, 1);
    this.waitForMidnight();
  }
  private waitForMidnight(): void {
    const midnight = dayStart(dayStart(this.now) + 1.5 * DAY);
    this.clock.after(midnight - this.now, () => this.newDay());
  }
}
