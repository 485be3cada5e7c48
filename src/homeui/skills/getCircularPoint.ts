// Places on a circle: equal steps, clockwise, counted in degrees from the top.
export function getCircularPoint(radius: number, count: number, start: number, x: number, y: number): [x: number, y: number][] {
  return Array.from({ length: count }, (_, i) => {
    const angle = ((start + (i * 360) / count - 90) * Math.PI) / 180;
    return [Math.round(x + radius * Math.cos(angle)), Math.round(y + radius * Math.sin(angle))];
  });
}
