// Pages as publishers would make them: the game's own page with a record that says what this host wants.
import type { HostRecord } from '../src/host/record.ts';
import { type Source, text } from './host.ts';

export type Sample = { path: string; says: string };
const pages = (gamePort: number): Record<string, Sample & { record: HostRecord }> => ({
  direct: {
    path: 'direct',
    says: 'the host names the server and where it is',
    record: { serverid: 1, sNum: '1', serverHost: 's1-dev.localhost', serverPort: String(gamePort - 8000), serverName: '翠谷一区' },
  },
  chosen: { path: 'chosen', says: 'the host has chosen a server of the list', record: { qufuType: 4, serverid: 1 } },
  payment: { path: 'payment', says: 'purchases are paid on a page', record: { payType: '1', erweiurl: 'pay' } },
  scan: { path: 'scan', says: 'purchases are paid by a code for the phone', record: { payType: '1', erweicode: 'pay/code' } },
  shell: { path: 'shell', says: 'the desktop client', record: { client: 2, mobileUI: false } },
});
export const sampleList = (): Sample[] => Object.values(pages(0));

export function samples(files: Source, gamePort: number): Source {
  const known = pages(gamePort);
  return async (path, asked) => {
    const sample = Object.hasOwn(known, path) ? known[path] : undefined;
    const own = sample && (await files('index.html', asked));
    if (!own) return null;
    // Nothing in it may end the script.
    const record = JSON.stringify(sample.record).replaceAll('<', '\\u003c');
    const script = `<script type="application/json" id="host">${record}</script>`;
    return text(new TextDecoder().decode(own.body).replace('<script', () => `${script}<script`));
  };
}
