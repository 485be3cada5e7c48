// Both bodies of player and hero, and how far they have come.
import { itemName } from '../../controls/itemName.ts';
import { TP } from '../../engine/touch.ts';
import { gd, uim } from '../../globals.ts';
import { Renderer } from '../../kit/renderer.ts';
import { button, image, label, list, skin } from '../../kit/skin.ts';
import { skinned } from '../../kit/skinned.ts';
import { updateHint } from '../../ui/marks.ts';
import { PopUpBase } from '../../ui/PopUpBase.ts';
import { popSkin } from '../../ui/popSkin.ts';
import { UIData } from '../../ui/UIData.ts';
import { UIType } from '../../ui/uiTypes.ts';
import { byRole } from '../../utils/byRole.ts';
import { Logic } from '../../utils/Logic.ts';
import { BODIES } from './bodies.ts';

const CARD = { width: 250, height: 296 };
const line = (y: number, more = {}) => ({ y, width: CARD.width, align: 'center', ...more }) as const;
class BodyCard extends skinned(
  Renderer<number>,
  skin(CARD, {
    bg: image('cell', { ...CARD, grid: 8 }),
    icon: image('', { x: 77, y: 24, width: 96, height: 96 }),
    txt_name: label('', line(130, { size: 20, color: 'heading' })),
    txt_desc: label('', line(160, { size: 14, color: 'quiet' })),
    txt_role: label('', line(188)),
    txt_hero: label('', line(212)),
    btn_go: button('淬 炼', { x: 65, y: 244, width: 120 }),
  }),
) {
  protected override createChildren(): void {
    super.createChildren();
    this.btn_go.on(TP, () => uim.show(UIType.temperedBody, new UIData(undefined, this.data)));
  }
  protected override dataChanged(): void {
    const { name, icon, desc } = BODIES[this.data] ?? { name: '', icon: '', desc: '' };
    const state = (role: number) => {
      const special = itemName(byRole(role, gd.trea.SpeIdByType, gd.trea.heroSpeIdType)[this.data]).text;
      return [Logic.getLuoMaNumber(gd.trea.rowOf(this.data, role)?.level ?? 0) || '未激活', special].filter(Boolean).join(' · ');
    };
    this.icon.source = icon;
    this.txt_name.text = name;
    this.txt_desc.text = desc;
    this.txt_role.text = `角色：${state(1)}`;
    this.txt_hero.text = Logic.haveHero() ? `英雄：${state(2)}` : '';
    updateHint(this.btn_go, gd.trea.checkAngerByType(this.data) || gd.trea.checkAngerByType(this.data, 2));
  }
}
const TreasurePopSkin = popSkin(
  { title: '淬体', width: 560, height: 380 },
  { cards: list(BodyCard, { x: 24, y: 60, columns: 2, gap: 12, virtual: false }) },
);
export class TreasurePop extends skinned(PopUpBase, TreasurePopSkin) {
  protected override myCreated(): void {
    super.myCreated();
  }
  protected override refr(): void {
    super.refr();
    this.bindSubject(gd.trea, gd.bag, gd.angler);
    this.update();
  }
  override update(): void {
    this.cards.items = Object.keys(BODIES).map(Number);
  }
}
