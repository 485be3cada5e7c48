// How well known a role is, by the fame in its purse, and who leads the world.
import { assign } from '../../src/engine/assign.ts';
import type { Reply } from '../../src/net/module.ts';
import { Title } from '../../src/net/modules/title.ts';
import { MonsterKind } from '../../src/tables/monsters.ts';
import { Bag, bagState } from '../bag/Bag.ts';
import { worldPart } from '../game/answers.ts';
import type { Player } from '../game/Player.ts';
import { sampleTables } from '../tables.ts';
import { bonuses, gifts } from './attributes.ts';
import { gift } from './gifts.ts';
import { tellAttributes } from './growth.ts';
import { seen } from './seen.ts';
import { hunts } from './tasks.ts';

const { fame, monster } = sampleTables();
const COIN = 19;
const FOR_A_BOSS = 20;
const rows = Object.values(fame).flatMap((row) => row ?? []);
/** Asked with every attribute: no bag is opened for it. */
const amountOf = (player: Player): number => bagState(player).coins[COIN] ?? 0;
const levelOf = (player: Player): number => rows.filter(({ needExp }) => needExp <= amountOf(player)).at(-1)?.level ?? 0;
bonuses.push((player, body) => [body === 1 ? fame[levelOf(player)]?.attribute : undefined]);
gifts.push((player, body) => (body === 1 ? gift.deals((fame[levelOf(player)]?.skillParam ?? 0) / 100) : undefined));
hunts.push((player, monsterId) => {
  if (monster[monsterId]?.type !== MonsterKind.boss) return;
  const before = levelOf(player);
  const bag = new Bag(player);
  bag.give(COIN, FOR_A_BOSS);
  bag.tell();
  if (levelOf(player) > before) tellAttributes(player);
  tellFame(player);
});

type Leader = { amount: number; look?: Omit<Reply<typeof Title, 33001>, 'level'> };
const leader = worldPart('fame', (): Leader => ({ amount: 0 }));
export function tellFame(player: Player): void {
  const first = leader(player.game);
  const [amount, level, look] = [amountOf(player), levelOf(player), seen(player, 1)];
  const { name, sex, career } = player.role;
  if (look && (amount > first.amount || first.look?.roleName === name))
    assign(first, {
      amount,
      look: {
        ...{ firstRoleLevel: level, weiWangGlobeValue: amount, rank: 1, windId: look.windId ?? 0, sex, career, roleName: name },
        equipmentList: (look.equipItemBeanList ?? []).map((piece) => piece?.itemId ?? 0),
        ...{ fashionWeapon: look.fashionWeapon ?? 0, fashionCloth: look.fashionCloth ?? 0, fashionWing: 0 },
      },
    });
  player.send(Title, 33001, { ...first.look, level });
}
