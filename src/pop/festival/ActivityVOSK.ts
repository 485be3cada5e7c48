// The siege of the castle city: who holds it, when the next one begins, and how its lords are dressed.
import { itemCell } from '../../controls/cells.ts';
import type { Note } from '../../data/notifications.ts';
import { TP } from '../../engine/touch.ts';
import { gd } from '../../globals.ts';
import { button, group, image, label } from '../../kit/skin.ts';
import { skinned } from '../../kit/skinned.ts';
import { Countdown } from '../../utils/Countdown.ts';
import { DateUtil } from '../../utils/DateUtil.ts';
import { Html } from '../../utils/Html.ts';
import { Logic } from '../../utils/Logic.ts';
import { pairs, splitNum } from '../../utils/packed.ts';
import { UIPlayerAnimation } from '../../world/animation/UIPlayerAnimation.ts';
import { ActivityPage } from '../activity/ActivityPage.ts';
import { activitySkin, PAGE_TOP } from '../activity/activitySkin.ts';

/** The strongest of the guild that holds it stands in the middle. */
const LORDS = [1, 0, 2];
const value = (text: string): string => Html.str(text, Logic.getCol(50));
const CastleSkin = activitySkin({
  panel: image('cell', { y: PAGE_TOP, width: 704, height: 336, grid: 8 }),
  txt_owner: label('', { y: 130, width: 704, align: 'center', size: 20 }),
  txt_next: label('', { y: 160, width: 704, align: 'center', size: 14 }),
  figures: group({ y: 360 }, {}),
  txt_lord1: label('副城主', { x: 112, y: 378, width: 120, align: 'center', color: 'heading' }),
  txt_lord2: label('城 主', { x: 232, y: 378, width: 120, align: 'center', color: 'heading' }),
  txt_lord3: label('副城主', { x: 352, y: 378, width: 120, align: 'center', color: 'heading' }),
  txt_prize: label('城主宝箱', { x: 540, y: 232, width: 100, align: 'center', color: 'heading' }),
  item: itemCell({ x: 560, y: 262 }),
  btn_go: button('前往攻城', { main: true, x: 530, y: 392, width: 120, height: 40 }),
  txt_hint: label('攻下主城的行会，会长可得', { x: 490, y: 334, width: 200, align: 'center', size: 14, color: 'quiet' }),
});
export class ActivityVOSK extends skinned(ActivityPage, CastleSkin) {
  private skins1: UIPlayerAnimation | null = null;
  private skins2: UIPlayerAnimation | null = null;
  private skins3: UIPlayerAnimation | null = null;

  protected override readonly redraws = new Set<Note>(['castleLord']);
  private readonly begins = new Countdown(
    this,
    () => {},
    () => this.updateInfo(),
  );

  protected override refr(): void {
    super.refr();
    this.bindSubject(gd.union);
  }
  protected override myCreated(): void {
    super.myCreated();
    this.btn_go.on(TP, () => this.actMsg.link && Logic.checkLinkOpen2(this.actMsg.link));
    this.skins1 = new UIPlayerAnimation(this.figures, 172, 0);
    this.skins2 = new UIPlayerAnimation(this.figures, 292, 0);
    this.skins3 = new UIPlayerAnimation(this.figures, 412, 0);
    this.owns(() => {
      for (const figure of [this.skins1, this.skins2, this.skins3]) figure?.dispose();
    });
  }
  protected override updateInfo(): void {
    const { voskLeaderBean, voskStartTime } = gd.union;
    const owner = voskLeaderBean?.unionName;
    this.txt_owner.markup = owner && `当前城主行会：${value(owner)}`;
    const next = new Date(voskStartTime * 1000);
    const minutes = String(next.getMinutes()).padStart(2, '0');
    const day = `${next.getMonth() + 1}月${next.getDate()}日 ${next.getHours()}:${minutes}`;
    const runs = voskStartTime * 1000 <= DateUtil.serverNow();
    if (!runs) this.begins.until(voskStartTime);
    this.txt_next.markup = voskStartTime ? (runs ? value('攻城进行中') : `下次攻城：${value(day)}`) : '';
    this.btn_go.visible = !!this.actMsg.link;
    const [looks = '', prize] = (this.actMsg.param ?? '').split('|');
    for (const [i, look] of looks.split('&').entries()) {
      const [sex = 1, weapon = 0, cloth = 0] = splitNum(look, '#');
      const lord = voskLeaderBean?.leaders[LORDS[i] ?? i] ?? { sex, weapon, cloth, dunPai: 0, douLi: 0, veil: 0 };
      const figure = [this.skins1, this.skins2, this.skins3][i];
      figure?.init2(lord.sex, lord.weapon, lord.cloth, lord.dunPai, lord.douLi, lord.veil, 0, 0, 1.2);
    }
    const [[itemId, count] = [0, 0]] = pairs(prize);
    this.item.data = { itemId, count };
  }
}
