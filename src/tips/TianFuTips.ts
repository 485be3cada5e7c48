// A talent, and on the touch layout the buttons that raise it: once, or again and again.
import type { Note } from '../data/notifications.ts';
import { TP } from '../engine/touch.ts';
import { clock, cm, gd, mStage, ncm, net, tipsManager, uim } from '../globals.ts';
import { button, checkBox, image, label, skin } from '../kit/skin.ts';
import { skinned } from '../kit/skinned.ts';
import { Capability } from '../shell/Capability.ts';
import { QuestionId } from '../tables/names/questions.ts';
import type { TianfuRow } from '../tables/roles.ts';
import { askOnce } from '../ui/askOnce.ts';
import { TipBase } from '../ui/TipBase.ts';
import { UIData } from '../ui/UIData.ts';
import { UIType } from '../ui/uiTypes.ts';
import { DateUtil } from '../utils/DateUtil.ts';
import { Html } from '../utils/Html.ts';

const [PAUSE, AUTO] = [250, 500];
/** The least room for both, side by side. */
const BUTTONS = 180;

export const TianFuTipsSkin = skin(
  { width: 280, height: 60 },
  {
    bg: image('card', { grid: 16 }),
    label_content: label('', { x: 14, y: 10, size: 14, lineHeight: 22 }),
    btn: button('升 级', { width: 80, height: 32 }),
    cbox_auto: checkBox('自动', {}),
  },
);
export class TianFuTips extends skinned(TipBase<TianfuRow>, TianFuTipsSkin) {
  override readonly hasButtons = true;
  private lastCfg: TianfuRow | undefined;
  private timeid = 0;
  private lastClickTime = 0;
  /** The text follows the level that rises here. */
  private readonly follow = {
    update: (id: Note) => {
      const { cls = 0, group = 0 } = this.data ?? {};
      const now = cm.tianfu[cls]?.[group]?.[gd.tianfuData.levels(this.RoleType)[group] ?? 0];
      if (id === 'talent' && now) this.data = now;
    },
  };

  /** Whose talent it is: the page says so as it asks. */
  private get RoleType(): number {
    return this.from === 2 ? 2 : 1;
  }
  protected override createChildren(): void {
    super.createChildren();
    gd.tianfuData.addObserver(this.follow);
    this.owns(() => gd.tianfuData.removeObserver(this.follow));
    // Taps here don't close the tip.
    this.btn.on(TP, (event) => {
      event.stopPropagation();
      this.press();
    });
    this.cbox_auto.on(TP, (event) => event.stopPropagation());
    this.cbox_auto.change.on((on) => this.tick(on));
  }
  protected override dataChanged(): void {
    const { data: cfg, lastCfg, btn, cbox_auto, label_content, bg } = this;
    if (!cfg) return;
    const { x, y } = mStage.pointer;
    gd.tianfuData.h5TipsInfo = { data: cfg, x, y };
    if (cfg.cls !== lastCfg?.cls || cfg.group !== lastCfg.group) this.stop();
    this.lastCfg = cfg;
    const { mobileUI } = Capability;
    label_content.markup = mobileUI ? cfg.tips : `${cfg.tips}<br>${Html.str('双击升级', 'quiet')}`;
    const text = Math.ceil(label_content.textHeight) + 20;
    this.width = bg.width = Math.max(mobileUI ? BUTTONS : 0, Math.ceil(label_content.textWidth) + 28);
    this.height = bg.height = text + (mobileUI ? btn.height + 4 : 0);
    btn.visible = cbox_auto.visible = mobileUI;
    btn.position.set(bg.width - btn.width - 12, text - 6);
    cbox_auto.position.set(14, btn.y + 4);
  }
  protected override clear(): void {
    this.stop();
    this.lastCfg = undefined;
  }

  /** The next level of the talent. */
  private get next(): { cfg: TianfuRow | undefined; level: number } {
    const { cls = 0, group = 0 } = this.data ?? {};
    const level = gd.tianfuData.levels(this.RoleType)[group] ?? 0;
    return { cfg: cm.tianfu[cls]?.[group]?.[level + 1], level };
  }
  /** Goes ahead at once when the player wants no question any more. */
  private ask(agreed: () => void, refused = () => {}): void {
    const field = this.RoleType === 1 ? 'showUpgradeAlert' : 'heroshouUpgradeAlert';
    askOnce({ ask: QuestionId.raiseTalent, flag: [gd.tianfuData, field] }, { yes: agreed, no: refused });
  }
  private press(): void {
    const now = DateUtil.serverNow();
    if (now - this.lastClickTime < PAUSE) return;
    this.lastClickTime = now;
    const { cfg, level } = this.next;
    const { RoleType: role } = this;
    if (!cfg) ncm.err('当前已升到最高等级！');
    else if (!gd.tianfuData.checkUpgrade(cfg.cls, cfg.group, role)) ncm.err('尚未达到升级条件！');
    else {
      this.ask(() => {
        if (gd.tianfuData.points(role) > 1) uim.show(UIType.batchTalents, new UIData(role, cfg.cls, cfg.group, level));
        else net.GeniusModel.ins().raise(role, cfg.id);
      });
      this.stop();
    }
  }

  private tick(on: boolean): void {
    if (!on) {
      this.stop();
      return;
    }
    const { data, from } = this;
    const { x, y } = this.getGlobalPosition();
    const begin = () => {
      uim.hide(UIType.batchTalents);
      // The touch that answered the question has closed the tip.
      if (!this.data) tipsManager.showTips(this.tipsType, data, from, x, y);
      this.cbox_auto.selected = true;
      if (!this.timeid && this.data) this.timeid = clock.every(AUTO, () => this.raise());
    };
    this.ask(begin, () => this.stop());
  }
  private raise(): void {
    const { cfg } = this.next;
    const points = gd.tianfuData.points(this.RoleType);
    if (points > 0 && cfg) {
      net.GeniusModel.ins().raise(this.RoleType, cfg.id);
      return;
    }
    ncm.err(points > 0 ? '当前已升到最高等级！' : '没有多余天赋点！');
    this.stop();
  }
  private stop(): void {
    clock.clear(this.timeid);
    this.timeid = 0;
    this.cbox_auto.selected = false;
  }
}
