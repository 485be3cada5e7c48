// 潜能激发: the release of the dragon-emperor equipment, stage by stage.
import { LevelPop, type Standing } from '../../controls/LevelPop.ts';
import { cm, net } from '../../globals.ts';
import { dragonOf } from './dragonOf.ts';

export class LonghuangJfPop extends LevelPop {
  protected readonly changes = 'emperorReleased';
  private get herosel(): number {
    return this.opd.num(0) || 1;
  }
  protected title(): string {
    return '潜能激发';
  }
  protected rows(): typeof cm.longhuangjiefang {
    return cm.longhuangjiefang;
  }
  protected level(): number {
    return dragonOf(this.herosel).getLongHuangJfInfo()?.level ?? 0;
  }
  protected raise(): void {
    net.DragonkingModel.ins().release(this.herosel);
  }
  protected tell({ level, row, next, first }: Standing): void {
    const shown = level ? row : first;
    if (next && !level) this.btn_lvlup.label = '激活';
    this.txt_then.text = '潜能';
    this.txt_curAttr.markup = this.listed(shown?.attribute);
    this.txt_nextAttr.markup = shown?.txt;
  }
}
