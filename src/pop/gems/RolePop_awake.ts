// Awakening: nine slots of player or hero, each strengthened level by level.
import { onDrop, takeOff, wornTaps } from '../../controls/wearing.ts';
import { ownPiece } from '../../controls/worn.ts';
import { AwakeEquipData } from '../../data/AwakeEquipData.ts';
import type { EquipGridData } from '../../data/items/EquipGridData.ts';
import type { Note } from '../../data/notifications.ts';
import { TP } from '../../engine/touch.ts';
import { cm, gd, ncm, net } from '../../globals.ts';
import { skinned } from '../../kit/skinned.ts';
import { Capability } from '../../shell/Capability.ts';
import { ItemCol } from '../../tables/items.ts';
import { TextId } from '../../tables/names/texts.ts';
import { loopEffect } from '../../ui/loopEffect.ts';
import { showRules } from '../../ui/showRules.ts';
import { UIBase } from '../../ui/UIBase.ts';
import { byRole } from '../../utils/byRole.ts';
import { CommonUtils } from '../../utils/CommonUtils.ts';
import { Html } from '../../utils/Html.ts';
import { AwakeRender } from './AwakeRender.ts';
import { RolepopAwakeSkin } from './RolePop_awake.skin.ts';

/** Awakening, nirvana, the bag that pays. */
const REDRAWS = new Set<Note>(['awakeSlot', 'nirvanaSlot', 'bag']);
const SPECIAL = [
  ['鸿  蒙', 63, 'golden'],
  ['混  沌', 64, 'blue'],
  ['灵  气', 65, 'bad'],
  ['天  神', 66, 'good'],
] as const;

export class RolePop_awake extends skinned(UIBase, RolepopAwakeSkin) {
  protected override myCreated(): void {
    loopEffect(this.grp_eff, 'y_sl_model', true);
    // A finger has only its taps to choose a slot.
    const tapped = wornTaps(this, undefined, !Capability.mobileUI);
    this.list_awake.choice.on(() => this.showSlot());
    this.list_awake.itemTap.on((piece) => tapped(piece as EquipGridData));
    // On the desktop the bag may lie beside the window: that takes off what is dropped on it.
    if (Capability.mobileUI)
      onDrop(this, ({ targetObj, targetData, stopP }) => {
        if (targetObj instanceof AwakeRender && targetData.type === 2 && !this.hitTest(stopP.x, stopP.y)) takeOff(targetData);
      });
    this.btn_up.on(TP, () => this.strengthen());
    this.btn_gz.on(TP, () => showRules(TextId.holySpirits));
    this.btn_attr.on(TP, () => this.showSpecial(true));
    this.btn_closeAttr.on(TP, () => this.showSpecial(false));
  }
  protected override refr(): void {
    this.bindSubject(gd.awake, gd.niepan, gd.bag);
    this.btnChangeHero();
  }
  override btnChangeHero(): void {
    this.list_awake.selectedIndex = 0;
    this.draw();
    this.showSpecial(false);
  }
  override update(id: Note): void {
    if (REDRAWS.has(id)) this.draw();
  }
  private get chosen(): EquipGridData {
    return ownPiece(AwakeEquipData.SLOTS[Math.max(0, this.list_awake.selectedIndex)] as number, this.heroType);
  }

  private draw(): void {
    const at = this.list_awake.selectedIndex;
    this.list_awake.items = AwakeEquipData.SLOTS.map((slot) => ownPiece(slot, this.heroType));
    this.list_awake.selectedIndex = at;
    this.showSlot();
    this.showSpecial(this.grp_attr.visible);
  }
  /** What the slot gives now and at its next level, and the price of that. */
  private showSlot(): void {
    const { index = 0, isNull, config } = this.chosen;
    const level = gd.awake.levelOf(index, this.heroType);
    const attributes = (at: number) => byRole(this.heroType, cm.awakeStrong[at]?.attribute, cm.awakeStrong[at]?.attribute1);
    const next = isNull ? undefined : cm.awakeStrong[level + 1];
    const full = !isNull && !next;
    const now = isNull ? '' : (attributes(level) ?? CommonUtils.getZeroAttr(attributes(level + 1)));
    const isHero = this.heroType === 2;
    this.txt_name.text = isNull ? '暂未穿戴装备' : `${config?.[ItemCol.name]}${level ? ` +${level}` : ''}`;
    this.txt_attr.markup = CommonUtils.getAttr(now, { isHero });
    this.txt_attr1.markup = CommonUtils.getAttr(isNull ? '' : attributes(full ? level : level + 1), { isCur: false, isHero });
    this.txt_now.visible = this.txt_next.visible = !isNull;
    this.addUseConsumption(next && { cost: byRole(this.heroType, next.cost, next.cost1) }, 584, 316);
    this.btn_up.label = full ? '已满级' : '升 阶';
    this.btn_up.enabled = !full;
  }
  private strengthen(): void {
    const { isNull, index } = this.chosen;
    if (isNull) ncm.err('暂未穿戴装备');
    else net.AwakeModel.ins().awaken(this.heroType, index);
  }
  private showSpecial(on: boolean): void {
    this.grp_attr.visible = on;
    const { attribute } = byRole(this.heroType, gd.player, gd.hero);
    this.txt_special.markup = SPECIAL.map(([name, id, color]) => Html.str(`${name}：${attribute[id] ?? 0}`, color)).join('\n');
  }
}
