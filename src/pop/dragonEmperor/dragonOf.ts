import type { HeroLongHuangData } from '../../data/dragonKing.ts';
import { cm, gd } from '../../globals.ts';
import { byRole } from '../../utils/byRole.ts';

/** The dragon-emperor equipment of the player or of the hero. */
export const dragonOf = (role: number): HeroLongHuangData => byRole(role, gd.longhuang, gd.herolonghuang);
export const dragonParts = (): number[] => Object.keys(cm.longhuang).map(Number);
