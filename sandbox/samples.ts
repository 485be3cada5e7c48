// Pages as publishers would make them: the game's own page with a record that says what this host wants.
import type { HostRecord } from '../src/host/record.ts';
import { type Source, text } from './host.ts';
import SCRIPT from './pages/portal.js?raw';

export type Sample = { path: string; says: string };
const pages = (gamePort: number): Record<string, Sample & { record: HostRecord }> => ({
  direct: {
    path: 'direct',
    says: 'the host names the server and where it is',
    record: {
      ...{ serverid: 1, sNum: '1', serverHost: 's1-dev.localhost', serverPort: String(gamePort - 8000), serverName: '翠谷一区' },
      android_copyright: '适龄提示：16周岁以上\n著作权人、运营单位：翠谷工坊　出版单位：翠谷书局\n批准文号、出版物号、备案号：示例',
    },
  },
  chosen: { path: 'chosen', says: 'the host has chosen a server of the list', record: { qufuType: 4, serverid: 1 } },
  payment: { path: 'payment', says: 'purchases are paid on a page', record: { payType: '1', erweiurl: 'pay' } },
  scan: { path: 'scan', says: 'purchases are paid by a code for the phone', record: { payType: '1', erweicode: 'pay/code' } },
  shell: { path: 'shell', says: 'the desktop client', record: { client: 2, mobileUI: false } },
});
const PORTAL: Sample = { path: 'portal', says: 'a portal around the game, which says who plays and takes the payments' };
export const sampleList = (): Sample[] => [...Object.values(pages(0)), PORTAL];

const around = `<!doctype html><html lang="zh"><meta charset="utf-8"><link rel="icon" href="data:,"><title>翠谷门户</title>
<style>html,body{margin:0;height:100%;background:#000}iframe{display:block;width:100%;height:100%;border:0}</style>
<iframe src="within" allow="clipboard-write; fullscreen"></iframe><script src="pay.js"></script><script src="portal.js"></script>`;

export function samples(files: Source, gamePort: number): Source {
  const known = pages(gamePort);
  return async (path, asked) => {
    if (path === PORTAL.path) return text(around);
    if (path === 'portal.js') return text(SCRIPT, 'text/javascript; charset=utf-8');
    const sample = Object.hasOwn(known, path) ? known[path] : undefined;
    const within = path === 'within';
    const own = (sample || within || !path) && (await files('index.html', asked));
    if (!own) return null;
    // Nothing in it may end the script.
    const record = JSON.stringify(sample?.record ?? {}).replaceAll('<', '\\u003c');
    const scripts = `<script type="application/json" id="host">${record}</script>${within ? '' : '<script src="pay.js"></script>'}`;
    return text(new TextDecoder().decode(own.body).replace('<script', () => `${scripts}<script`));
  };
}
