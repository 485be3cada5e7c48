// Beasts that nobody outgrows: they take their strength from whoever comes.
import type { Beast } from './beasts.ts';
import type { Fighter, Range } from './Fighter.ts';

/** Plain blows that a grown role deals in a minute, its skills counted by their strength. */
export const MINUTE = 190;
const SPREAD = 0.2;
const mean = ([least, most]: Range): number => (least + most) / 2;

/** So many plain blows fell it, and so many of its own fell its foe. */
export function suited(
  beast: Beast,
  { attack, defence, most }: Pick<Fighter, 'attack' | 'defence' | 'most'>,
  blows: number,
  bears = 60,
): Beast {
  const strike = mean(defence) + most.hp / bears;
  const range = [1 - SPREAD, 1 + SPREAD].map((share) => Math.round(strike * share)) as [number, number];
  return { ...beast, hp: Math.round(mean(attack) * blows), attack: range, defence: [0, 0] };
}
