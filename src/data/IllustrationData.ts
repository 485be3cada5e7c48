// The monster atlas of player and hero: of each group of monsters one entry is active, and groups make suits.
import { assign } from '../engine/assign.ts';
import { cm } from '../globals.ts';
import type { Payload } from '../net/module.ts';
import type { Illustration } from '../net/modules/illustration.ts';
import type { TujianRow, TujianSuitRow } from '../tables/atlas.ts';
import { byRole } from '../utils/byRole.ts';
import { splitNum } from '../utils/packed.ts';
import { DataBase } from './DataBase.ts';

type All = Payload<typeof Illustration, 76001>;
export type AtlasSuit = { curGroup: number; myStar: number; maxStar: number; jihuo: number; tujianGroupStr: string; type: number };

export class IllustrationData extends DataBase<'illustration'> {
  activedGroup: number[] = [];
  hero_activedGroup: number[] = [];
  /** The active entry by group. */
  activiedDic: { [group: number]: number } = {};
  hero_activiedDic: { [group: number]: number } = {};
  progressList: All['progressList'] = [];
  hero_progressList: All['progressList'] = [];
  monsterId = 0;
  hero_monsterId = 0;
  IllRank?: Payload<typeof Illustration, 76007>;

  initIllustration({ roleType, illustrationIdList, monsterId, progressList }: All): void {
    const active = Object.fromEntries(illustrationIdList.flatMap((id) => (cm.tujian[id] ? [[cm.tujian[id].group, id]] : [])));
    const groups = Object.keys(active).map(Number);
    if (roleType === 1) assign(this as IllustrationData, { activedGroup: groups, activiedDic: active, progressList, monsterId });
    else
      assign(this as IllustrationData, {
        hero_activedGroup: groups,
        hero_activiedDic: active,
        hero_progressList: progressList,
        hero_monsterId: monsterId,
      });
    this.sendNotif('atlasGroups');
  }
  updateIllustration({ roleType, illustrationId, progressList }: Payload<typeof Illustration, 76003>): void {
    if (roleType === 1) this.progressList = progressList;
    else this.hero_progressList = progressList;
    const group = cm.tujian[illustrationId]?.group;
    if (group === undefined) return;
    byRole(roleType, this.activiedDic, this.hero_activiedDic)[group] = illustrationId;
    const groups = byRole(roleType, this.activedGroup, this.hero_activedGroup);
    if (!groups.includes(group)) {
      groups.push(group);
      this.sendNotif('atlasGroupActive');
    }
    this.sendNotif('atlasGroup');
  }
  updateillrank(message: Payload<typeof Illustration, 76007>): void {
    this.IllRank = message;
    this.sendNotif('atlasRanking');
  }

  isActived(group: number): boolean {
    return this.isActived1(group, 1) || this.isActived1(group, 2);
  }
  isActived1(group: number, role = 1): boolean {
    return byRole(role, this.activedGroup, this.hero_activedGroup).includes(group);
  }
  /** The row that a role has of a group; before it has one, the row that asks for the first level. */
  getTujianCfgByGroup(group: number, role = 1): TujianRow | undefined {
    const active = cm.tujian[byRole(role, this.activiedDic, this.hero_activiedDic)[group] ?? 0];
    return active ?? Object.values(cm.tujianGroup[group] ?? {}).find((row) => row?.level === 0);
  }
  /** How many steps of a suit a role has reached. */
  getOneGroupSuitInfo(rows: readonly TujianSuitRow[], role = 1): AtlasSuit {
    const { suitGroup = -1, tujianGroup = '' } = rows[0] ?? {};
    const active = splitNum(tujianGroup, '#').filter((group) => this.isActived1(group, role)).length;
    const myStar = rows.filter(({ number }) => active > 0 && active >= number).length;
    return { curGroup: suitGroup, myStar, maxStar: rows.length, jihuo: active, tujianGroupStr: tujianGroup, type: role };
  }
}
