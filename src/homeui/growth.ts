// The screen grows with the player: from which level on what shows that has no row or condition of its own.
import { gd } from '../globals.ts';

const FROM = {
  /** Before that whoever stands nearest is the target. */
  targets: 5,
  goals: 5,
  panelPages: 8,
  modes: 10,
  recharge: 10,
  upgrades: 12,
  offers: 12,
  bossDetails: 15,
  allDots: 22,
  towerPrizes: 28,
  /** From then on stored experience can be drawn. */
  medal: 80,
} as const;
export const grownTo = (piece: keyof typeof FROM): boolean => gd.player.level >= FROM[piece];
