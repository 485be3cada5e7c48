// Treasure books.
import { tellBooks } from '../events/digs.ts';
import { entering } from '../game/answers.ts';

export const digsEntering = entering('features', tellBooks);
