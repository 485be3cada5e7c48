// What several kinds of pills give together, as a text: per line the highest tier that is reached, else the first one ahead.
import { assign } from '../../engine/assign.ts';
import type { Colour } from '../../engine/inks.ts';
import { cm } from '../../globals.ts';
import type { LiandanSuitRow } from '../../tables/alchemy.ts';
import { CommonUtils } from '../../utils/CommonUtils.ts';
import { Html } from '../../utils/Html.ts';
import { Logic } from '../../utils/Logic.ts';
import { careerPart } from '../../utils/packed.ts';

const TITLE = 90;
type Pills = { [type: number]: { type: number; level: number } | undefined };
type Line = { name: string; text: string; ends: boolean };

export function suitText(pills: Pills, isHero: boolean, career: number): string {
  const ranks: Record<number, number> = {};
  const lines: Record<string, Line> = {};
  let names: string[] = [];
  const told = (row: LiandanSuitRow, colour: Colour) => {
    const attributes = careerPart(isHero ? row.attribute1 : row.attribute, career);
    return (
      CommonUtils.getAttr(attributes, { isHero, nameColor: colour, valueColor: colour }) + Html.wrap(isHero ? row.txt1 : row.txt, colour)
    );
  };
  for (const tier of Object.values(cm.liandansuit)) {
    for (const [key, row] of Object.entries(tier ?? {})) {
      if (!row) continue;
      if (!names.length) names = row.describe.split('#');
      const line = lines[key] ?? { name: '', text: '', ends: false };
      lines[key] = line;
      if (line.ends) continue;
      const reached = Object.values(pills).flatMap((pill) => (pill && pill.level >= row.level ? [pill.type] : []));
      for (const type of reached) ranks[type] = row.rank;
      if (reached.length < row.param) {
        line.ends = true;
        line.text ||= told(row, 'plain');
        line.name ||= row.name;
      } else assign(line, { name: row.name, text: told(row, 'good') });
    }
    if (Object.keys(tier ?? {}).every((key) => lines[key]?.ends)) break;
  }
  const head = names.map((name, i) => (i % 2 ? '       ' : i ? '<br>' : '') + Html.str(name, ranks[i + 1] ? 'good' : 'plain'));
  const body = Object.values(lines).map(({ name, text }) => `<br>${Html.str(name, Logic.getCol(TITLE))}<br>${text}`);
  return head.join('') + body.join('');
}
