// Somebody who stands on the map to be talked to.
import { cm } from '../globals.ts';
import { AnimalEntity } from './AnimalEntity.ts';
import { Part } from './animation/SkinSorts.ts';
import { EntityInfoType } from './EntityInfo.ts';
import type { NpcObject } from './GameObject.ts';

const COLOR = 0x8ff08a;
/** The signs over the heads of those who have a task, or take one back. */
const [HAS_TASK, TAKES_BACK] = ['npc_task', 'npc_done'];

export class Npc extends AnimalEntity {
  _hasTask = false;
  _showTimeID = 0;
  get npcObject(): NpcObject {
    return this.gameObject as NpcObject;
  }
  override createComponents(record: NpcObject): void {
    super.createComponents(record);
    this._entityInfo?.setText(EntityInfoType.NICKNAME, record.npcName || record.name, COLOR);
  }
  protected override dress(): void {
    this.setPart(Part.body, this.npcObject.model || (cm.npc[this.npcObject.npcid]?.model ?? 0));
  }
  /** Whether its task is finished; nothing when it has none. */
  setTask(finished?: boolean): void {
    this._hasTask = finished !== undefined;
    this._entityInfo?.setShenMoIcon(this._hasTask ? (finished ? TAKES_BACK : HAS_TASK) : undefined);
  }
  /** The guild that owns its stronghold. */
  updateGsName(text: string, color: number): void {
    this._entityInfo?.setTexts(EntityInfoType.NPCGS, text, true, color);
  }
}
