// The order in which dark halls are listed.
import { BossData, type BossEntry } from '../../data/BossData.ts';
import { gd } from '../../globals.ts';
import { Logic } from '../../utils/Logic.ts';

/** Their kind among the plays on maps. */
export const HALLS = 35;

export const isOpen = ({ mapcfg }: BossEntry) => Logic.checkCondition(mapcfg.condition);
const comesLast = ({ mapcfg: { toLast } }: BossEntry) => !!toLast && Logic.checkCondition(toLast);
/** Pinned ones in their order, then those one can enter, those that shall come last, and the locked ones. */
export function sortedHalls(): BossEntry[] {
  const { andiantoparr, andiantopdic } = gd.xuanShang;
  const all = gd.boss.getBossListByType1(HALLS, BossData.Play_Arpg).sort((a, b) => a.mapcfg.id - b.mapcfg.id);
  const pinned = andiantoparr.flatMap((id) => all.find(({ mapcfg }) => mapcfg.id === id) ?? []);
  const others = all.filter(({ mapcfg: { id, xscondition } }) => !andiantopdic[id] && Logic.checkCondition(xscondition));
  const open = others.filter(isOpen);
  return [...pinned, ...open.filter((one) => !comesLast(one)), ...open.filter(comesLast), ...others.filter((one) => !isOpen(one))];
}
