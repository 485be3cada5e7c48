// What is owned and worn of the wardrobe, and what formations and footprints tell when they change.
import { expect, test } from 'vitest';
import { Data } from '../../test/data.ts';
import { Footmark } from '../net/modules/footmark.ts';
import { Growup } from '../net/modules/growup.ts';
import { Title } from '../net/modules/title.ts';
import { Wing } from '../net/modules/wing.ts';

const look = (id: number, type: number) => ({ id, type, model: '' });
const own = (titleId: number, objType = 1) => ({ titleId, objType, level: 0, timeout: 0 });

test('what is gained is worn, what is lost leaves its place only when it was worn; titles come without a word', () => {
  const data = new Data({ title: { 1: look(1, 9), 2: look(2, 9), 3: look(3, 3) } });
  const { fame, player, hero } = data.gd;
  const heard = data.heard('fame');
  for (const title of [own(1), own(2), own(3), own(0), own(2, 2)]) data.receive(Title, 33003, title);
  expect([player.zuoqiId, player.titleId, hero.zuoqiId, [...heard]]).toEqual([
    2,
    3,
    2,
    ['wardrobeGained', 'wardrobeGained', 'wardrobeGained'],
  ]);
  data.receive(Title, 33004, { titleId: 1, objType: 1 });
  expect([player.zuoqiId, heard.length]).toEqual([2, 4]);
  data.receive(Title, 33004, { titleId: 2, objType: 1 });
  expect([player.zuoqiId, hero.zuoqiId, heard.slice(3), Object.keys(fame.titleDic)]).toEqual([
    0,
    2,
    ['wardrobeLost', 'wardrobeLost'],
    ['3'],
  ]);
  data.receive(Title, 33012, { titleId: 1, level: 4, objType: 1 });
  expect([fame.titleDic[1], heard.length]).toEqual([undefined, 5]);
});
test('a growth record replaces its own, or joins the list', () => {
  const data = new Data();
  const grown = (cfgId: number, killCount: number) => ({ cfgId, killCount, attrList: [] });
  data.receive(Growup, 45001, { list: [grown(1, 5)], roleType: 1 });
  for (const bean of [grown(1, 6), grown(2, 1)]) data.receive(Growup, 45002, { bean, roleType: 1 });
  expect(data.gd.fame.cosDic).toEqual([grown(1, 6), grown(2, 1)]);
});
test('a formation or footprint tells that it rose, then that it changed, then that another stage is shown', () => {
  const rows = { 1: { id: 1, group: 0, totalLv: 1 }, 2: { id: 2, group: 1, totalLv: 2 }, 3: { id: 3, group: 1, totalLv: 3 } };
  const data = new Data({ ring: Object.fromEntries(Object.entries(rows).map(([id, row]) => [id, { ...row, model: '' }])), zuji: rows });
  const [wing, foot] = [data.heard('wing'), data.heard('foot')];
  for (const id of [1, 2, 3]) {
    const bean = { illusionId: id, blessingValue: 0, canActivity: false };
    data.receive(Wing, 18001, { fightValue: 1, objType: 1, wingBean: { wingId: id, danNum: 0, ...bean } });
    data.receive(Footmark, 198001, { fightValue: 1, objType: 1, footmarkBean: { footmarkId: id, ...bean } });
  }
  expect(wing).toEqual(['appearance', 'appearanceLevel', 'appearance', 'appearanceLook', 'appearanceLevel', 'appearance']);
  expect(foot).toEqual(wing);
  expect([data.gd.wing.wingGroup, data.gd.player.wingId, data.gd.wing.heroWing.wingId]).toEqual([1, 3, 0]);
});
