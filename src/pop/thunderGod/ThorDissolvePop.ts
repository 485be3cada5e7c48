// Thunder-god pieces that no longer help anybody: taken apart for materials.
import { BagEquipRender } from '../../controls/BagEquipRender.ts';
import { rewardList } from '../../controls/cells.ts';
import type { Note } from '../../data/notifications.ts';
import { TP } from '../../engine/touch.ts';
import { cm, gd, net } from '../../globals.ts';
import { button, image, label, list, scroller } from '../../kit/skin.ts';
import { skinned } from '../../kit/skinned.ts';
import { ItemCol } from '../../tables/items.ts';
import { PopUpBase } from '../../ui/PopUpBase.ts';
import { popSkin } from '../../ui/popSkin.ts';
import { Logic } from '../../utils/Logic.ts';
import { pairs } from '../../utils/packed.ts';

const [WIDTH, COLUMNS] = [500, 6];
const ITEMS = 1;
/** Marks cells whose taps choose them. */
const OWN_TAPS = 2;
const ThorDissolvePopSkin = popSkin(
  { title: '碎片分解', width: WIDTH, height: 420 },
  {
    txt_tip: label('部位已达到同阶或更高，可以分解', { y: 56, width: WIDTH, align: 'center', size: 15, color: 'caption' }),
    bg: image('cell', { x: 20, y: 84, width: WIDTH - 40, height: 168, grid: 8 }),
    scro: scroller(
      { x: 36, y: 98, width: WIDTH - 64, height: 140 },
      { pieces: list(BagEquipRender, { columns: COLUMNS, gap: 12, empty: '没有可以分解的装备' }) },
    ),
    txt_gain: label('分解可获得', { x: 36, y: 286, color: 'heading' }),
    rewards: rewardList({ x: 136, y: 264 }),
    btn_dissolve: button('分 解', { x: WIDTH / 2 - 80, y: 356, width: 160, height: 44 }),
  },
);
export class ThorDissolvePop extends skinned(PopUpBase, ThorDissolvePopSkin) {
  /** By instance: what the player has chosen herself. */
  private readonly choices: Record<string, boolean> = {};

  protected override myCreated(): void {
    super.myCreated();
    this.pieces.itemTap.on((piece) => {
      const lid = String(piece?.lid);
      this.choices[lid] = !piece?.selected;
      this.setInfo();
    });
    this.btn_dissolve.on(TP, () => {
      const lids = this.offered().flatMap(({ lid, selected }) => (selected ? [lid] : []));
      if (lids.length) net.BagModel.ins().recycle(lids, ITEMS);
    });
  }
  protected override refr(): void {
    this.bindSubject(gd.bag, gd.thor);
    this.setInfo();
  }
  override update(id: Note): void {
    if (id === 'bag' || id === 'thunderPart' || id === 'thunderPartActive') this.setInfo();
  }
  /** Surplus of the player or of the hero; what the other one could still use is not chosen by itself. */
  private offered() {
    return Object.keys(cm.leishen).flatMap((group) => {
      const [own, heros] = [gd.thor.surplus(1, Number(group)), gd.thor.surplus(2, Number(group))];
      const useless = own.filter((piece) => !Logic.haveHero() || heros.includes(piece));
      return [...new Set([...own, ...heros])].map((piece) => {
        const { itemId, count, lid } = piece;
        return { itemId, count, lid, from: OWN_TAPS, selected: this.choices[lid.toString()] ?? useless.includes(piece) };
      });
    });
  }
  private setInfo(): void {
    const offered = this.offered();
    const gains: Record<number, number> = {};
    for (const { itemId, count, selected } of offered)
      for (const [id, each] of pairs(cm.item[itemId]?.[ItemCol.recycleYield])) if (selected) gains[id] = (gains[id] ?? 0) + each * count;
    this.pieces.items = offered;
    this.rewards.items = Object.entries(gains).map(([id, count]) => ({ itemId: Number(id), count }));
    const some = this.rewards.items.length > 0;
    this.txt_gain.text = some ? '分解可获得' : offered.length ? '点击选择要分解的装备' : '';
    this.btn_dissolve.enabled = some;
  }
}
