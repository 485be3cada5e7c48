// Pieces and materials of dragon-emperor and thunder-god equipment, and what amplifies worn pieces.
import {
  HERO_SEAL,
  PIECE_LEVELS,
  THUNDER_GROUPS,
  THUNDER_PARTS,
  THUNDER_SEAL,
  THUNDER_STONE,
  thunderPieceId,
} from '../../roles/thunder.ts';
import { itemRows, material } from '../itemRow.ts';

const PARTS: readonly (readonly [name: string, icon: string])[] = [
  ['雷冠', 'crown'],
  ['雷铠', 'chest-armor'],
  ['雷刃', 'thunder-blade'],
  ['雷盾', 'lightning-shield'],
  ['雷珠', 'thunderball'],
  ['雷靴', 'leg-armor'],
  ['雷环', 'ring'],
  ['雷佩', 'gem-pendant'],
  ['雷印', 'wax-seal'],
  ['雷翼', 'feathered-wing'],
];
const GRADES = ['', '真·', '圣·'];
const pieces = THUNDER_GROUPS.flatMap((group, at) =>
  THUNDER_PARTS.flatMap((part) =>
    PIECE_LEVELS.map((level, grade) => {
      const [name, icon] = PARTS[part - 1] ?? ['', ''];
      return material(
        thunderPieceId(at + 1, part, grade),
        `${GRADES[grade]}${group}${name}`,
        icon,
        3 + grade,
        `贴着耳朵听，里面还在下雨。激活部位后直达${level}阶。`,
        {
          typeText: '雷神装备',
          subKind: 111,
          useParam: `${at + 1}#${part}#${level}`,
          recycleYield: `${THUNDER_STONE}#${level * 5}`,
        },
      );
    }),
  ),
);

export const rows = itemRows([
  ...pieces,
  material(93501, '龙皇晶', 'crystal-growth', 4, '握久了，手心会长出一片鳞，第二天又没了。提升龙皇装备时使用。'),
  material(93502, '附灵珠', 'dragon-orb', 4, '水火风三样东西在里面吵架，谁也不让谁。龙皇装备附灵时使用。'),
  material(93503, '龙威丹', 'pill', 5, '吞下去的人，打嗝都像打雷。提升龙威时使用。'),
  material(93504, '潜龙丹', 'pills', 5, '药方上只写了一个字：忍。激发潜能时使用。'),
  material(THUNDER_STONE, '雷霆石', 'lightning-storm', 3, '雨天别放在枕头底下。激活和提升雷神装备时使用。'),
  material(THUNDER_SEAL, '雷神令', 'lightning-trio', 5, '举起来，天上会有人答应。强化主角的雷神装备时使用。'),
  material(HERO_SEAL, '雷将令', 'lightning-shield', 5, '举起来，天上的人会先问一句：你是谁？强化英雄的雷神装备时使用。'),
  material(93521, '传说精粹', 'fluffy-flame', 4, '故事讲了一千遍，熬出来就剩这么一点。提升装备传说时使用。'),
]);
