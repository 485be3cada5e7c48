// Map kinds: which class a map gets, and what the kinds with rules of their own do.
import { expect, test, vi } from 'vitest';
import { bind, type Singletons } from '../../globals.ts';
import { Long } from '../../net/Long.ts';
import type { MapRow } from '../../tables/maps.ts';
import { GlobalId } from '../../tables/names/global.ts';
import { ARPGInstanceBase } from '../ARPGInstanceBase.ts';
import type { Player } from '../Player.ts';
import { ARPGGangFightingWNFCMap } from './ARPGGangFightingWNFCMap.ts';
import { colorByCamp, markByCamp } from './camps.ts';
import { createInstance } from './createInstance.ts';

/**
 * Checks which class and starting auto mode a map row leads to, what colour, title and mark the
 * camps give, and whom a change of prize holder touches. The last two bind plain objects as
 * singletons before they call anything; the cast hides what is left out, so code that reads
 * another singleton needs it added to its test.
 */
const world = (given: object) => bind(given as Partial<Singletons>);

// Class 11 follows the row: mode 3 when `automatic` is 0, mode 1 when it is 1. Classes 74 and 88
// are held to the default of a fresh base instance instead.
test.each([
  [188, 1, 'ARPGInstanceBase', 1],
  [1, 0, 'ARPGInstanceBase', 3],
  [11, 0, 'ARPGWjfmMap', 3],
  [11, 1, 'ARPGWjfmMap', 1],
  [74, 1, 'APRGTiantiMap', new ARPGInstanceBase().autoType],
  [88, 1, 'ARPGShenmoMap', new ARPGInstanceBase().autoType],
])('class %i with automatic %i is a %s that starts in mode %i', (cls, automatic, name, autoType) => {
  const instance = createInstance({ cls, automatic } as MapRow);
  expect([instance.constructor.name, instance.autoType]).toEqual([name, autoType]);
});

// Between camps 1 and 2 the colour compares `league` with the own group, while the mark follows
// `league` alone. The leader's uid 7 matches the boss id, hence title 11 and not 12.
test.each([
  ['neither, seen by neither', 3, 3, '', 0xffffff, 0, undefined],
  ['a god, seen by a god', 2, 2, '', 0x00f228, 13, 'shenmo_x'],
  ['a demon, seen by a god', 1, 2, '', 0xe70909, 12, 'shenmo_m'],
  ['the demons leader', 1, 1, '7', 0x00f228, 11, 'shenmo_m'],
])('camps: %s', (_who, league, own, boss, color, title, mark) => {
  world({
    cm: { global: { [GlobalId.godsWarTitles]: { value: '11#12#13' } } },
    gd: { arpgInst: { shenmoMyGroup: own, shenmobossId: Long.from(Number(boss)) } },
  });
  const player = { uid: '7', playerObject: { league }, setNameColor: vi.fn(), updateTitle: vi.fn(), updateShenMo: vi.fn() };
  colorByCamp(player as unknown as Player);
  markByCamp(player as unknown as Player);
  expect(player.setNameColor).toHaveBeenCalledWith(color);
  expect(player.updateTitle).toHaveBeenCalledWith(title, -1, -1);
  expect(player.updateShenMo).toHaveBeenCalledWith(mark);
});

test('the prize changes hands: both the old and the new owner look at their mark again', () => {
  const players = { 1: { checkDuplicateEntityEff: vi.fn() }, 2: { checkDuplicateEntityEff: vi.fn() } };
  world({ gd: { arpgInst: {} }, emIns: { getAllPlayer: () => players } });
  const map = new ARPGGangFightingWNFCMap();
  map.update('prizeHolder', Long.from(1));
  expect(players[2].checkDuplicateEntityEff).not.toHaveBeenCalled();
  map.update('prizeHolder', Long.from(2));
  // Player 1 is called once on gaining the prize and once on losing it; player 2 has just gained
  // it.
  expect(players[1].checkDuplicateEntityEff).toHaveBeenCalledTimes(2);
  expect(players[2].checkDuplicateEntityEff).toHaveBeenCalledTimes(1);
});
