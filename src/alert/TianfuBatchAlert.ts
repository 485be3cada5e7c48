// Raises a talent by several levels: one request a level, each when the last one has been answered.
import { quantity } from '../controls/Quantity.ts';
import type { Note } from '../data/notifications.ts';
import { TP } from '../engine/touch.ts';
import { cm, gd, ncm, net, tipsManager, uim } from '../globals.ts';
import { button, label } from '../kit/skin.ts';
import { skinned } from '../kit/skinned.ts';
import { PopUpBase } from '../ui/PopUpBase.ts';
import { popSkin } from '../ui/popSkin.ts';

/** The window of talents, beside which it opens. */
const BESIDE = 557;

const TianfuBatchAlertSkin = popSkin(
  { title: '提升天赋', width: 340, height: 216 },
  {
    txt_points: label('', { x: 40, y: 62, width: 260, align: 'center' }),
    upgradeNum: quantity({ x: 40, y: 100 }),
    upgradeBtn: button('提 升', { x: 110, y: 160 }),
  },
);
export class TianfuBatchAlert extends skinned(PopUpBase, TianfuBatchAlertSkin) {
  private targetLv = 0;

  /** `opd`: the role; class, talent and its level. */
  private get talent() {
    const { opd } = this;
    return { role: Number(opd.data), cls: opd.num(0) ?? 0, group: opd.num(1) ?? 0, level: opd.num(2) ?? 0 };
  }
  private get rows() {
    const { cls, group } = this.talent;
    return cm.tianfu[cls]?.[group] ?? {};
  }
  protected override myCreated(): void {
    super.myCreated();
    tipsManager.closeTip();
    this.upgradeNum.tooMany = (most) => {
      const pointsEnd = gd.tianfuData.points(this.talent.role) <= this.maxUpgrade;
      ncm.err(pointsEnd ? `只有${most}点天赋可支配` : `该天赋只能再升级${most}点`);
    };
    this.upgradeBtn.on(TP, () => {
      this.targetLv = this.talent.level + this.upgradeNum.value;
      this.step();
    });
  }
  private get maxUpgrade(): number {
    return Object.keys(this.rows).length - this.talent.level;
  }
  protected override refr(): void {
    super.refr();
    this.bindSubject(gd.tianfuData);
    this.targetLv = 0;
    const points = gd.tianfuData.points(this.talent.role);
    this.txt_points.text = `${this.rows[1]?.name ?? ''}　可用天赋点：${points}`;
    this.upgradeNum.max = Math.min(points, this.maxUpgrade);
    this.upgradeNum.choose(1);
  }
  override update(id: Note): void {
    if (id === 'talent' && this.targetLv) this.step();
  }
  private step(): void {
    const { role, group } = this.talent;
    const now = gd.tianfuData.levels(role)[group] ?? 0;
    const next = now < this.targetLv ? this.rows[now + 1] : undefined;
    if (next) net.GeniusModel.ins().raise(role, next.id);
    else this.closeUI();
  }
  override onResize(stageWidth: number, stageHeight: number): void {
    const [x, y] = uim.uiPoint[BESIDE] ?? [stageWidth / 2 + 100, Math.floor((stageHeight - this.height) / 2)];
    this.position.set(Math.min(x, stageWidth - this.width), y);
  }
}
