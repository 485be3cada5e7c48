// The dialogs on the way to a payment: with items or money, on a page, or by a code for the phone.

import { Graphics } from 'pixi.js';
import { encode } from 'uqr';
import { itemName } from '../controls/itemName.ts';
import { ports } from '../engine/ports.ts';
import { TP } from '../engine/touch.ts';
import { net } from '../globals.ts';
import { gameVars } from '../host/gameVars.ts';
import { orderAt } from '../host/page.ts';
import { button, group, label } from '../kit/skin.ts';
import { skinned } from '../kit/skinned.ts';
import type { RechargeRow } from '../tables/rules.ts';
import { PopUpBase } from '../ui/PopUpBase.ts';
import { popSkin } from '../ui/popSkin.ts';
import { Html } from '../utils/Html.ts';
import { Logic } from '../utils/Logic.ts';
import { pairs } from '../utils/packed.ts';

const MET = 'good';
const CODE = 200;

const RechargeAlertSkin = popSkin(
  { title: '充 值', width: 440, height: 240 },
  {
    txt_desc: label('', { x: 32, y: 64, width: 376, align: 'center', lineHeight: 26 }),
    btn_agree: button('充 值', { main: true, x: 76, y: 180, width: 128 }),
    btn_cancel: button('使用道具', { x: 236, y: 180, width: 128 }),
  },
);
/** Opens with the row and with 1 or 2: which of its items are offered. */
export class RechargeAlert extends skinned(PopUpBase, RechargeAlertSkin) {
  static readonly traits = { sells: true } as const;
  protected override modal = true;

  protected override myCreated(): void {
    super.myCreated();
    const then = (act: (id: number) => void) => () => {
      const { id } = this.offer.rcfg;
      this.closeUI();
      act(id);
    };
    this.btn_agree.on(
      TP,
      then((id) => Logic.toPay(id)),
    );
    this.btn_cancel.on(
      TP,
      then((id) => net.RechargeModel.ins().payByVoucher(id)),
    );
  }
  private get offer() {
    const { rcfg, type = 1 } = this.opd.data as { rcfg: RechargeRow; type?: number };
    return { rcfg, cost: (type === 2 ? rcfg.cost2 : rcfg.cost) ?? '' };
  }
  protected override refr(): void {
    super.refr();
    const { cost } = this.offer;
    const name = Html.str(itemName(pairs(cost)[0]?.[0]).text, MET);
    this.txt_desc.markup = `当前充值可消耗${name}代替, 是否使用道具进行充值`;
    this.addUseConsumption({ cost, needShowAll: true }, 168, 136);
  }
}

const isWeb = (address: unknown): address is string =>
  typeof address === 'string' && /^https?:\/\//i.test(address) && URL.canParse(address);

const ErweiPaySkin = popSkin(
  { title: '快捷充值', width: 677, height: 496 },
  { group_grou: group({ x: 26, y: 62, width: 625, height: 410 }, {}) },
);
/** The payment page itself. */
export class ErweiPayAlert extends skinned(PopUpBase, ErweiPaySkin) {
  static readonly traits = { sells: true } as const;
  protected override modal = true;
  private end = () => {};
  protected override refr(): void {
    super.refr();
    this.end();
    const address = orderAt(gameVars.erweiurl, this.opd.data as RechargeRow);
    if (isWeb(address)) this.end = this.owns(ports.frame(address, this.group_grou));
  }
}

const ErweiPaySkin2 = popSkin(
  { title: '扫码支付', width: 458, height: 451 },
  {
    txt_money: label('', { y: 64, width: 458, align: 'center', size: 24, color: 'heading' }),
    gro: group({ x: 129, y: 116, width: CODE, height: CODE }, {}),
    txt_scan: label('请使用手机支付应用扫描二维码完成支付', { y: 344, width: 458, align: 'center' }),
    txt_state: label('', { y: 376, width: 458, align: 'center', size: 14, color: 'quiet' }),
  },
);
/** A code to be scanned with a phone. */
export class ErweiPayAlert2 extends skinned(PopUpBase, ErweiPaySkin2) {
  static readonly traits = { sells: true } as const;
  protected override modal = true;
  private end = () => {};
  private readonly erwewimasp = new Graphics();

  protected override refr(): void {
    super.refr();
    const row = this.opd.data as RechargeRow;
    this.txt_money.text = `${row.name} ￥${row.money}`;
    this.txt_state.text = '正在获取支付码…';
    this.gro.addChild(this.erwewimasp.clear());
    void this.ask(orderAt(gameVars.erweicode, row));
  }
  private async ask(address: string): Promise<void> {
    const reply = await ports
      .http(address)
      .then((answer) => answer.text())
      .catch(() => '');
    // The player may have closed it, or chosen another row.
    if (!this.destroyed && address === orderAt(gameVars.erweicode, this.opd.data as RechargeRow)) this.onBackfunc31(reply);
  }
  /** What the payment service answers: JSON with the text of the code, or nothing of use. */
  onBackfunc31(reply: string): void {
    const url = addressIn(reply);
    this.txt_state.text = url ? '' : '获取支付码失败，请稍后再试';
    if (!url) return;
    if (gameVars.erweiurlType === 1) this.onBackfunc5(url);
    else this.drawCode(url);
  }
  /** A payment page in place of the code. */
  onBackfunc5(address: string): void {
    this.end();
    if (isWeb(address)) this.end = this.owns(ports.frame(address, this.gro));
  }
  private drawCode(text: string): void {
    const { data, size } = encode(text, { border: 2 });
    const dot = CODE / size;
    this.erwewimasp.clear().rect(0, 0, CODE, CODE).fill(0xffffff);
    for (const [y, row] of data.entries())
      for (const [x, dark] of row.entries()) if (dark) this.erwewimasp.rect(x * dot, y * dot, dot, dot);
    this.erwewimasp.fill(0);
  }
}
function addressIn(reply: string): string | undefined {
  try {
    const { errno, data } = JSON.parse(reply) as { errno?: unknown; data?: { url?: unknown } };
    return errno === 0 && typeof data?.url === 'string' ? data.url : undefined;
  } catch {
    return undefined;
  }
}
