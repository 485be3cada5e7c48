// A gift for each star, sold once: the first up to the own star that was not bought yet.
import { rewardList } from '../../controls/cells.ts';
import type { Note } from '../../data/notifications.ts';
import { StoreData } from '../../data/StoreData.ts';
import { TP } from '../../engine/touch.ts';
import { alertDlgManager, cm, gd, net } from '../../globals.ts';
import { button, group, image, label, skin } from '../../kit/skin.ts';
import { skinned } from '../../kit/skinned.ts';
import { QuestionId } from '../../tables/names/questions.ts';
import type { StoreRow } from '../../tables/shops.ts';
import { UIBase } from '../../ui/UIBase.ts';
import { BoxUtil } from '../../utils/BoxUtil.ts';
import { Logic } from '../../utils/Logic.ts';

const [WIDTH, CARD] = [848, { x: 174, width: 500 }];
const centred = { ...CARD, align: 'center' } as const;
const ShenbinGiftPopSkin = skin(
  { width: WIDTH, height: 460 },
  {
    txt_info: label('', { width: WIDTH, y: 16, align: 'center', size: 18, color: 'heading' }),
    bg: image('cell', { ...CARD, y: 56, height: 388, grid: 8 }),
    img_gift: image('large/open-treasure-chest', { x: 364, y: 76, width: 120, height: 120 }),
    txt_level: label('', { ...centred, y: 204, size: 24, bold: true, color: 'golden' }),
    grp_items: group({ y: 250 }, { list_item: rewardList() }),
    btn_buy: button('购 买', { x: 344, y: 388, width: 160, height: 42 }),
    txt_bought: label('已购买', { ...centred, y: 398, color: 'quiet', visible: false }),
  },
);

export class ShenbinGiftPop extends skinned(UIBase, ShenbinGiftPopSkin) {
  private gift: StoreRow | undefined;

  protected override myCreated(): void {
    super.myCreated();
    this.btn_buy.visible = false;
    this.btn_buy.on(TP, () => {
      const { gift } = this;
      if (!gift) return;
      const buy = (answer: string) => answer === 'AGREE' && net.StoreModel.ins().buy(gift.id, 1, 0);
      alertDlgManager.showAlertById(QuestionId.buyStarGift, buy, [gift.price]);
    });
  }
  protected override refr(): void {
    super.refr();
    this.bindSubject(gd.store, gd.newFakeVipData);
    net.StoreModel.ins().ask(StoreData.Store_shenbin);
  }
  override update(id: Note): void {
    if (id === 'purchaseArrived' || id === 'purchase' || id === 'starGoals') this.updateBaseInfo();
  }
  private bought({ id }: StoreRow): boolean {
    return !!gd.store.storeInfoDic[id]?.lifeBuyNum;
  }
  private updateBaseInfo(): void {
    const { lv = 0 } = gd.newFakeVipData;
    this.txt_info.text = `当前神兵等级：${lv}星`;
    const rows = gd.store.getStroeListById(StoreData.Store_shenbin).sort((a, b) => a.index - b.index);
    const within = rows.slice(0, lv + 1);
    const gift = within.find((row) => !this.bought(row)) ?? within.at(-1);
    this.gift = gift;
    if (!gift) return;
    const isBought = this.bought(gift);
    this.btn_buy.visible = !isBought;
    this.txt_bought.visible = isBought;
    const star = Object.values(cm.killSB).find((row) => row?.storeid === gift.id);
    this.list_item.items = BoxUtil.getItemOrBox(star?.showGoods);
    this.grp_items.x = (WIDTH - this.list_item.contentWidth) / 2;
    if (!star) return;
    this.txt_level.text = `${Logic.SectionToChinese(star.level)}星礼包`;
    this.addUseConsumption(isBought ? null : { cost: `${gift.moneyType}#${gift.price}`, needShowAll: true }, 350, 344);
  }
}
