// The rooms to train in: what an hour there brings at the player's level, and the way in.
import type { Note } from '../data/notifications.ts';
import { TaskState } from '../data/TaskData.ts';
import { cm, gd } from '../globals.ts';
import { constants } from '../shell/constants.ts';
import { Lang } from '../utils/Lang.ts';
import { Logic } from '../utils/Logic.ts';
import { splitNum } from '../utils/packed.ts';
import type { Choice } from './choices.ts';
import { NpcTalk } from './NpcTalk.ts';

const TASK = 23;

/** "level#n#exp|level#n#exp", rising: what the last level reached brings. */
export function trainingXp(room: number, level: number): number {
  const steps = (cm.liangongfang[room]?.pointXp ?? '').split('|').map((step) => splitNum(step, '#'));
  return steps.findLast(([from = Number.POSITIVE_INFINITY]) => from <= level)?.[2] ?? 0;
}

export class NpcTrainRoomDialog extends NpcTalk {
  private reading = false;

  protected override refr(): void {
    const task = gd.task.currentMainTask;
    if (task?.id === TASK && task.state === TaskState.Accepted) gd.task.sendNotif('guide', task);
    this.bindSubject(gd.bag);
    super.refr();
  }
  override update(id: Note): void {
    if (id === 'currencies') this.draw();
  }
  protected greet(): void {
    this.reading = false;
    this.draw();
  }
  private draw(): void {
    const rules: Choice = {
      text: '查看练功房规则',
      act: () => {
        this.reading = true;
        this.draw();
      },
    };
    this.say({
      text: this.describe(),
      links: this.reading ? [this.back()] : [this.leave(), rules],
      buttons: this.reading ? [] : this.rooms(),
    });
  }
  /** The offer, or after "&" the rules. */
  private describe(): string {
    const [offer = '', rules = ''] = (this.npcCfg.depiction ?? '').split('&');
    const xp = [0, 1, 2].map((i) => trainingXp(constants.TrainRooms[i] ?? 0, gd.player.level));
    const coins = [0, 1].map((i) => gd.bag.getCount(constants.TrainRoomCoin[i] ?? 0, { merge: true }));
    return Lang.get(this.reading ? rules : offer, ...xp, ...coins);
  }
  private rooms(): Choice[] {
    const infos = (this.npcCfg.button ?? '').split('&');
    return splitNum(this.npcCfg.deliver, '#').map((id, i) => {
      const [text = '', caption = ''] = (infos[i] ?? '').split('#');
      const row = cm.deliver[id];
      return { text: row ? text : '', caption, off: !Logic.checkCondition(row?.condition), act: () => this.deliver(id) };
    });
  }
}
