// All war spirits side by side, grey until their talent is active.
import { sceneFigure } from '../../controls/SceneFigure.ts';
import type { Note } from '../../data/notifications.ts';
import { TP } from '../../engine/touch.ts';
import { cm, gd, uim } from '../../globals.ts';
import { Renderer } from '../../kit/renderer.ts';
import { image, label, list, scroller, skin } from '../../kit/skin.ts';
import { skinned } from '../../kit/skinned.ts';
import { UIBase } from '../../ui/UIBase.ts';
import { UIData } from '../../ui/UIData.ts';
import { SPIRIT, type Spirit, standingOf, TALENT } from './spirit.ts';

const CELL = { width: 206, height: 440 };
const FEET = 316;
const [X, Y] = [-50, 250];

const ZhanlingRenderSkin = skin(CELL, {
  bg: image('cell', { ...CELL, grid: 8 }),
  img_name: image('', { x: 60, y: 20 }),
  effectGro: sceneFigure({ x: CELL.width / 2 - X, y: FEET - Y }),
  img_jh: image('img_yjh', { x: 52, y: 352 }),
  txt_level: label('', { y: 398, width: CELL.width, align: 'center', size: 17 }),
  img_hint: image('hint', { x: CELL.width - 24, y: 8, width: 16, height: 16 }),
});
class ZhanlingRender extends skinned(Renderer<Spirit>, ZhanlingRenderSkin) {
  protected override createChildren(): void {
    super.createChildren();
    this.on(TP, () => uim.show(SPIRIT, new UIData(this.data)));
  }
  protected override dataChanged(): void {
    const { talent, level, talentRow, rises, learns } = standingOf(this.data);
    this.img_name.source = `zl${this.data[0]}`;
    this.img_name.whenLoaded(() => {
      this.img_name.x = (CELL.width - this.img_name.width) / 2;
    });
    this.effectGro.stand(talentRow?.effect ?? 0, X, Y, talent > 0);
    this.img_jh.visible = talent > 0;
    this.txt_level.text = talent ? `${level}级　天赋${talent}级` : '未激活';
    this.txt_level.color = talent ? 'heading' : 'quiet';
    this.img_hint.visible = learns || rises;
  }
}

const ZhanlingPanelSkin = skin(
  { width: 848, height: 460 },
  {
    scro: scroller(
      { width: 848, height: 460, horizontal: true, vertical: false },
      { zlList: list(ZhanlingRender, { columns: Number.POSITIVE_INFINITY, gap: 8 }) },
    ),
  },
);
export class ZhanlingPanel extends skinned(UIBase, ZhanlingPanelSkin) {
  protected override refr(): void {
    this.bindSubject(gd.angler, gd.zhanling);
    this.updateList();
  }
  override update(id: Note): void {
    if (id === 'warSpirit' || id === 'spiritTalent' || id === 'dots') this.updateList();
  }
  override btnChangeHero(): void {
    this.closed();
    this.updateList();
  }
  private updateList(): void {
    this.zlList.items = Object.keys(cm.zhanling).map((id): Spirit => [Number(id), this.heroType]);
  }
  protected override closed(): void {
    uim.hide(TALENT);
    uim.hide(SPIRIT);
  }
}
