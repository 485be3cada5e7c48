import { DICE } from '../../activities/travels.ts';
import { itemRows, material } from '../itemRow.ts';

/** They lead round the adventure's board. */
export const rows = itemRows([
  material(DICE[0], '奇遇骰', 'dice-target', 2, '掷一下，走几步，遇见谁全凭缘分。用于九州奇遇。'),
  material(DICE[1], '如意骰', 'perspective-dice-six-faces-random', 4, '心里想着几，它就停在几。用于九州奇遇。'),
]);
