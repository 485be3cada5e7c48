// The teleports that are open to the player.
import { gd } from '../globals.ts';
import { Logic } from '../utils/Logic.ts';
import { NpcTalk } from './NpcTalk.ts';

/** Another level, another rebirth, another privilege card. */
const OPENS = [35, 105, 735];

export class NpcCommonDialog extends NpcTalk {
  protected override refr(): void {
    this.bindSubject(gd.player);
    super.refr();
  }
  override update(id: number): void {
    if (OPENS.includes(id)) this.greet();
  }
  protected greet(): void {
    this.say({ text: this.npcCfg.depiction, buttons: this.deliveries((row) => Logic.checkCondition(row.showCondition)) });
  }
}
