// The magic tower beside the scene, and the way on.
import type { Note } from '../../data/notifications.ts';
import { TP } from '../../engine/touch.ts';
import type { Feature } from '../../features.ts';
import { clock, cm, gd, net } from '../../globals.ts';
import { ROOM } from '../../homeui/side/ScenePage.ts';
import { currentInstance, HomeRightActiveType as T } from '../../homeui/side/scenes.ts';
import { skin } from '../../kit/skin.ts';
import { skinned } from '../../kit/skinned.ts';
import { QuestionId } from '../../tables/names/questions.ts';
import { UIBase } from '../../ui/UIBase.ts';
import { UIType } from '../../ui/uiTypes.ts';
import { Countdown } from '../../utils/Countdown.ts';
import { Html } from '../../utils/Html.ts';
import { Logic } from '../../utils/Logic.ts';
import { askForFloor } from '../towers/askForFloor.ts';
import { AIR, bright, line, nowSeconds, small, toggles } from './parts.ts';

const KEY = 3000845;
const [SOON, LATER] = [3000, 5000];
/** Seconds in which the way up can be stopped, when nobody asks. */
const WAIT = 10;
const ALONE = 55;
const H5GMTreasureCtrlSkin = skin(ROOM, {
  txt_num: line(8),
  txt_fuli: line(34, { lineHeight: 20 }),
  txt_go: line(84, { align: 'center', size: 16, touchEnabled: true }),
  btn_reward: small('魔塔大奖', ALONE),
  btn_stop: small('停 止', 102),
});
export class H5GMTreasureCtrl extends skinned(UIBase, H5GMTreasureCtrlSkin) {
  private mapid = 0;
  private cost = '';
  /** Signals of the welfare floor that were passed over. */
  private time = 0;
  private goesOn = 0;
  private readonly wait = new Countdown(
    this,
    (seconds) => this.showWay(seconds),
    () => this.next(),
  );

  protected override myCreated(): void {
    this.txt_go.on(TP, () => this.next());
    this.btn_stop.on(TP, () => this.stay());
    toggles(this.btn_reward, UIType.magicTowerPrizes);
  }
  protected override refr(): void {
    this.bindSubject(gd.boss, gd.arpgInst, gd.bag);
    const [, way] = (cm.duplicate[gd.map.curMapId] ?? currentInstance())?.param?.split('|') ?? [];
    const [next, cost = ''] = way?.split('#') ?? [];
    this.mapid = Number(next) || 0;
    this.cost = cost;
    this.txt_go.visible = !!this.mapid && !this.isHere(this.mapid);
    this.showKeys();
    this.showWelfare();
    this.stay();
  }
  override update(id: Note): void {
    if (id === 'bag') this.showKeys();
    if (id === 'welfareFloor') this.showWelfare();
    if (id !== 'nextMagicFloor') return;
    const welfare = this.isHere(gd.boss.gmTreasureFuli);
    if (welfare && !this.time) {
      this.time = 1;
      return;
    }
    clock.clear(this.goesOn);
    if (!this.txt_go.visible) return;
    if (gd.boss.gmTreasureTips) this.goesOn = this.after(welfare ? LATER : SOON, () => this.next());
    else this.wait.until(nowSeconds() + WAIT);
  }
  /** With the seconds that are left, when one goes by oneself. */
  private showWay(seconds = 0): void {
    const way = `前往${cm.duplicate[this.mapid]?.name ?? '下一关'}`;
    this.txt_go.markup = Html.str(seconds ? `${seconds}秒后${way}` : way, Logic.getCol(50), true);
    this.btn_stop.visible = seconds > 0;
    this.btn_reward.x = seconds ? AIR : ALONE;
  }
  private stay(): void {
    this.wait.stop();
    this.showWay();
  }
  private isHere(floor: number): boolean {
    return !!floor && (floor === gd.map.curMapId || floor === gd.arpgInst.cfgId);
  }
  private showKeys(): void {
    this.txt_num.markup = `剩余魔塔密匙：${bright(gd.bag.getCount(KEY, { merge: true }), 57)}`;
  }
  private showWelfare(): void {
    const floor = cm.duplicate[gd.boss.gmTreasureFuli];
    this.txt_fuli.text = floor ? `${floor.tips ?? floor.name ?? ''}已刷新魔塔福利` : '';
  }
  private next(): void {
    this.stay();
    const { mapid } = this;
    if (!mapid || !this.cost) return;
    askForFloor(QuestionId.nextFloor, this.cost, () => net.DuplicateModel.ins().enter(mapid));
  }
}

export const scene: Feature = {
  scenePanels: { [T.gm_treasure]: () => new H5GMTreasureCtrl() },
};
