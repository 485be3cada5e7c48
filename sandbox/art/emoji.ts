// Faces for chat, one for each number: eyes, mouth and colour change at different paces, so that no two are alike. Dice have eyes of another kind.
import { face, type Paint, type Recipe, ramp } from './plates.ts';

type Draw = Parameters<Paint>[0];
const INK = '#4a2a10';
const SKINS = [
  ['#fff0a0', '#f7b32b'],
  ['#ffe0b0', '#f08a3a'],
  ['#ffd0c8', '#e8604a'],
  ['#d8f0a8', '#78b040'],
  ['#c8e8ff', '#4a90d0'],
] as const;

/** Around the middle of an eye, in a face of 36. */
const EYES: readonly ((g: Draw, x: number) => void)[] = [
  (g, x) => g.ellipse(x, 15, 2, 3, 0, 0, 7),
  (g, x) => g.arc(x, 16, 3, Math.PI, 0),
  (g, x) => g.arc(x, 13, 3, 0, Math.PI),
  (g, x) => {
    g.moveTo(x - 3, 15);
    g.lineTo(x + 3, 15);
  },
  (g, x) => {
    g.moveTo(x - 3, 12);
    g.lineTo(x + 2, 15);
    g.lineTo(x - 3, 18);
  },
];
const MOUTHS: readonly ((g: Draw) => void)[] = [
  (g) => g.arc(18, 21, 7, 0.2, Math.PI - 0.2),
  (g) => g.arc(18, 30, 6, Math.PI + 0.3, -0.3),
  (g) => g.ellipse(18, 25, 3, 4, 0, 0, 7),
  (g) => {
    g.moveTo(12, 25);
    g.lineTo(24, 25);
  },
  (g) => {
    g.moveTo(11, 22);
    g.lineTo(25, 22);
    g.arc(18, 22, 7, 0, Math.PI);
  },
  (g) => {
    g.moveTo(11, 25);
    g.quadraticCurveTo(15, 21, 18, 25);
    g.quadraticCurveTo(21, 29, 25, 25);
  },
  (g) => g.arc(21, 23, 4, 0, Math.PI),
];

const smiley =
  (n: number): Paint =>
  (g) => {
    const [light, deep] = SKINS[Math.floor(n / 35) % SKINS.length] ?? SKINS[0];
    g.beginPath();
    g.arc(18, 18, 16, 0, 7);
    g.fillStyle = ramp(g, [light, deep], 36);
    g.fill();
    g.strokeStyle = 'rgba(74,42,16,.7)';
    g.lineWidth = 1.5;
    g.stroke();
    g.strokeStyle = g.fillStyle = INK;
    g.lineWidth = 2.2;
    g.lineCap = 'round';
    const eye = EYES[n % EYES.length];
    for (const x of [12, 24]) {
      g.beginPath();
      eye?.(g, x);
      if (n % EYES.length) g.stroke();
      else g.fill();
    }
    const mouth = n % MOUTHS.length;
    g.beginPath();
    MOUTHS[mouth]?.(g);
    if (mouth === 2 || mouth === 4) g.fill();
    else g.stroke();
  };

/** Places of the dots in thirds, for each side. */
const DOTS = ['4', '08', '048', '0268', '02468', '035268'];
const die =
  (side: number): Paint =>
  (g, w, h) => {
    face(['#fff6e8', '#d8cbb0'], '#6a4a2a', 7)(g, w, h);
    g.fillStyle = side === 1 ? '#c01d14' : INK;
    for (const at of DOTS[side - 1] ?? '4') {
      g.beginPath();
      g.arc(9 + (Number(at) % 3) * 9, 9 + Math.floor(Number(at) / 3) * 9, side === 1 ? 5 : 3, 0, 7);
      g.fill();
    }
  };
const DICE = 83;

export const emoji = (n: number, side = 0): Recipe => [36, 36, side || n === DICE ? die(side || 5) : smiley(n)];
