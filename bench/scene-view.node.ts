import { Input } from '../src/net/Input.ts';
import { Long } from '../src/net/Long.ts';
import { replyFrame } from '../src/net/module.ts';
import { MapModule } from '../src/net/modules/map.ts';
import { type Bench, typical } from './bench.ts';

const view = MapModule.replies[67002];
/** On this message protobufjs took 0.475 of the time of JSON.parse. */
const PROTOBUF = 0.475;

const players = Array.from({ length: 500 }, (_, i) => ({
  lid: new Long(100_000 + i, 7),
  name: `风清扬${i}`,
  level: 80 + (i % 20),
  career: 1 + (i % 3),
  sex: 1 + (i % 2),
  x: i % 70,
  y: i % 50,
  dir: i % 8,
  hp: Long.from(123_456 + i),
  maxHp: Long.from(223_456),
  mp: 3000 + i,
  maxMp: 5000,
  inner: 700,
  innerMax: 900,
  hudunMax: 100,
  group: 1,
  unionId: Long.from(5000 + (i % 9)),
  unionName: '天下会',
  wing: 8002,
  junxian: 3,
  equips: [1, 2, 3, 4, 5, 6, 401, 402].map((equipIndex) => ({ equipIndex, itemId: 100_000 + equipIndex * 37 + i })),
  buffs: [{ bid: 9000 + i, cfgId: 3154, endTime: 1_800_000_000_000 }],
}));

/** The same message read with every field written out: what the declarations cost. */
function byHand(from: Input): object[] {
  const number = () => from.readVarInt();
  const many = <T>(read: () => T) => Array.from({ length: from.readShort() }, () => (from.readByte() ? read() : undefined));
  const player = () => ({
    lid: from.readLong(),
    name: from.readString(),
    level: from.readVarInt(),
    career: from.readVarInt(),
    sex: from.readVarInt(),
    x: from.readVarInt(),
    y: from.readVarInt(),
    dir: from.readVarInt(),
    hp: from.readLong(),
    maxHp: from.readLong(),
    mp: from.readVarInt(),
    maxMp: from.readVarInt(),
    inner: from.readVarInt(),
    innerMax: from.readVarInt(),
    hudun: from.readVarInt(),
    hudunMax: from.readVarInt(),
    group: from.readVarInt(),
    unionId: from.readLong(),
    unionName: from.readString(),
    masterId: from.readLong(),
    wing: from.readVarInt(),
    junxian: from.readVarInt(),
    gray: from.readBoolean(),
    punishmentNum: from.readVarInt(),
    fashions: many(() => ({ fashionType: number(), fashionId: number() })),
    equips: many(() => ({ equipIndex: number(), itemId: number() })),
    buffs: many(() => ({ bid: number(), cfgId: number(), endTime: number(), param: number() })),
    sevenStarBeans: many(() => ({ index: number(), level: number(), strength: number(), awakeLevel: number() })),
    camp: from.readVarInt(),
    asuramId: from.readLong(),
    zhenfaId: from.readVarInt(),
    assistState: from.readVarInt(),
    assistTargetId: from.readLong(),
  });
  return many(player) as object[];
}

export const bench: Bench = {
  name: 'reading a scene view of 500 players, against what protobufjs would need',
  run() {
    const frame = replyFrame(MapModule, 67002, { addPlayers: players });
    const json = JSON.stringify(view.read(new Input(frame, 4)));
    const ways = [() => view.read(new Input(frame, 4)), () => byHand(new Input(frame, 4)), () => JSON.parse(json)];
    const times = ways.map((): number[] => []);
    for (let round = 0; round < 400; round++) {
      for (const [i, way] of ways.entries()) {
        const start = performance.now();
        way();
        if (round >= 100) times[i]?.push(performance.now() - start);
      }
    }
    const [ours, plain, parsed] = times.map(typical) as [number, number, number];
    const beside = `written out by hand ${plain.toFixed(2)} ms, JSON.parse ${parsed.toFixed(2)} ms; ${(frame.length / 1024).toFixed(0)} KB`;
    return { value: ours, unit: 'ms', limit: Number((parsed * PROTOBUF).toFixed(2)), beside };
  },
};
