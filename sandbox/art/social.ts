// Pictures of friends and of how fights end.
import { badge, type Recipe } from './plates.ts';
import { STYLES, word } from './words.ts';

export const SOCIAL: Record<string, Recipe> = {
  // Who helps, and who could: over heads.
  assist_icon: [20, 20, badge('shaking-hands', ['#fff6d8', '#f0b030'], 1)],
  assist_icon1: [20, 20, badge('shaking-hands', ['#d8d2c4', '#8a8378'], 1)],
  // Before the names of those who hit a leader of all servers hardest.
  icon_worldboss10: [28, 28, badge('daemon-skull', ['#eab43c', '#8a5a14'], 1)],
  icon_worldboss50: [28, 28, badge('daemon-skull', ['#bcc8d4', '#5a6878'], 1)],
  fd_desc2: word('黑名单中的玩家无法与您聊天', { ...STYLES.small, size: 16 }),
  word_fubentg_1: word('挑战成功', STYLES.title),
  word_fubentg_2: word('挑战失败', { ...STYLES.blue, size: 34 }),
};
