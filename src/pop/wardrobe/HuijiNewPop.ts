// Emblems: a strip to choose from, and the chosen one's stars.
import type { Note } from '../../data/notifications.ts';
import { TP } from '../../engine/touch.ts';
import { cm, emIns, gd, net, uim } from '../../globals.ts';
import { Renderer } from '../../kit/renderer.ts';
import { button, group, image, list, scroller, skin } from '../../kit/skin.ts';
import { skinned } from '../../kit/skinned.ts';
import { ResUrl } from '../../shell/ResUrl.ts';
import type { EmblemRow } from '../../tables/wardrobe.ts';
import { UIData } from '../../ui/UIData.ts';
import { UIType } from '../../ui/uiTypes.ts';
import { byRole } from '../../utils/byRole.ts';
import { Logic } from '../../utils/Logic.ts';
import { UISceneEffectAnimation } from '../../world/animation/UISceneEffectAnimation.ts';
import { EMPTY, LEFT, StarPage, starSkin } from './StarPage.ts';

/** Levels, and what somebody on the map wears. */
const CHANGED = new Set<Note>(['emblems', 'emblemOverHead', 'wardrobeGained', 'wardrobeLost']);
const PITCH = 115;
const [FEW, GLIDE] = [3, 200];
const CELL = 80;
const STRIP = { width: 276, height: 96 };
/** Three metals, again and again. */
const TIERS = ['sz_star_2', 'sz_star_0', 'sz_star_1'];
type Emblem = { data: Readonly<Record<number, EmblemRow | undefined>>; selectBoby: number };
const firstOf = ({ data }: Emblem): EmblemRow | undefined => Object.values(data)[0];

const HuijiRenderSkin = skin(
  { width: CELL, height: CELL },
  {
    bg: image('cell', { width: CELL, height: CELL, grid: 8, touchEnabled: true }),
    frame: image('com_selectImg4', { x: -5, y: -5, width: 90, height: 90, visible: false }),
    img_icon: image('', { x: 10, y: 10, width: 60, height: 60 }),
    img_hint: image('h_hint', { x: 65, y: -4, width: 16, height: 16 }),
  },
);
export class HuijiRender extends skinned(Renderer<Emblem>, HuijiRenderSkin) {
  protected override dataChanged(): void {
    this.img_icon.source = ResUrl.url(firstOf(this.data)?.icon ?? '', 9);
    this.updateHint();
  }
  protected override selectedChanged(): void {
    this.frame.visible = this.selected;
  }
  updateHint(): void {
    this.img_hint.visible = gd.fame.checkOneHuiji(firstOf(this.data)?.title ?? 0, this.data.selectBoby);
  }
}

const arrow = { y: 40, width: 32, height: 32, grid: 0 } as const;
const HuijiNewPopSkin = starSkin({
  scroll_title: scroller(
    { x: (LEFT - STRIP.width) / 2, y: 8, ...STRIP, horizontal: true, vertical: false, bar: false },
    { list_title: list(HuijiRender, { x: 6, y: 8, columns: Number.POSITIVE_INFINITY, gap: PITCH - CELL - 23, virtual: false }) },
  ),
  btn_left: button('', { x: 10, up: 'img_left', ...arrow }),
  btn_right: button('', { x: LEFT - 42, up: 'img_right', ...arrow }),
  effectGro: group({ x: LEFT / 2, y: 220 }, {}),
  img_title: image('', { x: LEFT / 2 - 99, y: 187, width: 198, height: 66 }),
  btn_attr: button('徽记信息', { x: 20, y: 404, width: 110, height: 40 }),
  btn_put_take: button('装 备', { x: LEFT - 150, y: 404, width: 130, height: 40 }),
});
export class HuijiNewPop extends skinned(StarPage, HuijiNewPopSkin) {
  private selectIdx = 0;
  private _titleId = 0;
  private readonly shine = new UISceneEffectAnimation();

  protected override myCreated(): void {
    super.myCreated();
    this.owns(() => this.shine.dispose());
    this.list_title.choice.on((_emblem, at) => at !== this.selectIdx && this.choose(at));
    this.btn_left.on(TP, () => this.turn(-PITCH));
    this.btn_right.on(TP, () => this.turn(PITCH));
    this.scroll_title.scrollEnd.on(() => this.showArrows());
    this.btn_attr.on(TP, () => uim.show(UIType.crestDetails, new UIData(cm.title[this._titleId])));
    this.btn_put_take.on(TP, () => {
      const title = net.TitleModel.ins();
      if (this.worn === this._titleId) title.takeOff(this._titleId, this.selectBoby);
      else title.wear(this._titleId, this.selectBoby);
    });
  }
  protected override refr(): void {
    super.refr();
    this.bindSubject(gd.player, gd.fame, gd.hero);
    const { selectBoby } = this;
    const all = Object.values(cm.titleStreng[1] ?? {}).flatMap((data) => (data ? [{ data, selectBoby }] : []));
    this.list_title.items = all.filter((emblem) => {
      const first = firstOf(emblem);
      return Logic.checkCondition(byRole(selectBoby, first?.showCondition, first?.showCondition1));
    });
    this.choose(0);
    this.updaRedHint();
    this.showArrows();
  }
  override update(id: Note): void {
    super.update(id);
    if (CHANGED.has(id)) this.choose(this.selectIdx);
  }
  /** As the map shows it. */
  private get worn(): number {
    const entity = byRole(this.selectBoby, emIns.firstPlayer, emIns.firstHero);
    return entity?.fighterObject.fashionHuiJiId ?? gd.fame.wornOf(cm.title[this._titleId]?.type ?? 0, this.selectBoby);
  }
  private choose(at: number): void {
    this.selectIdx = this.list_title.selectedIndex = at;
    const emblem = this.list_title.items.source[at];
    if (!emblem) return;
    this._titleId = firstOf(emblem)?.title ?? 0;
    this.shine.dispose();
    const effect = cm.title[this._titleId]?.specially;
    if (effect) this.shine.init(this.effectGro, effect, 200);
    this.img_title.source = ResUrl.url(this._titleId, 63);
    const level = gd.fame.huijiLevel(this._titleId, this.selectBoby);
    this.showLevel(emblem.data, level, (tier) => (tier ? (TIERS[tier % TIERS.length] ?? EMPTY) : EMPTY));
    this.btn_put_take.visible = Logic.checkCondition(gd.fame.conditionOf(this._nextConf, this.selectBoby));
    this.btn_put_take.label = this.worn === this._titleId ? '卸 下' : '装 备';
    this.updaRedHint();
  }
  protected override ask(): void {
    net.TitleModel.ins().raiseEmblem(this._titleId, this.selectBoby);
  }
  private get end(): number {
    return Math.max(0, this.list_title.contentWidth - STRIP.width);
  }
  private turn(by: number): void {
    this.scroll_title.glide({ scrollH: Math.min(this.end, Math.max(0, this.scroll_title.scrollH + by)) }, GLIDE);
    this.after(GLIDE + 20, () => this.showArrows());
  }
  private showArrows(): void {
    const many = this.list_title.items.length > FEW;
    this.btn_left.visible = many && this.scroll_title.scrollH > 0;
    this.btn_right.visible = many && this.scroll_title.scrollH < this.end;
  }
  protected override updaRedHint(): void {
    for (const at of this.list_title.items.source.keys()) (this.list_title.row(at) as HuijiRender | undefined)?.updateHint();
    this.updateHint(this.btn_upgrade, !!this._nextConf && gd.fame.checkOneHuiji(this._titleId, this.selectBoby));
  }
}
