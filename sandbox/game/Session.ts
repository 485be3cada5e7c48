// One connection: login, the choice of a role, then that role's requests.
import { Input } from '../../src/net/Input.ts';
import type { Long } from '../../src/net/Long.ts';
import { type Reply, replyFrame, requestId } from '../../src/net/module.ts';
import { User } from '../../src/net/modules/user.ts';
import { requests } from '../../src/net/net.ts';
import { invitedBy, inviterOf } from '../answers/invitations.ts';
import { stepOf } from '../roles/rebirth.ts';
import { type AnswerTable, granted } from './answers.ts';
import type { Game } from './Game.ts';
import { nameFault, randomName } from './names.ts';
import { Player, Refusal } from './Player.ts';
import { answerTo } from './requests.ts';
import type { Role, Saved } from './save.ts';

/** The other end of a connection. */
export interface Peer {
  /** Where it is, when it comes over the network. */
  readonly address?: string | undefined;
  send(frame: Uint8Array<ArrayBuffer>): void;
  close(): void;
}

type Way = (session: Session, ...values: unknown[]) => void;

/** An account holds two roles on a server. */
const ROLES = 2;
const LONGEST_ACCOUNT = 64;
/** So many roles an hour come from one address. */
const [MOST, HOUR] = [20, 3_600_000];

const door: AnswerTable<typeof User, Session> = {
  login: (session, account, token) => session.login(account, token),
  createWithoutCode: (session, name, sex, career) => session.create(name, sex, career),
  askName: (session) => session.send(1010, session.randomName()),
  enter: (session, roleId) => session.choose(roleId),
  create: (session, name, sex, career, code) => session.invited(name, sex, career, code),
};
const atDoor = new Map(Object.entries(door).map(([name, answer]) => [requestId(User, name), answer as Way]));

export class Session {
  player: Player | undefined;
  readonly game: Game;
  private readonly peer: Peer;
  private account: Saved['accounts'][number] | undefined;
  private over = false;
  private readonly dropped = new Set<string>();

  constructor(game: Game, peer: Peer) {
    this.game = game;
    this.peer = peer;
  }
  /** A frame that cannot be read is dropped whole. */
  receive(frame: Uint8Array): void {
    const { player } = this;
    if (this.over || (player && !(this.game.has(player) && player.hears(this.peer)))) return;
    const request = this.read(frame);
    if (!request) return;
    try {
      request.answer();
      if (player) for (const heard of granted) heard(player, request.name);
    } catch (error) {
      if (!(error instanceof Refusal)) console.error('a request failed:', error);
      else if (player) player.refused(error);
      else this.send(1004, error.message);
    }
  }
  private read(frame: Uint8Array): { name: string; answer: () => void } | undefined {
    const { player } = this;
    let name = 'a request';
    try {
      const input = new Input(frame);
      const id = input.readInt();
      const request = requests.get(id);
      if (!request) return this.drop(name, `there is no request ${id}`);
      name = `${request.module.name}.${request.name}`;
      const answer = player ? answerTo.get(id)?.bind(null, player) : atDoor.get(id)?.bind(null, this);
      if (!answer) return this.drop(name, `${name} has no answer ${player ? 'yet' : 'before a role has entered'}`);
      const values = request.fields.map((field) => field.read(input));
      return { name, answer: () => answer(...values) };
    } catch (error) {
      return this.drop(name, `${name} cannot be read: ${(error as Error).message}`);
    }
  }
  /** Each kind is told once. */
  private drop(name: string, why: string): undefined {
    if (!this.dropped.has(name)) console.error(why);
    this.dropped.add(name);
  }
  close(): void {
    this.over = true;
    this.peer.close();
  }
  closed(): void {
    if (this.player?.hears(this.peer)) this.game.lost(this.player);
  }

  send<Id extends keyof (typeof User)['replies']>(id: Id, payload: Reply<typeof User, Id>): void {
    this.peer.send(replyFrame(User, id, payload));
  }
  randomName(): string {
    return randomName((name) => this.game.isTaken(name));
  }
  /** An account is kept from its first role on, with the token it had then; in place of a platform that could be asked. */
  login(name: string, token: string): void {
    const { saved, trouble } = this.game;
    if (trouble.refusal) throw new Refusal(trouble.refusal);
    if (!name) throw new Refusal('请先登录账号');
    if (name.length > LONGEST_ACCOUNT) throw new Refusal('账号名称过长');
    const account = saved.accounts.find((one) => one.name === name) ?? { name, token, roles: [] };
    if (account.token !== token) throw new Refusal('登录已失效，请重新登录');
    this.account = account;
    const roleList = account.roles.map((role) => {
      const { id: roleId, name, career, sex, level } = role;
      return { roleId, name, career, sex, level, rebirth: stepOf(new Player(this.game, role, this.peer), 1).level };
    });
    this.send(1002, { roleList, randomName: this.randomName() });
  }
  choose(roleId: Long): void {
    const role = this.loggedIn.roles.find(({ id }) => id.equals(roleId));
    if (!role) throw new Refusal('角色不存在');
    this.enter(role);
  }
  create(name: string, sex: number, career: number): void {
    const account = this.loggedIn;
    const fault = nameFault(name);
    if (fault) throw new Refusal(fault);
    if (this.game.isTaken(name)) throw new Refusal('该名字已被使用');
    if (account.roles.length >= ROLES) throw new Refusal('角色数量已达上限');
    if (![1, 2].includes(sex) || ![1, 2, 3].includes(career)) throw new Refusal('请选择职业');
    this.needsRest();
    const role: Role = { id: this.game.nextId(), name, sex, career, level: 1, created: this.game.now, parts: {} };
    const { accounts } = this.game.saved;
    // Somebody else may have begun an account of that name meanwhile.
    const known = accounts.find((one) => one.name === account.name);
    if (known && known !== account) throw new Refusal('登录已失效，请重新登录');
    if (!known) accounts.push(account);
    account.roles.push(role);
    if (this.peer.address) this.game.newcomers.push({ address: this.peer.address, at: this.game.now });
    this.enter(role);
  }
  /** One program alone would fill the world. */
  private needsRest(): void {
    const { game, peer } = this;
    game.newcomers = game.newcomers.filter(({ at }) => at > game.now - HOUR);
    if (game.newcomers.filter(({ address }) => address === peer.address).length >= MOST) throw new Refusal('创建角色过于频繁，请稍后再试');
  }
  /** No role is made with a code that nobody has given. */
  invited(name: string, sex: number, career: number, code: string): void {
    const inviter = code ? inviterOf(this.game, code) : undefined;
    if (code && !inviter) {
      this.send(1031, '邀请码不存在，请核对后重新输入');
      return;
    }
    this.create(name, sex, career);
    if (inviter && this.player) invitedBy(this.player, inviter);
  }
  private get loggedIn(): Saved['accounts'][number] {
    if (!this.account) throw new Refusal('请先登录账号');
    return this.account;
  }
  private enter(role: Role): void {
    const here = this.game.players.get(role.id.toString());
    here?.take(this.peer);
    this.player = here ?? new Player(this.game, role, this.peer);
    this.game.enter(this.player);
  }
}
