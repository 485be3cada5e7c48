// The guild's crystals: a ring of four, handed in one by one; equal ones bring more.
import { BagEquipRenderJingHe, type SignedCell } from '../../controls/BagEquipRenderJingHe.ts';
import type { Note } from '../../data/notifications.ts';
import { assign } from '../../engine/assign.ts';
import { grey } from '../../engine/filters.ts';
import { TP } from '../../engine/touch.ts';
import { clock, cm, gd, ncm, net } from '../../globals.ts';
import { Renderer } from '../../kit/renderer.ts';
import { button, group, image, label, list, skin } from '../../kit/skin.ts';
import { skinned } from '../../kit/skinned.ts';
import { ResUrl } from '../../shell/ResUrl.ts';
import { ItemCol } from '../../tables/items.ts';
import { GlobalId } from '../../tables/names/global.ts';
import { TextId } from '../../tables/names/texts.ts';
import { Awaited } from '../../ui/Awaited.ts';
import { PopCommon } from '../../ui/PopCommon.ts';
import { showRules } from '../../ui/showRules.ts';
import type { Tab } from '../../ui/TabHost.ts';
import { UIBase } from '../../ui/UIBase.ts';
import { BoxUtil } from '../../utils/BoxUtil.ts';
import { CommonUtils } from '../../utils/CommonUtils.ts';
import { Logic } from '../../utils/Logic.ts';
import { pairs, splitNum } from '../../utils/packed.ts';
import { type Equals, equalsOf } from './equals.ts';

const [HEADS, ICONS] = [57, 8];
const RING = 4;
/** Boxes of rewards, and the sign on what is in them. */
const BASE = [GlobalId.crystalRewards, 'ct_icon_glhd'] as const;
const CARD = [GlobalId.crystalCard, 'ct_icon_djcard'] as const;
const EQUALS: Record<number, readonly [box: GlobalId, sign: string] | undefined> = {
  2: [GlobalId.crystalPairs, 'ct_icon_sxlz'],
  3: [GlobalId.crystalTriples, 'ct_icon_lzsy'],
};
const MARKS: Record<number, string | undefined> = { 2: 'ct_txt_sxlz', 3: 'ct_txt_lzsy' };
const [TURN, REST] = [400, 200];

type Crystal = { cfgId: number; isComplete: boolean; index: number };

const ITEM = { width: 204, height: 206 };
const line = { width: ITEM.width, align: 'center' } as const;
const CrystalTaskItemSkin = skin(ITEM, {
  card: group(
    { x: ITEM.width / 2 },
    {
      bg: image('cell', { ...ITEM, grid: 8 }),
      img_head: image('', { x: 74, y: 10, width: 56, height: 56 }),
      img_pair: image('', { x: 4, y: 26 }),
      txt_title: label('', { y: 68, size: 17, color: 'heading', touchEnabled: true, ...line }),
      txt_desc: label('', {
        x: 8,
        y: 94,
        width: ITEM.width - 16,
        height: 40,
        size: 14,
        lineHeight: 20,
        align: 'center',
        valign: 'middle',
        touchEnabled: true,
      }),
      txt_cost: label('', { y: 138, size: 15, touchEnabled: true, ...line }),
      img_slot: image('cell', { x: 146, y: 14, width: 48, height: 48, grid: 8, touchEnabled: true }),
      img_add: image('btn_add', { x: 158, y: 26, width: 24, height: 24, touchEnabled: true }),
      img_crystal: image('', { x: 148, y: 16, width: 44, height: 44 }),
      img_done: image('img_ywc', { x: 68, y: 162 }),
      btn_submit: button('提 交', { x: 12, y: 164, width: 86, height: 32 }),
      btn_go: button('前 往', { x: 106, y: 164, width: 86, height: 32 }),
      img_mask: image('panel', { ...ITEM, grid: 48, visible: false }),
    },
  ),
});
type Row = { taskInfo: Crystal; isLianzhu: Equals };
export class CrystalTaskItem extends skinned(Renderer<Row>, CrystalTaskItemSkin) {
  protected override createChildren(): void {
    super.createChildren();
    this.card.pivot.x = ITEM.width / 2;
    const act = (run: () => void) => () => {
      gd.task.isCrystalTask = false;
      run();
    };
    for (const part of [this.btn_go, this.txt_title, this.txt_desc, this.txt_cost])
      part.on(
        TP,
        act(() => this.go()),
      );
    this.btn_submit.on(
      TP,
      act(() => this.submit()),
    );
    for (const part of [this.img_slot, this.img_add])
      part.on(
        TP,
        act(() => CommonUtils.quickGetItem(this.cost[0])),
      );
    this.owns(() => clock.stopTweens(this.card.scale));
  }
  private get row() {
    return cm.jinghetask[this.data.taskInfo.cfgId];
  }
  private get cost(): readonly [itemId: number, count: number] {
    const [itemId = 0, count = 0] = pairs(this.row?.cost)[0] ?? [];
    return [itemId, count];
  }
  protected override dataChanged(): void {
    const { taskInfo, isLianzhu } = this.data;
    const { row } = this;
    const [title = '', desc = ''] = row?.tips1.split('#') ?? [];
    const [itemId, count] = this.cost;
    this.img_head.source = ResUrl.url(cm.getMonsterConfig(row?.showboss ?? 0)?.head ?? '', HEADS);
    this.txt_title.text = title;
    this.txt_desc.text = desc;
    assign(this.txt_cost, { text: `提交${Logic.priceName(itemId)}${count}`, style: 32 });
    this.img_pair.source = (taskInfo.cfgId === isLianzhu.id && MARKS[isLianzhu.maxShowTime]) || '';
    const running = !!gd.task.jingheSubmitData?.hasTask;
    const done = running && taskInfo.isComplete;
    const open = running && !done;
    this.img_done.visible = this.img_crystal.visible = done;
    this.img_crystal.source = done ? ResUrl.url(cm.item[itemId]?.[ItemCol.icon] ?? itemId, ICONS) : '';
    this.btn_submit.visible = this.btn_go.visible = this.img_add.visible = open;
    this.img_slot.visible = running;
    this.touchChildren = !done;
    for (const part of [this.txt_title, this.txt_desc, this.txt_cost]) part.touchEnabled = open;
    if (gd.task.isCrystalTask) this.turnOver();
  }
  /** First its back is seen, then the new task. */
  private turnOver(): void {
    const { scale } = this.card;
    const mirror = () => {
      scale.x = -1;
    };
    clock.stopTweens(scale);
    mirror();
    this.img_mask.visible = true;
    clock
      .tween(scale)
      .to({ x: 1 }, TURN)
      .wait(REST)
      .call(() => {
        this.img_mask.visible = false;
        mirror();
      })
      .to({ x: 1 }, TURN)
      .call(() => {
        gd.task.isCrystalTask = false;
      });
  }
  private submit(): void {
    const { cfgId, index } = this.data.taskInfo;
    net.TaskModel.ins().handInCrystal(cfgId, index);
    const host = this.parent;
    if (host && Logic.checkCostItems(this.row?.cost))
      CommonUtils.showonceEffect('task_complete', host, host.width / 2 - 250, host.height / 2 - 200);
  }
  private go(): void {
    const deliver = this.row?.deliver ?? '';
    const [kind] = splitNum(deliver, '#');
    if (kind !== 1 || deliver.split('#')[3]) Logic.checkLinkOpen2(deliver);
  }
}

const CrystalTaskSkin = skin(
  { width: 848, height: 460 },
  {
    tasks: list(CrystalTaskItem, { columns: RING, gap: 10 }),
    txt_rewards: label('任务奖励', { y: 226, size: 15, color: 'caption' }),
    rewards: list(BagEquipRenderJingHe, { y: 254, columns: Number.POSITIVE_INFINITY, gap: 12 }),
    txt_own: label('', { y: 354 }),
    txt_guild: label('', { y: 380 }),
    btn_help: button('规则', { y: 416, width: 72, height: 30 }),
    btn_refresh: button('', { x: 215, y: 372, width: 140, height: 42 }),
    txt_free: label('', { x: 215, y: 420, width: 140, align: 'center', size: 15 }),
    btn_accept: button('一键接取', { main: true, x: 680, y: 384, width: 160, height: 46 }),
    btn_claim: button('领取奖励', { x: 680, y: 384, width: 160, height: 46 }),
  },
);
export class CrystalTaskView extends skinned(UIBase, CrystalTaskSkin) {
  /** A crystal of the ring is still missing. */
  private warning = false;
  /** Without new ones no card turns over. */
  private readonly changing = new Awaited(this, () => {
    gd.task.isCrystalTask = false;
  });

  protected override myCreated(): void {
    super.myCreated();
    const tasks = net.TaskModel.ins();
    this.btn_refresh.on(TP, () => {
      if (this.warning) {
        ncm.err('请先完成所有任务！');
        return;
      }
      tasks.refreshCrystals();
      gd.task.isCrystalTask = true;
      this.changing.begin();
    });
    this.btn_help.on(TP, () => void showRules(TextId.crystalTasks));
    this.btn_accept.on(TP, () => {
      gd.task.isCrystalTask = false;
      tasks.acceptCrystals();
    });
    this.btn_claim.on(TP, () => tasks.claimCrystals());
  }
  protected override refr(): void {
    super.refr();
    gd.task.isCrystalTask = false;
    this.bindSubject(gd.task, gd.bag);
    net.TaskModel.ins().askCrystals();
    this.showBoard();
  }
  override update(id: Note): void {
    if (id === 'demonTasks' || id === 'crystalTasks' || id === 'tasks') this.showBoard();
    if (id === 'bag') this.showBottom();
  }
  private get crystals(): Crystal[] {
    return gd.task.crystalTaskList.filter((one) => one !== undefined);
  }
  private showBoard(): void {
    const isLianzhu = equalsOf(this.crystals.map(({ cfgId }) => cfgId));
    this.tasks.items = this.crystals.map((taskInfo) => ({ taskInfo, isLianzhu }));
    this.showRewards(isLianzhu.maxShowTime);
    this.showRing();
    this.showBottom();
  }
  private showRewards(equal: number): void {
    const part = (gd.task.jingheSubmitData?.curWheel ?? 0) < 2 ? 0 : 1;
    const cells = ([key, sign]: readonly [GlobalId, string]): SignedCell[] => {
      const box = splitNum(cm.global[key]?.value.split('|')[part], '#')[1];
      return BoxUtil.getItemOrBox(box).map(({ itemId, count }) => ({ itemId, count: count ?? 1, sign }));
    };
    const base = cells(BASE);
    if (base[0]) base[0].sign = '';
    const more = EQUALS[equal];
    this.rewards.items = [...base, ...cells(CARD), ...(more ? cells(more) : [])];
  }
  private showRing(): void {
    const running = !!gd.task.jingheSubmitData?.hasTask;
    const known = this.crystals.filter(({ cfgId }) => cm.jinghetask[cfgId]);
    this.warning = running && known.some(({ isComplete }) => !isComplete);
    const ready = running && !this.warning && known.length >= RING;
    this.btn_accept.visible = this.btn_refresh.visible = !running;
    this.btn_claim.visible = running;
    this.btn_claim.filters = ready ? null : [grey()];
    this.btn_claim.touchEnabled = ready;
    this.updateHint(this.btn_claim, ready, -6, 4);
  }
  private showBottom(): void {
    const { finishCount, guildFinishCount, crystalFreeCount, jingheSubmitData } = gd.task;
    this.txt_own.text = `今日完成次数：${finishCount}`;
    this.txt_guild.text = `本周行会完成次数：${guildFinishCount}`;
    const running = !!jingheSubmitData?.hasTask;
    const free = crystalFreeCount > 0;
    this.btn_refresh.label = free ? '免费刷新' : '一键刷新';
    this.txt_free.text = !running && free ? `(${crystalFreeCount}/${cm.global[GlobalId.crystalChanges]?.value})` : '';
    const cost = running || free ? undefined : cm.global[GlobalId.crystalChangePrice]?.value;
    this.addUseConsumption(cost ? { cost, costStr: '消耗：' } : null, 215, 420);
  }
}
export class CrystalTaskPop extends PopCommon {
  static override readonly traits = { leadsToMap: true } as const;
  protected override tabs: Record<number, Tab> = { 0: { name: '', title: '晶核任务', page: CrystalTaskView } };
}
