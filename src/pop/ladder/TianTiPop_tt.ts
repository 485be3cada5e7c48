// The ladder: where the player stands, and the roll that draws the next opponent.
import type { Note } from '../../data/notifications.ts';
import { ease } from '../../engine/ease.ts';
import { grey } from '../../engine/filters.ts';
import { TP } from '../../engine/touch.ts';
import { clock, cm, gd, net, uim } from '../../globals.ts';
import { skinned } from '../../kit/skinned.ts';
import type { Payload } from '../../net/module.ts';
import type { Tianti } from '../../net/modules/tianti.ts';
import { GlobalId } from '../../tables/names/global.ts';
import { TextId } from '../../tables/names/texts.ts';
import { askOnce } from '../../ui/askOnce.ts';
import { UIEffect } from '../../ui/marks.ts';
import { showRules } from '../../ui/showRules.ts';
import { UIBase } from '../../ui/UIBase.ts';
import { UIType } from '../../ui/uiTypes.ts';
import { DateUtil } from '../../utils/DateUtil.ts';
import { Html } from '../../utils/Html.ts';
import { Logic } from '../../utils/Logic.ts';
import { splitNum } from '../../utils/packed.ts';
import { PORTRAIT, TianTiPopSkin } from './TianTiPop_tt.skin.ts';

type Rival = NonNullable<NonNullable<Payload<typeof Tianti, 77004>>['targetList'][number]>;
/** The roll takes a step in this time; at its end the opponent is looked at. */
const [STEP, LOOK] = [400, 1000];
const BUY = '确认花费{0}灵符购买1次王者争霸次数吗？\n 今日已购买次数：{1}/{2}';

const portrait = (career: number, sex: number) => `bg_career_${career}_${sex}`;
const rate = (percent: number) => `胜率：${percent}%`;

export class TianTiPop_tt extends skinned(UIBase, TianTiPopSkin) {
  private dailyCap = 0;
  private purchaseCap = 0;
  private price = 0;
  private seconds = 0;
  private timer = 0;

  protected override myCreated(): void {
    super.myCreated();
    const { limitTimes, buyTimes } = cm.duplicate[Number(cm.global[GlobalId.ladderInstance]?.value)] ?? {};
    this.dailyCap = splitNum(limitTimes, '#')[1] ?? 0;
    [this.purchaseCap = 0, this.price = 0] = splitNum(buyTimes, '#');
    this.btn_fight.on(TP, () => net.TiantiModel.ins().match());
    this.btn_buy.on(TP, () => this.buy());
    this.btn_rank.on(TP, () => void uim.show(UIType.ladderLeaders));
    this.btn_rule.on(TP, () => showRules(TextId.ladder));
    this.grp_roll.crop((shape) => shape.rect(0, 0, PORTRAIT.width, PORTRAIT.height));
    this.owns(() => {
      gd.tianti.tweening = false;
    });
    net.TiantiModel.ins().ask();
  }
  protected override refr(): void {
    super.refr();
    this.bindSubject(gd.tianti, gd.angler);
    this.showStanding();
  }
  override update(id: Note): void {
    if (id === 'ladderFights' && !gd.tianti.tweening) this.showStanding();
    if (id === 'ladderOpponent') this.startRoll();
    if (id === 'dots') this.showFightButton();
  }

  private showStanding(): void {
    const { career, sex, roleName } = gd.player;
    const { rankStage = 0, star = 0, sucCount = 0, attendCount = 0, leftCount = 0 } = gd.tianti.tiantiInfo ?? {};
    const tier = cm.ladderrank[rankStage];
    this.img_own.source = portrait(career, sex);
    this.txt_name.text = roleName;
    this.txt_range.text = this.txt_tier.text = tier?.name ?? '';
    this.txt_rate.text = rate(attendCount ? Math.round((sucCount / attendCount) * 100) : 100);
    this.img_tier.source = tier ? `wz_i${tier.group}` : '';
    const ordered = !!tier?.order;
    this.img_order.source = ordered ? `wz_p${tier.order}` : '';
    this.group_p1.visible = ordered;
    this.group_p0.visible = !!tier && !ordered;
    this.txt_stars.text = '0'.repeat(ordered ? star : 0);
    this.txt_stars.x = (this.group_p1.width - this.txt_stars.width) / 2;
    this.txt_star.text = `x${star}`;
    this.txt_wins.text = `胜利场次：${sucCount}`;
    this.txt_fights.text = `参与场次：${attendCount}`;
    this.txt_left.text = `剩余次数：${leftCount} / ${this.dailyCap}`;
    this.showRival();
    this.countDown(gd.tianti.untilNext);
    this.showFightButton();
  }
  private countDown(seconds: number): void {
    clock.clear(this.timer);
    this.seconds = seconds;
    const draw = () => {
      const left = Html.str(DateUtil.getTimeStrHMS(Math.max(0, this.seconds)), Logic.getCol(50));
      this.txt_time.markup = this.seconds < 0 || !seconds ? '' : `${left}后恢复一次`;
    };
    draw();
    if (seconds <= 0) return;
    this.timer = this.every(1000, () => {
      this.seconds--;
      draw();
      if (this.seconds < 0) clock.clear(this.timer);
    });
  }
  private showFightButton(): void {
    const ready = gd.angler.tianti_times === 1;
    this.btn_fight.filters = ready ? null : [grey()];
    this.updateUIEff(this.btn_fight, ready ? UIEffect.BUTTON_EFF_RED : null);
  }
  private buy(): void {
    const price = Html.str(this.price, Logic.getCol(50));
    askOnce(
      { ask: BUY, buttons: ['取 消', '确 认'] },
      () => net.TiantiModel.ins().buyAttempt(),
      price,
      gd.tianti.tiantiInfo?.hasBuyCount ?? 0,
      this.purchaseCap,
    );
  }

  // The roll

  private startRoll(): void {
    const match = gd.tianti.matchInfo;
    const rivals = (match?.targetList ?? []).filter((one) => one !== undefined);
    const rival = rivals.at(-1);
    if (!match || !rival) return;
    gd.tianti.tweening = true;
    this.touchChildren = false;
    this.img_unknown.visible = this.img_rival.visible = false;
    this.grp_roll.visible = true;
    const [first, second] = [this.img_roll1, this.img_roll2];
    first.source = portrait(1, 2);
    this.roll([first, second], rivals, () => {
      this.showRival(rival, true);
      this.grp_roll.visible = false;
      this.after(LOOK, () => {
        this.touchChildren = true;
        net.DuplicateModel.ins().fight(match.uniqueDuplicateId, match.duplicateId);
        gd.tianti.tweening = false;
        uim.hide(UIType.ladder);
      });
    });
  }
  /** The next one comes up from below while the last one leaves. */
  private roll([shown, next]: [TianTiPop_tt['img_roll1'], TianTiPop_tt['img_roll1']], [rival, ...rest]: Rival[], end: () => void): void {
    if (!rival) {
      end();
      return;
    }
    next.source = portrait(rival.targetCareer, rival.targetSex);
    this.showRival(rival);
    shown.y = 0;
    next.y = PORTRAIT.height;
    clock.tween(shown).to({ y: -PORTRAIT.height }, STEP, ease.quintInOut);
    clock
      .tween(next)
      .to({ y: 0 }, STEP, ease.quintInOut)
      .call(() => this.roll([next, shown], rest, end));
  }
  private showRival(rival?: Rival, drawn = false): void {
    this.grp_rival.visible = !!rival;
    this.img_unknown.visible = !rival;
    this.img_rival.visible = drawn;
    if (!rival) return;
    this.img_rival.source = portrait(rival.targetCareer, rival.targetSex);
    this.txt_rivalName.text = rival.targetName;
    this.txt_rivalRange.text = cm.ladderrank[rival.targetRange]?.name ?? '';
    this.txt_rivalRate.text = rate(rival.sucRate);
  }
}
