// The siege across servers: who holds the castle of all servers, how the last siege stood, what points bring, and the way there.
import type { Note } from '../../data/notifications.ts';
import type { SiegeRank } from '../../data/UnionData.ts';
import { TP } from '../../engine/touch.ts';
import { cm, gd, net } from '../../globals.ts';
import { Renderer } from '../../kit/renderer.ts';
import { button, group, image, label, list, radio, radioGroup, scroller, skin } from '../../kit/skin.ts';
import { skinned } from '../../kit/skinned.ts';
import { TextId } from '../../tables/names/texts.ts';
import { PopUpBase } from '../../ui/PopUpBase.ts';
import { popSkin } from '../../ui/popSkin.ts';
import { showRules } from '../../ui/showRules.ts';
import { UIPlayerAnimation } from '../../world/animation/UIPlayerAnimation.ts';
import { WNFCRewardItemRender } from '../scenes/guildFight.ts';

const CASTLE = 1027;
const SCALE = 1.2;
const ROW = { width: 480, height: 40 };
const middle = { height: ROW.height, valign: 'middle' } as const;

const PointRowSkin = skin(ROW, {
  bg: image('cell', { ...ROW, grid: 8 }),
  txt_name: label('', { x: 14, width: 300, ...middle }),
  txt_score: label('', { x: 340, width: 126, align: 'right', color: 'heading', ...middle }),
});
export class KuafuUnionPopVOSKRender extends skinned(Renderer<SiegeRank>, PointRowSkin) {
  protected override dataChanged(): void {
    const { rank, unionName, score } = this.data;
    this.txt_name.text = `${rank}、${unionName}`;
    this.txt_score.text = score;
  }
}
/** As many as there are stand side by side in the middle. */
const LORDS = [0, 1, 2, 3] as const;
const [STAGE, PITCH, FEET] = [342, 82, 270];
const name = (i: number) => label('', { x: i * PITCH, y: FEET + 12, width: PITCH, align: 'center', size: 14, color: 'heading' });
const tab = (text: string, value: number) => radio(text, value, { width: 120, height: 34 });
export class KuafuVoskPop extends skinned(
  PopUpBase,
  popSkin(
    { title: '跨服主城争霸', width: 880, height: 500 },
    {
      bg_stage: image('cell', { x: 20, y: 56, width: 342, height: 424, grid: 8 }),
      txt_owner: label('', { x: 20, y: 72, width: 342, align: 'center', size: 20, color: 'heading' }),
      figures: group({ y: 56 }, { txt_lord0: name(0), txt_lord1: name(1), txt_lord2: name(2), txt_lord3: name(3) }),
      pages: radioGroup({ x: 372, y: 56, columns: 2, gap: 8 }, { btn_points: tab('积 分', 0), btn_prizes: tab('奖 励', 1) }),
      btn_gz: button('规 则', { x: 772, y: 56, width: 80, height: 34, size: 15 }),
      scro: scroller(
        { x: 372, y: 100, width: ROW.width + 8, height: 316 },
        { points: list(KuafuUnionPopVOSKRender, { gap: 4, empty: '还没有攻城战' }), prizes: list(WNFCRewardItemRender, { gap: 4 }) },
      ),
      btn_go: button('前 往', { main: true, x: 542, y: 430, width: 140, height: 44, size: 18 }),
    },
  ),
) {
  private readonly skins: UIPlayerAnimation[] = [];

  protected override myCreated(): void {
    super.myCreated();
    for (const i of LORDS) {
      const figure = new UIPlayerAnimation(this.figures, (i + 0.5) * PITCH, FEET);
      this.skins.push(figure);
      this.owns(() => figure.dispose());
    }
    this.pages.change.on((page) => this.showPage(page));
    this.btn_gz.on(TP, () => showRules(TextId.siege));
    this.btn_go.on(TP, () => gd.inst.sendReqEnterArpgMapMessaged(CASTLE));
    this.prizes.items = Object.values(cm.gangFightingWNFCReward).flatMap((row) => row ?? []);
  }
  protected override refr(): void {
    super.refr();
    this.bindSubject(gd.union);
    net.CrossTalmorModel.ins().askCastle();
    this.pages.selectedValue = 0;
    this.showPage(0);
    this.draw();
  }
  override update(id: Note): void {
    if (id === 'castleLord') this.draw();
  }
  private showPage(page: number): void {
    for (const [at, list] of [this.points, this.prizes].entries()) list.visible = list.measurable = page === at;
    this.scro.scrollV = 0;
  }
  private draw(): void {
    const { unionName, leaders = [], ranks = [] } = gd.union.crossCastle ?? {};
    this.txt_owner.text = unionName ? `当前城主：${unionName}` : '';
    this.points.items = ranks.flatMap((row) => row ?? []);
    this.figures.x = 20 + Math.round((STAGE - PITCH * leaders.length) / 2);
    for (const i of LORDS) {
      const figure = this.skins[i];
      const look = leaders[i];
      this[`txt_lord${i}`].text = look?.name ?? '';
      if (!look) figure?.dispose();
      else figure?.init2(look.sex, look.weapon, look.cloth, look.dunPai, look.douLi, look.veil, 0, 0, SCALE);
    }
  }
}
