// What the client asks of whatever it runs in; the page gives its own, and tests put theirs in its place.
import type { Box } from './box.ts';

export type Insets = { left: number; top: number; right: number; bottom: number };
export const remembering = (): Pick<Storage, 'getItem' | 'setItem' | 'removeItem'> => {
  const memory = new Map<string, string>();
  return {
    getItem: (key) => memory.get(key) ?? null,
    setItem: (key, value) => void memory.set(key, value),
    removeItem: (key) => void memory.delete(key),
  };
};

export const ports = {
  /** Whether the player points with a mouse rather than a finger. */
  mouse: false,
  http: (address: string, options?: RequestInit): Promise<Response> => fetch(address, options),
  /** Texts by key that outlive the page. */
  storage: remembering(),
  /** Texts by key that only this tab of the browser knows, until it closes. */
  session: remembering(),
  /** Puts a text on the clipboard; whether it worked. */
  copy: async (_text: string): Promise<boolean> => false,
  /** Whether the page is connected by cable or air at home, as far as it knows. */
  onWifi: (): boolean => true,
  /** Opens an address outside the page. */
  open: (_address: string): void => {},
  /** Shows a page from elsewhere over a box; the answer takes it away. */
  frame:
    (_address: string, _box: Box): (() => void) =>
    () => {},
  /** Starts the page anew. */
  reload: (): void => {},
  /** What notches and round corners take of the screen, as shares of its width and height. */
  insets: (): Insets => ({ left: 0, top: 0, right: 0, bottom: 0 }),
};
