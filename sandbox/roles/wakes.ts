// What an awakened piece does beside the attributes that its page lists.
import { type Gift, gift } from './gifts.ts';

type Wake = { slot: number; icon: string; gives: (level: number) => Gift };

const critical = { gives: gift.critical };
const fierce = { gives: (level: number) => gift.fierce(level * 5) };
const drain = { gives: (level: number) => gift.drain(level / 2) };
const life = { gives: (level: number) => gift.life(level * 400) };
/** In the order of the page. */
export const WAKES: readonly Wake[] = [
  { slot: 1, icon: 'tasselled-sword', ...critical },
  { slot: 5, icon: 'armor-upgrade', ...life },
  { slot: 4, icon: 'brain-freeze', ...fierce },
  { slot: 8, icon: 'heart-necklace', ...drain },
  { slot: 2, icon: 'shield-echoes', ...fierce },
  { slot: 3, icon: 'fire-ring', ...critical },
  { slot: 6, icon: 'belt', ...life },
  { slot: 7, icon: 'wingfoot', gives: (level) => gift.speed(level * 10) },
  { slot: 11, icon: 'relic-blade', gives: (level) => gift.cut(level * 20) },
  { slot: 31, icon: 'dragon-orb', ...drain },
];
