import type { Container } from 'pixi.js';
import { afterEach, expect, test, vi } from 'vitest';
import { Client, UIData } from '../../test/client.ts';
import type { PopCommon } from './PopCommon.ts';
import { UIType } from './uiTypes.ts';

afterEach(() => vi.restoreAllMocks());

/** What is said, the page where dice decide, and what is chosen there first. */
const TRIES: readonly [says: string, uiType: number, data: readonly number[], choice?: string][] = [
  ['强星失败', UIType.forge, [0]],
  ['精炼失败', UIType.forge, [4]],
  ['炼魂失败', UIType.forge, [7]],
  ['淬炼失败', UIType.tempering, []],
  ['淬炼失败', UIType.gems, [1]],
  ['淬魂失败', UIType.divineWeapons, [1]],
  ['锻魂失败', UIType.divineWeapons, [2], '诛邪神兵'],
  ['拆卸铭文失败', UIType.inscriptions, [], '破军战盔'],
  ['合成失败', UIType.compound, [0, 1, 1301]],
];
test.each(TRIES)('bad luck is told: %s', (says, uiType, data, choice) => {
  const me = new Client();
  me.enterVeteran();
  me.wait(300);
  const { page } = me.open<PopCommon>(uiType, new UIData(undefined, ...data));
  if (choice) me.tap(choice);
  vi.spyOn(Math, 'random').mockReturnValue(0.9999);
  const { upBtn, btn1 } = page as unknown as { upBtn?: Container; btn1: Container };
  me.tap(upBtn ?? btn1);
  me.wait(400);
  expect(me.texts).toContain(says);
});
