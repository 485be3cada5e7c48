// The souls of the four sacred beasts: each level strengthens whoever carries them.
import { itemCell } from '../../controls/cells.ts';
import { nowAndNext } from '../../controls/nowAndNext.ts';
import type { Note } from '../../data/notifications.ts';
import { soulAsks } from '../../data/sacredBeasts.ts';
import { TP } from '../../engine/touch.ts';
import { cm, gd, net } from '../../globals.ts';
import { Renderer } from '../../kit/renderer.ts';
import { button, image, label, list, skin } from '../../kit/skin.ts';
import { skinned } from '../../kit/skinned.ts';
import { updateHint } from '../../ui/marks.ts';
import { UIBase } from '../../ui/UIBase.ts';
import { Logic } from '../../utils/Logic.ts';
import { pairs } from '../../utils/packed.ts';
import { PAGE } from './RolePop_shenxuan.skin.ts';

type Soul = { herotype: number; seltype: number };
const levelOf = ({ herotype, seltype }: Soul) => gd.shenxuan.getShenxuanZfInfo(herotype, seltype).level;
const CARD = { width: 200, height: 100 };
class shengshouRender extends skinned(
  Renderer<Soul>,
  skin(CARD, {
    bg: image('cell', { ...CARD, grid: 8 }),
    img_beast: image('', { x: 6, y: 28, width: 44, height: 44 }),
    txt_name: label('', { x: 52, width: 80, height: CARD.height, align: 'center', valign: 'middle', size: 14, color: 'heading' }),
    cell: itemCell({ x: 132, y: 20, touchEnabled: false, touchChildren: false }),
    suo: image('padlock', { x: 146, y: 34, width: 32, height: 32, touchEnabled: false }),
  }),
) {
  protected override dataChanged(): void {
    const { herotype, seltype } = this.data;
    const level = levelOf(this.data);
    const rows = cm.shenxuanzengfu[seltype];
    const [[itemId, count] = [0, 0]] = pairs(soulAsks(rows?.[1], herotype).cost);
    const isOpen = Logic.checkCondition(soulAsks(rows?.[level || 1], herotype).condition);
    this.txt_name.text = `${rows?.[1]?.name ?? ''}+${level}`;
    this.img_beast.source = `shenxuan_beast${seltype}`;
    this.suo.visible = !isOpen;
    this.cell.visible = isOpen;
    this.cell.data = { itemId, count };
  }
  protected override selectedChanged(): void {
    this.bg.source = this.selected ? 'cell-on' : 'cell';
  }
}

const LEFT = CARD.width + 12;
const SIDE = PAGE.width - LEFT;
const [NOW, THEN] = [LEFT + 60, LEFT + 360];
const heading = { y: 24, size: 18, color: 'heading' } as const;
const column = { y: 64, width: 220, lineHeight: 30 } as const;
const words = { y: 224, width: 230, lineHeight: 24 } as const;
const shenxuan_soulSkin = skin(PAGE, {
  hzList: list(shengshouRender, { gap: 6, virtual: false }),
  bg: image('cell', { x: LEFT, width: SIDE, height: PAGE.height, grid: 8 }),
  txt_now: label('当前', { x: NOW, ...heading }),
  txt_next: label('下一级', { x: THEN, ...heading }),
  curData: label('', { x: NOW, ...column }),
  nextData: label('', { x: THEN, ...column }),
  txt_desc0: label('', { x: NOW, ...words }),
  txt_desc1: label('', { x: THEN, ...words }),
  img_arrow: image('img_arrow', { x: LEFT + 298, y: 110, width: 28, height: 28 }),
  btn_up: button('提 升', { main: true, x: LEFT + (SIDE - 160) / 2, y: 362, width: 160, height: 40 }),
});
export class shenxuan_soul extends skinned(UIBase, shenxuan_soulSkin) {
  /** The chosen soul. */
  private index = 1;

  protected override myCreated(): void {
    super.myCreated();
    this.hzList.choice.on(({ seltype }) => {
      this.index = seltype;
      this.selectByIndex();
    });
    this.btn_up.on(TP, () => net.ShenxuanEquipModel.ins().raiseSoul(this.heroType, this.index));
  }
  protected override refr(): void {
    super.refr();
    this.bindSubject(gd.shenxuan, gd.bag);
    this.btnChangeHero();
  }
  override btnChangeHero(): void {
    this.index = 1;
    this.updateShenqi();
  }
  override update(id: Note): void {
    if (id === 'beastAmplified') this.updateShenqi();
    if (id !== 'bag') return;
    this.showzfHint();
    this.showCost();
    gd.angler.checkshenxuanhzHint();
  }
  private updateShenqi(): void {
    const souls = Object.keys(cm.shenxuanzengfu).map(Number);
    this.hzList.items = souls.map((seltype) => ({ herotype: this.heroType, seltype }));
    this.hzList.selectedIndex = souls.indexOf(this.index);
    this.showzfHint();
    this.selectByIndex();
  }
  private next(soul: Soul) {
    return cm.shenxuanzengfu[soul.seltype]?.[levelOf(soul) + 1];
  }
  private get chosen(): Soul {
    return { herotype: this.heroType, seltype: this.index };
  }
  private selectByIndex(): void {
    const now = cm.shenxuanzengfu[this.index]?.[levelOf(this.chosen)];
    const next = this.next(this.chosen);
    nowAndNext([this.curData, this.nextData], this.heroType, now, next);
    this.txt_desc0.markup = now?.txt ?? '';
    this.txt_desc1.markup = next?.txt ?? '';
    this.img_arrow.visible = this.btn_up.enabled = !!next;
    this.showCost();
  }
  private showCost(): void {
    const next = this.next(this.chosen);
    const { cost = '' } = soulAsks(next, this.heroType);
    this.addUseConsumption(next && { cost, addbol: true }, LEFT + (SIDE - 160) / 2, 328);
  }
  private showzfHint(): void {
    for (const [at, soul] of this.hzList.items.source.entries()) {
      const next = this.next(soul);
      const { condition, cost } = soulAsks(next, soul.herotype);
      const [[item, count] = [0, 0]] = pairs(cost);
      updateHint(this.hzList.row(at), !!next && gd.bag.getCount(item) >= count && Logic.checkCondition(condition), -6, 6);
    }
  }
}
