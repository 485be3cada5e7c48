// The treasure shop: one pack at a time, the first that was not bought yet.
import { rewardList } from '../../controls/cells.ts';
import type { Note } from '../../data/notifications.ts';
import { StoreData } from '../../data/StoreData.ts';
import { TP } from '../../engine/touch.ts';
import { cm, gd, net } from '../../globals.ts';
import { button, image, label } from '../../kit/skin.ts';
import { skinned } from '../../kit/skinned.ts';
import type { ShenbaoRow } from '../../tables/divine.ts';
import { PopUpBase } from '../../ui/PopUpBase.ts';
import { popSkin } from '../../ui/popSkin.ts';
import { BoxUtil } from '../../utils/BoxUtil.ts';
import { Logic } from '../../utils/Logic.ts';

const REDRAWN = new Set<Note>(['purchaseArrived', 'purchase', 'currencies']);
const [WIDTH, HEIGHT] = [460, 300];
const wide = { width: WIDTH, align: 'center' } as const;
const ShenbaoStoreSkin = popSkin(
  { title: '神宝商店', width: WIDTH, height: HEIGHT },
  {
    bg: image('cell', { x: 24, y: 92, width: WIDTH - 48, height: 92, grid: 8 }),
    txt_level: label('', { ...wide, y: 58, size: 18, color: 'heading' }),
    list_reward: rewardList({ y: 108 }),
    btn_get: button('购 买', { x: (WIDTH - 150) / 2, y: 238, width: 150, height: 40 }),
  },
);
export class ShenbaoStore extends skinned(PopUpBase, ShenbaoStoreSkin) {
  /** The offered row of the shop. */
  private offer = 0;

  protected override myCreated(): void {
    super.myCreated();
    this.btn_get.on(TP, () => this.offer && net.StoreModel.ins().buy(this.offer, 1, 0));
  }
  protected override refr(): void {
    super.refr();
    this.bindSubject(gd.store, gd.bag);
    net.StoreModel.ins().ask(StoreData.Store_shenbao);
  }
  override update(id: Note): void {
    if (REDRAWN.has(id)) this.updateInfo();
  }
  /** The first pack up to the own level that was never bought, else the next one; after the last it stays. */
  private get pack(): ShenbaoRow | undefined {
    let offered: ShenbaoRow | undefined;
    for (const [level, row] of Object.entries(cm.shenbao)) {
      if (!row?.storeid) continue;
      offered = row;
      if (Number(level) > gd.shenbao.level || !gd.store.storeInfoDic[row.storeid]?.lifeBuyNum) break;
    }
    return offered;
  }
  private updateInfo(): void {
    const { pack } = this;
    const row = gd.store.getStroeListById(StoreData.Store_shenbao).find(({ id }) => id === pack?.storeid);
    this.offer = row?.id ?? 0;
    this.txt_level.text = pack ? `${Logic.SectionToChinese(pack.rank)}阶${pack.star}星礼包` : '';
    this.list_reward.items = BoxUtil.getItemOrBox(pack?.showGoods);
    this.list_reward.x = (WIDTH - this.list_reward.contentWidth) / 2;
    this.addUseConsumption(row && { cost: `${row.moneyType}#${gd.store.getStoreItemPrice(row)}`, needShowAll: true }, 160, 200);
  }
}
