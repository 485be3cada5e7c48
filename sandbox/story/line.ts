// The main line: one small story from the first rabbit to the one who sleeps, and on to the second rebirth. Each new function comes with a task that uses it once. After that it waits at each further rebirth.
import { UIType } from '../../src/ui/uiTypes.ts';
import { Gate } from '../activities/allDay.ts';
import { CASKET } from '../activities/casketPrizes.ts';
import { MASTER } from '../activities/masterTrial.ts';
import { TRAVELS } from '../activities/travels.ts';
import { lordsOf, wilds } from '../maps/wilds.ts';
import { LAST, needOf, TOLD } from '../roles/trial.ts';
import { bookId } from '../tables/books.ts';
import { equipmentId } from '../tables/tiers.ts';

/** `by`: who gives it, a place of `mapnpc`. `gives`: "id#n&id#n", besides experience and potions. */
type Told = { level: number; name: string; by: number; say: string; praise: string; gives?: string };
export type Hunt = Told & { monsterId: number; count: number; text: string };
/** Done by any of these requests, once the server has granted it; `link` leads there, and what it takes comes with the task before. */
export type Deed = Told & {
  does: readonly string[];
  /** The rebirth, the level or the floor that is asked for. */
  to?: number;
  /** It can be done only while that runs. */
  activity?: number;
  text: string;
  link: string;
  points?: readonly Point[];
};
/** A part of the interface ("one|other": whichever is there), what to do there, and where the hand comes from: 1 above, 2 left, 3 below, 4 right. It stands on the window that `link` opens, or on that one. */
export type Point = readonly [target: string, text: string, direction?: 1 | 2 | 3 | 4, window?: number];
export type Step = Hunt | Deed;

/** The deed of whoever has felled that beast. */
export const felled = (monsterId: number): string => `felled ${monsterId}`;

/** Of one of those who lead that land. */
const lordsIn = (land: number) => wilds.flatMap((one) => (one.id === land ? lordsOf(one).map(felled) : []));

const [LUO, ELDER, SMITH, TRADER, TEACHER, CLERK, QIN] = [11, 1, 5, 4, 31, 33, 52];
const gear = (tier: number, ...slots: number[]) => slots.map((slot) => `${equipmentId(0, tier, slot)}#1`).join('&');

export const STORY: readonly Step[] = [
  {
    ...{ level: 1, name: '初入荒原', by: LUO, monsterId: 101, count: 8, text: '在营地东边猎野兔' },
    ...{ say: '新来的？先去东边草地活动活动筋骨。兔子跑得快，刀要更快。', praise: '荒原的风，你已经习惯了。' },
    gives: gear(0, 2),
  },
  {
    ...{
      level: 2,
      name: '留个名字',
      by: LUO,
      does: ['RoleModel.askCareerChange', 'WelfareModel.signIn'],
      text: '签到一次',
      link: '1#728#108',
      points: [['btn_checkin', '签到，领今天的口粮。']],
    },
    ...{ say: '猎户营有本册子，每天来的人都要画个押。画了押，就有一份口粮。', praise: '册子上多了一个新名字。' },
  },
  {
    ...{ level: 3, name: '会咬人的蘑菇', by: LUO, monsterId: 108, count: 20, text: '铲除西南草甸的毒菇' },
    ...{ say: '西南草甸上的蘑菇长了牙，采菇的孩子都不敢去了。铲掉它们，天黑前回来就行。', praise: '孩子们又提着篮子出门了。' },
    gives: gear(0, 3),
  },
  {
    ...{
      level: 5,
      name: '第一份工钱',
      by: LUO,
      does: ['DailyactiveModel.claim'],
      text: '在福利大厅领取活跃奖励',
      link: '1#604#1',
      points: [
        ['list_huoyue.0', '活跃够了，箱子就能打开。', 3],
        ['btn_get', '装进口袋。', 1, UIType.rewardList],
      ],
    },
    ...{ say: '干了活就该领工钱。福利大厅里记着你今天做了什么，去拿。', praise: '沉甸甸的，是自己挣的。' },
  },
  {
    ...{ level: 6, name: '林中异动', by: LUO, monsterId: 102, count: 40, text: '清理林边的灰狼' },
    ...{ say: '林子里的灰狼越来越不怕人了。去让它们记住人的味道。', praise: '林子里安静下来了。' },
    gives: gear(0, 6),
  },
  {
    ...{
      level: 8,
      name: '镇上来信',
      by: LUO,
      does: ['EmailModel.read', 'EmailModel.take', 'FriendModel.askToBeFriends'],
      text: '读一封信',
      link: '1#526',
      points: [['letters.0', '点开来信。']],
    },
    ...{ say: '驿使捎来了你的信。这种地方，有人惦记是福气。', praise: '信纸叠好，放进怀里。' },
    gives: '1#2000',
  },
  {
    ...{ level: 9, name: '狼群在怕什么', by: LUO, monsterId: 109, count: 20, text: '赶走路口石阵里的夜翼' },
    ...{ say: '狼不会自己往人这边走，除非后面有东西在赶。路口的石阵里，白天也有翅膀的声音。', praise: '路口亮了些，可赶狼的不止它们。' },
    gives: `1#3000&${gear(0, 7)}`,
  },
  {
    ...{
      level: 10,
      name: '行商的规矩',
      by: TRADER,
      does: ['StoreModel.buy'],
      text: '在行商处买一件东西',
      link: `2#${Gate.shop}`,
      points: [
        ['btn_g', '他把货都摆出来了，看看去。', 3, UIType.npcFunction],
        ['storeList.0.buyGro', '挑一样路上用得着的。', 1, UIType.npcStore],
        ['buyBtn', '点这里买下。', 4, UIType.buyItem],
      ],
    },
    ...{ say: '金币放着不会生金币。挑一样路上用得着的，我给你算实价。', praise: '钱多多笑得见牙不见眼。' },
  },
  {
    ...{
      level: 10,
      name: '并肩的人',
      by: ELDER,
      does: ['HeroModel.summon'],
      text: '召唤一位英雄',
      link: '1#764',
      points: [['btn_sure', '选好职业，召唤你的英雄。']],
    },
    ...{ say: '一个人走得快，两个人走得远。去找一位愿意与你同行的英雄。', praise: '从今天起，背后有人了。' },
    gives: '3042#6',
  },
  {
    ...{ level: 11, name: '两个人的狩猎', by: LUO, monsterId: 102, count: 20, text: '与英雄一起猎灰狼' },
    ...{ say: '带你的同伴去林子里走一圈，看看你们合不合拍。', praise: '还不错，就是抢得有点凶。' },
    gives: '3042#6',
  },
  {
    ...{
      level: 11,
      name: '传功',
      by: TEACHER,
      does: ['SkillModel.learn', 'SkillModel.breakThrough'],
      text: '提升一个技能',
      link: '1#501#3',
      points: [
        ['btn_raise', '在这里提升技能。', 4],
        ['btn_tp', '书页够了，再进一层。', 4, UIType.skills],
      ],
    },
    ...{ say: '力气人人都有，用法却要学。挑一门顺手的，再进一层。', praise: '这一招，比昨天快了半寸。' },
    gives: '3041#10',
  },
  {
    ...{
      level: 12,
      name: '百炼',
      by: SMITH,
      does: ['EquipModel.raiseStar'],
      text: '为一件装备强星',
      link: '1#513',
      points: [['upBtn', '选中装备，点这里强星。', 4]],
    },
    ...{ say: '铁要烧红了打，打完再烧。拿一件你常用的来，我教你强星。', praise: '炉火映在刃上，像一颗星。' },
    gives: gear(1, 3),
  },
  {
    ...{ level: 13, name: '旧营地', by: LUO, monsterId: 103, count: 25, text: '赶走西边旧营地的骷髅' },
    ...{ say: '西边的营地是我们搭的，现在住着骨头架子。去把地方要回来。', praise: '旧营地终于又能生火了。' },
    gives: `${gear(1, 2)}&2010101#2`,
  },
  {
    ...{
      level: 14,
      name: '轻装上路',
      by: SMITH,
      does: ['BagModel.recycle'],
      text: '回收用不上的装备',
      link: '1#671',
      points: [
        ['buttons.0', '选上粗制装备。', 3],
        ['btn_recycle', '一键回收，换成金币。'],
      ],
    },
    ...{ say: '背着一堆旧铁，走不远的。用不上的都拿来回炉，还能换几个钱。', praise: '背包轻了，脚步也轻了。' },
    gives: '3041#12&3043#3',
  },
  {
    ...{
      level: 15,
      name: '合二为一',
      by: SMITH,
      does: ['CompoundModel.composeBook', 'CompoundModel.compose', 'CompoundModel.composeTrigram'],
      text: '合成一件东西',
      // A potion: what equipment is made of has just been melted down.
      link: '1#518#0#1#1201',
      points: [
        ['btn1', '材料够了，就能合成。', 4],
        ['btn_sure', '合成一份试试。', 4, UIType.batchCompound],
      ],
    },
    ...{ say: '零碎的东西单个不值钱，合在一起就是另一回事。', praise: '手艺是偷学不来的，你学会了。' },
    gives: gear(1, 6),
  },
  {
    ...{ level: 16, name: '地下的声音', by: LUO, monsterId: 116, count: 18, text: '肃清营地南边地窖的黏怪' },
    ...{ say: '营地南边还有个地窖。夜里滴答滴答地响，像有谁在数数，数到十八就停。', praise: '不数了。' },
    gives: gear(1, 7),
  },
  {
    ...{
      level: 18,
      name: '有处可归',
      by: ELDER,
      does: ['UnionModel.found', 'UnionModel.askToJoin', 'UnionModel.accept'],
      text: '加入一个行会',
      link: '1#506',
      points: [['guilds.1.btn_apply', '这一家不用等申请。', 4]],
    },
    ...{ say: '翠谷的行会不大，可灯一直亮着。去找一个愿意给你留灯的地方。', praise: '门口的灯，也为你留了一盏。' },
    gives: '3005#5',
  },
  {
    ...{ level: 19, name: '狼王·啸月', by: LUO, monsterId: 111, count: 1, text: '击败狼王·啸月' },
    ...{ say: '赶着狼群走的就是它。小心，它的眼睛在夜里是亮的。', praise: '月亮照常升起，没有谁再对着它叫。' },
    gives: gear(1, 8),
  },
  {
    ...{
      level: 20,
      name: '点到为止',
      by: ELDER,
      does: ['duel'],
      text: '进行一场切磋',
      link: '1#590',
      points: [['btn_fight', '匹配一位对手。', 4]],
    },
    ...{ say: '打兽和打人是两回事。去王者争霸会会同道，输赢都不丢人。', praise: '抱拳，起身，拍拍土。' },
  },
  {
    ...{ level: 22, name: '营地之主', by: LUO, monsterId: 103, count: 25, text: '清剿旧营地剩下的骷髅' },
    ...{ say: '骨头架子又聚起来了，像在等谁发号施令。', praise: '没有等到。' },
    gives: '3003#10&92006#2&92001#20',
  },
  {
    ...{
      level: 25,
      name: '炉中火',
      by: SMITH,
      does: ['CastsoulModel.cast', 'GodcastModel.cast', 'AwakeModel.awaken', 'StarequipsModel.fuse'],
      text: '在熔炉锻造一次',
      link: '1#560',
      points: [['btn_up', '炉火正旺，来一次觉醒。']],
    },
    ...{ say: '我的炉子只认两样东西：好料，和有耐心的人。', praise: '火候刚好。' },
  },
  {
    ...{
      level: 26,
      name: '试炼',
      by: TEACHER,
      does: ['trial'],
      activity: MASTER,
      text: '领取一份试炼奖励',
      link: '1#512',
      points: [['list_goal.0.btn_get', '达成的目标，在这里领奖。']],
    },
    ...{ say: '你已经做了不少事。试炼碑上都刻着，去看看自己走了多远。', praise: '碑上的字，比你记得的多。' },
    gives: '2#50',
  },
  {
    ...{ level: 26, name: '东边的吼声', by: LUO, monsterId: 104, count: 16, text: '击碎东边吼叫的巨像' },
    ...{ say: '夜里东边总有石头在吼，孩子们不敢睡。你去看看，顺便让它闭嘴。', praise: '吼声小了些。' },
    gives: '3101#1',
  },
  {
    ...{
      level: 28,
      name: '人靠衣装',
      by: CLERK,
      does: ['TitleModel.wear', 'TitleModel.putOn', 'TitleModel.putIntoSlot', 'dress'],
      text: '换上一件装扮',
      link: '1#545',
      points: [['btn_put_take', '换上它。']],
    },
    ...{ say: '名声传出去了，总不能还穿着打兔子的衣裳。', praise: '镇上的人差点没认出来。' },
  },
  {
    ...{
      level: 28,
      name: '悬赏',
      by: ELDER,
      does: ['XuanshangModel.claim'],
      text: '完成一份悬赏',
      link: '1#595',
      points: [['btn_draw', '都已倒下，去领你的赏。']],
    },
    ...{ say: '镇口贴着悬赏，写的都是附近的祸害。揭一张，算你为镇上出力。', praise: '告示撕下来，换成一枚印章。' },
  },
  {
    ...{ level: 29, name: '会走的山', by: LUO, monsterId: 117, count: 14, text: '赶走石林边的推石小魔' },
    ...{ say: '石头自己不会走。去石林边上找找看，是谁在底下推。', praise: '山停了。' },
    gives: '1#5000',
  },
  {
    ...{
      level: 30,
      name: '买卖',
      by: TRADER,
      does: ['BourseModel.sell'],
      text: '在拍卖行上架一件物品',
      link: '1#591#0#4',
      points: [
        ['itemArr.0', '选一件用不上的。', 3],
        ['btn_puton', '价钱写好，就挂出去。', 1, UIType.putOnSale],
      ],
    },
    ...{ say: '你不要的，也许正是别人找的。挂到拍卖行去，价钱自己定。', praise: '牌子挂出去了，剩下的交给缘分。' },
  },
  {
    ...{ level: 31, name: '石魁·镇岳', by: LUO, monsterId: 112, count: 1, text: '击败石魁·镇岳' },
    ...{ say: '推石头的就是它。一座山的脾气，都长在它身上。', praise: '吼声停了，孩子们能睡个好觉。' },
    gives: '3003#20',
  },
  {
    ...{
      level: 33,
      name: '护送',
      by: ELDER,
      does: ['escort'],
      text: '护送一趟镖车',
      link: '2#35300',
      points: [
        ['btn_g', '接下一趟镖。', 3, UIType.npcFunction],
        ['btn_cancel', '先从低级镖车开始，不花钱。', 3],
      ],
    },
    ...{ say: '翠谷要过冬，粮在谷的那头。镖车走得慢，路上不太平。', praise: '粮到了，一粒没少。' },
    gives: '93951#1&3201#3',
  },
  {
    ...{
      level: 34,
      name: '奇遇',
      by: TRADER,
      does: ['ActivityModel.rollAdventure'],
      activity: TRAVELS,
      text: '掷一次奇遇骰',
      link: '1#577',
      points: [['btn_common', '掷一次看看。']],
    },
    ...{ say: '我年轻时靠一颗骰子走遍九州。送你一颗，看它带你去哪儿。', praise: '骰子停了，路还没有。' },
    gives: '93401#10&332101#1&2900101#1',
  },
  {
    ...{
      level: 35,
      name: '石中光',
      by: SMITH,
      does: ['JewelryinlayModel.inlay', 'JewelryinlayModel.inlayAll'],
      text: '镶嵌一颗宝石',
      link: '1#646',
      points: [
        ['btn_inlay', '先解开第一个孔。'],
        ['btn_all', '再一键镶嵌。'],
      ],
    },
    ...{ say: '宝石不是拿来看的。找个槽，嵌进去，它会替你挡刀。', praise: '光从石头里出来，落在你身上。' },
  },
  {
    ...{ level: 36, name: '风沙尽头', by: LUO, monsterId: 105, count: 45, text: '清剿风沙尽头的毒蛛' },
    ...{ say: '风沙尽头有毒蛛，一网一网地往这边结。趁还数得过来，动手。', praise: '网破了，后面还有一张更大的。' },
  },
  {
    ...{
      level: 38,
      name: '神匣',
      by: TRADER,
      does: ['ActivityModel.openCasketBox'],
      activity: CASKET,
      text: '翻开一次神匣',
      link: '1#707',
      points: [
        ['img_change', '先选三样想要的宝物。'],
        ['list_pick.0', '第一样。', 3],
        ['list_pick.1', '第二样。', 3],
        ['list_pick.2', '第三样。', 3],
        ['btn_sure', '就这三样。'],
        ['board.0', '翻开一个试试。', 3],
      ],
    },
    ...{ say: '这匣子我收了三年，一次都没敢开。你手气好，你来。', praise: '钱多多在旁边闭着眼睛。' },
  },
  {
    ...{ level: 39, name: '蛛后·千丝', by: LUO, monsterId: 115, count: 1, text: '击败蛛后·千丝' },
    ...{ say: '最大的那张网，中间坐着它。别看网，看它的脚。', praise: '千丝断尽，风沙也散了。' },
    gives: '93606#10',
  },
  {
    ...{
      level: 40,
      name: '幻兽',
      by: TEACHER,
      does: ['SoulPetModel.raise', 'SoulPetModel.show'],
      text: '唤醒一只幻兽',
      link: '1#587',
      points: [['btn_sj', '唤醒它。', 4]],
    },
    ...{ say: '走到这里的人，影子里都跟着点什么。叫它出来看看。', praise: '它打了个哈欠，蹭了蹭你的手。' },
  },
  {
    ...{ level: 41, name: '沙下的巢', by: LUO, monsterId: 105, count: 45, text: '清剿沙下蛛巢的毒蛛' },
    ...{ say: '蛛后死了，卵还在。这种事要做就做干净。', praise: '沙子终于只是沙子了。' },
  },
  {
    ...{
      level: 42,
      name: '迷失之地',
      by: ELDER,
      does: [181, 182].map(felled),
      text: '击败恶魔祭坛的恶魔',
      link: '1#583#4',
      points: [['btn_tz', '从这里进去。']],
    },
    ...{ say: '有些地方地图上没有，去过的人也说不清在哪儿。但确实有，还有恶魔守着。', praise: '你回来了，这就够了。' },
  },
  {
    ...{ level: 43, name: '魔军', by: ELDER, monsterId: 106, count: 40, text: '在荒原北口击退魔族小卒' },
    ...{ say: '荒原的北边是旧战场。那里的东西不该再站起来，可它们站起来了，已经到了北口。', praise: '第一道防线，守住了。' },
    gives: '91721#10',
  },
  {
    ...{
      level: 45,
      name: '斗转星移',
      by: TEACHER,
      does: ['LingqiModel.raise'],
      text: '提升一次斗转',
      link: '1#588',
      points: [['btn_jihuo', '点亮它。', 4]],
    },
    ...{ say: '抬头看，星星在动。跟着它们走一步，你会觉得身子轻一点。', praise: '一步，一颗星。' },
  },
  {
    ...{ level: 46, name: '骨将·无名', by: ELDER, monsterId: 113, count: 1, text: '击败骨将·无名' },
    ...{ say: '它生前也守过翠谷。让它歇下吧，替我们所有人。', praise: '它的剑，一直朝着北边。' },
  },
  {
    ...{
      level: 46,
      name: '四圣兽',
      by: TEACHER,
      does: ['beastTrial'],
      text: '通过青龙的第一道考验',
      link: '1#734#4',
      points: [['btn_go', '青龙要看你的身手。']],
    },
    ...{ say: '东西南北各有一位守着这片地。先去见青龙，它要看你的身手。', praise: '四个方向，同时起了风。' },
  },
  {
    ...{ level: 47, name: '最后的防线', by: ELDER, monsterId: 106, count: 40, text: '击溃魔军主力' },
    ...{ say: '它们在等那个睡着的东西醒来。别让它们等到。', praise: '魔军退了。可地还在抖。' },
  },
  {
    ...{
      level: 48,
      name: '四海同袍',
      by: CLERK,
      does: ['GamepvpModel.match', 'GamepvpModel.cancel'],
      text: '报名一场跨服战场',
      link: '1#318',
      points: [['btn_pp', '报名，等对手到齐。']],
    },
    ...{ say: '别的镇子也有人在守。去见见他们，打一场，再喝一杯。', praise: '原来灯火不止我们这一处。' },
  },
  {
    ...{ level: 49, name: '沉睡者', by: LUO, monsterId: 110, count: 1, text: '唤醒沉睡者·赤鳞' },
    ...{ say: '有些东西睡着比醒着好。可它醒了。别一个人去——除非你就是喜欢一个人。', praise: '从今往后，荒原上都有你的名字。' },
    gives: '91601#2',
  },
  {
    ...{
      level: 50,
      name: '转生',
      by: ELDER,
      does: ['RoleModel.rebirth'],
      text: '点亮一颗转生星',
      link: '1#507#1#1',
      points: [
        ['btn_dt', '从这里开始。', 2],
        ['btn3', '点亮第一颗星。', 2],
      ],
    },
    ...{ say: '故事讲完了，人还在。往前走一步，就是另一个故事的开头。', praise: '第一颗星亮了，还有九颗在等你。' },
    gives: '91601#90',
  },
  {
    ...{
      level: 51,
      name: '十星连珠',
      by: TEACHER,
      does: ['stars'],
      text: '点亮全部十颗转生星',
      link: '1#507#1#1',
      points: Array.from({ length: 24 }, (): Point => ['btn3|btn_dt', '一颗接一颗，十颗都要亮。', 2]),
    },
    ...{ say: '一颗星照不亮路，把剩下的也点上。', praise: '十颗星连成一线，像一扇门。' },
  },
  {
    ...{
      level: 52,
      name: '前世今生',
      by: TEACHER,
      does: ['rebirth'],
      text: '通过试炼，完成一转',
      link: '1#507#1#1',
      points: Array.from({ length: 3 }, (): Point => ['btn_wc|btn_go', '试炼在这里继续。', 4]),
    },
    ...{ say: '门后面站着的，是你走过的路。再走一遍，就过去了。', praise: '再睁眼，天地都低了一寸。' },
  },
  {
    ...{
      level: 54,
      name: '塔上的风',
      by: ELDER,
      does: ['tower'],
      text: '通过试炼之塔的一关',
      link: '1#686',
      points: [['btn_go', '从这一关开始。', 2]],
    },
    ...{ say: '试炼之塔有四十八关，一关一个首领。先上一层，听听上面的风声。', praise: '塔很高，你的路也还长。' },
  },
  {
    ...{
      level: 56,
      name: '第二张告示',
      by: ELDER,
      does: ['secondBounty'],
      text: '完成中级悬赏',
      link: '1#595',
      points: [['btn_draw', '两个都已倒下，去领你的赏。', 2]],
    },
    ...{ say: '镇口又贴了新告示，写的是蛛后和骨将。你认得它们。', praise: '镇口安静了，北边的风还没停。' },
  },
  {
    ...{ level: 57, name: '没走的人', by: LUO, monsterId: 106, count: 40, text: '赶走北口的残兵' },
    ...{ say: '魔军散了，还有一队在北口转圈，不知道是迷了路，还是在等谁。', praise: '是在等谁。现在不等了。' },
  },
  {
    ...{
      level: 58,
      name: '再上两层',
      by: ELDER,
      does: ['tower'],
      to: 3,
      text: '通过试炼之塔的第三关',
      link: '1#686',
      points: Array.from({ length: 2 }, (): Point => ['btn_go', '接着往上走。', 2]),
    },
    ...{ say: '它们等的人在哪儿，站高一点也许看得见。塔还在那儿，再上两层。', praise: '看见了。荒原外头还有荒原，有只眼睛亮着。' },
    gives: `${bookId(1, 1)}#1`,
  },
  {
    ...{
      level: 60,
      name: '半本残卷',
      by: QIN,
      does: ['WushuModel.practise'],
      text: '修炼一门战技',
      link: '1#499',
      points: [
        ['list.0', '挑一本战技书。', 3],
        ['btn_xiulian', '修炼它，落在哪个槽看缘分。', 4],
      ],
    },
    ...{ say: '要出远门？塔里捡来的旧书带上，字缺了一半。缺的那半，得自己打出来。', praise: '书合上了，招式留在手里。' },
  },
  {
    ...{
      level: 61,
      name: '没有主人的剑',
      by: SMITH,
      does: lordsIn(77),
      text: '击败莽荒兵冢的剑魂',
      link: '1#583#10',
      points: [['btn_go', '从这里过去。']],
    },
    ...{ say: '荒原外头有片兵冢，埋的都是我师父打的剑。最老的那把还在找主人，脾气很大。', praise: '它没跟你走，可也不闹了。' },
  },
  {
    ...{
      level: 63,
      name: '发光的东西',
      by: TRADER,
      does: lordsIn(73),
      text: '击败迷失圣地的拾光·金爪',
      link: '1#583#0',
      points: [['btn_go', '它的窝就在那头。']],
    },
    ...{
      say: '迷失圣地有只金毛狼，见着发光的就往窝里拖。我丢过一面铜镜，你要是看见了——算了，归你。',
      praise: '铜镜没找着，别的倒找着不少。',
    },
  },
  {
    ...{ level: 65, name: '沙子又动了', by: LUO, monsterId: 105, count: 55, text: '扫清风沙里的毒蛛' },
    ...{ say: '沙子底下又有东西在结网，往外头那片荒原结。像是在给谁铺路。', praise: '路断了，蛛网挂在刀上，怪好看的。' },
  },
  {
    ...{
      level: 66,
      name: '不肯睡的',
      by: ELDER,
      does: lordsIn(78),
      text: '击败莽荒宝库的金睛·不眠',
      link: '1#583#11',
      points: [['btn_go', '那只眼睛还睁着。']],
    },
    ...{ say: '叫醒沉睡者的就是它。守了一千年宝库，自己不睡，也不让别人睡。', praise: '它总算睡着了。走路轻一点。' },
  },
  {
    ...{ level: 68, name: '送它们回家', by: ELDER, monsterId: 106, count: 60, text: '送走北口最后的魔军' },
    ...{ say: '没人再喊它们起床，北口那些小卒连回去的路都忘了。送它们一程，客气点。', praise: '北口空了，孩子们在那儿放风筝。' },
    gives: '91601#160',
  },
  {
    ...{
      level: 70,
      name: '又见星门',
      by: TEACHER,
      does: ['stars'],
      to: 2,
      text: '再点亮十颗转生星',
      link: '1#507#1#1',
      points: Array.from({ length: 24 }, (): Point => ['btn3|btn_dt', '还是那十颗，从头点起。', 2]),
    },
    ...{ say: '上回那扇门，你是撞过去的。这回慢一点，看清楚了再走。', praise: '十颗星都认得你了。' },
  },
  {
    ...{
      level: 70,
      name: '第二世',
      by: TEACHER,
      does: ['rebirth'],
      to: 2,
      text: '通过试炼，完成二转',
      link: '1#507#1#1',
      points: Array.from({ length: 3 }, (): Point => ['btn_wc|btn_go', '试炼在这里继续。', 4]),
    },
    ...{ say: '门后面还是那条路，走路的人换了。', praise: '天地又低了一寸。也许是你长高了。' },
  },
];
/** What follows the story teaches nothing: whoever comes so far grows by herself. */
const level = STORY.at(-1)?.level ?? 1;
/** Until the level of the next rebirth a task leads to where one grows, and then one to its trial. */
const later = Array.from({ length: LAST - TOLD }, (_, i): Deed[] => {
  const [star, need] = [TOLD + i + 1, needOf(TOLD + i)];
  const grow: Deed = {
    ...{ level, name: `${need}级见`, by: ELDER, does: ['level'], to: need, text: `升到${need}级，去神魔战场历练`, link: '2#8#107' },
    ...{ say: `下一次转生，在${need}级等你。路不急着走，神魔战场上有的是陪练。`, praise: '到了？茶还热着，喝一口再走。' },
  };
  const rebirth: Deed = {
    ...{ level, name: `第${star}转`, by: TEACHER, does: ['rebirth'], to: star, text: `通过试炼，完成${star}转`, link: '1#507#1#1' },
    ...{ say: '还是那扇门。你熟，我就不送了。', praise: '门口的草，又高了一截。' },
  };
  return need > needOf(TOLD + i - 1) ? [grow, rebirth] : [rebirth];
});
export const LINE: readonly Step[] = [...STORY, ...later.flat()];
/** The potions that come with each task: small ones, later middle ones. */
export const potionsAt = (level: number): string => (level < 30 ? '3001#3' : '3003#5');
export const isHunt = (step: Step): step is Hunt => 'monsterId' in step;
