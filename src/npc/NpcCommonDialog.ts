// The teleports that are open to the player.
import type { Note } from '../data/notifications.ts';
import { gd } from '../globals.ts';
import { Logic } from '../utils/Logic.ts';
import { NpcTalk } from './NpcTalk.ts';

/** Another level, another rebirth, another privilege card. */
const OPENS = new Set<Note>(['level', 'playerRebirth', 'privilegeCard']);

export class NpcCommonDialog extends NpcTalk {
  protected override refr(): void {
    this.bindSubject(gd.player);
    super.refr();
  }
  override update(id: Note): void {
    if (OPENS.has(id)) this.greet();
  }
  protected greet(): void {
    this.say({ text: this.npcCfg.depiction, buttons: this.deliveries((row) => Logic.checkCondition(row.showCondition)) });
  }
}
