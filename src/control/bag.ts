// The bag and what lies beside it.
import { cm, gd, ncm, uim } from '../globals.ts';
import type { Payload } from '../net/module.ts';
import { Bag } from '../net/modules/bag.ts';
import { ItemCol } from '../tables/items.ts';
import { UIType } from '../ui/uiTypes.ts';
import { Logic } from '../utils/Logic.ts';
import { control } from './control.ts';

/** What comes back by wearing, taking off or storing is not news, except pieces of artifacts. */
const BACK = [141, 142, 27];
/** Told, but nothing of it is offered for use. */
const TOLD = 481;

function change(message: Payload<typeof Bag, 10003>): void {
  const first = message.itemList[0];
  const isNews = !!first && Logic.isShenQi159_170(cm.item[first.itemId]?.[ItemCol.slot]);
  if (BACK.includes(message.action) && !isNews) gd.bag.change(message, false);
  else gd.bag.change(message, message.action !== TOLD, true);
}

export const bagControl = control(Bag, {
  10002: (bag) => {
    gd.bag.setBagInfo(bag);
    gd.angler.checkAllAngler();
  },
  10003: (message) => {
    change(message);
    gd.angler.checkAllAngler();
  },
  10008: (size) => {
    gd.bag.changeAddCount(size);
    gd.angler.checkAllAngler();
  },
  10009: (people) => gd.trade.setRequests(people),
  10010: (inscriptions) => {
    gd.bag.changeMingweninfo(inscriptions);
    gd.angler.checkAllAngler();
  },
  10011: (inscriptions) => {
    gd.bag.setMingweninfo(inscriptions);
    gd.angler.checkAllAngler();
  },
  10012: (marks) => {
    for (const mark of marks) if (mark) gd.inst.itemUseMark[mark.globalId] = mark.useNum;
    gd.inst.sendNotif('limitedItems', marks);
  },
  10015: (reward) => {
    gd.bag.boxReward[reward.itemId] = reward;
  },
  10019(deal) {
    gd.trade.setDeal(deal);
    if (uim.getUI(UIType.trade)) return;
    // It stands with the bag where a full window would lie.
    if (uim.checkHasPopUI()) Logic.hideAllPopup();
    uim.show(UIType.trade);
  },
  10022: (store) => gd.bag.storageInfo(store),
  10023: (store) => gd.bag.updateStorage(store),
  10027: (size) => gd.bag.updateStorageGridCount(size),
  10030: (offer) => gd.bag.tradeItemChange(offer),
  10031: (itemId) => gd.bag.showLack(itemId),
  10037: (groups) => gd.bag.updateRecycleLog(groups),
  10040: () => gd.bag.updateExchange(),
  10042(progress) {
    gd.bag.changeKillmonster(progress);
    gd.angler.checkHasItemCanBeUse();
  },
  10044(done) {
    // Also told to whoever comes back, in case she still sees the table.
    if (!gd.trade.deal) return;
    gd.trade.setDeal(undefined);
    ncm.err(done ? '交易完成' : '交易已取消');
    uim.hide(UIType.trade);
    uim.hide(UIType.tradeMoney);
  },
  10050: (until) => {
    gd.bag.autoRecycleCard = until;
  },
  10051: ({ lid, extraExp }) => {
    gd.bag.itemPro[lid.toString()] = extraExp;
    gd.bag.sendNotif('bag');
    gd.angler.checkHasItemCanBeUse();
  },
  10059: (cards) => gd.warrior.changezj(cards),
  10060: (cards) => gd.warrior.setWarriorBagInfo(cards),
  10062: (books) => gd.juexue.changejx(books),
  10063: (books) => gd.juexue.setJuexueBagInfo(books),
});
