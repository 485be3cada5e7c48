import { byCareer } from '../../roles/lines.ts';
import type { Rows } from '../../tables.ts';
import { DUST, GOLD_PILL, KINDS, MOST, SHINES, shiningPill } from '../alchemy.ts';

const levelOf = (kind: (typeof KINDS)[number], at: number, level: number) => {
  const gains = (share: number) =>
    byCareer(Object.fromEntries(Object.entries(kind.gains).map(([name, value]) => [name, Math.round(value * level * share)])));
  const txt = `${kind.name}${level}级`;
  const cost = `${DUST}#${2 + Math.floor(level / 3)}`;
  return {
    ...{ icon: `${kind.icon}.${Math.min(5, Math.floor(level / 9))}`, txt, txt1: txt, cost, cost1: cost },
    ...{ attribute: gains(1), attribute1: gains(0.6) },
    ...(level >= SHINES && { iconEffect: shiningPill(at) }),
    ...(level && { jindanmax: `${GOLD_PILL}#${Math.floor(level / 5)}`, jindanmax1: `${GOLD_PILL}#${Math.floor(level / 9)}` }),
  };
};
export const rows: Rows<'liandan'> = Object.fromEntries(
  KINDS.map((kind, i) => [i + 1, Object.fromEntries(Array.from({ length: MOST }, (_, n) => [n + 1, levelOf(kind, i, n + 1)]))]),
);
