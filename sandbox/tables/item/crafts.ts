// Gems, fires, and the materials of gems, nirvana, insurance, inscriptions, shields, the atlas and tempered bodies.
import { ItemKind } from '../../../src/tables/items.ts';
import { BURNS } from '../effect/forge.ts';
import { FIRES, fireAttributes, fireGift, fireId, LOTUS, SEED } from '../fire.ts';
import { levels } from '../gains.ts';
import { GEM_LEVELS, GEMS, gemAttributes, gemId, gemQuality } from '../gems.ts';
import { itemRows, material } from '../itemRow.ts';

const gems = GEMS.flatMap(([kind, name, icon]) =>
  Object.values(
    levels(GEM_LEVELS, (level) =>
      material(gemId(kind, level), `${level}级${name}`, icon, gemQuality(level), '嵌在神器上，夜里会自己亮。可镶嵌到神器的灵石孔中。', {
        typeText: '灵石',
        subKind: kind,
        rank: level,
        attributes: gemAttributes(kind, level),
      }),
    ),
  ),
);
const fires = FIRES.map((name, i) => {
  const rank = i + 1;
  const { life, cut } = fireAttributes(rank);
  const description = `会认主的火。饿了的时候，它吃寒冷。\n${fireGift(rank).says}。`;
  return material(fireId(rank), name, 'flame', Math.min(6, 1 + Math.ceil(i / 2)), description, {
    kind: ItemKind.equipment,
    typeText: '异火',
    stack: 1,
    rank,
    slot: 511,
    animatedIcon: BURNS,
    needLevel: 60,
    power: rank * 100,
    attributes: `1#${life}|50#${cut}`,
  });
});

const shields = (
  [
    ['青藤神盾', 'round-shield', '藤条还在长，每年要修剪一次。'],
    ['陨铁神盾', 'shield-echoes', '半夜会自己发热，像还在下落。'],
    ['天罡神盾', 'dragon-shield', '三十六道刻痕，一道都没有被劈开过。'],
  ] as const
).map(([name, icon, description], i) =>
  material(2852101 + i, name, icon, 3 + i, description, {
    kind: ItemKind.equipment,
    typeText: '护盾',
    stack: 1,
    rank: i + 1,
    slot: 402,
    insurable: 1,
    needLevel: 60,
    power: 200 + i * 160,
    attributes: `1#${600 + i * 500}|6#${20 + i * 15}|7#${44 + i * 30}`,
  }),
);
const stone = (id: number, name: string, icon: string, quality: number, description: string) =>
  material(id, name, icon, quality, description, { typeText: '原石', useType: 229 });

export const rows = itemRows([
  ...gems,
  ...fires,
  ...shields,
  material(93401, '灵石粉', 'powder', 3, '磨石头的人打了个喷嚏，一年白干。开启灵石孔和提升灵石时使用。'),
  material(93402, '炼魂石', 'soul', 4, '捂住耳朵，还是能听见它叹气。装备炼魂时使用。'),
  material(93403, '平安符', 'talisman-安', 3, '娘亲求来的。带着它，该回来的都会回来。装备投保时使用。'),
  material(SEED, '火种', 'ember', 3, '用嘴吹，它会长大；用力吹，它会生气。提升玄火时使用。'),
  material(LOTUS, '火莲子', 'lotus', 4, '种在炉膛里，三年开一次花。提升玄火时使用。'),
  material(93406, '刻刀', 'chisel', 3, '一刀下去，就没有回头路了。开启铭文孔和拆卸铭文时使用。'),
  material(93407, '附魔水晶', 'crystal-growth', 4, '里面有东西在游。装备附魔时使用。'),
  material(93408, '玄铁盾胚', 'round-shield', 3, '还没长成的盾，抱着挺沉。合成神盾时消耗。'),
  material(93409, '陨铁盾胚', 'shield-echoes', 4, '天上掉下来的，砸坏了村长的屋顶。合成神盾时消耗。'),
  material(93410, '淬盾灵油', 'covered-jar', 3, '抹上它，火星都滑得站不住。放入后提高神盾合成的成功率。'),
  material(93411, '兽魂', 'beast-eye', 3, '猎人说，它们不恨你，只是还想再跑一圈。注入图鉴时使用。'),
  material(93412, '王者兽魂', 'daemon-skull', 4, '握着它的时候，狗不敢叫。注入首领图鉴时使用。'),
  material(93413, '血魔精血', 'blood', 4, '滴在雪上，雪会退开。提升血魔之体时使用。'),
  material(93414, '金刚舍利', 'pearl-necklace', 4, '敲一下，响三天。提升金刚之体时使用。'),
  material(93415, '吞噬精华', 'gluttonous-smile', 3, '什么都吃过，所以什么味道都有。提升吞噬等级时使用。'),
  material(2900202, '霜刃符', 'talisman-刃', 4, '摸上去是凉的，砍下去更凉。可为武器附魔。', { typeText: '附魔', stack: 1 }),
  material(2900203, '明镜符', 'talisman-镜', 4, '照见别人的法术，还给别人。可为头盔附魔。', { typeText: '附魔', stack: 1 }),
  material(2101010, '铭文碎片', 'broken-tablet', 1, '字只剩半边，意思也只剩半边。可回收。', {
    typeText: '铭文',
    subKind: 10,
    stack: 1,
    recycleYield: '1#500',
  }),
  stone(93421, '青纹原石', 'green-stone', 2, '切开之前，谁都说自己看得准。可切割出铭文。'),
  stone(93422, '紫纹原石', 'purple-stone', 3, '纹路像水，也像人的手相。可切割出铭文。'),
  stone(93423, '金纹原石', 'golden-stone', 4, '卖石头的老头说：切垮了别来找我。可切割出铭文。'),
]);
