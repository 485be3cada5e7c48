// Which models a role shows, from what it wears and what its wardrobe lays over that.
import { assign } from '../engine/assign.ts';
import { Logic } from '../utils/Logic.ts';
import type { FighterObject } from './GameObject.ts';

/** Sets all models of a record. Legend pieces show as they are, whatever the wardrobe says; so does a mount's cloth, but for the mount's own look, which needs no such cloth. */
export function dressUp(record: FighterObject): void {
  const { sex, career, legendWeaponId, legendClothId, zqClothId, hatItemid, fuweaponItemId } = record;
  const weapon = legendWeaponId || record.weaponItemId;
  const cloth = zqClothId || legendClothId || record.clothItemId;
  const weaponLook = legendWeaponId ? 0 : record.fashionWeaponId;
  const clothLook = legendClothId ? 0 : record.fashionClothId;
  const mount = record.rides ? record.fashionZuoQiId : 0;
  const mounted = zqClothId || mount;
  const armed = Logic.showWeapon(clothLook);
  assign(record, {
    weaponModel: armed ? Logic.getEquipId(sex, weapon, 1, weaponLook) : 0,
    weaponEffectModel: armed ? Logic.getEquipEffectId(sex, weapon, weaponLook) : 0,
    clothModel: Logic.getEquipId(sex, cloth, 0, mounted ? mount : clothLook),
    hatModel: mounted || !Logic.showHead(clothLook) ? 0 : Logic.getEquipId(sex, hatItemid, 3, 0, career),
    fuweaponModel: Logic.getEquipId(sex, fuweaponItemId, 4),
    wingModel: Logic.getEquipEffectId(sex, cloth, clothLook) || Logic.getWingId(record.wingCfgId, record.fashionWingId),
  });
}
