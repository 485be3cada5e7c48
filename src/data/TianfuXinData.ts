// The talent tree: which nodes of each tier the player and the hero have woken.
import { gd } from '../globals.ts';
import type { Payload } from '../net/module.ts';
import type { Newtianfu } from '../net/modules/newtianfu.ts';
import { DataBase } from './DataBase.ts';

/** By tier and node. */
export type Woken = Record<number, Record<number, { cls: number; group: number }>>;

export class TianfuXinData extends DataBase<'newTianfu'> {
  tianfuInfo_play: Woken = {};
  tianfuInfo_hero: Woken = {};

  of(role: number): Woken {
    return role === 2 ? this.tianfuInfo_hero : this.tianfuInfo_play;
  }
  updateInfo({ roleType, beanList }: Payload<typeof Newtianfu, 91003>): void {
    const all: Woken = {};
    for (const node of beanList) if (node) all[node.cls] = { ...all[node.cls], [node.group]: node };
    if (roleType === 2) this.tianfuInfo_hero = all;
    else this.tianfuInfo_play = all;
    gd.angler.checkNewTianfuHint();
    this.sendNotif('treeTalents');
  }
  upgrateResult(result: Payload<typeof Newtianfu, 91002>): void {
    const { roleType, tianfuBean: node } = result;
    const all = this.of(roleType);
    if (node) all[node.cls] = { ...all[node.cls], [node.group]: node };
    gd.angler.checkNewTianfuHint();
    this.sendNotif('treeTalent', result);
  }
}
