// How strong beasts are: measured by a role, be it one of their level or whoever comes.
import type { Beast } from './beasts.ts';
import type { Fighter, Range } from './Fighter.ts';
import type { Person } from './Person.ts';

type Role = Pick<Fighter, 'attack' | 'defence' | 'most'>;
const SPREAD = 0.2;
export const mean = ([least, most]: Range): number => (least + most) / 2;

/** So many plain blows fell it, and so many of its own fell its foe. */
export function strengthFor({ attack, defence, most }: Role, blows: number, bears: number): Pick<Beast, 'hp' | 'attack' | 'defence'> {
  const strike = mean(defence) + most.hp / bears;
  const range = [1 - SPREAD, 1 + SPREAD].map((share) => Math.round(strike * share)) as [number, number];
  return { hp: Math.round(mean(attack) * blows), attack: range, defence: [0, 0] };
}
/** What one of that level has who wears what she has found. The story ends at 50; from there each evening brings more. */
export function roleOf(level: number): Role {
  const later = 1 + Math.max(0, level - 50) ** 3 / 2250;
  const about = (first: number, each: number) => (first + each * level) * later;
  const [attack, defence] = [about(20, 4.2), about(18, 1.6)];
  return { attack: [attack, attack], defence: [defence, defence], most: { hp: about(600, 66), mp: 0 } };
}
/** Plain blows that she deals in a minute, her skills counted by their strength. */
export const minuteOf = (level: number): number => 60 + 1.8 * level;

/** How strong a beast is for whoever comes. */
export type Fit = (beast: Beast, who: Person) => Beast;
/** And for whoever takes part later, or is dressed otherwise by then. */
const always =
  (fit: Fit): Fit =>
  (beast, who) => ({ ...fit(beast, who), suits: (other) => fit(beast, other) });
/** As strong as suits somebody: her level no longer matters. */
const like = (beast: Beast, role: Role, blows: number, bears: number): Beast => ({
  ...beast,
  ...strengthFor(role, blows, bears),
  level: 0,
});
/** Of a beast's blows that a role bears where many come at once. */
const BEARS = 60;
export const suited = (blows: number, bears = BEARS): Fit => always((beast, who) => like(beast, who, blows, bears));
/** How much of the life that is usual at a level each career has; Taoists heal themselves besides. So a beast is as dangerous to one as to the other. */
const LIVES: Record<number, number> = { 1: 1.24, 2: 0.87, 3: 0.8 };
const usual = ({ attack, defence, most, player }: Person): Role => ({
  attack,
  defence,
  most: { ...most, hp: most.hp / (LIVES[player.role.career] ?? 1) },
});
/** One role alone fells it in so many minutes, however strong it is, if she bears it so long. */
export const lasting = (minutes: number, bears = 25): Fit =>
  always((beast, who) => like(beast, usual(who), minutes * minuteOf(who.player.role.level), bears));
/** Two who share its blows fell it in a minute; who is alone falls long before it does. */
export const together: Fit = (beast, who) => ({ ...lasting(2, 22)(beast, who), forSeveral: true });
/** Nobody outgrows it: it takes half a minute again, and strikes as hard as suits her. To those who are not so far it is as it always was. */
export const renewed = always((beast, who) => {
  const again = lasting(0.5, 20)(beast, who);
  return { ...(mean(again.attack) > mean(beast.attack) ? again : beast), hp: Math.max(again.hp, beast.hp) };
});
/** A leader who stands for a minute, and followers whom one passes on the way to him. */
export const led: Fit = (beast, who) => (beast.leads ? lasting(1) : suited(10, 90))(beast, who);
