// Whose pieces a message tells of: the role's or the hero's.
import { gd } from '../globals.ts';

export const ownerOf = ({ objType }: { objType: number }) => (objType === 1 ? gd.player : gd.hero).uid;
