// Small prompts beside the main screen: to use what has just come, or to wear what is better.
import { itemName } from '../controls/itemName.ts';
import type { RunningText } from '../controls/RunningText.ts';
import type { GridData } from '../data/items/GridData.ts';
import { GridFactory } from '../data/items/GridFactory.ts';
import type { ItemRecord } from '../data/items/records.ts';
import { checkLink } from '../data/items/wear.ts';
import { assign } from '../engine/assign.ts';
import { TP } from '../engine/touch.ts';
import { audioManager, cm, emIns, gd, ncm, uim } from '../globals.ts';
import { Prompt } from '../homeui/Prompt.ts';
import { skinned } from '../kit/skinned.ts';
import type { Long } from '../net/Long.ts';
import { ItemCol } from '../tables/items.ts';
import { GlobalId } from '../tables/names/global.ts';
import { UIType } from '../ui/uiTypes.ts';
import { CommonUtils } from '../utils/CommonUtils.ts';
import { DateUtil } from '../utils/DateUtil.ts';
import { Logic } from '../utils/Logic.ts';
import { NoticeUseItemViewSkin, NoticeWearEquipViewSkin } from './itemPrompts.skin.ts';

/** Seconds after which a prompt goes, and after which a new player's piece is worn by itself. */
const STAYS = 10;
const WEARS_AFTER = 3;
/** Where one chooses among one's pieces. */
const HANDLING = [UIType.bag, UIType.storage, UIType.trade, UIType.auction, UIType.forge, UIType.compound];
/** Buffs of this kind let nobody change weapons. */
const DISARMED = 1088;

/** With what was built into it. */
function showName(label: RunningText, { itemId, mohun, starArm }: GridData): void {
  const { text, color } = itemName(itemId);
  assign(label, { text: (cm.mohun[mohun ?? 0]?.name ?? '') + text + (cm.star[starArm ?? 0]?.name ?? ''), color });
}

abstract class ItemPrompt extends Prompt {
  protected seconds = 0;
  protected get record(): ItemRecord {
    return this.opd.data as ItemRecord;
  }
  protected override myCreated(): void {
    super.myCreated();
    this.every(1000, () => this.goesOn && this.tick());
  }
  protected override refr(): void {
    super.refr();
    this.seconds = 0;
  }
  /** Behind a window nobody could answer. */
  protected get goesOn(): boolean {
    return this.visible && !uim.checkHasPopUI() && !uim.isCovered(this.getBounds().rectangle);
  }
  /** What has left the bag meanwhile needs no prompt. */
  protected tick(): void {
    this.seconds = this.stays ? 0 : this.seconds + 1;
    if (this.seconds >= STAYS || !gd.bag.bagDic[this.record.lid.toString()]) this.closeUI();
  }
}

export class NoticeUseItemView extends skinned(ItemPrompt, NoticeUseItemViewSkin) {
  protected override myCreated(): void {
    super.myCreated();
    this.btn_sure.on(TP, () => {
      const { itemId, lid } = this.record;
      const count = Math.min(Number(this.opd.args[0]) || 1, gd.bag.bagDic[lid.toString()]?.count ?? 0);
      this.closeUI();
      if (count) gd.bag.sendReqUseItem(count, itemId, 0, lid);
    });
    this.group_close.on(TP, () => this.closeUI());
  }
  protected override refr(): void {
    super.refr();
    const count = Number(this.opd.args[0]) || 0;
    const cell = assign(gd.forge.cloneEquip(this.record), { count });
    this.cell.data = cell;
    showName(this.txt_name, cell);
    this.txt_count.text = `数量：${count}`;
    this.txt_time.text = `(${STAYS})`;
  }
  protected override tick(): void {
    super.tick();
    if (this.inView) this.txt_time.text = `(${STAYS - this.seconds})`;
  }
  protected override closed(): void {
    super.closed();
    gd.bag.usePrompts.done();
  }
}

export class NoticeWearEquipView extends skinned(ItemPrompt, NoticeWearEquipViewSkin) {
  /** Below a level the piece is worn by itself. */
  private wears = false;
  /** Nobody reads it in a fight. */
  protected override get stays(): boolean {
    return !this.wears && gd.arpgInst.hunts;
  }
  /** What is worn by itself asks nothing, but nobody's pieces change under her hands. */
  protected override get goesOn(): boolean {
    return this.wears ? this.visible && !HANDLING.some((window) => uim.getUI(window)) : super.goesOn;
  }
  /** It gains only once the gains of the worn piece are handed on. */
  private get heir(): boolean {
    return !!this.opd.args[2];
  }
  private get owner(): Long {
    return this.opd.args[1] as Long;
  }
  private get changeType(): 1 | 2 {
    return this.owner.equals(gd.player.uid) ? 1 : 2;
  }
  protected override myCreated(): void {
    super.myCreated();
    this.addAutoEventListener(() => this.putOnTheEquip(), this.btn_sure, this.bg);
    this.group_close.on(TP, () => this.closeUI());
  }
  protected override refr(): void {
    super.refr();
    const cell = GridFactory.getEquipGrid(this.record, 0);
    this.cell.data = cell;
    if (cell) showName(this.txt_name, cell);
    this.txt_title.text = this.changeType === 1 ? '快捷装备' : '英雄快捷';
    this.txt_power.text = this.heir ? '传承后更强' : '比身上的更强';
    this.wears = !this.heir && gd.player.level < Number(cm.global[GlobalId.autoWearLevel]?.value ?? 0);
    this.txt_time.text = this.wears ? `(${WEARS_AFTER})` : '';
  }
  /** Something better may have been put on meanwhile, or what is worn was improved. */
  private get gains(): boolean {
    const slot = cm.item[this.record.itemId]?.[ItemCol.slot] ?? 0;
    const power = this.heir ? Logic.heirPowerFor(this.record, this.changeType) : Logic.piecePower(this.record);
    return power > Logic.checkNbvalue(slot, this.changeType);
  }
  protected override tick(): void {
    super.tick();
    if (this.inView && !this.gains) this.closeUI();
    if (!this.inView || !this.wears) return;
    this.txt_time.text = `(${Math.max(0, WEARS_AFTER - this.seconds)})`;
    if (this.seconds < WEARS_AFTER || !this.checkNoDisarm()) return;
    this.wear();
    this.closeUI();
  }
  /** Whether whoever gets the piece may change equipment now. */
  checkNoDisarm(): boolean {
    const { firstPlayer, firstHero } = emIns;
    if (!firstPlayer) return false;
    const buffs = (this.changeType === 1 ? firstPlayer : firstHero)?.fighterObject.arpgBuffList ?? {};
    const now = DateUtil.serverNow() / 1000;
    return !Object.values(buffs).some(({ buffId, endTime = 0 }) => cm.buff[buffId]?.bufferType === DISARMED && endTime > now);
  }
  putOnTheEquip(): void {
    if (!this.checkNoDisarm()) {
      ncm.err('缴械状态下无法更换装备');
      return;
    }
    this.wear();
    checkLink(cm.item[this.record.itemId]);
    this.closeUI();
  }
  private wear(): void {
    const { itemId, lid } = this.record;
    const slot = CommonUtils.judge8(itemId, this.changeType);
    gd.player.wearEquip(this.changeType, this.owner, slot, lid);
    audioManager.playNormal(1, slot);
  }
  protected override closed(): void {
    super.closed();
    gd.bag.removeCurWearEquipTips();
  }
}
