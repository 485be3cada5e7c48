// The dark halls: who owns each leader now, when it is back, and how many rewards are left for all halls together.
import { rewardList } from '../../controls/cells.ts';
import { monsterFigure } from '../../controls/MonsterFigure.ts';
import type { BossEntry } from '../../data/BossData.ts';
import type { Note } from '../../data/notifications.ts';
import { grey } from '../../engine/filters.ts';
import { TP } from '../../engine/touch.ts';
import { alertDlgManager, cm, gd, ncm, net } from '../../globals.ts';
import { button, image, label, list, scroller, skin } from '../../kit/skin.ts';
import { skinned } from '../../kit/skinned.ts';
import { ItemCol } from '../../tables/items.ts';
import { GlobalId } from '../../tables/names/global.ts';
import { QuestionId } from '../../tables/names/questions.ts';
import { TextId } from '../../tables/names/texts.ts';
import { showRules } from '../../ui/showRules.ts';
import { UIBase } from '../../ui/UIBase.ts';
import { BoxUtil } from '../../utils/BoxUtil.ts';
import { Countdown } from '../../utils/Countdown.ts';
import { DateUtil } from '../../utils/DateUtil.ts';
import { Html } from '../../utils/Html.ts';
import { Logic } from '../../utils/Logic.ts';
import { splitNum } from '../../utils/packed.ts';
import { reliveSeconds } from '../../utils/rules/bosses.ts';
import { assistType } from '../assist/AssistRewardDialog.ts';
import { HALLS, isOpen, sortedHalls } from './halls.ts';
import { BossYeWaiLevelRender, type Entry } from './kinds.ts';

const PINS = 2;
/** Rewards that come back once a day need no countdown. */
const DAILY = '1440';
const STEP = 43;
const ABOVE = 2;

const STAGE = { x: 200, width: 330 };
const SIDE = { x: 546, width: 300 };
const line = (y: number) => label('', { ...SIDE, y, size: 15 });
const mark = (source: string, x: number) => image(source, { x, y: 12, width: 28, height: 28, touchEnabled: true });
const BossAnDianSkin = skin(
  { width: 848, height: 460 },
  {
    scro: scroller({ width: 190, height: 460 }, { halls: list<Entry>(BossYeWaiLevelRender, { gap: STEP - 39, empty: '暂无暗殿' }) }),
    bg: image('cell', { ...STAGE, height: 460, grid: 8 }),
    img_pin: mark('y_boss_img5', 212),
    img_tx: mark('y_andian_img', 248),
    img_rules: mark('help', 490),
    txt_owner: label('', { ...STAGE, y: 50, align: 'center', size: 15 }),
    figure: monsterFigure({ x: 365, y: 300 }),
    txt_name: label('', { ...STAGE, y: 326, align: 'center', size: 19, bold: true, color: 'heading' }),
    txt_state: label('', { ...STAGE, y: 358, align: 'center', size: 17 }),
    btn_go: button('挑 战', { main: true, x: 295, y: 400, width: 140, height: 42 }),
    txt_condition: line(8),
    txt_time: line(36),
    txt_rewards: label('奖励预览', { ...SIDE, y: 76, size: 16, color: 'heading' }),
    rewards: rewardList({ x: SIDE.x, y: 104, columns: 4 }),
    txt_count: line(300),
    txt_recover: line(328),
    txt_assist: line(356),
    btn_buy: button('购买次数', { x: SIDE.x, y: 400, width: 140, height: 42 }),
  },
);
export class BossAnDianPop extends skinned(UIBase, BossAnDianSkin) {
  private entries: BossEntry[] = [];
  /** The map that is shown, and the one that was asked for on opening. */
  private chosen = 0;
  private targetMapId = 0;
  /** Whether somebody has chosen it: else it is the first that suits the player. */
  private decided = false;

  private readonly recovery = new Countdown(
    this,
    (seconds) => {
      const { fixTimeAddCount = 0 } = this.entries[0]?.mapcfg ?? {};
      const time = Html.str(DateUtil.getTimeStrHMS(seconds), 'bad');
      this.txt_recover.markup = seconds ? `${time}后恢复${fixTimeAddCount}次` : '';
    },
    () => this.askAgain(),
  );
  private readonly relive = new Countdown(
    this,
    (seconds) => {
      this.txt_state.markup = seconds ? `${Html.str(DateUtil.getTimeStrHMS(seconds), 'good')}后复活` : '';
    },
    () => this.askAgain(),
  );
  /** What was counted down to has come. */
  private askAgain(): void {
    this.after(1000, () => net.PlayModel.ins().askPlays(HALLS));
  }

  private get entry(): BossEntry | undefined {
    return this.entries.find(({ mapcfg }) => mapcfg.id === this.chosen);
  }
  protected override myCreated(): void {
    super.myCreated();
    this.halls.itemTap.on((_entry, index) => {
      this.chosen = this.entries[index]?.mapcfg.id ?? 0;
      this.decided = true;
      net.PlayModel.ins().askPlays(HALLS);
    });
    const withEntry = (act: (entry: BossEntry) => void) => () => this.entry && act(this.entry);
    this.btn_go.on(
      TP,
      withEntry(({ mapcfg }) => this.challenge(mapcfg.id)),
    );
    this.btn_buy.on(
      TP,
      withEntry((entry) => this.buy(entry)),
    );
    this.img_tx.on(
      TP,
      withEntry(({ mapcfg: { id } }) => net.PlayModel.ins().remind(id, gd.boss.arpgBossSetDic[id] === 1 ? 0 : 1)),
    );
    this.img_pin.on(
      TP,
      withEntry(({ mapcfg: { id } }) => net.XuanshangModel.ins().pin(PINS, id, !gd.xuanShang.andiantopdic[id])),
    );
    this.img_rules.on(TP, () => showRules(TextId.darkHalls));
  }
  protected override refr(): void {
    super.refr();
    this.bindSubject(gd.boss, gd.union, gd.xuanShang);
    this.targetMapId = this.opd.num(1);
    this.showList();
    net.PlayModel.ins().askPlays(HALLS);
    this.showAssist();
  }
  override update(id: Note, payload?: unknown): void {
    if ((id === 'playBosses' || id === 'playBoss') && payload === HALLS) {
      if (this.entries.length) this.showAll();
      else this.showList();
    }
    if (id === 'bossLife' && payload === this.chosen) this.showState();
    if (id === 'pinnedKinds') this.showList();
    if (id === 'helped') this.showAssist();
  }

  protected override conditionsChanged(): void {
    if (!this.decided) this.chosen = 0;
    this.showList();
  }
  private showList(): void {
    this.entries = sortedHalls();
    this.chosen ||= (this.entries.find(isOpen) ?? this.entries[0])?.mapcfg.id ?? 0;
    this.showAll();
  }
  private showAll(): void {
    // Each list of the server brings new entries.
    this.entries = this.entries.map((old) => gd.boss.arpgBossInfoDic[old.mapcfg.id] ?? old);
    this.halls.items = this.entries.map((entry) => ({
      name: entry.mapcfg.name ?? '',
      monster: entry.mapcfg.monsterId ?? 0,
      pinned: !!gd.xuanShang.andiantopdic[entry.mapcfg.id],
      open: isOpen(entry),
      note: entry.dieState ? '未刷新' : '',
    }));
    this.showCount();
    this.showDetails();
  }
  private showCount(): void {
    const info = gd.boss.arpgMapInfo[HALLS];
    const [first] = this.entries;
    if (!info || !first) return;
    const { maxEnterCount = 0, fixTimeAdd } = first.mapcfg;
    const count = `${first.surplusNum}/${info.maxNum || maxEnterCount}`;
    this.txt_count.markup = Html.str('剩余奖励次数：', Logic.getCol(46)) + Html.str(count, Logic.getCol(65));
    this.txt_recover.visible = !!fixTimeAdd && fixTimeAdd !== DAILY;
    const more = gd.boss.arpgMapTimeDic[HALLS];
    if (more) this.recovery.until(more);
    else {
      this.recovery.stop();
      this.txt_recover.markup = '';
    }
  }
  private showDetails(): void {
    if (this.entries.some(({ mapcfg }) => mapcfg.id === this.targetMapId)) {
      this.chosen = this.targetMapId;
      this.decided = true;
      this.after(1, () => this.scrollTo(this.halls.selectedIndex));
    }
    this.targetMapId = 0;
    this.halls.selectedIndex = this.entries.findIndex(({ mapcfg }) => mapcfg.id === this.chosen);
    const { entry } = this;
    if (!entry) return;
    const { id, monsterId = 0, condition, showRewards } = entry.mapcfg;
    const open = isOpen(entry);
    const dead = !!gd.boss.arpgBossTimeDic[id];
    this.txt_owner.text = `当前归属：${entry.ownerName || '无'}`;
    this.txt_owner.color = Logic.getCol(46);
    this.figure.stand(monsterId);
    this.txt_name.text = cm.getMonsterConfig(monsterId)?.name ?? '';
    this.txt_time.text = `复活时间：${DateUtil.getTimeStrHMS(reliveSeconds(monsterId))}`;
    this.btn_go.filters = dead || (!open && (entry.forgeryId ?? 0) <= 0) ? [grey()] : null;
    this.img_tx.source = gd.boss.arpgBossSetDic[id] === 1 ? 'y_andian_img1' : 'y_andian_img';
    this.img_pin.source = gd.xuanShang.andiantopdic[id] ? 'y_boss_img4' : 'y_boss_img5';
    this.txt_condition.text = `进入条件：${Logic.getConditionListShow(condition)}`;
    this.txt_condition.color = Logic.getCol(open ? 50 : 49);
    this.rewards.items = BoxUtil.getItemOrBox(showRewards);
    this.showState();
  }
  private showState(): void {
    const { hp, hpTotal } = this.entry ?? {};
    const back = gd.boss.arpgBossTimeDic[this.chosen] ?? 0;
    this.relive.stop();
    if (back) this.relive.until(back);
    else {
      const share = Math.ceil(((hp?.toNumber() ?? 0) / Math.max(1, hpTotal?.toNumber() ?? 0)) * 100);
      this.txt_state.markup = Html.str(`生命:${share}%`, 'good');
    }
  }
  private scrollTo(index: number): void {
    if (this.scro.maxV > 0) this.scro.scrollV = Math.min(Math.max(0, STEP * (index - ABOVE)), this.scro.maxV);
  }
  private showAssist(): void {
    const entries = String(cm.global[GlobalId.assistRewards]?.value ?? '').split('&');
    const [, itemId = 0, cap = 0] = entries.map((entry) => splitNum(entry, '#')).find(([kind]) => kind === assistType.wzad) ?? [];
    const item = cm.item[itemId];
    const count = gd.union.renownList[assistType.wzad] ?? 0;
    this.txt_assist.text = item ? `每日协助${item[ItemCol.name]}：${count}/${cap}` : '';
    this.txt_assist.color = Logic.getCol(46);
  }

  private challenge(mapId: number): void {
    if (this.entries[0]?.surplusNum) gd.inst.sendReqEnterArpgMapMessaged(mapId);
    else ncm.err('奖励次数不足无法进入');
  }
  private buy({ mapcfg: { id, param1 }, leftEnterBuyCount = 0 }: BossEntry): void {
    const [limit = 0, price = 0] = splitNum(param1, '#');
    alertDlgManager.showAlertById(QuestionId.buyBossRewards, (answer) => answer === 'AGREE' && net.PlayModel.ins().buyEntry(1, id), [
      price,
      limit - leftEnterBuyCount,
      limit,
    ]);
  }
}
