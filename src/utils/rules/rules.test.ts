import { afterEach, beforeEach, describe, expect, test, vi } from 'vitest';
import { Data } from '../../../test/data.ts';
import { bind } from '../../globals.ts';
import { gameVars } from '../../host/gameVars.ts';
import { page } from '../../host/page.ts';
import { Long } from '../../net/Long.ts';
import { PlatformManager } from '../../shell/PlatformManager.ts';
import { ConditionType as T } from '../../tables/conditions.ts';
import type { Tables } from '../../tables/tables.ts';
import type { UIData } from '../../ui/UIData.ts';
import type { UIManager } from '../../ui/UIManager.ts';
import { Logic } from '../Logic.ts';

const item = (id: number) => ({ 0: id, 1: 3, 2: `item ${id}` });
const TABLES: Partial<Tables> = {
  conditions: {
    1: { conditionType: T.level, conditionParam: '50', show: 11 },
    2: { conditionType: T.heroLevel, conditionParam: '30', show: 12 },
    3: { conditionType: T.attack, conditionParam: '100', show: 13 },
    4: { conditionType: T.skill, conditionParam: '7#3', show: 14 },
    5: { conditionType: T.hero, conditionParam: '', txt: '需要英雄' },
    6: { conditionType: 9999, conditionParam: '' },
  },
  lang: { 11: { text: '等级达到{0}级' }, 12: { text: '英雄{0}级' }, 13: { text: '{0}达到{1}' }, 14: { text: '{0}达到{1}级' } },
  item: { 500: item(500), 600: item(600) },
  open_level: {
    600: {
      0: { openCondition: '1', openCondition1: '2', tips: '50级开启', tips1: '英雄30级开启' },
      1: { platform: '14', tips: 'never told' },
    },
  },
  recharge: { 1: { id: 1, name: '', money: 6 }, 2: { id: 2, name: '', money: 6, condition: '1' } },
};

let data: Data;
let windows: string[];
beforeEach(() => {
  data = new Data(TABLES);
  windows = [];
  const opened = (how: string) => (uiType: number, opd: UIData | null) => {
    const given = opd && [...(opd.data === undefined ? [] : [opd.data]), ...opd.args];
    windows.push(`${how} ${uiType}${given ? ` ${given.map((it) => JSON.stringify(it)).join()}` : ''}`);
  };
  bind({ platformManager: new PlatformManager(), uim: { show: opened('show'), showOrHide: opened('toggle') } as unknown as UIManager });
});

describe('conditions', () => {
  test.each([
    ['nothing to ask', undefined, 0],
    ['a condition without a row', '999', 0],
    ['the level that is needed', '1', 0],
    ['all of several', '1&3', 3],
    ['a hero that is missing', '1&5&3', 5],
    ['a kind that nobody knows', '6', 6],
  ])('%s', (_what, conditions, failing) => {
    Object.assign(data.gd.player, { level: 50, career: 2, attribute: { 93: 99 } });
    expect(Logic.returnCondition(conditions)).toBe(failing);
    expect(Logic.checkCondition(conditions)).toBe(!failing);
  });
  test('their texts name the career’s word, the skill and the level', () => {
    data.cm.land({ skill: { 7: { name: '烈火剑法' } } });
    data.gd.player.career = 3;
    expect(Logic.getConditionListShow('1&3&4&5')).toBe('等级达到50级，道术达到100，烈火剑法达到3级，需要英雄');
    expect(Logic.getDiscontentCondition('1')).toBe('等级达到50级');
    expect(Logic.getConditionShow(999)).toBe('');
  });
});

test.each([
  ['no row', 700, 0, false, true, []],
  ['the player’s condition', 600, 0, false, false, ['50级开启']],
  ['the hero’s condition', 600, 0, true, true, []],
  ['closed on this platform, without a word', 600, 1, false, false, []],
])('a function is open by %s', (_what, id, tab, hero, open, told) => {
  gameVars.platform = '14';
  data.gd.hero.level = 30;
  expect(Logic.checkOpenLevel(id, tab, 0, true, hero)).toBe(open);
  expect(data.notices).toEqual(told);
});

test.each([
  ['', []],
  ['506#2#0#0', ['toggle 506 0']],
  ['204#5#来人|救命', ['toggle 302 1,5,"来人|救命"']],
  ['536#3', ['show 536 3']],
  ['546', ['show 546']],
  ['518#1', ['toggle 518 1']],
])('the link "%s" opens %j', (link, expected) => {
  Logic.checkLinkOpen(link);
  if (link) Logic.checkLinkOpen2(`1#${link}`);
  expect(windows).toEqual(link ? [...expected, ...expected] : expected);
});
test('with a guild the guild link leads to its tab', () => {
  data.gd.union.haveUnion = true;
  Logic.checkLinkOpen('506#2#0#0');
  expect(windows).toEqual(['toggle 506 2,0,0']);
});

describe('a purchase', () => {
  beforeEach(() => void vi.spyOn(console, 'info').mockReturnValue());
  afterEach(() => void vi.restoreAllMocks());
  test.each([
    ['by QR address', { payType: '1', erweiurl: 'x' }, {}, ['toggle 1000'], [], []],
    ['by QR code', { payType: '1', erweicode: 'x' }, {}, ['toggle 10001'], [], []],
    ['by the host', { payType: '2' }, {}, [], [44025], []],
    ['nowhere in an edition without purchases', { payType: '2' }, { banshu: true }, [], [], ['暂未开放']],
    ['by a quick game’s order', { payType: '3' }, { isSORN: true }, [], [44025], []],
    ['nowhere', { payType: '3' }, {}, [], [], []],
  ])('goes %s', (_what, paid, host, opened, sent, told) => {
    Object.assign(gameVars, paid, host);
    Logic.toPay(1);
    expect(windows.map((window) => window.split(' ').slice(0, 2).join(' '))).toEqual(opened);
    expect(data.sent.map(([name]) => name)).toEqual(sent.map(() => 'PlatformModel.order'));
    expect(data.notices).toEqual(told);
  });
  test('is refused with the text of its condition', () => {
    Logic.toPay(2);
    expect(data.notices).toEqual(['等级达到50级']);
  });
  test('opens only web addresses, with their values encoded', () => {
    const opened: string[] = [];
    page.call = (_code, address) => void opened.push(address);
    gameVars.payType = '1';
    gameVars.username = 'a&b=c';
    gameVars.payPage = 'javascript:alert(1)';
    Logic.toPay(1);
    expect(data.notices).toEqual(['功能未开启，敬请期待！']);
    gameVars.payPage = 'https://pay.example/shop';
    Logic.toPay(1);
    expect(opened).toEqual(['https://pay.example/shop?user=a%26b%3Dc&server=0&role=&goods=1&money=6']);
  });

  const row = { id: 1, name: '', money: 6 };
  test.each([
    ['money only', {}, {}, 'money'],
    ['the item held', { cost: '500#2' }, { 500: 2 }, '1'],
    ['only the second item held', { cost: '500#2', cost2: '600#1' }, { 500: 1, 600: 1 }, '2'],
    ['neither held', { cost: '500#2', cost2: '600#1' }, {}, 'money'],
    ['the only item not held', { cost: '500#2' }, {}, 'nothing'],
  ])('of a row with %s', (_what, costs, held: Record<number, number>, way) => {
    data.gd.bag.getCount = (id) => held[id] ?? 0;
    gameVars.payType = '2';
    Logic.toPayByCfg({ ...row, ...costs });
    expect(windows.map((window) => /"type":(\d)/.exec(window)?.[1])).toEqual(way.length === 1 ? [way] : []);
    expect(data.sent).toHaveLength(way === 'money' ? 1 : 0);
  });
});

test.each([
  ['a stranger without a guild', 0, 0, 0xffffff],
  ['a killer', 0, 250, 0xeb0000],
  ['an ally', 8, 250, 0x3759bf],
  ['an enemy', 9, 0, 0xbf5600],
  ['another guild while there is war', 7, 0, 0x008800],
  ['the own guild while there is war', 5, 0, 0x3759bf],
])('the name of %s', (_who, union, punishment, colour) => {
  Object.assign(data.gd.union, { haveUnion: true, unionWarList: { 9: {} }, unionAllianceList: { 8: {} } });
  data.gd.player.unionid = Long.from(5);
  expect(Logic.getColorByUnionId(Long.from(union), punishment)).toBe(colour);
});

test.each([
  [0, '零'],
  [10, '十'],
  [12, '十二'],
  [20, '二十'],
  [105, '一百零五'],
  [110, '一百一十'],
  [3040, '三千零四十'],
  [20005, '二万零五'],
  [100000, '十万'],
])('%i in Chinese is %s', (n, text) => expect(Logic.SectionToChinese(n)).toBe(text));
