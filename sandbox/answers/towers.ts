// What a role is told of the towers when it enters.
import { daily, entering } from '../game/answers.ts';
import { tellWelfare } from '../towers/towers.ts';

export const towersEntering = entering('features', tellWelfare);
export const towersDaily = daily(tellWelfare);
