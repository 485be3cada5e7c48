// The domain of a sacred beast, with the highest power that anybody on the server has ever reached with it.
import { gd } from '../../globals.ts';
import { loopEffect } from '../../ui/loopEffect.ts';
import { Html } from '../../utils/Html.ts';
import { PlacePage } from './place.ts';

/** By the kind of place: whose power, and where the server keeps it. */
const RECORDS: Record<number, readonly [text: string, state: number] | undefined> = {
  8001: ['本服历史最高青龙力：', 72],
  8002: ['本服历史最高朱雀力：', 73],
  8003: ['本服历史最高玄武力：', 74],
  8004: ['本服历史最高白虎力：', 75],
};
const DOMAINS = 8000;
const BEASTS = [1, 2, 3, 4];
/** As large as one head of four. */
const HEAD = 180;
function getsx(state: number): number {
  const { typeList, valueList } = gd.funcopen;
  return valueList[typeList.findIndex((type, i) => type === state && valueList[i])]?.toNumber() ?? 0;
}
export function recordLine(type = 0): string | undefined {
  const [text, state] = RECORDS[type] ?? [];
  return text && state ? text + Html.str(getsx(state), 'good') : undefined;
}

export class DragonShenXuanBoss extends PlacePage {
  protected override get line(): string {
    return recordLine(this.row?.type) ?? '';
  }
  /** The beast itself, or the heads of all four where they live together. */
  protected override showDwellers(): void {
    const { type = 0 } = this.row ?? {};
    const alone = RECORDS[type];
    for (const beast of BEASTS) {
      const [column, line] = alone ? [0, 0] : [(beast - 1) % 2, Math.floor((beast - 1) / 2)];
      const [x, y] = [column * HEAD - 120, line * HEAD - 282];
      loopEffect(this.grp_back, `shenxuan/shenxuanEff${beast}`, !alone || type === DOMAINS + beast, x, y, alone ? 1 : 0.5);
    }
  }
}
