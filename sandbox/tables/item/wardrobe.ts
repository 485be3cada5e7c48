// What the wardrobe takes in, and what its pieces grow with.
import { ItemKind } from '../../../src/tables/items.ts';
import { UIType } from '../../../src/ui/uiTypes.ts';
import { UseType } from '../../bag/effects.ts';
import { emblems, outfits } from '../../roles/looks.ts';
import { itemRows, material, thing } from '../itemRow.ts';

/** One raises pieces, emblems, outfits and title slots, the other formations and footprints. */
export const [SILK, SAND] = [93701, 93705];
/** By line: formation, footprints. */
export const HALOS = [93707, 93708];
const look = (id: number, title: number, name: string, icon: string, description: string, quality = 4) => ({
  id,
  kind: ItemKind.item,
  name,
  description,
  typeText: '时装',
  quality,
  useType: UseType.wardrobe,
  useParam: `${title}`,
  icon: `${icon}.${quality}`,
  groundIcon: `${icon}.${quality}`,
  stack: 1,
});

/** Sold for one price: the piece of the wardrobe, its name and icon. */
const GARMENTS: readonly (readonly [title: number, name: string, icon: string, description: string])[] = [
  [1101, '赤霄战甲', 'breastplate', '甲是红的，血溅上去也看不出来。'],
  [1102, '沧海法袍', 'robe', '抖一抖，能抖出半斗海盐。'],
  [1103, '金秋道衣', 'kimono', '穿上它，走到哪里都像刚落过叶。'],
  [1104, '白虹将铠', 'chest-armor', '擦得太亮，敌人总先眯眼。'],
  [1121, '凤舞九天', 'feathered-wing', '裁它的人说，羽毛是自己落下来的。'],
  [1122, '玉羽临风', 'two-feathers', '风小的时候，也像有风。'],
  [1141, '少年游侠', 'cloak', '初出家门时穿的那一件，谁都舍不得扔。'],
  [1142, '青衫客', 'shirt', '洗得发白，反倒更像高人。'],
  [1201, '寒星', 'shining-sword', '夜里拔剑，天上好像少了一颗。'],
  [1202, '落日', 'sunset', '挥下去的时候，天正好黑。'],
  [1203, '破阵', 'broadsword', '阵再密，也有它认得的那条缝。'],
  [1221, '天机杖', 'wizard-staff', '问它什么，它都点头。'],
  [1241, '青锋', 'pointy-sword', '三尺长，够用了。'],
  [1242, '木灵', 'tree-branch', '插在土里，明年还会发芽。'],
  [1301, '踏莎行', 'footprint', '草刚弯下腰，人已经过去了。'],
  [1302, '步生莲', 'lotus', '一步一朵，跑快了就是一片塘。'],
  [1401, '初入江湖', 'scroll-unfurled', '谁都是从这四个字开始的。'],
  [1402, '侠名远播', 'laurels', '名声走得比人快，到哪儿都有人让座。'],
  [1403, '一剑霜寒', 'ice-spear', '说的是剑，冷的是看剑的人。'],
  [1901, '逐风苍狼', 'wolf-head', '它不追风，它等风追上来。'],
  [1902, '赤焰猛虎', 'tiger', '冬天骑它，不用带火盆。'],
];
const garment = (title: number): number => 95_000 + title;
export const garments = GARMENTS.map(([title]) => garment(title));

export const rows = itemRows([
  ...GARMENTS.map(([title, name, icon, description]) => look(garment(title), title, name, icon, description)),
  look(3101, 101, '星河长衣', 'robe', '袖中藏着半条银河，抬手便有星光落下。'),
  look(3102, 102, '流光飞剑', 'winged-sword', '剑未到，光已到。'),
  look(3103, 1303, '流萤引', 'butterfly', '走过的地方，夜里会亮一小会儿。'),
  look(3104, 1404, '天下无双', 'laurel-crown', '话说得满，好在有人信。'),
  look(3109, 109, '踏雪白虎', 'tiger-head', '脾气不大，胃口不小。'),
  { ...look(3105, emblems[4].id, emblems[4].name, emblems[4].icon, '它只在太平年月走到人前来。使用后直接佩戴。'), typeText: '徽记' },
  ...outfits.flatMap(({ name, cloth, weapon }, i) => [
    look(3111 + i, weapon, `${name}神兵匣`, 'sword-hilt', '匣子打开时，屋里的灯都暗了一瞬。', 6),
    look(3114 + i, cloth, `${name}神装匣`, 'angel-outfit', '叠得整整齐齐，像是刚脱下来。', 6),
  ]),
  thing(4601, '称号特槽令', 'seal', 5, '多一个名号，多一分底气。', {
    useType: UseType.titleSlot,
    useParam: '',
    attributes: '1#800|6#10|7#20',
  }),
  thing(4602, '称号铭牌', 'tablet', 4, '先有牌，再谈名。', { useType: UseType.titlePlate }),
  material(SILK, '天蚕云锦', 'rolled-cloth', 4, '一匹云锦，要等三年的晚霞。'),
  material(SAND, '踏阵灵砂', 'powder', 3, '撒成一圈，风就绕着走。', { link: `1#${UIType.formations}#0` }),
  thing(HALOS[0] ?? 0, '法阵光环', 'aura', 5, '阵光随心而变，从此想亮哪一阶就亮哪一阶。', { useType: UseType.halo, useParam: '1' }),
  thing(HALOS[1] ?? 0, '足迹光环', 'sunbeams', 5, '走过的路都记得，想留哪一种脚印都行。', { useType: UseType.halo, useParam: '2' }),
]);
