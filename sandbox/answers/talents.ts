// Talents are learned for points, one after the other.
import { assign } from '../../src/engine/assign.ts';
import { Genius } from '../../src/net/modules/genius.ts';
import { QuestionId } from '../../src/tables/names/questions.ts';
import { effects, UseType } from '../bag/effects.ts';
import { payStep } from '../bag/pay.ts';
import { bodyOf } from '../bag/pieces.ts';
import type { Body } from '../bag/worn.ts';
import { answers, entering } from '../game/answers.ts';
import type { Player } from '../game/Player.ts';
import { pointsGiven, talentsOf } from '../roles/cultivation.ts';
import { tellAttributes } from '../roles/growth.ts';
import { talents } from '../roles/talents.ts';
import { sampleTables } from '../tables.ts';

const { tianfu, tipsBox } = sampleTables();

function tellTalents(player: Player, body: Body): void {
  const { cls, points, levels } = talentsOf(player)[body];
  player.send(Genius, 124003, {
    roleType: body,
    cls,
    geniusCount: points,
    beanList: Object.entries(levels).map(([group, level]) => ({ group: Number(group), level })),
  });
}
const tellPoints = (player: Player, body: Body) =>
  player.send(Genius, 124005, { roleType: body, geniusCount: talentsOf(player)[body].points });
pointsGiven.push(tellPoints);
effects.set(UseType.talent, (player, _row, count) => {
  talentsOf(player)[1].points += count;
  tellPoints(player, 1);
});
export const talentAnswers = answers(Genius, {
  raise(player, role, id) {
    const body = bodyOf(player, role);
    const own = talentsOf(player)[body];
    const { cls, group } = talents.find((one) => one.group === Math.floor(id / 100)) ?? player.refuse('没有这个天赋');
    const level = (own.levels[group] ?? 0) + 1;
    const row = tianfu[cls]?.[group]?.[level];
    const before = row?.condition ?? 0;
    if (row?.id !== id || (own.levels[Math.floor(before / 100)] ?? 0) < before % 100) player.refuse('尚未达到升级条件！');
    if (!own.points) player.refuse('天赋点不足');
    own.points--;
    own.cls ||= cls;
    own.levels[group] = level;
    player.send(Genius, 124002, { roleType: body, geniusCount: own.points, cls: own.cls, geniusBean: { group, level } });
    tellAttributes(player, body);
  },
  reset(player, role) {
    const body = bodyOf(player, role);
    const own = talentsOf(player)[body];
    const spent = Object.values(own.levels).reduce((sum, level) => sum + level, 0);
    if (!spent) player.refuse('尚未学习任何天赋');
    payStep(player, tipsBox[QuestionId.resetTalents]?.cost);
    assign(own, { cls: 0, points: own.points + spent, levels: {} });
    tellTalents(player, body);
    tellAttributes(player, body);
  },
});
export const talentsEntering = entering('features', (player) => {
  tellTalents(player, 1);
  tellTalents(player, 2);
});
