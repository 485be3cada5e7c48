// Treasure books.
import { tellBooks } from '../events/digs.ts';
import { daily, entering } from '../game/answers.ts';

export const digsEntering = entering('features', tellBooks);
export const digsDaily = daily(tellBooks);
