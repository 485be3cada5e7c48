import { expect, test } from 'vitest';
import { Client } from '../../../test/client.ts';
import { bind } from '../../globals.ts';
import { checkLinkOpen2 } from './links.ts';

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
