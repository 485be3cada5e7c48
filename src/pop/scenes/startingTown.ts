// The fight of the starting town beside the scene.
import type { Note } from '../../data/notifications.ts';
import type { Feature } from '../../features.ts';
import { gd, ncm } from '../../globals.ts';
import { ROOM } from '../../homeui/side/ScenePage.ts';
import { HomeRightActiveType as T } from '../../homeui/side/scenes.ts';
import { Renderer } from '../../kit/renderer.ts';
import { group, list, skin } from '../../kit/skin.ts';
import { skinned } from '../../kit/skinned.ts';
import { TextId } from '../../tables/names/texts.ts';
import { showPlace } from '../../ui/listPop.ts';
import { UIBase } from '../../ui/UIBase.ts';
import { Lang } from '../../utils/Lang.ts';
import { bright, line, RankRowSkin, WIDTH } from './parts.ts';

type TownRank = (typeof gd.arpgInst.ostelRankData)[number];
export class OstelCtrlFightRankRender extends skinned(Renderer<TownRank>, RankRowSkin) {
  protected override dataChanged(): void {
    const { rank, score, name } = this.data;
    showPlace(this, rank);
    this.txt_name.text = name;
    this.txt_score.text = score;
  }
}
const SHOWN = 6;
const H5OsTelCtrlFightSkin = skin(ROOM, {
  txt_myname: line(2, { width: 90 }),
  txt_myrank: line(2, { x: 100, width: 30 }),
  txt_myscore: line(2, { x: 130, width: 58, align: 'right' }),
  ranks: list(OstelCtrlFightRankRender, { x: 8, y: 22, width: WIDTH, height: 116, empty: '等待战况' }),
  txt_corereward: line(142),
  buffGro: group({ visible: false }, { txt_des: line(162, { width: 180 }) }),
});
export class H5OsTelCtrlFight extends skinned(UIBase, H5OsTelCtrlFightSkin) {
  protected override myCreated(): void {
    this.owns(() => ncm.hideOstelTime());
  }
  protected override refr(): void {
    this.bindSubject(gd.arpgInst);
    this.txt_myname.text = gd.player.roleName;
    this.buffGro.visible = false;
    this.txt_des.markup = Lang.getId(TextId.startingTownStrength);
    this.setinfo(gd.arpgInst.ostelRankData);
  }
  override update(id: Note): void {
    if (id === 'townFightRanking') this.setinfo(gd.arpgInst.ostelRankData);
  }
  setinfo(all: readonly TownRank[]): void {
    this.ranks.items = all.filter(({ rank }) => rank < SHOWN);
    const own = all.find(({ self }) => self === 1);
    if (!own) return;
    this.txt_corereward.markup = `积分：${bright(own.score, 57)}`;
    this.txt_myscore.text = own.score;
    this.txt_myrank.text = own.rank;
  }
}

export const scene: Feature = {
  scenePanels: { [T.ostel]: () => new H5OsTelCtrlFight() },
};
