import { ports } from '../engine/ports.ts';
import { fresh } from '../utils/fresh.ts';
import { gameVars } from './gameVars.ts';

/** Who asks the customer service: user, server, its name, role name, role, career, server time in milliseconds. */
export type Visitor = [user: string, serverId: number, serverName: string, roleName: string, roleId: string, career: number, now: number];
/** The file system of a mini-game host. */
export type HostFiles = {
  /** The folder that the game may write to, with its last "/". */
  root: string;
  exists(path: string): Promise<boolean>;
  read(path: string): Promise<string>;
  write(path: string, text: string): Promise<void>;
  remove(path: string): Promise<void>;
  unzip(archive: string, folder: string): Promise<void>;
};
export type Page = {
  files: HostFiles;
  /** A code and a text for the native program. */
  call(code: string, text: string): void;
  /** What the native program answers under a name. */
  register(name: string, answer: (text: string) => void): void;
  /** Four fractions of the screen joined by ",": left, top, right, bottom. */
  getSafeArea(): string;
  /** The platform's own box client carries the page. */
  inBox: boolean;
  /** Frames a second that a mini-game host draws. */
  setFrameRate(frames: number): void;
  /** The host's own dialog with one button. */
  showModal(title: string, text: string, button: string, confirmed: () => void): void;
  /** The host checks a text and calls back when it passes. */
  msgCheck(text: string, passed: () => void): void;
  /** A place for buttons of the host's own. */
  addBox(width: number, height: number, stage: object): void;
  startRecord(started: () => void, ended: () => void): void;
  stopRecord(ready: () => void): void;
  videoShare(): void;
  getPaySwitch(): void;
  /** The launcher begins. */
  startGame(user: string, platform: string, serverId: number): void;
  /** On the way to the server that the host has chosen: before it is looked up, and before it is entered. */
  pushServerInfo(user: string, platform: string, serverId: number): void;
  pushServerInfo2(user: string, platform: string, serverId: number): void;
  apiReloadGame2(user: string, platform: string, serverId: number): void;
  apiLeaveGame(user: string, seconds: number): void;
  openOnlineKf(...visitor: Visitor): void;
  openZB(...visitor: Visitor): void;
  apiChat(content: string, channel: number, channelName: string, targetUid: string): void;
  apiEnterGame(report: Report): void;
  apiCreateRole(report: Report): void;
  apiCreateRoleBtnClick(report: Report): void;
  apiRoleLevel(report: Report): void;
  apiPay(order: Order): void;
  /** Opens the host's own payment with what the server has ordered; each host's orders have their own fields. */
  payOrder(order: object): void;
};
export type Report = { serverId: number; roleId: string; roleName: string; level: number };
export type Order = { serverId: number; roleId: string; roleName: string; goodsId: string; money: number; name: string; orderId: string };

/** Pages of the host that carries the game. */
const BESIDE = /^\.\/\w\S*$/;

export const page = fresh((): Partial<Page> => ({}));

/** Functions that a publisher's own page may define. */
const HOOKS = [
  'startGame',
  'pushServerInfo',
  'pushServerInfo2',
  'apiReloadGame2',
  'apiLeaveGame',
  'apiChat',
  'payOrder',
] as const satisfies readonly (keyof Page)[];
export function takeHooks(from: object): void {
  for (const name of HOOKS) {
    const hook: unknown = Reflect.get(from, name);
    if (typeof hook === 'function') Object.assign(page, { [name]: hook });
  }
}

export function reload(): void {
  if (page.apiReloadGame2) page.apiReloadGame2(gameVars.username, gameVars.platform, gameVars.serverid);
  else ports.reload();
}

/** Opens an address outside the game, through the native program where there is one; anything but a web address is refused. */
export function openLink(address: string): boolean {
  if (BESIDE.test(address)) {
    ports.open(address);
    return true;
  }
  if (!/^https?:\/\//i.test(address) || !URL.canParse(address)) return false;
  if (page.call) page.call('1012', address);
  else ports.open(address);
  return true;
}
/** A payment page is told who buys what. */
export const orderAt = (address: string, { id, money }: { id: number; money: number }): string =>
  withQuery(address, { user: gameVars.username, server: gameVars.serverid, role: gameVars.roleid, goods: id, money });
/** An address with its values encoded. */
export const withQuery = (address: string, values: Record<string, string | number>): string =>
  `${address}${address.includes('?') ? '&' : '?'}${new URLSearchParams(Object.entries(values).map(([key, value]) => [key, String(value)]))}`;
