// The way to the program that carries the page: codes with a text out, named answers in.
import { gameVars } from './gameVars.ts';
import { page } from './page.ts';

type Message = { name: string; text: string };
const answers = new Map<string, (text: string) => void>();

/** Without a host nothing happens; debug pages say what would have been sent. */
export function callHost(code: string, text = ''): void {
  if (page.call) page.call(code, text);
  else if (gameVars.debug) console.log('host', code, text);
}
export function onHost(name: string, answer: (text: string) => void): void {
  answers.set(name, answer);
  page.register?.(name, answer);
}

const isMessage = (data: unknown): data is Message =>
  typeof data === 'object' && data !== null && typeof (data as Message).name === 'string' && typeof (data as Message).text === 'string';

/** Speaks with the window around the page; messages of anybody else are not heard. */
export function attachHost(origin: string, host: Window): void {
  if (!origin || host === window) return;
  page.call = (code, text) => host.postMessage({ code, text }, origin);
  addEventListener('message', ({ source, origin: from, data }) => {
    if (source === host && from === origin && isMessage(data)) answers.get(data.name)?.(data.text);
  });
}
