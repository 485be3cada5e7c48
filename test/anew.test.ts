// Whatever stands open shows what it would show if it were opened now.
import { expect, test, vi } from 'vitest';
import { Client, OpenPages, spendAll } from './client.ts';

const PARTS = 4;
const parts = Array.from({ length: PARTS }, (_, part) => part);

// One does everything in the opposite order: a page that is drawn anew by a later deed hides that it hasn't heard of an earlier one.
test.each([...parts.map((part) => ['veteran', part] as const), ...parts.map((part) => ['newcomer', part] as const)])(
  'no page that a %s has open is old, part %i',
  (who, part) => {
    vi.setSystemTime(new Date(2030, 4, 8, 23, 57, 30));
    const me = new Client();
    me.capability.mobileUI = true;
    const player = who === 'veteran' ? me.enterVeteran() : me.enter();
    const { gd, net, uim } = me.game;
    const command = (line: string) => net.UserModel.ins().command(line);
    uim.show(202);
    me.wait(5000, 1000);
    const pages = new OpenPages(me, part, PARTS);
    const other = me.meet('路人甲');
    const deeds = {
      'a new level': () => command('exp 3000000000'),
      'money comes': () => command('item 2 100000'),
      'money goes': () => spendAll(player),
      'pieces are put off': () => {
        for (const slot of [1, 5]) net.EquipModel.ins().wear(1, null as never, slot);
      },
      'somebody grows, becomes a friend and founds a team': () => {
        other.say('UserModel.command', 'exp 1000000000');
        net.FriendModel.ins().askToBeFriends(1, other.player.role.id);
        me.wait(300, 100);
        other.say('FriendModel.answer', player.role.id, true);
        other.say('UnionModel.askToJoin', gd.union.unionInfo?.unionId);
        other.say('GroupModel.found');
      },
      'somebody fells a leader': () => {
        const { scene } = player.game.world.person(player);
        const leader = scene.monsters.find(({ beast }) => beast.leads);
        if (leader) scene.burn(leader, player.game.world.person(other.player), leader.life.hp);
      },
      'a recharge': () => command('pay 1'),
      midnight: () => {
        while (new Date(player.game.now).getDate() === 8) me.wait(10_000, 10_000);
      },
    };
    for (const deed of who === 'veteran' ? Object.values(deeds) : Object.values(deeds).reverse()) {
      deed();
      me.wait(8000, 1000);
    }
    expect(pages.old).toEqual([]);
  },
);
