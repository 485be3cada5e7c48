// An instance that has nothing of its own to tell: its name, its time, and whom to fell.
import type { Note } from '../../data/notifications.ts';
import { TP } from '../../engine/touch.ts';
import type { Feature } from '../../features.ts';
import { cm, gd } from '../../globals.ts';
import { ROOM } from '../../homeui/side/ScenePage.ts';
import { currentInstance, HomeRightActiveType as T } from '../../homeui/side/scenes.ts';
import { skin } from '../../kit/skin.ts';
import { skinned } from '../../kit/skinned.ts';
import { UIBase } from '../../ui/UIBase.ts';
import { Countdown } from '../../utils/Countdown.ts';
import { DateUtil } from '../../utils/DateUtil.ts';
import { bright, instanceEnd, line, small } from './parts.ts';

const H5DuplicateCtrlSkin = skin(ROOM, {
  txt_head: line(6, { align: 'center', bold: true, size: 16, color: 'heading' }),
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
    if (row?.duplicateType === T.ZOMBIE_HUNTER) this.showUndead();
    if (row?.totalTime) this.left.until(instanceEnd());
    else this.txt_time.text = '';
  }
  override update(id: Note): void {
    if (id === 'zombieHunt') this.showUndead();
  }
  private showUndead(): void {
    this.txt_goal.markup = `剩余行尸：${bright(gd.arpgInst.zombieHunterInfo?.left ?? 0)}`;
  }
}

const PLAIN = [
  ...[T.cbtboss, T.hitme, T.allfind, T.nmgz, T.yewai, T.baiLianTa, T.kuafuField, T.KuafuZZ, T.Ele, T.zombieKingdup, T.boomdrop],
  ...[T.hidedup, T.samsarahell, T.endorsement, T.xlsd, T.fairyland, T.kuafuluandou, T.sealmap, T.kingTomb],
  ...[T.tianguan, T.ZOMBIE_HUNTER, T.fmpk, T.pkms, T.HLMJ, T.CrownFall],
];
export const scene: Feature = { scenePanels: Object.fromEntries(PLAIN.map((kind) => [kind, () => new H5DuplicateCtrl()])) };
