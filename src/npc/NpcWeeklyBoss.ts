// The weekly hunt: takes its next task or leads on to its beast, or to its shop.
import { alertDlgManager, cm, gd, net, uim } from '../globals.ts';
import { weeklyHunt } from '../homeui/tasks/specialTasks.ts';
import { UIData } from '../ui/UIData.ts';
import { UIType } from '../ui/uiTypes.ts';
import { Lang } from '../utils/Lang.ts';
import type { Choice } from './choices.ts';
import { NpcTalk } from './NpcTalk.ts';

/** The tower window's shop. */
const SHOP = new UIData(34, 4);

export class NpcWeeklyBoss extends NpcTalk {
  protected greet(): void {
    const { little, depiction = '', button = '' } = this.npcCfg;
    const { cfgId, state } = gd.weeklyBoss.taskData;
    const row = cm.yishoutiaozhan[state ? cfgId + 1 : cfgId];
    const [accept = '', shop = ''] = button.split('#');
    // Whoever has a task already is led to its beast.
    const next = state ? { text: accept, act: () => this.accept(cfgId + 1) } : { text: '继续围剿', act: () => this.goOn() };
    const buttons: Choice[] = row ? [{ ...next, main: true }] : [];
    if (uim.has(UIType.diceTower)) buttons.push({ text: shop, act: () => this.shop() });
    // Of a hunt she hears only once she has grown up to it.
    const over = cfgId ? '本周任务已完成' : '你的等级还不能参与围剿';
    const now = row ? `当前第${row.ring}环第${row.rank}个任务` : over;
    this.say({ title: little, text: Lang.get(depiction, now), buttons });
  }
  private shop(): void {
    this.closeUI();
    uim.show(UIType.diceTower, SHOP);
  }
  private goOn(): void {
    this.closeUI();
    for (const hunt of weeklyHunt()) hunt.tap();
  }
  private accept(step: number): void {
    const told = '听说又出现了异兽，少侠快前往击杀！\n点击任务栏中的[周常]可以自动寻找。';
    alertDlgManager.showAlert(told, '', ['明白了'], () => {
      net.WeektaskModel.ins().accept(step);
      this.closeUI();
    });
  }
}
