// What the pages of the world's places have in common: a title over a wide picture, what one finds there, and the way.
import { rewardList } from '../../controls/cells.ts';
import { monsterFigure } from '../../controls/MonsterFigure.ts';
import type { Note } from '../../data/notifications.ts';
import { TP } from '../../engine/touch.ts';
import { cm, gd } from '../../globals.ts';
import { button, group, image, label, skin } from '../../kit/skin.ts';
import { skinned } from '../../kit/skinned.ts';
import type { ChallengeRow } from '../../tables/maps.ts';
import { UIBase } from '../../ui/UIBase.ts';
import { BoxUtil } from '../../utils/BoxUtil.ts';
import { Html } from '../../utils/Html.ts';
import { Logic } from '../../utils/Logic.ts';
import { splitNum } from '../../utils/packed.ts';

/** They stand below the tabs of their window. */
export const PAGE = { width: 848, height: 418 };
const FALLBACK = 402;

export const title = { x: 424, y: 12 };
const PlaceSkin = skin(PAGE, {
  bg: image('cell', { ...PAGE, grid: 8 }),
  img_title: image('', title),
  /** Lights and signs behind whoever lives there. */
  grp_back: group({ x: 190, y: 340 }, {}),
  figure0: monsterFigure({ x: 190, y: 340 }),
  figure1: monsterFigure({ x: 380, y: 300 }),
  txt_desc: label('', { x: 500, y: 68, width: 320, lineHeight: 26 }),
  txt_line: label('', { x: 500, y: 138, width: 320, size: 17 }),
  txt_rewards: label('奖励预览', { x: 500, y: 168, size: 16, color: 'heading' }),
  rewards: rewardList({ x: 500, y: 192, columns: 4 }),
  txt_luck: label('有机会获得', { x: 500, y: 262, size: 16, color: 'heading' }),
  luck: rewardList({ x: 500, y: 286, columns: 4 }),
  btn_go: button('立即前往', { main: true, x: 557, y: 356, width: 150, height: 44 }),
});
export class PlacePage extends skinned(UIBase, PlaceSkin) {
  protected readonly fallback: number = FALLBACK;

  protected get row(): ChallengeRow | undefined {
    return (this.opd.data as ChallengeRow | undefined) ?? cm.bossTiaoZhan[this.fallback];
  }
  protected override myCreated(): void {
    super.myCreated();
    this.btn_go.on(TP, () => this.goTo());
  }
  /** What stands above the rewards. */
  protected get line(): string {
    return winsLeft(splitNum(this.row?.showid, '#')[0]);
  }
  protected override refr(): void {
    super.refr();
    this.bindSubject(gd.boss);
    const { type, txt, showid, showReward } = this.row ?? {};
    showTitle(this.img_title, type);
    this.txt_desc.markup = txt;
    this.txt_line.markup = this.line;
    const shown = BoxUtil.getItemOrBox(showReward);
    this.rewards.items = shown.filter(({ count }) => count);
    // What has no number is a matter of luck.
    this.luck.items = shown.filter(({ count }) => !count);
    this.txt_luck.visible = this.luck.items.length > 0;
    this.showDwellers(splitNum(showid, '#'));
  }
  override update(id: Note): void {
    if (id === 'dropsAdded') this.txt_line.markup = this.line;
  }
  protected showDwellers([first = 0, second = 0]: number[]): void {
    this.figure0.stand(first);
    this.figure1.stand(second);
  }
  protected goTo(): void {
    goTo(this.row);
  }
}
/** How often that leader still leaves something today. */
export const winsLeft = (monsterId = 0): string => `今日首领击杀剩余次数：${Html.met(gd.boss.getLeftCount(monsterId))}`;
/** To the first of its places. */
export function goTo(row: ChallengeRow | undefined): void {
  Logic.setOut(Logic.deliverToFindNpc(splitNum(row?.deliver, '#')[0] ?? 0));
}
/** Written in the middle of the page's top. */
export function showTitle(part: PlacePage['img_title'], type = 0): void {
  part.source = `word_title_${type}`;
  part.whenLoaded(() => {
    part.x = (PAGE.width - part.width) / 2;
  });
}
