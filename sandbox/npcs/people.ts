// Who stands on the maps to be talked to: looks, place and words.
import { NpcFunction, NpcId } from '../../src/npc/ids.ts';
import type { NpcRow } from '../../src/tables/tasks.ts';
import { UIType } from '../../src/ui/uiTypes.ts';
import { Gate, ISLAND_RACE } from '../activities/allDay.ts';
import { GuildBattle } from '../battles/plays.ts';
import { sites } from '../battles/sites.ts';
import { castles, GATEKEEPER, island } from '../maps/battlefields.ts';
import { field } from '../maps/field.ts';
import { town } from '../maps/town.ts';
import type { Spot } from '../maps/types.ts';
import { valleys } from '../maps/valley.ts';
import { GARDEN } from '../tables/duplicate/garden.ts';
import { told as floors } from '../towers/floors.ts';
import { rooms } from './rooms.ts';

/** What the two lead to who let people into battles and into events: numbers of instances and plays. */
const BATTLES = [
  25001, // island
  26001, // contest
  69001, // canyon
  33001, // guilds across servers
  GuildBattle.prize,
  GuildBattle.territory,
];
const EVENTS = [
  17001, // treasure dig
  7001, // defence of the gate
  8001, // the same against leaders
  10001, // pigs with gifts
  34001, // the undead
  42001, // boss of all servers
  11, // the altar's two courts
  12,
  GARDEN,
  14, // the gorge of all servers
];
/** `at` is the number of its place, `dir` where it looks. */
type Person = NpcRow & Spot & { at: number; mapId: number; dir: number };
const [GUARD, ELDER, MERCHANT, HERBALIST, SMITH, SCRIBE, ARMOURER, HUNTER, WEAVER] = [6001, 6002, 6003, 6004, 6005, 6006, 6007, 6008, 6009];
/** Toward whoever comes up the middle. */
const facing = (x: number, middle: number) => (x < middle ? 1 : 7);

const inTown = (at: number, x: number, y: number, row: NpcRow): Person => ({
  at,
  mapId: town.id,
  x,
  y,
  dir: facing(x, town.born.x),
  ...row,
});
const onField = (at: number, x: number, y: number, row: NpcRow): Person => ({
  at,
  mapId: field.id,
  x,
  y,
  dir: facing(x, field.born.x),
  ...row,
});

const onRoad = (at: number, road: number, row: NpcRow): Person => ({ at, mapId: valleys[road]?.id ?? 0, x: 23, y: 84, dir: 7, ...row });
const escorts = { model: GUARD, window: UIType.npcFunction, little: '押镖', title: '镖头' };

/** They only mark the strongholds of the island. */
const keepers = sites.map(({ npcid, name, posX, posY }): Person => {
  return { at: npcid, mapId: island.id, x: posX, y: posY, dir: 4, id: 300_300 + npcid, name, model: SCRIBE };
});

const palaceGuard = {
  ...{ name: '宫门守将·铁衣', model: GUARD, dialog: 2, little: '宫门', title: '宫门守将', deliver: '2&入宫#1' },
  depiction: '石像站着，我也站着，谁都别想过去。<br>石像倒了，我只认推倒它的那家行会。',
};

export const people: readonly Person[] = [
  ...keepers,
  inTown(96, 45, 54, {
    ...{ id: NpcFunction.qmxbsz, name: '仙岛引路人·浮槎', model: ELDER, window: UIType.npcFunction, little: '仙岛', title: '仙岛争夺' },
    depiction: '岛上有五座石台，在圈里站稳八秒就是行会的。<br>守在圈里的人，积分加倍。五分钟一场，四家行会抢。',
    button: '前往仙岛',
    param: String(ISLAND_RACE),
  }),
  ...castles.map(({ id: mapId }, i): Person => ({ at: 101 + i, mapId, ...GATEKEEPER, dir: 4, id: NpcId.voskhg, ...palaceGuard })),
  onRoad(81, 0, {
    ...{ id: NpcFunction.yabiao, name: '镖头·岳山', ...escorts, button: '接取镖车' },
    depiction: '货比人金贵，人比货麻烦。<br>跟紧镖车，你停它也停；走远了，它就不认得你了。',
  }),
  onRoad(82, 1, {
    ...{ id: NpcFunction.yabiaoKF, name: '总镖头·岳海', ...escorts, button: '跨服货运' },
    depiction: '这条路上什么人都有，包括想要你货的人。<br>赚得多，丢得也快。',
  }),
  inTown(1, 32, 28, {
    id: 300001,
    name: '村长·陶然',
    model: ELDER,
    dialog: 4,
    little: '村长',
    title: '村长',
    depiction: [
      '翠谷镇三面是山，一面是路。你从路上来，总有一天也要从路上走。<br>走之前，有什么想问的？',
      '北边是荒原猎场，野兽一年比一年多。猎户头子在猎场口支了摊子，接他的活，既能练手，也能换口饭吃。',
      '那棵树比镇子还老。谁在树下许过愿，谁就得回来还愿——所以出门的人，多半都回来了。',
    ].join('&'),
    button: '&我该去哪里？&那棵开花的树',
    deliver: '2',
  }),
  inTown(2, 39, 28, {
    id: 300002,
    name: '驿使·青鸾',
    model: SCRIBE,
    window: UIType.npcDeliver,
    little: '传送',
    title: '传送驿站',
    depiction: '想去哪里？说个名字，眨眼就到。',
    deliver: `城镇#1&荒原猎场#2#3#4#5#6#7&战场#8&修行#${Gate.magicTower}#${Gate.lairs}#${Gate.training}`,
  }),
  inTown(3, 30, 35, {
    id: NpcFunction.yishi,
    name: '药师·苏木',
    model: HERBALIST,
    window: UIType.npcFunction,
    little: '治疗',
    title: '药师',
    depiction: '坐下，别动。伤口我看得见，疼不疼只有你知道。<br>一炷香换一次药，不收钱；急着走，就得用好药了。',
  }),
  inTown(4, 40, 35, {
    id: NpcFunction.npcstore,
    name: '行商·钱多多',
    model: MERCHANT,
    window: UIType.npcFunction,
    little: '商店',
    title: '行商',
    depiction: '货到了，驴子也到了，都在后头歇着。看上什么只管挑，价钱好商量——商量完还是这个价。',
    button: '看看货物',
  }),
  inTown(5, 31, 22, {
    id: 300005,
    name: '铁匠·石敢当',
    model: SMITH,
    dialog: 4,
    little: '铁匠',
    title: '铁匠铺',
    depiction: [
      '炉子热着，有话快说。',
      '怪物身上掉的家伙，别嫌旧。打开行囊比一比，绿箭头朝上的就穿上，剩下的回收了换金币。',
      '精铁石，越多越好。你攒着，总有用得上的一天。',
    ].join('&'),
    button: '&怎么挑装备？&你缺什么料子？',
    // What he is short of, and where it is found.
    wayGet: '3041#3041&3042#3042&3044#3044',
  }),
  inTown(6, 32, 13, {
    id: 300006,
    name: '守卫·赵铁',
    model: GUARD,
    dialog: 18,
    little: '守卫',
    title: '北门守卫',
    depiction: '出了这道门就是荒原。本事够了，我送你一程；不够，就自己走过去。',
    deliver: '2#3#4#5#6#7',
  }),
  inTown(7, 46, 26, {
    id: 300007,
    name: '掌库·闻香',
    model: ELDER,
    window: UIType.storage,
    little: '仓库',
    title: '仓库管理员',
    depiction: '放进来是什么样，取出去还是什么样。',
  }),
  inTown(8, 26, 26, {
    id: 300008,
    name: '老铁头',
    model: SMITH,
    window: UIType.recycling,
    little: '回收',
    title: '装备回收',
    depiction: '旧家伙别扔，炉子吃得下。',
  }),
  inTown(31, 31, 40, {
    id: 300031,
    name: '传功长老·柳一',
    model: ELDER,
    window: UIType.talents,
    little: '天赋',
    title: '传功长老',
  }),
  inTown(32, 47, 41, {
    id: 300032,
    name: '灵使·阿萤',
    model: SCRIBE,
    window: UIType.guardians,
    little: '守护',
    title: '守护灵使',
  }),
  inTown(33, 41, 22, {
    id: 300033,
    name: '司礼·文心',
    model: SCRIBE,
    dialog: 17,
    little: '福利',
    title: '司礼',
    depiction: '来得勤的有礼，来得久的也有礼。<br>想换个活法，或是忘了规矩，也来找我。',
    button: '新手宝典&领取福利&职业转换&江湖规矩',
    param: `${UIType.handbook}&${UIType.welfare}&${UIType.careerChange}&${UIType.guideRules}`,
  }),
  inTown(41, 21, 27, {
    id: 300041,
    name: '炼器师·欧冶',
    model: ARMOURER,
    dialog: 17,
    little: '炼器',
    title: '炼器坊',
    depiction: '铁有铁的脾气，魂有魂的脾气。<br>我只会两样：哄铁，哄魂。你要哪样？',
    button: '装备炼魂&神器炼魂&特戒炼魂&生肖炼魂&弑神炼魂&圣兽炼魂&装备投保&装备附魔&神盾合成',
    param: [...[1, 2, 3, 4, 5, 6].map((kind) => `${UIType.nirvana}#${kind}`), UIType.insurance, UIType.enchants, UIType.shields].join('&'),
  }),
  inTown(42, 15, 27, {
    id: 300042,
    name: '刻字人·仓石',
    model: SCRIBE,
    dialog: 17,
    little: '铭文',
    title: '铭文师',
    depiction: '字刻深了伤甲，刻浅了伤人。<br>石头里也有字，切开之前，它自己都不知道。',
    button: '铭文镶嵌&原石切割&铭文回收',
    param: `574&${UIType.stoneCutting}&625`,
  }),
  inTown(43, 25, 41, {
    id: 300043,
    name: '苦行僧·无垢',
    model: ELDER,
    dialog: 17,
    little: '淬体',
    title: '淬体',
    depiction: '别人练拳，我练挨打。<br>挨到不疼的那天，身子就是自己的了。',
    button: '淬炼体魄',
    param: '617',
  }),
  inTown(44, 27, 14, {
    id: 300044,
    name: '猎魂人·小棠',
    model: HERBALIST,
    dialog: 17,
    little: '图鉴',
    title: '怪物图鉴',
    depiction: '我把它们都画下来了，一只不漏。<br>有兽魂的话，画会动。',
    button: '怪物图鉴&灵魂共鸣&组队探巢',
    param: `${UIType.atlas}&650&${UIType.nests}`,
  }),
  inTown(52, 40, 57, {
    id: 300052,
    name: '点将官·秦川',
    model: GUARD,
    dialog: 17,
    little: '封号',
    title: '点将官',
    depiction: '名字是爹娘给的，封号是自己挣的。<br>军功拿来，我给你刻上去。',
    button: '晋升封号&神宝&修习天赋&修炼战技&天赋树',
    param: `557&${UIType.divineTreasure}&${UIType.talents}&${UIType.warSkills}&${UIType.talentTree}`,
  }),
  inTown(53, 21, 32, {
    id: 300053,
    name: '布阵人·踏歌',
    model: WEAVER,
    dialog: 17,
    little: '法阵',
    title: '布阵人',
    depiction: '脚下有阵，背后就有翅膀。<br>一步一印，都给你记在地上。',
    button: '法阵&足迹&衣橱',
    param: '515&515#2&545',
  }),
  inTown(46, 49, 62, {
    id: 300046,
    name: '国战使·季札',
    model: GUARD,
    dialog: 17,
    little: '国战',
    title: '国战使',
    depiction: '七国都在招人，旗子比人还多。<br>先报名，再挑一面旗；挑好了，就去皇城。',
    button: '国战报名&国战战场',
    param: '319&318#1#6',
  }),
  inTown(51, 16, 36, {
    id: 300051,
    name: '守炉人·冷泉',
    model: GUARD,
    dialog: 17,
    little: '剑与丹',
    title: '守炉人',
    depiction: '左手的炉子炼丹，右手的炉子养剑。<br>哪只手都不能停，所以你得自己拿。',
    button: '七星剑阵&神木鼎&战将名录&神兵&残片合成&铭片合成',
    param: `${UIType.swordArray}&327&${UIType.warriors}&${UIType.divineWeapons}&${UIType.composeWeapons}#1&${UIType.composeWeapons}#2`,
  }),
  inTown(61, 51, 27, {
    id: 300061,
    name: '古董商·老夏',
    model: MERCHANT,
    dialog: 17,
    little: '珍材',
    title: '珍材铺',
    depiction: '龙血结的晶，轮回里捡的料。<br>不问来处，只问价钱。',
    button: '珍稀材料&轮回商店&黑市&寄售行',
    param: `${UIType.materialStore}&${UIType.rebirthStore}&540&${UIType.consignment}`,
  }),
  inTown(73, 46, 14, {
    id: 300073,
    name: '围猎使·天弓',
    model: GUARD,
    dialog: 25,
    little: '围剿异兽',
    title: '围猎使',
    depiction: '异兽每周换一副皮囊，仇却记得清清楚楚。{0}。',
    button: '领取任务#侠义商店',
  }),
  inTown(72, 45, 9, {
    id: 300072,
    name: '守塔人·十七',
    model: ELDER,
    window: UIType.magicTower,
    little: '魔塔',
    title: '通天魔塔',
    depiction: '塔有多高？我守了十七年，还没见人从顶上下来。<br>每通过一层，都能带走一件宝藏；全部大奖，塔里都给你留着。',
    button: floors,
  }),
  inTown(71, 53, 32, {
    id: 300071,
    name: '执榜人·夜航',
    model: SCRIBE,
    dialog: 17,
    little: '榜单',
    title: '执榜人',
    depiction: '榜上的名字，有人想划掉，有人想写上去。<br>你是哪一种？',
    button: '首领挑战&除魔任务&晶核任务&王者争霸&试炼之塔&通天魔塔&玲珑塔',
    param: `532&678&531&590&${UIType.trialTower}&${UIType.magicTower}&703`,
  }),
  inTown(45, 10, 30, {
    id: 300045,
    name: '守龙人·敖白',
    model: ELDER,
    dialog: 17,
    little: '龙皇',
    title: '守龙人',
    depiction: '龙不在天上，在你身上：一只角，两颗牙，十样凑齐，它就醒了。<br>雷神的家伙和老装备的传说，也归我看着。',
    button: '龙皇装备&雷神装备&装备传说',
    param: '755&318#5&329',
  }),
  inTown(74, 42, 47, {
    id: 300074,
    name: '炼血人·赤松',
    model: HERBALIST,
    dialog: 1,
    little: '炼体',
    title: '炼体',
    depiction: '血要热，骨要硬，两样都是打出来的。<br>去会会那几个不讲理的，回来我替你换血。',
    duplicateId: '43001#43002#43003',
  }),
  inTown(75, 41, 40, {
    id: 300075,
    name: '教头·石开',
    model: GUARD,
    dialog: 26,
    little: '教头',
    title: '演武教头',
    depiction: '招式我不教，我只教站着不倒。<br>站稳了，再去和它们单打独斗。',
    duplicateId: '43004#43005#43006',
  }),
  inTown(76, 57, 27, {
    id: 300076,
    name: '会员管事·福来',
    model: MERCHANT,
    dialog: 16,
    little: '会员',
    title: '会员管事',
    depiction: [
      '会员的事都归我管。工资一天一发，过了今天，就只有明天的了。',
      '月度会员有随身仓库和随身回收；灵宠会员的宠物会替你捡东西；霸主会员，样样都有。',
      '手里有几张卡，就按最高的那张发。贵族等级升上去，会员卡自会送到。',
    ].join('&'),
    button: '会员有什么好处？&工资怎么算？&领取工资',
  }),
  inTown(77, 30, 61, {
    id: 300077,
    name: '战场校尉·霍平',
    model: GUARD,
    dialog: 1,
    little: '战场',
    title: '战场校尉',
    depiction: '进去的时候并肩，出来的时候吹牛。<br>人不够不要紧，我手下的人会补上；骨头不够硬，先去练练再来。',
    duplicateId: BATTLES.join('#'),
  }),
  inTown(83, 24, 61, {
    ...{ id: NpcId.kuafuqxzl, name: '掌旗使·韩烈', model: SCRIBE, dialog: 2, little: '逐鹿', title: '群雄逐鹿' },
    depiction: '旗子我扛着，仗你们去打。<br>两个行会，各出四人；谁倒得少，旗就往谁家走。',
    deliver: '2&代表行会出战#1',
  }),
  inTown(99, 33, 66, {
    ...{
      id: NpcId.VOSKEntrance,
      name: '攻城令·百里川',
      model: GUARD,
      dialog: 2,
      little: '攻城',
      title: '主城争霸',
      deliver: '2&前往主城#1',
    },
    depiction: '每十分钟开一次城门，六分钟后关上。<br>推倒石像，进宫，坐稳王座。听着简单，对吧？',
  }),
  inTown(98, 43, 62, {
    ...{ id: NpcFunction.ostel, name: '镇尉·石三', model: GUARD, window: UIType.npcFunction, little: '乱战', title: '起始镇乱战' },
    depiction: '当年镇子还叫起始镇的时候，街上天天打架。<br>我把那条街留着。四分钟，各打各的，谁站到最后谁请客。',
    button: '进入起始镇',
  }),
  inTown(85, 62, 26, {
    ...{ id: NpcFunction.banghui, name: '行会执事·周全', model: SCRIBE, window: UIType.npcFunction, little: '行会', title: '行会执事' },
    depiction: '行会的门朝里开，外人推不动。<br>你是哪家的？报上名来，我领你进去。',
    button: '前往行会驻地',
  }),
  inTown(86, 62, 32, {
    ...{ id: NpcFunction.shenlong, name: '龙神祭司·青瑶', model: ELDER, window: UIType.npcFunction, little: '神龙', title: '神龙庇佑' },
    depiction: '龙每天只醒一次，醒来只看一眼。<br>被它看过的人，半个时辰里谁都不怕。',
    button: '接受庇佑',
  }),
  inTown(78, 39, 14, {
    id: 300078,
    name: '巡猎使·长庚',
    model: SMITH,
    dialog: 26,
    little: '巡猎',
    title: '巡猎使',
    depiction: '哪里有怪事，我的马就往哪里跑。<br>挑一处，我带你去；东西归你，故事归我。',
    duplicateId: EVENTS.join('#'),
  }),
  inTown(79, 31, 47, {
    id: 300079,
    name: '武馆主·古松',
    model: ELDER,
    dialog: 19,
    little: '练功房',
    title: '练功房',
    depiction: [
      '每十秒可得经验：初级{0}，中级{1}，高级{2}。<br>你有金币{3}，灵符{4}。',
      '一间房，十分钟，时间一到就送你出来。站着也长功夫，动手长得更快。<br>好房间要收房钱，中途离开不退。',
    ].join('&'),
    button: '初级练功房#免费&中级练功房#2万金币&高级练功房#50灵符',
    deliver: rooms.map(({ place }) => place).join('#'),
  }),
  inTown(87, 22, 15, {
    id: NpcId.tujianNpc,
    name: '招魂人·阿棠',
    model: HERBALIST,
    dialog: 2,
    little: '游魂',
    title: '招魂人',
    depiction: '姐姐画兽，我招兽魂。它们跑得快，你得更快。<br>捉到的魂，拿去点亮图鉴。',
    deliver: '2&前往游魂原#1',
    duplicateId: '11001',
  }),
  inTown(84, 27, 9, {
    id: NpcId.sfmz,
    name: '守钥人·老魏',
    model: ELDER,
    dialog: 2,
    little: '镇魂殿',
    title: '守钥人',
    depiction: '殿里那位不爱说话，只爱动手。<br>一天赢他三回，他就不再给东西了。',
    deliver: '2&进入镇魂殿#1',
  }),
  onField(13, 58, 60, {
    id: 300013,
    name: '守望人·沉舟',
    model: GUARD,
    dialog: 21,
    little: '守望人',
    title: '守望人',
    depiction: '它睡着的时候，这片荒原才是荒原。<br>醒了就去会会它，别贪，一天能带走的就那么多。',
    deliver: '7',
  }),
  onField(11, 53, 82, {
    id: 300011,
    name: '猎户头子·老罗',
    model: HUNTER,
    dialog: 2,
    little: '猎户',
    title: '猎户头子',
    depiction: '皮子我收，故事我听，牛皮别吹。<br>猎物在哪儿我都记着，挑一个地方，我带你走近道。',
    deliver: '1&林子和旧营地#3#4|1&东边和北边#5#6|2&回镇上歇脚#1',
  }),
  onField(12, 47, 50, {
    id: 300012,
    name: '引兽人·阿蛮',
    model: HERBALIST,
    dialog: 20,
    little: '引兽人',
    title: '引兽人',
    depiction: '我吹一声哨子，它们就来。来的是会走的石头还是沙里的毒蛛，你自己挑；打不打得过，我可不管。',
    button: '引来岩石巨像#引来风沙毒蛛',
    param: '104#105',
  }),
];
