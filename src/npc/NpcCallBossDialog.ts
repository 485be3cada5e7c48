// Calls bosses: a button each.
import { net } from '../globals.ts';
import { splitNum } from '../utils/packed.ts';
import type { Choice } from './choices.ts';
import { NpcTalk } from './NpcTalk.ts';

export class NpcCallBossDialog extends NpcTalk {
  protected greet(): void {
    const { little, depiction, button = '', param } = this.npcCfg;
    const names = button.split('#');
    const buttons = splitNum(param, '#')
      .slice(0, names.length)
      .map((id, i): Choice => ({ text: names[i] ?? '', act: () => this.call(id) }));
    this.say({ title: little, text: depiction, buttons });
  }
  private call(id: number): void {
    net.NpcModel.ins().callBoss(id);
    this.closeUI();
  }
}
