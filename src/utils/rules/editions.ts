// Which host carries the game, and what follows from it.
import { gameVars } from '../../host/gameVars.ts';
import { splitNum } from '../packed.ts';

export const isQuickGame = (): boolean => gameVars.isULAN || gameVars.isMARLO || gameVars.isTEVRA || gameVars.isSORN;
export const isMiniGame = (): boolean => gameVars.isRK || gameVars.isLM || gameVars.isJV || isQuickGame();
export const isRemotePath = (path: string): boolean => /^(https?:)?\/\//i.test(path);
/** The left offset of side panels and dialogs on mini-game hosts. */
export const getMiniGameSafeAreaTop = (): number => (isMiniGame() ? gameVars.adaptationBang : 0);

/** Whether the current platform stands in a configured list. */
export const platformOpen = (list: string | number | undefined): boolean => splitNum(list, '#').includes(Number(gameVars.platform));

const HIDDEN_EMOJIS: Record<number, number[]> = { 5: [1, 2, 3, 4, 83, 84, 85, 86], 14: [1, 2, 3, 4, 83, 84, 85, 86], 205: [0] };
export const showEmoBool = (id: number): boolean =>
  !HIDDEN_EMOJIS[Number(gameVars.platform)]?.includes(id) && !(gameVars.isRK && (id === 64 || id === 66));
