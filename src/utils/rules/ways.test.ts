import { expect, test } from 'vitest';
import { Client } from '../../../test/client.ts';
import { bind } from '../../globals.ts';
import { checkLinkOpen2, setOut, venture } from './links.ts';

test('whoever is led to a place comes to a talk, a window or a fight', () => {
  const { iconLinker, dailyActivityTime, dailytask, taskguide, jinghetask } = new Client().game.cm;
  const rows = [iconLinker, dailyActivityTime, dailytask, taskguide].flatMap((table) =>
    Object.values<{ link?: string } | undefined>(table),
  );
  const links = [...rows.map((row) => row?.link), ...Object.values(jinghetask).map((row) => row?.deliver)];
  const idle = [...new Set(links)].filter((link) => {
    if (!link?.startsWith('2#')) return false;
    const me = new Client();
    me.enterVeteran();
    me.wait(300);
    bind(me.game);
    checkLinkOpen2(link);
    const { gd, uim, npcDialogManager } = me.game;
    const hasCome = () => npcDialogManager.isOpen || !!uim.topmost || gd.arpgInst.autoFightType === 1;
    for (let second = 0; second < 60 && !hasCome(); second++) me.wait(1000, 100);
    return !hasCome();
  });
  expect(idle).toEqual([]);
});

test('whoever is led to a beast far above her is asked first, also on foot', () => {
  const me = new Client();
  me.enter();
  me.wait(300);
  bind(me.game);
  const SOLDIER = 106;
  const hunts = () => {
    me.wait(500);
    return me.game.gd.arpgInst.findMonsterid === SOLDIER;
  };
  checkLinkOpen2(`2#2#${SOLDIER}`);
  expect(hunts()).toBe(false);
  me.find('魔族小卒有42级，远比你强。仍要前往？');
  me.tap('确 定');
  expect(hunts()).toBe(true);
});

test('whoever sets out for a land where worn pieces may be lost is asked once', () => {
  const me = new Client();
  me.enterVeteran();
  me.wait(300);
  bind(me.game);
  const { map } = me.game.gd;
  const to = { mapId: 71, x: 15, y: 10 };
  venture(to, () => setOut(map.gotoStagePoint(to.x, to.y, to.mapId)));
  me.find('在无间炼狱倒下，可能掉落一件穿戴中的装备');
  me.tap('确 定');
  me.wait(1500);
  expect(map.curMapId).toBe(to.mapId);
});
