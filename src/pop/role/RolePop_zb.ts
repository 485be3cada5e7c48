// What a role wears: cells beside its figure, and the pieces that can be seen on it.
import { dressOf } from '../../controls/dress.ts';
import { onDrop, showWorn, wearDropped, wornLists, wornTaps } from '../../controls/wearing.ts';
import { HEAD, wornPiece } from '../../controls/worn.ts';
import type { EquipGridData } from '../../data/items/EquipGridData.ts';
import type { Note } from '../../data/notifications.ts';
import type { WornChanges } from '../../data/RoleData.ts';
import { SettingId } from '../../data/settings.ts';
import { TP } from '../../engine/touch.ts';
import { audioManager, cm, dragManager, gd, net, tipsManager } from '../../globals.ts';
import { skinned } from '../../kit/skinned.ts';
import { Capability } from '../../shell/Capability.ts';
import { ResUrl } from '../../shell/ResUrl.ts';
import { ItemCol, Slot } from '../../tables/items.ts';
import { GlobalId } from '../../tables/names/global.ts';
import { UIBase } from '../../ui/UIBase.ts';
import { UIType } from '../../ui/uiTypes.ts';
import { byRole } from '../../utils/byRole.ts';
import { Logic } from '../../utils/Logic.ts';
import { clipBox } from './clipBox.ts';
import { RolePop_zbSkin } from './RolePop_zb.skin.ts';
import { slotWindows } from './slotWindows.ts';

const [WEAPON, CLOTH, SHIELD] = [1, 5, 402];
const WARDROBE = { weapon: 61, cloth: 62 } as const;
/** Pieces, wings, swords, nirvana and insurance have changed; a drag off the figure has ended. */
const REDRAWS = new Set<Note>([
  'worn',
  'heroWorn',
  'appearance',
  'swordArray',
  'nirvanaSlot',
  'pieceInsured',
  'insuranceRemoved',
  'recipeChosen',
  'setting',
]);

export class RolePop_zb extends skinned(UIBase, RolePop_zbSkin) {
  /** Not another player's. */
  protected readonly own: boolean = true;
  private closeWindows = () => {};
  /** The slot of the piece that is being dragged off the figure. */
  private carried = 0;

  private get setting(): number {
    return byRole(this.heroType, SettingId.shownWear, SettingId.heroShownWear);
  }
  protected override myCreated(): void {
    wornLists(this, this.own, [this.list_equip, this.list_lingbao, this.list_super, this.list_huiyuan]);
    this.wireFigure();
    clipBox(this.ckb_group, this.main);
    for (const box of [this.ckb_weapon, this.ckb_cloth])
      box.change.on(() => net.RoleModel.ins().keepSetting(this.setting, this.ckb_weapon.selected, this.ckb_cloth.selected, 0, 0));
    const [artifacts, zodiac] = this.own ? [UIType.artifacts, UIType.zodiac] : [UIType.otherArtifacts, UIType.otherZodiac];
    this.closeWindows = slotWindows(
      this,
      [this.btn_sq, artifacts, UIType.artifacts],
      [this.btn_sx, zodiac, UIType.zodiac],
      [this.btn_lw, UIType.dragonPatterns, UIType.dragonPatterns],
    );
    this.btn_lw.enabled = Logic.checkCondition(cm.global[GlobalId.dragonPatternsOpen]?.value);
    if (!this.own) for (const part of [this.btn_lw, this.ckb_weapon, this.ckb_cloth]) part.visible = false;
  }
  /** The parts of the figure stand for the slots that it shows. */
  private wireFigure(): void {
    const { grp_head, grp_cloth, grp_arm, grp_shield, grp_zhenfa } = this;
    const parts = [
      [grp_head, HEAD],
      [grp_cloth, [CLOTH]],
      [grp_arm, [WEAPON]],
      [grp_shield, [SHIELD]],
      [grp_zhenfa, [Slot.formation]],
    ] as const;
    for (const [part, slots] of parts) {
      const seen = () => slots.map((slot) => this.piece(slot)).find((piece) => !piece.isNull && piece.index !== this.carried);
      const look = () => {
        const piece = seen();
        if (piece) showWorn(piece);
      };
      if (Capability.mobileUI) {
        if (!this.own) part.on(TP, look);
      } else part.on('pointerover', look).on('pointerout', () => tipsManager.closeTip());
      if (!this.own) continue;
      const tapped = wornTaps(this, (piece) => (Capability.mobileUI ? look() : this.carry(piece)));
      part.on(TP, () => {
        // What lies over the others comes off first.
        const top = slots.toReversed().find((slot) => !this.piece(slot).isNull);
        if (top) tapped(this.piece(top));
      });
    }
    grp_cloth.touchEnabled = true;
    if (!this.own) return;
    // What the figure shows has no cell: it is dropped on the figure itself.
    const shown = parts.flatMap(([, slots]) => slots);
    onDrop(this, (drop) => {
      const slot = drop.targetData.type === 2 ? (cm.item[drop.targetData.id ?? 0]?.[ItemCol.slot] ?? 0) : 0;
      if (shown.includes(slot) && !drop.over && this.main.hitTest(drop.stopP.x, drop.stopP.y)) wearDropped(drop, this.heroType, slot);
    });
  }
  private piece(slot: number): EquipGridData {
    return wornPiece(this.own, slot, this.heroType);
  }

  protected override refr(): void {
    this.bindSubject(gd.player, gd.hero, gd.bag, gd.wing, gd.lingbao, gd.niepan, gd.insure, gd.jianzhen);
    this.draw();
  }
  override btnChangeHero(): void {
    this.closeWindows();
    this.draw();
  }
  override update(id: Note, payload?: unknown): void {
    if (id === 'dragEndedNowhere') this.carried = 0;
    if ((id === 'worn' || id === 'heroWorn') && payload) this.sound(payload as WornChanges);
    if (id === 'dragEndedNowhere' || REDRAWS.has(id)) this.draw();
  }
  private sound(changes: WornChanges): void {
    const worn = changes.find((change) => change?.changeEquip);
    if (worn) audioManager.playNormal(1, worn.equipIndex);
  }

  private draw(): void {
    const role = byRole(this.heroType, gd.player, gd.hero);
    const cells = (slots: readonly (number | undefined)[]) => slots.flatMap((slot) => (slot ? [this.piece(slot)] : []));
    this.list_equip.items = cells(role.equipIndex_6);
    this.list_lingbao.items = cells(role.equipIndex_4);
    this.list_super.items = cells(role.equipIndex_2);
    this.list_huiyuan.visible = this.heroType === 1;
    this.list_huiyuan.items = this.heroType === 1 ? cells(gd.player.equipIndex_3) : [];
    const { state = 0, state1 = 0 } = (this.own && gd.player.settingDic[this.setting]) || {};
    this.ckb_weapon.selected = state === 1;
    this.ckb_cloth.selected = state1 === 1;
    // Without a piece there is nothing to choose.
    this.ckb_weapon.enabled = !this.piece(WARDROBE.weapon).isNull;
    this.ckb_cloth.enabled = !this.piece(WARDROBE.cloth).isNull;
    this.drawFigure();
  }
  private drawFigure(): void {
    const dress = dressOf(this.own, this.heroType);
    const worn = { ...dress.worn, [this.carried]: undefined };
    // What the wardrobe's own looks would hide.
    if (this.ckb_weapon.selected && worn[WARDROBE.weapon]) {
      worn[WEAPON] = worn[WARDROBE.weapon];
      dress.weapon = 0;
    }
    if (this.ckb_cloth.selected && worn[WARDROBE.cloth]) {
      worn[CLOTH] = worn[WARDROBE.cloth];
      dress.cloth = 0;
    }
    this.figure.dress({ ...dress, worn });
  }
  /** Off the figure, to be dropped on the bag. */
  private carry(piece: EquipGridData): void {
    const { heroType, itemId: id, lid, index = 0, from = 0, config } = piece;
    dragManager.on(this.figure, { type: 2, heroType, id, lid, count: 1, index }, from, ResUrl.url(config?.[ItemCol.icon] ?? '', 8));
    this.carried = Logic.isSpecialZhanZhuang(index) ? index : 0;
    tipsManager.closeTip();
    this.drawFigure();
  }
}
export class OtherRolePop_zb2 extends RolePop_zb {
  protected override readonly own = false;
}
