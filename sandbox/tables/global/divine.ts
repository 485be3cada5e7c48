import { GlobalId } from '../../../src/tables/names/global.ts';
import { BEASTS } from '../../roles/beasts.ts';
import type { Rows } from '../../tables.ts';
import { WEAPON_SOUL } from '../item/divine.ts';

export const rows: Rows<'global'> = {
  [GlobalId.beastNames]: { value: ['', ...BEASTS.map(({ name }) => name)].join('#') },
  [GlobalId.beastBestSlot]: { value: '10070#10080#10090#10100' },
  [GlobalId.beastStrengthening]: { value: '10060#10065#10070#10075' },
  [GlobalId.divineWeaponTier]: { value: '3' },
  [GlobalId.divineWeaponPrice]: { value: `${WEAPON_SOUL}#5&1#50000` },
  [GlobalId.treasureShopOpen]: { value: '10030' },
};
