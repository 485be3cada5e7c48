// Pages for a single gift, large: the platform's box, titles and buffs. Where there are several, each has a sub-page.
import { rewardList } from '../../controls/cells.ts';
import { GiftPage, GiftState, giftsOf } from '../../data/OperData.ts';
import { TP } from '../../engine/touch.ts';
import { gd } from '../../globals.ts';
import { button, image, label, radio, radioGroup } from '../../kit/skin.ts';
import { skinned } from '../../kit/skinned.ts';
import type { HalcorRewardRow } from '../../tables/activities.ts';
import { UIEffect } from '../../ui/marks.ts';
import { BoxUtil } from '../../utils/BoxUtil.ts';
import { channel, type Look, singleLook } from './channels.ts';
import { claim, lacking, PAGE, PAGE_TOP, PrivilegePage, privilegeSkin, toPlatform } from './PrivilegePage.ts';

/** On some channels their claims wait. */
const TITLES_AND_BUFFS: readonly number[] = [GiftPage.titleAndBuff, 22, 36];
const MIDDLE = { width: PAGE.width, align: 'center' as const };
const SingleGiftSkin = privilegeSkin({
  bg: image('cell', { y: PAGE_TOP, width: PAGE.width, height: PAGE.height - PAGE_TOP, grid: 8 }),
  occupation: radioGroup(
    { x: (PAGE.width - 260) / 2, y: PAGE_TOP + 12 },
    { btn_1: radio('', 1, { width: 128, height: 34 }), btn_2: radio('', 2, { x: 132, width: 128, height: 34 }) },
  ),
  txt_name: label('', { ...MIDDLE, y: 158, size: 20, color: 'heading' }),
  txt_text: label('', { ...MIDDLE, y: 190, size: 14, color: 'quiet' }),
  rewards: rewardList({ y: 232 }),
  btn_get: button('', { x: 290, y: 336, width: 140, height: 42, main: true }),
});
export class SingleGiftPage extends skinned(PrivilegePage, SingleGiftSkin) {
  protected curCfg: HalcorRewardRow | undefined;

  protected override myCreated(): void {
    super.myCreated();
    this.occupation.change.on(() => this.draw());
    this.btn_get.on(TP, () => {
      if (!this.curCfg) return;
      if (gd.operData.needsBox(this.curCfg)) toPlatform();
      else claim(this.curCfg.id, TITLES_AND_BUFFS.includes(this.group));
    });
  }
  protected override refr(): void {
    this.occupation.selectedValue = channel().part ?? 1;
    super.refr();
  }
  protected look(): Look {
    return singleLook(this.group);
  }
  protected draw(): void {
    const gifts = giftsOf(this.group);
    const gift = gifts[this.occupation.selectedValue - 1] ?? gifts[0];
    this.curCfg = gift;
    this.occupation.visible = gifts.length > 1 && !channel().part;
    const stateOf = (one: HalcorRewardRow | undefined) => (one ? gd.operData.getRewardState(this.group, one.id) : GiftState.unmet);
    for (const [at, button] of [this.btn_1, this.btn_2].entries()) {
      button.label = gifts[at]?.name ?? '';
      this.updateHint(button, stateOf(gifts[at]) === GiftState.ready, -6, 4);
    }
    const state = stateOf(gift);
    const inBox = !gift || !gd.operData.needsBox(gift);
    this.txt_name.text = gift?.name ?? '暂无礼包';
    this.txt_text.text = gift && state === GiftState.unmet ? lacking(gift) : '';
    this.rewards.items = BoxUtil.getItemOrBox(gift?.reward);
    this.rewards.x = (PAGE.width - this.rewards.width) / 2;
    this.btn_get.visible = !!gift;
    this.btn_get.label = inBox ? (state === GiftState.claimed ? '已领取' : '领取奖励') : '下载盒子';
    this.btn_get.enabled = !inBox || state === GiftState.ready;
    this.updateUIEff(this.btn_get, state === GiftState.ready ? UIEffect.BUTTON_EFF_RED : null);
  }
}
