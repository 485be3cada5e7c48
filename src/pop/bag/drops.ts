// What happens when something is dropped on the bag, by the list that it comes from.
import { takeOff } from '../../controls/wearing.ts';
import { gd, ncm, net } from '../../globals.ts';
import { Long } from '../../net/Long.ts';
import type { DraggedItem } from '../../ui/DragManager.ts';
import { firstReserved, isReserved } from './places.ts';

/** `place` −1: between the cells. */
type Taken = (item: DraggedItem, place: number, inscriptions: boolean) => void;

const move = (lid: Long | undefined, place: number, inscriptions = false): void =>
  inscriptions ? net.BagModel.ins().moveInscription(lid, place) : net.BagModel.ins().move(lid, place);

/** Whether something can lie there; the player is told why not. */
function isUsable(place: number): boolean {
  if (isReserved(place)) ncm.err('快捷栏已占用!');
  else if (place >= gd.bag.maxItemGridCount) ncm.err('背包格子尚未开启');
  else return true;
  return false;
}
const fromBag: Taken = ({ lid }, place, inscriptions) => {
  if (place >= 0 && (inscriptions || isUsable(place))) move(lid, place, inscriptions);
};
const fromWarehouse: Taken = ({ id = 0, lid = Long.Zero, count = 1 }, place) => {
  if (isUsable(place)) gd.bag.storageOut(id, lid, place, count);
};
const fromList: Taken = ({ lid }, place) => {
  if (isReserved(place)) move(lid, firstReserved());
  else if (place >= 0 && isUsable(place)) move(lid, place);
};
export const DROPS: Readonly<Record<number, Taken>> = {
  2: fromBag,
  3: fromWarehouse,
  4: ({ lid, id = 0 }) => gd.bag.sendReqTradeItem(lid, id, 0),
  7: fromList,
  8: takeOff,
  9: takeOff,
  39: fromList,
  45: takeOff,
};
