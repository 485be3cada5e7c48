// The window of bosses: where they are, the ways to them, and what is pinned on top.
import { Duplicate } from '../../src/net/modules/duplicate.ts';
import { MapModule } from '../../src/net/modules/map.ts';
import { Play } from '../../src/net/modules/play.ts';
import { Xuanshang } from '../../src/net/modules/xuanshang.ts';
import type { ChallengeRow } from '../../src/tables/maps.ts';
import { splitNum } from '../../src/utils/packed.ts';
import { completeAtOnce, tellCount, tellLeft } from '../bosses/alone.ts';
import { drawReward, tellBounties } from '../bosses/bounties.ts';
import { buyEntry, remind, tellPlays } from '../bosses/halls.ts';
import { backAt, leadersOn, tellDrops } from '../bosses/leaders.ts';
import { answers, entering, part } from '../game/answers.ts';
import { today } from '../game/days.ts';
import type { Player } from '../game/Player.ts';
import { fight } from '../ladder/ladder.ts';
import { hunts } from '../roles/tasks.ts';
import { sampleTables } from '../tables.ts';
import { spin, tellDice, tellWheel, throwDie } from '../towers/diceTower.ts';
import { tellPrizes } from '../towers/towers.ts';
import { beastOf } from '../world/beasts.ts';
import { enter } from '../world/doors.ts';
import { letOut } from '../world/entering.ts';

const { bossTiaoZhan, mapPlay } = sampleTables();
const kinds = (Object.values(bossTiaoZhan) as ChallengeRow[]).filter(({ type, mapid }) => type && mapid);
const HALLS = 35;

/** The leaders of a kind on each of its maps. */
function byMap(player: Player, { showid, mapid }: ChallengeRow) {
  const ids = splitNum(showid, '#');
  return [...new Set(splitNum(mapid, '#'))].map((mapId) => ({
    mapId,
    leaders: leadersOn(player.game, mapId).filter(({ beast }) => ids.includes(beast.look.id)),
  }));
}
function tellKind(player: Player, type: number): void {
  const row = kinds.find((one) => one.type === type);
  const maps = row ? byMap(player, row) : [];
  player.send(
    Xuanshang,
    108005,
    maps.map(({ mapId, leaders }) => ({
      mapId,
      bossInfo: leaders.map((leader) => ({ monsterId: leader.beast.look.id, reliveTime: backAt(leader) })),
    })),
  );
  player.send(Xuanshang, 108004, {
    type,
    countList: maps.map(({ mapId, leaders }) => ({
      mapId,
      count: leaders.length,
      isAlive: leaders.filter((leader) => !backAt(leader)).length,
    })),
  });
}
/** Trade roads list how many of their leaders a role has felled today, the greatest first. */
const ROADS = [401, 407];
const felled = today('roadLeaders', (): Record<number, number> => ({}));
function tellFelled(player: Player, type: number): void {
  const { showid = '', mapid = '' } = bossTiaoZhan[type] ?? {};
  const leaders = splitNum(showid, '#').toSorted((a, b) => (beastOf(b)?.level ?? 0) - (beastOf(a)?.level ?? 0));
  const [mapId = 0] = splitNum(mapid, '#');
  player.send(Xuanshang, 108012, {
    type,
    countList: leaders.map((monsterId) => ({ mapId, monsterId, count: felled(player)[monsterId] ?? 0 })),
  });
}
hunts.push((player, monsterId) => {
  const roads = ROADS.filter((type) => splitNum(bossTiaoZhan[type]?.showid, '#').includes(monsterId));
  if (!roads.length) return;
  felled(player)[monsterId] = (felled(player)[monsterId] ?? 0) + 1;
  for (const type of roads) tellFelled(player, type);
});
function tellTotals(player: Player): void {
  player.send(
    Xuanshang,
    108007,
    kinds.map((row) => {
      const leaders = byMap(player, row).flatMap((map) => map.leaders);
      return { type: row.type ?? 0, totalCount: leaders.length, liveCount: leaders.filter((leader) => !backAt(leader)).length };
    }),
  );
}

const pins = part('bossPins', (): { kinds: number[]; halls: number[] } => ({ kinds: [], halls: [] }));
const tellPins = (player: Player) =>
  player.send(Xuanshang, 108009, { sortTypeList: pins(player).kinds, mapPlaySortTypeList: pins(player).halls });

export const xuanshangAnswers = answers(Xuanshang, {
  claim: drawReward,
  ask(player, type) {
    tellKind(player, type);
    if (ROADS.includes(type)) tellFelled(player, type);
  },
  askPins(player) {
    tellPins(player);
    tellTotals(player);
  },
  pin(player, list, id, pinned) {
    const known = list === 2 ? mapPlay[id]?.mapType === HALLS : kinds.some(({ type }) => type === id);
    if (!known) player.refuse('没有这个首领');
    const own = pins(player);
    const name = list === 2 ? 'halls' : 'kinds';
    own[name] = own[name].filter((one) => one !== id);
    if (pinned) own[name].push(id);
    tellPins(player);
  },
});
export const playAnswers = answers(Play, {
  enter,
  askPlays: tellPlays,
  remind,
  buyEntry: (player, _kind, mapId) => buyEntry(player, mapId),
  leave: letOut,
});
export const hallAnswers = answers(MapModule, { enter });
export const duplicateAnswers = answers(Duplicate, {
  enter,
  leave: letOut,
  fight,
  askCount: tellCount,
  askPrizes: tellPrizes,
  throwDie,
  askWheel: (player) => tellWheel(player),
  spinWheel: spin,
  askDice: tellDice,
  completeAtOnce,
});

function tellToday(player: Player): void {
  tellDrops(player);
  tellLeft(player);
  tellPlays(player, HALLS);
  tellDice(player);
}
export const bossesEntering = entering('features', (player) => {
  tellPins(player);
  tellBounties(player);
  tellToday(player);
});
