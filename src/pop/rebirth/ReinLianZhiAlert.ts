// The materials of rebirth: dissolved into essence, and made of it.
import { BatchDialog } from '../../alert/BatchDialog.ts';
import type { Cell } from '../../controls/BagEquipRender.ts';
import { itemCell } from '../../controls/cells.ts';
import type { Note } from '../../data/notifications.ts';
import { TP } from '../../engine/touch.ts';
import { cm, gd, ncm, net, uim } from '../../globals.ts';
import { Renderer } from '../../kit/renderer.ts';
import { button, image, label, list, skin } from '../../kit/skin.ts';
import { skinned } from '../../kit/skinned.ts';
import { ItemCol } from '../../tables/items.ts';
import type { ReinMaterialRow } from '../../tables/rules.ts';
import { PopUpBase } from '../../ui/PopUpBase.ts';
import { popSkin } from '../../ui/popSkin.ts';
import { UIData } from '../../ui/UIData.ts';
import { UIType } from '../../ui/uiTypes.ts';

const ESSENCE = 11;
const WIDTH = 456;
const ReinLianZhiItemSkin = skin(
  { width: WIDTH, height: 76 },
  {
    bg: image('cell', { width: WIDTH, height: 76, grid: 8 }),
    cell: itemCell({ x: 8, y: 8 }),
    txt_name: label('', { x: 80, y: 14, size: 17 }),
    txt_count: label('', { x: 80, y: 42, color: 'quiet' }),
    btn_split: button('', { x: 212, y: 20, width: 114 }),
    btn_make: button('', { x: 334, y: 20, width: 114 }),
  },
);
class ReinLianZhiItem extends skinned(Renderer<ReinMaterialRow>, ReinLianZhiItemSkin) {
  protected override createChildren(): void {
    super.createChildren();
    this.btn_split.on(TP, () => {
      if (gd.bag.getCount(this.data.id)) uim.show(UIType.batchRebirthMaterials, new UIData(this.data, 0));
      else ncm.err('材料不足');
    });
    this.btn_make.on(TP, () => {
      if (gd.player.curRepair >= this.data.takes) uim.show(UIType.batchRebirthMaterials, new UIData(this.data, 1));
      else ncm.err(`${cm.item[ESSENCE]?.[ItemCol.name]}不足`);
    });
  }
  protected override dataChanged(): void {
    const { id, gives, takes } = this.data;
    this.cell.data = { itemId: id, count: 1 };
    this.txt_name.text = cm.item[id]?.[ItemCol.name];
    this.txt_count.text = `拥有：${gd.bag.getCount(id, { merge: true })}`;
    this.btn_split.label = `分解 +${gives}`;
    this.btn_make.label = `炼制 -${takes}`;
  }
}

/** Opens with a material, and 1 to make it. */
export class MaterialBatch extends BatchDialog {
  private get material(): ReinMaterialRow {
    return this.opd.data as ReinMaterialRow;
  }
  private get makes(): boolean {
    return this.opd.num(0) === 1;
  }
  protected get texts() {
    return this.makes ? { title: '炼制材料', button: '炼 制' } : { title: '分解材料', button: '分 解' };
  }
  protected get item(): Cell {
    return { itemId: this.material.id, count: 1 };
  }
  protected get most(): number {
    const { id, takes } = this.material;
    return this.makes ? Math.floor(gd.player.curRepair / takes) : gd.bag.getCount(id);
  }
  protected run(count: number): void {
    const { id } = this.material;
    if (this.makes) net.RoleModel.ins().makeMaterial(id, count);
    else net.RoleModel.ins().dissolveMaterial(id, count);
    this.closeUI();
  }
}

const ReinLianZhiAlertSkin = popSkin(
  { title: '转生材料', width: WIDTH + 48, height: 384 },
  {
    txt_xiuwei: label('', { x: 24, y: 58, size: 17, color: 'heading' }),
    materials: list(ReinLianZhiItem, { x: 24, y: 92, gap: 8 }),
    txt_desc: label('分解低阶材料可得修为，炼制高阶材料消耗修为。', { x: 24, y: 350, color: 'quiet' }),
  },
);
export class ReinLianZhiAlert extends skinned(PopUpBase, ReinLianZhiAlertSkin) {
  protected override refr(): void {
    this.bindSubject(gd.player, gd.bag);
    this.draw();
  }
  override update(id: Note): void {
    if (id === 'rebirthPoints' || id === 'bag') this.draw();
  }
  private draw(): void {
    this.txt_xiuwei.text = `${cm.item[ESSENCE]?.[ItemCol.name]}：${gd.player.curRepair}`;
    this.materials.items = Object.values(cm.reinMaterial).filter((row) => row !== undefined);
  }
  protected override closed(): void {
    gd.player.sendNotif('rebirthMaterialsClosed');
  }
}
