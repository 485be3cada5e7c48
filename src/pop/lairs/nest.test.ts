import { expect, test } from 'vitest';
import { Client } from '../../../test/client.ts';
import { UIType } from '../../ui/uiTypes.ts';
import type { NestPop, NestTeamDialog, NewNestPopC } from './NestPop.ts';

test('two players clear a lair together, and each is rewarded', () => {
  const me = new Client();
  const player = me.enterVeteran();
  me.wait(300);
  const other = me.meet('路人甲');
  other.player.role.level = 60;
  const { gd, uim } = me.game;
  const tap = (part: Parameters<typeof me.tap>[0]) => {
    me.tap(part);
    me.wait(150);
  };
  me.open(UIType.mainScreen);
  const page = me.open<NewNestPopC>(UIType.nests).page as unknown as NestPop;
  tap(page.btn_team);
  const dialog = uim.getUI(UIType.lairTeam) as NestTeamDialog;
  tap(dialog.btn_create);
  other.say('NestModel.join', gd.nest.teamData?.teamId);
  me.wait(50);
  expect(dialog.members.items.length).toBe(2);
  tap(dialog.btn_start);
  const { world } = player.game;
  const { scene } = world.person(player);
  expect(world.person(other.player).scene).toBe(scene);
  const [master] = scene.monsters;
  if (!master) throw new Error('the lair is empty');
  me.wait(200);
  expect(me.texts).toContain('枯骨巢');
  scene.burn(master, world.person(player), master.life.hp);
  me.wait(100);
  expect([gd.nest.rewardinfo, gd.nest.teamData, uim.getUI(UIType.lairResult) === undefined]).toEqual([1, undefined, false]);
  expect(other.heard(83016)).toHaveLength(1);
  tap('离 开');
  expect(gd.arpgInst.cfgId).toBeUndefined();
});
