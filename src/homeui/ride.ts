// Riding: whoever has a mount can get on and off it.
import { gd, net } from '../globals.ts';

const RIDE = 2005;
const MOUNT = 407;

export const canRide = (): boolean => !!gd.player.equipInfo[MOUNT]?.itemId;
export const rides = (): boolean => !!gd.player.getSetState(RIDE);
export const ride = (): void => net.RoleModel.ins().send23(RIDE, rides() ? 0 : 1, undefined, 0, 0);
