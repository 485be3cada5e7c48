// Devouring: things go in, essence comes out, and essence pays for levels.
import { Devour } from '../../src/net/modules/devour.ts';
import { pairs } from '../../src/utils/packed.ts';
import { Bag } from '../bag/Bag.ts';
import { spend } from '../bag/pay.ts';
import { answers, entering, part } from '../game/answers.ts';
import type { Player } from '../game/Player.ts';
import { bonuses } from '../roles/attributes.ts';
import { demand } from '../roles/conditions.ts';
import { tellAttributes } from '../roles/growth.ts';
import { sampleTables } from '../tables.ts';

const { devour, devouritem } = sampleTables();
const MOST = 36;
const devourOf = part('devour', ({ role }) => ({ level: role.level < 80 ? 0 : 3 }));
bonuses.push((player, body) => (body === 1 ? [devour[devourOf(player).level]?.attribute] : []));
const tell = (player: Player) => player.send(Devour, 193005, { level: devourOf(player).level, power: devourOf(player).level * 300 });

export const devourAnswers = answers(Devour, {
  devour(player, list) {
    const bag = new Bag(player);
    const won = new Map<number, number>();
    if (!list.length || list.length > MOST) player.refuse('请放入被吞噬的道具');
    for (const one of list) {
      const { itemId = 0, count = 0 } = one ?? {};
      const row = devouritem[itemId];
      if (!row) return player.refuse('该物品不可被吞噬');
      bag.takeChosen(itemId, count);
      for (const [id, each] of pairs(row.spit)) won.set(id, (won.get(id) ?? 0) + each * count);
    }
    for (const [id, count] of won) bag.give(id, count);
    bag.tell();
    player.send(Devour, 193002, { isDevour: true, itemList: [...won].map(([itemId, count]) => ({ itemId, count })) });
  },
  raise(player) {
    const own = devourOf(player);
    const row = devour[own.level];
    if (!row?.cost) return player.refuse('已满级');
    demand(player, row.condition);
    spend(player, row.cost);
    own.level++;
    tell(player);
    tellAttributes(player);
  },
});
export const devourEntering = entering('features', tell);
