// The stars of the divine weapon: goals and reward of the chosen one, and the seal that holds up the whole server.
import { flyItems } from '../../controls/flyItems.ts';
import { Prize } from '../../data/GoalVipData.ts';
import type { Note } from '../../data/notifications.ts';
import { SettingId } from '../../data/settings.ts';
import type { Colour } from '../../engine/inks.ts';
import { TP } from '../../engine/touch.ts';
import { cm, gd, net, uim } from '../../globals.ts';
import { skinned } from '../../kit/skinned.ts';
import { ItemCol } from '../../tables/items.ts';
import { UIEffect } from '../../ui/marks.ts';
import { UIBase } from '../../ui/UIBase.ts';
import { UIType } from '../../ui/uiTypes.ts';
import { BoxUtil } from '../../utils/BoxUtil.ts';
import { Html } from '../../utils/Html.ts';
import { Logic } from '../../utils/Logic.ts';
import { splitNum } from '../../utils/packed.ts';
import { NewFakeVipPanelSkin, PITCH } from './NewFakeVipPanel.skin.ts';
import { goalsOf } from './rows.ts';

const TRACK_ITEM = 1702;
/** From here on the strip is longer than its window. */
const IN_VIEW = 8;
const met = (holds: boolean): Colour => (holds ? 'good' : 'bad');

export class NewFakeVipPanel extends skinned(UIBase, NewFakeVipPanelSkin) {
  private level = 0;
  /** The trial of the seal, 0 without one. */
  private trial = 0;

  private get reached(): number {
    return gd.newFakeVipData.lv ?? 0;
  }
  protected override myCreated(): void {
    super.myCreated();
    this.list_radio.itemTap.on(({ lv }) => {
      this.level = lv;
      this.updateRewardBtnState();
      this.updateUIView();
    });
    this.btn_reward.on(TP, () => net.NewfakevipModel.ins().claim(this.level));
    this.btn_go.on(TP, () => {
      const { duplicateId } = cm.killSB[this.reached] ?? {};
      if (duplicateId) net.DuplicateModel.ins().enter(duplicateId);
    });
    this.txt_rank.markup = Html.str('神兵排行', 'good', true);
    this.txt_rank.on(TP, () => uim.showOrHide(UIType.weaponRanking));
    this.grp_setting.change.on((value) => {
      net.RoleModel.ins().keepSetting(SettingId.starGoals, true, false, value, 0);
      this.updateSetting();
    });
    this.grp_model.scale.set(0.7);
    this.item.data = { itemId: TRACK_ITEM };
  }
  protected override refr(): void {
    super.refr();
    this.bindSubject(gd.newFakeVipData, gd.player, gd.boss);
    const next = this.reached + 1;
    this.level = !this.opd.args[1] && cm.killSB[next] ? next : this.reached;
    this.conditionsChanged();
  }
  /** The level that one looks at stays. */
  protected override conditionsChanged(): void {
    this.updateRadioBtn();
    this.updateRewardBtnState();
    this.updateSetting();
    this.updateCount();
    this.updateUIView();
  }
  override update(id: Note): void {
    if (id === 'starGoals') this.updateCount();
    if (id === 'starGoalClaimed' && gd.newFakeVipData.rewardStateData[this.level] === Prize.claimed) flyItems(this.list_reward);
    if (id === 'starGoalClaimed' || id === 'starGoal' || id === 'starGoals') {
      this.updateRadioBtn();
      this.updateRewardBtnState();
    }
    if (id === 'starGoal') this.updateGoals();
    if (id === 'starGoals' || id === 'weaponSeals') this.updateUIView();
    if (id === 'keys') this.updateSetting();
    if (id === 'instanceEntry') this.updateTrial();
  }

  private updateRadioBtn(): void {
    const { items } = this.list_radio;
    if (items.length) {
      for (const [at, star] of items.source.entries()) Object.assign(this.list_radio.row(at) ?? {}, { data: star });
      return;
    }
    const levels = Object.keys(cm.killSB).map(Number);
    this.list_radio.items = levels.filter((lv) => Logic.checkCondition(cm.killSB[lv]?.condition)).map((lv) => ({ lv }));
    this.list_radio.selectedIndex = this.list_radio.items.source.findIndex(({ lv }) => lv === this.level);
    const { scro_levels, reached } = this;
    if (reached > IN_VIEW)
      this.after(100, () => {
        scro_levels.scrollH = Math.min(PITCH * (reached - 2), this.list_radio.contentWidth - scro_levels.width);
      });
  }
  private updateUIView(): void {
    const { level, reached } = this;
    const row = cm.killSB[level];
    this.list_reward.items = BoxUtil.getItemOrBox(row?.showReward);
    this.updateGoals();
    this.grp_model.visible = !!row?.effect;
    if (row?.effect) this.figure.stand(row.effect, 0, 0);

    const isNext = level === reached + 1 && !!row;
    const isSealed = isNext && gd.newFakeVipData.isSealed;
    this.grp_seal.visible = isSealed;
    this.grp_next.visible = isNext && !isSealed;
    this.bit_next.text = `${level}星神兵`;
    this.updateUIEff(this.btn_go);
    this.trial = 0;
    if (isSealed) this.showSeal();
  }
  /** What leads to the chosen star stands in the row below it. */
  private updateGoals(): void {
    const before = this.level - 1;
    const isKnown = !!gd.newFakeVipData.goalData[before];
    this.grp_warm.visible = !isKnown;
    this.list_goal.items = isKnown && !gd.newFakeVipData.checkSealed(before) ? goalsOf(before) : [];
  }
  private showSeal(): void {
    const { duplicateId = 0, needNum = 0 } = cm.killSB[this.reached] ?? {};
    const { lockLevel = 0, completeNum = 0 } = gd.newFakeVipData.LockStateData ?? {};
    const done = completeNum >= needNum;
    const [star, need, now] = [Html.str(`${lockLevel}星神兵`, 'good'), Html.str(needNum, 'good'), Html.str(completeNum, met(done))];
    this.txt_seal.markup = done ? '已满足条件，待明日零点解除封印' : `全服${star}激活人数达${need}人可解除封印，当前${now}人。`;
    this.txt_tips.markup = cm.duplicate[duplicateId]?.tips;
    this.btn_go.visible = this.txt_count.visible = !!duplicateId;
    this.trial = duplicateId;
    this.updateTrial();
    if (duplicateId) net.DuplicateModel.ins().askCount(duplicateId);
  }
  private updateTrial(): void {
    if (!this.trial) return;
    const left = gd.boss.dupCountData[this.trial] ?? 0;
    const [, daily = 0] = splitNum(cm.duplicate[this.trial]?.limitTimes, '#');
    this.txt_count.markup = Html.str(`挑战次数：${left}/${daily}`, met(left > 0));
    this.updateUIEff(this.btn_go, left > 0 ? UIEffect.BUTTON_EFF_RED : null);
  }
  private updateRewardBtnState(): void {
    const state = gd.newFakeVipData.rewardStateData[this.level];
    const ready = state === Prize.ready;
    this.btn_reward.enabled = ready;
    this.btn_reward.label = ready ? '领取奖励' : state === Prize.claimed ? '已领取' : '无法领取';
    this.updateUIEff(this.btn_reward, ready ? UIEffect.BUTTON_EFF_RED : null);
  }
  private updateCount(): void {
    const used = Html.str(gd.newFakeVipData.useCount, Logic.getCol(50));
    this.txt_used.markup = `${cm.item[TRACK_ITEM]?.[ItemCol.name] ?? ''}\n已使用：${used}`;
  }
  /** The choice shows once the server has taken it. */
  private updateSetting(): void {
    this.grp_setting.visible = gd.newFakeVipData.checkShowHomeNewFakeVip() && !!cm.killSB[this.reached + 1];
    this.grp_setting.selectedValue = gd.player.settingDic[SettingId.starGoals]?.value ?? 0;
  }
}
