import { expect, test } from 'vitest';
import { Client } from '../../../test/client.ts';
import { UIType } from '../../ui/uiTypes.ts';
import type { SoulPetPanel } from './SoulPetPanel.ts';
import type { SoulPetPop } from './SoulPetPop.ts';

test('a form wakes, gives its attributes, is taken on and taken off', () => {
  const me = new Client();
  const player = me.enterVeteran();
  me.wait(300);
  const { gd, emIns } = me.game;
  const page = me.open<SoulPetPop>(UIType.soulPets).page as SoulPetPanel;
  me.tap('夜翼');
  expect([page.btn_sj.label, page.btn_hh.visible, page.grp_buff.visible]).toEqual(['激 活', false, false]);
  const life = gd.player.attribute[1] ?? 0;
  me.tap(page.btn_sj);
  me.wait(100);
  expect([page.btn_sj.label, page.txt_name.text, (gd.player.attribute[1] ?? 0) - life]).toEqual(['升 级', '夜翼 1级', 360]);

  const model = () => emIns.firstPlayer?.fighterObject.bianshenModel;
  me.tap(page.btn_hh);
  me.wait(100);
  expect([page.btn_hh.label, model()]).toEqual(['收 回', 4003]);
  // It lasts through a journey.
  player.game.world.travel(player, { mapId: 2, x: 40, y: 64 });
  me.wait(500);
  expect([gd.map.curMapId, model()]).toEqual([2, 4003]);
  me.open(UIType.soulPets);
  me.tap(page.btn_hh);
  me.wait(100);
  expect([page.btn_hh.label, model()]).toEqual(['化 形', 0]);
});
