// What a task's leader is like and what it may leave, beside the tracker, until the fight with it begins: then its bar says the same.
import { BagEquipRender42 } from '../../controls/cells.ts';
import type { Note } from '../../data/notifications.ts';
import type { TaskInfo } from '../../data/TaskData.ts';
import { TP } from '../../engine/touch.ts';
import { cm, emIns, gd } from '../../globals.ts';
import { button, image, label, list, skin } from '../../kit/skin.ts';
import { skinned } from '../../kit/skinned.ts';
import { ResUrl } from '../../shell/ResUrl.ts';
import { UIBase } from '../../ui/UIBase.ts';
import { splitNum } from '../../utils/packed.ts';
import type { MonsterObject } from '../../world/GameObject.ts';
import { place } from '../places.ts';

const HEADS = 57;
const CHANGED = new Set<Note>(['task', 'taskWalksOn', 'tasks', 'target']);
const SIZE = { width: 236, height: 116 };
const MOST = 5;

const BossTaskSkin = skin(SIZE, {
  bg: image('glass', { ...SIZE, grid: 8, touchEnabled: true }),
  img_head: image('', { x: 10, y: 9, width: 52, height: 52 }),
  img_frame: image('head-frame', { x: 6, y: 5, width: 60, height: 60 }),
  txt_name: label('', { x: 74, y: 6, size: 16, bold: true }),
  txt_lv: label('', { x: 74, y: 28, size: 14, color: 'heading' }),
  btn_close: button('', { x: SIZE.width - 38, y: 6, width: 32, height: 32, up: 'btn-close' }),
  txt_drops: label('可能掉落', { x: 74, y: 48, size: 14, color: 0xf7d187 }),
  items: list(BagEquipRender42, { x: 8, y: 69, columns: MOST, gap: 2, virtual: false }),
});
export class BossTaskView extends skinned(UIBase, BossTaskSkin) {
  protected override myCreated(): void {
    this.btn_close.on(TP, () => this.closeUI());
  }
  protected override refr(): void {
    this.bindSubject(gd.task, gd.arpgInst);
    this.showBoss();
  }
  override update(id: Note): void {
    if (CHANGED.has(id)) this.showBoss();
  }
  private showBoss(): void {
    const { id } = this.opd.data as TaskInfo;
    const goal = cm.goals[splitNum(cm.task[id]?.goals, '|')[0] ?? 0];
    const boss = cm.monster[goal?.monsterId ?? 0];
    const target = emIns.target?.gameObject as MonsterObject | undefined;
    if (!boss || !cm.task[id]?.showboss || target?.config?.id === boss.id) {
      this.closeUI();
      return;
    }
    this.img_head.source = ResUrl.url(boss.head, HEADS);
    this.txt_name.text = boss.name;
    this.txt_lv.text = boss.showLevel ? `${boss.showLevel}级` : '';
    this.items.items = splitNum(boss.bossDrop, '#')
      .slice(0, MOST)
      .map((itemId) => ({ itemId }));
  }
  override onResize(): void {
    this.position.copyFrom(place('taskBoss'));
  }
}
