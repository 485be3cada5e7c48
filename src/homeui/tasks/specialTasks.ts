// Rows of the tracker that are no tasks of the table: the bounty, the guild's crystals and the weekly hunt.
import { TaskType } from '../../data/TaskData.ts';
import { cm, emIns, gd, uim } from '../../globals.ts';
import { UIData } from '../../ui/UIData.ts';
import { UIType } from '../../ui/uiTypes.ts';
import { Logic } from '../../utils/Logic.ts';
import { splitNum } from '../../utils/packed.ts';
import type { Tracked } from './taskRows.ts';

/** The page of the challenges' window, and the gate of it. */
const BOUNTIES = { window: UIType.bosses, page: 11, gate: UIType.bounties } as const;
/** Beside a main task it waits until it is open. */
export function bounty(besideTask: boolean): Tracked[] {
  const { allTypeData, minType } = gd.xuanShang;
  const row = cm.xuanShang[minType];
  const [gate] = Object.values(cm.open_level[BOUNTIES.gate] ?? {});
  if (!row || !uim.has(BOUNTIES.window) || (besideTask && !(gate && Logic.checkCondition(gate.openCondition)))) return [];
  const killed = allTypeData[minType]?.killInfoList ?? [];
  const monsters = row.monsterId.split('&').map((one) => splitNum(one, '#')[0] ?? 0);
  const left = monsters.findIndex((_, i) => !killed[i]);
  const done = left < 0;
  return [
    {
      type: TaskType.xuanshang,
      tag: '[经验]',
      name: `${row.typeName}(${monsters.filter((_, i) => killed[i]).length}/${monsters.length})`,
      goals: [done ? { text: '领取奖励', met: true } : { text: `击败${cm.monster[monsters[left] ?? 0]?.name ?? '首领'}` }],
      done,
      tap: () => void uim.show(BOUNTIES.window, new UIData(undefined, BOUNTIES.page)),
    },
  ];
}

const CRYSTALS = { window: UIType.boards, deliver: 506028, round: 4 } as const;
export function crystals(): Tracked[] {
  const { curCount = 0, curWheel = 0, hasTask = false } = gd.task.jingheSubmitData ?? {};
  if (!gd.task.jingheSubmitData || !uim.has(CRYSTALS.window)) return [];
  const done = hasTask && curCount >= CRYSTALS.round;
  const count = curCount > CRYSTALS.round ? curCount % CRYSTALS.round : curCount;
  return [
    {
      type: TaskType.GuildCrystal,
      tag: '[日常]',
      name: `晶核任务(${Logic.SectionToChinese(curWheel + 1)})`,
      goals: [{ text: hasTask ? '提交晶核' : '领取任务', count: `${count}/${CRYSTALS.round}`, met: true }],
      done,
      tap: () => gd.task.transForJingHeTask(CRYSTALS.deliver, CRYSTALS.window),
    },
  ];
}

/** The teleport to whoever leads the hunt. */
const HUNT_LEADER = 506080;
export function weeklyHunt(): Tracked[] {
  const { taskData } = gd.weeklyBoss;
  const hunts = !!taskData.state;
  const row = cm.yishoutiaozhan[hunts ? taskData.cfgId + 1 : taskData.cfgId];
  if (!row) return [];
  return [
    {
      type: TaskType.WEEKLY_BOSS,
      tag: '[周常]',
      name: row.name ?? '围剿异兽',
      goals: [{ text: hunts ? '前往围剿异兽' : (row.description ?? '') }],
      done: false,
      tap() {
        if (!emIns.firstPlayer) return;
        // The server tells his place after the task.
        const { randNpcData } = gd.weeklyBoss;
        if (hunts) Logic.setOut(Logic.deliverToFindNpc(HUNT_LEADER));
        else if (row.map === gd.map.curMapId && randNpcData) {
          gd.arpgInst.findNPCid = randNpcData.mapNpcId;
          Logic.setOut(gd.map.gotoStagePoint(randNpcData.x, randNpcData.y, randNpcData.mapId));
        } else Logic.setOut(Logic.deliverToFindNpc(row.deliver ?? 0, false, { npc: randNpcData?.mapNpcId ?? 0 }));
      },
    },
  ];
}
