// What the famous talked about before the player came, the oldest first. Without a speaker it is the system.
type Said = { type: number; content: string; who?: string; itemInfoBeans?: { itemId: number }[]; rank?: number };

export const smallTalk: readonly Said[] = [
  { type: 1, who: '青衫客', content: '猎场东边的狼王又出来了，谁来搭把手？' },
  { type: 1, who: '剑吹雪', content: '来了来了#012', rank: 1 },
  { type: 4, who: '孤舟钓叟', content: '老朽在溪边坐了一天，一条鱼也没有#031' },
  { type: 1, who: '沈醉花荫', content: '雪莲丹', itemInfoBeans: [{ itemId: 3007 }] },
  { type: 1, who: '铁马冰河', content: '这丹药哪里来的？教教我吧', rank: 7 },
  { type: 3, content: "受了伤，可以去镇上找<font color='#01f801'>药师·苏木</font>免费治疗。" },
  { type: 1, who: '小楼听雨', content: '新来的朋友，先跟老罗把任务做完，升级最快#005' },
];
