// What a piece of equipment asks of its wearer, and how washed marrow eases it.
import { From } from '../controls/worn.ts';
import { gd } from '../globals.ts';
import { ItemCol } from '../tables/items.ts';
import { Html } from '../utils/Html.ts';
import { Logic } from '../utils/Logic.ts';
import { isHeroOnly, type Piece } from './piece.ts';

const MET = 228;
const GREEN = 50;
const UNMET = 49;
const OWN: readonly number[] = [From.bag, From.player, From.hero];

/** By how many levels; 0 for what others own. */
export const easedBy = ({ row, from, slot }: Piece): number =>
  OWN.includes(from) && slot >= 1 && slot <= 10 && row[ItemCol.needLevel] ? gd.player.xisuisubnum : 0;

function levelLine(piece: Piece): string {
  const { row } = piece;
  const start = `需要${isHeroOnly(row) ? '英雄' : ''}等级：`;
  if (row[ItemCol.extraAttributes]) return Html.str(start, Logic.getCol(MET)) + Html.str('无级别', Logic.getCol(GREEN));
  const level = Math.max(0, (row[ItemCol.needLevel] ?? 0) - easedBy(piece));
  const rebirth = row[ItemCol.needRebirth] ?? 0;
  if (!rebirth && level === 1) return '';
  const needs = [level > 0 && `${level}级`, rebirth > 0 && Logic.getReinLvStr(rebirth)].filter(Boolean).join('或') || '1级';
  return Html.str(start + needs, Logic.getCol(Logic.itemConditon(row, isHeroOnly(row) ? 2 : 1) ? MET : UNMET));
}
export function requirements(piece: Piece): string {
  const { row } = piece;
  const career = row[ItemCol.career];
  const durability = row[ItemCol.durability];
  return [
    career && `需要${isHeroOnly(row) ? '英雄' : ''}职业：${Logic.getCareerName(career)}`,
    levelLine(piece),
    durability && `持　　久：${durability}/${durability}`,
  ]
    .filter(Boolean)
    .join('\n');
}
