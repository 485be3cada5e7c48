// The parts of a figure: their numbers, and in which order they cover each other.

export const Part = { body: 1, weapon: 2, secondWeapon: 3, ornament: 4, hat: 5, wing: 6, weaponEffect: 8 } as const;

/** Seen from the front the wings are behind and the weapon is before the body, from behind the other way round. Bottom first. */
const FRONT = [Part.wing, Part.body, Part.ornament, Part.hat, Part.secondWeapon, Part.weapon, Part.weaponEffect];
const BACK = [Part.weaponEffect, Part.weapon, Part.secondWeapon, Part.body, Part.ornament, Part.hat, Part.wing];

/** By direction. */
export type SkinOrder = readonly (readonly number[])[];
const order: SkinOrder = [FRONT, FRONT, FRONT, BACK, BACK, BACK, FRONT, FRONT];
export const SkinSorts = { dir_type_sort: order, attack_dir_type_sort: order };
