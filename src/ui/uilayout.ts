// Where cells stand around something, for the `places` of a list or group.
type Places = readonly (readonly [x: number, y: number])[];

/** `count` places around a circle, clockwise from the top; a cell of that size is centred on each. */
function ring(count: number, radius: number, cell: number): Places {
  return Array.from({ length: count }, (_, i) => {
    const angle = (i / count) * 2 * Math.PI;
    const from = radius - cell / 2;
    return [Math.round(radius + from * Math.sin(angle) - cell / 2), Math.round(radius - from * Math.cos(angle) - cell / 2)] as const;
  });
}
/** Two columns at each side of `middle`, `rows` high. */
const sides = (rows: number, pitch: number, middle: number): Places =>
  Array.from({ length: rows * 4 }, (_, i) => {
    const column = Math.floor(i / rows);
    return [column * pitch + (column > 1 ? middle : 0), (i % rows) * pitch] as const;
  });

export const uilayout = {
  /** Eight around a centre. */
  PomoLayout: [
    [26, 55],
    [135, 37],
    [242, 55],
    [26, 214],
    [135, 232],
    [242, 214],
    [64, 136],
    [214, 136],
  ] as Places,
  /** Fourteen, in two columns at each side. */
  ActivityXunBaoLayout: [
    [0, 0],
    [0, 76],
    [0, 152],
    [0, 228],
    [76, 189],
    [76, 112],
    [76, 36],
    [450, 36],
    [450, 112],
    [450, 189],
    [526, 228],
    [526, 152],
    [526, 76],
    [526, 0],
  ] as Places,
  CrystalXunbaoLayout: ring(12, 190, 62),
  BigWheelRingLayout: ring(8, 170, 62),
  fuliWheelRingLayout: ring(10, 180, 62),
  AwakeLayout: ring(9, 190, 62),
  /** Sixteen around the figure. */
  NewForgejlLayout: sides(4, 72, 200),
};
