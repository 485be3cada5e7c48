// What pages for single pieces have in common: worn pieces or those of the bag, one of them chosen.
import { ForgeData } from '../../data/ForgeData.ts';
import type { Note } from '../../data/notifications.ts';
import { assign } from '../../engine/assign.ts';
import type { Box } from '../../engine/box.ts';
import { audioManager, gd } from '../../globals.ts';
import type { Button } from '../../kit/button.ts';
import type { Label } from '../../kit/label.ts';
import type { List } from '../../kit/list.ts';
import type { RadioButton, RadioGroup } from '../../kit/toggle.ts';
import type { TextId } from '../../tables/names/texts.ts';
import { loopEffect } from '../../ui/loopEffect.ts';
import { showRules } from '../../ui/showRules.ts';
import { tellFailure } from '../../ui/tellFailure.ts';
import { UIBase } from '../../ui/UIBase.ts';
import { byRole } from '../../utils/byRole.ts';
import { CommonUtils } from '../../utils/CommonUtils.ts';
import type { BagEquipRender } from '../BagEquipRender.ts';
import { itemName } from '../itemName.ts';
import { ownPiece } from '../worn.ts';
import type { Piece, PieceRow } from './PieceRow.ts';

const WORKED = 2000;
/** Pieces that either role wears have changed: beside these windows the bag may be open. */
export const WORN: ReadonlySet<Note> = new Set<Note>(['worn', 'heroWorn']);

/** The list, and which of its pieces is chosen. */
export abstract class PieceListPage extends UIBase {
  declare readonly grp_radio: RadioGroup;
  declare readonly btn_radio0: RadioButton;
  declare readonly lists: List<Piece>;
  declare readonly grp_eff: Box;
  /** Worn pieces or those of the bag. */
  radioSelect: number = ForgeData.PAGE_EQUIPPED;
  /** Otherwise nothing is chosen before the player taps it. */
  protected readonly choosesFirst: boolean = true;

  protected abstract fits(piece: Piece): boolean;
  /** Draws the chosen piece. */
  protected abstract updaAttr(): void;

  protected override myCreated(): void {
    super.myCreated();
    loopEffect(this.grp_eff, 'forge_formation', true);
    this.grp_radio.change.on((page) => this.onSelected(page));
    // Where nothing is chosen first, a tap takes a piece.
    this.lists[this.choosesFirst ? 'choice' : 'itemTap'].on(() => this.choose());
  }
  protected override refr(): void {
    super.refr();
    this.bindSubject(gd.angler, gd.bag, gd.player, gd.hero, gd.forge);
    this.onSelected(this.firstPage());
  }
  /** Worn pieces, unless only the bag has something for this page. */
  protected firstPage(): number {
    const { PAGE_EQUIPPED, PAGE_INVENTORY } = ForgeData;
    return !this.piecesOf(PAGE_EQUIPPED).length && this.piecesOf(PAGE_INVENTORY).length ? PAGE_INVENTORY : PAGE_EQUIPPED;
  }
  protected piecesOf(page: number): Piece[] {
    if (page === ForgeData.PAGE_INVENTORY) return gd.bag.equipList.filter((one) => this.fits(one)).map((one) => gd.forge.cloneEquip(one));
    const worn = Object.values(byRole(this.heroType, gd.player, gd.hero).equipInfo).filter((one) => one.itemId && this.fits(one));
    return worn.map(({ index = 0 }) => ownPiece(index, this.heroType));
  }
  /** Those of the bag, too, are seen as the one for whom the page is open would have them. */
  private listed(page: number): Piece[] {
    return this.piecesOf(page).map((piece) => assign(piece, { heroType: this.heroType }));
  }

  onSelected(page: number): void {
    this.radioSelect = this.grp_radio.selectedValue = page;
    this.lists.items = this.listed(page);
    this.lists.selectedIndex = this.choosesFirst && this.lists.items.length ? 0 : -1;
    if (this.choosesFirst) this.choose();
    else this.updaAttr();
  }
  /** Another piece was chosen. */
  protected choose(): void {
    this.updaAttr();
  }
  get chosen(): Piece | undefined {
    return this.lists.selectedItem;
  }
  /** The same list with what is known of its pieces now. */
  protected updateInfo(): void {
    const pieces = this.listed(this.radioSelect);
    // What was put off is found in the bag.
    if (
      !pieces.length &&
      this.piecesOf(ForgeData.PAGE_INVENTORY).some(({ lid }) => lid && this.lists.items.source.some((one) => one.lid?.equals(lid)))
    ) {
      this.onSelected(this.firstPage());
      return;
    }
    this.lists.items = pieces;
    if (!this.chosen && this.choosesFirst && pieces.length) this.lists.selectedIndex = 0;
    this.updaAttr();
  }
  override update(id: Note, _payload?: unknown): void {
    if (WORN.has(id)) this.updateInfo();
  }
  protected updateRows(): void {
    for (const index of this.lists.items.source.keys()) (this.lists.row(index) as PieceRow | undefined)?.showHint();
  }

  protected showRules(text: TextId): void {
    showRules(text);
  }
  /** What the page does, in the words of its button. */
  protected abstract get tried(): string;
  /** Tells how it ended, for eye and ear. */
  protected playResult(worked: boolean, effects: readonly [worked: string, failed: string], y = 78): void {
    if (worked) audioManager.playSound(WORKED);
    else tellFailure(`${this.tried.replace(' ', '')}失败`);
    CommonUtils.showonceEffect(effects[worked ? 0 : 1], this, 166, y);
  }
}

/** One piece in the middle, between what it has and what it gets. */
export abstract class PiecePage extends PieceListPage {
  declare readonly item: BagEquipRender;
  declare readonly txt_name: Label;
  declare readonly txt_attr0: Label;
  declare readonly txt_attr1: Label;
  declare readonly txt_no0: Label;
  declare readonly txt_no: Label;
  declare readonly img_arrow: Box;
  declare readonly upBtn: Button;

  protected get tried(): string {
    return this.upBtn.label;
  }
  /** The piece between what it gives now and what it will give; without either there is a note. */
  protected compare(now: string | undefined, next: string | undefined): void {
    const { chosen } = this;
    const isHero = this.heroType === 2;
    assign(this.txt_name, chosen ? itemName(chosen.itemId) : { text: '请选择装备', color: 'quiet' });
    this.item.data = chosen ?? { isNull: true };
    this.txt_attr0.markup = CommonUtils.getAttr(now, { isHero });
    this.txt_attr1.markup = CommonUtils.getAttr(next, { isHero, isCur: false });
    this.txt_no0.visible = !!chosen && !now;
    this.txt_no.visible = !!chosen && !next;
    this.img_arrow.visible = !!next;
  }
}
