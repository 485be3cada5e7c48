// What hangs in the air: windows without a way, requests without an answer, notifications that nobody sends, settings without effect.
import { expect, test } from 'vitest';
import { UseType } from '../sandbox/bag/effects.ts';
import { answerTo } from '../sandbox/game/requests.ts';
import { field } from '../sandbox/maps/field.ts';
import { maps } from '../sandbox/maps/maps.ts';
import { places } from '../sandbox/npcs/places.ts';
import { cardsAt, nobility } from '../sandbox/roles/nobility.ts';
import { sampleTables } from '../sandbox/tables.ts';
import { beastOf, beasts, thingsOf, visitors } from '../sandbox/world/beasts.ts';
import { SETTINGS, SettingId, settingsIn } from '../src/data/settings.ts';
import { type Module, requestId } from '../src/net/module.ts';
import { ItemCol } from '../src/tables/items.ts';
import { GlobalId } from '../src/tables/names/global.ts';
import { QuestionId } from '../src/tables/names/questions.ts';
import { TextId } from '../src/tables/names/texts.ts';
import type { TabHost } from '../src/ui/TabHost.ts';
import { UIType } from '../src/ui/uiTypes.ts';
import { pairs, splitNum } from '../src/utils/packed.ts';
import { Client, SAMPLES, UIData } from './client.ts';

const text = (files: Record<string, string>) => Object.values(files).join('\n');
const files = import.meta.glob<string>(['../src/**/*.ts', '!../src/**/*.test.ts', '!../src/**/index.ts', '!../src/ui/uiTypes.ts'], {
  query: '?raw',
  import: 'default',
  eager: true,
});
const source = text(files);
const worldFiles = import.meta.glob<string>(['../sandbox/**/*.ts', '!../sandbox/**/*.test.ts', '!../sandbox/windows/*.ts'], {
  query: '?raw',
  import: 'default',
  eager: true,
});
const world = text(worldFiles);
const notifications = text(import.meta.glob<string>('../src/data/notifications.ts', { query: '?raw', import: 'default', eager: true }));
const modules = Object.values(import.meta.glob<object>('../src/net/modules/*.ts', { eager: true })).flatMap(
  (file) => Object.values(file) as Module[],
);
const all = (where: string, what: RegExp) => new Set([...where.matchAll(what)].map((found) => found[1] as string));

const WINDOWS: Record<string, number> = UIType;
const nameOf = (number: number) => Object.keys(WINDOWS).find((name) => WINDOWS[name] === number) ?? String(number);
/** Links of the tables to windows, also those within texts: "1#749#2", or "749#2" where only windows can stand. */
function linked(row: unknown, key = ''): string[] {
  if (typeof row === 'string') {
    const whole = /^(link|event|data)$/.test(key) ? row.match(/^(?:1#)?\d{3,5}(?=#|$).*/g) : null;
    return [...(whole ?? []), ...(row.match(/(?<=event:)\d{3,5}[#\d]*/g) ?? [])].map((link) => link.replace(/^1#/, ''));
  }
  return row && typeof row === 'object' ? Object.entries(row).flatMap(([name, value]) => linked(value, name)) : [];
}
const links = new Set(linked(sampleTables()));
const linkedWindows = new Set([...links].map((link) => nameOf(Number.parseInt(link, 10))));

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
    [...new Set([...opened, ...linkedWindows])].filter((name) => !there.has(WINDOWS[name] as number)),
  );
  check(
    'windows that nothing leads to',
    [...there]
      .filter((number) => number !== SAMPLES)
      .map(nameOf)
      .filter((name) => !ways.has(name) && !linkedWindows.has(name) && !written.has(name)),
  );
});

/** They choose by other numbers than their tabs'. */
const OTHERWISE: readonly number[] = [UIType.activities, UIType.platformHall];
test('every link that names a tab opens it', () => {
  const me = new Client();
  me.enterVeteran();
  const wrong = [...links].filter((link) => {
    const [window = 0, ...rest] = link.split('#').map(Number);
    const [tab = 0] = rest;
    if (!tab || OTHERWISE.includes(window)) return false;
    const opened = me.open<TabHost>(window, new UIData(undefined, ...rest));
    // Some windows have no tabs of their own, but one page that has.
    const shown = [opened, opened.page as TabHost | null].map((host) => host?.currSelectRadioIndex);
    me.game.uim.hide(window);
    return 'tabNumbers' in opened && !shown.includes(tab);
  });
  check('links to tabs that are not there', wrong);
});

/** Columns that give things, and those that say what for; some tables only show what is to be had elsewhere. */
const GIFT = /[rR]eward|product|[hH]arvest|targetId|^items?\d?$|^itemId$/;
const PRICE = /cost|needitem|itemid1$|consume|spit$|jindanmax|moneyType/i;
const SHOWING = ['bossTiaoZhan', 'mapPlay', 'gameactive', 'monster', 'huishou', 'pickup'];
const NEVER_HELD: Record<string, readonly number[]> = {
  'counted apart from the bag': [11, 19],
  'leads to the hero, who brings the skill': [40301],
  'nobody has come so far that they would fit': [2900111, 2900112, 2900113],
};
/** The platform gives it. */
const HONORARY = 1411;
test('whatever there is can be had by whoever begins with nothing', () => {
  const { item, title, ...tables } = sampleTables();
  const ways: { asks: number[]; gives: number[] }[] = [];
  const ids = (value: unknown) => [...String(value).matchAll(/(?:^|[&|;])(\d+)(?=[#-]\d|$)/g)].map(([, id]) => Number(id));
  const read = (row: object): void => {
    const columns = Object.entries(row);
    const all = (what: RegExp) => columns.flatMap(([name, value]) => (what.test(name) ? ids(value) : []));
    ways.push({ asks: all(PRICE), gives: all(GIFT) });
    for (const [, value] of columns) if (value && typeof value === 'object') read(value);
  };
  for (const [name, rows] of Object.entries(tables)) if (!SHOWING.includes(name)) read(rows);
  const things = Object.values(item).filter((row) => !!row);
  for (const row of things)
    ways.push({ asks: [row[ItemCol.id]], gives: [row[ItemCol.useParam], row[ItemCol.recycleYield]].flatMap((held) => ids(held)) });
  for (const find of [...beasts, ...visitors].flatMap(({ finds }) => finds))
    ways.push({ asks: [], gives: [1, 2, 3].flatMap((career) => thingsOf(find, career)) });

  const had = new Set(Object.values(NEVER_HELD).flat());
  for (let before = 0; before < had.size; ) {
    before = had.size;
    for (const { asks, gives } of ways) if (asks.every((id) => had.has(id) || !item[id])) for (const id of gives) had.add(id);
  }
  check(
    'things that nobody can ever have',
    things.flatMap((row) => (had.has(row[ItemCol.id]) ? [] : `${row[ItemCol.id]} ${row[ItemCol.name]}`)),
  );
  const garments = things.flatMap((row) => (row[ItemCol.useType] === UseType.wardrobe ? Number(row[ItemCol.useParam]) : []));
  check(
    'pieces that the wardrobe lists in vain',
    Object.values(title).flatMap((row) => (row?.isShow && ![...garments, HONORARY].includes(row.id) ? `${row.id} ${row.name}` : [])),
  );
  const cards = cardsAt(nobility.length);
  check(
    'cards that nobody can buy',
    Object.values(tables.monthCard).flatMap((row) => (row && !row.rechargeId && !cards.includes(row.id) ? row.name : [])),
  );
});

test('whoever is led to beasts for a thing finds it there', () => {
  const { wayGeter, iconLinker, bossTiaoZhan, mapPlay, item } = sampleTables();
  const beastsAt = (deliver: number) => {
    const { mapId = 0, x = 0, y = 0 } = places[deliver] ?? {};
    const all = maps[mapId]?.haunts ?? [];
    const near = all.filter((haunt) => Math.hypot(haunt.x - x, haunt.y - y) <= haunt.radius + 1);
    // Other teleports lead to a whole map.
    return mapId === field.id && near.length ? near : all;
  };
  const wrong = Object.entries(wayGeter).flatMap(([itemId, row]) =>
    (row?.iconLink ?? '')
      .split('&')
      .filter((icon) => {
        const [kind, deliver = 0] = (iconLinker[Number(icon)]?.link ?? '').split('#').map(Number);
        const finds = kind === 2 ? beastsAt(deliver).flatMap(({ monsterId }) => beastOf(monsterId)?.finds ?? []) : [];
        return finds.length && !finds.some((find) => thingsOf(find, 1).includes(Number(itemId)));
      })
      .map((icon) => `${row?.name} ${iconLinker[Number(icon)]?.txt}`),
  );
  check('ways to beasts that leave no such thing', wrong);
  const shown = [
    ...Object.values(bossTiaoZhan).map((row) => [row?.typeName, row?.showid, row?.showReward] as const),
    ...Object.values(mapPlay).map((row) => [row?.name, row?.monsterId, row?.showRewards] as const),
  ];
  const vain = shown.flatMap(([place, leaders, prizes = '']) => {
    const left = splitNum(leaders, '#').flatMap((id) => beastOf(id)?.finds.flatMap((find) => thingsOf(find, 1)) ?? []);
    const things = prizes.includes('&') ? pairs(prizes).map(([id]) => id) : splitNum(prizes, '#');
    return leaders ? things.flatMap((id) => (left.includes(id) ? [] : `${place} ${item[id]?.[ItemCol.name]}`)) : [];
  });
  check('prizes that are shown and that no leader there leaves', vain);
});

test('every request that the client sends has an answer in the local world', () => {
  const sent = [...source.matchAll(/\b(\w+Model)\.ins\(\)\s*\.(\w+)/g)].flatMap(([, model, name = '']) => {
    const module = modules.find((one) => one.name === model);
    return module && name in module.requests ? { module, name } : [];
  });
  expect(sent.length).toBeGreaterThan(300);
  check(
    'requests without an answer',
    sent.filter(({ module, name }) => !answerTo.has(requestId(module, name))).map(({ module, name }) => `${module.name}.${name}`),
  );
});

/** Replies that the client takes and the local world never sends. */
const UNSENT: Record<string, readonly number[]> = {
  'another reply tells': [43023, 7003, 10062, 11003, 18003, 18006, 18008, 23076, 70003, 80005, 144012, 194006, 198002],
  'nothing shows it': [
    63003, 1027, 2002, 4007, 4012, 4013, 10012, 10040, 11016, 13039, 27004, 27006, 62002, 62003, 76005, 83017, 126010, 126021, 131025,
    164001, 164006, 169007, 169009, 222001, 222002, 222003,
  ],
  'no deed described': [4021, 12002, 12004, 13015, 13019, 30005, 30006, 67011, 69015, 102014, 102015, 102018],
  'hosts’ shops only': [44007, 44010, 44015, 44018, 44020, 44026],
  'needs human operators': [6013, 6019, 7005, 34007],
};
test('every reply that the client takes is sent by the local world, or has a reason why not', () => {
  const routing = text(import.meta.glob<string>('../src/control/*.ts', { query: '?raw', import: 'default', eager: true }));
  const server = text(Object.fromEntries(Object.entries(worldFiles).filter(([file]) => !/sandbox\/(tables|art|windows)\//.test(file))));
  // A number alone may be a map or a row: it follows its module's name, or stands in a type or a choice of replies.
  const choices = server.match(/\d{4,6}(?: \| \d{4,6})+|\? \d{4,6} : \d{4,6}/g) ?? [];
  const sent = new Set([...all(server, /\b[A-Z]\w+,\s*(\d{4,6})\b/g), ...all(choices.join(), /(\d+)/g)]);
  const taken = all(routing, /[\s{](\d{4,6})(?::|\()/g);
  const excused = new Set(Object.values(UNSENT).flat().map(String));
  check(
    'replies that nobody sends',
    [...taken].filter((id) => !sent.has(id) && !excused.has(id)),
  );
  check(
    'replies that are sent after all',
    [...excused].filter((id) => sent.has(id)),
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
  const named = all(readers.replace(/\bkeepSetting\(\s*SettingId\.\w+/g, ''), /\bSettingId\.(\w+)/g);
  const listed = [...all(readers, /\bsettingsIn\('(\w+)'\)/g)].flatMap((list) => settingsIn(list as 'potions').map(({ id }) => id));
  // Skills name the setting that lets them be cast by themselves.
  const automatic = Object.values(sampleTables().skill).map((row) => row?.auto);
  const read = new Set([...listed, ...automatic, ...[...named].map((name) => SettingId[name as keyof typeof SettingId])]);
  check(
    'settings that nothing reads',
    SETTINGS.filter(({ id }) => !read.has(id)).map(({ id, str }) => `${id} ${str}`),
  );
});
