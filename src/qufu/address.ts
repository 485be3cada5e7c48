// Where a server's socket is, and where the launcher's own files lie.
import { gameVars } from '../host/gameVars.ts';
import { settings } from '../host/settings.ts';
import { type NServerData, qufu } from './qufu.ts';

const isHere = (host: string) => /^(127(\.\d+){3}|\[::1\]|([\w-]+\.)*localhost)$/.test(host);
/** One of our domains, below one of them, or the prefix, a number and "-" before it: nobody else can have such a host. */
const belongs = (host: string, prefix: string) =>
  settings.domains.some(
    (domain) =>
      host === domain ||
      host.endsWith(`.${domain}`) ||
      (host.endsWith(`-${domain}`) && host.startsWith(prefix) && /^\d+$/.test(host.slice(prefix.length, -domain.length - 1))),
  );

/** Throws when the record does not lead to one of our servers. */
export function socketUrl(server: NServerData): string {
  const { title } = settings;
  const named = gameVars.qufuTest && gameVars.debug;
  const prefix = gameVars.isWyrn ? 's' : title;
  // A server given by the page itself comes without a domain: its name is its host.
  const host = named || !qufu.domain ? server.qufu_name : `${prefix}${server.sNum}-${qufu.domain}`;
  if (!/^[\w.[\]:-]+$/.test(host) || !(belongs(host, prefix) || isHere(host))) throw new Error(`${host} is none of our servers`);
  const plain = !named && gameVars.forwardWs !== '' && isHere(host);
  return `${plain ? 'ws' : 'wss'}://${host}:${server.gamePort + 8000}/`;
}

/** A phone app brings the launcher's files along; on a CDN they have a version of their own. */
export function launcherFile(path: string): string {
  const { isAdroid, MLocalResource, cdnServer, qufu_version } = gameVars;
  if (!cdnServer || isAdroid || /^https?:/.test(path) || MLocalResource.includes(decodeURIComponent(path))) return path;
  return cdnServer + path + (qufu_version && `?qufu_version=${encodeURIComponent(qufu_version)}`);
}
