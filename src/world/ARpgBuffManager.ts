// Buffs on entities: what they are, what they show, and what ends with them.
import { cm, gd, sceneEffectManager } from '../globals.ts';
import type { AnimalEntity } from './AnimalEntity.ts';

export type ARpgBuffVO = {
  /** The row of `cm.buff`, and the buff itself. */
  buffId: number;
  id: number;
  endTime?: number;
  /** Id text of whoever has it. */
  entityId?: string;
  param?: number;
  cdTime?: number;
  /** Effects of the scene that it has started. */
  effects?: number[];
};
export type SKillBuffAdd = {
  buffType: number;
  targetId: { toString(): string };
  time: number;
  lid: number;
  buffid: number;
  param: number;
};

/** Kinds of buffs that do something to whoever has them. */
const Kind = { transformed: 1019, paralysed: 1011, held: 1012 } as const;
const WHOLE = 100;

export class ARpgBuffManager {
  private readonly _buffs = new Map<string, ARpgBuffVO>();

  addBuff(entity: AnimalEntity, { lid: id, buffid: buffId, time: endTime, param }: SKillBuffAdd): void {
    const record = entity.fighterObject;
    if (record.arpgBuffList?.[id]) this.end(entity, record.arpgBuffList[id]);
    const buff: ARpgBuffVO = { id, buffId, endTime, param, entityId: entity.uid, effects: [] };
    record.arpgBuffList ??= {};
    record.arpgBuffList[id] = buff;
    this._buffs.set(`${entity.uid} ${id}`, buff);
    this.begin(entity, buff);
    this.check(entity);
    gd.arpgInst.sendNotif('buffCame', { entity, id });
  }
  /** Those that came with their entity. */
  beginAll(entity: AnimalEntity): void {
    const buffs = Object.values(entity.fighterObject.arpgBuffList ?? {});
    for (const buff of buffs) this.begin(entity, buff);
    if (buffs.length) this.check(entity);
  }
  /** What a buff shows. */
  private begin(entity: AnimalEntity, buff: ARpgBuffVO): void {
    const row = cm.buff[buff.buffId];
    if (!row) return;
    if (row.buffeffect === Kind.transformed) entity.bianshen(buff.param ?? 0);
    const effect = row.effect && sceneEffectManager.addEntityEffect(entity, row.effect, 0, 0, -1, 0, 0, WHOLE);
    if (effect) buff.effects = [effect.id];
  }
  removeBuff(entity: AnimalEntity, id: number): void {
    const { arpgBuffList } = entity.fighterObject;
    const buff = arpgBuffList?.[id];
    if (buff && arpgBuffList) {
      const row = cm.buff[buff.buffId];
      if (!row) console.warn(`buff表不存在id为 ${buff.buffId} buff`);
      if (row?.buffeffect === Kind.transformed) entity.bianshen(0);
      this.end(entity, buff);
      delete arpgBuffList[id];
      this.check(entity);
    }
    this._buffs.delete(`${entity.uid} ${id}`);
    gd.arpgInst.sendNotif('buffWent', { entity, id });
  }
  private end(entity: AnimalEntity, buff: ARpgBuffVO): void {
    for (const id of buff.effects ?? []) {
      const effect = sceneEffectManager.getEffect(id);
      if (!effect) continue;
      entity.removeEffect(effect);
      effect.die();
    }
    buff.effects = [];
  }
  /** What all its buffs together do to it. */
  check(entity: AnimalEntity): void {
    const kinds = Object.values(entity.fighterObject.arpgBuffList ?? {}).map(({ buffId }) => cm.buff[buffId]?.buffeffect);
    entity.mabi = kinds.includes(Kind.paralysed);
    entity.dingshen = kinds.includes(Kind.held);
  }
  clear(): void {
    this._buffs.clear();
  }
}
