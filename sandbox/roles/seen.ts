// What others see of a role or its hero.
import type { Reply } from '../../src/net/module.ts';
import type { Chat } from '../../src/net/modules/chat.ts';
import { type Body, wornBy } from '../bag/worn.ts';
import type { Player } from '../game/Player.ts';
import { growth } from './growth.ts';
import { heroOf } from './hero.ts';
import { beans } from './skills.ts';
import { swordsOf } from './swords.ts';

type Seen = NonNullable<Reply<typeof Chat, 6007>['roleInfoBean']>;
/** Features say here what of theirs can be seen. */
export const sights: ((player: Player, body: Body) => Partial<Seen>)[] = [];

/** What is told of whoever is looked up. */
export const look = (player: Player, body: Body): Reply<typeof Chat, 6007> => ({
  roleType: body,
  roleInfoBean: seen(player, body),
  sevenStarBeans: swordsOf(player)[body],
});
/** Nothing when there is no hero. */
export function seen(player: Player, body: Body): Seen | undefined {
  const { name, career, sex, level } = body === 1 ? player.role : heroOf(player);
  if (!career) return undefined;
  const pieces = Object.entries(wornBy(player, body)).map(([slot, piece]) => ({ ...piece, index: Number(slot), subtype: Number(slot) }));
  const within = (from: number, to: number) => pieces.filter(({ index }) => index >= from && index <= to);
  return {
    ...{ name, career, sex, level, rein: body === 1 ? growth(player).rein : 0 },
    equipItemBeanList: pieces,
    lbList: within(41, 44),
    shengxiaoList: within(49, 54),
    artifactList: within(159, 170),
    killGodEquipList: within(408, 413),
    brokenMagicEquipList: within(441, 448),
    skillList: beans(player, body),
    ...Object.assign({}, ...sights.map((sight) => sight(player, body))),
  };
}
