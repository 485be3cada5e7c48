// The side panel in a lair and before the guild's beast: whom to look for, how long it lasts, and the way out.
import type { Note } from '../../data/notifications.ts';
import { TP } from '../../engine/touch.ts';
import { alertDlgManager, cm, gd, net } from '../../globals.ts';
import { currentInstance, HomeRightActiveType } from '../../homeui/side/scenes.ts';
import { button, label, skin } from '../../kit/skin.ts';
import { skinned } from '../../kit/skinned.ts';
import { QuestionId } from '../../tables/names/questions.ts';
import { UIBase } from '../../ui/UIBase.ts';
import { Countdown } from '../../utils/Countdown.ts';
import { DateUtil } from '../../utils/DateUtil.ts';
import { Logic } from '../../utils/Logic.ts';
import { splitNum } from '../../utils/packed.ts';

const CLEARED = '恭喜通关成功';
const H5NestCtrlSkin = skin(
  { width: 196, height: 162 },
  {
    txt_head: label('', { y: 6, width: 196, align: 'center', bold: true, color: 'heading' }),
    txt_m: label('', { y: 38, width: 196, align: 'center', touchEnabled: true }),
    txt_time: label('', { y: 76, width: 196, align: 'center', size: 20 }),
    btn: button('离 开', { x: 43, y: 118, width: 110 }),
  },
);
export class H5NestCtrl extends skinned(UIBase, H5NestCtrlSkin) {
  private readonly left = new Countdown(this, (seconds) => {
    this.txt_time.text = DateUtil.getTimeLeft(seconds);
  });
  protected override myCreated(): void {
    this.btn.on(TP, () => {
      const leave = () => net.DuplicateModel.ins().leave();
      // The guild's beast can be tried again.
      if (this.txt_m.text === CLEARED || currentInstance()?.duplicateType === HomeRightActiveType.unionboss) leave();
      else alertDlgManager.showAlertById(QuestionId.leave, (answer) => answer === 'AGREE' && leave());
    });
    this.txt_m.on(TP, () => {
      const [x, y] = splitNum(cm.duplicate[gd.arpgInst.cfgId ?? 0]?.point, '#');
      if (x === undefined || y === undefined) gd.arpgInst.setAutoFight(1);
      else Logic.setOutToFight(x, y);
    });
  }
  protected override refr(): void {
    this.bindSubject(gd.nest, gd.arpgInst);
    const { name, monsterId = 0, totalTime = 0 } = cm.duplicate[gd.arpgInst.cfgId ?? 0] ?? {};
    this.txt_head.text = name;
    this.txt_m.text = `击败${cm.getMonsterConfig(monsterId)?.name ?? '首领'}`;
    this.txt_m.color = 'good';
    this.showGate();
    this.left.until((gd.arpgInst.createTime ?? 0) + totalTime);
  }
  override update(id: Note): void {
    if (id === 'lairEnd') this.txt_m.text = CLEARED;
    if (id === 'defence') this.showGate();
  }
  private showGate(): void {
    const { defence, cfgId } = gd.arpgInst;
    if (!cm.duplicate[cfgId ?? 0]?.point || !defence) return;
    const { wave, waves, share, won } = defence;
    this.txt_m.text = won ? CLEARED : share ? `第${wave}/${waves}波　城门${share}%` : '城门已破';
  }
}
