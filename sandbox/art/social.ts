// Pictures of friends and of how fights end.
import type { Recipe } from './plates.ts';
import { STYLES, word } from './words.ts';

export const SOCIAL: Record<string, Recipe> = {
  fd_desc2: word('黑名单中的玩家无法与您聊天', { ...STYLES.small, size: 16 }),
  word_fubentg_1: word('挑战成功', STYLES.title),
  word_fubentg_2: word('挑战失败', { ...STYLES.blue, size: 34 }),
};
