// The hunt on the field: five tasks that follow each other, and one for every day.
import type { Rows } from '../../tables.ts';

const MAIN = 1;
/** The head of the hunters gives them; how they went he hears by himself. */
const giver = { fnpc: 11 };
export const rows: Rows<'task'> = {
  1: {
    id: 1,
    name: '初入荒原',
    type: MAIN,
    ...giver,
    goals: '1',
    rewards: '3001#5',
    tip3: '新来的？先去南边活动活动筋骨。兔子跑得快，刀要更快。',
    tips4: '荒原的风，你已经习惯了。',
  },
  2: {
    id: 2,
    name: '林中异动',
    type: MAIN,
    ...giver,
    goals: '2',
    rewards: '3001#8&3002#4',
    tip3: '林子里的灰狼越来越不怕人了。打八只，让它们记住人的味道。',
    tips4: '林子里安静下来了。',
  },
  3: {
    id: 3,
    name: '旧营地',
    type: MAIN,
    ...giver,
    goals: '3',
    rewards: '1#3000&3041#2',
    tip3: '西边的营地是我们搭的，现在住着骨头架子。去把地方要回来。',
    tips4: '旧营地终于又能生火了。',
  },
  4: {
    id: 4,
    name: '东边的吼声',
    type: MAIN,
    ...giver,
    goals: '4',
    rewards: '1#5000&3041#3',
    tip3: '夜里东边总有石头在吼，孩子们不敢睡。你去看看，顺便让它闭嘴。',
    tips4: '吼声停了，孩子们能睡个好觉。',
  },
  5: {
    id: 5,
    name: '风沙尽头',
    type: MAIN,
    ...giver,
    goals: '5',
    rewards: '1#8000&3042#1',
    tip3: '风沙尽头有毒蛛，一网一网地往这边结。趁还数得过来，动手。',
    tips4: '风沙尽头，有什么醒了。',
  },
  6: {
    id: 6,
    name: '沉睡者',
    type: MAIN,
    ...giver,
    goals: '6',
    rewards: '1#20000&3044#1',
    tip3: '有些东西睡着比醒着好。可它醒了。别一个人去——除非你就是喜欢一个人。',
    showboss: 1,
    tips4: '从今往后，荒原上都有你的名字。',
  },
  101001: { id: 101001, name: '每日巡猎', type: 101, goals: '11', rewards: '1#2000&3001#5' },
};
