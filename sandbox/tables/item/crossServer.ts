import { TICKET } from '../../crossServer/plays.ts';
import { itemRows, material } from '../itemRow.ts';

export const rows = itemRows([material(TICKET, '决战令', 'scroll-unfurled', 4, '令出如山，一令一战。跨服决战次数用完后，凭此令入场。')]);
