// What the launcher knows: the servers, the account's standing, the texts to agree to.
import { gameVars } from '../host/gameVars.ts';
import { fresh } from '../utils/fresh.ts';
import { CHILDREN, PARTNERS, PRIVACY, TERMS } from './agreements.ts';

/** The states of a server; under maintenance only the white list gets in. */
export const ServerState = { smooth: 1, busy: 2, full: 3, maintenance: 4 } as const;

/** One game server. */
export type NServerData = {
  qufu_name: string;
  qufu_id: number;
  show_state: number;
  gamePort: number;
  sNum: string;
  cdn_version: string;
  Recently_login: boolean;
};
/** A server that the host leads to is named by the host: its record holds an address in that place. */
export const nameOf = ({ qufu_name }: NServerData): string => (qufu_name === gameVars.serverHost && gameVars.serverName) || qufu_name;
/** Lists give a server as name, id, state, game port, host number, resource version. */
export function serverOf(entry: unknown): NServerData | null {
  if (!Array.isArray(entry)) return null;
  const [name, id, state, port, host, version] = entry;
  if (!Number(id)) return null;
  return {
    qufu_name: String(name ?? ''),
    qufu_id: Number(id),
    show_state: Number(state) || ServerState.smooth,
    gamePort: Number(port),
    sNum: String(host ?? ''),
    cdn_version: String(version ?? ''),
    Recently_login: false,
  };
}
export const serversOf = (list: unknown): NServerData[] => (Array.isArray(list) ? list.flatMap((entry) => serverOf(entry) ?? []) : []);

export type GroupData = { tag: string; name: string };
export type Notice = { title: string; desc: string };

export const qufu = fresh(() => ({
  /** The server that new players are sent to. */
  refer: null as NServerData | null,
  /** Where the account has played, the last one first. */
  lastLoginList: [] as NServerData[],
  serverGroup: [] as GroupData[],
  notices: [] as Notice[],
  isInWhiteList: false,
  domain: '',
  resver: '',
  /** Set by the page while the role is made, read by the game. */
  isCreateRoleScene: false,
  qufuOffLine: false,
  yhxyStr: TERMS,
  yszcStr: PRIVACY,
  etbhxyStr: CHILDREN,
  dsfxxStr: PARTNERS,
  commonTips0: '当前网络较差，建议切换网络后重新刷新游戏',
}));
