// What the wardrobe takes in, and what its pieces grow with.
import { ItemKind } from '../../../src/tables/items.ts';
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

export const rows = itemRows([
  look(3101, 101, '星河长衣', 'robe', '袖中藏着半条银河，抬手便有星光落下。'),
  look(3102, 102, '流光飞剑', 'winged-sword', '剑未到，光已到。'),
  look(3103, 1303, '流萤引', 'butterfly', '走过的地方，夜里会亮一小会儿。'),
  look(3104, 1404, '天下无双', 'laurel-crown', '话说得满，好在有人信。'),
  look(3109, 109, '踏雪白虎', 'tiger-head', '脾气不大，胃口不小。'),
  { ...look(3105, emblems[4].id, emblems[4].name, emblems[4].icon, '它只在太平年月走到人前来。使用后直接佩戴。'), typeText: '徽记' },
  ...outfits.map(({ name, weapon }, i) => look(3111 + i, weapon, `${name}神兵匣`, 'sword-hilt', '匣子打开时，屋里的灯都暗了一瞬。', 6)),
  thing(4601, '称号特槽令', 'stamper', 5, '多一个名号，多一分底气。', {
    useType: UseType.titleSlot,
    useParam: '',
    attributes: '1#800|6#10|7#20',
  }),
  thing(4602, '称号铭牌', 'tablet', 4, '先有牌，再谈名。', { useType: UseType.titlePlate }),
  material(SILK, '天蚕云锦', 'rolled-cloth', 4, '一匹云锦，要等三年的晚霞。'),
  material(SAND, '踏阵灵砂', 'powder', 3, '撒成一圈，风就绕着走。'),
  thing(HALOS[0] ?? 0, '法阵光环', 'aura', 5, '阵光随心而变，从此想亮哪一阶就亮哪一阶。', { useType: UseType.halo, useParam: '1' }),
  thing(HALOS[1] ?? 0, '足迹光环', 'sunbeams', 5, '走过的路都记得，想留哪一种脚印都行。', { useType: UseType.halo, useParam: '2' }),
]);
