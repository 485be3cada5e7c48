// What hangs in the air: windows without a way, requests without an answer, notifications that nobody sends, settings without effect.
import { expect, test } from 'vitest';
import { answerTo } from '../sandbox/game/requests.ts';
import { sampleTables } from '../sandbox/tables.ts';
import { SETTINGS, SettingId, settingsIn } from '../src/data/settings.ts';
import { type Module, requestId } from '../src/net/module.ts';
import { GlobalId } from '../src/tables/names/global.ts';
import { QuestionId } from '../src/tables/names/questions.ts';
import { TextId } from '../src/tables/names/texts.ts';
import { UIType } from '../src/ui/uiTypes.ts';
import { Client, SAMPLES } from './client.ts';

const text = (files: Record<string, string>) => Object.values(files).join('\n');
const files = import.meta.glob<string>(['../src/**/*.ts', '!../src/**/*.test.ts', '!../src/**/index.ts', '!../src/ui/uiTypes.ts'], {
  query: '?raw',
  import: 'default',
  eager: true,
});
const source = text(files);
const world = text(
  import.meta.glob<string>(['../sandbox/**/*.ts', '!../sandbox/**/*.test.ts', '!../sandbox/windows/*.ts'], {
    query: '?raw',
    import: 'default',
    eager: true,
  }),
);
const notifications = text(import.meta.glob<string>('../src/data/notifications.ts', { query: '?raw', import: 'default', eager: true }));
const modules = Object.values(import.meta.glob<object>('../src/net/modules/*.ts', { eager: true })).flatMap(
  (file) => Object.values(file) as Module[],
);
const all = (where: string, what: RegExp) => new Set([...where.matchAll(what)].map((found) => found[1] as string));

const WINDOWS: Record<string, number> = UIType;
const nameOf = (number: number) => Object.keys(WINDOWS).find((name) => WINDOWS[name] === number) ?? String(number);
/** The windows that links of the tables open: "1#749#2", or "749#2" where only windows can stand. */
function linked(row: unknown, key = ''): number[] {
  if (typeof row === 'string') return /^(link|event|data)$/.test(key) ? [Number(/^(?:1#)?(\d{3,5})(?:#|$)/.exec(row)?.[1] ?? 0)] : [];
  return row && typeof row === 'object' ? Object.entries(row).flatMap(([name, value]) => linked(value, name)) : [];
}
const links = new Set(linked(sampleTables()).filter(Boolean).map(nameOf));

function check(kind: string, found: Iterable<string>): void {
  expect.soft([...found].sort(), kind).toEqual([]);
}

test('every window that is opened is there, and every window can be reached', () => {
  const written = new Set([...source.matchAll(/'1#(\d{3,5})/g)].map(([, window]) => nameOf(Number(window))));
  const there = new Set(Object.keys(new Client().game.uim.bindingrelation).map(Number));
  const opened = all(source, /\buim\.(?:show|showOrHide|getUI)(?:<\w+>)?\(\s*UIType\.(\w+)/g);
  // What registers a window doesn't lead to it.
  const leading = (source + world).replace(/\bwindows: \{[^}]*\}/g, '');
  const ways = all(leading.replace(/\b(?:hide|getUI|has)(?:<[^(]*>)?\(\s*UIType\.\w+/g, ''), /UIType\.(\w+)/g);
  check(
    'windows that are opened but not there',
    [...new Set([...opened, ...links])].filter((name) => !there.has(WINDOWS[name] as number)),
  );
  check(
    'windows that nothing leads to',
    [...there]
      .filter((number) => number !== SAMPLES)
      .map(nameOf)
      .filter((name) => !ways.has(name) && !links.has(name) && !written.has(name)),
  );
});

test('every request that the client sends has an answer in the local world', () => {
  const sent = all(source, /\b(\w+Model\.ins\(\)\s*\.send\d+)/g);
  check(
    'requests without an answer',
    [...sent]
      .map((call) => call.replace(/\s/g, '').replace('.ins()', ''))
      .filter((call) => {
        const [model = '', name = ''] = call.split('.');
        const module = modules.find((one) => one.name === model);
        return !module || !answerTo.has(requestId(module, name));
      }),
  );
});

test('every notification is sent by somebody', () => {
  const names = all(notifications, /^ +(\w+): [^/\n]*; \/\/ \d/gm);
  // Besides `sendNotif` itself: the twins of player and hero, what files activities, and two loops.
  const sending = source.match(/sendNotif\([^;]*;|notes = \{[^}]*|\bfile\([^;]*|of \[[^\]]*\] as const|\.changed\('\w+'/g) ?? [];
  const sent = all(sending.join(), /'(\w+)'/g);
  check(
    'notifications that nobody sends',
    [...names].filter((name) => !sent.has(name)),
  );
});

/** Rows that the code asks for by name, and where it would ask for them by number. */
const NAMED = [
  { table: 'global', names: GlobalId, number: /\bglobal\[(?:\d|[A-Z_]+\])/g },
  { table: 'tipsBox', names: QuestionId, number: /\btipsBox\[\d|\bshowAlertById\(\s*(?:\d|[A-Z_]+\b)|\baskOnce\(\s*(?:\{ ask: )?\d/g },
  {
    table: 'lang',
    names: TextId,
    number: /\blang\[\d|\b(?:showRules|getId)\(\s*(?:\d|[A-Z_]+[,)])|UIType\.rules, new UIData\((?:0, )?[1-9]/g,
  },
] as const;
test.each(NAMED)('every named row of $table is in the sample tables, and none is asked for by number', ({ table, names, number }) => {
  const rows = sampleTables()[table];
  expect(Object.entries(names).flatMap(([name, id]) => (id in rows ? [] : name))).toEqual([]);
  expect((source + world).match(number) ?? []).toEqual([]);
});

test('every setting is read by something besides the pages that change it', () => {
  const readers = text(Object.fromEntries(Object.entries(files).filter(([file]) => !/pop\/system\/|data\/settings\.ts/.test(file))));
  const named = all(readers.replace(/\bsend23\(\s*SettingId\.\w+/g, ''), /\bSettingId\.(\w+)/g);
  const listed = [...all(readers, /\bsettingsIn\('(\w+)'\)/g)].flatMap((list) => settingsIn(list as 'potions').map(({ id }) => id));
  // Skills name the setting that lets them be cast by themselves.
  const automatic = Object.values(sampleTables().skill).map((row) => row?.auto);
  const read = new Set([...listed, ...automatic, ...[...named].map((name) => SettingId[name as keyof typeof SettingId])]);
  check(
    'settings that nothing reads',
    SETTINGS.filter(({ id }) => !read.has(id)).map(({ id, str }) => `${id} ${str}`),
  );
});
