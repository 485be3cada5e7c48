// What else there is to do beside the tasks, each as long as its window is there and attempts are left.
import { Gate } from '../../activities/allDay.ts';
import type { Rows } from '../../tables.ts';

export const rows: Rows<'taskguide'> = {
  1: { id: 1, index: 1, condition: '10030', type: 35, disappear: 1, name: '[首领] 首领挑战', desc: '今日还能争夺归属', link: '1#549#10' },
  2: { id: 2, index: 2, condition: '10020', type: 2, disappear: 1, name: '[护送] 翠谷商路', desc: '商队在等护卫', link: '2#35300' },
  3: { id: 3, index: 3, condition: '10022', type: 1, disappear: 1, name: '[寻宝] 藏宝图', desc: '今日还能挖宝', link: `2#${Gate.events}` },
  4: { id: 4, index: 4, condition: '10008', type: 100, name: '[狩猎] 林边兽径', desc: '灰狼出没，随时可去', link: '2#3' },
  5: { id: 5, index: 5, condition: '10040', type: 100, name: '[战场] 神魔战场', desc: '各路高手云集', link: '2#8' },
  6: { id: 6, index: 6, condition: '10016', type: 25, name: '[组队] 兽巢', desc: '约上同伴，清剿巢穴', link: '1#644' },
};
