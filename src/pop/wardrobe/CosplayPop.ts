// The wardrobe: what player and hero own and wear, by kind, with the divine outfits and emblems.
import { title_type } from '../../data/FameData.ts';
import { cm, gd } from '../../globals.ts';
import type { TitleRow } from '../../tables/items.ts';
import { PopCommon } from '../../ui/PopCommon.ts';
import type { Tab } from '../../ui/TabHost.ts';
import { byRole } from '../../utils/byRole.ts';
import { Cosplay_zb } from './Cosplay_zb.ts';
import { GMShenZhuang } from './GMShenZhuang.ts';
import { HuijiNewPop } from './HuijiNewPop.ts';

export const CosplayPopRadio = {
  begin: -1,
  sz: 0,
  szTs: 1,
  szJd: 2,
  hw: 3,
  hwTs: 4,
  hwJd: 5,
  zuji: 6,
  title: 7,
  szUp: 8,
  huiji: 9,
  zuoqi: 10,
} as const;
const TAB_OF: { readonly [type: number]: number | undefined } = {
  [title_type.cloth]: CosplayPopRadio.sz,
  [title_type.weapon]: CosplayPopRadio.hw,
  [title_type.foot]: CosplayPopRadio.zuji,
  [title_type.title]: CosplayPopRadio.title,
  [title_type.huiji]: CosplayPopRadio.huiji,
  [title_type.zuoqi]: CosplayPopRadio.zuoqi,
};
const PAGED: readonly number[] = [title_type.cloth, title_type.weapon];
/** Where something is kept; cloths and weapons have three tabs each. */
const tabOf = ({ type, paging = 0 }: TitleRow): number => (TAB_OF[type] ?? CosplayPopRadio.szUp) + (PAGED.includes(type) ? paging : 0);

const outfitRises = (role: number): boolean => byRole(role, gd.angler.shenzhuangHint, gd.angler.shenzhuangHeroHint);
const emblemRises = (role: number): boolean => byRole(role, gd.angler.huijiHint, gd.angler.huijiHeroHint);
const rises = (role: number): boolean =>
  outfitRises(role) || emblemRises(role) || gd.fame.checkTitleCaoAngle(role) || gd.fame.checkSelectAnger(role);

export class CosplayPop extends PopCommon {
  protected override readonly tabsInside = true;
  protected override tabs: Record<number, Tab> = Object.fromEntries(
    (
      [
        ['时装', Cosplay_zb],
        ['时装（特殊）', Cosplay_zb],
        ['时装（经典）', Cosplay_zb],
        ['幻武', Cosplay_zb],
        ['幻武（特殊）', Cosplay_zb],
        ['幻武（经典）', Cosplay_zb],
        ['足迹', Cosplay_zb, () => gd.fame.checkSelectAnger(this.heroType)],
        ['称号', Cosplay_zb, () => gd.fame.checkTitleCaoAngle(this.heroType)],
        ['神装', GMShenZhuang, () => outfitRises(this.heroType)],
        ['徽记', HuijiNewPop, () => emblemRises(this.heroType)],
        ['坐骑', Cosplay_zb],
      ] as const
    ).map(([name, page, hint], tab): [number, Tab] => [tab, { name, page, hero: true, roleHint: rises, ...(hint && { hint }) }]),
  );

  /** Opened for an item it shows that, on the role that got it. */
  protected override refr(): void {
    const row = cm.title[Number(this.opd.data)];
    this.opd.args.splice(0, 2, row ? tabOf(row) : this.opd.num(0), gd.fame.putOnRoleOrHero);
    gd.fame.putOnRoleOrHero = 0;
    super.refr();
  }
  protected override radioChangeHandler(tab: number): void {
    this.opd.data = undefined;
    super.radioChangeHandler(tab);
  }
  /** The other role begins with the first tab. */
  protected override onRadioTouchHandler(role: number): void {
    if (role === 2 && !this.checkHeroactive()) {
      if (this.btnRadioGrp) this.btnRadioGrp.selectedValue = this.heroType;
      return;
    }
    this.heroType = role;
    this.opd.data = undefined;
    this.page?.preDis();
    this.page = null;
    this.onRadioSelected(this.tabNumbers[0] ?? 0);
  }
}
