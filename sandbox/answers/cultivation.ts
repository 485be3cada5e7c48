// Talents, pills, war spirits, guardians and the cutting level: everything is paid first, then told.
import { Cut } from '../../src/net/modules/cut.ts';
import { Genius } from '../../src/net/modules/genius.ts';
import { Shouhu } from '../../src/net/modules/shouhu.ts';
import { Shuxingdan } from '../../src/net/modules/shuxingdan.ts';
import { Zhanling } from '../../src/net/modules/zhanling.ts';
import { Bag } from '../bag/Bag.ts';
import { effects, UseType } from '../bag/effects.ts';
import { bodyOf } from '../bag/pieces.ts';
import type { Body } from '../bag/worn.ts';
import { answers, entering } from '../game/answers.ts';
import type { Player } from '../game/Player.ts';
import { cutOf, guardiansOf, pillsOf, pointsGiven, spiritsOf, talentsOf } from '../roles/cultivation.ts';
import { tellAttributes } from '../roles/growth.ts';
import { guardianLessons } from '../roles/spirits.ts';
import { talents } from '../roles/talents.ts';
import { sampleTables } from '../tables.ts';

const { tianfu, tipsBox, shuxingdan, zhanling, zhanlingTf, qiege, shouhu, shouhutf } = sampleTables();

/** Without a price there is no next step. */
function pay(player: Player, cost: string | undefined, full = '已满级'): void {
  const bag = new Bag(player);
  bag.spend(cost ?? player.refuse(full));
  bag.tell();
}
const beans = (levels: Record<number, number>) => Object.entries(levels).map(([group, level]) => ({ group: Number(group), level }));

function tellTalents(player: Player, body: Body): void {
  const { cls, points, levels } = talentsOf(player)[body];
  player.send(Genius, 124003, { roleType: body, cls, geniusCount: points, beanList: beans(levels) });
}
const tellPoints = (player: Player, body: Body) =>
  player.send(Genius, 124005, { roleType: body, geniusCount: talentsOf(player)[body].points });
pointsGiven.push(tellPoints);
effects.set(UseType.talent, (player, _row, count) => {
  talentsOf(player)[1].points += count;
  tellPoints(player, 1);
});
const RESET = 114;
export const talentAnswers = answers(Genius, {
  send1(player, role, id) {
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
  send4(player, role) {
    const body = bodyOf(player, role);
    const own = talentsOf(player)[body];
    const spent = Object.values(own.levels).reduce((sum, level) => sum + level, 0);
    if (!spent) player.refuse('尚未学习任何天赋');
    pay(player, tipsBox[RESET]?.cost);
    Object.assign(own, { cls: 0, points: own.points + spent, levels: {} });
    tellTalents(player, body);
    tellAttributes(player, body);
  },
});

export const pillAnswers = answers(Shuxingdan, {
  send1(player, itemId, role) {
    const body = bodyOf(player, role);
    const row = shuxingdan[itemId];
    const eaten = pillsOf(player)[body];
    const count = (eaten[itemId] ?? 0) + 1;
    if (!row || count > row.limit) return player.refuse('已达服用上限');
    pay(player, row.cost);
    eaten[itemId] = count;
    player.send(Shuxingdan, 117002, { roleType: body, dan: { itemId, count, fightPower: count * 20 } });
    tellAttributes(player, body);
  },
});

export const spiritAnswers = answers(Zhanling, {
  send1(player, role, group) {
    const body = bodyOf(player, role);
    const own = spiritsOf(player)[body];
    const level = own.levels[group] ?? 0;
    const row = zhanling[group]?.[level];
    if (!own.talents[group]) player.refuse('请先激活战灵天赋');
    if ((own.talents[group] ?? 0) < (row?.xianzhi ?? 0)) player.refuse(`需要天赋达到${row?.xianzhi}级`);
    pay(player, row?.cost);
    own.levels[group] = level + 1;
    player.send(Zhanling, 196002, { roleType: body, info: { group, level: level + 1 } });
    tellAttributes(player, body);
  },
  send4(player, role, group) {
    const body = bodyOf(player, role);
    const own = spiritsOf(player)[body];
    const level = own.talents[group] ?? 0;
    pay(player, zhanlingTf[group]?.[level]?.cost);
    own.talents[group] = level + 1;
    player.send(Zhanling, 196005, { roleType: body, info: { group, level: level + 1 } });
  },
});

export const cutAnswers = answers(Cut, {
  send4(player) {
    const body = bodyOf(player, 2);
    const own = cutOf(player);
    pay(player, qiege[own.level]?.cost, '已满阶');
    own.level++;
    player.send(Cut, 216005, own.level);
    tellAttributes(player, body);
  },
});

const powerOfGuardians = (player: Player) =>
  Object.values(guardiansOf(player).list).reduce((sum, { shouHuId, talentId }) => sum + (shouHuId % 100) * 260 + (talentId % 10) * 400, 0);
const guardianOf = (player: Player, type: number) => guardiansOf(player).list[type] ?? player.refuse('没有这个守护');
export const guardianAnswers = answers(Shouhu, {
  send2(player, type) {
    const own = guardianOf(player, type);
    const row = shouhu[own.shouHuId];
    pay(player, row?.cost);
    own.shouHuId = row?.newid ?? own.shouHuId;
    const { level = 0, tianfu: talent = 0 } = shouhu[own.shouHuId] ?? {};
    own.talentId ||= talent;
    own.skillIds = guardianLessons(type).slice(0, level);
    player.send(Shouhu, 19003, { shouHu: { type, ...own }, totalPower: powerOfGuardians(player) });
    tellAttributes(player);
  },
  send4(player, type) {
    const own = guardianOf(player, type);
    if (!own.talentId) player.refuse('请先激活守护');
    pay(player, shouhutf[own.talentId]?.cost);
    own.talentId++;
    player.send(Shouhu, 19005, { type, talentId: own.talentId, totalPower: powerOfGuardians(player) });
  },
  send6(player, type) {
    const own = guardiansOf(player);
    if (!shouhu[guardianOf(player, type).shouHuId]?.level) player.refuse('请先激活守护');
    own.shown = own.shown === type ? 0 : type;
    player.send(Shouhu, 19007, own.shown);
  },
});

export const cultivationEntering = entering('features', (player) => {
  player.send(Cut, 216001, cutOf(player).level);
  const { shown, list } = guardiansOf(player);
  const shouHuList = Object.entries(list).map(([type, one]) => ({ type: Number(type), ...one }));
  player.send(Shouhu, 19001, { shouHuList, hhType: shown, totalPower: powerOfGuardians(player) });
  for (const body of [1, 2] as const) {
    tellTalents(player, body);
    const danList = Object.entries(pillsOf(player)[body]).map(([itemId, count]) => ({
      itemId: Number(itemId),
      count,
      fightPower: count * 20,
    }));
    player.send(Shuxingdan, 117003, { roleType: body, danList });
    const { levels, talents: woken } = spiritsOf(player)[body];
    player.send(Zhanling, 196003, { roleType: body, list: beans(levels) });
    player.send(Zhanling, 196006, { roleType: body, list: beans(woken) });
  }
});
