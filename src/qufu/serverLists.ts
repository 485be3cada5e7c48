// The server lists and the account's standing, read from plain files.
import { ports } from '../engine/ports.ts';
import { gameVars } from '../host/gameVars.ts';
import { type GroupData, type Notice, type NServerData, qufu, ServerState, serverOf, serversOf } from './qufu.ts';

const PATIENCE = 10_000;
/** Group lists are asked for anew after this. */
const FRESH = 30_000;

/** The lists' own fault; whatever else fails is the network's. */
class BadList extends Error {}
/** What a player reads when they can't be had. */
export const whyNoLists = (error: unknown): string => (error instanceof BadList ? '服务器列表暂时无法读取' : qufu.commonTips0);

async function read(path: string): Promise<Record<string, unknown>> {
  const answer = await ports.http(`${gameVars.APIlocation}${path}?v=${Date.now()}`, { signal: AbortSignal.timeout(PATIENCE) });
  if (!answer.ok) throw new BadList(`${path}: HTTP ${answer.status}`);
  const text = await answer.text();
  try {
    const value: unknown = JSON.parse(text);
    if (typeof value === 'object' && value !== null) return value as Record<string, unknown>;
  } catch {
    // Told below, like any other text that is no list.
  }
  throw new BadList(`${path} is no list`);
}
const text = (value: unknown) => (typeof value === 'string' ? value : '');
const records = <T>(value: unknown, take: (it: Record<string, unknown>) => T | null): T[] =>
  Array.isArray(value) ? value.flatMap((it) => (it && typeof it === 'object' ? (take(it as Record<string, unknown>) ?? []) : [])) : [];

function takeCommon(value: Record<string, unknown>): void {
  gameVars.resver = qufu.resver = text(value.resver);
  qufu.domain = text(value.domain);
}

/** Everything about the account: where it has played, what is recommended, which groups and notices there are. */
export async function getData(): Promise<void> {
  const value = await read(`new_server/${encodeURIComponent(gameVars.platform)}/user_${encodeURIComponent(gameVars.username)}.txt`);
  takeCommon(value);
  qufu.refer = serverOf(value.refer);
  qufu.lastLoginList = serversOf(value.recent);
  qufu.isInWhiteList = value.white === true;
  qufu.serverGroup = records(value.groups, ({ tag, name }): GroupData | null => (tag ? { tag: String(tag), name: text(name) } : null));
  qufu.notices = records(value.notices, ({ title, desc }): Notice | null => (title ? { title: text(title), desc: text(desc) } : null));
}

export const blockOf = (serverId: number): number => Math.ceil(serverId / 100);
/** The server that the host has chosen. */
export async function getServer(id: number): Promise<NServerData> {
  const path = `new_server/${encodeURIComponent(gameVars.platform)}/serverlist_${blockOf(id)}.txt`;
  const value = await read(path);
  takeCommon(value);
  const refer = value.refer as Record<string, unknown> | unknown[];
  const server = serverOf(Array.isArray(refer) ? refer : refer?.[id]);
  if (!server) throw new BadList(`${path} lacks server ${id}`);
  return server;
}

const groups = new Map<string, { list: NServerData[]; time: number }>();
/** The servers of a group, the newest first; those the account knows are marked. */
export async function getGroup(tag: string): Promise<NServerData[]> {
  const key = `${gameVars.platform}_${tag}`;
  const known = groups.get(key);
  if (known && known.time > Date.now()) return known.list;
  const place = encodeURIComponent(gameVars.platform);
  const list = serversOf(await read(`new_server/${place}/list_${place}_${encodeURIComponent(tag)}.txt`)).reverse();
  for (const server of list) server.Recently_login = qufu.lastLoginList.some(({ qufu_id }) => qufu_id === server.qufu_id);
  groups.set(key, { list, time: Date.now() + FRESH });
  return list;
}

/** How many servers the first page shows. */
const RECOMMENDED = 10;
/** The recommended page: the newest servers over all groups, closed ones last; who has never played sees the one that is recommended. */
export async function getRecommended(): Promise<NServerData[]> {
  if (!qufu.lastLoginList.length && qufu.refer) return [qufu.refer];
  const list: NServerData[] = [];
  for (const { tag } of qufu.serverGroup) {
    if (list.length >= RECOMMENDED) break;
    list.push(...(await getGroup(tag)).slice(0, RECOMMENDED - list.length));
  }
  const isClosed = ({ show_state }: NServerData) => Number(show_state === ServerState.maintenance);
  return list.sort((a, b) => isClosed(a) - isClosed(b));
}
