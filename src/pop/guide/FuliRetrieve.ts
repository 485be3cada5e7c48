// Rewards that the player has missed: each can be had for a price, one by one or all at once.
import { rewardList } from '../../controls/cells.ts';
import { flyItems } from '../../controls/flyItems.ts';
import { canRetrieve } from '../../data/angler/welfare.ts';
import type { Missed } from '../../data/FuliData.ts';
import type { Note } from '../../data/notifications.ts';
import { TP } from '../../engine/touch.ts';
import { alertDlgManager, cm, gd, net } from '../../globals.ts';
import { Renderer } from '../../kit/renderer.ts';
import { button, group, image, label, list, scroller, skin } from '../../kit/skin.ts';
import { skinned } from '../../kit/skinned.ts';
import { QuestionId } from '../../tables/names/questions.ts';
import { TextId } from '../../tables/names/texts.ts';
import { askOnce } from '../../ui/askOnce.ts';
import { updateHint } from '../../ui/marks.ts';
import { UIBase } from '../../ui/UIBase.ts';
import { BoxUtil } from '../../utils/BoxUtil.ts';
import { CommonUtils } from '../../utils/CommonUtils.ts';
import { Html } from '../../utils/Html.ts';
import { Lang } from '../../utils/Lang.ts';
import { Logic } from '../../utils/Logic.ts';
import { pairs } from '../../utils/packed.ts';

const [BOUND, PREMIUM] = [41, 6];
const Mode = { bound: 1, premium: 2, allBound: 3, allPremium: 4 } as const;

const costOf = (index: number): readonly [itemId: number, count: number] => pairs(cm.retrieve[index]?.cost)[0] ?? [0, 0];
const owned = (itemId: number): number => gd.bag.getCount(itemId, { merge: true });
const price = (itemId: number, count: number) => Html.met(count, owned(itemId) >= count);

const FuliRetrieveItemSkin = skin(
  { width: 832, height: 76 },
  {
    bg: image('cell', { width: 832, height: 76, grid: 8 }),
    txt_name: label('', { x: 16, y: 14, width: 170, size: 17, color: 'heading' }),
    txt_count: label('', { x: 16, y: 42, width: 170, size: 14 }),
    rewards: rewardList({ x: 196, y: 8 }),
    img_icon0: image('', { x: 590, y: 26, width: 24, height: 24 }),
    txt_cost0: label('', { x: 620, y: 28, width: 60 }),
    btn_0: button('', { x: 688, y: 20, width: 132 }),
    img_hint: image('hint', { x: 808, y: 14, width: 16, height: 16 }),
  },
);
export class FuliRetrieveItem extends skinned(Renderer<Missed>, FuliRetrieveItemSkin) {
  protected override createChildren(): void {
    super.createChildren();
    this.btn_0.on(TP, () => this.retrieve());
  }
  protected override dataChanged(): void {
    const { index, leftFindCount } = this.data;
    const row = cm.retrieve[index];
    const [coin, count] = costOf(index);
    this.name = String(index);
    this.rewards.items = BoxUtil.getItemOrBox(row?.items);
    this.txt_name.text = row?.name;
    this.txt_count.markup = `剩余找回次数：${Html.str(leftFindCount, Logic.getCol(46))}`;
    this.img_hint.visible = canRetrieve(this.data);
    this.img_icon0.source = CommonUtils.getMoneyIcon(coin);
    this.txt_cost0.markup = price(coin, count);
    this.btn_0.label = `${Logic.priceName(coin)}找回`;
  }
  private retrieve(): void {
    const { index } = this.data;
    const { type = 0, subType = 0 } = cm.retrieve[index] ?? {};
    const [coin, count] = costOf(index);
    const send = (mode: number) => net.RewardfindModel.ins().findAgain(type, subType, mode);
    if (coin === BOUND) send(Mode.bound);
    else askOnce(QuestionId.retrieveOne, () => send(Mode.premium), count);
  }
}

const total = (x: number) => ({ x, y: 378 });
const FuliRetrieveSkin = skin(
  { width: 848, height: 418 },
  {
    txt_desc: label('', { x: 4, y: 2, width: 560, size: 14, color: 'quiet' }),
    txt_own: label('', { x: 568, y: 2, width: 256, align: 'right', size: 14 }),
    scro: scroller({ y: 30, width: 848, height: 332 }, { list_show: list<Missed>(FuliRetrieveItem, { gap: 6, empty: '' }) }),
    lab_waring: label('没有错过任何奖励', { y: 180, width: 848, align: 'center', color: 'quiet' }),
    grp_cos0: group(total(150), { img_cost0: image('', { width: 24, height: 24 }), txt_cost0: label('', { x: 30, y: 2, width: 90 }) }),
    btn_0: button('', { main: true, x: 236, y: 374, width: 180, height: 40 }),
    grp_cos1: group(total(460), { img_cost1: image('', { width: 24, height: 24 }), txt_cost1: label('', { x: 30, y: 2, width: 90 }) }),
    btn_1: button('', { x: 546, y: 374, width: 180, height: 40 }),
  },
);
export class FuliRetrieve extends skinned(UIBase, FuliRetrieveSkin) {
  protected override myCreated(): void {
    super.myCreated();
    this.btn_0.label = `${Logic.priceName(BOUND)}全部找回`;
    this.btn_1.label = `${Logic.priceName(PREMIUM)}全部找回`;
    this.img_cost0.source = CommonUtils.getMoneyIcon(BOUND);
    this.img_cost1.source = CommonUtils.getMoneyIcon(PREMIUM);
    this.btn_0.on(TP, () => this.total(BOUND) > 0 && net.RewardfindModel.ins().findAllAgain(Mode.allBound));
    this.btn_1.on(TP, () => {
      const all = this.total(PREMIUM);
      if (all > 0)
        alertDlgManager.showAlertById(
          QuestionId.retrieveAll,
          (answer) => answer === 'AGREE' && net.RewardfindModel.ins().findAllAgain(Mode.allPremium),
          [all],
        );
    });
  }
  protected override refr(): void {
    super.refr();
    this.bindSubject(gd.fuli, gd.bag);
    this.txt_desc.markup = Lang.getId(TextId.retrieving);
    this.draw();
  }
  override update(id: Note, changed?: unknown): void {
    if (id === 'rewardRetrieved') {
      const row = this.list_show.row(this.list_show.items.source.findIndex(({ index }) => index === (changed as Missed).index));
      if (row) flyItems((row as FuliRetrieveItem).rewards);
    }
    if (id === 'rewardsMissed' || id === 'rewardRetrieved' || id === 'bag') this.draw();
  }
  private total(coin: number): number {
    return gd.fuli.fuliRetrieveData.reduce((sum, { index, leftFindCount }) => {
      const [itemId, count] = costOf(index);
      return sum + (itemId === coin ? count * leftFindCount : 0);
    }, 0);
  }
  private draw(): void {
    const place = ({ index }: Missed) => cm.retrieve[index]?.show ?? 0;
    this.list_show.items = [...gd.fuli.fuliRetrieveData].sort((a, b) => place(a) - place(b));
    this.lab_waring.visible = !gd.fuli.fuliRetrieveData.length;
    this.txt_own.text = `拥有：${[BOUND, PREMIUM].map((coin) => `${Logic.priceName(coin)} ${Html.numToWan(owned(coin))}`).join('　')}`;
    for (const [coin, group, text, button] of [
      [BOUND, this.grp_cos0, this.txt_cost0, this.btn_0],
      [PREMIUM, this.grp_cos1, this.txt_cost1, this.btn_1],
    ] as const) {
      const all = this.total(coin);
      group.visible = all > 0;
      text.markup = price(coin, all);
      button.enabled = all > 0;
    }
    // Nobody is invited to what she can't pay.
    this.btn_0.main = this.btn_0.enabled && owned(BOUND) >= this.total(BOUND);
    updateHint(this.btn_0, this.btn_0.main);
  }
}
