// Shops.
import { gd } from '../globals.ts';
import { Store } from '../net/modules/store.ts';
import { control } from './control.ts';

export const storeControl = control(Store, {
  16003: (shop) => gd.store.updateStore(shop),
  16004: (counts) => gd.store.changeStore(counts),
  16006: (limit) => gd.store.changeStore2(limit),
  16010: (bargain) => gd.store.setBargain(bargain),
  16012: (bargains) => gd.store.updataStoreBargain(bargains),
  16014: (counts) => gd.store.updaterefreshCount(counts),
});
