// Another player's character or hero that is looked at, with its lists sorted for the windows.
import type { WornWire } from './RoleData.ts';

export type ViewedRole = {
  career: number;
  name: string;
  /** Of the places 1 to 10, 404 and 405. */
  strengthList?: readonly number[];
  godCastList?: readonly ({ type: number; level: number } | undefined)[];
  equipItemBeanList?: readonly ((Partial<WornWire> & { subtype: number }) | undefined)[];
};
type Entry<K extends 'godCastList' | 'equipItemBeanList'> = NonNullable<NonNullable<ViewedRole[K]>[number]>;
export type ViewedRoleMaps = {
  role: ViewedRole;
  /** Divine castings by type. */
  castings: { [type: number]: Entry<'godCastList'> };
  /** What is worn, by slot. */
  equips: { [slot: number]: Partial<WornWire> };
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
    ...(role.equipItemBeanList && { equips: byIndex(role.equipItemBeanList, 'subtype') }),
  };
}
