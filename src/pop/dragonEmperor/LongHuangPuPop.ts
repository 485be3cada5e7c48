// 龙威: raises the attributes of all dragon-emperor parts.
import { LevelPop, type Standing } from '../../controls/LevelPop.ts';
import { cm, net } from '../../globals.ts';
import { CommonUtils } from '../../utils/CommonUtils.ts';
import { Html } from '../../utils/Html.ts';
import { Logic } from '../../utils/Logic.ts';
import { dragonOf } from './dragonOf.ts';

const [CAPTION, NOW, THEN] = [69, 184, 50];
const bonus = (add: number | undefined, style: number) =>
  `\n${Html.str('额外加成龙皇装备属性  ', Logic.getCol(CAPTION))}${Html.str(`${(add ?? 0) / 100}%`, Logic.getCol(style))}`;

export class LongHuangPuPop extends LevelPop {
  protected readonly changes = 'emperorAmplified';
  private get herosel(): number {
    return this.opd.num(0) || 1;
  }
  protected title(): string {
    return '龙威';
  }
  protected rows(): typeof cm.longhuangzengfu {
    return cm.longhuangzengfu;
  }
  protected level(): number {
    return dragonOf(this.herosel).getLongHuangPuInfo()?.level ?? 0;
  }
  protected raise(): void {
    net.DragonkingModel.ins().amplify(this.herosel);
  }
  protected tell({ level, row, next }: Standing): void {
    const now = next && !level ? CommonUtils.getZeroAttr(next.attribute) : row?.attribute;
    const then = next ?? row;
    this.txt_curAttr.markup = this.listed(now) + bonus(row?.add, NOW);
    this.txt_nextAttr.markup = this.listed(then?.attribute, { isCur: false }) + bonus(then?.add, THEN);
  }
}
