import { expect, test, vi } from 'vitest';
import { Data } from '../../test/data.ts';
import { attributeRune } from '../globals.ts';
import { Long } from '../net/Long.ts';
import { Hero } from '../net/modules/hero.ts';
import { Role } from '../net/modules/role.ts';

const score = (description: string, type = 1, show = 1) => ({ description, type, show, display: 1 });
const attributes = (...list: [number, number][]) => ({
  attributeType: list.map(([id]) => id),
  attributeValue: list.map(([, value]) => Long.from(value)),
});

test('the whole record of a hero', () => {
  const data = new Data({ rein: { 7: { id: 7, reinLevel: 2, pointLevel: 0 } } });
  const { hero, skill, player } = data.gd;
  player.career = 1;
  const ids = data.heard('hero');
  const attr = attributes([1, 500], [36, 60], [117, 70], [11, 250]);
  data.receive(Hero, 22001, {
    heroId: Long.from(5),
    name: '英雄',
    career: 2,
    sex: 2,
    level: 70,
    reinLevel: 7,
    attr,
    hp: Long.from(400),
    huanwu: 3,
  });
  expect(hero).toMatchObject({ heroName: '英雄', hp: 400, hpMax: 500, mpMax: 60, innerMax: 70, attIntval: 800, reinLevel: 2, weaponId: 3 });
  expect(skill.hejiskillID).toBe(45011);
  expect(ids).toEqual(['heroExists', 'heroLook', 'heroHead']);
  data.receive(Hero, 22001, { heroId: Long.from(5), career: 2, sex: 2, reinLevel: 99 });
  expect([hero.reinId, hero.reinLevel]).toEqual([99, 0]);
  expect(ids.slice(3)).toEqual(['heroExists', 'heroLook']);
});

test('gains float up: the ends of a range in one line, losses not at all', () => {
  const table = {
    4: score('最小攻击'),
    5: score('最大攻击'),
    20: score('最小魔防'),
    21: score('最大魔防'),
    1: score('生命'),
    87: score('吸血', 2),
    50: score('切割', 1, 0),
  };
  const data = new Data({ attribute_score: table });
  const shown = vi.spyOn(attributeRune, 'checkShowAttribute').mockImplementation(() => {});
  const ids = data.heard('hero');
  const change = (...list: [number, number][]) => {
    data.receive(Role, 8002, { roleType: 2, attr: attributes(...list), power: Long.from(9) });
    data.clock.step(100);
  };
  change([4, 10], [5, 20], [20, 1], [21, 1], [1, 300], [87, 150], [50, 5]);
  expect(shown.mock.calls[0]?.[0].map(({ name, text }) => name + text)).toEqual(['攻击+10-20', '魔防+1', '生命+300', '吸血+1.5%']);
  change([4, 5], [1, 100]);
  expect(shown).toHaveBeenCalledOnce();
  expect(data.gd.hero.attribute[1]).toBe(100);
  expect(ids).toEqual(['heroAttributes', 'heroAttributes']);
});

test('fight state, mode, level and capacity', () => {
  const data = new Data({ item: { 404: { 0: 404, 1: 2, 2: '容器', 23: 404 } } });
  const { hero } = data.gd;
  const ids = data.heard('hero', 'player');
  data.receive(Hero, 22004, { fight: true, nextCanCallToFightTime: 60 });
  data.receive(Hero, 22007, 3);
  data.receive(Role, 8004, { roleType: 2, curLevel: 71 });
  expect(hero).toMatchObject({ fightstate: true, isNewFightstate: true, isCallHero: 1, fighcd: 60, msstate: 3, level: 71 });
  expect(ids).toEqual(['heroOut', 'heroMode', 'heroLevel', 'gatesChanged', 'functionsOpened']);

  hero.updateEquipAnger({ index: 404, curAnger: 5 });
  expect(hero.equipInfo).toEqual({});
  hero.setEquipInfo([{ index: 404, itemId: 404, extraType: [1], extraVlaue: [2] }]);
  for (const curAnger of [5, 6]) hero.updateEquipAnger({ index: 404, curAnger });
  expect(hero.getEquipByPos(404)).toMatchObject({ heroType: 2, extraType: [1, 9], extraValue: [2, 6] });
});
