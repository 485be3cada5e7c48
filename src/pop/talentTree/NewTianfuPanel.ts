// A tier of the talent tree. Nodes are planned first, and woken together.
import { opensSuit, showSuit, suitPanel } from '../../controls/suitPanel.ts';
import type { Note } from '../../data/notifications.ts';
import { assign } from '../../engine/assign.ts';
import { TP } from '../../engine/touch.ts';
import { alertDlgManager, cm, gd, ncm, net, tipsManager } from '../../globals.ts';
import { Image } from '../../kit/image.ts';
import { button, group, image, label, skin } from '../../kit/skin.ts';
import { skinned } from '../../kit/skinned.ts';
import type { Payload } from '../../net/module.ts';
import type { Newtianfu } from '../../net/modules/newtianfu.ts';
import { Capability } from '../../shell/Capability.ts';
import type { TianfuXinRow } from '../../tables/cards.ts';
import { ItemCol } from '../../tables/items.ts';
import { GlobalId } from '../../tables/names/global.ts';
import { QuestionId } from '../../tables/names/questions.ts';
import { TextId } from '../../tables/names/texts.ts';
import { showRules } from '../../ui/showRules.ts';
import { UIBase } from '../../ui/UIBase.ts';
import { byRole } from '../../utils/byRole.ts';
import { CommonUtils } from '../../utils/CommonUtils.ts';
import { Html } from '../../utils/Html.ts';
import { Logic } from '../../utils/Logic.ts';
import { careerPart, pairs, splitNum } from '../../utils/packed.ts';
import { NewTianfuItem } from './NewTianfuItem.ts';
import { OFFSETS, placeOf } from './places.ts';

const [TEXT_TIP, FROM_PAGE] = [5, 4];
const HERO = 2;
const NAME_SIZE = 14;

const NewTianfuPanelSkin = skin(
  { width: 848, height: 460 },
  {
    bg: image('cell', { width: 848, height: 460, grid: 8 }),
    bg1: image('', { x: 64, y: 16, width: 720, height: 360, alpha: 0.5 }),
    bg2: image('', { y: 60, width: 240, height: 240, alpha: 0.25 }),
    tree: group({ x: 64, y: 30, width: 720, height: 360 }, {}),
    txt_page: label('', { x: 324, y: 8, width: 200, align: 'center', size: 18, bold: true, color: 'heading' }),
    txt_tips: label('', { x: 16, y: 12, width: 150, lineHeight: 20, size: 13 }),
    txt_info: label('', { x: 16, y: 388, width: 300 }),
    txt_tianfu: label('', { x: 16, y: 420 }),
    btn_add: button('', { width: 28, height: 28, up: 'btn-add' }),
    txt_cost: label('', { x: 250, y: 388, width: 350, align: 'center' }),
    btn_save: button('保 存', { main: true, x: 320, y: 412, width: 100, height: 38 }),
    btn_unsave: button('取 消', { x: 430, y: 412, width: 100, height: 38 }),
    btn_reset: button('重 置', { x: 430, y: 412, width: 100, height: 38 }),
    btn_total: button('属性加成', { x: 620, y: 412, width: 116, height: 38 }),
    btn_desc: button('规 则', { x: 744, y: 412, width: 90, height: 38 }),
    btn_pageL: button('', { x: 12, y: 190, width: 40, height: 40, up: 'img_left', grid: 0 }),
    btn_pageR: button('', { x: 796, y: 190, width: 40, height: 40, up: 'img_right', grid: 0 }),
    grp_suit: suitPanel(224),
  },
);
const countOf = (text: string | number) => Html.str(text, 'good');

export class NewTianfuPanel extends skinned(UIBase, NewTianfuPanelSkin) {
  private curPage = 0;
  /** The planned nodes in the order of their taps. */
  private plan: TianfuXinRow[] = [];
  private readonly nodes: NewTianfuItem[] = [];
  private readonly lines: { ends: readonly [number, number]; line: Image }[] = [];

  private get tier(): number {
    return this.curPage + 1;
  }
  private get rows(): TianfuXinRow[] {
    return Object.values(cm.tianfuXin[this.tier] ?? {}).flatMap((row) => row ?? []);
  }
  private get isHero(): boolean {
    return this.heroType === HERO;
  }
  private get woken() {
    return gd.newTianfu.of(this.heroType)[this.tier] ?? {};
  }
  private get limit(): number {
    return this.rows[0]?.limit ?? 0;
  }
  private costOf(row: TianfuXinRow | undefined): readonly [id: number, count: number] {
    return pairs(this.isHero ? row?.cost1 : row?.cost)[0] ?? [0, 0];
  }
  private get planned(): number {
    return this.plan.reduce((sum, row) => sum + this.costOf(row)[1], 0);
  }
  private node(row: { group: number }): NewTianfuItem | undefined {
    return this.nodes.find((one) => one.visible && one.data.group === row.group);
  }

  protected override myCreated(): void {
    this.btn_save.on(TP, () => {
      for (const { id } of this.plan) net.NewtianfuModel.ins().wake(this.heroType, id);
      this.drop();
    });
    this.btn_unsave.on(TP, () => this.drop());
    this.btn_reset.on(TP, () =>
      alertDlgManager.showAlertById(
        QuestionId.resetTalentTree,
        (answer) => answer.startsWith('AGREE') && net.NewtianfuModel.ins().reset(this.heroType, this.tier),
      ),
    );
    this.btn_add.on(TP, () => CommonUtils.quickGetItem(this.costOf(this.rows[0])[0]));
    this.btn_desc.on(TP, () => showRules(TextId.talentTree));
    opensSuit(this, this.btn_total, () => this.showTotal());
    this.btn_pageL.on(TP, () => this.turn(-1));
    this.btn_pageR.on(TP, () => this.turn(1));
  }
  protected override refr(): void {
    this.bindSubject(gd.angler, gd.newTianfu, gd.bag);
    this.turn(0);
  }
  override update(id: Note, payload?: unknown): void {
    if (id === 'treeTalents' || (id === 'treeTalent' && (payload as Payload<typeof Newtianfu, 91002>).roleType === this.heroType)) {
      this.freshAllTianfu();
      if (this.grp_suit.visible) this.showTotal();
    }
    if (id === 'treeTalentTapped') this.tapped(payload as TianfuXinRow);
    if (id === 'treeTalentHeld') this.explain(...(payload as readonly [TianfuXinRow, number, number]));
    if (id === 'bag') {
      this.showOwned();
      this.markNext();
    }
  }
  override btnChangeHero(): void {
    this.grp_suit.visible = false;
    this.updateInfo();
  }
  private turn(by: number): void {
    if (!cm.tianfuXin[this.tier + by]) return;
    this.curPage += by;
    this.createItem();
    this.updateInfo();
  }

  /** Nodes and lines are used again for the next tier. */
  private createItem(): void {
    const { rows, tier } = this;
    for (const [i, row] of rows.entries()) {
      const node = this.nodes[i] ?? this.tree.addChild(new NewTianfuItem());
      this.nodes[i] = node;
      const { x, y, scale } = placeOf(tier, row.group);
      node.visible = true;
      node.data = row;
      node.position.set(x, y);
      node.scale.set(scale);
      // As large on small nodes as on large ones.
      node.txt_name.size = NAME_SIZE / (scale || 1);
    }
    for (const node of this.nodes.slice(rows.length)) node.visible = false;
    for (const { line } of this.lines.splice(0)) line.dispose();
    for (const row of rows) {
      for (const id of splitNum(row.condition, '|')) {
        const before = rows.find((one) => one.id === id);
        if (before)
          this.lines.push({ ends: [row.group, before.group], line: this.draw(placeOf(tier, before.group), placeOf(tier, row.group)) });
      }
    }
  }
  private draw(from: { x: number; y: number }, to: { x: number; y: number }): Image {
    const [dx, dy] = [to.x - from.x, to.y - from.y];
    const turned = { rotation: (Math.atan2(dy, dx) * 180) / Math.PI, width: Math.hypot(dx, dy), height: 4 };
    return this.tree.addChildAt(assign(new Image(), { source: 'jingline1', x: from.x, y: from.y, ...turned }), 0);
  }

  private updateInfo(): void {
    const picture = String(this.tier).padStart(2, '0');
    this.txt_page.text = `第${Logic.SectionToChinese(this.tier)}重`;
    this.txt_tips.visible = Capability.mobileUI;
    this.txt_tips.markup = `点击${countOf('预设')}天赋<br>长按${countOf('查看')}天赋`;
    this.bg1.source = `resource/jpg/tianfu/bg_tianfux_${picture}.png`;
    this.bg2.source = `resource/jpg/tianfu/bg_tianfuzy_${picture}.png`;
    this.bg2.x = 304 + (OFFSETS[this.curPage] ?? 0);
    this.btn_pageL.visible = this.curPage > 0;
    this.btn_pageR.visible = !!cm.tianfuXin[this.tier + 1];
    this.drop();
    this.showOwned();
  }
  private showOwned(): void {
    const [id] = this.costOf(this.rows[0]);
    this.txt_tianfu.markup = `${cm.item[id]?.[ItemCol.name]}:${countOf(gd.bag.getCount(id))}`;
    this.txt_tianfu.followedBy(this.btn_add);
  }
  /** The plan is forgotten: what stays lit is awake. */
  private drop(): void {
    this.plan = [];
    this.freshAllTianfu();
  }
  private showPlan(): void {
    const isPlanning = this.plan.length > 0;
    const [id] = this.costOf(this.rows[0]);
    this.btn_save.visible = this.btn_unsave.visible = this.txt_cost.visible = isPlanning;
    this.btn_reset.visible = !isPlanning;
    this.txt_cost.markup = `本次保存修改后将消耗${cm.item[id]?.[ItemCol.name]}：${countOf(this.planned)}`;
    this.txt_info.markup = `本重可激活天赋：${countOf(`${this.plan.length + Object.keys(this.woken).length}/${this.limit}`)}`;
    const reset = cm.global[GlobalId.talentTreeReset]?.value;
    this.addUseConsumption(reset ? { cost: `${reset}#1`, needShowAll: true } : null, 290, 420, !isPlanning);
  }
  private freshAllTianfu(): void {
    const lit = new Set([...Object.keys(this.woken).map(Number), ...this.plan.map(({ group }) => group)]);
    for (const node of this.nodes) node.isLit = lit.has(node.data.group);
    for (const { ends, line } of this.lines) line.source = ends.some((end) => lit.has(end)) ? 'jingline2' : 'jingline1';
    this.markNext();
    this.showPlan();
  }
  /** Those that could be planned now. */
  private markNext(): void {
    for (const node of this.nodes) this.updateHint(node, !node.isLit && !this.refusal(node.data));
  }

  private tapped(row: TianfuXinRow): void {
    const node = this.node(row);
    if (!node) return;
    if (!node.isLit) {
      const refusal = this.refusal(row);
      if (refusal) {
        ncm.err(refusal);
        return;
      }
      this.plan.push(row);
    } else if (this.plan.at(-1) === row) this.plan.pop();
    else return;
    this.freshAllTianfu();
  }
  private refusal(row: TianfuXinRow): string {
    if (Object.keys(this.woken).length + this.plan.length >= this.limit) return '本重可激活天赋已达上限';
    for (let tier = 1; tier < row.cls; tier++) {
      const count = Object.keys(gd.newTianfu.of(this.heroType)[tier] ?? {}).length;
      if (!count || count < (cm.tianfuXin[tier]?.[1]?.limit ?? 0)) return `第${Logic.SectionToChinese(tier)}重天赋未激活满`;
    }
    const before = splitNum(row.condition, '|');
    if (before.length && !this.rows.some((one) => before.includes(one.id) && this.node(one)?.isLit)) return '未激活前置天赋';
    const condition = this.isHero ? row.condition2 : row.condition1;
    if (!Logic.checkCondition(condition)) return Logic.getDiscontentCondition(condition);
    const [id, count] = this.costOf(row);
    return gd.bag.getCount(id) < count + this.planned ? '消耗材料不足' : '';
  }

  private showTotal(): void {
    this.drop();
    const woken = Object.values(gd.newTianfu.of(this.heroType)).flatMap((nodes) => Object.values(nodes));
    const { career } = byRole(this.heroType, gd.player, gd.hero);
    const sum = CommonUtils.getNewAttr(woken.map(({ cls, group }) => careerPart(cm.tianfuXin[cls]?.[group]?.attribute, career)));
    const text = sum ? CommonUtils.getAttr(sum, { isHero: this.isHero }) : '暂无属性';
    showSuit(this, `${this.isHero ? '英雄' : '主角'}天赋属性加成统计:`, text);
  }
  private explain(row: TianfuXinRow, x: number, y: number): void {
    const [id, count] = this.costOf(row);
    const isAwake = !!this.woken[row.group];
    const text = [
      Html.str(row.name, 'golden') + (isAwake ? Html.str('(已激活)', 'good') : Html.str('(未激活)', 'bad')),
      Html.str('激活属性：', 'sky'),
      CommonUtils.getAttr(row.attribute, { isHero: this.isHero }),
      Html.str('激活消耗：', 'sky'),
      Html.met(`${cm.item[id]?.[ItemCol.name]}:${count}`, gd.bag.getCount(id) >= count),
    ];
    tipsManager.showTips(TEXT_TIP, text.join('<br>'), FROM_PAGE, x, y);
  }
}
