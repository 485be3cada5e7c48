// Beasts that nobody outgrows: they take their strength from whoever comes.
import type { Beast } from './beasts.ts';
import type { Fighter, Range } from './Fighter.ts';
import type { Person } from './Person.ts';

/** Plain blows that a grown role deals in a minute, its skills counted by their strength. */
export const MINUTE = 190;
/** Of a leader's blows that a role bears. */
const BEARS = 60;
const SPREAD = 0.2;
const mean = ([least, most]: Range): number => (least + most) / 2;

/** So many plain blows fell it, and so many of its own fell its foe. */
export function suited(
  beast: Beast,
  { attack, defence, most }: Pick<Fighter, 'attack' | 'defence' | 'most'>,
  blows: number,
  bears = BEARS,
): Beast {
  const strike = mean(defence) + most.hp / bears;
  const range = [1 - SPREAD, 1 + SPREAD].map((share) => Math.round(strike * share)) as [number, number];
  return { ...beast, hp: Math.round(mean(attack) * blows), attack: range, defence: [0, 0] };
}

/** How strong a beast is for whoever comes. */
export type Fit = (beast: Beast, who: Person) => Beast;
/** One role alone fells it in so many minutes, however strong it is. */
export const lasting =
  (minutes: number): Fit =>
  (beast, who) =>
    suited(beast, who, minutes * MINUTE);
/** From this level on roles strike as fast as they ever will. */
const GROWN = 80;
/** Nobody outgrows it: it takes half a minute again. To those who are not so far it is as it always was. */
export const renewed: Fit = (beast, who) => {
  const share = Math.min(1, who.player.role.level / GROWN);
  const { hp, attack } = suited(beast, who, (MINUTE / 2) * share, BEARS / share);
  const [least, most] = beast.attack;
  return { ...beast, hp: Math.max(beast.hp, hp), attack: [Math.max(least, attack[0]), Math.max(most, attack[1])] };
};
