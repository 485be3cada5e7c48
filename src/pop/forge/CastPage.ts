// Slots of the equipment that rise level by level, whatever is worn there: the awakening and divine casting are alike but for their rows.
import { WORN } from '../../controls/pieces/PiecePage.ts';
import { ownPiece } from '../../controls/worn.ts';
import type { Note } from '../../data/notifications.ts';
import { TP } from '../../engine/touch.ts';
import { gd } from '../../globals.ts';
import { skinned } from '../../kit/skinned.ts';
import type { TextId } from '../../tables/names/texts.ts';
import type { Table } from '../../tables/tables.ts';
import { showRules } from '../../ui/showRules.ts';
import { UIBase } from '../../ui/UIBase.ts';
import { byRole } from '../../utils/byRole.ts';
import { CommonUtils } from '../../utils/CommonUtils.ts';
import { Html } from '../../utils/Html.ts';
import { Logic } from '../../utils/Logic.ts';
import { CastPageSkin } from './CastPage.skin.ts';
import type { CastSkill, CastSlot } from './CastRow.ts';

type Row = { level: number; attribute: string; cost: string; condition?: string; condition1?: string };

/** What a level brings beside attributes. */
export const SPECIAL = 0xd952d2;

export abstract class CastPage<R extends Row> extends skinned(UIBase, CastPageSkin) {
  protected abstract readonly table: Table<Table<R>>;
  /** Tells that a level has changed. */
  protected abstract readonly changed: Note;
  protected abstract readonly rulesText: TextId;
  protected abstract readonly full: string;
  protected abstract readonly act: string;
  protected abstract levels(): { [type: number]: { level: number } | undefined };
  protected abstract canRise(type: number): boolean;
  protected abstract raise(type: number): void;
  protected abstract skillsOf(rows: readonly R[], level: number): CastSkill[];
  protected abstract conditionText(next: R): string;
  protected abstract playRise(): void;
  protected prefixOf(_row: R | undefined): string {
    return '';
  }
  /** Attributes, and what else a row gives. */
  protected attributesOf(row: R, isCur: boolean): string {
    return CommonUtils.getAttr(row.attribute, { isCur, isHero: this.heroType === 2 });
  }
  /** Whether a slot shows at all. */
  protected offers(_next: R | undefined): boolean {
    return true;
  }
  protected order(types: number[]): number[] {
    return types;
  }

  private selectSubtype = -1;
  private oldLevel = 0;

  protected override myCreated(): void {
    super.myCreated();
    this.btn_up.label = this.act;
    this.equip_list.choice.on((slot) => {
      this.selectSubtype = (slot as CastSlot).type;
      this.showInfo();
    });
    this.btn_up.on(TP, () => {
      if (this.selectSubtype >= 0) this.raise(this.selectSubtype);
    });
    this.img_desc.on(TP, () => showRules(this.rulesText));
  }
  protected override refr(): void {
    super.refr();
    this.bindSubject(gd.forge, gd.bag, gd.player, gd.hero);
    this.btnChangeHero();
  }
  override btnChangeHero(): void {
    this.selectSubtype = -1;
    this.showData();
    this.checkSelIndex();
    this.showInfo();
  }
  private levelOf(type: number): number {
    return this.levels()[type]?.level ?? 0;
  }
  private get slots(): CastSlot[] {
    const worn = this.order(Object.keys(this.table).map(Number)).filter((type) => gd.forge.isWear(type, this.heroType));
    const offered = worn.filter((type) => this.offers(this.table[type]?.[this.levelOf(type) + 1]));
    return offered.map((type) => {
      const level = this.levelOf(type);
      const piece = Logic.isZhanZhuang(type)
        ? ownPiece(type, this.heroType)
        : gd.forge.cloneEquip(gd.forge.castPiece(type, this.heroType) ?? {});
      return Object.assign(piece, { type, level, named: this.prefixOf(this.table[type]?.[level]), rises: this.canRise(type) });
    });
  }
  private showData(): void {
    const { slots } = this;
    this.equip_list.items = slots;
    this.equip_list.selectedIndex = slots.findIndex(({ type }) => type === this.selectSubtype);
    this.txt_warning.visible = !slots.length;
  }
  /** The first one that can rise now, else the first one. */
  private checkSelIndex(): void {
    const slots = this.equip_list.items.source as readonly CastSlot[];
    const at = Math.max(
      0,
      slots.findIndex(({ rises }) => rises),
    );
    this.selectSubtype = slots[at]?.type ?? -1;
    this.equip_list.selectedIndex = slots.length ? at : -1;
    CommonUtils.showInViewport(this.scro, 72, at);
  }

  private showInfo(): void {
    const type = this.selectSubtype;
    const level = this.levelOf(type);
    const rows = this.table[type];
    const [now, next] = [rows?.[level], rows?.[level + 1]];
    const isChosen = type >= 0;
    this.oldLevel = level;
    for (const part of [this.txt_now, this.txt_next, this.btn_up, this.txt_con]) part.visible = isChosen;
    this.img_arrow.visible = !!next;
    this.txt_name.text = isChosen ? `${Logic.getPosName(type)}　${level}级` : '';
    this.txt_attr0.markup = now ? this.attributesOf(now, true) : isChosen ? Html.str('暂无属性', Logic.getCol(244)) : '';
    this.txt_attr1.markup = next ? this.attributesOf(next, false) : isChosen ? '已满级' : '';
    this.skill_list.items = this.skillsOf(Object.values(rows ?? {}).filter((row) => row !== undefined) as R[], level);
    this.showCost();
  }
  private showCost(): void {
    const type = this.selectSubtype;
    const next = this.table[type]?.[this.levelOf(type) + 1];
    this.addUseConsumption(next && { cost: next.cost, addbol: true }, 500, 352);
    this.txt_con.markup = next ? this.conditionText(next) : Html.str(this.full, Logic.getCol(49));
    this.btn_up.enabled = !!next;
    this.updateHint(this.btn_up, type >= 0 && this.canRise(type));
  }
  /** The condition that a row asks of the role. */
  protected conditionOf(row: R): string | undefined {
    return byRole(this.heroType, row.condition, row.condition1);
  }
  protected conditionColor(row: R): number {
    return Logic.getCol(Logic.checkCondition(this.conditionOf(row)) ? 50 : 49);
  }

  override update(id: Note): void {
    if (WORN.has(id)) {
      this.showData();
      if (this.equip_list.selectedIndex < 0) this.checkSelIndex();
      this.showInfo();
    } else if (id === 'bag') {
      this.showData();
      this.showCost();
    } else if (id === this.changed) {
      const rose = this.levelOf(this.selectSubtype) !== this.oldLevel;
      this.showData();
      this.showInfo();
      if (rose) this.playRise();
    }
  }
}
