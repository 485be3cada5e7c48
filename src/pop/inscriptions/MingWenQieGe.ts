// Raw stones are cut open, one by one or by themselves: some hold an inscription. So many cuts bring a reward.
import { BagEquipRender } from '../../controls/BagEquipRender.ts';
import { itemCell } from '../../controls/cells.ts';
import { itemName } from '../../controls/itemName.ts';
import type { ItemRecord } from '../../data/items/records.ts';
import type { Note } from '../../data/notifications.ts';
import { Milestone } from '../../data/StoneCuts.ts';
import { assign } from '../../engine/assign.ts';
import { TP } from '../../engine/touch.ts';
import { cm, gd, net, uim } from '../../globals.ts';
import { button, checkBox, group, image, label, list, progressBar } from '../../kit/skin.ts';
import { skinned } from '../../kit/skinned.ts';
import { ItemCol } from '../../tables/items.ts';
import { loopEffect } from '../../ui/loopEffect.ts';
import { PopUpBase } from '../../ui/PopUpBase.ts';
import { popSkin } from '../../ui/popSkin.ts';
import { Repeated } from '../../ui/Repeated.ts';
import { UIType } from '../../ui/uiTypes.ts';
import { CommonUtils } from '../../utils/CommonUtils.ts';
import { pairs } from '../../utils/packed.ts';
import { drawLine } from './MingWenDrawLine.ts';

const RAW = 229;
const EVERY = 500;
const PLACES = 8;
const RUNE_MONEY = 11;

class MingWenQieGeItem extends BagEquipRender {
  protected override readonly framed = true;
}
const [WIDTH, HEIGHT] = [720, 500];
const STONE = { x: 260, y: 96, width: 200, height: 200 };
const middle = { x: 160, width: 400, align: 'center' } as const;
const MingWenQieGeSkin = popSkin(
  { title: '原石切割', width: WIDTH, height: HEIGHT },
  {
    left: list(MingWenQieGeItem, { x: 60, y: 84, gap: 14, virtual: false }),
    right: list(MingWenQieGeItem, { x: WIDTH - 120, y: 84, gap: 14, virtual: false }),
    mainGro: group({ x: 360, y: 196 }, {}),
    img: image('', STONE),
    effGro: group({ x: 360, y: 196 }, {}),
    touch: drawLine({ x: 180, y: 64, width: 360, height: 250 }),
    found: itemCell({ x: 330, y: 166, visible: false }),
    img_desc: label('在原石上划一刀', { ...middle, y: 62, size: 18, color: 'heading' }),
    txt_name: label('', { ...middle, y: 302 }),
    checkbox: checkBox('自动切割', { x: 447, y: 368 }),
    btn: button('切 割', { main: true, x: 285, y: 360, width: 150, height: 40 }),
    bar: progressBar({ x: 100, y: 440, width: 400, height: 18 }),
    txt_progress: label('', {
      x: 100,
      y: 440,
      width: 400,
      height: 18,
      align: 'center',
      valign: 'middle',
      size: 13,
      color: 0xffffff,
      stroke: 3,
    }),
    btn_reward: button('领取奖励', { x: 520, y: 430, width: 120 }),
  },
);
export class MingWenQieGe extends skinned(PopUpBase, MingWenQieGeSkin) {
  private stones: ItemRecord[] = [];
  private chosen: ItemRecord | undefined;
  private readonly auto = new Repeated(
    this,
    EVERY,
    () => {
      const held = ([id, count]: [number, number]) =>
        (id === RUNE_MONEY ? gd.player.curRepair : gd.bag.getCount(id, { merge: true })) >= count;
      if (this.chosen && this.cost && pairs(this.cost).every(held)) this.huangImg();
      else this.auto.stop();
    },
    (runs) => {
      this.checkbox.selected = runs;
    },
  );

  protected override myCreated(): void {
    super.myCreated();
    loopEffect(this.mainGro, 'mingwen/mwQgEff0', true, -120, -90);
    this.left.itemTap.on((_cell, at) => this.choose(this.stones[at] ?? this.chosen));
    this.right.itemTap.on((_cell, at) => this.choose(this.stones[at + PLACES / 2] ?? this.chosen));
    this.btn.on(TP, () => {
      this.auto.stop();
      this.huangImg();
    });
    this.checkbox.change.on((on) => (on ? this.auto.start() : this.auto.stop()));
    this.btn_reward.on(TP, () => {
      if (gd.xunbao.judgestone() === Milestone.due) for (const count of gd.xunbao.stonerewardArr) net.HuntModel.ins().claimCuts(count);
      else uim.show(UIType.stoneRewards);
    });
  }
  protected override refr(): void {
    super.refr();
    net.HuntModel.ins().askCuts();
    this.bindSubject(gd.bag, gd.mingwen, gd.xunbao, gd.forge);
    // Opened from the bag, with the stone that lies there.
    this.chosen = gd.bag.bagDic[String(this.opd.data)] ?? this.chosen;
    this.showList();
    this.showProgress();
  }
  override update(id: Note, payload?: unknown): void {
    if (id === 'bag') this.showList();
    if (id === 'cutDrawn') this.huangImg();
    if (id === 'stoneCut') this.showResult(Number(payload));
    if (id === 'cutStones') this.showProgress();
  }

  private showList(): void {
    this.stones = gd.bag.itemList.filter(({ itemId }) => cm.item[itemId]?.[ItemCol.useType] === RAW);
    const cells = Array.from({ length: PLACES }, (_, at) => {
      const stone = this.stones[at];
      return stone ? { itemId: stone.itemId, lid: stone.lid, from: 10 } : { isNull: true };
    });
    this.left.items = cells.slice(0, PLACES / 2);
    this.right.items = cells.slice(PLACES / 2);
    const same = this.stones.find(({ lid }) => this.chosen?.lid.equals(lid));
    this.choose(same ?? this.stones[0], !!this.chosen && !same);
  }
  /** After a cut the result stays to be seen. */
  private choose(stone: ItemRecord | undefined, keepsResult = false): void {
    this.chosen = stone;
    const at = stone ? this.stones.indexOf(stone) : -1;
    this.left.selectedIndex = at < PLACES / 2 ? at : -1;
    this.right.selectedIndex = at >= PLACES / 2 ? at - PLACES / 2 : -1;
    const cost = this.cost;
    this.addUseConsumption(cost ? { cost, needShowAll: true, row: false } : null, 290, 330);
    this.btn.enabled = !!stone;
    if (keepsResult) return;
    this.found.visible = false;
    this.img.source = 'icon_yuanshi_03';
    this.img.alpha = stone ? 1 : 0.3;
    this.img_desc.text = stone ? '在原石上划一刀' : '背包中没有原石';
    assign(this.txt_name, itemName(stone?.itemId));
  }
  private get cost(): string | undefined {
    const { itemId = 0, stoneLevel = 0 } = this.chosen ?? {};
    return cm.yuanshi[itemId]?.[stoneLevel]?.cost;
  }
  /** The cut itself; chance decides at the server. */
  private huangImg(): void {
    if (this.chosen) net.MingwenModel.ins().cut(this.chosen.lid);
  }
  private showResult(inscription: number): void {
    this.img.source = inscription ? 'icon_yuanshi_03_2' : 'icon_yuanshi_03_1';
    this.img_desc.text = inscription ? '切出了铭文！' : '石头里什么也没有';
    this.found.visible = !!inscription;
    this.found.data = inscription ? { itemId: inscription } : { isNull: true };
    assign(this.txt_name, itemName(inscription));
    CommonUtils.showonceEffect(inscription ? 'mingwen/mwQgSucEff' : 'mingwen/mwQgFailEff', this.effGro, -120, -120);
  }

  private showProgress(): void {
    const answer = gd.xunbao.judgestone();
    const count = gd.xunbao.stoneTime;
    const goal = gd.xunbao.nextGoal;
    this.txt_progress.text = `切割次数 ${count}/${goal}`;
    assign(this.bar, { maximum: Math.max(1, goal), value: Math.min(count, goal) });
    this.btn_reward.label = answer === Milestone.allTaken ? '已全部领取' : '领取奖励';
    this.updateHint(this.btn_reward, answer === Milestone.due);
    this.updateUIEff(this.btn_reward, answer === Milestone.due ? 'btn-glow' : null);
  }
}
