// What the nation war is about, and when each of its phases runs.
import type { Note } from '../../data/notifications.ts';
import { assign } from '../../engine/assign.ts';
import type { Colour } from '../../engine/inks.ts';
import { gd } from '../../globals.ts';
import { Renderer } from '../../kit/renderer.ts';
import { image, label, list, scroller, skin } from '../../kit/skin.ts';
import { skinned } from '../../kit/skinned.ts';
import { TextId } from '../../tables/names/texts.ts';
import { PopUpBase } from '../../ui/PopUpBase.ts';
import { popSkin } from '../../ui/popSkin.ts';
import { DateUtil } from '../../utils/DateUtil.ts';
import { Lang } from '../../utils/Lang.ts';

/** In server seconds. */
type Phase = { name: string; told: string; from: number; to: number };
const ROW = { width: 512, height: 44 };
const middle = { height: ROW.height, valign: 'middle' } as const;
const PhaseRowSkin = skin(ROW, {
  bg: image('cell', { ...ROW, grid: 8 }),
  txt_name: label('', { x: 14, width: 90, bold: true, color: 'heading', ...middle }),
  txt_told: label('', { x: 108, width: 200, size: 14, ...middle }),
  txt_hours: label('', { x: 310, width: 110, align: 'center', ...middle }),
  txt_state: label('', { x: 424, width: 76, align: 'center', ...middle }),
});
class PhaseRow extends skinned(Renderer<Phase>, PhaseRowSkin) {
  protected override dataChanged(): void {
    const { name, told, from, to } = this.data;
    const now = DateUtil.serverNow() / 1000;
    this.txt_name.text = name;
    this.txt_told.text = told;
    this.txt_hours.text = `${DateUtil.getHour(from)}-${DateUtil.getHour(to)}`;
    const [state, color]: [string, Colour] = now < from ? ['未开始', 'faded'] : now < to ? ['进行中', 'good'] : ['已结束', 'quiet'];
    assign(this.txt_state, { text: state, color });
  }
}
export class WarGuidePop extends skinned(
  PopUpBase,
  popSkin(
    { title: '国战指南', width: 552, height: 480 },
    {
      phases: list(PhaseRow, { x: 20, y: 60, gap: 4, virtual: false }),
      scro: scroller({ x: 24, y: 258, width: 504, height: 202 }, { txt_desc: label('', { width: 490, lineHeight: 26 }) }),
    },
  ),
) {
  protected override refr(): void {
    super.refr();
    this.bindSubject(gd.guozhan);
    this.txt_desc.markup = Lang.getId(TextId.warGuide);
    this.showPhases();
    this.every(1000, () => this.showPhases());
  }
  override update(id: Note): void {
    if (id === 'warBegins') this.showPhases();
  }
  private showPhases(): void {
    const { beginTimes, attendEndTimes, selectCampBeginTimes, selectCampEndTimes, battle } = gd.guozhan;
    const midnight = gd.serv.curZeroTime / 1000;
    this.phases.items = [
      { name: '报 名', told: '报名参加本轮国战', from: beginTimes, to: attendEndTimes },
      { name: '休 整', told: '等待选择阵营', from: attendEndTimes, to: selectCampBeginTimes },
      { name: '择 国', told: '从七国中选择一国加入', from: selectCampBeginTimes, to: selectCampEndTimes },
      ...(battle
        ? [{ name: '决 战', told: '今日最后的争夺', from: midnight + battle.startTime * 60, to: midnight + battle.overTime * 60 }]
        : []),
    ];
  }
}
