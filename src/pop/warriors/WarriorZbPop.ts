// The equipment of warriors: ten pieces, which as a set give more; the player can look like the main card.
import { EquipItemRender } from '../../controls/EquipItemRender.ts';
import type { EquipGridData } from '../../data/items/EquipGridData.ts';
import type { Note } from '../../data/notifications.ts';
import { assign } from '../../engine/assign.ts';
import { TP } from '../../engine/touch.ts';
import { cm, gd, net, tipsManager } from '../../globals.ts';
import { button, group, image, label, list, skin } from '../../kit/skin.ts';
import { skinned } from '../../kit/skinned.ts';
import { Long } from '../../net/Long.ts';
import { Capability } from '../../shell/Capability.ts';
import type { CardEquipRow } from '../../tables/cards.ts';
import { ItemCol } from '../../tables/items.ts';
import { TextId } from '../../tables/names/texts.ts';
import { showRules } from '../../ui/showRules.ts';
import { tapRule } from '../../ui/tapRule.ts';
import { UIBase } from '../../ui/UIBase.ts';
import { CommonUtils } from '../../utils/CommonUtils.ts';
import { Logic } from '../../utils/Logic.ts';
import { splitNum } from '../../utils/packed.ts';
import { UIPlayerAnimation } from '../../world/animation/UIPlayerAnimation.ts';

const SLOTS = Array.from({ length: 10 }, (_, i) => 501 + i);
const [WORN, OWN, ROLE] = [8, 2, 1];
const RIGHT = 480;
const WarriorZbSkin = skin(
  { width: 848, height: 460 },
  {
    bg: image('cell', { width: RIGHT - 16, height: 460, grid: 8 }),
    animalGro: group({ x: (RIGHT - 16) / 2, y: 320 }, {}),
    equipItems: list(EquipItemRender, { x: 32, y: 36, columns: 2, gapX: 280, gapY: 18, virtual: false }),
    btn_fs: button('穿戴外观', { main: true, x: 162, y: 400, width: 140, height: 42 }),
    bg_side: image('cell', { x: RIGHT, width: 848 - RIGHT, height: 460, grid: 8 }),
    txt_total: label('装备属性', { x: RIGHT + 24, y: 20, size: 18, color: 'heading' }),
    curData: label('', { x: RIGHT + 24, y: 56, width: 320, lineHeight: 28 }),
    img_desc: button('规 则', { x: 742, y: 404, width: 90 }),
  },
);

/** What a whole set of one kind gives: the bonus of its weakest piece. */
export function setBonus(items: readonly number[]): string {
  const rows = Object.values(cm.cardEquip).flatMap((row) => row ?? []);
  const fitting = items.flatMap((id) => rows.filter(({ subType }) => splitNum(subType, '#').includes(id)));
  const weakest = fitting.reduce<CardEquipRow | undefined>((least, row) => (least && least.rank <= row.rank ? least : row), undefined);
  return items.length === SLOTS.length && weakest && fitting.every(({ type }) => type === weakest.type) ? weakest.attribute : '';
}

export class WarriorZbPop extends skinned(UIBase, WarriorZbSkin) {
  private figure: UIPlayerAnimation | null = null;

  protected override myCreated(): void {
    this.figure = new UIPlayerAnimation(this.animalGro, 0, 0);
    const tapped = tapRule<EquipGridData>(
      this,
      (piece) => {
        // The mouse has its tooltip by resting on the piece.
        if (!Capability.mobileUI) return;
        const { x, y } = this.equipItems.toGlobal({ x: 80, y: 80 });
        tipsManager.showTips(0, Logic.getEquipCopy(piece, x, y), OWN);
      },
      ({ index = 0 }) => net.EquipModel.ins().wear(ROLE, Long.Zero, index),
    );
    this.equipItems.itemTap.on((piece) => piece?.itemId && tapped(piece as EquipGridData));
    this.btn_fs.on(TP, () => this.robe && net.TitleModel.ins().wear(this.robe, ROLE));
    this.img_desc.on(TP, () => showRules(TextId.warriorEquipment));
  }
  protected override refr(): void {
    this.bindSubject(gd.player, gd.warrior, gd.fame);
    this.setEquipInfo();
    this.updateModel();
  }
  override update(id: Note): void {
    if (id === 'cardsInUse') this.setEquipInfo();
    if (id === 'cardFormation') this.updateModel();
    if (id === 'wardrobeGained' || id === 'wardrobeLost') this.offerRobe();
  }
  /** What whoever leads with the main card may wear; 0 for nothing. */
  private get robe(): number {
    return Number(cm.item[gd.warrior.fighters()[0]?.itemId ?? 0]?.[ItemCol.useParam]) || 0;
  }
  private offerRobe(): void {
    const worn = !!this.robe && gd.fame.isWorn(this.robe, ROLE);
    this.btn_fs.label = worn ? '外观已穿戴' : '穿戴外观';
    this.btn_fs.enabled = !!this.robe && !worn;
  }
  private setEquipInfo(): void {
    const equips = gd.player.CardEquipsAll[gd.player.uid.toString()]?.equips ?? {};
    this.equipItems.items = SLOTS.map((index) => {
      const piece = equips[index];
      if (!piece) return { isNull: true, index, from: WORN };
      return assign(gd.forge.cloneEquip(piece as never), { index, from: WORN, config: cm.item[piece.itemId] });
    });
    const worn = SLOTS.flatMap((index) => equips[index]?.itemId ?? []);
    const lists = [...worn.map((id) => cm.item[id]?.[ItemCol.attributes]), setBonus(worn)];
    const sum = CommonUtils.getNewAttr(lists.map((one) => CommonUtils.getAttributeBycareer(one, gd.player.career)));
    this.curData.markup = sum ? CommonUtils.getAttr(sum) : '';
  }
  private updateModel(): void {
    this.offerRobe();
    if (!gd.warrior.fighters()[0]) return;
    const { sex, equipInfo, weaponId } = gd.player;
    const plain = (slot: number) => equipInfo[slot]?.itemId ?? 0;
    const [weapon, hat] = [Logic.getStarItemIdByEquip(equipInfo[1]), plain(401) || plain(4)];
    this.figure?.init2(sex, weapon, 0, plain(402), hat, plain(406), this.robe, weaponId, 1.8);
  }
}
