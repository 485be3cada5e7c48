// Calls beasts: a button each, with its level.
import { cm, gd, net } from '../globals.ts';
import { Html } from '../utils/Html.ts';
import { Logic } from '../utils/Logic.ts';
import { splitNum } from '../utils/packed.ts';
import type { Choice } from './choices.ts';
import { NpcTalk } from './NpcTalk.ts';

export class NpcCallBossDialog extends NpcTalk {
  protected greet(): void {
    const { little, depiction, button = '', param } = this.npcCfg;
    const names = button.split('#');
    const buttons = splitNum(param, '#')
      .slice(0, names.length)
      .map((id, i): Choice => {
        const { showLevel = 0 } = cm.getMonsterConfig(id) ?? {};
        const caption = showLevel ? Html.met(`${showLevel}级`, gd.player.level >= showLevel) : '';
        return { text: names[i] ?? '', caption, act: () => Logic.provoke(id, () => this.call(id)) };
      });
    this.say({ title: little, text: depiction, buttons });
  }
  private call(id: number): void {
    net.NpcModel.ins().callBoss(id);
    this.closeUI();
  }
}
