// The eight directions: 0 down, 2 right, 4 up, 6 left, odd ones between.
import { GameDefine } from '../shell/GameDefine.ts';

export const DirectionType = {
  NONE: -1,
  DOWN: 0,
  RIGHT: 2,
  UP: 4,
  LEFT: 6,
  /** What a model drawn in the four slanting directions shows, by direction and the side last faced. */
  EIGHT_FROM_FOUR_DIRS_LEFT: [7, 1, 1, 3, 5, 5, 7, 7],
  EIGHT_FROM_FOUR_DIRS_RIGHT: [1, 1, 1, 3, 3, 5, 7, 7],
} as const;

/** Columns and rows that one step in each direction goes. */
export const STEP: readonly (readonly [dx: number, dy: number])[] = [
  [0, 1],
  [1, 1],
  [1, 0],
  [1, -1],
  [0, -1],
  [-1, -1],
  [-1, 0],
  [-1, 1],
];

export const DirectionUtil = {
  /** A direction as it is seen, in degrees clockwise from the right: cells are wider than high. 0 without one. */
  degrees(direction: number): number {
    const [dx, dy] = STEP[direction] ?? [1, 0];
    return (Math.atan2(dy * GameDefine.MAP_GRID_HEIGHT, dx * GameDefine.MAP_GRID_WIDTH) * 180) / Math.PI;
  },
  /** Degrees, counter-clockwise from the right. */
  getDirByAngle(angle: number): number {
    return (Math.round(angle / 45) + 10) & 7;
  },
  /** −1 from a cell to itself. */
  getForwardByGridXY(fromX: number, fromY: number, toX: number, toY: number): number {
    const dx = toX - fromX;
    const dy = toY - fromY;
    return dx || dy ? DirectionUtil.getDirByAngle((Math.atan2(-dy, dx) * 180) / Math.PI) : DirectionType.NONE;
  },
};
