// Races in which one value of the player counts: what it is now, where it is raised, and the goals with their rewards.
import { ForgeData } from '../../data/ForgeData.ts';
import type { Note } from '../../data/notifications.ts';
import { TP } from '../../engine/touch.ts';
import { cm, gd, net, uim } from '../../globals.ts';
import { button, image, label, list, scroller } from '../../kit/skin.ts';
import { skinned } from '../../kit/skinned.ts';
import { UIData } from '../../ui/UIData.ts';
import { UIType } from '../../ui/uiTypes.ts';
import { Html } from '../../utils/Html.ts';
import { Logic } from '../../utils/Logic.ts';
import { ActivityPage } from '../activity/ActivityPage.ts';
import { activitySkin, below, PAGE_TOP } from '../activity/activitySkin.ts';
import { GoalRow, goalsOf } from '../activity/GoalRow.ts';
import { offerSkin } from '../activity/OfferRow.ts';
import { cuttingGrade } from './rules.ts';

/** What counts, by activity type: its name, the value, the button, and the window behind it with its tab. */
type Race = { name: string; value: (activityId: number) => string | number; button: string; window: number; title: string; tab: number };
const Way = {
  role: UIType.character,
  rebirth: UIType.rebirth,
  forge: UIType.forge,
  store: UIType.store,
  bosses: UIType.bosses,
  rank: UIType.militaryRank,
  cutting: UIType.cutting,
} as const;

const sum = (powers: readonly number[] | undefined): number => (powers ?? []).reduce((all, one) => all + one, 0);
const refined = (): number => Object.values(gd.forge.refinesOf(1)).reduce((all, slot) => all + (slot?.level ?? 0), 0);
function rebirthGrade(): string {
  const { reinId, level } = gd.player;
  const { reinLevel = 0, pointLevel = 0 } = cm.rein[reinId] ?? {};
  return `${reinLevel}转${pointLevel}星${level}级`;
}
const numbered = (
  name: string,
  value: (activityId: number) => string | number,
  button: string,
  window: number,
  title = '',
  tab = 0,
): Race => ({
  name,
  value,
  button,
  window,
  title,
  tab,
});
const RACES: Record<number, Race> = {
  9: numbered('阵法等阶：', () => `${cm.ring[gd.wing.roleWing.wingId]?.group ?? 0}阶`, '提升阵法', UIType.formations, 'word_zf'),
  29: numbered('消耗灵符：', (id) => Html.numToWan3(gd.activity.yuanbaoNum[id] ?? 0), '前往消费', Way.store, 'word_xfjj'),
  42: numbered('战力：', () => gd.player.power.toString(), '提升战力', Way.role),
  117: numbered('玉佩等级：', () => gd.activity.races.yupeiLv, '前往提升', Way.forge, 'word_yp', ForgeData.TYPE_jl),
  122: numbered('军衔等级：', () => gd.lilian.junxian_name || '无', '提升军衔', Way.rank),
  267: numbered('神兵总战力：', (id) => sum(gd.activity.races.ShenBingPowers[id]), '提升神兵', UIType.divineWeapons),
  430: numbered('等级：', () => `${gd.player.level}级`, '提升等级', Way.bosses, 'word_dj'),
  431: numbered('切割等阶：', () => cuttingGrade(gd.qiege.level), '提升切割', Way.cutting),
  432: numbered('精炼总等级：', () => `${refined()}级`, '提升精炼', Way.forge, '', ForgeData.TYPE_jl),
  /** Nobody has a beast of that kind, or a place to raise one. */
  434: numbered('幻兽等级：', () => '0阶0星', '', 0),
  435: numbered('等级：', rebirthGrade, '提升等级', Way.rebirth),
  436: numbered('守护总等级：', () => `${gd.shouhu.gettotallevel()}星`, '提升守护', UIType.guardians),
  438: numbered('套装总战力：', (id) => sum(gd.activity.races.suitPowers[id]), '提升套装', UIType.compound),
};

export class GradePunchingRender extends GoalRow {}
/** Rewards have a line of their own. */
export class GradePunchingRenderLong extends skinned(GradePunchingRender, offerSkin({ tall: true })) {}

const head = {
  img_name: image('', { x: 4, y: PAGE_TOP + 2, height: 34 }),
  txt_level: label('', { x: 4, y: PAGE_TOP + 8, width: 440, size: 18 }),
  btn_rank: button('排 行', { x: 456, y: PAGE_TOP, width: 120, height: 36 }),
  btn_lvup: button('', { x: 584, y: PAGE_TOP, width: 120, height: 36 }),
};
/** The race that has a ranking. */
const LEVELS = 430;
const LIST = below(PAGE_TOP + 44);
export const ActivityGradePunchingSkin = activitySkin({ ...head, scro: scroller(LIST, { list: list(GradePunchingRender, { gap: 8 }) }) });
export const ActivityGradePunchingLongSkin = activitySkin({
  ...head,
  scro: scroller(LIST, { list: list(GradePunchingRenderLong, { gap: 8 }) }),
});

export class ActivityGradePunching extends skinned(ActivityPage, ActivityGradePunchingSkin) {
  protected override readonly redraws = new Set<Note>([
    'activityGroup',
    'activityGoal',
    'goalProgress',
    'currencySpent',
    'raceValue',
    'level',
    'playerRebirth',
  ]);

  private get race(): Race | undefined {
    return RACES[this.actMsg.activityType ?? 0];
  }
  protected override myCreated(): void {
    super.myCreated();
    this.btn_rank.on(TP, () => uim.showOrHide(UIType.levelRaceRanking, new UIData(this.actMsg.id)));
    this.btn_lvup.on(TP, () => Logic.checkLinkOpen(this.actMsg.link || `${this.race?.window}#${this.race?.tab}`));
  }
  protected override refr(): void {
    super.refr();
    this.bindSubject(gd.player);
    net.ActivityModel.ins().askOwn(this.actMsg.id);
  }
  protected override updateInfo(): void {
    this.list.items = goalsOf(this.actMsg);
    this.updateMineInfo();
  }
  updateMineInfo(): void {
    const { race } = this;
    this.btn_rank.visible = this.actMsg.activityType === LEVELS;
    this.btn_lvup.visible = !!race && (!!this.actMsg.link || uim.has(race.window));
    if (!race) return;
    this.txt_level.markup = `${Html.str(race.name, Logic.getCol(46))}${race.value(this.actMsg.id)}`;
    this.btn_lvup.label = race.button;
    this.img_name.source = race.title;
    this.txt_level.x = race.title ? 130 : 4;
  }
}
export class ActivityGradePunchingLong extends skinned(ActivityGradePunching, ActivityGradePunchingLongSkin) {}
