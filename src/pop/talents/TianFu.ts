// Both classes of talents with the points that are left.
import type { Note } from '../../data/notifications.ts';
import { TP } from '../../engine/touch.ts';
import { alertDlgManager, cm, gd, net } from '../../globals.ts';
import { skinned } from '../../kit/skinned.ts';
import { QuestionId } from '../../tables/names/questions.ts';
import { TextId } from '../../tables/names/texts.ts';
import { showRules } from '../../ui/showRules.ts';
import { UIBase } from '../../ui/UIBase.ts';
import { byRole } from '../../utils/byRole.ts';
import { CommonUtils } from '../../utils/CommonUtils.ts';
import { TianfuSkin } from './TianFu.skin.ts';
import type { Talent } from './TianFuItem.ts';

const TALENT_PILL = 30003;
const CHANGES = new Set<Note>(['talents', 'talentPoints', 'talent', 'bag']);

export class TianFu extends skinned(UIBase, TianfuSkin) {
  protected override myCreated(): void {
    this.btn_get.on(TP, () => CommonUtils.quickGetItem(TALENT_PILL));
    this.btn_desc.on(TP, () => showRules(TextId.talents));
    this.btn_reset.on(TP, () => {
      alertDlgManager.showAlertById(QuestionId.resetTalents, (answer) => {
        if (answer === 'AGREE') net.GeniusModel.ins().reset(this.heroType);
      });
    });
  }
  protected override refr(): void {
    this.bindSubject(gd.tianfuData, gd.bag);
    this.showInfo();
  }
  override btnChangeHero(): void {
    this.showInfo();
  }
  override update(id: Note): void {
    if (CHANGES.has(id)) this.showInfo();
  }
  private talents(cls: number): Talent[] {
    return Object.values(cm.tianfu[cls] ?? {}).flatMap((levels) => (levels?.[1] ? [{ cfg: levels[1], RoleType: this.heroType }] : []));
  }
  private showInfo(): void {
    this.txt_tftip.text = byRole(this.heroType, '主角天赋', '英雄天赋');
    this.txt_tf.text = `天赋点数：${gd.tianfuData.points(this.heroType)}`;
    this.talents0.items = this.talents(1);
    this.talents1.items = this.talents(2);
    const cost = cm.tipsBox[QuestionId.resetTalents]?.cost;
    this.addUseConsumption(cost ? { cost, costStr: '重置消耗：' } : null, 590, 430);
  }
}
