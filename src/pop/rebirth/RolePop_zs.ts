// The rebirth page. It waits for the server's word before it shows anything.
import type { Note } from '../../data/notifications.ts';
import { TP } from '../../engine/touch.ts';
import { cm, gd, net, uim } from '../../globals.ts';
import { skinned } from '../../kit/skinned.ts';
import { UIBase } from '../../ui/UIBase.ts';
import { UIData } from '../../ui/UIData.ts';
import { UIType } from '../../ui/uiTypes.ts';
import { byRole } from '../../utils/byRole.ts';
import { CommonUtils } from '../../utils/CommonUtils.ts';
import { Logic } from '../../utils/Logic.ts';
import { rolepop_zsSkin } from './RolePop_zs.skin.ts';

const TRIAL = 1;
const GUIDE_DOT = 4;
const CHANGES = new Set<Note>(['heroRebirthPoints', 'rebirthPoints', 'heroRebirth', 'playerRebirth']);
const [PLAIN, GAIN] = [46, 50];

export class RolePop_zs extends skinned(UIBase, rolepop_zsSkin) {
  protected override myCreated(): void {
    this.btn_go.on(TP, () => uim.show(UIType.rebirth, new UIData(undefined, TRIAL, this.heroType), true, this.heroType === 2));
  }
  protected override refr(): void {
    gd.angler.onceRedDic[GUIDE_DOT] = true;
    this.bindSubject(gd.player, gd.hero);
    this.visible = false;
    this.btnChangeHero();
  }
  override btnChangeHero(): void {
    net.RoleModel.ins().askRebirth(this.heroType);
  }
  override update(id: Note): void {
    if (CHANGES.has(id)) this.updateRein();
  }
  private updateRein(): void {
    const { reinId, reinLevel } = byRole(this.heroType, gd.player, gd.hero);
    const [now, next] = [reinLevel ? cm.reinLv[reinLevel]?.[0] : undefined, cm.reinLv[reinLevel + 1]?.[0]];
    const ahead = Object.values(cm.rein).find((row) => row?.reinLevel === reinLevel + 1 && row.pointLevel === 0);
    const isHero = this.heroType === 2;
    const nameColor = Logic.getCol(PLAIN);
    const told = (row: typeof now, valueColor: number) =>
      row ? `${CommonUtils.getAttr(row.attribute, { nameColor, valueColor, isHero })}<br>${row.desc ?? ''}` : '';

    this.visible = true;
    this.bLev.text = Logic.getReinLvStr(reinId, true);
    this.txt_condition.text = ahead?.condition ? `转生条件：${Logic.getConditionShow(ahead.condition)}` : '';
    this.txt_curProp.markup = told(now, nameColor);
    this.txt_nextProp.markup = told(next, Logic.getCol(GAIN));
    // The boxes end with what they say.
    const height = Math.max(this.txt_curProp.textHeight, this.txt_nextProp.textHeight) + this.txt_curProp.y + 24;
    for (const box of [this.bg1, this.bg2]) box.height = height;
    this.txt_full.visible = !next;
    this.txt_wzs.visible = !reinLevel;
    this.bLev.visible = this.txt_curProp.visible = reinLevel > 0;
    this.btn_go.visible = !!Logic.checkShowPageBtn(UIType.rebirth, TRIAL);
  }
}
