// Formations and footprints: two lines of growth of the same shape, each for player and hero.
import { cm, gd } from '../globals.ts';
import type { Payload } from '../net/module.ts';
import type { Footmark } from '../net/modules/footmark.ts';
import type { Wing } from '../net/modules/wing.ts';
import { byRole } from '../utils/byRole.ts';
import { DataBase } from './DataBase.ts';

const grown = () => ({
  /** Blessing. */
  count: 0,
  /** The row that is shown. */
  illusionId: 0,
  /** May show any stage that it has reached. */
  canActivity: false,
  power: 0,
  danNum: 0,
  zizhiLevel: 0,
  jinjieLevel: 0,
  feishengLevel: 0,
});
type Levels = { readonly [id: number]: { totalLv?: number; group?: number } | undefined };
/** The last that was told of a role. */
type Told = { level: number; stage: number };

/** What a change is: the level rose, the record is another, another stage is shown. */
function changes(rows: Levels, own: number, shown: number, told: Told): { rose: boolean; restyled: boolean } {
  const level = rows[own]?.totalLv ?? 0;
  const rose = !!own && level > told.level && level !== 1;
  if (own) told.level = level;
  const look = rows[shown];
  const restyled = !!look && (look.group ?? 0) !== told.stage;
  if (look) told.stage = look.group ?? 0;
  return { rose, restyled };
}

export class WingData extends DataBase<'wing'> {
  /** `wingId`: how far it has grown. */
  readonly roleWing = { ...grown(), wingId: 0 };
  readonly heroWing = { ...grown(), wingId: 0 };
  wingGroup = 0;
  heroWingGroup = 0;
  /** Of the wing equipment. */
  wingEquipPower = 0;
  heroWingEquipPower = 0;
  biaoji = false;
  private readonly told = { 1: { level: 0, stage: 0 }, 2: { level: 0, stage: 0 } };

  updateRoleWingInfo(power: number, bean: Payload<typeof Wing, 18001>['wingBean'], from: number, role = 1): void {
    if (!bean) return;
    const { blessingValue: count, ...rest } = bean;
    Object.assign(byRole(role, this.roleWing, this.heroWing), rest, { count, power });
    byRole(role, gd.player, gd.hero).wingId = bean.wingId;
    this[byRole(role, 'wingGroup', 'heroWingGroup')] = cm.ring[bean.illusionId]?.group ?? 0;
    const { rose, restyled } = changes(cm.ring, bean.wingId, bean.illusionId, this.told[byRole(role, 1, 2)]);
    if (rose) this.sendNotif('appearanceLevel');
    this.sendNotif('appearance', from);
    if (restyled) this.sendNotif('appearanceLook');
  }
}
export class FootData extends DataBase<'foot'> {
  readonly roleFoot = { ...grown(), footmarkId: 0 };
  readonly heroFoot = { ...grown(), footmarkId: 0 };
  footGroup = 0;
  heroFootGroup = 0;
  biaoji = false;
  private readonly told = { 1: { level: 0, stage: 0 }, 2: { level: 0, stage: 0 } };

  updateRoleFootInfo(power: number, bean: Payload<typeof Footmark, 198001>['footmarkBean'], from: number, role = 1): void {
    if (!bean) return;
    const { blessingValue: count, ...rest } = bean;
    Object.assign(byRole(role, this.roleFoot, this.heroFoot), rest, { count, power });
    this[byRole(role, 'footGroup', 'heroFootGroup')] = cm.zuji[bean.illusionId]?.group ?? 0;
    const { rose, restyled } = changes(cm.zuji, bean.footmarkId, bean.illusionId, this.told[byRole(role, 1, 2)]);
    if (rose) this.sendNotif('appearanceLevel');
    this.sendNotif('appearance', from);
    if (restyled) this.sendNotif('appearanceLook');
  }
}
