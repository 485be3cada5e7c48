// Rings, bracelets and the like, which every career wears.
import { ItemKind } from '../../../src/tables/items.ts';
import { itemRows } from '../itemRow.ts';
import { equipmentId, inTier } from '../tiers.ts';

/** By slot: what it is called, what it raises, and one piece a tier. */
const KINDS = [
  {
    slot: 2,
    type: '手镯',
    attributes: (n: number) => `6#${Math.ceil(n / 2)}|7#${n}`,
    pieces: [
      ['铜手镯', 'copper-bangle', '集市上三文钱一对，戴久了也有感情。'],
      ['银丝手镯', 'silver-bangle', '银丝细细缠绕，月下看去像一圈流水。'],
      ['寒铁护腕', 'bracer', '触手生寒，格挡时却稳如山石。'],
      ['虎啸护腕', 'gauntlet', '内侧刻着一头卧虎，危急时会低声咆哮。'],
    ],
  },
  {
    slot: 3,
    type: '戒指',
    attributes: (n: number) => `4#${n}|5#${n * 2}&92#${n}|93#${n * 2}&94#${n}|95#${n * 2}`,
    pieces: [
      ['铜戒指', 'ring', '戒面磨得发亮，不知换过几任主人。'],
      ['碧玉戒指', 'jade-ring', '碧色如深潭，心静之人能在里面看见自己。'],
      ['赤焰戒指', 'fire-ring', '戴上它出拳，指节间有火星迸落。'],
      ['龙睛戒指', 'diamond-ring', '宝石似睁非睁，仿佛正替你盯着身后。'],
    ],
  },
  {
    slot: 6,
    type: '腰带',
    attributes: (n: number) => `1#${n * 30}`,
    pieces: [
      ['草编腰带', 'belt', '束得住裤子，束不住少年心。'],
      ['牛皮腰带', 'belt-buckles', '挂得下水囊、短刀和半只烧鸡。'],
      ['铁兽腰带', 'belt-armor', '兽首扣一合，腰杆便直了三分。'],
      ['苍龙腰带', 'black-belt', '龙鳞为扣，云纹为边，行走自有风雷。'],
    ],
  },
  {
    slot: 7,
    type: '靴子',
    attributes: (n: number) => `1#${n * 10}|20#${Math.ceil(n / 2)}|21#${n}`,
    pieces: [
      ['麻布鞋', 'tabi-boot', '走过三个村子就会露出脚趾。'],
      ['鹿皮靴', 'leather-boot', '柔软无声，最懂林间小路。'],
      ['追风靴', 'boots', '跑起来时，影子总要慢上半步。'],
      ['踏云靴', 'metal-boot', '靴底绣云，雨天不沾半点泥。'],
    ],
  },
  {
    slot: 8,
    type: '项链',
    attributes: (n: number) => `1#${n * 20}|4#${n}|5#${n}&1#${n * 20}|92#${n}|93#${n}&1#${n * 20}|94#${n}|95#${n}`,
    pieces: [
      ['骨牙项链', 'primitive-necklace', '第一头猎物的牙，是每个猎人的开场白。'],
      ['琥珀项链', 'gem-necklace', '琥珀里困着一只小虫，比任何王朝都老。'],
      ['月华项链', 'pearl-necklace', '满月之夜，珠子会自己亮起来。'],
      ['凤羽项链', 'feather-necklace', '坠子是一片不会熄灭的羽毛。'],
    ],
  },
] as const;

export const rows = itemRows(
  KINDS.flatMap(({ slot, type, attributes, pieces }) =>
    pieces.map(([name, icon, description], tier) => ({
      id: equipmentId(0, tier, slot),
      kind: ItemKind.equipment,
      name,
      description,
      typeText: type,
      attributes: attributes(2 + tier * tier * 5),
      ...inTier(tier, slot, icon, 1),
    })),
  ),
);
