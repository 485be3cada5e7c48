// Single pieces that are bought back: the first in the world to find one is told so, and everybody reads it in the log.
import { BagEquipRender42, itemCell } from '../../controls/cells.ts';
import { itemName } from '../../controls/itemName.ts';
import type { Note } from '../../data/notifications.ts';
import { assign } from '../../engine/assign.ts';
import { TP } from '../../engine/touch.ts';
import { cm, gd } from '../../globals.ts';
import { enlarge } from '../../homeui/letters.ts';
import { closeNews, NEWS, NewsBase } from '../../homeui/NewsCard.ts';
import { Renderer } from '../../kit/renderer.ts';
import { button, checkBox, image, label, list, partOf, scroller, skin } from '../../kit/skin.ts';
import { skinned } from '../../kit/skinned.ts';
import type { Payload } from '../../net/module.ts';
import type { Activity } from '../../net/modules/activity.ts';
import { Logic } from '../../utils/Logic.ts';
import { pairs } from '../../utils/packed.ts';
import { ActivityPage } from '../activity/ActivityPage.ts';
import { activitySkin, below } from '../activity/activitySkin.ts';

type First = Payload<typeof Activity, 4024>;
const SINGLE = 419;
const pieceOf = ({ recycleCfgId }: First): number => {
  const goal = cm.activitygoals[SINGLE]?.find(({ id }) => id === recycleCfgId);
  return pairs(goal?.cost)[0]?.[0] ?? 0;
};

const FirstPieceSkin = skin(NEWS, {
  bg: image('card', { ...NEWS, grid: 16, touchEnabled: true }),
  cell: partOf(BagEquipRender42)({ x: 12, y: 10 }),
  txt_piece: label('', { x: 62, y: 7, width: 158, size: 14 }),
  txt_finder: label('', { x: 62, y: 25, width: 158, size: 13 }),
  txt_left: label('', { x: 62, y: 41, width: 158, size: 13, color: 'quiet' }),
  checkbox: checkBox('不再提示', { x: 12, y: 60, size: 13 }),
  btn_go: button('前往回收', { x: 160, y: 60, width: 88, height: 24, size: 14 }),
  btn_close: closeNews(),
});
export class FirstPiecePop extends skinned(NewsBase, FirstPieceSkin) {
  protected override myCreated(): void {
    super.myCreated();
    this.checkbox.change.on((silent) => {
      gd.bag.equipFirstGetTips = !silent;
      gd.activity.sendNotif('firstPiecesClaimable');
    });
    this.btn_go.on(TP, () => {
      this.closeUI();
      Logic.checkLinkOpen(`536#1#${SINGLE}`);
    });
  }
  protected override refr(): void {
    super.refr();
    const first = this.opd.data as First;
    const itemId = pieceOf(first);
    this.cell.data = { itemId, count: 1 };
    assign(this.txt_piece, itemName(itemId));
    this.txt_finder.text = `${first.playerName} 全服第一个获得`;
    this.txt_left.text = `全服剩余回收：${first.leftCount}件`;
    const { txt_finder } = this;
    enlarge([txt_finder], 11, 13, () => txt_finder.textWidth <= txt_finder.width);
    this.checkbox.selected = !gd.bag.equipFirstGetTips;
  }
}

const ROW = { width: 704, height: 76 };
const LogSkin = skin(ROW, {
  bg: image('cell', { ...ROW, grid: 8 }),
  cell: itemCell({ x: 16, y: 8 }),
  txt_piece: label('', { x: 92, y: 28, width: 180 }),
  txt_finder: label('', { x: 290, y: 28, width: 220, align: 'center' }),
  txt_left: label('', { x: 520, y: 28, width: 168, align: 'right', color: 'quiet' }),
});
class FirstPieceRow extends skinned(Renderer<First>, LogSkin) {
  protected override dataChanged(): void {
    const itemId = pieceOf(this.data);
    this.cell.data = { itemId, count: 1 };
    assign(this.txt_piece, itemName(itemId));
    this.txt_finder.text = `首得：${this.data.playerName}`;
    this.txt_left.text = `剩余回收：${this.data.leftCount}`;
  }
}
const RecycleLogSkin = activitySkin({ scro: scroller(below(), { list: list(FirstPieceRow, { gap: 8, empty: '还没有人找到' }) }) });
export class ActivityRecycleLog extends skinned(ActivityPage, RecycleLogSkin) {
  protected override readonly redraws = new Set<Note>(['firstPieces']);

  protected override updateInfo(): void {
    this.list.items = Object.values(gd.activity.firstPieces.singleLimitArr);
  }
}
