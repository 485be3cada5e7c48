// A menu of two levels. Its row's `deliver` holds the entries, "type&payload|type&payload".
// Type 2 acts at once, "name#n"; the others lead to a list of teleports, "name#id#id".
import { cm, gd, net, uim } from '../globals.ts';
import { UIData } from '../ui/UIData.ts';
import { UIType } from '../ui/uiTypes.ts';
import { Logic } from '../utils/Logic.ts';
import { splitNum } from '../utils/packed.ts';
import type { Choice } from './choices.ts';
import { NpcId } from './ids.ts';
import { NpcTalk } from './NpcTalk.ts';

const VOSK = 1026;
const SFMZ = 4901;
const AT_ONCE = 2;

export class NpcDialog2 extends NpcTalk {
  protected greet(): void {
    const entries = (this.npcCfg.deliver ?? '').split('|').filter(Boolean);
    const links = entries.map((entry): Choice => {
      const [type, payload = ''] = entry.split('&');
      const [text = ''] = payload.split('#');
      const numbers = splitNum(payload, '#').slice(1);
      return { text, act: () => (Number(type) === AT_ONCE ? this.actAtOnce(numbers[0] ?? 0) : this.showSecondfloor(numbers)) };
    });
    this.say({ text: this.npcCfg.depiction, links: [...links, this.leave()] });
  }
  private showSecondfloor(deliveries: readonly number[]): void {
    const buttons = deliveries.flatMap((id): Choice[] => {
      const row = cm.deliver[id];
      return row ? [{ text: row.name, act: () => this.deliver(id) }] : [];
    });
    this.say({ text: this.npcCfg.depiction, links: [this.back()], buttons });
  }
  private actAtOnce(n: number): void {
    const acts: Record<number, () => void> = {
      [NpcId.kuafuqxzl]: () => net.PvpTalmorModel.ins().match(),
      [NpcId.voskhg]: () => net.TalmonModel.ins().enterPalace(n),
      [NpcId.tujianNpc]: () => net.DuplicateModel.ins().enter(Number(this.npcCfg.duplicateId)),
      [NpcId.VOSKEntrance]: () => {
        if (!gd.union.haveUnion) uim.show(UIType.guild, new UIData(undefined, 0));
        gd.inst.sendReqEnterArpgMapMessaged(VOSK);
      },
      [NpcId.sfmz]: () => net.PlayModel.ins().enter(SFMZ),
    };
    const act = acts[this.npcCfg.id];
    if (act) act();
    else if (!Logic.setOut(Logic.deliverToFindNpc(n, true))) return;
    this.closeUI();
  }
}
