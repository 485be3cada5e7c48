// A line of growth in stars: what the level gives, what the next one adds, asks and costs.
import { CostComponent } from '../../controls/CostComponent.ts';
import { STARS, starRow, stars } from '../../controls/starRow.ts';
import type { Note } from '../../data/notifications.ts';
import { TP } from '../../engine/touch.ts';
import { gd, ncm } from '../../globals.ts';
import { button, group, image, label, type SkinParts, skin } from '../../kit/skin.ts';
import { skinned } from '../../kit/skinned.ts';
import type { StarLevelRow } from '../../tables/wardrobe.ts';
import { UIBase } from '../../ui/UIBase.ts';
import { byRole } from '../../utils/byRole.ts';
import { CommonUtils } from '../../utils/CommonUtils.ts';
import { Lang } from '../../utils/Lang.ts';
import { Logic } from '../../utils/Logic.ts';
import { careerPart, pairs } from '../../utils/packed.ts';

/** Attributes that a level tells in words, and what the next level promises of them. */
const [FIRST, SECOND] = [103, 105];
const PROMISED = 10;
export const EMPTY = 'icon_lvse_00';
export const LEFT = 360;
const RIGHT = LEFT + 8;
const WIDE = 732 - RIGHT;
const [NOW, THEN] = [RIGHT + 20, RIGHT + 190];
const column = { y: 52, width: 170, size: 15, lineHeight: 26 } as const;
const heading = { y: 18, size: 17, color: 'heading' } as const;

/** Under the figure on the left stand the stars, on the right levels, cost and button. */
export const starSkin = <P extends SkinParts>(parts: P) =>
  skin(
    { width: 732, height: 460 },
    {
      bg: image('cell', { width: LEFT, height: 460, grid: 8 }),
      bg_side: image('cell', { x: RIGHT, width: WIDE, height: 460, grid: 8 }),
      txt_level: label('', { y: 372, width: LEFT, align: 'center', size: 18, color: 'heading' }),
      gp_star: starRow(LEFT, 336),
      txt_now: label('当前', { x: NOW, ...heading }),
      gp_cur: group(
        {},
        {
          txt_attr0: label('', { x: NOW, ...column }),
          txt_buff0: label('', { x: NOW, ...column }),
        },
      ),
      txt_minimum: label('尚未提升', { x: NOW, y: 52, color: 'faded' }),
      gp_next: group(
        {},
        {
          txt_then: label('下一级', { x: THEN, ...heading }),
          txt_attr1: label('', { x: THEN, ...column }),
          txt_buff1: label('', { x: THEN, ...column }),
        },
      ),
      txt_maximum: label('已达最大等级', { x: THEN, y: 52, color: 'good' }),
      gp_cost: group({ x: NOW, y: 356 }, {}),
      btn_upgrade: button('提 升', { main: true, x: RIGHT + (WIDE - 150) / 2, y: 404, width: 150, height: 40 }),
      ...parts,
    },
  );
export const StarSkin = starSkin({});

export abstract class StarPage extends skinned(UIBase, StarSkin) {
  protected selectBoby = 1;
  protected _nextConf: StarLevelRow | undefined;
  private cost: CostComponent | null = null;

  protected override myCreated(): void {
    super.myCreated();
    this.cost = new CostComponent(this.gp_cost);
    this.btn_upgrade.on(TP, () => this.raise());
  }
  protected override refr(): void {
    super.refr();
    this.bindSubject(gd.bag, gd.angler);
    this.selectBoby = this.opd.num(1) || 1;
  }
  override update(id: Note): void {
    if (id === 'bag' && this._nextConf) this.cost?.setCost(this._nextConf.cost);
    if (id === 'dots') this.updaRedHint();
  }
  protected abstract updaRedHint(): void;
  /** Asks the server for the next level. */
  protected abstract ask(): void;

  /** `starOf` names the picture of a tier's lit stars; those not yet lit are of the tier below. */
  protected showLevel(
    rows: Readonly<Record<number, StarLevelRow | undefined>> | undefined,
    level: number,
    starOf: (tier: number) => string,
  ): void {
    const [cur, next] = [rows?.[level], rows?.[level + 1]];
    this._nextConf = next;
    const tier = Math.floor(level / STARS);
    this.gp_star.items = stars(level % STARS, starOf(tier + 1), starOf(tier));
    this.txt_level.text = level ? `${Logic.SectionToChinese(level)}星` : '';
    this.gp_cur.visible = !!cur;
    this.txt_minimum.visible = !cur;
    this.gp_next.visible = this.gp_cost.visible = this.btn_upgrade.visible = !!next;
    this.txt_maximum.visible = !next;
    if (cur) [this.txt_attr0.markup, this.txt_buff0.markup] = this.told(cur);
    if (next) [this.txt_attr1.markup, this.txt_buff1.markup] = this.told(next, true);
    this.txt_buff0.y = this.txt_attr0.y + this.txt_attr0.textHeight;
    this.txt_buff1.y = this.txt_attr1.y + this.txt_attr1.textHeight;
    this.cost?.setCost(next?.cost);
  }
  private told({ attribute, showText }: StarLevelRow, isNext = false): [gives: string, spoken: string] {
    const { selectBoby: role } = this;
    const { career, attribute: all } = byRole(role, gd.player, gd.hero);
    const own = CommonUtils.getAttrMap(careerPart(attribute, career));
    const parts = [FIRST, SECOND].map((id) => {
      const value = own.get(id) ?? 0;
      return `${(all[id] ?? 0) + (isNext ? PROMISED : 0) - value}+${value}`;
    });
    const gives = CommonUtils.getAttr(attribute, { isHero: role === 2, ...(isNext && { valueColor: 'good' }) });
    return [gives, Lang.get(showText ?? '', parts)];
  }
  private raise(): void {
    const { _nextConf: next } = this;
    const condition = gd.fame.conditionOf(next, this.selectBoby);
    if (!next) ncm.err('已达最大等级');
    else if (!Logic.checkCondition(condition)) ncm.err(Logic.getConditionListShow(condition));
    else if (this.cost?.satisfied(true)) this.ask();
    else CommonUtils.quickGetItem(pairs(next.cost).find(([item, count]) => gd.bag.getCount(item, { merge: true }) < count)?.[0] ?? 0);
  }
}
