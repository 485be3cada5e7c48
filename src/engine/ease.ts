// The usual curves for tweens: from 0 to 1, some of them past it on the way.
export type Ease = (k: number) => number;

const outOf =
  (into: Ease): Ease =>
  (k) =>
    1 - into(1 - k);
const both =
  (into: Ease): Ease =>
  (k) =>
    k < 0.5 ? into(2 * k) / 2 : 1 - into(2 - 2 * k) / 2;
const power =
  (n: number): Ease =>
  (k) =>
    k ** n;

const sineIn: Ease = (k) => 1 - Math.cos((k * Math.PI) / 2);
const circIn: Ease = (k) => 1 - Math.sqrt(1 - k * k);
const backIn: Ease = (k) => k * k * (2.70158 * k - 1.70158);
const elasticIn: Ease = (k) => (k === 0 || k === 1 ? k : -(2 ** (10 * k - 10)) * Math.sin(((10 * k - 10.75) * 2 * Math.PI) / 3));
const bounceOut: Ease = (k) => {
  const [start, lift] = k < 4 / 11 ? [0, 0] : k < 8 / 11 ? [6 / 11, 0.75] : k < 10 / 11 ? [9 / 11, 0.9375] : [10.5 / 11, 0.984375];
  return 7.5625 * (k - start) ** 2 + lift;
};

export const ease = {
  linear: (k: number) => k,
  quadIn: power(2),
  quadOut: outOf(power(2)),
  quadInOut: both(power(2)),
  cubicIn: power(3),
  cubicOut: outOf(power(3)),
  cubicInOut: both(power(3)),
  quartOut: outOf(power(4)),
  quintOut: outOf(power(5)),
  quintInOut: both(power(5)),
  sineIn,
  sineOut: outOf(sineIn),
  sineInOut: both(sineIn),
  circIn,
  circOut: outOf(circIn),
  backIn,
  backOut: outOf(backIn),
  backInOut: both(backIn),
  elasticIn,
  elasticOut: outOf(elasticIn),
  bounceIn: outOf(bounceOut),
  bounceOut,
} satisfies Record<string, Ease>;
