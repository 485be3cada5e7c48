import { ALTAR, pieceSkin } from '../../controls/pieces/PiecePage.skin.ts';
import { PieceRow } from '../../controls/pieces/PieceRow.ts';
import { assign } from '../../engine/assign.ts';
import { gd } from '../../globals.ts';
import { Image } from '../../kit/image.ts';
import { Renderer } from '../../kit/renderer.ts';
import { button, checkBox, label, list } from '../../kit/skin.ts';
import { Html } from '../../utils/Html.ts';
import { Logic } from '../../utils/Logic.ts';

const STAR = 26;
/** One star of a row, by its picture. */
export class QStarRender extends Renderer<string> {
  private readonly star = new Image();
  protected override createChildren(): void {
    this.width = this.height = STAR;
    assign(this.star, { width: STAR, height: STAR });
    this.addChild(this.star);
  }
  protected override dataChanged(): void {
    this.star.source = this.data;
  }
}
/** The row of ten in which a piece stands, each ten in another metal. */
export const starsOf = (level: number): string[] => {
  const tier = Math.floor(Math.max(0, level - 1) / 10);
  return Array.from({ length: 10 }, (_, i) => (tier * 10 + i < level ? `star_${tier % 3}` : 'star_empty'));
};

export class NewReinForceRender extends PieceRow {
  protected override note(): string {
    const level = this.data.itemStarBean?.level ?? 0;
    return level ? Html.str(`★ ${level}星`, Logic.getQStarLevelColor(Math.floor((level - 1) / 10) + 1)) : '未强星';
  }
  protected override ready(): boolean {
    return gd.player.checkArmQstarUp(this.data);
  }
}

export const ForgePop_qhSkin = pieceSkin(NewReinForceRender, '强 星', {
  starList: list(QStarRender, { x: 148, y: 48, columns: 10, gapX: 2, virtual: false }),
  txt_gailv: label('', { x: 0, y: 314, width: ALTAR.width, align: 'center', size: 14 }),
  btn_add: button('', { x: 366, y: 286, width: 24, height: 24, up: 'btn-add' }),
  ckb_auto: checkBox('自动购买材料', { x: 428, y: 414, visible: false }),
});
