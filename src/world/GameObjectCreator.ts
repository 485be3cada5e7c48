// Turns what the server sends of players, heroes, monsters, NPCs and drops into the records that entities keep.
import { assign } from '../engine/assign.ts';
import { cm, gd } from '../globals.ts';
import type { Payload } from '../net/module.ts';
import type { MapModule } from '../net/modules/map.ts';
import { ItemCol, Slot } from '../tables/items.ts';
import type { NpcRow } from '../tables/tasks.ts';
import { LimitedPool } from '../utils/LimitedPool.ts';
import { Logic } from '../utils/Logic.ts';
import { dressUp } from './appearance.ts';
import { DropObject, type FighterObject, MonsterObject, NpcObject, PlayerObject } from './GameObject.ts';
import { type EntityId, EntityType } from './types.ts';

type View = Payload<typeof MapModule, 67002>;
type One<K extends keyof View> = View[K] extends readonly (infer E)[] ? NonNullable<E> : never;
type RoleBean = One<'addPlayers'>;
type HeroBean = One<'addheros'>;
type MonsterBean = One<'addMonsters'>;
type Worn = HeroBean['equips'];

const [OWN, OTHERS_HERO] = [1, 3];
/** Maps where nobody shows a title. */
const UNTITLED = [36, 18];
/** Kinds of the wardrobe, and slots of equipment, by the field that they fill. */
const WARDROBE: Record<number, keyof FighterObject> = {
  0: 'fashionClothId',
  1: 'fashionWeaponId',
  2: 'fashionFootId',
  3: 'titleId',
  4: 'fashionHuiJiId',
  5: 'fashionWingId',
  9: 'fashionZuoQiId',
  101: 'titleId1',
  102: 'titleId2',
};
const SLOTS: Record<number, keyof FighterObject> = {
  1: 'weaponItemId',
  5: 'clothItemId',
  401: 'hatItemid',
  402: 'fuweaponItemId',
  [Slot.mount]: 'zqClothId',
};

const isOwn = (id: EntityId): boolean => id.equals(gd.player.uid);
const identify = (record: { id: EntityId; uid: string }, id: EntityId): void => {
  record.id = id;
  record.uid = id.toString();
};

export const GameObjectCreator = {
  /** Players and heroes. */
  playerPool: new LimitedPool(PlayerObject, 200),
  monsterPool: new LimitedPool(MonsterObject, 200),

  createRoleByBean(bean: RoleBean): PlayerObject {
    const record = fill(bean, EntityType.PLAYER);
    const { camp, asuramId, zhenfaId, assistState, assistTargetId } = bean;
    assign(record, { camp, asuramId, zhenfaId: zhenfaId || record.zhenfaId, assistState, assistTargetId, userId: bean.lid });
    assign(record, { blueBean: bean.bean, yellowBean: bean.extraBean, ferro: bean.ferro });
    record.group = isOwn(bean.lid) ? OWN : 0;
    return record;
  },
  createHero(bean: HeroBean): PlayerObject {
    const record = fill(bean, EntityType.HERO);
    record.group = isOwn(bean.masterId) ? OWN : OTHERS_HERO;
    return record;
  },
  /** What is worn now; a slot that the list leaves out is empty. */
  wear(record: FighterObject, worn: Worn): void {
    for (const field of Object.values(SLOTS)) Object.assign(record, { [field]: 0 });
    record.yihuoRank = 0;
    record.rides = worn.some((piece) => piece?.equipIndex === Slot.mount);
    for (const piece of worn) {
      if (!piece) continue;
      const { equipIndex: slot, itemId } = piece;
      const field = SLOTS[slot];
      if (field) Object.assign(record, { [field]: itemId });
      else if (slot === Slot.fire) record.yihuoRank = cm.item[itemId]?.[ItemCol.rank] ?? 0;
      else if (slot === Slot.formation) record.zhenfaId = itemId;
    }
    dressUp(record);
  },

  createMonster: (bean: MonsterBean): MonsterObject => beast(bean, EntityType.MONSTER),
  createHuanShouByBean: (bean: MonsterBean): MonsterObject => beast(bean, EntityType.MINION),
  createPetByBean: (bean: MonsterBean): MonsterObject => beast(bean, EntityType.PET),

  createNpcByBean(bean: One<'addNpcs'>): NpcObject {
    const row = cm.npc[bean.nid];
    const record = person(row);
    identify(record, bean.lid);
    return assign(record, { dir: bean.dir, mapnpcid: bean.mapNpcId, npcName: bean.npcName, gridX: bean.x, gridY: bean.y });
  },
  createDrop(bean: One<'addItems'>): DropObject {
    const record = new DropObject();
    identify(record, bean.lid);
    const row = cm.item[bean.itemId];
    const { ownerId, dropTime, protectedTime, extraType, extraValue } = bean;
    assign(record, { ownerId, dropTime, protectedTime, extraType, extraValue, type: EntityType.DROP, gridX: bean.x, gridY: bean.y });
    // Nobody drops from the map's corner: without a place to come from it just falls.
    if (bean.fromX || bean.fromY) assign(record, { fromX: bean.fromX, fromY: bean.fromY });
    if (row) record.dropdata = row;
    record.name = row?.[ItemCol.name] ?? '';
    return record;
  },
};

function fill(bean: HeroBean, type: EntityType): PlayerObject {
  const record = GameObjectCreator.playerPool.pop();
  identify(record, bean.lid);
  const hp = bean.hp.toNumber();
  const { name, level, dir, career, x, y, mp, inner, unionName, unionId, hudun, hudunMax, masterId, punishmentNum } = bean;
  assign(record, { type, name, level, dir, career, unionName, unionId, hudun, hudunMax, masterId, punishmentNum });
  assign(record, { truehp: hp, delayhp: hp, maxHp: bean.maxHp.toNumber(), isDead: hp <= 0 });
  assign(record, { trueMp: mp, delayMp: mp, maxMp: bean.maxMp, trueInner: inner, delayInner: inner, maxInner: bean.innerMax });
  assign(record, { bornX: x, bornY: y, gridX: x, gridY: y, sex: bean.sex || 1, league: bean.group, criminal: bean.gray });
  assign(record, {
    jianzhenInfo: bean.sevenStarBeans,
    lightRingId: bean.wing,
    wingCfgId: bean.wing,
    junXCfg: cm.junxian[bean.junxian],
  });

  const titled = !UNTITLED.includes(gd.map.config?.cls ?? 0);
  for (const piece of bean.fashions) {
    const field = WARDROBE[piece?.fashionType ?? -1];
    if (piece && field && (titled || !field.startsWith('title'))) Object.assign(record, { [field]: piece.fashionId });
  }
  for (const buff of bean.buffs) {
    if (!buff) continue;
    record.arpgBuffList ??= {};
    const { bid, cfgId: buffId, endTime, param } = buff;
    record.arpgBuffList[bid] = { id: bid, buffId, endTime, param, entityId: record.uid, effects: [] };
  }
  GameObjectCreator.wear(record, bean.equips);
  return record;
}

function beast(bean: MonsterBean, type: EntityType): MonsterObject {
  const record = GameObjectCreator.monsterPool.pop();
  identify(record, bean.lid);
  const hp = bean.hp.toNumber();
  const config = cm.getMonsterConfig(bean.monsterId);
  const { x, y, dir, masterId, canSearchCorpse, nextRecoverHpTime } = bean;
  assign(record, {
    type,
    name: config?.name ?? '',
    config: config && gd.arpgInst.changeMonsterInfo(config),
    dir,
    masterId,
    canSearchCorpse,
    nextRecoverHpTime,
  });
  assign(record, { truehp: hp, delayhp: hp, maxHp: bean.maxHp.toNumber(), isDead: hp <= 0 });
  assign(record, { bornX: x, bornY: y, gridX: x, gridY: y, group: isOwn(masterId) ? OWN : 0 });
  return record;
}

function person(row: NpcRow | undefined): NpcObject {
  const record = new NpcObject();
  record.type = EntityType.NPC;
  if (!row) return record;
  const model = (Logic.isMiniGame() && row.model2) || row.model;
  return assign(record, { config: row, model, npcid: row.id, name: row.name });
}
