// Equipment for three careers, in four tiers. What the careers share is in jewellery.ts.
import { ItemKind } from '../../../src/tables/items.ts';
import { careerOf } from '../../../src/utils/careers.ts';
import { itemRows } from '../itemRow.ts';
import { equipmentId, equipmentModel, inTier } from '../tiers.ts';

type Piece = readonly [name: string, icon: string, description: string];
/** By slot, one piece a tier. */
type Wardrobe = { readonly 1: readonly Piece[]; readonly 4: readonly Piece[]; readonly 5: readonly Piece[] };

const WARDROBES: Readonly<Record<1 | 2 | 3, Wardrobe>> = {
  1: {
    1: [
      ['铁锋剑', 'broadsword', '村口铁匠打的第一把剑，刃口还带着炉火的余温。'],
      ['青钢剑', 'shard-sword', '百炼青钢，劈得开野狼的头骨，也劈得开山路上的荆棘。'],
      ['破军刀', 'war-axe', '前朝先锋的佩刀。刀下从不问姓名，只问进退。'],
      ['镇岳重剑', 'two-handed-sword', '重八十一斤，剑落如山崩。能舞动它的人，脚下自有根。'],
    ],
    4: [
      ['皮盔', 'leather-helmet', '三层牛皮缝成，挡得住石子，挡不住唠叨。'],
      ['青钢盔', 'visored-helm', '面甲放下，谁也看不见你在害怕。'],
      ['破军战盔', 'crested-helmet', '盔上的红缨越旧，跟在身后的人越多。'],
      ['镇岳金盔', 'golden-helmet', '传说戴过它的人，没有一个倒在城门之外。'],
    ],
    5: [
      ['粗布战衣', 'leather-armor', '娘亲一针一线纳的，里衬还缝着一道平安符。'],
      ['青钢甲', 'breastplate', '甲片相扣，走起来叮当作响，山贼听见就跑。'],
      ['破军战甲', 'chest-armor', '胸前那道刀痕，是前一位主人留下的军功。'],
      ['镇岳金甲', 'layered-armor', '日光之下如披金霞，箭矢到此，尽数折腰。'],
    ],
  },
  2: {
    1: [
      ['柳木法杖', 'wizard-staff', '刚折下的柳枝，偶尔还会冒出新芽。'],
      ['流火法杖', 'fairy-wand', '杖头一点流火，冬夜赶路不必提灯。'],
      ['霜语法杖', 'crystal-wand', '贴耳细听，能听见雪落在千里之外。'],
      ['惊雷法杖', 'orb-wand', '杖起云聚，杖落雷至。请勿在屋檐下挥舞。'],
    ],
    4: [
      ['学徒法帽', 'pointy-hat', '帽子略大，据说是为了装下更多的学问。'],
      ['流火发冠', 'fire-crown', '冠上火纹随心绪明灭，藏不住半点脾气。'],
      ['霜语冰冠', 'ice-crown', '清凉沁心，最宜在争吵时佩戴。'],
      ['惊雷冠冕', 'crown', '九道雷纹，对应九重天阙。'],
    ],
    5: [
      ['学徒法袍', 'robe', '袖口有墨迹，也有烤红薯的味道。'],
      ['流火法袍', 'cape', '火浣布所制，脏了便往炉里一扔。'],
      ['霜语法袍', 'ice-robe', '走过之处，草叶凝霜。'],
      ['惊雷法袍', 'cloak', '袍上银线原是雷击木中的丝络。'],
    ],
  },
  3: {
    1: [
      ['桃木剑', 'wooden-sword', '斩不得人，却能教夜里的东西绕道走。'],
      ['松纹剑', 'pointy-sword', '剑身有松涛之纹，出鞘时风声自起。'],
      ['太清拂尘', 'feather', '三千银丝，拂得去尘埃，拂不去因果。'],
      ['七星古剑', 'sparkling-sabre', '七颗星石依斗柄排列，夜行时为你指北。'],
    ],
    4: [
      ['竹冠', 'bamboo-hat', '山中新竹编就，闻着有雨后的清气。'],
      ['松纹道冠', 'hood', '松针为簪，风过不乱。'],
      ['太清道冠', 'headband-knot', '戴上它，心里的杂音便小了三分。'],
      ['七星道冠', 'laurel-crown', '冠上七星，与剑上七星遥相应和。'],
    ],
    5: [
      ['青布道袍', 'kimono', '洗得发白，穿得自在。'],
      ['松纹道袍', 'shirt', '衣上松影会随日头慢慢移动。'],
      ['太清道袍', 'cloud-robe', '云气织就，轻若无物，雨不沾身。'],
      ['七星道袍', 'wing-cloak', '披上它的人，走夜路从不迷途。'],
    ],
  },
};
const TYPE = { 1: '武器', 4: '头盔', 5: '衣服' } as const;
const STRENGTH = { 1: 3, 4: 1, 5: 2 } as const;

const armour = (n: number) => `6#${Math.ceil(n / 2)}|7#${Math.ceil(n)}|20#${Math.ceil(n / 2)}|21#${Math.ceil(n)}`;
/** `n` grows with the tier. */
const ATTRIBUTES = {
  1(n: number, career: number) {
    const [min, max] = careerOf(career).attack;
    return `${min}#${n * 3}|${max}#${n * 5}`;
  },
  4: (n: number) => armour(n),
  5: (n: number) => `1#${n * 30}|${armour(n * 1.5)}`,
} as const;

export const rows = itemRows(
  ([1, 2, 3] as const).flatMap((career) =>
    ([1, 4, 5] as const).flatMap((slot) =>
      WARDROBES[career][slot].map(([name, icon, description], tier) => ({
        id: equipmentId(career, tier, slot),
        kind: ItemKind.equipment,
        name,
        description,
        typeText: TYPE[slot],
        career,
        attributes: ATTRIBUTES[slot](3 + tier * tier * 9, career),
        ...inTier(tier, slot, icon, STRENGTH[slot]),
        model: equipmentModel(career, tier, slot),
      })),
    ),
  ),
);
