// From one direction to another the short way round: −180 to 180 degrees.
export const turnTo = (from: number, to: number): number => ((((to - from) % 360) + 540) % 360) - 180;
