// Special equipment that the client hears of by messages of its own, family by family. What no family names goes with the main pieces.
import { Awake } from '../../src/net/modules/awake.ts';
import { Cardstar } from '../../src/net/modules/cardstar.ts';
import { Dragonpattern } from '../../src/net/modules/dragonpattern.ts';
import { Equip } from '../../src/net/modules/equip.ts';
import { Fuxi } from '../../src/net/modules/fuxi.ts';
import { Gossip } from '../../src/net/modules/gossip.ts';
import { Killgod } from '../../src/net/modules/killgod.ts';
import { Lianhun } from '../../src/net/modules/lianhun.ts';
import { Robtreasure } from '../../src/net/modules/robtreasure.ts';
import { Shenxiao } from '../../src/net/modules/shenxiao.ts';
import { ItemCol } from '../../src/tables/items.ts';
import type { Player } from '../game/Player.ts';
import { awakening } from '../roles/awakening.ts';
import { type Item, rowOf } from './Bag.ts';

/** 1 the role, 2 the hero. */
export const BODIES = [1, 2] as const;
export type Body = (typeof BODIES)[number];
export type Piece = Item & { index: number };
type Family = {
  from: number;
  to: number;
  /** `worn` gives the family's pieces of either body. */
  all(player: Player, body: Body, worn: (body: Body) => Piece[]): void;
  change(player: Player, body: Body, slot: number, worn: (body: Body) => Piece[]): void;
};

/** The equipment module spells it so. */
export const misspelt = ({ extraValue, ...piece }: Piece) => ({ ...piece, extraVlaue: extraValue });
const changeOf = (slot: number, pieces: Piece[]) => ({ equipIndex: slot, changeEquip: pieces.find(({ index }) => index === slot) });
const strength = (pieces: Piece[]) => pieces.reduce((sum, { itemId }) => sum + (rowOf(itemId)[ItemCol.power] ?? 0), 0);

const withPower = (from: number, to: number, all: 13020 | 13038 | 13041, change: 13021 | 13037 | 13040): Family => ({
  from,
  to,
  all: (player, type, worn) => player.send(Equip, all, { type, fightPower: strength(worn(type)), equipList: worn(type).map(misspelt) }),
  change(player, type, slot, worn) {
    const { equipIndex, changeEquip } = changeOf(slot, worn(type));
    const equipChange = [{ equipIndex, changeEquip: changeEquip && misspelt(changeEquip) }];
    player.send(Equip, change, { type, fightPower: strength(worn(type)), equipChange });
  },
});

/** Families that only the player wears, without a word of their strength. */
const ownFamily = (
  from: number,
  to: number,
  all: (player: Player, worn: Piece[]) => void,
  change: (player: Player, slot: number, worn: Piece[]) => void,
): Family => ({
  from,
  to,
  all: (player, body, worn) => void (body === 1 && all(player, worn(1))),
  change: (player, body, slot, worn) => void (body === 1 && change(player, slot, worn(1))),
});
const spelt = (slot: number, pieces: Piece[]) => {
  const { equipIndex, changeEquip } = changeOf(slot, pieces);
  return { equipIndex, changeEquip: changeEquip && misspelt(changeEquip) };
};
const treasure = ({ lid, ...piece }: Piece) => ({ ...piece, uniqueId: lid });

export const FAMILIES: readonly Family[] = [
  ownFamily(
    145,
    152,
    (player, worn) => player.send(Gossip, 231001, { equipList: worn.map(misspelt) }),
    (player, slot, worn) => player.send(Gossip, 231002, { equipChange: [spelt(slot, worn)] }),
  ),
  ownFamily(
    11,
    20,
    (player, worn) => player.send(Lianhun, 232001, [{ fightPower: strength(worn), equips: worn.map(misspelt) }]),
    (player, slot, worn) => player.send(Lianhun, 232002, { type: 1, fightPower: strength(worn), equipChange: spelt(slot, worn) }),
  ),
  ownFamily(
    21,
    24,
    (player, worn) => player.send(Fuxi, 233001, { fightPower: strength(worn), equipList: worn.map(misspelt) }),
    (player, slot, worn) => player.send(Fuxi, 233002, { fightPower: strength(worn), equipChange: [spelt(slot, worn)] }),
  ),
  ownFamily(
    25,
    28,
    (player, worn) => player.send(Fuxi, 233003, { equipList: worn.map(misspelt) }),
    (player, slot, worn) => player.send(Fuxi, 233004, { equipChange: [spelt(slot, worn)] }),
  ),
  {
    from: 31,
    to: 40,
    all: (player, _body, worn) =>
      player.send(Robtreasure, 50019, { lingBaoList: worn(1).map(treasure), heroLingBaoList: worn(2).map(treasure) }),
    change(player, objType, slot, worn) {
      const { changeEquip } = changeOf(slot, worn(objType));
      player.send(Robtreasure, 50017, { objType, lingBaoBean: changeEquip ? treasure(changeEquip) : { index: slot } });
    },
  },
  {
    from: 171,
    to: 210,
    all: (player, roleType, worn) =>
      player.send(Equip, 13024, { roleType, fightPower: strength(worn(roleType)), equipList: worn(roleType).map(misspelt) }),
    change(player, roleType, slot, worn) {
      const { equipIndex, changeEquip } = changeOf(slot, worn(roleType));
      const equipChange = [{ equipIndex, changeEquip: changeEquip && misspelt(changeEquip) }];
      player.send(Equip, 13023, { roleType, type: Math.ceil((slot - 170) / 10), equipChange });
    },
  },
  withPower(141, 144, 13020, 13021),
  withPower(159, 170, 13038, 13037),
  withPower(441, 448, 13041, 13040),
  {
    from: 49,
    to: 54,
    all: (player, objType, worn) => player.send(Shenxiao, 47008, [{ objType, equips: worn(objType) }]),
    change: (player, objType, slot, worn) => player.send(Shenxiao, 47009, { objType, equipChange: [changeOf(slot, worn(objType))] }),
  },
  {
    from: 301,
    to: 306,
    all: (player, objType, worn) => player.send(Dragonpattern, 138011, [{ objType, equips: worn(objType) }]),
    change: (player, objType, slot, worn) => player.send(Dragonpattern, 138010, { objType, equipChange: [changeOf(slot, worn(objType))] }),
  },
  {
    from: 408,
    to: 413,
    all: (player, _body, worn) => player.send(Killgod, 187002, { killGodList: worn(1), heroKillGodList: worn(2) }),
    change: (player, objType, slot, worn) => player.send(Killgod, 187001, { objType, killGodBean: changeOf(slot, worn(objType)) }),
  },
  {
    from: 101,
    to: 109,
    all: (player, roleType, worn) =>
      player.send(Awake, 210001, {
        roleType,
        slotBeanList: Object.entries(awakening(player)[roleType]).map(([slot, level]) => ({ index: Number(slot), level })),
        equipBeanList: worn(roleType).map(({ index, itemId, lid }) => ({ index, itemId, uniqueId: lid })),
      }),
    change(player, roleType, slot, worn) {
      const { changeEquip } = changeOf(slot, worn(roleType));
      player.send(Awake, 210002, { roleType, index: slot, itemId: changeEquip?.itemId, uniqueId: changeEquip?.lid });
    },
  },
  {
    from: 501,
    to: 510,
    // Only the player has them.
    all: (player, body, worn) => void (body === 1 && player.send(Cardstar, 202004, { roleId: player.role.id, equipList: worn(1) })),
    change: (player, body, slot, worn) =>
      void (body === 1 && player.send(Cardstar, 202005, { roleId: player.role.id, ...changeOf(slot, worn(1)) })),
  },
];
export const familyOf = (slot: number): Family | undefined => FAMILIES.find(({ from, to }) => slot >= from && slot <= to);
