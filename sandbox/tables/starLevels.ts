// Levels that are shown as stars, ten of one kind: divine outfits and emblems.
import { byCareer } from '../roles/lines.ts';

/** `n` is what a level gives in life, `drains` what it heals of each blow, in hundredths of a per cent. */
export const stars = <More>(last: number, material: number, n: number, more: More, drains = 0) =>
  Object.fromEntries(
    Array.from({ length: last }, (_, i) => i + 1).map((level) => [
      level,
      {
        ...more,
        attribute: byCareer({
          hp: n * (level + 1),
          attack: Math.round((n / 10) * (level + 1)),
          defence: Math.round((n / 16) * (level + 1)),
        })
          .split('&')
          .map((list) => `${list}|103#${level * 10}|105#${level * 10}${drains ? `|87#${level * drains}` : ''}`)
          .join('&'),
        showText: '神力：{0}\n（每百点增伤1%）\n灵力：{1}\n（每百点减伤1%）',
        cost: `${material}#${2 + level}&1#${1000 * (level + 1)}`,
        condition: String(10_000 + Math.min(150, 40 + level * 2)),
        condition1: String(70_000 + Math.min(150, 40 + level * 2)),
      },
    ]),
  );
