// The way onto a game server: account, then a role. The launcher walks it with the player, the game again after a loss.
import type { Clock } from '../engine/clock.ts';
import { Connection2, type ConnectionEvent, type IReceiveHandler } from './Connection2.ts';
import type { Input } from './Input.ts';
import type { Long } from './Long.ts';
import { type Payload, requestFrame } from './module.ts';
import { User } from './modules/user.ts';

/** `find` asks anew where the server is: after a restart it may be elsewhere. */
export type Account = { url: string; account: string; token: string; serverId: number; find?: () => Promise<string> };
export type Roles = Payload<typeof User, 1002>;
/** What whoever shows the way wants to hear. */
export type LoginEvents = {
  roles?(roles: Roles): void;
  randomName?(name: string): void;
  refused?(reason: string): void;
  /** No role is made with that invitation code. */
  uninvited?(reason: string): void;
  /** The server accepted a role; its messages wait for the game. */
  entered?(): void;
  /** The role that has entered plays elsewhere now. */
  sentAway?(reason: string): void;
  /** `closed` or `failed`; one loss may be told twice. */
  lost?(event: ConnectionEvent): void;
};

/** A server that has not answered by then counts as lost. */
const PATIENCE = 15_000;

export class Login implements IReceiveHandler {
  on: LoginEvents = {};
  clock: Clock;
  readonly connection = new Connection2(this, (event) => this.changed(event));
  private account: Account | undefined;
  /** The role that a reconnect enters again; of one just made only the name is known. */
  private chosen: { roleId: Long } | { name: string } | undefined;
  private waiting: { id: number; input: Input }[] = [];
  private next: IReceiveHandler | undefined;
  private timer = 0;
  private inside = false;
  /** Nobody has answered yet. */
  private silent = false;
  /** Where the server is now has not been asked. */
  private mayMove = false;
  /** Changes with each try and each end. */
  private round = 0;

  constructor(clock: Clock) {
    this.clock = clock;
  }
  open(account: Account): void {
    this.account = account;
    this.chosen = undefined;
    this.connect();
  }
  /** Back to the same server as the same role. When nobody answers there, it is looked for before the loss is told. */
  reopen(): void {
    this.connect();
    this.mayMove = true;
  }
  private async follow(event: ConnectionEvent): Promise<void> {
    const { account } = this;
    this.close();
    const { round } = this;
    const url = await account?.find?.().catch(() => '');
    if (round !== this.round) return;
    if (account && url && url !== account.url) {
      account.url = url;
      this.connect();
    } else this.on.lost?.(event);
  }
  close(): void {
    this.round++;
    this.answered();
    this.connection.disconnect();
  }
  enter(roleId: Long): void {
    this.isNewborn = false;
    this.chosen = { roleId };
    this.request('enter', roleId);
  }
  /** The role that enters was made just now. */
  isNewborn = false;
  create(name: string, sex: number, career: number, code = ''): void {
    this.isNewborn = true;
    this.chosen = { name };
    this.request('create', name, sex, career, code);
  }
  anotherName(): void {
    this.connection.send(requestFrame(User, 'askName', []));
  }
  /** From now on the game takes what is not of the login: first everything that waits, in its order. */
  handOver(next: IReceiveHandler): void {
    this.next = next;
    for (let one = this.waiting.shift(); one; one = this.waiting.shift()) next.receive(one.id, one.input);
  }

  receive(id: number, input: Input): void {
    if (id === 1002) this.listed(User.replies[1002].read(input));
    else if (id === 1004) this.refuse(User.replies[1004].read(input));
    else if (id === 1031) {
      this.answered();
      this.on.uninvited?.(User.replies[1031].read(input));
    } else if (id === 1010) this.on.randomName?.(User.replies[1010].read(input));
    else {
      if (this.next) this.next.receive(id, input);
      else this.waiting.push({ id, input });
      if (id === 1007 && this.timer) this.accepted();
    }
  }
  private listed(roles: Roles): void {
    this.answered();
    const { chosen } = this;
    if (!chosen) {
      this.on.roles?.(roles);
      return;
    }
    const role = roles.roleList.find((one) => one && ('name' in chosen ? one.name === chosen.name : one.roleId.equals(chosen.roleId)));
    if (role) this.enter(role.roleId);
    else this.refuse('角色不存在');
  }
  private refuse(reason: string): void {
    this.answered();
    if (this.inside) this.on.sentAway?.(reason);
    else this.on.refused?.(reason);
  }
  private accepted(): void {
    this.answered();
    this.inside = true;
    this.on.entered?.();
  }
  private connect(): void {
    if (!this.account) return;
    this.waiting = [];
    this.inside = false;
    this.silent = true;
    this.mayMove = false;
    this.round++;
    this.connection.connect(this.account.url);
    this.expectAnswer();
  }
  private changed(event: ConnectionEvent): void {
    if (event === 'opened' && this.account) {
      this.silent = false;
      const { account, token, serverId } = this.account;
      this.connection.send(requestFrame(User, 'login', [account, token, serverId]));
    } else {
      this.answered();
      if (this.silent && this.mayMove && this.account?.find) void this.follow(event);
      else this.on.lost?.(event);
    }
  }
  private request(name: 'enter' | 'create', ...values: unknown[]): void {
    this.connection.send(requestFrame(User, name, values));
    this.expectAnswer();
  }
  private expectAnswer(): void {
    this.answered();
    this.timer = this.clock.after(PATIENCE, () => {
      this.connection.disconnect();
      this.changed('failed');
    });
  }
  private answered(): void {
    this.clock.clear(this.timer);
    this.timer = 0;
  }
}
