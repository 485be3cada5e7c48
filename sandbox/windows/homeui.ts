// With what the gallery opens the pieces of the main screen.
import { Role } from '../../src/net/modules/role.ts';
import { UIType } from '../../src/ui/uiTypes.ts';
import type { Player } from '../game/Player.ts';
import { Buffs } from '../world/buffs.ts';

const event = { id: 1, name: '沉睡者苏醒', activityType: 1, startTime: 0, overTime: 1440, link: '2#7' };

/** What the own player is under when the gallery looks. */
function blessed(player: Player): void {
  const person = player.game.world.person(player);
  for (const spell of [Buffs.shield, Buffs.breath, Buffs.cheer]) person.put(spell, person);
}
export const asked = { [UIType.experienceBuff]: (player: Player) => player.send(Role, 8059, true), [UIType.buffs]: blessed };
const news = { picture: 'item/sands-of-time.4', title: '限时惊喜', text: '错过不再有，点击查看', opens: UIType.store };
export const opened = { [UIType.eventNotice]: [event], [UIType.taskBoss]: [{ id: 6 }], [UIType.news]: [news] };
