// How a battle of several servers has ended.
import { rewardList } from '../../controls/cells.ts';
import { DaKuafuType } from '../../data/HonourBattleData.ts';
import { gd, uim } from '../../globals.ts';
import { button, image, label, list, scroller, skin } from '../../kit/skin.ts';
import { skinned } from '../../kit/skinned.ts';
import type { Payload } from '../../net/module.ts';
import type { Gamepvp } from '../../net/modules/gamepvp.ts';
import { PopUpBase } from '../../ui/PopUpBase.ts';
import { UIData } from '../../ui/UIData.ts';
import { UIType } from '../../ui/uiTypes.ts';
import { leadsBack } from '../../ui/wayBack.ts';
import { KuafuWzzbRankRender1, ROW } from './ranks.ts';

const WIDTH = 420;
const centre = (y: number) => ({ y, width: WIDTH, align: 'center' }) as const;
/** With room for a ranking or without. */
const resultSkin = (height: number) =>
  skin(
    { width: WIDTH, height },
    {
      bg: image('panel', { width: WIDTH, height, grid: 48, touchEnabled: true }),
      img_title: image('', { x: 110, y: 14, width: 200, height: 52 }),
      txt_score: label('', { ...centre(76), size: 18 }),
      rewards: rewardList({ x: 20, y: 110 }),
      txt_none: label('中途离开，没有奖励', { ...centre(126), color: 'quiet', visible: false }),
      scro: scroller(
        { x: 20, y: 188, width: ROW.width, height: Math.max(0, height - 250) },
        { ranks: list(KuafuWzzbRankRender1, { gap: 4 }) },
      ),
      btn_go: button('确 定', { main: true, x: 140, y: height - 54, width: 140, height: 40 }),
    },
  );
const ShortSkin = resultSkin(250);
/** The pages of the battles. */
const TABS: Record<number, number> = { [DaKuafuType.haidao]: 0, [DaKuafuType.wzzb]: 1, [DaKuafuType.qdjd]: 5, [DaKuafuType.qxzl]: 3 };
type Result = { result: number; score: number; itemBean: Payload<typeof Gamepvp, 126016>['itemBean']; type?: number };
/** Opens with the result, and leads back to the page of the battle. */
export class KuafuWzzbResult extends skinned(PopUpBase, ShortSkin) {
  protected override modal = true;
  protected get tab(): number {
    return TABS[(this.opd.data as Result | undefined)?.type ?? DaKuafuType.wzzb] ?? 1;
  }
  protected override myCreated(): void {
    super.myCreated();
    const { tab } = this;
    leadsBack(this, this.btn_go, () => uim.show(UIType.sharedServers, new UIData(undefined, 1, tab)));
  }
  protected override refr(): void {
    const { result = 0, score = 0, itemBean = [] } = (this.opd.data ?? {}) as Partial<Result>;
    this.showResult(!!result, score);
    const won = itemBean.flatMap((one) => one ?? []);
    this.rewards.items = won;
    this.txt_none.visible = !won.length;
    this.rewards.x = (WIDTH - this.rewards.width) / 2;
  }
  protected showResult(won: boolean, score: number): void {
    this.img_title.source = won ? 'word_fubentg_1' : 'word_fubentg_2';
    this.txt_score.text = `获得积分：${score}`;
  }
}
const LongSkin = resultSkin(440);
export class KuafuHonourBattleRank extends skinned(KuafuWzzbResult, LongSkin) {
  protected override get tab(): number {
    return 0;
  }
  protected override refr(): void {
    super.refr();
    const { rankBean = [] } = (this.opd.data ?? {}) as Partial<Payload<typeof Gamepvp, 126009>>;
    this.ranks.items = rankBean.flatMap((one) => one ?? []);
  }
}
/** The last ranking of the strongholds: the team with more points has won. */
export class KuafuCaptureStrongholdReward extends skinned(KuafuWzzbResult, LongSkin) {
  protected override get tab(): number {
    return 5;
  }
  protected override refr(): void {
    const { qzjdrolearr, qzjdmayinfo, qzjdprizes } = gd.honourbattle;
    const all = Object.values(qzjdrolearr)
      .flatMap((one) => one ?? [])
      .sort((a, b) => b.score - a.score)
      .map(({ name, score }, i) => ({ rank: i + 1, roleName: name, score }));
    const team = (own: boolean) =>
      Object.values(qzjdrolearr).reduce((sum, one) => sum + (one && (one.team === qzjdmayinfo?.team) === own ? one.score : 0), 0);
    this.showResult(team(true) > team(false), qzjdmayinfo?.score ?? 0);
    this.rewards.items = qzjdprizes;
    this.rewards.x = (WIDTH - this.rewards.width) / 2;
    this.ranks.items = all;
  }
}
