// The divine weapon has risen: its new star, and what it brings.
import { rewardList } from '../../controls/cells.ts';
import { GoalVipRadio } from '../../data/angler/welfare.ts';
import { TP } from '../../engine/touch.ts';
import { cm, gd, uim } from '../../globals.ts';
import { button, group, image, label } from '../../kit/skin.ts';
import { skinned } from '../../kit/skinned.ts';
import { PopUpBase } from '../../ui/PopUpBase.ts';
import { popSkin } from '../../ui/popSkin.ts';
import { UIData } from '../../ui/UIData.ts';
import { UIType } from '../../ui/uiTypes.ts';
import { BoxUtil } from '../../utils/BoxUtil.ts';

const [WIDTH, HEIGHT] = [400, 270];
const NewFakeVipDialogSkin = popSkin(
  { title: '神兵升星', width: WIDTH, height: HEIGHT },
  {
    txt_star: label('', { y: 58, width: WIDTH, align: 'center', size: 24, bold: true, color: 'golden' }),
    bg: image('cell', { x: 24, y: 94, width: WIDTH - 48, height: 108, grid: 8 }),
    txt_reward: label('星级奖励', { y: 101, width: WIDTH, align: 'center', size: 14, color: 'quiet' }),
    grp_items: group({ y: 128 }, { list_reward: rewardList() }),
    btn_go: button('前往领取', { x: (WIDTH - 150) / 2, y: 212, width: 150, height: 40 }),
  },
);
export class NewFakeVipDialog extends skinned(PopUpBase, NewFakeVipDialogSkin) {
  protected override myCreated(): void {
    super.myCreated();
    this.btn_go.on(TP, () => {
      this.closeUI();
      // On the star that was reached, where its reward waits.
      uim.show(UIType.vip, new UIData(undefined, GoalVipRadio.NewFakeVip, 1));
    });
  }
  protected override refr(): void {
    super.refr();
    const { lv = 0 } = gd.newFakeVipData;
    this.txt_star.text = `神兵已升至${lv}星`;
    this.list_reward.items = BoxUtil.getItemOrBox(cm.killSB[lv]?.showReward);
    this.grp_items.x = (WIDTH - this.list_reward.contentWidth) / 2;
  }
}
