// The magic tower: its floors, what entering costs, and the great prizes that are left.
import { BagEquipRender } from '../../controls/BagEquipRender.ts';
import type { Note } from '../../data/notifications.ts';
import { assign } from '../../engine/assign.ts';
import { TP } from '../../engine/touch.ts';
import { cm, gd, net, uim } from '../../globals.ts';
import { Renderer } from '../../kit/renderer.ts';
import { button, image, label, list, scroller, skin } from '../../kit/skin.ts';
import { skinned } from '../../kit/skinned.ts';
import { GlobalId } from '../../tables/names/global.ts';
import { QuestionId } from '../../tables/names/questions.ts';
import type { NpcRow } from '../../tables/tasks.ts';
import { fitPrizes } from '../../ui/fitPrizes.ts';
import { PopCommon } from '../../ui/PopCommon.ts';
import { PopUpBase } from '../../ui/PopUpBase.ts';
import { popSkin } from '../../ui/popSkin.ts';
import type { Tab } from '../../ui/TabHost.ts';
import { UIBase } from '../../ui/UIBase.ts';
import { UIType } from '../../ui/uiTypes.ts';
import { Html } from '../../utils/Html.ts';
import { Logic } from '../../utils/Logic.ts';
import { askForFloor } from './askForFloor.ts';

const KEY = 3000845;
const WON = 1;

/** The last kind whose condition holds; 0 for none. */
function towerKind(): number {
  const kinds = (cm.global[GlobalId.magicTowers]?.value ?? '').split('&').map((entry) => entry.split('#'));
  return Number(kinds.findLast(([, condition]) => Logic.checkCondition(condition))?.[0] ?? 0);
}
const marked = (text: string | number) => Html.str(text, Logic.getCol(57));

type Floor = { mapId: number; name: string; cost: string; index: number };
const ROW = { width: 520, height: 56 };
const GmTreasureSkin = skin(ROW, {
  bg: image('cell', { ...ROW, grid: 8 }),
  txt_name: label('', { x: 18, width: 150, height: ROW.height, valign: 'middle', size: 17 }),
  img_fuli: image('tower_fuli', { x: 140, y: 14, visible: false }),
  txt_cost: label('', { x: 210, width: 180, height: ROW.height, valign: 'middle', size: 15 }),
  btn_go: button('挑 战', { x: 400, y: 10, width: 104, height: 36 }),
});
export class GmTreasureRender extends skinned(Renderer<Floor>, GmTreasureSkin) {
  protected override createChildren(): void {
    super.createChildren();
    this.btn_go.on(TP, () => this.go());
  }
  protected override dataChanged(): void {
    const { mapId, name, cost, index } = this.data;
    const { gmTreasureFuli, gmTreasureGuan } = gd.boss;
    this.img_fuli.visible = !!gmTreasureFuli && gmTreasureFuli === mapId;
    assign(this.txt_name, { text: name, style: gmTreasureGuan >= index ? 108 : 107 });
    this.txt_cost.text = cost;
  }
  private go(): void {
    askForFloor(QuestionId.enterFloor, this.data.cost, () => net.DuplicateModel.ins().enter(this.data.mapId));
  }
}

const PanelSkin = skin(
  { width: 848, height: 460 },
  {
    img_tower: image('magic_tower', { width: 300, height: 460 }),
    txt_desc: label('', { x: 320, y: 4, width: 520, lineHeight: 24 }),
    txt_progress: label('', { x: 320, y: 84 }),
    scro: scroller({ x: 320, y: 116, width: 528, height: 304 }, { floors: list(GmTreasureRender, { gap: 6 }) }),
    txt_prizes: label('', { x: 740, y: 432, touchEnabled: true }),
  },
);
export class GmTreasurePanel extends skinned(UIBase, PanelSkin) {
  /** The tower's keeper, who may have opened it. */
  private get keeper(): NpcRow | undefined {
    return (this.opd.data as NpcRow | undefined) ?? Object.values(cm.npc).find((row) => row?.window === UIType.magicTower);
  }
  protected override myCreated(): void {
    super.myCreated();
    this.txt_prizes.markup = Html.str('查看宝藏', Logic.getCol(57), true);
    this.txt_prizes.on(TP, () => void uim.show(UIType.magicTowerPrizes));
  }
  protected override refr(): void {
    super.refr();
    this.txt_desc.markup = this.keeper?.depiction;
    const kind = towerKind();
    if (!kind) return;
    this.bindSubject(gd.boss, gd.bag);
    net.DuplicateModel.ins().askPrizes(kind);
    this.showFloors(kind);
  }
  override update(id: Note): void {
    if (id === 'welfareFloor' || id === 'towerPrizes') this.showFloors(towerKind());
    if (id === 'bag') this.showProgress();
  }
  private showProgress(): void {
    const { gmTreasureGuan } = gd.boss;
    this.txt_progress.markup = `您当前已成功挑战至第【${marked(gmTreasureGuan)}】关   剩余魔塔密匙【${marked(gd.bag.getCount(KEY, { merge: true }))}】`;
  }
  private showFloors(kind: number): void {
    this.showProgress();
    const groups = (this.keeper?.button ?? '').split('|').map((group) => group.split('&'));
    const [, ...floors] = groups.find(([first]) => Number(first) === kind) ?? [];
    this.floors.items = floors.map((floor, index) => {
      const [mapId = '', name = '', cost = ''] = floor.split('#');
      return { mapId: Number(mapId), name, cost, index };
    });
  }
}
export class GmTreasurePop extends PopCommon {
  static override readonly traits = { leadsToMap: true } as const;
  protected override tabs: Record<number, Tab> = { 0: { name: '', title: '通天魔塔', page: GmTreasurePanel } };
}

const SIZE = { width: 480, height: 360 };
const GmTreasureDialogSkin = popSkin(
  { title: '魔塔宝藏', ...SIZE },
  {
    txt_desc: label('', { y: 62, width: SIZE.width, align: 'center', size: 17 }),
    scro: scroller({ x: 36, y: 98, width: 408, height: 196 }, { prizes: list(BagEquipRender, { columns: 6, gap: 9 }) }),
    btn_ok: button('确 定', { x: 170, y: 304, width: 140, height: 42 }),
  },
);
export class GmTreasureDialog extends skinned(PopUpBase, GmTreasureDialogSkin) {
  private kind = 0;

  protected override myCreated(): void {
    super.myCreated();
    this.btn_ok.on(TP, () => this.closeUI());
  }
  protected override refr(): void {
    super.refr();
    this.kind = towerKind();
    if (!this.kind) return;
    this.bindSubject(gd.boss);
    net.DuplicateModel.ins().askPrizes(this.kind);
  }
  override update(id: Note): void {
    if (id !== 'towerPrizes') return;
    const prizes = (gd.boss.gmTreasure[this.kind] ?? []).filter((one) => one !== undefined);
    this.txt_desc.markup = `再挑战${marked(`${prizes.length - gd.boss.gmTreasureGuan}关`)}可掉落所有大奖`;
    this.prizes.items = prizes.map(({ itemId, count, state }) => ({ itemId, count, selected: state >= WON }));
    fitPrizes(this, this.scro, this.prizes, 196);
  }
}
