import { CAREERS } from '../../../src/utils/careers.ts';
import { emblems, outfits, STAGES, stageLook } from '../../roles/looks.ts';
import type { Rows } from '../../tables.ts';
import { SILK } from '../item/wardrobe.ts';
import { equipmentModel, TIERS } from '../tiers.ts';
import { clothOf, warriors } from '../warriors.ts';

const Kind = { cloth: 0, weapon: 1, foot: 2, title: 3, emblem: 4, mount: 9 } as const;
type Row = NonNullable<Rows<'title'>[number]>;
type Look = Partial<Row> & { name: string; model: string };
const gives = (n: number) => `1#${n * 40}|6#${n}|7#${n * 2}`;
const grows = { upgrade: 5, needItem: SILK };
/** Their numbers go on from the first one. */
const kind = (type: number, first: number, looks: readonly Look[], paging?: number): Row[] =>
  looks.map((look, i) => ({
    ...{ id: first + i, type, index: i + 1, isShow: 3, attribute: gives(5 + i * 3), showText: `使用商城中的「${look.name}」获得` },
    ...(paging !== undefined && { paging }),
    // The wardrobe shows a mount alone, with nobody's weapon beside it.
    ...(type === Kind.mount && { roles: 2 }),
    ...look,
  }));

const all: Row[] = [
  ...kind(Kind.cloth, 101, [{ name: '星河长衣', model: '9401/9402', ...grows, growupId: 1 }], 0),
  ...kind(Kind.weapon, 102, [{ name: '流光飞剑', model: '8920', ...grows }], 0),
  ...kind(Kind.mount, 109, [{ name: '踏雪白虎', model: '20000', attribute: gives(11) }]),
  ...kind(
    Kind.cloth,
    1101,
    [
      { name: '赤霄战甲', model: '9411/9412', ...grows },
      { name: '沧海法袍', model: '9421/9422', roles: 2, ...grows },
      { name: '金秋道衣', model: '9431/9432', isShow: 1 },
      { name: '白虹将铠', model: '9441/9442' },
    ],
    0,
  ),
  ...kind(
    Kind.cloth,
    1121,
    [
      { name: '凤舞九天', model: '9451/9452', effect: '50002' },
      { name: '玉羽临风', model: '9461/9462', effect: '50003' },
    ],
    1,
  ),
  ...kind(
    Kind.cloth,
    1141,
    [
      { name: '少年游侠', model: '9471/9472' },
      { name: '青衫客', model: '9481/9482' },
    ],
    2,
  ),
  // Theirs who lead a line-up; nobody sees them listed before.
  ...warriors.map(({ id, name, robe }, i) => ({
    ...{ id: clothOf(id), name: `${name}战袍`, type: Kind.cloth, paging: 1, isShow: 0, index: 20 + i, attribute: gives(8) },
    ...{ ...robe, showText: `「${name}」主战时，在战将装备中穿戴外观获得` },
  })),
  ...kind(
    Kind.weapon,
    1201,
    [
      { name: '寒星', model: '8810', ...grows },
      { name: '落日', model: '8820' },
      { name: '破阵', model: '8830' },
    ],
    0,
  ),
  ...kind(Kind.weapon, 1221, [{ name: '天机杖', model: '8840' }], 1),
  ...kind(
    Kind.weapon,
    1241,
    [
      { name: '青锋', model: '8850' },
      { name: '木灵', model: '8860' },
    ],
    2,
  ),
  ...kind(Kind.foot, 1301, [
    { name: '踏莎行', model: 'footprint', specially: 721 },
    { name: '步生莲', model: 'lotus', specially: 722 },
    { name: '流萤引', model: 'butterfly', specially: 723 },
  ]),
  ...kind(Kind.title, 1401, [
    { name: '初入江湖', model: '初入江湖' },
    { name: '侠名远播', model: '侠名远播' },
    { name: '一剑霜寒', model: '一剑霜寒' },
    { name: '天下无双', model: '天下无双' },
  ]),
  ...kind(Kind.title, 1411, [{ name: '平台贵宾', model: '平台贵宾', isShow: 1, showText: '平台会员在平台特权中领取' }]),
  // Worn in the war of gods and demons only.
  ...kind(
    Kind.title,
    1421,
    ['魔族统帅', '魔', '神'].map((name) => ({ name, model: name, isShow: 0 })),
  ),
  ...kind(Kind.mount, 1901, [
    { name: '逐风苍狼', model: '30000' },
    { name: '赤焰猛虎', model: '40000' },
  ]),
  ...emblems.map(({ id, name, icon, effect }) => ({
    id,
    name,
    type: Kind.emblem,
    model: icon,
    specially: effect,
    attribute: gives(12),
    showText: '提升徽记后即可佩戴',
  })),
  ...outfits.flatMap(({ name, cloth, weapon, models: [dress, arm], light, ground }) => [
    {
      id: cloth,
      name: `${name}神装`,
      type: Kind.cloth,
      paging: 1,
      isShow: 3,
      index: 10,
      model: dress,
      effect: '50004',
      attribute: gives(30),
      showText: '使用神装匣获得',
    },
    {
      id: weapon,
      name: `${name}神兵`,
      type: Kind.weapon,
      paging: 1,
      isShow: 3,
      index: 10,
      model: arm,
      effect: String(light),
      sceneEffect: String(ground),
      attribute: gives(30),
      showText: '使用神兵匣获得',
    },
  ]),
  // What the stages of the footprints leave on the ground; the wardrobe never lists them.
  ...Array.from({ length: STAGES }, (_, i) => ({ id: stageLook(i + 1), type: Kind.foot, model: '', isShow: 0, specially: 721 + (i % 6) })),
];
const clothes = [
  '9003/9004',
  ...CAREERS.flatMap(({ id }) => TIERS.map((_, tier) => equipmentModel(id, tier, 5) ?? '')),
  ...all.filter(({ type }) => type === Kind.cloth).map(({ model }) => model),
];
/** Each mount with a rider in each of the clothes, by the first model; the wardrobe never lists them. */
const riders = all
  .filter(({ type }) => type === Kind.mount)
  .flatMap(({ model: mount }) => clothes.map((cloth) => cloth.split('/').map((model) => Number(mount) + Number(model))))
  .map(([id = 0, hers]): Row => ({ id, type: Kind.mount, model: `${id}/${hers}`, isShow: 0 }));
export const rows: Rows<'title'> = Object.fromEntries([...all, ...riders].map((row) => [row.id, row]));
