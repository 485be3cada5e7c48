// A battle of several servers: what it is about, what is left for today, the way in, and who leads.
import { rewardList } from '../../controls/cells.ts';
import type { BattleRank } from '../../data/HonourBattleData.ts';
import type { Note } from '../../data/notifications.ts';
import { cm, gd } from '../../globals.ts';
import { Renderer } from '../../kit/renderer.ts';
import { button, image, label, list, type SkinParts, skin } from '../../kit/skin.ts';
import { skinned } from '../../kit/skinned.ts';
import { showPlace } from '../../ui/listPop.ts';
import { UIBase } from '../../ui/UIBase.ts';
import { BoxUtil } from '../../utils/BoxUtil.ts';
import { Html } from '../../utils/Html.ts';

const PLACE = { width: 270, height: 32 };
const middle = { height: PLACE.height, valign: 'middle' } as const;
const KuafuWzzbRenderSkin = skin(PLACE, {
  bg: image('cell', { ...PLACE, grid: 8 }),
  img_rank: image('', { x: 7, y: 2, width: 28, height: 28 }),
  txt_rank: label('', { x: 4, width: 34, align: 'center', color: 'heading', ...middle }),
  txt_name: label('', { x: 46, width: 140, size: 15, ...middle }),
  txt_score: label('', { x: 186, width: 76, align: 'right', size: 15, ...middle }),
});
export class KuafuWzzbRender extends skinned(Renderer<BattleRank>, KuafuWzzbRenderSkin) {
  protected override dataChanged(): void {
    const { rank, roleName, score } = this.data;
    showPlace(this, rank);
    this.txt_name.text = roleName;
    this.txt_score.text = `${score}分`;
  }
}

const PAGE = { width: 848, height: 418 };
const HALF = 5;
const ranks = (y: number, empty = '') => list(KuafuWzzbRender, { x: 567, y, gap: 2, empty });
/** `extra`: the buttons of the battle, below x 540 and from y 330 on. */
export const battleSkin = <P extends SkinParts>(picture: string, title: string, told: string, extra: P) =>
  skin(PAGE, {
    bg: image('cell', { width: 548, height: 418, grid: 8 }),
    bg_rank: image('cell', { x: 556, width: 292, height: 418, grid: 8 }),
    img_banner: image(`kf_battle_${picture}`, { x: 8, y: 8, width: 532, height: 170, alpha: 0.65 }),
    txt_head: label(title, { x: 24, y: 52, size: 30, bold: true, color: 'heading' }),
    txt_told: label(told, { x: 24, y: 98, width: 350, lineHeight: 24 }),
    cap_rewards: label('战斗奖励', { x: 16, y: 190, color: 'caption' }),
    rewards: rewardList({ x: 16, y: 216 }),
    txt_left: label('', { x: 16, y: 292 }),
    txt_record: label('', { x: 220, y: 292, width: 316, align: 'right' }),
    txt_ranks: label('积分排行', { x: 568, y: 12, size: 17, bold: true, color: 'heading' }),
    list0: ranks(42, '暂无排行'),
    list1: ranks(42 + HALF * 34),
    btn_gz: button('规 则', { x: 456, y: 16, width: 76, height: 32, size: 15 }),
    ...extra,
  });

const BattlePageSkin = battleSkin('', '', '', {});
export abstract class BattlePage extends skinned(UIBase, BattlePageSkin) {
  protected abstract readonly battle: number;
  protected abstract readonly instance: number;

  protected override refr(): void {
    this.bindSubject(gd.honourbattle, gd.group);
    this.rewards.items = BoxUtil.getItemOrBox(String(cm.duplicate[this.instance]?.showRewards ?? ''));
    this.draw();
  }
  override update(id: Note): void {
    if (id === 'battleState') this.draw();
  }
  protected get waits(): boolean {
    return !!gd.honourbattle.accounts[this.battle]?.matchState;
  }
  protected draw(): void {
    const { accounts, ranks } = gd.honourbattle;
    const { leftCount = 0, fights = 0, wins = 0, score = 0 } = accounts[this.battle] ?? {};
    this.txt_left.markup = `今日剩余次数：${Html.met(leftCount)}`;
    this.txt_record.text = `胜场：${wins}/${fights}　积分：${score}`;
    const all = ranks[this.battle] ?? [];
    this.list0.items = all.slice(0, HALF);
    this.list1.items = all.slice(HALF, 2 * HALF);
  }
}
