// A crowd of real figures: clothes, weapons, wings, names and bars, all on their way.
import { SettingId } from '../src/data/settings.ts';
import type { Game } from '../src/game.ts';
import { Long } from '../src/net/Long.ts';
import { STEP } from '../src/world/Direction.ts';
import type { Entity } from '../src/world/Entity.ts';
import { EntityFreeFsm, EntityMoveFsm } from '../src/world/EntityFSM.ts';
import { PlayerObject } from '../src/world/GameObject.ts';
import { type EntityAI, EntityType } from '../src/world/types.ts';

const [COLUMNS, ROWS] = [22, 18];
const SETTINGS = [SettingId.names, SettingId.lifeBars, SettingId.realLooks, SettingId.realHats];
const SURNAMES = [...'云风雪月江山林叶沈陆顾白青墨秋寒'];
const GIVEN = [...'中天小千无长若清归晚知行远舟鹤星'];

/** Goes wherever there is room, cell by cell. */
const wander = {
  moveComplete(entity: Entity) {
    const { gridX, gridY } = entity.gameObject;
    const from = (gridX * 7 + gridY * 3 + entity.dir) & 7;
    for (let i = 0; i < 8; i++) {
      const [dx, dy] = STEP[(from + i) & 7] as [number, number];
      const [x, y] = [gridX + dx, gridY + dy];
      if (x < 0 || y < 0 || x > COLUMNS || y > ROWS) continue;
      entity.prepareToMove(x, y, 3.4);
      entity.setPosition(x, y);
      entity.changeFSMState(EntityMoveFsm.Instance);
      return;
    }
  },
  check: () => 0,
} as unknown as EntityAI;

export function prepare({ gd }: Game): void {
  for (const id of SETTINGS) gd.player.settingDic[id] = { state: 1, state1: 0, value: 0, value2: 0 };
}
export function enter({ emIns }: Game, i: number): Entity {
  const [career, tier, sex] = [1 + (i % 3), 1 + ((i >> 2) % 4), 1 + ((i >> 1) % 2)];
  const [x, y] = [(i * 7) % COLUMNS, (i * 5) % ROWS];
  const record = Object.assign(new PlayerObject(), {
    id: Long.from(1000 + i),
    uid: String(1000 + i),
    name: `${SURNAMES[i % 16]}${GIVEN[(i >> 4) % 16]}${GIVEN[(i * 5) % 16]}`,
    career,
    sex,
    truehp: 20 + (i % 80),
    delayhp: 20 + (i % 80),
    maxHp: 100,
    clothModel: 9000 + career * 100 + tier * 10 + sex,
    weaponModel: 8000 + career * 100 + tier * 10,
    wingModel: i % 3 ? 0 : 50001 + (i % 4),
    gridX: x,
    gridY: y,
  });
  const player = emIns.createEntity(EntityType.PLAYER, record.id, record) as Entity;
  Object.assign(player, { x: (x + 0.5) * 48, y: (y + 0.5) * 32, _entityAI: wander });
  player.setPosition(x, y);
  player.changeFSMState(EntityFreeFsm.Instance);
  wander.moveComplete(player, true);
  return player;
}
