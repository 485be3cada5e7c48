// The amplification of one group of thunder-god equipment.
import { LevelPop, type Standing, type WholeRow } from '../../controls/LevelPop.ts';
import { cm, gd, net } from '../../globals.ts';
import type { Table } from '../../tables/tables.ts';
import { CommonUtils } from '../../utils/CommonUtils.ts';
import { groupName, ofCareer } from './groups.ts';

export class ThorPuPop extends LevelPop {
  protected readonly changes = 'thunderAmplified';
  private get group(): { group: number; herotype: number } {
    return this.opd.data as { group: number; herotype: number };
  }
  protected title(): string {
    return `${groupName(this.group.group)}强化`;
  }
  protected rows(): Table<WholeRow> {
    const { group, herotype } = this.group;
    const rows = Object.entries(cm.leishenzengfu[group] ?? {});
    return Object.fromEntries(rows.map(([level, row]) => [level, row && (herotype === 2 ? { ...row, cost: row.cost2 } : row)]));
  }
  protected level(): number {
    const { group, herotype } = this.group;
    return gd.thor.getThorPuInfo(herotype, group)?.level ?? 0;
  }
  protected raise(): void {
    const { group, herotype } = this.group;
    net.LeishenequipModel.ins().amplify(herotype, group);
  }
  protected tell({ level, row, next, first }: Standing): void {
    const { herotype } = this.group;
    const now = next && !level ? CommonUtils.getZeroAttr(ofCareer(next.attribute, herotype)) : ofCareer(row?.attribute, herotype);
    this.img_mask.visible = !level;
    this.txt_then.text = '强化';
    this.txt_curAttr.markup = this.listed(now, { isHero: herotype === 2 });
    this.txt_nextAttr.markup = (row ?? first)?.txt;
  }
}
