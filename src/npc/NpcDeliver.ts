// Teleports in groups: the NPC's row has "name#id#id" for each, joined by "&".
import type { Note } from '../data/notifications.ts';
import { cm, gd } from '../globals.ts';
import { skinned } from '../kit/skinned.ts';
import type { NpcRow } from '../tables/tasks.ts';
import { PopUpBase } from '../ui/PopUpBase.ts';
import { Logic } from '../utils/Logic.ts';
import { splitNum } from '../utils/packed.ts';
import { NpcDeliverSkin } from './NpcDeliver.skin.ts';

/** Another level, another rebirth, another privilege card. */
const OPENS = new Set<Note>(['level', 'playerRebirth', 'privilegeCard']);

export class NpcDeliver extends skinned(PopUpBase, NpcDeliverSkin) {
  get npcCfg(): NpcRow | undefined {
    return this.opd.data as NpcRow | undefined;
  }
  protected override myCreated(): void {
    super.myCreated();
    this.list0.itemTap.on(() => this.showDeliver());
    this.list1.itemTap.on(({ id }) => Logic.setOut(Logic.deliverToFindNpc(id)));
  }
  protected override refr(): void {
    super.refr();
    this.bindSubject(gd.player);
    const { title, name = '', depiction, deliver } = this.npcCfg ?? {};
    this.txt_title.text = title ?? name;
    this.txt_desc.markup = depiction;
    this.list0.items = deliver ? deliver.split('&') : [];
    this.list0.selectedIndex = 0;
    this.showDeliver();
  }
  override update(id: Note): void {
    if (OPENS.has(id)) this.showDeliver();
  }
  private showDeliver(): void {
    const ids = splitNum(this.list0.selectedItem, '#').slice(1);
    this.list1.items = ids.flatMap((id) => {
      const row = cm.deliver[id];
      return row && Logic.checkCondition(row.showCondition) ? [row] : [];
    });
  }
}
