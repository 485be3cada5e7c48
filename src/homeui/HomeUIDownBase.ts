// What the bottom bars of both layouts share: the icons of what waits for the player, and the switch of automatic fighting.
import { TP } from '../engine/touch.ts';
import { clock, gd, uim } from '../globals.ts';
import { Button } from '../kit/button.ts';
import type { Group } from '../kit/group.ts';
import { loopEffect } from '../ui/loopEffect.ts';
import { UIBase } from '../ui/UIBase.ts';
import { UIData } from '../ui/UIData.ts';
import { waiting } from './reminders.ts';

const AUTO = { on: 1, off: 3 } as const;
/** Who tells of something that may wait: private messages, requests, bosses, guild, the hero, the player's level. */
const REMINDS = new Set([173, 632, 634, 942, 673, 94, 32, 35, 837]);
const REQUESTS = 660;
const EXP_BUFF = 237;

export abstract class HomeUIDownBase extends UIBase {
  declare readonly remindGro: Group;
  declare readonly grp_auto: Button;

  protected override myCreated(): void {
    this.grp_auto.on(TP, () => gd.arpgInst.setAutoFight(this.isFighting ? AUTO.off : AUTO.on));
  }
  protected override refr(): void {
    const { player, hero, chat, friend, activity, boss, union, arpgInst } = gd;
    this.bindSubject(player, hero, chat, friend, activity, boss, union, arpgInst);
    this.updateRemindPos();
    this.showAutoFightEff();
    this.showExpBuff();
  }
  override update(id: number, _payload?: unknown): void {
    if (REMINDS.has(id)) this.updateRemindPos();
    if (id === 632 && !gd.friend.applyList.length) uim.hide(REQUESTS);
    if (id === 375) this.showAutoFightEff();
    if (id === 110) this.showExpBuff();
  }
  private get isFighting(): boolean {
    return gd.arpgInst.autoFightType === AUTO.on;
  }

  private showExpBuff(): void {
    if (!gd.player.isExpBuff) uim.hide(EXP_BUFF);
    else if (!uim.getUI(EXP_BUFF)) uim.show(EXP_BUFF);
  }
  protected updateRemindPos(): void {
    for (const icon of [...this.remindGro.children] as Button[]) icon.dispose();
    for (const { name, opens, args } of waiting()) {
      const button = Object.assign(new Button(), { name, width: 44, height: 44, grid: 0, up: name, down: `${name}-on` });
      button.on(TP, () => uim.show(opens, args ? new UIData(undefined, ...args) : null));
      this.setRemindHuXi(this.remindGro.addChild(button));
    }
    this.remindGro.arrange();
  }
  /** Breathes, so that it is seen. */
  private setRemindHuXi(icon: Button): void {
    clock.tween(icon).to({ alpha: 0.5 }, 700).to({ alpha: 1 }, 700).loop();
  }
  protected showAutoFightEff(): void {
    loopEffect(this.grp_auto, 'autoFight_eff', this.isFighting, -10, -10);
  }
}
