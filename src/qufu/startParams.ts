// Reads the page's address into the configuration.
import { assign } from '../engine/assign.ts';
import { ports } from '../engine/ports.ts';
import { ClientKind, gameVars } from '../host/gameVars.ts';
import { page } from '../host/page.ts';
import type { HostRecord } from '../host/record.ts';
import { settings } from '../host/settings.ts';

/** The text behind the first "=" of the first pair with that name; tokens may hold more of them. */
export function getQueryVariable(query: string, name: string): string {
  for (const pair of query.replace(/^\?/, '').split('&')) {
    const at = pair.indexOf('=');
    if (at > 0 && pair.slice(0, at) === name) return pair.slice(at + 1);
  }
  return '';
}
const decoded = (text: string) => {
  try {
    return decodeURIComponent(text);
  } catch {
    return text;
  }
};

const GUEST = 'guest';
/** Whoever comes without an account keeps the name that the page gave her. */
function guestName(): string {
  const known = ports.storage.getItem(GUEST);
  if (known) return known;
  const name = `guest${crypto.getRandomValues(new Uint32Array(2)).join('')}`;
  ports.storage.setItem(GUEST, name);
  return name;
}

const TOKEN = 'Token';
/** The login token shows in no address and no history; a reload finds it where only this tab looks. */
function takeToken(given: string): string {
  if (given) ports.session.setItem(TOKEN, given);
  return given || ports.session.getItem(TOKEN) || '';
}
/** The address without what nobody else should read. */
export const cleanQuery = (query: string): string =>
  query
    .replace(/^\?/, '')
    .split('&')
    .filter((pair) => pair && !pair.startsWith(`${TOKEN}=`))
    .join('&');

/** What the host's record says wins over the address and over the build's settings. */
export function readStartParams(query: string, host: HostRecord = {}): void {
  const read = (name: string) => decoded(getQueryVariable(query, name));
  page.inBox ||= read('box') === '1';
  const debug = host.debug ?? Number(read('debug')) === 1;
  // Who has a mouse gets the desktop layout, unless the address wants the other.
  const mobileUI = host.mobileUI ?? (read('touch') ? read('touch') === '1' : !ports.mouse);
  const named = host.username || read('userid');
  // The program around the page knows who plays: a guest's role would be lost to her account.
  const waitname = host.waitname || (!!page.call && !named && !host.loginout);
  assign(gameVars, {
    safeTop: read('safeTop'),
    mobileUI,
    client: mobileUI ? ClientKind.phonePage : ClientKind.browser,
    platform: read('platformId') || '1',
    qudao: read('qudao') || '1',
    channel: read('channel'),
    debug,
    token: takeToken(read(TOKEN)),
    is_adult: read('is_adult'),
    otherneedmsg: read('otherneedmsg'),
    ingameVersion: read('ingameVersion'),
    APIlocation: settings.api,
    cdnServer: settings.cdn,
    resVersion: settings.version,
    forwardWs: settings.forwardWs,
    isAdroid: false,
    ...host,
    waitname,
    // In a debug page the login scene asks who plays; some hosts tell it later.
    username: named || (debug || waitname ? '' : guestName()),
  });
}
