// What the client asks of whatever it runs in; the page gives it, and tests put their own in its place.
/** As much of a WebSocket as is used; messages arrive as `ArrayBuffer`. */
export type Socket = Pick<WebSocket, 'send' | 'close' | 'readyState' | 'binaryType' | 'onopen' | 'onmessage' | 'onclose' | 'onerror'>;
export type Insets = { left: number; top: number; right: number; bottom: number };
export type Storage = { getItem(key: string): string | null; setItem(key: string, value: string): void; removeItem(key: string): void };

const memory = (): Storage => {
  const all = new Map<string, string>();
  return {
    getItem: (key) => all.get(key) ?? null,
    setItem: (key, value) => void all.set(key, value),
    removeItem: (key) => void all.delete(key),
  };
};

export const ports = {
  socket: (address: string): Socket => new WebSocket(address),
  http: (address: string, options?: RequestInit): Promise<Response> => fetch(address, options),
  storage: memory(),
  copy: async (_text: string): Promise<void> => {},
  /** Opens an address outside the page. */
  open: (_address: string): void => {},
  /** Starts the page anew. */
  reload: (): void => {},
  /** What notches and round corners take of the screen, as shares of its width and height. */
  insets: (): Insets => ({ left: 0, top: 0, right: 0, bottom: 0 }),
};
