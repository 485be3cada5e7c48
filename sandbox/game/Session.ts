// One connection: login, the choice of a role, then that role's requests.
import { Input } from '../../src/net/Input.ts';
import type { Long } from '../../src/net/Long.ts';
import { type Reply, replyFrame, requestId } from '../../src/net/module.ts';
import { User } from '../../src/net/modules/user.ts';
import { requests } from '../../src/net/net.ts';
import type { AnswerTable } from './answers.ts';
import type { Game } from './Game.ts';
import { nameFault, randomName } from './names.ts';
import { Player, Refusal } from './Player.ts';
import { answerTo } from './requests.ts';
import type { Role } from './save.ts';

/** The other end of a connection. */
export interface Peer {
  send(frame: Uint8Array<ArrayBuffer>): void;
  close(): void;
}

type Way = (session: Session, ...values: unknown[]) => void;

/** An account holds two roles on a server. */
const ROLES = 2;

const door: AnswerTable<typeof User, Session> = {
  send1: (session, account, token) => session.login(account, token),
  send3: (session, name, sex, career) => session.create(name, sex, career),
  send8: (session) => session.send(1010, session.randomName()),
  send28: (session, roleId) => session.choose(roleId),
  send30: (session, name, sex, career) => session.create(name, sex, career),
};
const atDoor = new Map(Object.entries(door).map(([name, answer]) => [requestId(User, name), answer as Way]));

export class Session {
  player: Player | undefined;
  readonly game: Game;
  private readonly peer: Peer;
  private roles: Role[] | undefined;
  private over = false;

  constructor(game: Game, peer: Peer) {
    this.game = game;
    this.peer = peer;
  }
  /** A frame that cannot be read is dropped whole. */
  receive(frame: Uint8Array): void {
    const { player } = this;
    if (this.over || (player && !this.game.has(player))) return;
    try {
      const input = new Input(frame);
      const id = input.readInt();
      const request = requests.get(id);
      if (!request) throw new Error(`there is no request ${id}`);
      const answer = player ? answerTo.get(id)?.bind(null, player) : atDoor.get(id)?.bind(null, this);
      if (!answer) throw new Error(`${request.module.name}.${request.name} has no answer ${player ? 'yet' : 'before a role has entered'}`);
      answer(...request.fields.map((field) => field.read(input)));
    } catch (error) {
      if (!(error instanceof Refusal)) console.error('a request failed:', error);
      else if (player) player.notice(error.message);
      else this.send(1004, error.message);
    }
  }
  close(): void {
    this.over = true;
    this.peer.close();
  }
  closed(): void {
    if (this.player) this.game.leave(this.player);
  }

  send<Id extends keyof (typeof User)['replies']>(id: Id, payload: Reply<typeof User, Id>): void {
    this.peer.send(replyFrame(User, id, payload));
  }
  randomName(): string {
    return randomName((name) => this.game.isTaken(name));
  }
  /** The first login of an account sets its token; in place of a platform that could be asked. */
  login(name: string, token: string): void {
    const { saved, trouble } = this.game;
    if (trouble.refusal) throw new Refusal(trouble.refusal);
    if (!name) throw new Refusal('请先登录账号');
    let account = saved.accounts.find((one) => one.name === name);
    if (!account) {
      account = { name, token, roles: [] };
      saved.accounts.push(account);
    }
    if (account.token !== token) throw new Refusal('登录已失效，请重新登录');
    this.roles = account.roles;
    const roleList = this.roles.map(({ id, name, career, sex, level }) => ({ roleId: id, name, career, sex, level }));
    this.send(1002, { roleList, randomName: this.randomName() });
  }
  choose(roleId: Long): void {
    const role = this.loggedIn.find(({ id }) => id.equals(roleId));
    if (!role) throw new Refusal('角色不存在');
    this.enter(role);
  }
  create(name: string, sex: number, career: number): void {
    const roles = this.loggedIn;
    const fault = nameFault(name);
    if (fault) throw new Refusal(fault);
    if (this.game.isTaken(name)) throw new Refusal('该名字已被使用');
    if (roles.length >= ROLES) throw new Refusal('角色数量已达上限');
    if (![1, 2].includes(sex) || ![1, 2, 3].includes(career)) throw new Refusal('请选择职业');
    const role: Role = { id: this.game.nextId(), name, sex, career, level: 1, created: this.game.now, parts: {} };
    roles.push(role);
    this.enter(role);
  }
  private get loggedIn(): Role[] {
    if (!this.roles) throw new Refusal('请先登录账号');
    return this.roles;
  }
  private enter(role: Role): void {
    this.player = new Player(this.game, role, this.peer);
    this.game.enter(this.player);
  }
}
