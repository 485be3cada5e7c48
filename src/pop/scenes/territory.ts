// The fight for the territory of a guild: whose it is, and who has hurt its lord most.
import type { Note } from '../../data/notifications.ts';
import type { UnionData } from '../../data/UnionData.ts';
import type { Feature } from '../../features.ts';
import { gd, ncm } from '../../globals.ts';
import { BANNER } from '../../homeui/places.ts';
import { ROOM } from '../../homeui/side/ScenePage.ts';
import { HomeRightActiveType as T } from '../../homeui/side/scenes.ts';
import { Renderer } from '../../kit/renderer.ts';
import { image, label, list, radio, radioGroup, scroller, skin } from '../../kit/skin.ts';
import { skinned } from '../../kit/skinned.ts';
import { Capability } from '../../shell/Capability.ts';
import { showPlace } from '../../ui/listPop.ts';
import { UIBase } from '../../ui/UIBase.ts';
import { UIType } from '../../ui/uiTypes.ts';
import { Countdown } from '../../utils/Countdown.ts';
import { DateUtil } from '../../utils/DateUtil.ts';
import { Html } from '../../utils/Html.ts';
import { bright, instanceEnd, line, nowSeconds, RankRowSkin, WIDTH } from './parts.ts';

const [GUILDS, PLAYERS] = [1, 2] as const;
type HurtRank =
  { type: typeof GUILDS; msg: UnionData['landGuilds'][number] } | { type: typeof PLAYERS; msg: UnionData['landPlayers'][number] };
export class UnionLzItemRender extends skinned(Renderer<HurtRank>, RankRowSkin) {
  protected override dataChanged(): void {
    const { type, msg } = this.data;
    const own = type === GUILDS ? msg.unionId.equals(gd.player.unionid) : msg.rId.equals(gd.player.uid);
    const [mine, others] = Capability.mobileUI ? [50, 46] : [174, 200];
    showPlace(this, msg.rank);
    this.txt_name.text = type === GUILDS ? msg.unionName : msg.roleName;
    this.txt_score.text = Html.numToWan(msg.totalHurt.toNumber());
    this.txt_rank.style = this.txt_name.style = own ? mine : others;
  }
}

const tab = { y: 42, width: 86, height: 26, up: 'subtab', down: 'subtab-on', size: 13 };
const H5UnionLzHurtRankSkin = skin(ROOM, {
  txt_time: line(2),
  txt_owner: line(22),
  radioGrp: radioGroup(
    {},
    { btn_guilds: radio('行会伤害', GUILDS, { ...tab, x: 8 }), btn_players: radio('个人伤害', PLAYERS, { ...tab, x: 102 }) },
  ),
  scro: scroller({ x: 8, y: 72, width: WIDTH, height: 88 }, { ranks: list(UnionLzItemRender, { empty: '暂无排行' }) }),
});
export class H5UnionLzHurtRankCtrl extends skinned(UIBase, H5UnionLzHurtRankSkin) {
  private readonly left = new Countdown(this, (seconds) => {
    this.txt_time.text = `剩余时间：${DateUtil.getTimeLeft(seconds)}`;
  });
  protected override myCreated(): void {
    this.radioGrp.selectedValue = GUILDS;
    this.radioGrp.change.on(() => this.showRanks());
  }
  protected override refr(): void {
    this.bindSubject(gd.union);
    this.left.until(instanceEnd());
    this.showOwner();
    this.showRanks();
  }
  override update(id: Note): void {
    if (id === 'territory') this.showOwner();
    if (id === 'territoryGuilds' || id === 'territoryPlayers') this.showRanks();
  }
  private showOwner(): void {
    this.txt_owner.markup = `领地归属：${bright(gd.union.territory?.unionName || '暂无', 57)}`;
  }
  private showRanks(): void {
    const { landGuilds, landPlayers } = gd.union;
    this.ranks.items =
      this.radioGrp.selectedValue === GUILDS
        ? landGuilds.map((msg) => ({ type: GUILDS, msg }))
        : landPlayers.map((msg) => ({ type: PLAYERS, msg }));
  }
}

const UnionLzInvincibleSkin = skin(BANNER, {
  bg: image('glass', { ...BANNER, grid: 8 }),
  txt_time: label('', { ...BANNER, align: 'center', valign: 'middle', size: 15, color: 0xff8a7a }),
});
/** Opens with the seconds for which nobody can hurt the lord. */
export class UnionLzInvincible extends skinned(UIBase, UnionLzInvincibleSkin) {
  static readonly traits = { isPrompt: true } as const;
  private readonly left = new Countdown(
    this,
    (seconds) => {
      this.txt_time.text = `领主无敌：${seconds}秒`;
    },
    () => this.closeUI(),
  );
  protected override refr(): void {
    this.bindSubject(gd.union);
    this.update('invincible', this.opd.data);
  }
  override update(id: Note, seconds?: unknown): void {
    if (id === 'invincible') this.left.until(nowSeconds() + Number(seconds));
  }
  override onResize(): void {
    ncm.stands(this);
  }
}

export const scene: Feature = {
  scenePanels: { [T.bhlz]: () => new H5UnionLzHurtRankCtrl() },
  windows: { [UIType.invincibility]: UnionLzInvincible },
};
