// Red packets of the guild: one gives, everybody opens.
import type { Note } from '../../data/notifications.ts';
import { mayOpen, type RedPack } from '../../data/UnionData.ts';
import { TP } from '../../engine/touch.ts';
import { alertDlgManager, cm, gd, ncm, net } from '../../globals.ts';
import { Renderer } from '../../kit/renderer.ts';
import { button, image, input, label, list, scroller, skin } from '../../kit/skin.ts';
import { skinned } from '../../kit/skinned.ts';
import { QuestionId } from '../../tables/names/questions.ts';
import { Awaited } from '../../ui/Awaited.ts';
import { updateHint } from '../../ui/marks.ts';
import { UIBase } from '../../ui/UIBase.ts';
import { Html } from '../../utils/Html.ts';
import { Lang } from '../../utils/Lang.ts';
import { Logic } from '../../utils/Logic.ts';

const UNBOUND = 2;
const LEAST = 1000;
const HIGHLIGHT = 57;
const SUMMARY = '今日共抢到$个红包\n共计$灵符';

const ROW = { width: 508, height: 68 };
const UnionPopRedInfoRenderSkin = skin(ROW, {
  bg: image('cell', { ...ROW, grid: 8 }),
  img_red: image('unionRedbag', { x: 12, y: 10, width: 48, height: 48 }),
  txt_wish: label('', { x: 72, y: 12, width: 300 }),
  txt_from: label('', { x: 72, y: 38, width: 300, size: 14, color: 'quiet' }),
  btn_get: button('抢红包', { x: 396, y: 16, width: 100 }),
});
export class UnionPopRedInfoRender extends skinned(Renderer<RedPack>, UnionPopRedInfoRenderSkin) {
  protected override createChildren(): void {
    super.createChildren();
    this.btn_get.on(TP, () => net.UnionModel.ins().openPacket(this.data.id));
  }
  protected override dataChanged(): void {
    const { senderName, wish, amount, count, left, isGet, isNull } = this.data;
    this.txt_wish.text = wish || '恭喜发财';
    this.txt_from.text = `${senderName}　${amount}灵符　剩余${left}/${count}个`;
    this.btn_get.enabled = mayOpen(this.data);
    updateHint(this.btn_get, mayOpen(this.data));
    this.btn_get.label = isGet ? '已抢' : isNull ? '已抢完' : '抢红包';
  }
}

const field = (y: number, prompt: string, limit: number) => input({ x: 16, y, width: 276, height: 40, prompt, limit });
const UnionPopRedInfoSkin = skin(
  { width: 848, height: 460 },
  {
    bg_send: image('cell', { width: 308, height: 460, grid: 8 }),
    txt_head: label('发红包', { y: 16, width: 308, align: 'center', size: 18, bold: true, color: 'heading' }),
    cap0: label('红包总额', { x: 16, y: 56, color: 'caption' }),
    txt_rmb: field(80, '最低1000灵符', 9),
    cap1: label('红包个数', { x: 16, y: 132, color: 'caption' }),
    txt_num: field(156, '请输入红包个数', 3),
    cap2: label('祝福留言', { x: 16, y: 208, color: 'caption' }),
    txt_ly: field(232, '恭喜发财', 20),
    btn_send: button('发红包', { main: true, x: 94, y: 292 }),
    txt_today: label('', { y: 366, width: 308, align: 'center', lineHeight: 28 }),
    scro: scroller({ x: 324, width: 520, height: 460 }, { packets: list(UnionPopRedInfoRender, { gap: 6, empty: '' }) }),
    img_nored: image('unionRedbag', { x: 534, y: 150, width: 96, height: 96, alpha: 0.5 }),
    txt_nored: label('还没有红包，发一个热闹热闹吧', { x: 324, y: 262, width: 516, align: 'center', color: 'quiet' }),
  },
);
export class UnionPopRedInfo extends skinned(UIBase, UnionPopRedInfoSkin) {
  /** A refused packet keeps what was typed for it. */
  private readonly giving = new Awaited(this);

  protected override myCreated(): void {
    this.btn_send.on(TP, () => this.give());
  }
  protected override refr(): void {
    this.bindSubject(gd.union);
    this.toInitBaseInfo();
  }
  override update(id: Note): void {
    if (id !== 'redPackets') return;
    this.toInitBaseInfo();
    // After a lost connection it is told again, whatever came of it.
    if (!this.giving.waits || gd.serv.reconnecting) return;
    this.giving.end();
    for (const input of [this.txt_rmb, this.txt_num, this.txt_ly]) input.text = '';
  }
  private toInitBaseInfo(): void {
    const { unionRedPackList: all, todayCount, todayMoney } = gd.union;
    this.packets.items = all;
    this.scro.visible = all.length > 0;
    this.img_nored.visible = this.txt_nored.visible = !all.length;
    const waiting = all.findIndex(mayOpen);
    this.scro.scrollV = Math.max(0, waiting) * (ROW.height + 6);
    const colour = Logic.getCol(HIGHLIGHT);
    this.txt_today.markup = [todayCount, todayMoney].reduce<string>((text, n) => text.replace('$', Html.str(n, colour)), SUMMARY);
  }

  private refusal(amount: number, count: number): string {
    const own = gd.bag.getCount(UNBOUND);
    if (Number.isNaN(amount)) return '请输入红包金额';
    if (amount < LEAST) return '红包最低额度为1000灵符';
    if (amount > own) return Lang.get('你的灵符不足，你的当前不绑定灵符为{0}', own);
    if (Number.isNaN(count) || count < 1) return '请输入红包个数';
    if (count > (cm.union[gd.union.unionInfo?.unionLevel ?? 0]?.member ?? 0)) return '红包个数不能超过本行会人数上限';
    return '';
  }
  private give(): void {
    const [amount, count] = [this.txt_rmb, this.txt_num].map(({ text }) => (text.trim() ? Number(text) : Number.NaN)) as [number, number];
    const refusal = this.refusal(amount, count);
    if (refusal) {
      ncm.err(refusal);
      return;
    }
    // What the question names is what will be sent, whatever is typed meanwhile.
    const wish = this.txt_ly.text;
    alertDlgManager.showAlertById(
      QuestionId.giveRedPacket,
      (answer) => {
        if (answer !== 'AGREE') return;
        net.UnionModel.ins().sendPacket(Math.trunc(amount), wish, Math.trunc(count));
        this.giving.begin();
      },
      [Math.trunc(amount * 100) / 100],
    );
  }
}
