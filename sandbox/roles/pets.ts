// Soul pets: who they are, and how far a role is with them.
import { part } from '../game/answers.ts';
import { gift } from './gifts.ts';

/** Models are beasts of the world, see sandbox/art/models.ts. */
export const PETS = [
  { name: '青焰狼', model: 4016, icon: 'wolf-head', buff: '疾影', gives: gift.deals(1) },
  { name: '玉灵兔', model: 4202, icon: 'rabbit', buff: '玉露', gives: gift.rests(50) },
  { name: '夜翼', model: 4003, icon: 'bat-wing' },
  { name: '岩心', model: 4009, icon: 'rock-golem', buff: '磐石', gives: gift.spares(2) },
  { name: '织梦蛛', model: 4006, icon: 'spider-web' },
  { name: '小炎龙', model: 4010, icon: 'spiked-dragon-head', buff: '龙威', gives: gift.deals(3) },
] as const;
export const petBuff = (type: number): number => 50_200 + type;

const FAR = 80;
/** Levels by form, and the form that the role has taken on. */
export const petsOf = part('soulPets', ({ role }) => ({
  levels: (role.level < FAR ? {} : { 1: 3, 2: 1 }) as Record<number, number>,
  shown: 0,
}));
