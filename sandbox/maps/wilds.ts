// The lands behind the rows of the world's hub: who leads there and what he alone leaves, and who follows him.
import type { MonsterRow } from '../../src/tables/monsters.ts';
import { wilds as looks } from './lands.ts';
import type { Land } from './types.ts';

/** `prizes` he surely leaves, and with luck a piece of a family of equipment. */
type Lord = { name: string; model: number; prizes: readonly number[]; family: string; look?: Partial<MonsterRow> };
type Wild = {
  id: number;
  name: string;
  land: Land;
  lords: readonly Lord[];
  follower: readonly [name: string, model: number];
  /** So often, in per cent, the fallen lose a worn piece. */
  drops?: number;
};
const land = (id: number, name: string, land: Land, follower: Wild['follower'], ...lords: Lord[]): Wild => ({
  id,
  name,
  land,
  follower,
  lords,
});
const lord = (name: string, model: number, prizes: readonly number[], family: string, look: Partial<MonsterRow> = {}): Lord => ({
  ...{ name, model, prizes, family, look },
});

export const wilds: readonly Wild[] = [
  { ...land(71, '无间炼狱', looks.hell, ['狱卒', 4107], lord('狱主·无间', 4012, [93402, 93404, 91603], '炼魂')), drops: 30 },
  land(72, '冰霜大陆', looks.frost, ['冻甲兵', 4208], lord('霜主·万载', 4209, [2900202, 93410, 93408], '战装')),
  land(73, '迷失圣地', looks.relics, ['贪光兔', 4102], lord('拾光·金爪', 4205, [93411, 93903, 93401], '灵宝', { scale: 170 })),
  land(74, '两军旧营', looks.camp, ['营蝠', 4003], lord('守圣·夜翼', 4103, [93414, 91606, 2101010], '圣灵', { scale: 220 })),
  land(
    ...([75, '首领荒原', looks.steppe, ['荒狼', 4005]] as const),
    lord('荒主·炽牙', 4010, [93413, 93412, 93403], '生肖'),
    lord('荒主·碧络', 4106, [93422, 93502, 93407], '特戒', { scale: 170 }),
  ),
  land(
    ...([76, '魔神废都', looks.fallen, ['魔仆', 4007]] as const),
    lord('魔神·幽渊', 4112, [91608, 93521, 93409], '主宰', { scale: 150 }),
    lord('魔神·焚骨', 4212, [91605, 2900203, 91602], '弑神', { scale: 150 }),
  ),
  land(77, '莽荒兵冢', looks.swords, ['断剑客', 4008], lord('剑魂·无主', 4108, [91604, 93406, 93421], '神器', { scale: 170 })),
  land(78, '莽荒宝库', looks.vault, ['守库沙蛛', 4006], lord('金睛·不眠', 4113, [39055, 93423, 3044], '时装', { scale: 150 })),
  land(79, '莽荒秘境', looks.mist, ['引路菇', 4004], lord('雾主·迷踪', 4104, [30003, 2016, 3202], '伏羲', { scale: 220 })),
  land(80, '上古祭台', looks.altar, ['火灵', 4101], lord('祭火·不熄', 4109, [93405, 2900201, 91607], '异火')),
  land(81, '盘龙禁地', looks.coils, ['守山石', 4009], lord('盘龙·沉脊', 4210, [93504, 93503, 93501], '龙纹', { scale: 150 })),
];
/** So many of each. */
export const PRIZES = 3;
/** Their monsters have the number of the land and one more digit. */
export const followerOf = ({ id }: Wild): number => id * 10;
export const lordsOf = ({ id, lords }: Wild): number[] => lords.map((_, i) => id * 10 + i + 1);
