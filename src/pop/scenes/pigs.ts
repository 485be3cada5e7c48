// Gifts that pigs carry, and parts for pets, beside the scene.
import { BagEquipRender48 } from '../../controls/cells.ts';
import type { Note } from '../../data/notifications.ts';
import { TP } from '../../engine/touch.ts';
import type { Feature } from '../../features.ts';
import { cm, gd, net } from '../../globals.ts';
import { ROOM } from '../../homeui/side/ScenePage.ts';
import { currentInstance, HomeRightActiveType as T } from '../../homeui/side/scenes.ts';
import { list, skin } from '../../kit/skin.ts';
import { skinned } from '../../kit/skinned.ts';
import { QuestionId } from '../../tables/names/questions.ts';
import { TextId } from '../../tables/names/texts.ts';
import { UIBase } from '../../ui/UIBase.ts';
import { BoxUtil } from '../../utils/BoxUtil.ts';
import { Countdown } from '../../utils/Countdown.ts';
import { DateUtil } from '../../utils/DateUtil.ts';
import { askLeave, bright, explains, instanceEnd, leaveInstance, line, small } from './parts.ts';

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
    this.btn_exit.on(TP, () =>
      askLeave(cm.mapPlay[gd.map.curMapId] ? () => net.PlayModel.ins().leave() : leaveInstance, QuestionId.leavePigs),
    );
    explains(this.img_help, () => (cm.duplicate[gd.arpgInst.cfgId ?? 0] ? TextId.pigsApart : TextId.pigs));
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
  override update(id: Note): void {
    if (id === 'beastsLeft') this.showLeft(gd.arpgInst.mosterSum);
  }
  private showLeft(count: number): void {
    this.txt_left.markup = `剩余怪物：${bright(count)}只`;
  }
}

export const scene: Feature = {
  scenePanels: { [T.pigGift]: () => new H5PigGiftCtrl(), [T.petpart]: () => new H5PigGiftCtrl() },
};
