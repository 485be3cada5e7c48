// Whoever has paid enough learns whom to write to: an account, a number or a code, by the publishing channel.

import { rewardList } from '../../controls/cells.ts';
import type { Note } from '../../data/notifications.ts';
import { TP } from '../../engine/touch.ts';
import { cm, gd, net, uim } from '../../globals.ts';
import { gameVars } from '../../host/gameVars.ts';
import { openLink, withQuery } from '../../host/page.ts';
import { settings } from '../../host/settings.ts';
import { button, group, image, label, skin } from '../../kit/skin.ts';
import { skinned } from '../../kit/skinned.ts';
import { ResUrl } from '../../shell/ResUrl.ts';
import type { SuperVipRow } from '../../tables/rules.ts';
import { copyText } from '../../ui/copyText.ts';
import { UIBase } from '../../ui/UIBase.ts';
import { UIType } from '../../ui/uiTypes.ts';
import { BoxUtil } from '../../utils/BoxUtil.ts';
import { Html } from '../../utils/Html.ts';
import { Logic } from '../../utils/Logic.ts';

/** The row of the own publishing channel. */
export const superVip = (): SuperVipRow | undefined => Object.values(cm.supervip).find((row) => row?.channel === Number(gameVars.channel));

/** On this channel the server chooses the contact, one of these. */
const CHOOSING = 529;
const CHOICES = [14, 11, 17];
const [PICTURE, CODE] = [50, 61];
const PER_YUAN = 100;
const [COPYABLE, QR, QR_WITH_LINK] = ['2', '4', '5'];
/** What is promised, and what stands before the contact. */
const KINDS: Record<string, readonly [word: string, prefix: string]> = {
  1: ['公众号', '公众号：'],
  2: ['客服号', '客服：'],
  3: ['客服号', '客服：'],
  4: ['二维码', 'Q'],
};
const OTHER = ['信息', 'Q'] as const;
const backdrop = (n: number) => `resource/jpg/superVip/supervip${n}.jpg`;

const SIZE = { width: 720, height: 460 };
const FuliPopSuperMemberSkin = skin(SIZE, {
  img_bg: image('', { ...SIZE, alpha: 0.6 }),
  photo: image('', { x: 24, y: 20, width: 672, height: 150 }),
  txt_need: label('需累计充值（灵符）', { x: 24, y: 190, color: 'quiet' }),
  bit_num: label('', { x: 176, y: 182, size: 26, bold: true, color: 'golden' }),
  txt_charge: label('', { x: 24, y: 226, width: 440, lineHeight: 26 }),
  bit_jv: label('', { x: 24, y: 228, width: 330, size: 20, color: 'heading' }),
  btn_copyJV: button('复 制', { x: 364, y: 222, width: 100 }),
  txt_reward: label('会员礼遇', { x: 24, y: 290, color: 'quiet' }),
  item_list: rewardList({ x: 24, y: 318 }),
  grp_ewm: group(
    { x: 500, y: 184 },
    {
      grp_ew: group({}, { img_ewm: image('', { width: 176, height: 176 }) }),
      txt_canshow: label('扫码添加', { y: 182, width: 176, align: 'center', size: 14 }),
      btn_tj: button('添 加', { x: 28, y: 214 }),
    },
  ),
  txt_gaoReTip: label('', { x: 24, y: 290, width: 440, lineHeight: 26 }),
  btn_getJV: button('联系客服', { x: 200, y: 404, width: 140, height: 40 }),
  btn_cz: button('前往充值', { x: 24, y: 404, width: 160, height: 40 }),
  btn_consult: button('立即咨询', { x: 200, y: 404, width: 140, height: 40 }),
});
const choiceIn = (answer: string): number => {
  try {
    const { status, data } = JSON.parse(answer) as { status?: number; data?: { id?: number } };
    const id = Number(data?.id);
    return status === 1 && CHOICES.includes(id) ? id : 11;
  } catch {
    return 11;
  }
};

export class FuliPopSuperMember extends skinned(UIBase, FuliPopSuperMemberSkin) {
  /** Backdrops before and after the codes are shown. */
  protected readonly backdrops: readonly [number, number] = [1, 2];
  private choice = 0;
  private contact = '';
  private link = '';

  protected contactOf({ picture = '', money = 0, number = '' }: SuperVipRow): readonly [picture: string, money: number, contact: string] {
    return [picture, money, number];
  }
  protected override myCreated(): void {
    super.myCreated();
    this.btn_cz.visible = uim.has(UIType.store) && Logic.mayBuy();
    this.btn_cz.on(TP, () => Logic.checkOpenRecharge(false));
    this.btn_copyJV.on(TP, () => void copyText(this.contact));
    this.btn_tj.on(TP, () => openLink(this.link));
    this.btn_getJV.on(TP, () => openLink(withQuery(settings.customerService, { uname: gameVars.username })));
  }
  protected override refr(): void {
    super.refr();
    this.bindSubject(gd.player, gd.recharge);
    if (Number(gameVars.channel) === CHOOSING) net.UserModel.ins().askSuperMember();
    else this.draw();
  }
  override update(id: Note, answer?: unknown): void {
    if (id === 'superMemberAnswer') this.choice = choiceIn(String(answer));
    if (id === 'vipLevel' || id === 'recharged' || id === 'superMemberAnswer') this.draw();
  }
  private draw(): void {
    const row = superVip();
    if (!row) return;
    const [picture, threshold, packed] = this.contactOf(row);
    const [kind = '', value = '', tip = '', ...link] = packed.split('#');
    const paid = PER_YUAN * gd.recharge.allChargeState;
    const reached = paid >= threshold;
    const [word, prefix] = KINDS[kind] ?? OTHER;
    const isCode = kind === QR || kind === QR_WITH_LINK;
    const chosen = this.choice ? `_${this.choice}` : '';
    this.contact = value;
    this.link = link.join('#');

    this.photo.source = ResUrl.url(`${picture}${chosen}`, PICTURE);
    this.bit_num.text = threshold;
    this.txt_charge.visible = !reached;
    this.txt_charge.markup = `您当前还需充值${Html.str(`${threshold - paid}灵符`, Logic.getCol(57))}，即可显示${word}`;
    this.bit_jv.text = `${prefix}${value}`;
    this.bit_jv.visible = reached && !isCode;
    this.btn_copyJV.visible = reached && kind === COPYABLE;
    this.btn_getJV.visible = false;
    this.item_list.items = BoxUtil.getItemOrBox(row.vipReward);
    this.item_list.visible = this.txt_reward.visible = !(reached && isCode);
    this.txt_gaoReTip.visible = reached && isCode && !!tip;
    this.txt_gaoReTip.markup = tip;
    this.grp_ewm.visible = isCode;
    this.grp_ew.visible = this.txt_canshow.visible = reached;
    this.btn_consult.visible = isCode && !reached;
    this.btn_consult.enabled = false;
    this.btn_tj.visible = reached && kind === QR_WITH_LINK;
    if (isCode) this.img_ewm.source = ResUrl.url(`${value}${kind === QR ? chosen : ''}`, CODE);
    this.img_bg.source = backdrop(this.backdrops[reached && isCode ? 1 : 0]);
  }
}
export class FuliPopNewSuperMember extends FuliPopSuperMember {
  protected override readonly backdrops = [3, 4] as const;
  protected override contactOf({ picture1 = '', money1 = 0, number1 = '' }: SuperVipRow) {
    return [picture1, money1, number1] as const;
  }
}
