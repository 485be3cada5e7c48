// The hunt on the field: five tasks that follow each other, and one for every day.
import type { Rows } from '../../tables.ts';

const MAIN = 1;
/** The head of the hunters gives them; how they went he hears by himself. */
const giver = { fnpc: 11 };
export const rows: Rows<'task'> = {
  1: { id: 1, name: '初入荒原', type: MAIN, ...giver, goals: '1', tips4: '荒原的风，你已经习惯了。' },
  2: { id: 2, name: '林中异动', type: MAIN, ...giver, goals: '2', tips4: '林子里安静下来了。' },
  3: { id: 3, name: '旧营地', type: MAIN, ...giver, goals: '3', tips4: '旧营地终于又能生火了。' },
  4: { id: 4, name: '东边的吼声', type: MAIN, ...giver, goals: '4', tips4: '吼声停了，孩子们能睡个好觉。' },
  5: { id: 5, name: '风沙尽头', type: MAIN, ...giver, goals: '5', tips4: '风沙尽头，有什么醒了。' },
  6: { id: 6, name: '沉睡者', type: MAIN, ...giver, goals: '6', showboss: 1, tips4: '从今往后，荒原上都有你的名字。' },
  101001: { id: 101001, name: '每日巡猎', type: 101, goals: '11' },
};
