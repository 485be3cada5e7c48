// The levels of goals: what the chosen one brings, what it asks for, and its reward.
import { flyItems } from '../../controls/flyItems.ts';
import { Prize } from '../../data/GoalVipData.ts';
import type { Note } from '../../data/notifications.ts';
import { assign } from '../../engine/assign.ts';
import { TP } from '../../engine/touch.ts';
import { cm, gd, ncm, net, uim } from '../../globals.ts';
import { Image } from '../../kit/image.ts';
import { skinned } from '../../kit/skinned.ts';
import { loopEffect } from '../../ui/loopEffect.ts';
import { UIEffect } from '../../ui/marks.ts';
import { UIBase } from '../../ui/UIBase.ts';
import { UIType } from '../../ui/uiTypes.ts';
import { BoxUtil } from '../../utils/BoxUtil.ts';
import { Logic } from '../../utils/Logic.ts';
import { splitNum } from '../../utils/packed.ts';
import { GoalVipPanelSkin, PITCH } from './GoalVipPanel.skin.ts';
import type { GoalVipRadioItem } from './GoalVipRows.ts';

/** The shop's row whose condition opens the purchase of levels. */
const PURCHASE = 3193;
/** More free cells than these. */
const CELLS = 5;
/** From mark to mark beside the description. */
const LINE = 23;

export class GoalVipPanel extends skinned(UIBase, GoalVipPanelSkin) {
  private level = 1;

  protected override myCreated(): void {
    super.myCreated();
    this.list_radio.itemTap.on(({ lv }) => {
      this.level = lv;
      this.drawLevel();
      this.drawClaim();
    });
    this.btn_reward.on(TP, () => this.claim());
    this.btn_soonUp.on(TP, () => {
      if (gd.recharge.newFirstzhigou) {
        Logic.openPay();
        return;
      }
      uim.show(UIType.firstPurchase);
      uim.hide(UIType.vip);
    });
    this.btn_ms.on(TP, () => uim.showOrHide(UIType.vipPurchase));
  }
  protected override refr(): void {
    super.refr();
    this.bindSubject(gd.goalVipData, gd.player);
    this.choose();
    this.drawUpgrade();
  }
  override update(id: Note): void {
    if (id === 'vipGoals') {
      this.list_radio.refresh();
      this.drawGoals();
      this.drawClaim();
      this.drawDots();
    }
    // Before the next level with a reward takes its place.
    if (id === 'vipGoalClaimed') {
      flyItems(this.list_reward);
      this.list_radio.picked = -1;
    }
    if (id === 'vipGoal' || id === 'vipGoalClaimed') this.choose();
    if (id === 'vipGoals' || id === 'vipGoal' || id === 'vipGoalClaimed' || id === 'privilegeCards') this.drawUpgrade();
  }

  private isListed(level: number): boolean {
    const row = gd.goalVipData.rows[level];
    return !!row && Logic.checkCondition(row.tabs);
  }
  /** The one that the player looks at, else the lowest with a reward or the one in progress. */
  private choose(): void {
    const { rows, lv = 0, claimable } = gd.goalVipData;
    const levels = Object.keys(rows)
      .map(Number)
      .filter((level) => level && this.isListed(level));
    const { picked } = this.list_radio;
    this.level = picked + 1 || claimable || lv || 1;
    while (this.level > 1 && !this.isListed(this.level)) this.level--;
    this.list_radio.items = levels.map((level) => ({ lv: level, name: rows[level]?.name ?? '' }));
    this.list_radio.selectedIndex = this.level - 1;
    const beyond = PITCH * this.level - this.scro_levels.width;
    if (beyond > 0 && picked < 0) this.scro_levels.scrollH = beyond + 11;
    this.drawDots();
    this.drawLevel();
    this.drawClaim();
  }
  private drawDots(): void {
    for (const [at, { lv }] of this.list_radio.items.source.entries())
      (this.list_radio.row(at) as GoalVipRadioItem | undefined)?.updateHint(gd.goalVipData.checkHintByLv(lv));
  }
  private drawLevel(): void {
    const { level } = this;
    const row = gd.goalVipData.rows[level];
    const [explain = '', marks] = (row?.explain ?? '').split('@');
    this.img_vip.source = row ? `gVip_${level}` : '';
    this.txt_desc.markup = explain;
    this.scroller.scrollV = 0;
    for (const mark of [...this.grp_icons.children]) mark.destroy();
    for (const line of splitNum(marks, '#')) this.grp_icons.addChild(assign(new Image(), { source: 'gVip_new', y: LINE * (line - 1) }));
    this.list_reward.items = BoxUtil.getItemOrBox(row?.reward);
    this.txt_tips.markup = row?.tips1;
    this.drawGoals();
  }
  private drawGoals(): void {
    const { level } = this;
    const { rows, lv = 0 } = gd.goalVipData;
    const locked = level > lv && !(level === 1 && !lv);
    this.grp_warm.visible = locked;
    this.list_nextLvGoal.visible = this.txt_tips.visible = !locked;
    this.list_nextLvGoal.items = locked ? [] : splitNum(rows[level - 1]?.goal, '#').map((goalId) => ({ lv: level, goalId }));
  }
  private drawClaim(): void {
    const { lv = 0, rewardStateData } = gd.goalVipData;
    const state = rewardStateData[this.level] ?? Prize.open;
    const ready = state === Prize.ready;
    this.btn_reward.visible = state !== Prize.open || this.level === lv || this.level === 1;
    this.btn_reward.enabled = ready;
    this.btn_reward.label = ['无法领取', '领取奖励', '已领取'][state] ?? '已领取';
    this.updateUIEff(this.btn_reward, ready ? UIEffect.BUTTON_EFF_RED : null);
  }
  private claim(): void {
    if (this.level !== gd.goalVipData.claimable) ncm.err('请先领取上一档的会员奖励');
    else if (gd.bag.emptyItemGridCount <= CELLS) ncm.err('背包空间不足');
    else net.FakevipModel.ins().claim(this.level);
  }
  private drawUpgrade(): void {
    const { next, rows } = gd.goalVipData;
    const sold = !this.isListed(next);
    this.txt_mine.text = `当前贵族等级：${gd.player.vipLevel}`;
    const condition = cm.conditions[cm.store[PURCHASE]?.buyCondition ?? ''];
    const atOnce = !sold && !!condition && Logic.checkACondition(condition);
    this.btn_ms.visible = atOnce;
    this.btn_ms.label = `升至${rows[next]?.name}`;
    loopEffect(this.btn_ms, 'startbtn_eff', atOnce, -20, -20, 2 / 3);
    this.btn_soonUp.visible = !atOnce && Logic.mayBuy();
    this.btn_soonUp.enabled = !sold;
    this.btn_soonUp.label = sold ? '已购买' : gd.recharge.newFirstzhigou ? '前往充值' : '首购特惠';
  }
}
