// Beside the scene: instances and trials, what is left to do in them, and the way on.
import { BagEquipRender48 } from '../../controls/cells.ts';
import type { Note } from '../../data/notifications.ts';
import { TP } from '../../engine/touch.ts';
import { clock, cm, gd, net, uim } from '../../globals.ts';
import { ROOM } from '../../homeui/side/H5RightActiveCtrl.skin.ts';
import { currentInstance, leaveScene, HomeRightActiveType as T, VALLEY } from '../../homeui/side/scenes.ts';
import { Renderer } from '../../kit/renderer.ts';
import { image, label, list, scroller, skin } from '../../kit/skin.ts';
import { skinned } from '../../kit/skinned.ts';
import { Capability } from '../../shell/Capability.ts';
import { UIBase } from '../../ui/UIBase.ts';
import { UIData } from '../../ui/UIData.ts';
import { UIType } from '../../ui/uiTypes.ts';
import { BoxUtil } from '../../utils/BoxUtil.ts';
import { Countdown } from '../../utils/Countdown.ts';
import { DateUtil } from '../../utils/DateUtil.ts';
import { Html } from '../../utils/Html.ts';
import { Logic } from '../../utils/Logic.ts';
import { splitNum } from '../../utils/packed.ts';
import { askForFloor } from '../towers/askForFloor.ts';
import { askLeave, explains, instanceEnd, line, small, toggles, WIDTH } from './parts.ts';

const leaveInstance = (): void => net.DuplicateModel.ins().send3();
const bright = (text: string | number, color = 50): string => Html.str(text, Logic.getCol(color));

// An instance that has nothing of its own to tell: its name, its time, and whom to fell

const H5DuplicateCtrlSkin = skin(ROOM, {
  txt_head: line(6, { align: 'center', bold: true, size: 16, color: Html.New113 }),
  txt_goal: line(36, { align: 'center' }),
  txt_time: line(66, { align: 'center' }),
  btn_atk: small('自动战斗', 50, 96),
});
export class H5DuplicateCtrl extends skinned(UIBase, H5DuplicateCtrlSkin) {
  private readonly left = new Countdown(this, (seconds) => {
    this.txt_time.text = `剩余时间：${DateUtil.getTimeLeft(seconds)}`;
  });
  protected override myCreated(): void {
    this.btn_atk.on(TP, () => gd.arpgInst.setAutoFight(1));
  }
  protected override refr(): void {
    this.bindSubject(gd.arpgInst);
    const row = currentInstance();
    const play = cm.mapPlay[gd.map.curMapId];
    const monster = cm.getMonsterConfig(row?.monsterId ?? play?.monsterId ?? 0)?.name;
    this.txt_head.text = row?.name ?? play?.name ?? gd.map.config?.name;
    this.txt_goal.text = monster ? `击败${monster}` : '击败所有对手';
    if (row?.totalTime) this.left.until(instanceEnd());
    else this.txt_time.text = '';
  }
}

// The magic tower

const KEY = 3000845;
const NEXT = 202;
const [SOON, LATER] = [3000, 5000];
const H5GMTreasureCtrlSkin = skin(ROOM, {
  txt_num: line(8),
  txt_fuli: line(34, { lineHeight: 20 }),
  txt_go: line(84, { align: 'center', size: 16, touchEnabled: true }),
  btn_reward: small('魔塔大奖', 50, 96),
});
export class H5GMTreasureCtrl extends skinned(UIBase, H5GMTreasureCtrlSkin) {
  private mapid = 0;
  private cost = '';
  /** Signals of the welfare floor that were passed over. */
  private time = 0;
  private goesOn = 0;

  protected override myCreated(): void {
    this.txt_go.markup = Html.str('前往下一关', Logic.getCol(50), true);
    this.txt_go.on(TP, () => this.next());
    toggles(this.btn_reward, UIType.magicTowerPrizes);
  }
  protected override refr(): void {
    this.bindSubject(gd.boss, gd.arpgInst);
    const [, way] = (cm.duplicate[gd.map.curMapId] ?? currentInstance())?.param?.split('|') ?? [];
    const [next, cost = ''] = way?.split('#') ?? [];
    this.mapid = Number(next) || 0;
    this.cost = cost;
    this.txt_go.visible = !!this.mapid && !this.isHere(this.mapid);
    this.txt_num.markup = `剩余魔塔密匙：${bright(gd.bag.getCount(KEY, true), 57)}`;
    this.showWelfare();
  }
  override update(id: Note): void {
    if (id === 'welfareFloor') this.showWelfare();
    if (id !== 'nextMagicFloor') return;
    const welfare = this.isHere(gd.boss.gmTreasureFuli);
    if (welfare && !this.time) {
      this.time = 1;
      return;
    }
    clock.clear(this.goesOn);
    this.goesOn = this.after(welfare ? LATER : SOON, () => this.next());
  }
  private isHere(floor: number): boolean {
    return !!floor && (floor === gd.map.curMapId || floor === gd.arpgInst.cfgId);
  }
  private showWelfare(): void {
    const floor = cm.duplicate[gd.boss.gmTreasureFuli];
    this.txt_fuli.text = floor ? `${floor.tips ?? floor.name ?? ''}已刷新魔塔福利` : '';
  }
  private next(): void {
    if (this.mapid && this.cost) askForFloor(NEXT, this.cost, () => net.DuplicateModel.ins().send2(this.mapid));
  }
}

// The weekly beast

const H5WeeklyBossCtrlSkin = skin(ROOM, {
  txt_head: line(10, { align: 'center', bold: true, size: 16, color: Html.New113 }),
  txt_time: line(48, { align: 'center' }),
});
export class H5WeeklyBossCtrl extends skinned(UIBase, H5WeeklyBossCtrlSkin) {
  private readonly left = new Countdown(this, (seconds) => {
    this.txt_time.text = `结束倒计时：${DateUtil.getTimeLeft1(seconds)}`;
  });
  protected override refr(): void {
    this.txt_head.text = currentInstance()?.name;
    this.left.until(instanceEnd());
  }
}

// Gifts that pigs carry, and parts for pets

const PIGS = 55;
const H5PigGiftCtrlSkin = skin(ROOM, {
  txt_left: line(6),
  txt_time: line(30),
  rewards: list(BagEquipRender48, { x: 8, y: 58, columns: Number.POSITIVE_INFINITY, gap: 4 }),
  btn_exit: small('离 开'),
  img_help: small('规 则', 102),
});
export class H5PigGiftCtrl extends skinned(UIBase, H5PigGiftCtrlSkin) {
  private readonly left = new Countdown(this, (seconds) => {
    this.txt_time.text = `剩余时间：${DateUtil.getTimeStrHMS(seconds)}`;
  });
  protected override myCreated(): void {
    this.btn_exit.on(TP, () => askLeave(cm.mapPlay[gd.map.curMapId] ? () => net.PlayModel.ins().send24() : leaveInstance, 71));
    explains(this.img_help, () => (cm.duplicate[gd.arpgInst.cfgId ?? 0] ? 1015 : 1169));
  }
  protected override refr(): void {
    this.bindSubject(gd.arpgInst);
    const play = cm.mapPlay[gd.map.curMapId];
    const overTime = cm.dailyActivityTime[PIGS]?.overTime ?? 0;
    const end = play ? Math.ceil((gd.serv.curZeroTime + overTime * 60_000) / 1000) : instanceEnd();
    this.left.stop();
    if (end > 0) this.left.until(end);
    const rewards = play ? play.showRewards : currentInstance()?.showRewards;
    this.rewards.items = BoxUtil.getItemOrBox(String(rewards ?? '')).slice(0, 3);
    this.showLeft(gd.arpgInst.mosterSum);
  }
  override update(id: Note, payload?: unknown): void {
    if (id === 'magicTowerState') this.showLeft(Number(payload ?? gd.arpgInst.mosterSum));
  }
  private showLeft(count: number): void {
    this.txt_left.markup = `剩余怪物：${bright(count)}只`;
  }
}

// Digging by a treasure map

const MAP_STORE = 23;
const H5CbtDugBookCtrlSkin = skin(ROOM, {
  mapLabel: line(8, { align: 'center', bold: true, size: 16, color: Html.New113 }),
  txt_dug: line(40, { align: 'center' }),
  buyBtn: small('购 买', 8, 56),
  btn_jl: small('奖 励', 70, 56),
  exitBtn: small('离 开', 132, 56),
});
export class H5CbtDugBookCtrl extends skinned(UIBase, H5CbtDugBookCtrlSkin) {
  protected override myCreated(): void {
    this.buyBtn.on(TP, () => void uim.show(UIType.buyItem, new UIData({ storeId: MAP_STORE, initNum: 1 })));
    toggles(this.btn_jl, UIType.digPrizes);
    this.btn_jl.visible &&= !Capability.mobileUI;
    this.exitBtn.on(TP, () => gd.cangbaotu.bookItemid && leaveScene(T.dugBook));
  }
  protected override refr(): void {
    this.bindSubject(gd.cangbaotu);
    this.draw();
  }
  override update(): void {
    this.draw();
  }
  private draw(): void {
    this.mapLabel.text = cm.map[cm.duplicate[gd.arpgInst.cfgId ?? 0]?.mapId ?? 0]?.name;
    this.txt_dug.text = `已挖掘：${gd.cangbaotu.bookDugIndexs.length}处`;
  }
}

// Rewards that the boss of a map still has

const BOSSES = 19001;
const LINE = { width: WIDTH, height: 34 };
const H5BxwdRenderSkin = skin(LINE, {
  bg: image('tip-plate', { ...LINE, grid: 8 }),
  txt_name: label('', { x: 8, width: 130, height: LINE.height, valign: 'middle', size: 14 }),
  txt_num: label('', { x: 138, width: 34, height: LINE.height, valign: 'middle', align: 'right', size: 14, color: 0x01f801 }),
});
export class H5BxwdRender extends skinned(Renderer<{ bossid: number }>, H5BxwdRenderSkin) {
  protected override dataChanged(): void {
    const { bossid } = this.data;
    this.txt_name.text = '剩余奖励次数  :';
    this.txt_num.text = cm.getMonsterConfig(bossid) ? gd.boss.getLeftCount(bossid) : 0;
  }
}
const H5BxwdCtrlSkin = skin(ROOM, {
  bosses: list(H5BxwdRender, { x: 8, y: 10, width: WIDTH, height: 100, gap: 4, empty: '此地暂无首领' }),
});
export class H5BxwdCtrl extends skinned(UIBase, H5BxwdCtrlSkin) {
  protected override refr(): void {
    this.bindSubject(gd.xuanShang, gd.boss);
    this.draw();
  }
  override update(id: Note): void {
    if (id === 'dropsAdded') this.draw();
  }
  private draw(): void {
    const entries = String(cm.global[BOSSES]?.value ?? '').split('|');
    const [, bosses] = entries.map((entry) => entry.split('&')).find(([map]) => Number(map) === gd.map.curMapId) ?? [];
    const [bossid] = splitNum(bosses, '#');
    this.bosses.items = bossid ? [{ bossid }] : [];
  }
}

// The escorts' valley

const KINDS = { own: [403, 402, 401], cross: [409, 408, 407] } as const;
type Count = { text: string; num: number };
export class H5YsValleyRender extends skinned(Renderer<Count>, H5BxwdRenderSkin) {
  protected override dataChanged(): void {
    this.txt_name.text = this.data.text;
    this.txt_num.text = this.data.num;
  }
}
const H5YsValleyCtrlSkin = skin(ROOM, {
  bg: image('', { ...ROOM, touchEnabled: true }),
  scro: scroller(
    { x: 8, y: 6, width: WIDTH, height: 150 },
    {
      rows: label('今日奖励次数', { size: 14, color: 0xd7a53c }),
      list_count: list(H5YsValleyRender, { y: 20, gap: 2 }),
      list_num: list(H5YsValleyRender, { y: 132, gap: 2, empty: '' }),
    },
  ),
});
export class H5YsValleyCtrl extends skinned(UIBase, H5YsValleyCtrlSkin) {
  private get cross(): boolean {
    return gd.map.curMapId === VALLEY.cross;
  }
  protected override myCreated(): void {
    this.on(TP, () => uim.showOrHide(UIType.crossHub));
  }
  protected override refr(): void {
    this.bindSubject(gd.xuanShang, gd.boss);
    net.XuanshangModel.ins().send3(this.cross ? 407 : 401);
    this.showCounts();
    this.showKilled();
  }
  override update(id: Note): void {
    if (id === 'dropsAdded') this.showCounts();
    if (id === 'leadersKilled') this.showKilled();
  }
  private opens(kind: number): boolean {
    return Logic.checkCondition(cm.bossTiaoZhan[kind]?.openCondition);
  }
  private showCounts(): void {
    const kinds = (this.cross ? KINDS.cross : KINDS.own).filter((kind) => cm.bossTiaoZhan[kind] && this.opens(kind));
    this.list_count.items = kinds.map((kind) => ({ text: cm.bossTiaoZhan[kind]?.typeName ?? '', num: gd.boss.getYsValleyCount(kind) }));
  }
  private showKilled(): void {
    const killed = gd.xuanShang.typeNumData[this.cross ? 407 : 401];
    if (!killed) return;
    const greatest = this.cross ? 409 : 403;
    const from = cm.bossTiaoZhan[greatest] && !this.opens(greatest) ? 1 : 0;
    this.list_num.items = killed
      .slice(from)
      .map(({ monsterId, count }) => ({ text: cm.getMonsterConfig(monsterId)?.name ?? '', num: count }));
  }
}

// The own cart on its way

const HomeYaBiaoCtrlSkin = skin(ROOM, {
  txt_head: line(8, { align: 'center', bold: true, size: 16, color: Html.New113 }),
  txt_told: line(40, { align: 'center', lineHeight: 22 }),
  btn_go: small('寻找镖车', 50, 96),
});
export class HomeYaBiaoCtrl extends skinned(UIBase, HomeYaBiaoCtrlSkin) {
  protected override myCreated(): void {
    this.btn_go.on(TP, () => {
      const { carGridX, carGridY } = gd.yabiao;
      if (carGridX !== undefined && carGridY !== undefined) gd.map.gotoStagePoint(carGridX, carGridY, gd.map.curMapId);
    });
  }
  protected override refr(): void {
    this.bindSubject(gd.yabiao);
    const { emsId, emsIdKf, emsType } = gd.yabiao;
    this.txt_head.text = cm.biaoche[emsType === 2 ? emsIdKf : emsId]?.name ?? '镖车';
    this.txt_told.text = '护送途中，不要离镖车太远\n镖车会停下等你';
  }
}
