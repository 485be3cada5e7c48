// The battles of several servers: the island, the contest, the strongholds and the war of guilds.
import { DaKuafuType } from '../../data/HonourBattleData.ts';
import type { Note } from '../../data/notifications.ts';
import { TP } from '../../engine/touch.ts';
import { alertDlgManager, cm, gd, ncm, net, uim } from '../../globals.ts';
import { button, image, label, partOf, skin } from '../../kit/skin.ts';
import { skinned } from '../../kit/skinned.ts';
import { TextId } from '../../tables/names/texts.ts';
import { showRules } from '../../ui/showRules.ts';
import { UIBase } from '../../ui/UIBase.ts';
import { UIData } from '../../ui/UIData.ts';
import { UIType } from '../../ui/uiTypes.ts';
import { Html } from '../../utils/Html.ts';
import { Lang } from '../../utils/Lang.ts';
import { Logic } from '../../utils/Logic.ts';
import { splitNum } from '../../utils/packed.ts';
import { BattlePage, battleSkin } from './BattlePage.ts';

const TICKET = 2001445;
const STRONGHOLDS = 69001;
const BUY = '确认花费{0}灵符购买1次勇者峡谷挑战次数吗？\n 今日已购买次数：{1}/{2}';

const wide = (text: string, x: number, main = false) => button(text, { x, y: 338, width: 124, height: 42, main });
const small = { y: 16, width: 76, height: 32, size: 15 };
const add = button('', { width: 28, height: 28, up: 'btn-add' });
const match = button('开始匹配', { main: true, x: 194, y: 346, width: 160, height: 50, size: 20 });
const rules = (text: TextId) => () => showRules(text);
const inPlay = (): boolean => {
  const { curMapId } = gd.map;
  return cm.duplicate[gd.arpgInst.cfgId ?? 0]?.mapId === curMapId || !!cm.mapPlay[curMapId];
};

const KuafuWzzbPopSkin = battleSkin('duel', '跨服决战', '一令一战，胜者留名。\n可单人匹配，也可请系统为你连战到底。', {
  btn_add: add,
  img_rank: button('战 榜', { ...small, x: 372 }),
  btn_ckdw: button('队 伍', { ...small, x: 288 }),
  btn_drpp: wide('单人匹配', 74, true),
  btn_kspp: wide('快速匹配', 212),
  btn_zdpp: wide('自动匹配', 350),
  btn_qxpp: wide('取消匹配', 212),
  txt_auto: label('自动匹配：每场结束后继续寻找对手', { y: 388, width: 548, align: 'center', size: 13, color: 'quiet' }),
});
export class KuafuWzzbPop extends skinned(BattlePage, KuafuWzzbPopSkin) {
  protected readonly battle = DaKuafuType.wzzb;
  protected readonly instance = 26001;

  protected override myCreated(): void {
    for (const one of [this.btn_drpp, this.btn_kspp])
      one.on(TP, () => {
        if (!this.waits) net.GamepvpModel.ins().match(this.battle);
      });
    this.btn_zdpp.on(TP, () => {
      if (!this.waits) net.GamepvpModel.ins().matchContest();
    });
    this.btn_qxpp.on(TP, () => net.GamepvpModel.ins().cancel());
    this.btn_ckdw.on(TP, () => {
      uim.show(UIType.otherTeams, new UIData({ type: this.battle, lookOtherTeam: !gd.honourbattle.teamInfo.length }));
    });
    this.btn_add.on(TP, () => gd.bag.showLack(TICKET));
    this.img_rank.on(TP, () => void uim.show(UIType.contestRanks));
    this.btn_gz.on(TP, rules(TextId.duels));
  }
  protected override draw(): void {
    super.draw();
    this.txt_left.followedBy(this.btn_add);
    const { waits } = this;
    for (const one of [this.btn_drpp, this.btn_kspp, this.btn_zdpp]) one.visible = !waits;
    this.btn_qxpp.visible = waits;
  }
}

const KuafuCaptureStrongholdSkin = battleSkin(
  'castle',
  '勇者峡谷',
  '五处据点，先到先得。\n击败守卫，站稳脚跟即可占领；占得越多，积分涨得越快。',
  {
    btn_add: add,
    img_rank: button('排 行', { ...small, x: 372 }),
    btn_pp: match,
  },
);
export class KuafuCaptureStrongholdPop extends skinned(BattlePage, KuafuCaptureStrongholdSkin) {
  protected readonly battle = DaKuafuType.qdjd;
  protected readonly instance = STRONGHOLDS;

  protected override myCreated(): void {
    this.btn_pp.on(TP, () => {
      if (gd.honourbattle.qzjdmatchState === 1) net.GamepvpModel.ins().cancel();
      else if (inPlay()) ncm.err('当前已在副本中,无法匹配！');
      else net.GamepvpModel.ins().match(this.battle);
    });
    this.btn_add.on(TP, () => this.buy());
    this.img_rank.on(TP, () => void uim.show(UIType.strongholdRanks));
    this.btn_gz.on(TP, rules(TextId.canyon));
  }
  private buy(): void {
    const [most = 0, price = 0] = splitNum(cm.duplicate[STRONGHOLDS]?.buyTimes, '#');
    const question = Lang.get(BUY, Html.str(price, Logic.getCol(105)), gd.honourbattle.qzjdpanelinfo?.buyCount ?? 0, most);
    alertDlgManager.showAlert(
      question,
      '提示',
      ['取 消', '确 认'],
      (answer) => answer.startsWith('AGREE') && net.StrongholdModel.ins().buyFight(),
    );
  }
  protected override draw(): void {
    super.draw();
    this.txt_left.followedBy(this.btn_add);
    this.btn_pp.label = this.waits ? '取消匹配' : '开始匹配';
  }
}

const GuildWarSkin = battleSkin('guilds', '群雄逐鹿', '行会的旗，插到别人的地盘上。\n加入行会后方可参战，积分计入行会威名。', {
  btn_pp: match,
});
export class KuafuQXZLPop extends skinned(BattlePage, GuildWarSkin) {
  protected readonly battle: number = DaKuafuType.qxzl;
  protected readonly instance: number = 33001;
  protected readonly rules: TextId = TextId.guildDuel;

  protected override myCreated(): void {
    this.btn_pp.on(TP, () => {
      if (this.waits) net.GamepvpModel.ins().cancel();
      else if (inPlay()) ncm.err('当前已在副本中,无法匹配！');
      else net.GamepvpModel.ins().match(this.battle);
    });
    this.btn_gz.on(TP, rules(this.rules));
  }
  protected override draw(): void {
    super.draw();
    this.btn_pp.label = this.waits ? '取消匹配' : '开始匹配';
  }
}

const TITLE = { width: 240, height: 30 };
const at = { height: TITLE.height, valign: 'middle' } as const;
const TitleSkin = skin(TITLE, {
  bg: image('glass', { ...TITLE, grid: 8 }),
  txt_name: label('', { x: 12, width: 120, ...at }),
  txt_score: label('', { x: 132, width: 96, align: 'right', color: 'heading', ...at }),
});
/** Who comes to the island, and with how many points. */
export class KuafuHonourBattleTitle extends skinned(UIBase, TitleSkin) {
  protected override refr(): void {
    this.bindSubject(gd.honourbattle);
    this.update('battleState');
  }
  override update(id: Note): void {
    if (id !== 'battleState') return;
    this.txt_name.text = gd.player.roleName;
    this.txt_score.text = `${gd.honourbattle.accounts[DaKuafuType.haidao]?.score ?? 0}分`;
  }
}
const IslandSkin = battleSkin('island', '决战海岛', '一座孤岛，一场混战。\n登岛时可选一种祝福，先击倒三人者胜。', {
  btn_pp: match,
  title: partOf(KuafuHonourBattleTitle)({ x: 16, y: 14 }),
});
export class KuafuHonourBattlePop extends skinned(KuafuQXZLPop, IslandSkin) {
  protected override readonly battle = DaKuafuType.haidao;
  protected override readonly instance = 25001;
  protected override readonly rules = TextId.island;

  protected override myCreated(): void {
    super.myCreated();
    this.title.show();
  }
}
