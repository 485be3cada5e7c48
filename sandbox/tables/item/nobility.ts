import { UseType } from '../../bag/effects.ts';
import { itemRows, thing } from '../itemRow.ts';

export const WRIT = 39061;
export const rows = itemRows([
  thing(WRIT, '册封文书', 'tied-scroll', 5, '盖了大印的一张纸，值多少钱全看印。立刻达成当前贵族等级的全部目标。', {
    useType: UseType.writ,
  }),
]);
