// Inheritance: what a piece has gained goes over to another for the same slot, from what is worn to the bag or back.
import { FramedCell, itemCell } from '../../controls/cells.ts';
import { pieceSkin } from '../../controls/pieces/PiecePage.skin.ts';
import { PiecePage } from '../../controls/pieces/PiecePage.ts';
import { type Piece, PieceRow } from '../../controls/pieces/PieceRow.ts';
import { From } from '../../controls/worn.ts';
import { gainsOf } from '../../data/items/improved.ts';
import type { Note } from '../../data/notifications.ts';
import { assign } from '../../engine/assign.ts';
import { TP } from '../../engine/touch.ts';
import { cm, gd, mStage, ncm, net, tipsManager } from '../../globals.ts';
import { group, image, label, list, scroller } from '../../kit/skin.ts';
import { skinned } from '../../kit/skinned.ts';
import { ItemCol, STAR_ARM } from '../../tables/items.ts';
import { askOnce } from '../../ui/askOnce.ts';
import { byRole } from '../../utils/byRole.ts';
import { Html } from '../../utils/Html.ts';
import { Logic } from '../../utils/Logic.ts';
import { heritage } from '../../utils/rules/improved.ts';
import { canWear } from '../../utils/rules/judging.ts';

class InheritRender extends PieceRow {
  protected override note(): string {
    return [...gainsOf(this.data, 1), ...gainsOf(this.data, 2)].join(' ');
  }
}
const InheritPopSkin = pieceSkin(InheritRender, '传 承', {
  item: itemCell({ x: 116, y: 62 }),
  img_arrow: image('img_arrow', { x: 272, y: 78, width: 28, height: 28 }),
  item1: itemCell({ x: 396, y: 62 }),
  img_tx: group({ x: 116, y: 62, width: 60, height: 60, touchEnabled: true }, {}),
  txt_choose: label('选择接收的装备', { x: 24, y: 268, size: 15, color: 'caption' }),
  receiverScro: scroller(
    { x: 24, y: 296, width: 524, height: 68, horizontal: true, vertical: false },
    { receivers: list(FramedCell, { columns: Number.POSITIVE_INFINITY, gap: 6, empty: '背包中没有同部位的装备' }) },
  ),
});

export class InheritPop extends skinned(PiecePage, InheritPopSkin) {
  protected override myCreated(): void {
    super.myCreated();
    this.btn_radio0.label = '强化传承';
    this.btn_radio1.label = '附加传承';
    this.btn_question.visible = this.grp_eff.visible = this.txt_no0.visible = this.txt_no.visible = false;
    this.txt_now.text = '传承内容';
    this.txt_next.text = '传承后';
    this.receivers.choice.on(() => this.showReceiver());
    this.upBtn.on(TP, () => this.inherit());
    this.img_tx.on(TP, (event) => {
      event.stopPropagation();
      this.look();
    });
  }
  protected override firstPage(): number {
    return 1;
  }
  override btnChangeHero(): void {
    this.onSelected(1);
  }
  /** Pieces that were taken off wait here, before the worn ones, until what is worn now has their gains. */
  protected override piecesOf(kind: number): Piece[] {
    const gains = (piece: Piece) => gainsOf(piece, kind).length > 0;
    const takenOff = gd.bag.equipList.filter((one) => gains(one) && this.heirsOf(one).length);
    const waiting = takenOff.map((one) => assign(gd.forge.cloneEquip(one), { param: '背包' }));
    return [...waiting, ...super.piecesOf(1).filter(gains)];
  }
  /** For a worn piece those of the bag, for one of the bag what is worn. */
  private heirsOf(piece: Piece): Piece[] {
    const slot = cm.item[piece.itemId ?? 0]?.[ItemCol.slot];
    return (piece.index ? gd.bag.equipList : super.piecesOf(1)).filter(({ itemId }) => {
      const row = cm.item[itemId ?? 0];
      return row && row[ItemCol.slot] === slot && row[ItemCol.subKind] !== STAR_ARM && canWear(row, this.heroType);
    });
  }
  protected override fits({ index = 0 }: Piece): boolean {
    return index >= 1 && index <= 10;
  }
  protected override updaAttr(): void {
    const { chosen, radioSelect: kind } = this;
    this.compare(undefined, undefined);
    this.txt_no0.visible = this.txt_no.visible = false;
    this.img_arrow.visible = true;
    this.img_tx.visible = !!chosen?.index;
    this.txt_attr0.text = gainsOf(chosen, kind).join('\n');
    const fits = chosen ? this.heirsOf(chosen) : [];
    this.receivers.items = fits.map((piece) => assign(gd.forge.cloneEquip(piece), { from: 10 }));
    if (fits.length && !this.receivers.selectedItem) this.receivers.selectedIndex = 0;
    this.showReceiver();
  }
  private showReceiver(): void {
    const { selectedItem: piece } = this.receivers;
    this.item1.data = piece ?? { isNull: true };
    const lost = gainsOf(piece ?? undefined, this.radioSelect);
    this.txt_attr1.markup = piece
      ? [
          Html.str(piece.config?.[ItemCol.name] ?? '', 'heading'),
          this.txt_attr0.text,
          lost.length ? Html.str('原有提升将被替换', 'bad') : '',
        ]
          .filter(Boolean)
          .join('<br>')
      : '';
    this.upBtn.enabled = !!this.chosen && !!piece;
  }
  private look(): void {
    const piece = byRole(this.heroType, gd.player, gd.hero).equipInfo[this.chosen?.index ?? 0];
    if (!piece) return;
    const { x, y } = mStage.pointer;
    tipsManager.closeTip();
    tipsManager.showTips(0, Logic.getEquipCopy(piece, x, y), byRole(this.heroType, From.inheritance, From.hero));
  }
  private inherit(): void {
    const { chosen: old, radioSelect: kind, heroType } = this;
    const heir = this.receivers.selectedItem;
    if (!old?.lid || !heir?.lid) {
      ncm.err('请选择接收的装备');
      return;
    }
    const [from, to] = [old.lid, heir.lid];
    const run = () => net.EquipModel.ins().inherit(from, to, 1, 0, undefined, kind, heroType);
    // What is worn grows weaker only with a yes.
    const loses = old.index ? old : Logic.piecePower({ ...heir, ...heritage(old, kind) }) < Logic.piecePower(heir) && heir;
    if (loses) askOnce('传承后，身上的{0}会变弱，是否继续？', run, loses.config?.[ItemCol.name] ?? '');
    else run();
  }
  override update(id: Note): void {
    super.update(id);
    if (id === 'pieceInherited') this.playResult(true, ['qStarSuccessEff', '']);
    if (id === 'pieceInherited' || id === 'bag') this.updateInfo();
  }
}
