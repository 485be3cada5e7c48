// A group of thunder-god equipment on a ring that turns: the part in front is woken, replaced or raised.
import { CostComponent } from '../../controls/CostComponent.ts';
import { opensSuit, showSuit } from '../../controls/suitPanel.ts';
import type { Note } from '../../data/notifications.ts';
import { thunderParts } from '../../data/ThorEquipData.ts';
import { TP } from '../../engine/touch.ts';
import { clock, cm, gd, net, tipsManager, uim } from '../../globals.ts';
import { skinned } from '../../kit/skinned.ts';
import { Long } from '../../net/Long.ts';
import { Capability } from '../../shell/Capability.ts';
import type { ThunderPartRow } from '../../tables/arrays.ts';
import { TextId } from '../../tables/names/texts.ts';
import { loopEffect } from '../../ui/loopEffect.ts';
import { UIEffect } from '../../ui/marks.ts';
import { showRules } from '../../ui/showRules.ts';
import { UIBase } from '../../ui/UIBase.ts';
import { UIData } from '../../ui/UIData.ts';
import { UIType } from '../../ui/uiTypes.ts';
import { CommonUtils } from '../../utils/CommonUtils.ts';
import { Html } from '../../utils/Html.ts';
import { Logic } from '../../utils/Logic.ts';
import { pairs } from '../../utils/packed.ts';
import { groupName, ofCareer } from './groups.ts';
import type { ThunderGroup } from './ThorAttrTip.ts';
import { itemPos, ThorEquipSkin } from './ThorEquip.skin.ts';

const allEquipNum = 10;
const TURNS = 160;
const ATTRIBUTES = 29;
const [BY_PIECE, BY_MATERIAL] = [1, 2];
const around = (at: number) => (at + allEquipNum) % allEquipNum;

export class ThorEquip extends skinned(UIBase, ThorEquipSkin) {
  /** The one in front, counted from 1 in the order of the ring. */
  private nowPart = 1;
  private isTween = false;
  /** The piece that the next step takes; the zero id when it wakes a part without one. */
  private _upgradeCostLid: Long | null = null;
  private cost!: CostComponent;

  protected override myCreated(): void {
    this.cost = new CostComponent(this.grp_cost);
    this.btn_sj.on(TP, () => this.act());
    this.img_left.on(TP, () => this.turn(-1));
    this.img_right.on(TP, () => this.turn(1));
    this.cells.itemTap.on((_cell, place) => this.turnTo(place));
    this.img_desc.on(TP, () => showRules(TextId.thunderGod));
    this.btn_ls.on(TP, () => uim.showOrHide(UIType.thunderAmplifying, new UIData({ group: this.group, herotype: this.heroType })));
    this.txt_dissolve.textFlow = Html.getHTML('碎片分解', 'good', true);
    this.txt_dissolve.on(TP, () => uim.show(UIType.thunderDissolving));
    this.img_attr.on(TP, (event) => {
      if (Capability.mobileUI) event.stopPropagation();
      const { x, y } = this.img_attr.getGlobalPosition();
      const group: ThunderGroup = { group: this.group, type: this.heroType };
      tipsManager.showTips(ATTRIBUTES, group, 4, ...(Capability.mobileUI ? [] : ([x - 145, y] as const)));
    });
    opensSuit(this, this.img_suit, () => this.tellSuits());
  }
  private get group(): number {
    return Number(this.opd.data) || 1;
  }
  private get part(): number {
    return thunderParts()[this.nowPart - 1] ?? 0;
  }
  private levelOf(part: number): number {
    return gd.thor.getThorLevel(this.heroType, this.group, part);
  }

  protected override refr(): void {
    this.bindSubject(gd.thor, gd.bag);
    loopEffect(this.group_eff, 'thorEquip/thorTable', true, -12, 70);
    loopEffect(this.group_eff, `tianshenEff${this.group}`, true, 0, 0, 0.6);
    const ready = thunderParts().filter((part) => gd.thor.getUpgradeHint(this.heroType, this.group, part));
    const [lowest = 1] = ready.sort((a, b) => this.levelOf(a) - this.levelOf(b) || a - b);
    this.nowPart = Math.max(1, thunderParts().indexOf(lowest) + 1);
    this.isTween = false;
    this.setInfo();
  }
  /** The part in front stays there. */
  protected override conditionsChanged(): void {
    this.setInfo();
  }
  override btnChangeHero(): void {
    this.grp_suit.visible = false;
    this.refr();
  }
  override update(id: Note): void {
    if (id === 'thunderPartActive') CommonUtils.burst('jihuo_eff', this, 270, 170);
    if (id === 'thunderPart') CommonUtils.burst('upgradeSuccess', this, 270, 170);
    if (new Set<Note>(['bag', 'thunderPart', 'thunderPartActive', 'thunderDrawn', 'thunderAmplified']).has(id)) this.setInfo();
  }

  /** The ring begins in front; after a turn each part comes from the place beside its own. */
  private placeCells(step = 0): void {
    const { group, heroType } = this;
    const parts = thunderParts();
    this.cells.items = itemPos.map((_, place) => {
      const part = parts[around(this.nowPart - 1 + place)] ?? 0;
      const info = gd.thor.getThorEquipByPart(heroType, group, part);
      return { heroType, group, part, info, bshow: gd.thor.checkCanUpByPart(heroType, group, part) };
    });
    this.cells.selectedIndex = 0;
    for (const [place, [x, y]] of itemPos.entries()) {
      const cell = this.cells.row(place);
      if (!cell) continue;
      clock.stopTweens(cell);
      cell.position.set(...(itemPos[around(place + step)] ?? [x, y]));
      if (step) clock.tween(cell).to({ x, y }, TURNS);
    }
  }
  private turn(step: number, more = 0): void {
    if (this.isTween) return;
    this.isTween = true;
    this.nowPart = around(this.nowPart - 1 + step) + 1;
    this.placeCells(step);
    this.after(TURNS, () => {
      this.isTween = false;
      if (more) this.turn(step, more - 1);
      else this.setInfo();
    });
  }
  /** The shorter way round. */
  private turnTo(ahead: number): void {
    const back = allEquipNum - ahead;
    if (ahead) this.turn(ahead <= back ? 1 : -1, Math.min(ahead, back) - 1);
  }

  private setInfo(): void {
    const { group, heroType, part } = this;
    const own = gd.thor.getThorEquip(heroType, group);
    if (!own) return;
    if (!this.isTween) this.placeCells();
    this.txt_power.text = `${groupName(group)}战力 ${own.fightPower + (gd.thor.getThorPuInfo(heroType, group)?.fightPower ?? 0)}`;
    this.txt_part.text = gd.thor.getPosName(part);
    this.btn_ls.visible = Logic.checkCondition(cm.leishenzengfu[group]?.[1]?.condition) && !!cm.leishenzengfu[group];
    this.updateHint(this.btn_ls, this.btn_ls.visible && gd.thor.checkThorPuUp(heroType, group));
    this.updateHint(this.txt_dissolve, gd.thor.haveDissolveHint(heroType, group), 4);
    this.showFront();
    if (this.grp_suit.visible) this.tellSuits();
  }
  private showFront(): void {
    const { group, heroType, part } = this;
    const level = this.levelOf(part);
    const better = gd.thor.getBetterPart(group, part, level);
    const row = gd.thor.getCfgByPartLevel(group, part, level);
    const next = gd.thor.getCfgByPartLevel(group, part, better?.[1] ?? level + 1);
    this.img_zero.visible = !row;
    this.txt_attr.markup = this.told(row);
    this.txt_max.visible = !next;
    this.txt_next.markup = this.told(next);

    const cost = gd.thor.nextCost(group, part, level);
    this._upgradeCostLid = next ? (better?.[0].lid ?? (level ? null : this.wakingItem(part))) : null;
    this.btn_sj.enabled = !!next;
    this.btn_sj.label = !next ? '已满级' : !level ? '激活' : better ? '替换' : '升阶';
    this.grp_cost.visible = !!next;
    const held = this.cost.setCost(next && cost);
    const ready = next && held && gd.thor.checkCanUpByPart(heroType, group, part);
    this.updateUIEff(this.btn_sj, ready ? UIEffect.BUTTON_EFF_RED : null);
  }
  private told(row: ThunderPartRow | undefined): string {
    if (!row) return '';
    const color = Logic.getCol(69);
    const look = { nameColor: color, valueColor: color, isHero: this.heroType === 2 };
    const attributes = CommonUtils.getAttr(ofCareer(row.attribute, this.heroType), look);
    return row.baseaddtext ? `${attributes}\n${row.baseaddtext}` : attributes;
  }
  /** Without a piece, whatever of the first level's price the bag holds. */
  private wakingItem(part: number): Long {
    const [first] = pairs(gd.thor.getCfgByPartLevel(this.group, part, 1)?.cost);
    return gd.bag.itemList.find(({ itemId }) => itemId === first?.[0])?.lid ?? Long.Zero;
  }
  private act(): void {
    if (this.isTween || this.cost.empty || !this.cost.satisfied(true)) return;
    const lid = this._upgradeCostLid;
    net.LeishenequipModel.ins().raisePart(this.heroType, this.part, this.group, lid ? BY_PIECE : BY_MATERIAL, lid ?? Long.Zero);
  }

  private tellSuits(): void {
    showSuit(this, `${groupName(this.group)}套装`, this.suits());
  }
  private suits(): string {
    const levels = thunderParts().map((part) => this.levelOf(part));
    const names = thunderParts().map((part, at) => {
      const name = Html.str(gd.thor.getPosName(part), levels[at] ? 'good' : 'quiet');
      return (at === 5 ? '\n' : '') + name;
    });
    const tiers = Object.keys(cm.leishensuit[this.group] ?? {}).map(Number);
    return [names.join('　'), ...tiers.map((tier) => this.suit(tier, levels))].join('\n');
  }
  /** The highest step that enough parts have reached, or how far the first one is. */
  private suit(tier: number, levels: readonly number[]): string {
    const steps = cm.leishensuit[this.group]?.[tier] ?? {};
    const countAt = (step: number) => levels.filter((level) => level >= step).length;
    const all = Object.keys(steps).map(Number);
    const shown = all.findLast((step) => countAt(step) >= tier);
    const count = countAt(shown ?? all[0] ?? 1);
    const title = [
      Html.met(`(${count}/${tier})`, count >= tier),
      Html.str(`件${groupName(this.group)}装备达到${shown ?? 1}级`, 'golden'),
    ].join('');
    const row = steps[shown ?? 1];
    const look = { nameColor: 'quiet', valueColor: 'good', isHero: this.heroType === 2 } as const;
    const attributes = row && CommonUtils.getAttr(ofCareer(row.attribute, this.heroType), look);
    return [title, attributes, row?.buffdesc].filter(Boolean).join('\n');
  }
}
