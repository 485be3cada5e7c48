// Parties for the battles of several servers: the own one, or those that one could join.
import type { Note } from '../../data/notifications.ts';
import { TP } from '../../engine/touch.ts';
import { gd, uim } from '../../globals.ts';
import { Renderer } from '../../kit/renderer.ts';
import { button, image, label, list, scroller, skin } from '../../kit/skin.ts';
import { skinned } from '../../kit/skinned.ts';
import { PopUpBase } from '../../ui/PopUpBase.ts';
import { popSkin } from '../../ui/popSkin.ts';
import { UIData } from '../../ui/UIData.ts';
import { UIType } from '../../ui/uiTypes.ts';
import { middle, ROW } from './ranks.ts';

const TEAM = 2;
type Mate = { name: string; about: string };
const MateSkin = skin(ROW, {
  bg: image('cell', { ...ROW, grid: 8 }),
  txt_name: label('', { x: 16, width: 200, ...middle }),
  txt_about: label('', { x: 220, width: 146, align: 'right', color: 'heading', ...middle }),
});
export class KuafuTeamRender extends skinned(Renderer<Mate>, MateSkin) {
  protected override dataChanged(): void {
    this.txt_name.text = this.data.name;
    this.txt_about.text = this.data.about;
  }
}
const KuafuTeamDialogSkin = popSkin(
  { title: '我的队伍', width: 420, height: 380 },
  {
    scro: scroller({ x: 20, y: 58, width: ROW.width, height: 252 }, { mates: list(KuafuTeamRender, { gap: 4 }) }),
    btn_team: button('前往组队', { x: 140, y: 324, width: 140, height: 40 }),
  },
);
/** Opens with `lookOtherTeam`: the own party, or those that one could join. */
export class KuafuTeamDialog extends skinned(PopUpBase, KuafuTeamDialogSkin) {
  protected override myCreated(): void {
    super.myCreated();
    this.btn_team.on(TP, () => {
      this.closeUI();
      uim.show(UIType.social, new UIData(undefined, TEAM));
    });
  }
  protected override refr(): void {
    this.bindSubject(gd.honourbattle, gd.group);
    this.draw();
  }
  override update(id: Note): void {
    if (id === 'battleTeams' || id === 'teamGone' || id === 'team') this.draw();
  }
  private draw(): void {
    const { lookOtherTeam } = (this.opd.data ?? {}) as { lookOtherTeam?: boolean };
    const { teamInfo, allTeamInfo } = gd.honourbattle;
    this.txt_title.text = lookOtherTeam ? '其他队伍' : '我的队伍';
    this.mates.empty = lookOtherTeam ? '暂时没有其他队伍' : '尚未组队，先去找几位同伴吧';
    this.mates.items = lookOtherTeam
      ? (allTeamInfo?.PvpTeamBean ?? []).flatMap((team) => (team ? { name: team.name, about: `${team.count}人` } : []))
      : teamInfo.map(({ name, level }) => ({ name, about: `${level}级` }));
  }
}
