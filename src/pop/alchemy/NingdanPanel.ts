// The cauldron: four kinds of pills in nine rows, condensed one by one; gold pills are fused on top.
import { pillHint } from '../../data/angler/alchemy.ts';
import type { Note } from '../../data/notifications.ts';
import { grey } from '../../engine/filters.ts';
import { TP } from '../../engine/touch.ts';
import { cm, gd, net } from '../../globals.ts';
import { skinned } from '../../kit/skinned.ts';
import { ItemCol } from '../../tables/items.ts';
import { TextId } from '../../tables/names/texts.ts';
import { showRules } from '../../ui/showRules.ts';
import { UIBase } from '../../ui/UIBase.ts';
import { UIType } from '../../ui/uiTypes.ts';
import { byRole } from '../../utils/byRole.ts';
import { CommonUtils } from '../../utils/CommonUtils.ts';
import { Html } from '../../utils/Html.ts';
import { Logic } from '../../utils/Logic.ts';
import { careerPart, packPairs, pairs, splitNum } from '../../utils/packed.ts';
import { MIDDLES, NingdanSkin } from './NingdanPanel.skin.ts';
import { suitText } from './suits.ts';

/** The last level of each row of pills. */
const ROWS = [0, 1, 3, 6, 10, 15, 21, 28, 36, 45];
const GOLD_PILL = 4767;
const PLAIN = 46;
const HERO = 2;

export class NingdanPanel extends skinned(UIBase, NingdanSkin) {
  private _curType = 1;

  private get kinds() {
    return [this.img_p1, this.img_p2, this.img_p3, this.img_p4];
  }
  private get isHero(): boolean {
    return this.heroType === HERO;
  }
  private get pills() {
    return byRole(this.heroType, gd.liandan.LiandanInfo, gd.liandan.LiandanInfoHero);
  }
  private get career(): number {
    return byRole(this.heroType, gd.player, gd.hero).career;
  }

  protected override myCreated(): void {
    for (const [i, kind] of this.kinds.entries()) kind.on(TP, () => this.choose(i + 1));
    this.btn_ningdan.on(TP, () => net.AlchemyModel.ins().condense(this.heroType, this._curType));
    this.btn_ronghe.on(TP, () => net.AlchemyModel.ins().fuse(this.heroType, this._curType));
    this.img_desc.on(TP, () => showRules(TextId.alchemy));
    this.btn_attr.on(TP, () => this.showAttributes());
    this.btn_tq.on(TP, () => this.showSuits());
    this.btn_close_attr.on(TP, () => this.fold());
    this.btn_close_tq.on(TP, () => this.fold());
  }
  protected override refr(): void {
    this.bindSubject(gd.liandan, gd.angler, gd.bag);
    this.btnChangeHero();
  }
  override update(id: Note): void {
    if (id === 'alchemyLevels' || id === 'alchemyLevel' || id === 'fusionGold' || id === 'bag') this.draw();
    if (id === 'dots') this.showKinds();
  }
  protected override conditionsChanged(): void {
    this.showKinds();
    this.draw();
  }
  /** The rows are drawn once the server has told them. */
  override btnChangeHero(): void {
    this.mark(1);
    net.AlchemyModel.ins().ask(this.heroType);
    this.fold();
    this.showKinds();
  }
  private fold(): void {
    this.grp_attr.visible = this.grp_tq.visible = false;
  }
  private mark(type: number): void {
    this._curType = type;
    this.img_select.x = (MIDDLES[type - 1] ?? 0) - this.img_select.width / 2;
  }
  private choose(type: number): void {
    if (!Logic.checkOpenLevel(UIType.alchemy, type, 0, true, this.isHero)) return;
    this.mark(type);
    this.draw();
  }
  private showKinds(): void {
    for (const [i, kind] of this.kinds.entries()) {
      kind.filters = Logic.checkOpenLevel(UIType.alchemy, i + 1, 0, false, this.isHero) ? null : [grey()];
      this.updateHint(kind, pillHint(i + 1, this.isHero));
    }
  }

  private draw(): void {
    const type = this._curType;
    const { level, goldUsedNum } = this.pills[type] ?? { level: 0, goldUsedNum: 0 };
    const rows = cm.liandan[type] ?? {};
    this.ningdanList.items = ROWS.slice(1).map((last, i) => ({
      picture: rows[last]?.iconEffect ?? rows[last]?.icon ?? '',
      lit: Math.min(i + 1, Math.max(0, level - (ROWS[i] ?? 0))),
      type,
      level: last,
      role: this.heroType,
    }));
    const [now, next] = [rows[level], rows[level + 1]];
    const most = level ? (splitNum(this.isHero ? now?.jindanmax1 : now?.jindanmax, '#')[1] ?? 0) : 0;
    this.txt_ronghe.text = `融合金丹：${level ? goldUsedNum : 0}/${most}\n当前${gd.bag.getCount(GOLD_PILL, { merge: true })}个`;
    this.txt_ningdan.markup = `凝丹操作${Html.str('100%', 'good')}成功${next ? '' : '<br>已完成所有丹眼凝练'}`;
    const cost = next && (this.isHero ? next.cost1 : next.cost);
    this.addUseConsumption(cost ? { cost, costStr: ' ', needShowAll: true, addbol: true } : null, 640, 334);
    this.btn_ningdan.enabled = !!next;
    if (this.grp_attr.visible) this.showAttributes();
    if (this.grp_tq.visible) this.showSuits();
  }

  private showAttributes(): void {
    this.fold();
    const lists = Object.values(this.pills).flatMap((pill) => {
      const row = pill && cm.liandan[pill.type]?.[pill.level];
      if (!pill || !row) return [];
      const [gold = 0] = pill.goldUsedNum ? splitNum(this.isHero ? row.jindanmax1 : row.jindanmax, '#') : [];
      const fused = pairs(careerPart(cm.item[gold]?.[ItemCol.attributes], this.career), '|');
      return [
        careerPart(this.isHero ? row.attribute1 : row.attribute, this.career),
        packPairs(
          fused.map(([id, value]) => [id, value * pill.goldUsedNum]),
          '|',
        ),
      ];
    });
    const sum = CommonUtils.getNewAttr(lists);
    const colour = Logic.getCol(PLAIN);
    this.txt_attr.markup = sum ? CommonUtils.getAttr(sum, { isHero: this.isHero, nameColor: colour, valueColor: colour }) : '暂无属性';
    this.grp_attr.visible = true;
  }
  private showSuits(): void {
    this.fold();
    this.txt_tq.markup = suitText(this.pills, this.isHero, this.career);
    this.grp_tq.visible = true;
  }
}
