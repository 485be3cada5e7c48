// Wearing, raising and losing what the wardrobe holds; title slots, emblems and divine outfits.
import { Gmsz } from '../../src/net/modules/gmsz.ts';
import { Title } from '../../src/net/modules/title.ts';
import { ItemCol } from '../../src/tables/items.ts';
import { effects, UseType } from '../bag/effects.ts';
import { payStep } from '../bag/pay.ts';
import { bodyOf } from '../bag/pieces.ts';
import { BODIES, type Body } from '../bag/worn.ts';
import { answers, entering } from '../game/answers.ts';
import type { Player } from '../game/Player.ts';
import { whileHere } from '../game/presence.ts';
import { demand } from '../roles/conditions.ts';
import { tellFame } from '../roles/fame.ts';
import { tellAttributes } from '../roles/growth.ts';
import { Kind, showKind, wardrobes } from '../roles/wardrobe.ts';
import { did } from '../story/deeds.ts';
import { sampleTables } from '../tables.ts';

const { title: titles, chenghaoStrengthen, titleStreng, gmsz } = sampleTables();

function tellSlots(player: Player, body: Body): void {
  const { slots, owned } = wardrobes(player)[body];
  const beans = slots.flatMap((titleId, i) => {
    const { level = 0, timeout = 0 } = owned[titleId] ?? {};
    return titleId ? [{ index: i + 1, titleId, level, timeout }] : [];
  });
  player.send(Title, 33016, { objType: body, beans });
}
const bean = (player: Player, body: Body, titleId: number) => ({
  titleId,
  level: 0,
  timeout: 0,
  ...wardrobes(player)[body].owned[titleId],
  objType: body,
});
const slotCount = (player: Player, body: Body): number => {
  const { slotLevel, special } = wardrobes(player)[body];
  return 1 + Number(!chenghaoStrengthen[slotLevel + 1]) + Number(special > 0);
};
/** Lent pieces go when their time is over, also while the role plays. */
function expire(player: Player): boolean {
  const lent = BODIES.flatMap((body) =>
    Object.entries(wardrobes(player)[body].owned).flatMap(([id, { timeout }]) => (timeout ? [{ body, id: Number(id), timeout }] : [])),
  );
  const over = lent.filter(({ timeout }) => timeout * 1000 <= player.game.now);
  for (const { body, id } of over) lose(player, body, id);
  return over.length < lent.length;
}
function lose(player: Player, body: Body, titleId: number): void {
  const own = wardrobes(player)[body];
  delete own.owned[titleId];
  player.send(Title, 33004, { titleId, objType: body });
  takeOff(player, body, titleId);
  tellAttributes(player, body);
  player.notice(`${titles[titleId]?.name}已到期`);
}
function takeOff(player: Player, body: Body, titleId: number): boolean {
  const own = wardrobes(player)[body];
  const kind = titles[titleId]?.type ?? -1;
  const slot = own.slots.indexOf(titleId);
  if (kind === Kind.title ? slot < 0 : own.worn[kind] !== titleId) return false;
  if (kind === Kind.title) {
    own.slots[slot] = 0;
    tellSlots(player, body);
  } else own.worn[kind] = 0;
  showKind(player, body, kind);
  return true;
}
/** `slot` from 1; whatever stood there gives way. */
function putTitle(player: Player, body: Body, slot: number, titleId: number): void {
  const { owned, slots } = wardrobes(player)[body];
  if (!owned[titleId] || titles[titleId]?.type !== Kind.title) player.refuse('尚未拥有该称号');
  if (slot < 1 || slot > slotCount(player, body)) player.refuse('称号槽尚未开启');
  if (slots.includes(titleId)) player.refuse('该称号已佩戴');
  slots[slot - 1] = titleId;
  player.send(Title, 33007, bean(player, body, titleId));
  tellSlots(player, body);
  showKind(player, body, Kind.title);
}
const freeSlot = (player: Player, body: Body): number => {
  const free = wardrobes(player)[body].slots.slice(0, slotCount(player, body)).indexOf(0);
  return free + 1;
};
/** What is gained is put on at once. */
function gainTitle(player: Player, body: Body, titleId: number): void {
  const own = wardrobes(player)[body];
  const kind = titles[titleId]?.type ?? player.refuse('没有这件装扮');
  if (own.owned[titleId]) player.refuse('已拥有该装扮');
  own.owned[titleId] = { level: 1, timeout: 0 };
  if (kind === Kind.title) own.slots[(freeSlot(player, body) || 1) - 1] = titleId;
  else own.worn[kind] = titleId;
  player.send(Title, 33003, bean(player, body, titleId));
  if (kind === Kind.title) tellSlots(player, body);
  showKind(player, body, kind);
  tellAttributes(player, body);
  did(player, 'dress');
}
/** As a prize: who has it already keeps what was done to it. */
export function winTitle(player: Player, titleId: number): void {
  if (!wardrobes(player)[1].owned[titleId]) gainTitle(player, 1, titleId);
}
/** Its first star. */
function gainEmblem(player: Player, body: Body, titleId: number): void {
  const own = wardrobes(player)[body];
  if (own.emblems[titleId]) player.refuse('已拥有该徽记');
  own.emblems[titleId] = 1;
  own.worn[Kind.emblem] = titleId;
  tellEmblems(player);
  player.send(Title, 33007, bean(player, body, titleId));
  showKind(player, body, Kind.emblem);
  tellAttributes(player, body);
}
effects.set(UseType.wardrobe, (player, row, _count, _bag, role = 1) => {
  const titleId = Number.parseInt(row[ItemCol.useParam] ?? '', 10);
  const gain = titles[titleId]?.type === Kind.emblem ? gainEmblem : gainTitle;
  gain(player, bodyOf(player, role), titleId);
});
effects.set(UseType.titleSlot, (player, _row, count, _bag, role = 1) => {
  const body = bodyOf(player, role);
  const own = wardrobes(player)[body];
  if (own.special || count > 1) player.refuse('特殊称号槽已开启');
  own.special = 1;
  player.send(Title, 33017, { count: 1, objType: body });
  tellAttributes(player, body);
});
effects.set(UseType.titlePlate, (player, _row, count, _bag, role = 1) => {
  const body = bodyOf(player, role);
  const own = wardrobes(player)[body];
  if (own.slotLevel || count > 1) player.refuse('称号强化已开启');
  own.slotLevel = 1;
  player.send(Title, 33014, { objType: body, level: 1 });
});

/** What a step asks of the player or of the hero. */
const demandStep = (player: Player, body: Body, row: { condition?: string; condition1?: string } | undefined) =>
  demand(player, body === 1 ? row?.condition : row?.condition1);
const emblemList = (player: Player, body: Body) =>
  Object.entries(wardrobes(player)[body].emblems).map(([id, level]) => ({ titleId: Number(id), level }));
const tellEmblems = (player: Player) =>
  player.send(Title, 33022, { titleStrengthList: emblemList(player, 1), HeroTitleStrengthList: emblemList(player, 2) });

/** Pieces that a role may take for its own by wearing them. */
export const earned: ((player: Player, body: Body, titleId: number) => boolean)[] = [];

export const titleAnswers = answers(Title, {
  askFame: tellFame,
  wear(player, titleId, role) {
    const body = bodyOf(player, role);
    const own = wardrobes(player)[body];
    const kind = titles[titleId]?.type ?? -1;
    if (!own.owned[titleId] && earned.some((isEarned) => isEarned(player, body, titleId))) {
      gainTitle(player, body, titleId);
      return;
    }
    if (kind === Kind.emblem) {
      const level = own.emblems[titleId] ?? 0;
      demandStep(player, body, titleStreng[1]?.[titleId]?.[level + 1]);
    } else if (!own.owned[titleId] || kind === Kind.title) player.refuse('尚未拥有该装扮');
    own.worn[kind] = titleId;
    player.send(Title, 33007, bean(player, body, titleId));
    showKind(player, body, kind);
  },
  takeOff(player, titleId, role) {
    const body = bodyOf(player, role);
    if (!takeOff(player, body, titleId)) player.refuse('没有穿戴该装扮');
    player.send(Title, 33009, { titleId, objType: body });
  },
  raise(player, titleId, role) {
    const body = bodyOf(player, role);
    const piece = wardrobes(player)[body].owned[titleId] ?? player.refuse('尚未拥有该装扮');
    const { needItem, upgrade = 0 } = titles[titleId] ?? {};
    payStep(player, needItem && piece.level < upgrade ? `${needItem}#1` : undefined, '已达最大等级');
    piece.level = Math.max(1, piece.level) + 1;
    player.send(Title, 33012, { titleId, level: piece.level, objType: body });
    tellAttributes(player, body);
  },
  strengthenSlot(player, role) {
    const body = bodyOf(player, role);
    const own = wardrobes(player)[body];
    if (!own.slotLevel) player.refuse('尚未开启称号强化');
    payStep(player, chenghaoStrengthen[own.slotLevel + 1]?.cost, '已达最大等级');
    own.slotLevel++;
    player.send(Title, 33014, { objType: body, level: own.slotLevel });
  },
  moveTitle(player, from, to, role) {
    const body = bodyOf(player, role);
    const { slots } = wardrobes(player)[body];
    const count = slotCount(player, body);
    const moved = slots[from - 1] ?? 0;
    if (!moved || to < 1 || to > count || from === to) player.refuse('无法替换称号');
    slots[from - 1] = slots[to - 1] ?? 0;
    slots[to - 1] = moved;
    tellSlots(player, body);
    showKind(player, body, Kind.title);
  },
  putOn(player, titleId, role) {
    const body = bodyOf(player, role);
    putTitle(player, body, freeSlot(player, body) || player.refuse('称号槽已满'), titleId);
  },
  putIntoSlot(player, slot, titleId, role) {
    putTitle(player, bodyOf(player, role), slot, titleId);
  },
  raiseEmblem(player, titleId, role) {
    const body = bodyOf(player, role);
    const { emblems } = wardrobes(player)[body];
    const level = (emblems[titleId] ?? 0) + 1;
    const next = titleStreng[1]?.[titleId]?.[level] ?? player.refuse('已达最大等级');
    demandStep(player, body, next);
    payStep(player, next.cost, '已达最大等级');
    emblems[titleId] = level;
    // The page draws itself when it hears of the level.
    tellAttributes(player, body);
    tellEmblems(player);
  },
});
export const outfitAnswers = answers(Gmsz, {
  raise(player, type, role) {
    const body = bodyOf(player, role);
    const { outfits } = wardrobes(player)[body];
    const level = (outfits[type] ?? 0) + 1;
    const next = gmsz[type]?.[level] ?? player.refuse('已达最大等级');
    demandStep(player, body, next);
    payStep(player, next.cost, '已达最大等级');
    outfits[type] = level;
    tellAttributes(player, body);
    player.send(Gmsz, 184003, { type, level, objType: body });
  },
});
export const wardrobeEntering = entering('features', (player) => {
  if (expire(player)) whileHere(player, 1000, expire);
  const group = (body: Body) => [
    { titleList: Object.keys(wardrobes(player)[body].owned).map((id) => ({ index: 0, ...bean(player, body, Number(id)) })) },
  ];
  player.send(Title, 33005, { titleList: group(1), HeroTitleList: group(2) });
  for (const body of BODIES) {
    const { worn, slotLevel, special, slots } = wardrobes(player)[body];
    for (const titleId of [...Object.values(worn), slots.find((one) => one)])
      if (titleId) player.send(Title, 33007, bean(player, body, titleId));
    tellSlots(player, body);
    player.send(Title, 33014, { objType: body, level: slotLevel });
    player.send(Title, 33017, { objType: body, count: special });
  }
  tellEmblems(player);
  const levels = (body: Body) => Object.entries(wardrobes(player)[body].outfits).map(([type, level]) => ({ type: Number(type), level }));
  player.send(Gmsz, 184001, { valueList: levels(1), heroValueList: levels(2) });
});
