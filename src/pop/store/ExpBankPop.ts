// The experience bank: what was stored comes back through scrolls, at the rate of each.
import { costIcon } from '../../controls/costIcon.ts';
import type { Note } from '../../data/notifications.ts';
import { assign } from '../../engine/assign.ts';
import { NameMovieClip } from '../../engine/movie.ts';
import { TP } from '../../engine/touch.ts';
import { cm, gd, ncm, net } from '../../globals.ts';
import { Label } from '../../kit/label.ts';
import { button, group, image, label, radio, radioGroup, skin } from '../../kit/skin.ts';
import { skinned } from '../../kit/skinned.ts';
import { GlobalId } from '../../tables/names/global.ts';
import { TextId } from '../../tables/names/texts.ts';
import { showRules } from '../../ui/showRules.ts';
import { UIBase } from '../../ui/UIBase.ts';
import { Html } from '../../utils/Html.ts';
import { type Pair, pairs } from '../../utils/packed.ts';

/** What one scroll takes out of the bank. */
const PORTION = 50_000_000;
/** The marks of the vessel. */
const LINES = 20;

const rate = (at: number) => radio('', 0, { x: at * 176, width: 160 });
const ExpBankSkin = skin(
  { width: 848, height: 460 },
  {
    img_vessel: image('', { x: 334, y: 2, width: 180, height: 180 }),
    effGro: group({ x: 309, y: -17 }, {}),
    txt_exp: label('', { y: 190, width: 848, align: 'center', size: 24, color: 'heading' }),
    txt_full: label('经验池超过上限后不再增加', { y: 226, width: 848, align: 'center', color: 'quiet' }),
    rates: radioGroup({ x: 168, y: 276 }, { btn_0: rate(0), btn_1: rate(1), btn_2: rate(2) }),
    grp_owned: group({ x: 168, y: 320 }, {}),
    btn_one: button('提取经验', { main: true, x: 264, y: 368, width: 144 }),
    btn_ten: button('提取10次', { x: 440, y: 368, width: 144 }),
    btn_desc: button('规则说明', { x: 728, y: 8, width: 104 }),
    txt_scroll: label('每个经验卷轴可以从经验池中提取5000万点经验', { y: 420, width: 848, align: 'center', color: 'quiet' }),
  },
);
export class ExpBankPop extends skinned(UIBase, ExpBankSkin) {
  /** Rate and scroll. */
  private scrolls: readonly Pair[] = [];

  protected override myCreated(): void {
    super.myCreated();
    this.scrolls = pairs(cm.global[GlobalId.experienceScrolls]?.value, '|');
    for (const [at, one] of [this.btn_0, this.btn_1, this.btn_2].entries()) {
      const [times] = this.scrolls[at] ?? [0];
      assign(one, { value: times, label: `${times}倍提取`, visible: times > 0 });
    }
    this.btn_one.on(TP, () => this.withdraw(1));
    this.btn_ten.on(TP, () => this.withdraw(10));
    this.btn_desc.on(TP, () => showRules(TextId.experienceBank));
    const glow = assign(new NameMovieClip(), { source: 'exp_eff', touchEnabled: false });
    glow.position.set(25, 25);
    this.effGro.addChild(glow).gotoAndPlay(10);
  }
  protected override refr(): void {
    super.refr();
    this.bindSubject(gd.player, gd.expMedal, gd.bag);
    this.showPool();
    this.showScrolls();
  }
  override update(id: Note): void {
    if (id === 'storedExperience') this.showPool();
    else if (id === 'bag') this.showScrolls();
  }
  private showPool(): void {
    const most = Number(cm.global[GlobalId.experienceCap]?.value ?? 0);
    this.img_vessel.source = `vessel/${Math.min(LINES, Math.ceil((gd.player.expPopAll.toNumber() / Math.max(1, most)) * LINES))}`;
    this.txt_exp.text = `${Html.numToWan(gd.player.expPopAll.toNumber())}/${Html.numToWan(most)}`;
  }
  private showScrolls(): void {
    for (const part of [...this.grp_owned.children]) (part as Label).dispose();
    for (const [at, [, scroll]] of this.scrolls.entries()) {
      const icon = this.grp_owned.addChild(costIcon(scroll));
      icon.x = at * 176 + 40;
      const count = this.grp_owned.addChild(assign(new Label(), { text: `拥有${gd.bag.getCount(scroll)}` }));
      count.x = icon.x + 26;
    }
  }
  private withdraw(times: 1 | 10): void {
    const chosen = this.scrolls.find(([each]) => each === this.rates.selectedValue);
    if (!chosen) ncm.err('请选择提取倍数');
    else if (gd.bag.getCount(chosen[1]) < times) ncm.err('经验卷轴不足');
    else if (gd.player.expPopAll.toNumber() < PORTION) ncm.err('存储经验不足');
    else net.RoleModel.ins().drawExperience(times, chosen[0]);
  }
}
