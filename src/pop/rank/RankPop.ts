// The leaderboard: players and heroes by level, attack, magic, Taoism and formation.
import { net } from '../../globals.ts';
import { skinned } from '../../kit/skinned.ts';
import { PopUpBase } from '../../ui/PopUpBase.ts';
import { RankPanel } from './RankPanel.ts';
import { RankPopSkin } from './RankPop.skin.ts';

/** The numbers of the rankings; those of heroes are higher by 100. */
const RANKINGS = [
  ['等级', 1],
  ['攻击', 11],
  ['魔法', 12],
  ['道术', 13],
  ['阵法', 4],
] as const;
const HERO = 100;

const TEN_MINUTES = 600_000;

export class RankPop extends skinned(PopUpBase, RankPopSkin) {
  private readonly panel = new RankPanel();

  protected override myCreated(): void {
    super.myCreated();
    this.list_tab.items = RANKINGS.map(([name]) => name);
    this.list_tab.choice.on(() => this.turn());
    this.sides.change.on((side) => this.turnTo(side));
    this.gp_container.addChild(this.panel);
    this.every(TEN_MINUTES, () => this.updatePage());
  }
  /** It begins with the players' levels, whatever was shown the last time. */
  protected override refr(): void {
    super.refr();
    this.panel.show();
    this.list_tab.selectedIndex = 0;
    this.turnTo(1);
  }
  private turnTo(side: number): void {
    this.heroType = this.panel.heroType = side;
    this.sides.selectedValue = side;
    this.turn();
  }
  private turn(): void {
    this.panel.turn();
    this.updatePage();
  }
  updatePage(): void {
    const [name, ranking] = RANKINGS[this.list_tab.selectedIndex] ?? RANKINGS[0];
    this.panel.txt_value.text = name;
    net.RankModel.ins().ask(ranking + (this.heroType === 2 ? HERO : 0));
  }
}
