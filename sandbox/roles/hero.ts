// The hero that a role has at its side, or not yet.
import { Long } from '../../src/net/Long.ts';
import { part } from '../game/answers.ts';

/** Without a career there is no hero. */
export type Hero = {
  id: Long;
  name: string;
  career: number;
  sex: number;
  level: number;
  exp: number;
  /** Its row of `cm.rein`. */
  rein: number;
  out: boolean;
  nextCall: number;
  mode: number;
};

const FAR = 80;
export const heroOf = part('hero', ({ role, game }): Hero => {
  const hero: Hero = { id: Long.Zero, name: '', career: 0, sex: 0, level: 1, exp: 0, rein: 1, out: false, nextCall: 0, mode: 1 };
  if (role.level < FAR) return hero;
  return {
    ...hero,
    id: game.nextId(),
    name: `${role.name}的英雄`,
    career: (role.career % 3) + 1,
    sex: 3 - role.sex,
    level: role.level,
    rein: 14,
  };
});
