// The domain of a sacred beast, with the highest power that anybody on the server has ever reached with it.
import { gd } from '../../globals.ts';
import { Html } from '../../utils/Html.ts';
import { PlacePage } from './place.ts';

/** By the kind of place: whose power, and where the server keeps it. */
const RECORDS: Record<number, readonly [text: string, state: number] | undefined> = {
  8001: ['本服历史最高青龙力：', 72],
  8002: ['本服历史最高朱雀力：', 73],
  8003: ['本服历史最高玄武力：', 74],
  8004: ['本服历史最高白虎力：', 75],
};
function getsx(state: number): number {
  const { typeList, valueList } = gd.funcopen;
  return valueList[typeList.findIndex((type, i) => type === state && valueList[i])]?.toNumber() ?? 0;
}
export function recordLine(type = 0): string | undefined {
  const [text, state] = RECORDS[type] ?? [];
  return text && state ? text + Html.str(getsx(state), 'good') : undefined;
}

export class DragonShenXuanBoss extends PlacePage {
  protected override refr(): void {
    super.refr();
    this.txt_line.markup = recordLine(this.row?.type) ?? '';
  }
}
