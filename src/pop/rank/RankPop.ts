// The leaderboard: players and heroes by level, attack, magic, Taoism and formation.
import { TP } from '../../engine/touch.ts';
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
/** Text styles of the shown side and of the other one. */
const [SHOWN, OTHER] = [243, 244];

export class RankPop extends skinned(PopUpBase, RankPopSkin) {
  private readonly panel = new RankPanel();

  protected override myCreated(): void {
    super.myCreated();
    this.list_tab.items = RANKINGS.map(([name]) => name);
    this.list_tab.itemTap.on(() => this.updatePage());
    this.btn_playerlist.on(TP, () => this.turnTo(1));
    this.btn_herolist.on(TP, () => this.turnTo(2));
    this.gp_container.addChild(this.panel);
  }
  /** It begins with the players' levels, whatever was shown the last time. */
  protected override refr(): void {
    super.refr();
    this.panel.show();
    this.list_tab.selectedIndex = 0;
    this.turnTo(1);
  }
  private turnTo(side: 1 | 2): void {
    this.heroType = this.panel.heroType = side;
    this.btn_playerlist.enabled = side === 2;
    this.btn_herolist.enabled = side === 1;
    this.txt_name.style = side === 1 ? SHOWN : OTHER;
    this.txt_name0.style = side === 2 ? SHOWN : OTHER;
    this.updatePage();
  }
  updatePage(): void {
    const [name, ranking] = RANKINGS[this.list_tab.selectedIndex] ?? RANKINGS[0];
    this.panel.txt_value.text = name;
    net.RankModel.ins().send1(ranking + (this.heroType === 2 ? HERO : 0));
  }
}
