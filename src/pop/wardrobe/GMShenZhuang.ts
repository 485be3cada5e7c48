// The divine outfits: each a cloth and a weapon that rise together.
import type { Note } from '../../data/notifications.ts';
import { TP } from '../../engine/touch.ts';
import { cm, gd, net, uim } from '../../globals.ts';
import { button, group, image, label, radio, radioGroup } from '../../kit/skin.ts';
import { skinned } from '../../kit/skinned.ts';
import { GlobalId } from '../../tables/names/global.ts';
import { UIData } from '../../ui/UIData.ts';
import { UIType } from '../../ui/uiTypes.ts';
import { byRole } from '../../utils/byRole.ts';
import { CommonUtils } from '../../utils/CommonUtils.ts';
import { Logic } from '../../utils/Logic.ts';
import { careerPart } from '../../utils/packed.ts';
import { UIPlayerAnimation } from '../../world/animation/UIPlayerAnimation.ts';
import { wearing } from './outfit.ts';
import { EMPTY, LEFT, StarPage, starSkin } from './StarPage.ts';

/** Texts with a part for each outfit. */
const Text = {
  link: GlobalId.outfitLinks,
  about: GlobalId.outfitWords,
  special: GlobalId.outfitAttributes,
  extra: GlobalId.outfitTitles,
} as const;
const TIERS = [EMPTY, 'sz_star_0', 'sz_star_1', 'sz_star_2'];
/** Percentages are kept in hundredths. */
const PERCENT = 2;

const GMShenZhuangSkin = starSkin({
  radios: radioGroup(
    { x: 12, y: 12 },
    {
      radio_0: radio('', 1, { width: 106, height: 34 }),
      radio_1: radio('', 2, { x: 115, width: 106, height: 34 }),
      radio_2: radio('', 3, { x: 230, width: 106, height: 34 }),
    },
  ),
  img_title: image('', { x: 16, y: 56, height: 32 }),
  gp_model: group({ x: LEFT / 2, y: 286 }, {}),
  btn_link: button('', { x: LEFT - 72, y: 60, width: 56, height: 56, grid: 0 }),
  txt_link: label('获取', { x: LEFT - 84, y: 118, width: 80, align: 'center', size: 14 }),
  txt_extra: label('', { y: 304, width: LEFT, align: 'center', size: 17, color: 'heading' }),
  txt_desc: label('', { x: 16, y: 404, width: LEFT - 32, align: 'center', size: 13, lineHeight: 20, color: 'faded' }),
  txt_tsAttr: label('', { x: LEFT + 28, y: 312, width: 330, color: 'plain' }),
});
export class GMShenZhuang extends skinned(StarPage, GMShenZhuangSkin) {
  private _selectedRadio = 1;
  private figure: UIPlayerAnimation | null = null;

  protected override myCreated(): void {
    super.myCreated();
    this.figure = new UIPlayerAnimation(this.gp_model);
    for (const [i, one] of this.buttons.entries()) one.label = this.textOf(Text.extra, i + 1).split('·')[0] ?? '';
    this.radios.change.on((outfit) => this.choose(outfit));
    this.btn_link.on(TP, () => this.follow());
  }
  protected override refr(): void {
    super.refr();
    this.bindSubject(gd.gmsz);
    this.radios.selectedValue = 1;
    this.choose(1);
    this.updaRedHint();
  }
  override update(id: Note): void {
    super.update(id);
    if (id === 'outfitLevels') this.choose(this._selectedRadio);
  }
  private get buttons() {
    return [this.radio_0, this.radio_1, this.radio_2];
  }
  private textOf(text: GlobalId, outfit = this._selectedRadio): string {
    return cm.global[text]?.value.split('&')[outfit - 1] ?? '';
  }
  private get pieces(): { cloth: number; weapon: number } {
    return gd.gmsz.outfits[this._selectedRadio - 1] ?? { cloth: 0, weapon: 0 };
  }
  private get armed(): boolean {
    return !!gd.fame.ownedBy(this.selectBoby)[this.pieces.weapon];
  }
  private choose(outfit: number): void {
    this._selectedRadio = outfit;
    const { selectBoby: role, armed } = this;
    const { cloth, weapon } = this.pieces;
    this.txt_extra.markup = this.textOf(Text.extra);
    this.img_title.source = `sz_title_${outfit - 1}`;
    this.btn_link.up = this.textOf(Text.link).split('|')[0] ?? '';
    this.txt_link.text = this.armed ? '说明' : '获取';
    this.txt_desc.markup = this.textOf(Text.about);
    const level = gd.gmsz.levelOf(outfit, role);
    this.showLevel(cm.gmsz[outfit], level, (tier) => TIERS[Math.min(tier, TIERS.length - 1)] ?? EMPTY);
    this.txt_tsAttr.text = this.special(cm.gmsz[outfit]?.[level]);
    this.figure?.init2(...wearing(role, cloth, armed ? weapon : byRole(role, gd.player, gd.hero).weaponId));
  }
  /** What an attribute has now, and what the outfit's weapon adds to it. */
  private special(row: { type: number; attribute: string } | undefined): string {
    const [id = 0, bonus = 0] = this.textOf(Text.special, row?.type).split('#').map(Number);
    const score = cm.attribute_score[id];
    if (!row || !score) return '';
    const { career } = byRole(this.selectBoby, gd.player, gd.hero);
    const now = CommonUtils.getAttrMap(careerPart(row.attribute, career)).get(id) ?? 0;
    const told = (value: number) => (score.type === PERCENT ? `${Math.round(value / 100)}%` : String(value));
    return `${score.description}:${told(now)}${this.armed ? `+${told(bonus)}` : ''}`;
  }
  protected override ask(): void {
    net.GmszModel.ins().raise(this._selectedRadio, this.selectBoby);
  }
  private follow(): void {
    const [, link, rules] = this.textOf(Text.link).split('|');
    if (this.armed) uim.show(UIType.rules, new UIData(Number(rules)));
    else Logic.checkLinkOpen(link);
  }
  protected override updaRedHint(): void {
    for (const [i, one] of this.buttons.entries()) this.updateHint(one, gd.gmsz.canRise(i + 1, this.selectBoby));
  }
}
