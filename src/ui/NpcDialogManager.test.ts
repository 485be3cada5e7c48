import { expect, test } from 'vitest';
import { Client, SAMPLES } from '../../test/client.ts';
import { UIType } from './uiTypes.ts';

test('one NPC dialog at a time; the side panel makes room for it', () => {
  const me = new Client();
  const { npcDialogManager, uim, clock } = me.game;
  const panel = uim.show(UIType.sidePanel);
  const see = (kind: number, data: string) => {
    npcDialogManager.showTips(kind, data);
    me.wait(50);
    return [me.texts.filter((text) => text.startsWith('你好')), panel?.visible];
  };
  expect(see(SAMPLES, '你好，侠客')).toEqual([['你好，侠客'], false]);
  expect(see(SAMPLES, '你好，买药吗')).toEqual([['你好，买药吗'], false]);
  expect(see(8, '你好')).toEqual([[], true]);
  expect(clock.pending).toBe(0);
});
