// Who stands on the maps to be talked to: looks, place and words.
import { NpcFunction } from '../../src/npc/ids.ts';
import type { NpcRow } from '../../src/tables/tasks.ts';
import { UIType } from '../../src/ui/uiTypes.ts';
import { field } from '../maps/field.ts';
import { town } from '../maps/town.ts';
import type { Spot } from '../maps/types.ts';

/** `at` is the number of its place, `dir` where it looks. */
type Person = NpcRow & Spot & { at: number; mapId: number; dir: number };
const [GUARD, ELDER, MERCHANT, HERBALIST, SMITH, SCRIBE] = [6001, 6002, 6003, 6004, 6005, 6006];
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

export const people: readonly Person[] = [
  inTown(1, 33, 25, {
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
  inTown(2, 39, 25, {
    id: 300002,
    name: '驿使·青鸾',
    model: SCRIBE,
    window: UIType.npcDeliver,
    little: '传送',
    title: '传送驿站',
    depiction: '想去哪里？说个名字，眨眼就到。',
    deliver: '城镇#1&荒原猎场#2#3#4#5#6#7&战场#8',
  }),
  inTown(3, 30, 30, {
    id: NpcFunction.yishi,
    name: '药师·苏木',
    model: HERBALIST,
    window: UIType.npcFunction,
    little: '治疗',
    title: '药师',
    depiction: '坐下，别动。伤口我看得见，疼不疼只有你知道。<br>一炷香换一次药，不收钱；急着走，就得用好药了。',
  }),
  inTown(4, 41, 29, {
    id: NpcFunction.npcstore,
    name: '行商·钱多多',
    model: MERCHANT,
    window: UIType.npcFunction,
    little: '商店',
    title: '行商',
    depiction: '货还在路上呢！驴子走得慢，我催了它三回，它瞪了我四回。',
    button: '看看货物',
  }),
  inTown(5, 30, 23, {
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
  }),
  inTown(6, 34, 13, {
    id: 300006,
    name: '守卫·赵铁',
    model: GUARD,
    dialog: 18,
    little: '守卫',
    title: '北门守卫',
    depiction: '出了这道门就是荒原。本事够了，我送你一程；不够，就自己走过去。',
    deliver: '2#3#4#5#6#7',
  }),
  inTown(7, 43, 25, {
    id: 300007,
    name: '掌库·闻香',
    model: ELDER,
    window: 542,
    little: '仓库',
    title: '仓库管理员',
    depiction: '放进来是什么样，取出去还是什么样。',
  }),
  inTown(8, 28, 27, {
    id: 300008,
    name: '老铁头',
    model: SMITH,
    window: 671,
    little: '回收',
    title: '装备回收',
    depiction: '旧家伙别扔，炉子吃得下。',
  }),
  inTown(31, 27, 24, {
    id: 300031,
    name: '传功长老·柳一',
    model: ELDER,
    window: UIType.talents,
    little: '天赋',
    title: '传功长老',
  }),
  inTown(32, 44, 29, {
    id: 300032,
    name: '灵使·阿萤',
    model: SCRIBE,
    window: UIType.guardians,
    little: '守护',
    title: '守护灵使',
  }),
  onField(11, 53, 82, {
    id: 300011,
    name: '猎户头子·老罗',
    model: SMITH,
    dialog: 2,
    little: '猎户',
    title: '猎户头子',
    depiction: '皮子我收，故事我听，牛皮别吹。<br>猎物在哪儿我都记着，挑一个地方，我带你走近道。',
    deliver: '1&南边和林子#3#4|1&东边和北边#5#6|2&回镇上歇脚#1',
  }),
  onField(12, 47, 50, {
    id: 300012,
    name: '引兽人·阿蛮',
    model: HERBALIST,
    dialog: 20,
    little: '引兽人',
    title: '引兽人',
    depiction: '我吹一声哨子，它们就来。来的是兔子还是蜘蛛，你自己挑；打不打得过，我可不管。',
    button: '引来岩石巨像#引来风沙毒蛛',
    param: '104#105',
  }),
];
