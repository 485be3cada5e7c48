// Dragon-emperor and thunder-god equipment and amplified slots: each step is paid first, then told.
import { Dragonking } from '../../src/net/modules/dragonking.ts';
import { Leishenequip } from '../../src/net/modules/leishenequip.ts';
import { Niepan } from '../../src/net/modules/niepan.ts';
import { pairs } from '../../src/utils/packed.ts';
import { thunderPiece } from '../../src/utils/thunderPiece.ts';
import { Bag, rowOf } from '../bag/Bag.ts';
import { spend } from '../bag/pay.ts';
import { bodyOf } from '../bag/pieces.ts';
import { BODIES, type Body, wornBy } from '../bag/worn.ts';
import { answers, entering } from '../game/answers.ts';
import type { Player } from '../game/Player.ts';
import { powerGiven } from '../roles/attributes.ts';
import { demand } from '../roles/conditions.ts';
import {
  type Dragon,
  dragonGives,
  dragonOf,
  empowermentGives,
  legendsOf,
  type Thunder,
  thunderGives,
  thunderOf,
} from '../roles/equipmentLines.ts';
import { tellAttributes } from '../roles/growth.ts';
import { sights } from '../roles/seen.ts';
import { sampleTables } from '../tables.ts';

const { longhuang, fuling, longhuangzengfu, longhuangjiefang, leishen, leishenzengfu, niepanZengfu } = sampleTables();

/** The role must meet the conditions of the next step and pay its price. */
function step(player: Player, next: { condition?: string | undefined; cost?: string | undefined } | undefined): void {
  const { condition, cost } = next ?? player.refuse('已满级');
  demand(player, condition);
  spend(player, cost);
}

const dragonPower = (player: Player, body: Body) =>
  powerGiven(player, body, dragonGives({ ...dragonOf(player)[body], elements: {}, amplified: 0, released: 0 }));
const empowerment = (player: Player, body: Body) => powerGiven(player, body, empowermentGives(dragonOf(player)[body]));
const amplified = (player: Player, body: Body) => {
  const own = dragonOf(player)[body];
  const fightPower = powerGiven(player, body, dragonGives({ ...own, elements: {}, released: 0 })) - dragonPower(player, body);
  return { roleType: body, level: own.amplified, fightPower };
};
const released = (player: Player, body: Body) => {
  const level = dragonOf(player)[body].released;
  return { roleType: body, level, fightPower: powerGiven(player, body, [longhuangjiefang[level]?.attribute]) };
};
const needed = (part: number, element: number, level: number) =>
  (fuling[part]?.[element]?.[level + 1] ?? fuling[part]?.[element]?.[level])?.maxValue ?? 0;

function tellDragon(player: Player): void {
  for (const body of BODIES) {
    const dragonKingIndexInfo = Object.entries(dragonOf(player)[body].parts).map(([index, level]) => ({ index: Number(index), level }));
    const dragonKingInfoList = [{ dragonKingIndexInfo, fightPower: dragonPower(player, body) }];
    player.send(Dragonking, 137001, { roleType: body, dragonKingInfoList });
    player.send(Dragonking, 137008, amplified(player, body));
    player.send(Dragonking, 137011, released(player, body));
  }
}
function tellElements(player: Player): void {
  for (const body of BODIES) {
    const fuLingIndexInfo = Object.entries(dragonOf(player)[body].elements).flatMap(([part, own]) =>
      Object.entries(own).map(([element, { level, value }]) => ({
        type: Number(part),
        xType: Number(element),
        level,
        value,
        maxValue: needed(Number(part), Number(element), level),
      })),
    );
    player.send(Dragonking, 137005, { roleType: body, fuLingInfoList: [{ fuLingIndexInfo, fightPower: empowerment(player, body) }] });
  }
}
const unlocked = ({ elements }: Dragon, part: number, element: number) =>
  pairs(fuling[part]?.[element]?.[1]?.condition).every(([other, level]) => (elements[part]?.[other]?.level ?? 0) >= level);
/** What one empowerment adds. */
const PRACTICE = 25;

export const dragonAnswers = answers(Dragonking, {
  raisePart(player, role, index) {
    const body = bodyOf(player, role);
    const { parts } = dragonOf(player)[body];
    const level = (parts[index] ?? 0) + 1;
    step(player, longhuang[index]?.[level]);
    parts[index] = level;
    player.send(Dragonking, 137003, { roleType: body, index, level, fightPower: dragonPower(player, body) });
    player.send(Dragonking, 137010, amplified(player, body));
    tellAttributes(player, body);
  },
  ask: tellDragon,
  empower(player, role, index, xType) {
    const body = bodyOf(player, role);
    const own = dragonOf(player)[body];
    const { level: had, value: practised } = own.elements[index]?.[xType] ?? { level: 0, value: 0 };
    if (!unlocked(own, index, xType)) player.refuse('该灵位尚未解锁');
    const next = fuling[index]?.[xType]?.[had + 1] ?? player.refuse('已满级');
    step(player, { cost: next.cost });
    const rises = practised + PRACTICE >= next.maxValue;
    const [level, value] = rises ? [had + 1, 0] : [had, practised + PRACTICE];
    own.elements[index] = { ...own.elements[index], [xType]: { level, value } };
    const maxValue = needed(index, xType, level);
    player.send(Dragonking, 137007, { roleType: body, index, xType, level, value, maxValue, fightPower: empowerment(player, body) });
    tellAttributes(player, body);
  },
  amplify(player, role) {
    const body = bodyOf(player, role);
    const own = dragonOf(player)[body];
    step(player, longhuangzengfu[own.amplified + 1]);
    own.amplified++;
    player.send(Dragonking, 137010, amplified(player, body));
    tellAttributes(player, body);
  },
  release(player, role) {
    const body = bodyOf(player, role);
    const own = dragonOf(player)[body];
    step(player, longhuangjiefang[own.released + 1]);
    own.released++;
    player.send(Dragonking, 137013, released(player, body));
    tellAttributes(player, body);
  },
  askElements: tellElements,
});

const thunderPower = (player: Player, body: Body, group: number, own: Thunder) =>
  powerGiven(player, body, thunderGives(group, { ...own, amplified: 0 }));
const thunderWhole = (player: Player, body: Body, group: number, { amplified: level }: Thunder) => ({
  group,
  level,
  fightPower: powerGiven(player, body, [leishenzengfu[group]?.[level]?.attribute]),
});
const groupOf = (player: Player, body: Body, group: number) => thunderOf(player)[body][group] ?? player.refuse('没有这组雷神装备');
const [BY_PIECE, BY_MATERIAL] = [1, 2];

export const thunderAnswers = answers(Leishenequip, {
  raisePart(player, role, index, group, mode, lid) {
    const body = bodyOf(player, role);
    const own = groupOf(player, body, group);
    const had = own.parts[index] ?? 0;
    const next = leishen[group]?.[index]?.[had + 1] ?? player.refuse('已满级');
    let level = had + 1;
    if (mode === BY_PIECE && !lid.isZero()) {
      const bag = new Bag(player);
      const item = bag.find(lid);
      const piece = thunderPiece(rowOf(item.itemId));
      if (piece?.group !== group || piece.type !== index || piece.level <= had) return player.refuse('该装备不能用于此部位');
      bag.remove(item, 1);
      bag.tell();
      level = piece.level;
    } else {
      if (mode !== (had ? BY_MATERIAL : BY_PIECE)) player.refuse('请先激活该部位');
      step(player, had ? next : { ...next, cost: next.costup ?? next.cost });
    }
    own.parts[index] = level;
    player.send(Leishenequip, 93003, { roleType: body, index, group, level, fightPower: thunderPower(player, body, group, own) });
    tellAttributes(player, body);
  },
  amplify(player, role, group) {
    const body = bodyOf(player, role);
    const own = groupOf(player, body, group);
    const next = leishenzengfu[group]?.[own.amplified + 1];
    step(player, next && { ...next, cost: body === 2 ? next.cost2 : next.cost });
    own.amplified++;
    player.send(Leishenequip, 93010, { roleType: body, ...thunderWhole(player, body, group, own) });
    tellAttributes(player, body);
  },
});

const gains = (player: Player, body: Body) =>
  Object.entries(legendsOf(player)[body]).map(([slot, level]) => ({ subType: Number(slot), level }));
sights.push((player, body) => ({ niePanZengFuBeans: gains(player, body) }));
export const legendAnswers = answers(Niepan, {
  raiseLegend(player, role, slot) {
    const body = bodyOf(player, role);
    const own = legendsOf(player)[body];
    const level = (own[slot] ?? 0) + 1;
    if (!wornBy(player, body)[slot]) player.refuse('当前部位未穿戴装备');
    const next = niepanZengfu[slot]?.[level];
    const asked =
      next && (body === 2 ? { condition: next.condition1, cost: next.heroCost } : { condition: next.condition, cost: next.cost });
    step(player, asked as { condition?: string; cost?: string } | undefined);
    own[slot] = level;
    player.send(Niepan, 95006, { roleType: body, NiePanZengFuBean: { subType: slot, level } });
    tellAttributes(player, body);
  },
});

export const linesEntering = entering('features', (player) => {
  tellDragon(player);
  tellElements(player);
  for (const body of BODIES) {
    const groups = Object.entries(thunderOf(player)[body]).map(([group, own]) => ({ group: Number(group), own }));
    for (const { group, own } of groups) {
      const leiShenIndexInfo = Object.entries(own.parts).map(([index, level]) => ({ index: Number(index), level }));
      const leiShenInfoList = [{ leiShenIndexInfo, fightPower: thunderPower(player, body, group, own) }];
      player.send(Leishenequip, 93001, { roleType: body, group, leiShenInfoList });
    }
    const leiShenZengFuInfo = groups.map(({ group, own }) => thunderWhole(player, body, group, own));
    player.send(Leishenequip, 93008, { roleType: body, leiShenZengFuInfo });
    player.send(Niepan, 95004, { roleType: body, NiePanZengFuList: gains(player, body) });
  }
});
