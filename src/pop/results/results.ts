// How a fight has ended, and what it has brought.
import type { Cell } from '../../controls/BagEquipRender.ts';
import { rewardList } from '../../controls/cells.ts';
import { present } from '../../data/present.ts';
import { TP } from '../../engine/touch.ts';
import { clock, cm, gd, mStage, net, uim } from '../../globals.ts';
import { currentInstance, HomeRightActiveType } from '../../homeui/side/scenes.ts';
import type { Button } from '../../kit/button.ts';
import type { Image } from '../../kit/image.ts';
import type { Label } from '../../kit/label.ts';
import type { List } from '../../kit/list.ts';
import { Renderer } from '../../kit/renderer.ts';
import { button, group, image, label, list, scroller, skin } from '../../kit/skin.ts';
import { skinned } from '../../kit/skinned.ts';
import type { Payload } from '../../net/module.ts';
import type { Duplicate } from '../../net/modules/duplicate.ts';
import type { Fairyisland } from '../../net/modules/fairyisland.ts';
import type { Tianguan } from '../../net/modules/tianguan.ts';
import type { Tianti } from '../../net/modules/tianti.ts';
import type { Union } from '../../net/modules/union.ts';
import { HUNT_MAP } from '../../tables/maps.ts';
import { loopEffect } from '../../ui/loopEffect.ts';
import { PopUpBase } from '../../ui/PopUpBase.ts';
import { popSkin } from '../../ui/popSkin.ts';
import { UIType } from '../../ui/uiTypes.ts';
import { isInside, leadersWait, leadsBack } from '../../ui/wayBack.ts';
import { Html } from '../../utils/Html.ts';
import { Logic } from '../../utils/Logic.ts';

const HIGHLIGHT = 50;
const EXACT_STARS = 6;

const WIDTH = 520;
const centre = { width: WIDTH, align: 'center' } as const;
const banner = image('', { x: 160, y: 16, width: 200, height: 52 });
const plate = (height: number) => image('panel', { width: WIDTH, height, grid: 48, touchEnabled: true });
const cells = (y: number) => group({ y }, { rewards: rewardList() });
/** A few stand in the middle. */
function centreRewards(rewards: List<Cell>, won: readonly Cell[]): void {
  rewards.items = won;
  rewards.x = Math.max(20, (WIDTH - rewards.width) / 2);
}

const FightTianTiResultPopSkin = skin(
  { width: WIDTH, height: 330 },
  {
    bg: plate(330),
    img_title: banner,
    txt_win: label('', { ...centre, y: 84 }),
    txt_rank: label('', { ...centre, y: 112, size: 18 }),
    group_p0: group({ y: 142 }, { txt_star0: label('', { ...centre, size: 20, color: 0xffd24a }) }),
    group_p1: group({ y: 142 }, { txt_star1: label('', { ...centre, size: 22, color: 0xffd24a }) }),
    grp_rewards: cells(186),
    btn_go: button('确 定', { main: true, x: 200, y: 272 }),
  },
);
/** Opens with the ladder's result. */
export class FightTianTiResultPop extends skinned(PopUpBase, FightTianTiResultPopSkin) {
  protected override modal = true;
  protected override myCreated(): void {
    super.myCreated();
    leadsBack(this, this.btn_go, () => uim.show(UIType.ladder));
  }
  protected override refr(): void {
    super.refr();
    const result = this.opd.data as Payload<typeof Tianti, 77009> | undefined;
    if (!result) return;
    const { continuousWinCount: wins, rankStage, star } = result;
    const tier = cm.ladderrank[rankStage];
    const bright = (text: string | number) => Html.str(text, Logic.getCol(HIGHLIGHT));
    this.img_title.source = result.result ? 'word_fubentg_1' : 'word_fubentg_2';
    this.txt_win.markup = wins > 0 ? `连胜场数：${bright(wins)}` : '';
    this.txt_rank.markup = `当前段位：${bright(tier?.name ?? '')}`;
    this.group_p0.visible = tier?.group === EXACT_STARS;
    this.group_p1.visible = !this.group_p0.visible;
    this.txt_star0.text = `★ x${star}`;
    this.txt_star1.text = '★'.repeat(star);
    centreRewards(this.rewards, present(result.rewardList));
  }
}

const FightUnionAssistResultPopSkin = skin(
  { width: WIDTH, height: 220 },
  {
    grp_shine: group({}, {}),
    bg: plate(220),
    txt_title: label('协助奖励', { ...centre, y: 18, size: 22, bold: true, color: 'heading' }),
    txt_desc: label('感谢您的出手相助', { ...centre, y: 58, color: 'quiet' }),
    grp_rewards: cells(96),
    txt_time: label('(3)', { ...centre, y: 180 }),
    btn_close: button('', { x: WIDTH - 44, y: 8, width: 36, height: 36, up: 'btn-close' }),
  },
);
/** Opens with what the guild's help has brought; it closes by itself. */
export class FightUnionAssistResultPop extends skinned(PopUpBase, FightUnionAssistResultPopSkin) {
  private ticks = 0;
  protected override myCreated(): void {
    super.myCreated();
    this.owns(mStage.on('pointerdown', ({ global }) => this.hitTest(global.x, global.y) && this.closeUI()));
  }
  protected override refr(): void {
    super.refr();
    const reward = this.opd.data as Payload<typeof Union, 23108>;
    loopEffect(this.grp_shine, 'shine_eff', false);
    loopEffect(this.grp_shine, 'shine_eff', true, 62, -74);
    centreRewards(this.rewards, present(reward?.itemBean));
    clock.clear(this.ticks);
    let left = 3;
    this.txt_time.text = `(${left})`;
    this.ticks = this.every(1000, () => {
      this.txt_time.text = `(${Math.max(0, left)})`;
      left--;
      if (left < 0) this.closeUI();
    });
  }
}

type RaceRank = NonNullable<Payload<typeof Fairyisland, 197001>['unionInfos'][number]>;
const ROW = { width: 480, height: 44 };
const middle = { height: ROW.height, valign: 'middle', align: 'center' } as const;
const FightXianDaoResultRenderSkin = skin(ROW, {
  bg: image('cell', { ...ROW, grid: 8 }),
  img_rank: image('', { x: 24, y: 4, width: 36, height: 36 }),
  txt_rank: label('', { x: 12, width: 60, ...middle }),
  txt_name: label('', { x: 90, width: 170, ...middle }),
  txt_point: label('', { x: 270, width: 90, ...middle }),
  txt_score: label('', { x: 370, width: 100, color: 'heading', ...middle }),
});
export class FightXianDaoResultRender extends skinned(Renderer<RaceRank>, FightXianDaoResultRenderSkin) {
  protected override dataChanged(): void {
    const { rank, unionName, pointMum, score } = this.data;
    const leads = rank >= 1 && rank <= 3;
    this.img_rank.source = leads ? `ioc_rank${rank}` : '';
    this.txt_rank.visible = !leads;
    this.txt_rank.text = rank;
    this.txt_name.text = unionName;
    this.txt_point.text = pointMum;
    this.txt_score.text = score;
  }
}
const head = (x: number, width: number, text: string) => label(text, { x, y: 54, width, align: 'center', size: 14, color: 'caption' });
const FightXianDaoResultPopSkin = popSkin(
  { title: '仙岛争夺结束', width: WIDTH, height: 400 },
  {
    head0: head(32, 60, '名次'),
    head1: head(110, 170, '行会'),
    head2: head(290, 90, '据点'),
    head3: head(390, 100, '积分'),
    scro: scroller({ x: 20, y: 78, width: 492, height: 196 }, { ranks: list(FightXianDaoResultRender, { gap: 4, empty: '没有行会参与' }) }),
    grp_rewards: cells(282),
    btn_go: button('离 开', { x: 200, y: 350 }),
  },
);
/** Opens with what the race has brought. */
export class FightXianDaoResultPop extends skinned(PopUpBase, FightXianDaoResultPopSkin) {
  protected override myCreated(): void {
    super.myCreated();
    leadsBack(this, this.btn_go);
  }
  protected override refr(): void {
    super.refr();
    this.ranks.items = present(gd.xdRace.unionInfos);
    centreRewards(this.rewards, present(this.opd.data as Payload<typeof Fairyisland, 197001>['rewardList']));
  }
}

const HEIGHT = 280;
const IN_ROW = 7;
const FOOT = { y: 212, width: 120, height: 42 };
const parts = {
  bg: plate(HEIGHT),
  img_title: banner,
  txt_desc: label('', { ...centre, y: 84 }),
  grp_rewards: group({ y: 122 }, { rewards: rewardList({ columns: IN_ROW }) }),
};
const ResultSkin = skin({ width: WIDTH, height: HEIGHT }, { ...parts, btn_go: button('确 定', { ...FOOT, main: true, x: 200 }) });
type Result = { result: number | boolean; rewardList: readonly ({ itemId: number; count: number } | undefined)[] };
/** Opens with the result and the kind of the map; whoever is still in an instance leaves it. */
abstract class ResultPop extends skinned(PopUpBase, ResultSkin) {
  declare readonly img_title: Image;
  declare readonly txt_desc: Label;
  declare readonly btn_go: Button;
  protected override modal = true;
  protected readonly lines: readonly [won: string, lost: string] = ['', ''];
  protected told(won: boolean): string {
    return this.lines[won ? 0 : 1];
  }

  protected get won(): Partial<Result> {
    return (this.opd.data ?? {}) as Partial<Result>;
  }
  /** What comes outside. */
  protected readonly open: () => void = () => {};
  private stays = false;

  protected override myCreated(): void {
    super.myCreated();
    leadsBack(
      this,
      this.btn_go,
      () => this.open(),
      () => this.stays,
    );
  }
  protected override refr(): void {
    super.refr();
    const { result = 0, rewardList = [] } = this.won;
    this.img_title.source = result ? 'word_fubentg_1' : 'word_fubentg_2';
    this.txt_desc.markup = this.told(!!result);
    centreRewards(this.rewards, present(rewardList));
    this.stays = !!result && leadersWait();
    // The next one may strike already.
    if (this.bgRect) this.bgRect.visible = this.bgRect.touchEnabled = !this.stays;
    this.btn_go.label = this.stays ? '继 续' : isInside() ? '离 开' : '确 定';
    this.fit();
  }
  /** What was won may need more than one row. */
  protected fit(): void {
    const rows = Math.max(1, Math.ceil(this.rewards.items.length / IN_ROW));
    const more = (this.rewards.height / rows) * (rows - 1);
    this.height = this.bg.height = HEIGHT + more;
    this.btn_go.y = FOOT.y + more;
  }
}
/** Of battles that have no result of their own. */
export class FightResultPop extends ResultPop {
  protected override told(): string {
    const { rank = 0, score = 0 } = (this.opd.data ?? {}) as Partial<Payload<typeof Duplicate, 71010>>;
    const bright = (text: string | number) => Html.str(text, Logic.getCol(HIGHLIGHT));
    return `名次：${bright(`第${rank}名`)}　积分：${bright(score)}`;
  }
}
const LAIR = HomeRightActiveType.shouchao;
export class FightNestResultPop extends ResultPop {
  /** The weekly hunt ends here too. */
  protected override told(won: boolean): string {
    if (!won) return '这一次没能拿下，整顿再来';
    const isLair = currentInstance()?.duplicateType === LAIR;
    const end = this.opd.num(0) === HUNT_MAP ? '异兽已经倒下' : isLair ? '巢穴已清' : '首领已经倒下';
    return this.won.rewardList?.length ? `${end}，这是你的战利品` : end;
  }
}
export class FightUnionLzResultPop extends ResultPop {
  protected override readonly lines = ['行会占领了这片领地', '领地落入了他人之手'] as const;
}

const FightResultShiLianSkin = skin(
  { width: WIDTH, height: HEIGHT },
  {
    ...parts,
    btn_go: button('离 开', { ...FOOT, x: 126 }),
    btn_next: button('下一关', { ...FOOT, main: true, x: 274 }),
  },
);
type Stage = Payload<typeof Tianguan, 174004>;
/** A stage of the trial tower: one goes on from here, and comes back to the tower's page outside. */
export class FightResultShiLianPop extends skinned(ResultPop, FightResultShiLianSkin) {
  private get stage(): Stage | undefined {
    return this.opd.data as Stage | undefined;
  }
  protected override get won(): Result {
    return { result: 1, rewardList: this.stage?.itemList ?? [] };
  }
  protected override myCreated(): void {
    super.myCreated();
    this.btn_next.on(TP, () => this.goOn());
  }
  protected override readonly open = () => void uim.show(UIType.trialTower);
  protected override told(): string {
    const { storey = 0, star = 0 } = this.stage ?? {};
    return `第${storey}关　${Html.str('★'.repeat(star), 'heading')}`;
  }
  protected override refr(): void {
    super.refr();
    const { storey = 0 } = this.stage ?? {};
    const next = Object.values(cm.tianguan).find((rows) => rows?.some(({ id }) => id === storey + 1));
    this.btn_next.visible = !!next && Logic.checkCondition(next[0]?.condition);
    this.btn_go.x = this.btn_next.visible ? 126 : 200;
    this.btn_next.y = this.btn_go.y;
  }
  private goOn(): void {
    const { storey = 0 } = this.stage ?? {};
    this.closeUI();
    if (currentInstance()?.duplicateType !== HomeRightActiveType.tianguan) {
      this.open();
      return;
    }
    net.TianguanModel.ins().enter(storey + 1);
  }
}
