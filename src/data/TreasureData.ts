// The two bodies that a role and its hero can temper: 1 the blood demon body, 2 the diamond body.
import { cm, gd } from '../globals.ts';
import type { Payload } from '../net/module.ts';
import type { Godax } from '../net/modules/godax.ts';
import type { Treasure } from '../net/modules/treasure.ts';
import { ItemCol } from '../tables/items.ts';
import { GlobalId } from '../tables/names/global.ts';
import type { TreasureRow } from '../tables/roles.ts';
import { byRole } from '../utils/byRole.ts';
import { Logic } from '../utils/Logic.ts';
import { splitNum } from '../utils/packed.ts';
import { DataBase } from './DataBase.ts';

type Bean = Payload<typeof Treasure, 14006>['treasureBean'];
type Ids = { [type: number]: number };

export class TreasureData extends DataBase<'trea'> {
  /** Rows of `cm.treasure` by type. */
  resureIdByType: Ids = {};
  heroresureIdByType: Ids = {};
  /** Their special items. */
  SpeIdByType: Ids = {};
  heroSpeIdType: Ids = {};
  /** The god axe. */
  futouInfo?: Payload<typeof Godax, 62002>;

  rowOf(type: number, role = 1): TreasureRow | undefined {
    return cm.treasure[byRole(role, this.resureIdByType, this.heroresureIdByType)[type] ?? 0];
  }
  private keep(bean: Bean, role: number): void {
    if (!bean) return;
    byRole(role, this.resureIdByType, this.heroresureIdByType)[bean.type] = bean.itemId;
    byRole(role, this.SpeIdByType, this.heroSpeIdType)[bean.type] = bean.SpecialItem;
  }
  /** A special item that the role didn't have before is presented by its link. */
  setTreasureInfo(list: readonly Bean[], role: number): void {
    for (const bean of list) {
      const isNew = !!bean?.SpecialItem && byRole(role, this.SpeIdByType, this.heroSpeIdType)[bean.type] === 0;
      this.keep(bean, role);
      const item = isNew && splitNum(cm.global[GlobalId.treasureItems]?.value, '#')[bean.type - 1];
      if (item) Logic.checkLinkOpen2(cm.item[item]?.[ItemCol.link]);
    }
  }
  setroleChangeInfo(bean: Bean, role: number): void {
    this.keep(bean, role);
    if (bean && this.rowOf(bean.type, role)?.level === 1) gd.player.sendNotif('lineActivated');
    this.sendNotif('bodyTreasures');
    gd.angler.checkTreasureAnger();
  }
  setFutou(axe: Payload<typeof Godax, 62002>): void {
    this.futouInfo = axe;
    this.sendNotif('godAxe');
  }
  /** Whether the role's body can be tempered further now. */
  checkAngerByType(type: number, role = 1): boolean {
    const row = this.rowOf(type, role);
    return !!row?.cost && Logic.checkCondition(byRole(role, row.condition, row.condition1)) && Logic.checkCostItems(row.cost);
  }
}
