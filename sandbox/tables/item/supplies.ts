// What the bag is opened for: potions, stones, pills, boxes, and what is collected.
import { UseType } from '../../bag/effects.ts';
import { itemRows, material, thing } from '../itemRow.ts';
import { equipmentId, TIERS } from '../tiers.ts';

/** Restores life and magic. */
const potion = (id: number, name: string, icon: string, quality: number, needLevel: number, restores: string, description: string) =>
  thing(id, name, icon, quality, description, { typeText: '药品', useType: UseType.drink, useParam: restores, needLevel });

export const rows = itemRows([
  potion(3001, '小瓶金创药', 'health-potion', 0, 1, '200#40', '止血生肌，入口微苦。恢复200点生命和40点法力。'),
  potion(3002, '小瓶灵泉水', 'potion-ball', 0, 1, '40#200', '山涧头道清泉，提神醒脑。恢复200点法力和40点生命。'),
  potion(3003, '中瓶金创药', 'standing-potion', 1, 30, '500#150', '军中常备，伤兵人手一瓶。恢复500点生命和150点法力。'),
  potion(3004, '中瓶灵泉水', 'water-flask', 1, 30, '100#800', '泉眼下三尺所取，凉意直透指尖。恢复800点法力和100点生命。'),
  potion(3005, '大瓶金创药', 'heart-bottle', 2, 60, '1500#500', '药香隔着瓶塞也能闻见。恢复1500点生命和500点法力。'),
  potion(3006, '大瓶灵泉水', 'round-potion', 2, 60, '300#2500', '瓶中自有微光流转。恢复2500点法力和300点生命。'),
  potion(3007, '雪莲丹', 'lotus-flower', 3, 70, '6000#3000', '雪线之上十年一开，采药人以命相换。恢复6000点生命和3000点法力。'),
  potion(3008, '九转还元丹', 'pill', 4, 80, '12000#6000', '丹成之日满炉霞光。恢复12000点生命和6000点法力。'),
  potion(3011, '瞬回露', 'drop', 4, 1, '20000#20000', '一滴入喉，百骸皆暖。立刻恢复大量生命和法力。'),
  { ...potion(3015, '大瓶金创药', 'heart-bottle', 2, 60, '1500#500', '行会发的，只能自己喝。恢复1500点生命和500点法力。'), twin: 3005 },

  thing(3021, '随机石', 'stone-sphere', 1, '捏碎它，风会把你带到别处——至于是哪里，看运气。', { useType: UseType.jump }),
  thing(3022, '回城石', 'castle', 1, '上面刻着城门的模样，摸一摸就想回家。', { useType: UseType.home }),
  thing(8277, '随机符', 'portal', 1, '往地上一贴，人就不在原处了。传送到当前地图的任意地点。', { useType: UseType.jump }),
  thing(404, '回城符', 'talisman-回', 1, '黄纸上只写着一个“回”字。传送回翠谷镇。', { useType: UseType.home }),
  thing(405, '猎场符', 'wolf-head', 1, '闻起来有一股草腥味。传送到荒原猎场。', { useType: UseType.lead, useParam: '2' }),
  potion(8276, '急救符', 'talisman-救', 3, 1, '20000#20000', '贴在心口，气就顺了。立刻恢复大量生命和法力。'),
  thing(407, '飞行符', 'feathered-wing', 3, '在地图上点一下，就到了。每次传送消耗1张。', { useType: UseType.map }),

  thing(3071, '回天露', 'magic-potion', 4, '最后一滴最难舍得。立刻恢复全部生命和法力。', {
    ...{ typeText: '药品', useType: UseType.cure, useParam: '3071#全部生命和法力将立刻恢复。' },
  }),
  thing(3072, '护心玉', 'gem-necklace', 3, '它自己会找到心口。使用后直接戴上，原来的项链收回背包。', {
    ...{ needLevel: TIERS[2].level, useType: UseType.amulet, useParam: `8;${equipmentId(0, 2, 8)}` },
  }),
  thing(3073, '同心丹', 'pill', 4, '一人吃，两个人都觉得甜。主角或英雄服用后获得50000点经验，但最多为本级所需的五分之一。', {
    ...{ useType: UseType.sharedPill, useParam: '50000' },
  }),
  thing(3074, '离魂符', 'ghost', 3, '缘分尽了，好聚好散。取下所穿衣服上的附魔，收回背包。', { useType: UseType.disenchant, useParam: '5' }),
  thing(3075, '分星锥', 'shatter', 3, '一锤下去，星是星，铁是铁。取下手中武器上融合的星武，收回背包。', {
    ...{ useType: UseType.starSplit, useParam: '1' },
  }),
  thing(3076, '雷影哨', 'wolf-howl', 5, '吹响它，别怕回应的那声雷。使用后激活守护雷影。', { useType: UseType.guardian, useParam: '6' }),
  thing(3077, '还价帖', 'shaking-hands', 3, '掌柜最怕熟人。使用后，商铺中一件限购的货物当日为您降价三到五成。', {
    useType: UseType.bargain,
  }),

  thing(3079, '除妖令', 'gold-tablet', 2, '官府只认数目，不问死相。带在身上击杀50头妖兽后使用，领取赏金和材料。', {
    ...{ stack: 1, needLevel: 20, useType: UseType.hunted, useParam: '50;1#20000&3041#5&3042#2' },
  }),
  thing(3078, '悟道珠', 'oyster-pearl', 4, '你打过的每一架，它都替你记着。带在身上，战斗中所得的经验也会存入珠中，存满后使用即可取出。', {
    ...{ stack: 1, needLevel: 20, useType: UseType.taught },
  }),

  thing(3031, '经验丹', 'pills', 3, '前辈的心得都熬在里面了。使用后获得50000点经验，但最多为本级所需的五分之一。', {
    useType: UseType.learn,
    useParam: '50000',
  }),
  thing(3032, '远行宝箱', 'locked-chest', 3, '驿站托运的箱子，收件人写着：有缘人。', {
    typeText: '宝箱',
    useType: UseType.box,
    useParam: '3005#5&3022#2&3041#3',
  }),
  thing(3033, '新手行囊', 'knapsack', 1, '村长亲手打的包袱，里面是他年轻时最想要的东西。', {
    typeText: '宝箱',
    useType: UseType.box,
    useParam: '3001#20&3002#20&3022#3',
  }),
  thing(410, '背包扩充券', 'swap-bag', 3, '裁缝铺的老手艺，能在行囊里多缝几个夹层。使用后增加1格背包。', { useType: UseType.cells }),

  thing(3047, '自动回收卡', 'powder-bag', 4, '收破烂的老张说：交给我，您只管往前走。使用后30天内可以自动回收装备。', {
    useType: UseType.autoRecycling,
  }),
  thing(3046, '悟道香', 'incense', 3, '香不长，够想明白一件小事。点燃后5分钟内不断获得经验。', { useType: UseType.incense }),

  thing(8236, '勋章经验', 'medal', 4, '前人把走过的路刻在里面。使用后经验池增加一成。', { useType: UseType.medal }),
  { ...thing(8237, '勋章经验', 'medal', 4, '村长亲手刻的，只赠有缘人。使用后经验池增加一成。', { useType: UseType.medal }), twin: 8236 },
  thing(8238, '招福符', 'clover', 4, '贴在胸口，运气就来了。半小时内，首领留下的东西多出两成。', { useType: UseType.luck }),

  material(3041, '精铁石', 'stone-pile', 2, '铁匠见了会眼睛发亮的好料子。'),
  material(3042, '武学残页', 'torn-page', 3, '只剩半页，却足够让人想上三天三夜。修炼技能时使用。'),
  material(3043, '狼牙', 'fangs', 0, '荒原狼的獠牙，药铺和孩子们都收。'),
  material(3044, '突破灵丹', 'fire-pill', 4, '关隘之前，借它一把火。技能突破时使用。'),
  material(3045, '灵尘', 'sparkles', 4, '圣灵抖落的微光，收在瓶里也不肯安静。强化圣灵时使用。'),
]);
