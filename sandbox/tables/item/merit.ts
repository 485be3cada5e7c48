import { itemRows, material } from '../itemRow.ts';
import { MERIT } from '../junxian/ranks.ts';

export const rows = itemRows([material(MERIT, '军功章', 'medal', 3, '背面刻着名字，正面磨得发亮。晋升封号时使用。')]);
