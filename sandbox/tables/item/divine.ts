// What divine treasures, divine weapons, sacred beasts and soul pets grow with, and what the beasts lend.
import { ItemKind } from '../../../src/tables/items.ts';
import { BEASTS, beastPieceId, beastSlot, EXTREME } from '../../roles/beasts.ts';
import { byCareer } from '../../roles/lines.ts';
import { FRAGMENTS, fragmentId, RANKS, WEAPONS, weaponItem } from '../../roles/weapons.ts';
import { itemRows, material } from '../itemRow.ts';

export const TREASURE_SAND = 93601;
export const [BEAST_BLOOD, BEAST_SOUL] = [93602, 93603];
export const [METAL, WEAPON_SOUL] = [93604, 93605];
export const PET_FOOD = 93606;

/** By main slot. */
const PIECES: readonly (readonly [name: string, icon: string])[] = [
  ['爪', 'bird-claw'],
  ['镯', 'jade-bangle'],
  ['戒', 'ring'],
  ['冠', 'crested-helmet'],
  ['铠', 'scale-mail'],
  ['带', 'belt'],
  ['靴', 'leg-armor'],
  ['链', 'beast-pendant'],
  ['护腕', 'gauntlet'],
  ['指环', 'power-ring'],
];
type Look = { name: string; icon: string; typeText: string; description: string; quality: number; power: number };
const piece = (id: number, slot: number, { icon, quality, ...look }: Look) => ({
  id,
  kind: ItemKind.equipment,
  quality,
  icon: `${icon}.${quality}`,
  groundIcon: `${icon}.${quality}`,
  stack: 1,
  slot,
  insurable: 1,
  needLevel: 60,
  attributes: byCareer({ hp: look.power * 2, attack: look.power / 4 }),
  ...look,
});
const lent = (slot: number, name: string, icon: string, quality: number, power: number) =>
  piece(beastPieceId(slot), slot, {
    ...{ name, icon, quality, power, typeText: '神兽装备' },
    description: '圣兽认可的人才戴得上。夜里能听见它在远处应声。',
  });

export const rows = itemRows([
  ...BEASTS.flatMap(({ name }, at) => [
    ...PIECES.map(([part, icon], i) => lent(beastSlot(at + 1, i + 1), `${name}${part}`, icon, 5, 200)),
    lent(EXTREME + at + 1, `${name}神珠`, 'dragon-orb', 6, 400),
  ]),
  ...WEAPONS.map(({ slot, name, icon }, at) => ({
    ...piece(weaponItem(at + 1), slot, {
      ...{ name, icon, quality: 6, power: 300, typeText: '神兵' },
      description: '有魂的兵器，会自己挑主人。可附灵到同部位的装备上。',
    }),
    subKind: 997,
  })),
  ...FRAGMENTS.flatMap(({ kind, name, icon, subKind }) =>
    RANKS.map((grade, i) =>
      material(fragmentId(kind, i + 1), `${grade}阶·${name}`, icon, i + 1, '断口还是热的。三枚同阶的可以合成一枚更高的。', {
        subKind,
        rank: i + 1,
      }),
    ),
  ),
  material(TREASURE_SAND, '聚宝砂', 'dust-cloud', 4, '数得清的人都已经老了。提升神宝时使用。'),
  material(BEAST_BLOOD, '圣兽精血', 'drop', 4, '装在瓶里还会自己转圈。强化神兽装备时使用。'),
  material(BEAST_SOUL, '圣兽魂晶', 'crystal-cluster', 5, '对着它说话，它会学你的口气。提升圣兽魂元时使用。'),
  material(METAL, '陨星精金', 'metal-bar', 4, '从天上掉下来时，砸坏了三亩稻田。神兵融合和淬魂时使用。'),
  material(WEAPON_SOUL, '兵魂', 'ghost', 5, '一把断剑舍不得走，就成了这个。神兵锻魂和附灵时使用。'),
  material(PET_FOOD, '魂果', 'berries-bowl', 4, '闻着像桃，吃着像梦。激活和提升幻兽时使用。'),
]);
