// What the forge is fed with, and more star arms.
import { ItemKind } from '../../../src/tables/items.ts';
import { itemRows, material, type Named } from '../itemRow.ts';

const starArm = (id: number, slot: number, name: string, icon: string, attributes: string, description: string): Named => ({
  id,
  kind: ItemKind.equipment,
  name,
  description,
  typeText: '星武',
  subKind: 999,
  quality: 5,
  slot,
  needLevel: 80,
  power: 420,
  attributes,
  icon: `${icon}.5`,
  groundIcon: `${icon}.5`,
  dropEffect: 5,
  stack: 1,
});

export const rows = itemRows([
  material(92001, '星陨石', 'comet-spark', 3, '天上掉下来的，还烫手。装备强星时使用。'),
  material(92002, '精炼石', 'crystal-cluster', 3, '千锤百炼之后，只剩下这一点不肯碎的。精炼装备时使用。'),
  material(92003, '淬炼晶', 'water-drop', 3, '寒潭底下捞上来的水，放在火里也不化。淬炼部位时使用。'),
  material(92004, '护炉符', 'talisman-炉', 4, '贴在炉口，火候便不会走了样。淬炼失败时保护等级。'),
  material(92005, '洗炼石', 'diamond-hard', 3, '洗去旧日的锋芒，看看新的是什么模样。洗炼装备时使用。'),
  material(92006, '觉醒玉髓', 'jewel-crown', 4, '玉中有一缕魂，唤它，它会应。觉醒装备时使用。'),
  material(92007, '神铸金精', 'gold-nuggets', 5, '炉火烧了九九八十一天，才滴下这么一滴。神铸装备时使用。'),
  material(92008, '熔星砂', 'powder', 4, '星与铁之间，需要一点沙子。融合星武时使用。'),
  material(92011, '炼魂石', 'floating-ghost', 4, '石头里有人叹气。装备炼魂时使用。'),
  material(92012, '聚魂香', 'candle-flame', 3, '一炷香的工夫，魂就安静下来了。炼魂成功率提高5%。'),
  material(92013, '凝魂丹', 'pill', 4, '魂也怕苦，捏着鼻子才肯吃。炼魂成功率提高15%。'),
  starArm(
    2900102,
    8,
    '北斗星坠',
    'star-pupil',
    '1#800|4#40|5#90&1#800|92#40|93#90&1#800|94#40|95#90',
    '七颗星排成一只勺子，盛得下一整个夜晚。可融合到项链上。',
  ),
  starArm(2900103, 7, '追星履', 'walking-boot', '1#900|20#40|21#90', '踏着它的人，从没赶上过天亮。可融合到靴子上。'),
]);
