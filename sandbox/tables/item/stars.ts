import { UseType } from '../../bag/effects.ts';
import { itemRows, thing } from '../itemRow.ts';

export const rows = itemRows([
  thing(1702, '神兵魄', 'crystal-shine', 4, '断剑里留下的一口气，喂给神兵，它会记得你。使用后计入神兵升星目标。', {
    useType: UseType.weaponSoul,
  }),
]);
