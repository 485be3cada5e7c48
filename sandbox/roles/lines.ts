// How growth lines write their attributes: one list for each career, which differ by the attack.
import { CAREERS } from '../../src/utils/careers.ts';
export function byCareer({ hp = 0, attack = 0, defence = 0 }: { hp?: number; attack?: number; defence?: number }): string {
  return CAREERS.map(({ attack: [min, max] }) =>
    [
      ...(hp ? [`1#${hp}`] : []),
      ...(attack ? [`${min}#${Math.round(attack * 0.6)}`, `${max}#${attack}`] : []),
      ...(defence ? [`6#${Math.round(defence * 0.6)}`, `7#${defence}`] : []),
    ].join('|'),
  ).join('&');
}
