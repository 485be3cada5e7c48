import { expect, test } from 'vitest';
import { place } from '../../sandbox/world/place.ts';
import { Client, UIData } from '../../test/client.ts';
import { MapModule } from '../net/modules/map.ts';
import { MonsterKind } from '../tables/monsters.ts';
import { UIType } from '../ui/uiTypes.ts';
import type { KillRoleListAlert } from './KillRoleListAlert.ts';
import type { KuafuChatAlert } from './KuafuChatAlert.ts';

function start() {
  const me = new Client();
  const player = me.enterVeteran();
  me.wait(300);
  return { me, player, ...me.game };
}

test('a horn carries a message to everybody; emojis fit in as long as there is room', () => {
  const { me, gd, uim } = start();
  const dialog = me.open<KuafuChatAlert>(UIType.horn);
  me.tap(dialog.btn_emoji);
  const emoji = () => dialog.list_emoji.itemTap.emit({ emojiName: '007' }, 0);
  dialog.txt_input.type('山'.repeat(34));
  emoji();
  expect(dialog.txt_input.text).toBe(`${'山'.repeat(34)}#007`);
  emoji();
  me.find('字符已达上限！');
  expect(dialog.txt_input.text.length).toBe(38);
  const horns = gd.bag.getCount(403);
  me.tap(dialog.btn_enter);
  me.wait(200);
  expect([gd.bag.getCount(403), uim.getUI(UIType.horn), gd.chat.chatMsgDic[8]?.at(-1)?.content.length]).toEqual([horns - 1, undefined, 38]);

  const again = me.open<KuafuChatAlert>(UIType.horn);
  again.txt_input.type('还有一句');
  me.tap(again.btn_enter);
  me.read('您说话太快了');
  expect(again.txt_input.text).toBe('还有一句');
  me.wait(11_000);
  me.tap(again.btn_enter);
  me.wait(200);
  expect(gd.chat.chatMsgDic[8]?.at(-1)?.content).toBe('还有一句');
});

test('the list of targets holds the living around, the nearest first; it opens on beasts unless a player attacks, and a tap picks one', () => {
  const { me, player, emIns, gd, uim } = start();
  const { scene, spot } = player.game.world.person(player);
  // Herbs aren't fought.
  const herb = scene.monsters.find(({ beast }) => beast.look.type === MonsterKind.gathering);
  for (const one of [...scene.monsters]) if (one !== herb) scene.dismiss(one);
  player.game.world.travel(player, { ...spot, ...herb?.spot });
  me.wait(300);
  const [far, near] = [5, 2].map((dx) => {
    const one = scene.call(110, spot);
    if (!one) throw new Error('there is no dragon');
    Object.assign(one, { think: () => {} });
    Object.assign(one.spot, { x: spot.x + dx, y: spot.y });
    scene.tell(MapModule, 67005, { lid: one.id, ...one.spot });
    return one;
  });
  const other = me.meet('路人');
  other.player.game.world.travel(other.player, place(player));
  me.wait(500);
  const open = () => me.open<KillRoleListAlert>(UIType.targets).list.items.source.map(({ uid }) => uid);
  expect(open()).toEqual([near, far].map((one) => one?.id.toString()));
  me.find('50级 · 2步');
  me.tap('50级 · 5步');
  expect(emIns.lastSelect).toBe(far?.id.toString());
  scene.dismiss(near as NonNullable<typeof near>);
  me.wait(1100);
  expect(me.texts).not.toContain('50级 · 2步');
  uim.hide(UIType.targets);
  const foe = emIns.getEntity(other.player.role.id.toString());
  if (foe) gd.arpgInst.exchangeBlows(foe);
  expect(open()).toContain(foe?.uid);
});

test('a reward of the day tells whether it can be claimed', () => {
  const { me, gd, cm } = start();
  Object.assign(cm, { dailyReward: { 4: { id: 4, type: 1, needPoints: 50, reward: '3031#1', startTime: 1, overTime: 99 } } });
  me.open(UIType.rewardList, new UIData(undefined, '3031#1', 1, 4, 3));
  me.find('积分不足');
  gd.lilian.dailyPoint = 50;
  gd.lilian.sendNotif('dailyRewards');
  me.find('领 取');
});
