// The blessing that one chooses for a battle.
import type { Note } from '../../data/notifications.ts';
import { cm, gd, net } from '../../globals.ts';
import { Renderer } from '../../kit/renderer.ts';
import { image, label, list, skin } from '../../kit/skin.ts';
import { skinned } from '../../kit/skinned.ts';
import { ResUrl } from '../../shell/ResUrl.ts';
import type { BuffRow } from '../../tables/skills.ts';
import { PopUpBase } from '../../ui/PopUpBase.ts';
import { popSkin } from '../../ui/popSkin.ts';
import { Countdown } from '../../utils/Countdown.ts';

const BLESSING = { width: 150, height: 186 };
const BlessingSkin = skin(BLESSING, {
  bg: image('cell', { ...BLESSING, grid: 8, touchEnabled: true }),
  img_icon: image('', { x: 43, y: 14, width: 64, height: 64 }),
  txt_name: label('', { y: 86, width: 150, align: 'center', size: 18, color: 'heading' }),
  txt_told: label('', { x: 8, y: 114, width: 134, align: 'center', size: 14, lineHeight: 20 }),
});
export class BlessingRender extends skinned(Renderer<BuffRow>, BlessingSkin) {
  protected override dataChanged(): void {
    const { id, name, icon, txt } = this.data;
    const { lasts } = cm.buffchoose[id] ?? {};
    this.img_icon.source = ResUrl.url(icon ?? '', 9);
    this.txt_name.text = name;
    this.txt_told.markup = `${txt}<br/>${lasts ? `持续${lasts}秒` : '整场有效'}`;
  }
}
const ChooseNewSkillSkin = popSkin(
  { title: '选择祝福', width: 540, height: 306 },
  {
    blessings: list(BlessingRender, { x: 30, y: 58, columns: 3, gap: 15 }),
    txt_time: label('', { y: 262, width: 540, align: 'center', color: 'good' }),
  },
);
export class ChooseNewSkillPop extends skinned(PopUpBase, ChooseNewSkillSkin) {
  private readonly left = new Countdown(this, (seconds) => {
    this.txt_time.text = `${seconds}秒后自动选择`;
  });
  protected override myCreated(): void {
    super.myCreated();
    this.blessings.itemTap.on(({ id }) => net.GamepvpModel.ins().chooseBlessing(id));
  }
  protected override refr(): void {
    this.bindSubject(gd.honourbattle);
    const offer = gd.honourbattle.myBuffPanelInfo;
    if (!offer) return;
    this.blessings.items = offer.buffList.flatMap((id) => cm.buff[id] ?? []);
    this.left.until(offer.endTime);
  }
  override update(id: Note): void {
    if (id === 'blessingChosen') this.closeUI();
  }
}
