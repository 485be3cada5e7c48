// Another player's character or hero that is looked at, with its lists sorted for the windows.
import type { Payload } from '../net/module.ts';
import type { Chat } from '../net/modules/chat.ts';

/** What asked for another player: it decides what the answer does. */
export const E_LookOtherPlayer_From = { chat_menu: 1, OtherPop_Radio: 2, rank: 3, rank_look: 4 } as const;
export type LookFrom = (typeof E_LookOtherPlayer_From)[keyof typeof E_LookOtherPlayer_From];

export type Seen = NonNullable<Payload<typeof Chat, 6007>['roleInfoBean']>;
export type SeenPiece = NonNullable<Seen['equipItemBeanList'][number]>;
/** Whoever shows one reads only what is there. */
export type ViewedRole = Pick<Seen, 'career' | 'name'> &
  Partial<Omit<Seen, 'equipItemBeanList'>> & { equipItemBeanList?: readonly ((Partial<SeenPiece> & { subtype: number }) | undefined)[] };
export type ViewedRoleMaps = {
  role: ViewedRole;
  /** Divine castings by type. */
  castings: { [type: number]: { level: number } };
  /** What is worn, by slot, of all families. */
  equips: { [slot: number]: Partial<SeenPiece> };
};

export function byIndex<K extends string, T extends { [k in K]: number }>(list: readonly (T | undefined)[], key: K): { [id: number]: T } {
  return Object.fromEntries(list.filter((entry) => entry !== undefined).map((entry) => [entry[key], entry]));
}
/** Lists that the record leaves out keep what was known of them. */
export function viewed(role: ViewedRole | undefined, known: Partial<ViewedRoleMaps>): Partial<ViewedRoleMaps> {
  if (!role) return {};
  return {
    ...known,
    role,
    ...(role.godCastList?.length && { castings: byIndex(role.godCastList, 'type') }),
    ...(role.equipItemBeanList && { equips: { ...byIndex(specials(role), 'index'), ...byIndex(role.equipItemBeanList, 'subtype') } }),
  };
}
const specials = ({ lbList = [], artifactList = [], shengxiaoList = [], killGodEquipList = [], brokenMagicEquipList = [] }: ViewedRole) => [
  ...lbList,
  ...artifactList,
  ...shengxiaoList,
  ...killGodEquipList,
  ...brokenMagicEquipList,
];
