// Riding: whoever has a mount can get on and off it.
import { SettingId } from '../data/settings.ts';
import { gd, net } from '../globals.ts';
import { Slot } from '../tables/items.ts';

/** One among the equipment, or one that either role wears from the wardrobe. */
export const canRide = (): boolean => !!(gd.player.equipInfo[Slot.mount]?.itemId || gd.player.zuoqiId || gd.hero.zuoqiId);
export const rides = (): boolean => !!gd.player.getSetState(SettingId.ride);
export const ride = (): void => net.RoleModel.ins().keepSetting(SettingId.ride, rides() ? 0 : 1, undefined, 0, 0);
