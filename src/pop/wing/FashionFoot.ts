// Footprints, which make suits with the formation.
import type { Note } from '../../data/notifications.ts';
import { TP } from '../../engine/touch.ts';
import { cm, gd, net } from '../../globals.ts';
import { button, group, image, label } from '../../kit/skin.ts';
import { skinned } from '../../kit/skinned.ts';
import type { FootprintRow } from '../../tables/items.ts';
import type { FootprintSuitRow } from '../../tables/wardrobe.ts';
import { byRole } from '../../utils/byRole.ts';
import { CommonUtils } from '../../utils/CommonUtils.ts';
import { Html } from '../../utils/Html.ts';
import { splitNum } from '../../utils/packed.ts';
import { type Line, StagePage, stageSkin } from './StagePage.ts';

const [NAME, ACTIVE, INACTIVE, REACHED, DULL] = [0x00ffff, 0x28ef01, 0xff0500, 0xebf291, 0x807256];
const SUITS = { width: 232, height: 400 };

/** The highest suit that is reached, and the next one. */
export function suitsAt(formation: number, foot: number): { row: FootprintSuitRow; active: boolean }[] {
  let reached: FootprintSuitRow | undefined;
  let next: FootprintSuitRow | undefined;
  for (const row of Object.values(cm.zujiSuit)) {
    if (!row) continue;
    const [asked = 0, also = 0] = splitNum(row.number, '#');
    if (formation < asked || foot < also) {
      next = row;
      break;
    }
    reached = row;
  }
  return [...(reached ? [{ row: reached, active: true }] : []), ...(next ? [{ row: next, active: false }] : [])];
}

const FashionFootSkin = stageSkin({
  img_suit: button('套 装', { x: 400, y: 58, width: 84, height: 34 }),
  grp_suit: group(
    { x: 500 - SUITS.width - 8, y: 52, visible: false },
    {
      rec_suit: image('tip-plate', { ...SUITS, grid: 8, touchEnabled: true }),
      grp_suitdesc: label('', { x: 24, y: 20, width: 184, size: 14, lineHeight: 22 }),
    },
  ),
});
export class FashionFoot extends skinned(StagePage, FashionFootSkin) {
  protected override myCreated(): void {
    super.myCreated();
    this.img_suit.on(TP, () => this.showSuits());
    this.rec_suit.on(TP, () => {
      this.grp_suit.visible = false;
    });
  }
  protected override refr(): void {
    super.refr();
    this.bindSubject(gd.foot);
  }
  override btnChangeHero(): void {
    this.grp_suit.visible = false;
    super.btnChangeHero();
  }
  override update(id: Note, payload?: unknown): void {
    super.update(id, payload);
    if (id === 'appearance' && this.grp_suit.visible) this.showSuits();
  }
  protected override get line(): Line {
    const { heroType: role } = this;
    const { footmarkId, count, canActivity } = byRole(role, gd.foot.roleFoot, gd.foot.heroFoot);
    return {
      ...{ rows: cm.zuji, first: 1, own: footmarkId, blessing: count, canActivity, word: 'word_foot', from: 2 },
      shown: byRole(role, gd.foot.footGroup, gd.foot.heroFootGroup),
      rises: byRole(role, gd.angler.footLvlUp, gd.angler.footHeroLvUp) === 1,
    };
  }
  protected override cost(row: FootprintRow): string | undefined {
    return byRole(this.heroType, row.cost, row.yxCost);
  }
  protected override step(buys: number): void {
    net.FootmarkModel.ins().raise(buys, this.heroType);
  }
  protected override choose(id: number): void {
    net.FootmarkModel.ins().choose(id, this.heroType);
  }

  private showSuits(): void {
    const { heroType: role } = this;
    const formation = cm.ring[byRole(role, gd.wing.roleWing, gd.wing.heroWing).wingId]?.group ?? 0;
    const foot = cm.zuji[this.line.own]?.group ?? 0;
    const told = suitsAt(formation, foot).map(({ row, active }) => {
      const [first = 0, second = 0] = splitNum(row.number, '#');
      const part = (name: string, asked: number, stage: number) => Html.str(`${name}(${asked}阶)`, stage >= asked ? REACHED : INACTIVE);
      const color = active ? ACTIVE : DULL;
      return [
        `${Html.str(`${row.name} ${row.level}级`, NAME)}   ${Html.str(active ? '已激活' : '未激活', active ? ACTIVE : INACTIVE)}`,
        `${part('阵法', first, formation)}  ${part('足迹', second, foot)}`,
        CommonUtils.getAttr(row.attribute, { isHero: role === 2, nameColor: color, valueColor: color }),
      ].join('\n');
    });
    this.grp_suitdesc.markup = told.join('\n\n');
    this.rec_suit.height = Math.ceil(this.grp_suitdesc.textHeight) + 40;
    this.grp_suit.visible = true;
  }
}
