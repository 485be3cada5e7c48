// The war of gods and demons beside the scene, its ranking and its end.
import { BagEquipRender48 } from '../../controls/cells.ts';
import { untilGodsWar } from '../../data/battlefields.ts';
import type { Note } from '../../data/notifications.ts';
import { TP } from '../../engine/touch.ts';
import type { Feature } from '../../features.ts';
import { cm, gd, net, uim } from '../../globals.ts';
import { ROOM } from '../../homeui/side/ScenePage.ts';
import { HomeRightActiveType as T } from '../../homeui/side/scenes.ts';
import { Renderer } from '../../kit/renderer.ts';
import { image, label, list, scroller, skin } from '../../kit/skin.ts';
import { skinned } from '../../kit/skinned.ts';
import { GlobalId } from '../../tables/names/global.ts';
import { TextId } from '../../tables/names/texts.ts';
import { ground, middleOf, showPlace } from '../../ui/listPop.ts';
import { PopUpBase } from '../../ui/PopUpBase.ts';
import { popSkin } from '../../ui/popSkin.ts';
import { UIBase } from '../../ui/UIBase.ts';
import { UIData } from '../../ui/UIData.ts';
import { UIType } from '../../ui/uiTypes.ts';
import { BoxUtil } from '../../utils/BoxUtil.ts';
import { Countdown } from '../../utils/Countdown.ts';
import { DateUtil } from '../../utils/DateUtil.ts';
import { splitNum } from '../../utils/packed.ts';
import { type PlacePrize, placePrize, placePrizes, placesText } from '../../utils/rules/prizes.ts';
import { askLeave, bright, explains, leaveInstance, line, MEDALS, MET, nowSeconds, small, toggles } from './parts.ts';

const H5ShenMoWarSkin = skin(ROOM, {
  txt_time: line(4),
  txt_boss: line(28),
  txt_jifen1: line(52),
  txt_link: small('战场任务', 8, 86, 84),
  show_rank: small('排 行', 102, 86, 84),
  img_help: small('规 则'),
  btn_exit: small('离 开', 102),
});
export class H5ShenMoWarCtrl extends skinned(UIBase, H5ShenMoWarSkin) {
  private readonly left = new Countdown(this, (seconds) => {
    // Until it begins the picture above the scene counts.
    this.txt_time.text = untilGodsWar() ? '即将开战' : `本场倒计时：${DateUtil.getTimeStrHMS(seconds)}`;
  });
  protected override myCreated(): void {
    toggles(this.txt_link, UIType.warPoints);
    this.show_rank.on(TP, () => {
      net.ShenmoModel.ins().askRanking();
      uim.showOrHide(UIType.warRanks, new UIData());
      uim.hide(UIType.warPoints);
    });
    explains(this.img_help, () => TextId.godsWar);
    this.btn_exit.on(TP, () => askLeave(leaveInstance));
  }
  protected override refr(): void {
    this.bindSubject(gd.arpgInst);
    this.showState();
    this.showScore();
  }
  override update(id: Note): void {
    if (id === 'godsWarRank') this.showScore();
    if (id === 'godsWarState') this.showState();
  }
  private showState(): void {
    const { shenmosytime, shenmobossname } = gd.arpgInst;
    this.left.stop();
    if (shenmosytime > nowSeconds()) this.left.until(shenmosytime);
    this.txt_boss.markup = `魔族统帅: ${shenmobossname ? bright(shenmobossname) : '暂无'}`;
  }
  private showScore(): void {
    const { shenmoRank } = gd.arpgInst;
    if (shenmoRank) this.txt_jifen1.markup = `我的积分: ${bright(shenmoRank.score, 46)}`;
  }
}
type WarRank = { msg: { rank: number; name: string; score: number } };
const PLACE = { width: 320, height: 36 };
const tall = { height: PLACE.height, valign: 'middle' } as const;
const H5ShenMoWarItemSkin = skin(PLACE, {
  bg: image('cell', { ...PLACE, grid: 8 }),
  img_rank: image('', { x: 12, y: 3, width: 30, height: 30 }),
  txt_rank: label('', { x: 6, width: 42, align: 'center', ...tall }),
  txt_name: label('', { x: 64, width: 150, ...tall }),
  txt_score: label('', { x: 214, width: 94, align: 'right', color: 'heading', ...tall }),
});
export class H5ShenMoWarItem extends skinned(Renderer<WarRank>, H5ShenMoWarItemSkin) {
  protected override dataChanged(): void {
    const { rank, name, score } = this.data.msg;
    this.img_rank.source = rank <= MEDALS ? `ioc_rank${rank}` : '';
    this.txt_rank.text = rank <= MEDALS ? '' : rank;
    this.txt_name.text = name;
    this.txt_score.text = score;
  }
}
const H5ShenMoWarRankSkin = popSkin(
  { title: '神魔战榜', width: 360, height: 400 },
  { scro: scroller({ x: 20, y: 56, width: PLACE.width, height: 326 }, { ranks: list(H5ShenMoWarItem, { gap: 3, empty: '暂无排行' }) }) },
);
export class H5ShenMoWarRank extends skinned(PopUpBase, H5ShenMoWarRankSkin) {
  protected override refr(): void {
    this.bindSubject(gd.arpgInst);
    this.draw();
  }
  override update(id: Note): void {
    if (id === 'godsWarRanking') this.draw();
  }
  private draw(): void {
    this.ranks.items = [...gd.arpgInst.shenmoRankData].sort((a, b) => a.rank - b.rank).map((msg) => ({ msg }));
  }
}

const DEMONS = 1;
const DEEDS = ['击败魔族统帅', '击败敌方玩家', '击败战场魔物'];
const PRIZES = 4;
type Deed = { name: string; worth: number; times: number };
const DEED = { width: 440, height: 34 };
const DeedRowSkin = skin(DEED, {
  bg: ground(DEED.width, DEED.height),
  txt_name: label('', { x: 14, width: 160, ...middleOf(DEED.height) }),
  txt_worth: label('', { x: 180, width: 80, align: 'center', color: MET, ...middleOf(DEED.height) }),
  txt_times: label('', { x: 270, width: 70, align: 'center', ...middleOf(DEED.height) }),
  txt_score: label('', { x: 350, width: 76, align: 'right', color: 'heading', ...middleOf(DEED.height) }),
});
class DeedRow extends skinned(Renderer<Deed>, DeedRowSkin) {
  protected override dataChanged(): void {
    const { name, worth, times } = this.data;
    this.txt_name.text = name;
    this.txt_worth.text = `+${worth}`;
    this.txt_times.text = times;
    this.txt_score.text = worth * times;
  }
}
const PrizeRowSkin = skin(
  { width: DEED.width, height: 60 },
  {
    bg: ground(DEED.width, 60),
    txt_place: label('', { x: 14, ...middleOf(60) }),
    rewards: list(BagEquipRender48, { x: 130, y: 6, columns: Number.POSITIVE_INFINITY, gap: 6 }),
  },
);
class PrizeRow extends skinned(Renderer<PlacePrize>, PrizeRowSkin) {
  protected override dataChanged(): void {
    this.txt_place.text = placesText(this.data);
    this.rewards.items = BoxUtil.getItemOrBox(this.data.reward);
  }
}
const head = (x: number, text: string) => label(text, { x, y: 54, size: 14, color: 'caption' });
/** What brings points, how many the player has won by it, and what the places bring. */
export class WarPointsPop extends skinned(
  PopUpBase,
  popSkin(
    { title: '战场任务', width: 480, height: 500 },
    {
      head0: head(34, '积分来源'),
      head1: head(220, '积分'),
      head2: head(308, '次数'),
      head3: head(410, '所得'),
      deeds: list(DeedRow, { x: 20, y: 78, gap: 4, virtual: false }),
      txt_prizes: label('排名奖励', { x: 34, y: 200, size: 14, color: 'caption' }),
      scro: scroller({ x: 20, y: 224, width: DEED.width, height: 258 }, { prizes: list(PrizeRow, { gap: 4 }) }),
    },
  ),
) {
  protected override refr(): void {
    super.refr();
    this.bindSubject(gd.arpgInst);
    this.prizes.items = placePrizes(cm.guozhanRwd[PRIZES]);
    this.showDeeds();
  }
  override update(id: Note): void {
    if (id === 'godsWarRank') this.showDeeds();
  }
  private showDeeds(): void {
    const worths = splitNum(cm.global[GlobalId.godsWarPoints]?.value, '#');
    const { shenmoRank, shenmoMyGroup } = gd.arpgInst;
    const deeds = DEEDS.map((name, i) => ({ name, worth: worths[i] ?? 0, times: shenmoRank?.deeds[i] ?? 0 }));
    // The commander is one of the demons, who don't strike her down.
    this.deeds.items = shenmoMyGroup === DEMONS ? deeds.slice(1) : deeds;
  }
}

type WarRecord = { rank: number; name: string; killCount?: number; score: number };
const WAR = { width: 500, height: 44 };
const ShenMoOverRenderRenderSkin = skin(WAR, {
  bg: ground(WAR.width, WAR.height),
  txt_rank: label('', { x: 8, width: 52, align: 'center', ...middleOf(WAR.height) }),
  img_rank: image('', { x: 16, y: 4, width: 36, height: 36 }),
  txt_name: label('', { x: 90, width: 180, ...middleOf(WAR.height) }),
  txt_kill: label('', { x: 280, width: 80, align: 'center', ...middleOf(WAR.height) }),
  txt_score: label('', { x: 390, width: 96, align: 'center', color: 'heading', ...middleOf(WAR.height) }),
});
export class ShenMoOverRender extends skinned(Renderer<WarRecord>, ShenMoOverRenderRenderSkin) {
  protected override dataChanged(): void {
    const { rank, name, killCount = 0, score } = this.data;
    showPlace(this, rank);
    this.txt_name.text = name;
    this.txt_kill.text = killCount;
    this.txt_score.text = score;
  }
}
/** How the war has ended, and what the own place has brought. */
export class ShenMoOverDialog extends skinned(
  PopUpBase,
  popSkin(
    { title: '神魔大战', width: 540, height: 500 },
    {
      head0: head(38, '排名'),
      head1: head(110, '名字'),
      head2: head(324, '击杀'),
      head3: head(440, '积分'),
      scro: scroller({ x: 20, y: 80, width: WAR.width, height: 332 }, { rows: list(ShenMoOverRender, { gap: 4 }) }),
      txt_own: label('', { x: 34, y: 424, height: 56, valign: 'middle', color: 'heading' }),
      rewards: list(BagEquipRender48, { x: 250, y: 430, columns: Number.POSITIVE_INFINITY, gap: 6 }),
    },
  ),
) {
  protected override modal = true;
  protected override refr(): void {
    super.refr();
    const { shenmoRankData, shenmoRank } = gd.arpgInst;
    this.rows.items = shenmoRankData;
    const won = !!shenmoRank?.score;
    this.txt_own.text = won ? `我的排名：第${shenmoRank.rank}名` : '没有获得积分，没有奖励';
    this.rewards.items = won ? BoxUtil.getItemOrBox(placePrize(cm.guozhanRwd[PRIZES], shenmoRank.rank) ?? '') : [];
  }
}

export const scene: Feature = {
  scenePanels: { [T.shenmovwar]: () => new H5ShenMoWarCtrl() },
  windows: { [UIType.warRanks]: H5ShenMoWarRank, [UIType.warPoints]: WarPointsPop, [UIType.warResult]: ShenMoOverDialog },
};
