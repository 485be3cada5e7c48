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
/** The row in which a piece stands, each ten in another metal, with a place for each star that is possible. */
export const starsOf = ({ tier, lit, places }: ReturnType<typeof gd.forge.starsOf>): string[] =>
  Array.from({ length: places }, (_, i) => (i < lit ? `star_${tier % 3}` : 'star_empty'));

export class NewReinForceRender extends PieceRow {
  protected override note(): string {
    const { level, tier } = gd.forge.starsOf(this.data);
    return level ? Html.str(`★ ${level}星`, Logic.getQStarLevelColor(tier)) : '未强星';
  }
  protected override ready(): boolean {
    return gd.player.checkArmQstarUp(this.data);
  }
}

export const ForgePop_qhSkin = pieceSkin(NewReinForceRender, '强 星', {
  starList: list(QStarRender, { y: 48, columns: 10, gapX: 2, virtual: false }),
  txt_gailv: label('', { x: 0, y: 314, width: ALTAR.width, align: 'center', size: 14 }),
  txt_full: label('', { y: 350, width: ALTAR.width, align: 'center', color: 'heading' }),
  btn_add: button('', { width: 24, height: 24, up: 'btn-add' }),
  ckb_auto: checkBox('自动购买材料', { x: 428, y: 414, visible: false }),
});
