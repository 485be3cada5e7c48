import { TextId } from '../../../src/tables/names/texts.ts';
import type { Rows } from '../../tables.ts';

const rules = (...lines: string[]) => ({ text: lines.map((line, i) => `${i + 1}、${line}`).join('<br>') });
export const rows: Rows<'lang'> = {
  [TextId.soulPets]: rules('幻兽激活后永久生效，每级都增加属性。', '消耗魂果激活和升级幻兽。', '激活后可以化形，外形随之改变。'),
};
