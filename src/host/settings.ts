// Where this build of the page finds its servers. Each value can be given when the page is built, under the name in capitals.
const given = import.meta.env;
/** Of a folder on the web, written with its last "/" or without. */
export const folder = (address: string): string => address.replace(/([^/])\/*$/, '$1/');

export const settings = {
  /** Root of the server lists and accounts. */
  api: folder((given.VITE_API as string) || 'api/'),
  /** A game server's host is this, its number, "-" and the domain of its list. */
  title: (given.VITE_SERVER_PREFIX as string) || 's',
  /** Only servers below one of these are connected to; joined by ",". */
  domains: ((given.VITE_SERVER_DOMAINS as string) || 'dev.localhost').split(','),
  /** Any text: plain sockets, to this machine only. */
  forwardWs: (given.VITE_FORWARD_WS as string) ?? '1',
  /** The program around the page that may send it messages; empty where there is none. */
  hostOrigin: ((given.VITE_HOST_ORIGIN as string) || '').replace(/\/+$/, ''),
  /** An address that answers with the client's own, as text; empty where nobody wants to know it. */
  whoAmI: (given.VITE_WHO_AM_I as string) || '',
  /** The web page of the public filing record; empty where there is none. */
  filing: (given.VITE_FILING as string) || '',
  /** The web page of the customer service for super members; empty where there is none. */
  customerService: (given.VITE_CUSTOMER_SERVICE as string) || '',
  /** Where the desktop client is downloaded; empty where there is none. */
  desktopClient: (given.VITE_DESKTOP_CLIENT as string) ?? './shell',
  /** The web pages of the game hall's membership; empty where there are none. */
  membershipSite: (given.VITE_MEMBERSHIP_SITE as string) ?? './platform',
  /** The version of the published files; empty while they lie beside the page. */
  version: (given.VITE_VERSION as string) || '',
  /** Root of pictures and data; empty while they lie beside the page. */
  cdn: folder((given.VITE_CDN as string) || ''),
};
