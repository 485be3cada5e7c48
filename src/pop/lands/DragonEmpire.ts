// The land of frost. Whoever bears its title is taken further in.
import { TP } from '../../engine/touch.ts';
import { cm, gd, net, uim } from '../../globals.ts';
import { GlobalId } from '../../tables/names/global.ts';
import { loopEffect } from '../../ui/loopEffect.ts';
import { UIData } from '../../ui/UIData.ts';
import { UIType } from '../../ui/uiTypes.ts';
import { Html } from '../../utils/Html.ts';
import { Logic } from '../../utils/Logic.ts';
import { splitNum } from '../../utils/packed.ts';
import { PlacePage } from './place.ts';

const LINK = 50;

export class DragonEmpire extends PlacePage {
  protected override readonly fallback = 405;

  protected override myCreated(): void {
    super.myCreated();
    this.txt_line.on(TP, () => uim.show(UIType.worldMap, new UIData()));
  }
  protected override get line(): string {
    return Html.str('查看地图', Logic.getCol(LINK), true);
  }
  protected override refr(): void {
    this.opd.data = undefined;
    super.refr();
    this.bindSubject(gd.kuafu);
    net.CrossModel.ins().ask();
    net.CrossModel.ins().askOpen();
    loopEffect(this.grp_back, 'dragonEmpireEff', true, -80, -160);
  }
  protected override goTo(): void {
    const [title = 0, inner = 0] = splitNum(cm.global[GlobalId.frostLandBearers]?.value, '#');
    Logic.setOut(Logic.deliverToFindNpc(gd.fame.titleDic[title] ? inner : Number(this.row?.deliver)));
  }
}
