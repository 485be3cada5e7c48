// What a role is told of the towers when it enters.
import { entering } from '../game/answers.ts';
import { tellWelfare } from '../towers/towers.ts';

export const towersEntering = entering('features', tellWelfare);
