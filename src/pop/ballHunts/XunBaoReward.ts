// What a hunt has brought.
import { BagEquipRender } from '../../controls/BagEquipRender.ts';
import { TP } from '../../engine/touch.ts';
import { button, list, scroller } from '../../kit/skin.ts';
import { skinned } from '../../kit/skinned.ts';
import type { Payload } from '../../net/module.ts';
import type { Hunt } from '../../net/modules/hunt.ts';
import { fitPrizes } from '../../ui/fitPrizes.ts';
import { PopUpBase } from '../../ui/PopUpBase.ts';
import { popSkin } from '../../ui/popSkin.ts';

const XunBaoRewardSkin = popSkin(
  { title: '寻宝奖励', width: 560, height: 380 },
  {
    scro: scroller({ x: 36, y: 64, width: 500, height: 236 }, { list_item: list(BagEquipRender, { columns: 7, gap: 11 }) }),
    btn_sure: button('确 定', { x: 210, y: 318, width: 140, height: 40 }),
  },
);
export class XunBaoReward extends skinned(PopUpBase, XunBaoRewardSkin) {
  protected override myCreated(): void {
    super.myCreated();
    this.btn_sure.on(TP, () => this.closeUI());
  }
  protected override refr(): void {
    super.refr();
    const { rewards } = this.opd.data as Payload<typeof Hunt, 11012>;
    this.list_item.items = rewards.flatMap((one) => (one ? [{ itemId: one.itemId, count: one.count }] : []));
    fitPrizes(this, this.scro, this.list_item, 236);
  }
}
