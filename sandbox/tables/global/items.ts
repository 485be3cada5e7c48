import { GlobalId } from '../../../src/tables/names/global.ts';
import { UseType } from '../../bag/effects.ts';
import type { Rows } from '../../tables.ts';
import { CAULDRON } from '../item/families.ts';

export const rows: Rows<'global'> = {
  [GlobalId.useTypes]: { value: `${UseType.box}#${UseType.learn}#${UseType.cells}#${UseType.hunted}#${UseType.taught}` },
  [GlobalId.autoWearLevel]: { value: '40' },
  [GlobalId.offeredItems]: { value: '3031#3032#3033' },
  [GlobalId.warSkillsOpen]: { value: '10060' },
  [GlobalId.unlockedPlatforms]: { value: '' },
  [GlobalId.betterResolve]: { value: '10060' },
  [GlobalId.composeDiscounts]: { value: `${CAULDRON}#2000&${CAULDRON}#2000` },
  [GlobalId.composeDiscountMaterials]: { value: '1' },
};
