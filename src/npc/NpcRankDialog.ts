// Only says something, as it is written.
import { escapeMarkup } from '../utils/markup.ts';
import { NpcTalk } from './NpcTalk.ts';

export class NpcRankDialog extends NpcTalk {
  protected greet(): void {
    this.say({ text: escapeMarkup(this.npcCfg.depiction ?? '') });
  }
}
