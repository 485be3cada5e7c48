// The page of an activity as a far player sees it, with what its tests do all the time.
import type { ActivityPop } from '../src/pop/activity/ActivityPop.ts';
import type { ActivityRow } from '../src/tables/activities.ts';
import { UIType } from '../src/ui/uiTypes.ts';
import { Client, UIData } from './client.ts';

type Target = Parameters<Client['tap']>[0];
type Rows = { row(at: number): unknown };
export type Row = { btn_get: { label: string; enabled: boolean; visible: boolean } };

/** `fields`: what stands in its row instead. */
export function openActivity<P>(id: number, fields: Partial<ActivityRow> = {}) {
  const me = new Client();
  me.capability.mobileUI = true;
  const player = me.enterVeteran();
  me.wait(500);
  const { cm, gd, net } = me.game;
  Object.assign(cm.activitys, { [id]: { ...cm.activitys[id], ...fields } });
  const group = cm.activitys[id]?.group ?? 0;
  net.ActivityModel.ins().askGroup(group);
  me.wait(200);
  const window = me.open<ActivityPop>(UIType.activities, new UIData(undefined, group, id));
  me.wait(200);
  /** Taps, and says yes when asked. */
  const tap = (target: unknown, wait = 800) => {
    me.tap(target as Target);
    me.wait(100);
    if (me.texts.includes('确 定')) me.tap('确 定');
    me.wait(wait);
  };
  const pay = (recharge: number) => {
    net.PlatformModel.ins().order(recharge, '');
    me.wait(300);
  };
  const count = (itemId: number) => gd.bag.getCount(itemId, { merge: true });
  return { me, player, window, page: window.basePop as P, count, tap, pay, gd, cm, net };
}
export const row = <T = Row>(list: Rows, at: number) => list.row(at) as T;
export function button(list: Rows, at: number): [label: string, enabled: boolean] {
  const { label, enabled } = row(list, at).btn_get;
  return [label, enabled];
}
