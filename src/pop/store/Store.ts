// A shop: its rows, and what the player has of the currencies that it takes. Several windows show one.
import type { Note } from '../../data/notifications.ts';
import { StoreData } from '../../data/StoreData.ts';
import { TP } from '../../engine/touch.ts';
import { cm, gd, net } from '../../globals.ts';
import { skinned } from '../../kit/skinned.ts';
import { ItemCol } from '../../tables/items.ts';
import type { StoreRow } from '../../tables/shops.ts';
import { onTitle } from '../../ui/MoneyBar.ts';
import { UIBase } from '../../ui/UIBase.ts';
import { CommonUtils } from '../../utils/CommonUtils.ts';
import { Logic } from '../../utils/Logic.ts';
import { StorePopSkin } from './Store.skin.ts';
import { StoreItemRender, UnionStoreItemRender } from './StoreItemRender.ts';

const [GOLD, INGOT, CHARM, GUILD, RENOWN, HONOUR, BLOOD, CHIVALRY] = [1, 20, 2, 7, 13, 39, 3022812, 3024353];
/** Shops with a currency of their own: the button tells how to get it. */
const OWN: Record<number, number> = {
  [StoreData.Store_RYZC]: RENOWN,
  [StoreData.Store_JNTP]: HONOUR,
  [StoreData.Store_Hanghui]: GUILD,
  [StoreData.Store_Union]: GUILD,
  [StoreData.Store_XiaYi]: CHIVALRY,
  [StoreData.Store_Hunt]: CHIVALRY,
  [StoreData.Store_Limit]: BLOOD,
  [StoreData.Store_Npc]: GOLD,
};

const REDRAWS = new Set<Note>(['currencies', 'purchase', 'bargain', 'gatesChanged']);

export class Store extends skinned(UIBase, StorePopSkin) {
  storeType = StoreData.Store_Prop;

  protected override myCreated(): void {
    super.myCreated();
    this.btn_get.on(TP, () => {
      const own = OWN[this.storeType];
      if (own) CommonUtils.quickGetItem(own);
      else Logic.openPay();
    });
  }
  /** The shop that it was opened with. */
  protected shop(): number {
    return Number(this.opd.data) || StoreData.Store_Prop;
  }
  protected override refr(): void {
    super.refr();
    this.bindSubject(gd.store, gd.bag, gd.player);
    this.storeType = this.shop();
    const own = OWN[this.storeType];
    this.purse.items = (own ? [own] : [GOLD, INGOT, CHARM]).filter((coin) => !onTitle(coin));
    this.btn_get.visible = !!own || Logic.mayBuy();
    this.btn_get.label = own === BLOOD ? `获取${cm.item[own]?.[ItemCol.name] ?? ''}` : own ? '获 取' : '充 值';
    net.StoreModel.ins().ask(this.storeType);
    this.updateBaseInfo();
    this.scroll.scrollV = 0;
  }
  override update(id: Note, payload?: unknown): void {
    if (id === 'currencies') this.purse.items = [...this.purse.items.source];
    if (REDRAWS.has(id) || (id === 'purchaseArrived' && payload === this.storeType)) this.updateBaseInfo();
  }
  /** It hears of that itself. */
  protected override conditionsChanged(): void {}
  private updateBaseInfo(): void {
    const rows = gd.store.getStroeListById(this.storeType).sort((a, b) => a.index - b.index);
    const Row = this.storeType === StoreData.Store_Hanghui ? UnionStoreItemRender : StoreItemRender;
    this.storeList.show(
      Row,
      rows.filter((row) => Logic.checkCondition(row.showCondition) && !(row.hide && isSoldOut(row))),
    );
  }
}
/** The row's own limit counts before the one over all players. */
function isSoldOut(row: StoreRow): boolean {
  const single = gd.store.getLimitCount(row);
  return (single < 0 ? gd.store.getAllLimitCount(row) : single) === 0;
}

/** The page of one certain shop. */
export const shopPage = (shop: number, skin = StorePopSkin): (new () => Store) =>
  class extends skinned(Store, skin) {
    protected override shop(): number {
      return shop;
    }
  };
