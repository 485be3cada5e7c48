// The strongest of the nation war: three headlines, the ranking, and the one who is chosen as they are dressed.
import type { Officer } from '../../data/GuozhanData.ts';
import type { Note } from '../../data/notifications.ts';
import { TP } from '../../engine/touch.ts';
import { gd, net } from '../../globals.ts';
import { Renderer } from '../../kit/renderer.ts';
import { button, group, image, label, list, scroller, skin } from '../../kit/skin.ts';
import { skinned } from '../../kit/skinned.ts';
import { UIBase } from '../../ui/UIBase.ts';
import { Html } from '../../utils/Html.ts';
import { UIPlayerAnimation } from '../../world/animation/UIPlayerAnimation.ts';

const MEDALS = 3;
const PLACES = ['一', '二', '三'];
/** What each career is ranked by. */
const MERITS = ['攻击', '魔法', '道力'];

type Ranked = Officer & { place: number };
const ROW = { width: 520, height: 46 };
const middle = { height: ROW.height, valign: 'middle' } as const;
const GZrankItemRenderSkin = skin(ROW, {
  bg: image('cell', { ...ROW, grid: 8 }),
  img_rank: image('', { x: 14, y: 3, width: 40, height: 40 }),
  txt_rank: label('', { x: 10, width: 48, align: 'center', ...middle }),
  txt_name: label('', { x: 80, width: 170, ...middle }),
  txt_lv: label('', { x: 260, width: 90, align: 'center', ...middle }),
  txt_value: label('', { x: 370, width: 130, align: 'right', color: 'heading', ...middle }),
});
export class GZrankItemRender extends skinned(Renderer<Ranked>, GZrankItemRenderSkin) {
  protected override dataChanged(): void {
    const { place, name, lv, atkValue } = this.data;
    const medal = place <= MEDALS;
    this.img_rank.source = medal ? `gz_rank_${place}` : '';
    this.txt_rank.text = medal ? '' : place;
    this.txt_name.text = name;
    this.txt_lv.text = `${lv}级`;
    this.txt_value.text = atkValue.toString();
  }
  protected override selectedChanged(): void {
    this.bg.source = this.selected ? 'cell-on' : 'cell';
  }
}

const head = (text: string, x: number, width: number, align: 'left' | 'center' | 'right') =>
  label(text, { x, y: 2, width, align, size: 14, color: 'caption' });
const line = (y: number) => label('', { x: 566, y, width: 270, align: 'center', size: 14 });
const GuozhanRankSkin = skin(
  { width: 848, height: 460 },
  {
    head_name: head('名字', 80, 170, 'left'),
    head_lv: head('等级', 260, 90, 'center'),
    head_value: head('攻击', 370, 130, 'right'),
    scro: scroller({ y: 26, width: ROW.width, height: 392 }, { ranks: list(GZrankItemRender, { gap: 4, empty: '暂无排行' }) }),
    txt_my: label('', { x: 12, y: 430, color: 'heading' }),
    txt_refresh: label('', { x: 220, y: 431, width: 300, align: 'right', size: 14, color: 'quiet' }),
    bg_side: image('cell', { x: 556, width: 292, height: 460, grid: 8 }),
    gz_rank1: line(16),
    gz_rank2: line(42),
    gz_rank3: line(68),
    img_dais: image('dais', { x: 622, y: 340 }),
    grp_role: group({ x: 592, y: 120, width: 220, height: 250 }, {}),
    btn_look: button('排名说明', { x: 642, y: 412, width: 120, height: 36 }),
    show_gz: group(
      { x: 556, width: 292, height: 460, visible: false, touchEnabled: true },
      {
        bg_gz: image('panel', { width: 292, height: 460, grid: 48 }),
        txt_gz: label('战士按攻击、法师按魔法、道士按道力进入排行，同一数值等级高者在前。\n\n前三名受全服瞩目，姓名同列上方。', {
          ...{ x: 20, y: 56, width: 252, lineHeight: 26 },
        }),
        btn_close: button('', { x: 248, y: 8, width: 36, height: 36, up: 'btn-close' }),
      },
    ),
  },
);
export class GuozhanRank extends skinned(UIBase, GuozhanRankSkin) {
  private figure: UIPlayerAnimation | null = null;

  protected override myCreated(): void {
    const figure = new UIPlayerAnimation(this.grp_role, 110, 242);
    this.figure = figure;
    this.owns(() => figure.dispose());
    this.ranks.choice.on((one) => this.showFigure(one));
    this.btn_look.on(TP, () => {
      this.show_gz.visible = true;
    });
    this.btn_close.on(TP, () => {
      this.show_gz.visible = false;
    });
  }
  protected override refr(): void {
    this.bindSubject(gd.guozhan);
    this.updateData();
    net.CountryModel.ins().askRanking();
  }
  override update(id: Note): void {
    if (id !== 'officeRanking') return;
    this.txt_refresh.text = '排行榜每十分钟刷新一次';
    this.updateData();
  }
  private updateData(): void {
    const { gzRankList, gznewRankList } = gd.guozhan;
    for (const [i, text] of [this.gz_rank1, this.gz_rank2, this.gz_rank3].entries()) {
      const one = gznewRankList[i];
      text.text = one ? `${one.name}以${one.atkValue}${MERITS[one.career - 1] ?? MERITS[0]}排名第${PLACES[i]}` : '';
    }
    const all = gzRankList.map((one, i) => ({ ...one, place: i + 1 }));
    const { selectedItem: seen } = this.ranks;
    const at = all.findIndex(({ rid }) => seen?.rid.equals(rid));
    this.ranks.items = all;
    this.ranks.selectedIndex = Math.max(0, at);
    this.showFigure(this.ranks.selectedItem);
    const own = all.find(({ rid }) => rid.equals(gd.player.uid))?.place;
    this.txt_my.markup = `我的排名：${Html.str(own ?? '未上榜', own ? 'good' : 'quiet')}`;
  }
  private showFigure(one: Officer | undefined): void {
    if (!one) this.figure?.dispose();
    else this.figure?.init2(one.sex, one.weapon, one.cloth, one.dp, one.douLi, one.veil, one.fc, one.fwea, 1.4);
  }
}
