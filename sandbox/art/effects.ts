// Effects: light that is added to whatever lies below. Each draws itself at a time from 0 to 1, with dice of its own.
import { Path2D } from '@napi-rs/canvas';
import { shape } from './ground.ts';
import { beam, blade, blessing, bump, type Draw, frame, neon, plus, ROUND, rain, ring, sickle, spark, star, stops } from './light.ts';
import { type Color, dice, mix, smooth, tint, wave } from './numbers.ts';

const { cos, floor, min, PI, round, sin } = Math;

export type Effect = {
  frames: number;
  /** Milliseconds a frame. */
  time: number;
  loop?: boolean;
  w: number;
  h: number;
  /** How far down the middle, or the ground, lies. */
  foot: number;
  color: Color;
  draw: Draw;
};
export const EFFECTS = {
  slash: {
    frames: 8,
    time: 45,
    w: 160,
    h: 120,
    foot: 60,
    color: '#7cc8ff',
    draw(g, t, c, roll) {
      const head = mix(-2.5, 1.1, smooth(0, 0.5, t));
      const tail = mix(-2.5, 0.8, smooth(0.2, 1, t));
      const a = 1 - smooth(0.5, 0.95, t);
      g.rotate(-0.35);
      g.scale(1, 0.62);
      sickle(g, head, tail, 62, 20, c, a);
      for (let i = 0; i < 12; i++) {
        const q = mix(-2.4, 1, roll());
        const d = 58 + 30 * roll() * t;
        if (q < head) spark(g, cos(q) * d, sin(q) * d, 7 * roll() + 3, c, a * (1 - t));
      }
      if (t < 0.6) star(g, cos(head) * 54, sin(head) * 54, 20, c, a);
    },
  },
  /** Flies to the right for as long as it has to. */
  fireball: {
    frames: 8,
    time: 45,
    loop: true,
    w: 130,
    h: 70,
    foot: 35,
    color: '#ff7a22',
    draw(g, t, c) {
      const roll = dice(`fire${round(t * 8)}`);
      for (let i = 0; i < 30; i++) {
        const q = roll();
        const high = (roll() - 0.5) * 18 * (1 - q * 0.3) + sin(q * 7 + t * ROUND) * 4 * q;
        spark(g, -q * 58, high, (1 - q) * 20 + 4, q < 0.35 ? '#ffcf4a' : q < 0.7 ? c : '#c22a12', 0.55 * (1 - q * 0.6));
      }
      spark(g, 0, 0, 27, '#ff9a2a', 1, 0.35);
      spark(g, 3, -2, 13, '#fff0a0', 1, 0.5);
    },
  },
  /** What a fireball ends in. */
  blast: {
    frames: 8,
    time: 55,
    w: 150,
    h: 130,
    foot: 65,
    color: '#ff7a22',
    draw(g, t, c) {
      const a = 1 - smooth(0.45, 1.05, t);
      const roll = dice(`blast${round(t * 8)}`);
      for (let i = 0; i < 30; i++) {
        const q = roll() * ROUND;
        const r = roll();
        const far = (14 + r * 44) * t ** 0.6;
        spark(g, cos(q) * far, sin(q) * far * 0.8 - t * 8, 12 + 16 * r * (1.2 - t), i % 3 ? c : '#ffd05a', a * 0.6);
      }
      ring(g, 4, 14 + t * 48, 3 * (1 - t) + 0.6, '#ff9a3a', a * 0.9);
      spark(g, 0, 0, 52 * (1.1 - t * 0.6), '#ffb04a', a);
    },
  },
  lightning: {
    frames: 8,
    time: 55,
    w: 150,
    h: 208,
    foot: 168,
    color: '#8fb4ff',
    draw(g, t, c) {
      const a = bump(-0.1, 0.1, 0.5, 1, t) * (round(t * 8) % 3 === 1 ? 0.65 : 1);
      const roll = dice(`bolt${floor(t * 4)}`);
      const bolt = (x: number, y: number, X: number, Y: number, w: number, parts: number) => {
        const path = new Path2D();
        path.moveTo(x, y);
        for (let i = 1; i <= parts; i++) {
          const px = mix(x, X, i / parts) + (i < parts ? (roll() - 0.5) * 28 : 0);
          const py = mix(y, Y, i / parts);
          path.lineTo(px, py);
          if (w > 2 && i < parts && roll() < 0.4) bolt(px, py, px + (roll() - 0.5) * 70, py + 20 + roll() * 26, 1, 4);
        }
        neon(g, path, w, c, a);
      };
      bolt(10, -165, 0, mix(-110, 0, smooth(0, 0.14, t)), 2.6, 9);
      if (t > 0.1) bolt(-14, -165, 0, 0, 1.4, 8);
      spark(g, 0, 0, 42 * a, c, a);
      ring(g, 2, 12 + 46 * t, 2 * (1 - t) + 0.4, c, 1 - t);
      for (let i = 0; i < 12; i++) {
        const q = i * 0.52 + roll();
        const d = 14 + 48 * t;
        spark(g, cos(q) * d, sin(q) * d * 0.5 - 90 * t * (1 - t) * roll(), 6, c, 1 - t);
      }
    },
  },
  healing: { frames: 12, time: 65, w: 116, h: 160, foot: 130, color: '#6fe08a', draw: blessing(3, 0, plus) },
  levelup: { frames: 12, time: 80, w: 124, h: 200, foot: 160, color: '#ffcf5a', draw: blessing(4, 3, star) },
  hit: {
    frames: 6,
    time: 45,
    w: 90,
    h: 90,
    foot: 45,
    color: '#ffb066',
    draw(g, t, c, roll) {
      const a = 1 - smooth(0.4, 1, t);
      star(g, 0, 0, 14 + 26 * smooth(0, 0.3, t), c, a);
      for (let i = 0; i < 10; i++) {
        const q = i * 0.63 + roll() * 0.5;
        const d = (12 + 28 * roll()) * smooth(-0.2, 0.9, t);
        spark(g, cos(q) * d, sin(q) * d, 5 * (1 - t) + 1.5, c, a);
      }
    },
  },
  /** Round whoever is chosen. */
  chosen: {
    frames: 12,
    time: 80,
    loop: true,
    w: 110,
    h: 64,
    foot: 32,
    color: '#ff6a4a',
    draw(g, t, c) {
      ring(g, 0, 40 + 2 * wave(t), 1.8, c, 0.8);
      g.scale(1, 0.5);
      for (let i = 0; i < 4; i++) {
        const q = (i / 4 + t / 4) * ROUND;
        const path = new Path2D();
        path.arc(0, 0, 48, q, q + 0.5);
        neon(g, path, 2, c, 0.9);
      }
    },
  },
  /** Where the ground was tapped. */
  tapped: {
    frames: 8,
    time: 45,
    w: 84,
    h: 64,
    foot: 40,
    color: '#ffe08a',
    draw(g, t, c) {
      const a = 1 - smooth(0.4, 1, t);
      ring(g, 0, 8 + 26 * smooth(0, 1, t), 2 * (1 - t) + 0.8, c, a);
      ring(g, 0, 18 * smooth(0.1, 0.8, t), 1.2, c, a * 0.8);
      const y = -6 - 18 * (1 - smooth(0, 0.5, t));
      shape(g, tint('#ffffff', a), () => {
        g.moveTo(0, y + 10);
        g.lineTo(-7, y);
        g.lineTo(7, y);
      });
      spark(g, 0, y + 4, 13, c, a);
    },
  },
  portal: {
    frames: 12,
    time: 90,
    loop: true,
    w: 150,
    h: 170,
    foot: 130,
    color: '#6ab8ff',
    draw(g, t, c, roll) {
      beam(g, 46, 110, c, 0.75 + 0.1 * wave(t));
      ring(g, 0, 58, 2, c, 0.9);
      ring(g, 0, 48, 1.4, c, 0.9, 6, (t * ROUND) / 6);
      for (let i = 0; i < 3; i++) {
        const b = (t + i / 3) % 1;
        ring(g, -b * 90, 50 - b * 12, 1.3, c, sin(b * PI) * 0.6);
      }
      for (let i = 0; i < 18; i++) {
        const b = (t + roll()) % 1;
        const q = roll() * ROUND + b * 3;
        spark(g, cos(q) * 42, sin(q) * 20 - b * 120, 3 + 4 * roll(), c, sin(b * PI));
      }
    },
  },
  /** Over something worth picking up. */
  treasure: {
    frames: 12,
    time: 90,
    loop: true,
    w: 70,
    h: 120,
    foot: 100,
    color: '#ffb066',
    draw(g, t, c, roll) {
      beam(g, 13, 92, c, 0.8 + 0.15 * wave(t));
      ring(g, 0, 20 + 2 * wave(t), 1.4, c, 0.8);
      for (let i = 0; i < 6; i++) {
        const b = (t + roll()) % 1;
        star(g, (roll() - 0.5) * 34, -b * 80, 6 * sin(b * PI), c, sin(b * PI));
      }
    },
  },
  /** Over what can be gathered. */
  gather: {
    frames: 12,
    time: 70,
    loop: true,
    w: 60,
    h: 70,
    foot: 60,
    color: '#8fe07a',
    draw(g, t, c) {
      const y = -22 - 7 * Math.abs(wave(t / 2));
      spark(g, 0, y, 24, c, 0.7);
      const path = new Path2D(`M-11 ${y - 12} L0 ${y - 5} L11 ${y - 12} L0 ${y + 8} Z`);
      neon(g, path, 1.4, c, 1);
      g.fillStyle = tint('#f4fff0', 0.9);
      g.fill(path);
      ring(g, 0, 12 + 3 * wave(t), 1.2, c, 0.7);
    },
  },
  /** Somebody digs: the shovel, and earth that flies from it. */
  shovel: {
    frames: 12,
    time: 70,
    loop: true,
    w: 130,
    h: 110,
    foot: 86,
    color: '#b86a2a',
    draw(g, t, c, roll) {
      // Earth doesn't shine where it lies on earth.
      g.globalCompositeOperation = 'source-over';
      for (let i = 0; i < 22; i++) {
        const q = (t + roll()) % 1;
        const [far, high, size] = [8 + 26 * roll(), 22 + 30 * roll(), 2.5 + 3.5 * roll()];
        g.fillStyle = tint(c, 1 - q ** 3);
        g.beginPath();
        g.arc(26 + far * q, 4 - high * sin(PI * q), size, 0, ROUND);
        g.fill();
      }
      g.translate(26, 2);
      g.rotate(0.35 + 0.55 * sin(PI * t));
      g.fillStyle = '#8a5424';
      g.fillRect(-2, -58, 4, 44);
      g.fillRect(-7, -61, 14, 4);
      g.fillStyle = '#747e88';
      g.fill(new Path2D('M-8 -16 L8 -16 L8 -2 Q0 12 -8 -2 Z'));
    },
  },
  frost: {
    frames: 12,
    time: 70,
    w: 200,
    h: 250,
    foot: 200,
    color: '#8fe4ff',
    draw: rain(14, (g, x, y, c, a) => blade(g, x, y, PI - 0.22, 20, c, a)),
  },
  meteor: {
    frames: 12,
    time: 70,
    w: 200,
    h: 250,
    foot: 200,
    color: '#ff8a3a',
    draw: rain(9, (g, x, y, c, a) => {
      for (let i = 0; i < 6; i++) spark(g, x + i * 4, y - i * 14, 15 - i * 2, i ? c : '#ffd88a', a * (0.8 - i * 0.1));
    }),
  },
  /** Low flames that run outwards. */
  firewall: {
    frames: 10,
    time: 60,
    w: 190,
    h: 130,
    foot: 90,
    color: '#ff7a22',
    draw(g, t, c, roll) {
      const a = bump(-0.05, 0.1, 0.7, 1, t);
      const r = 20 + 58 * smooth(0, 0.9, t);
      ring(g, 0, r, 2.4, c, a * 0.7);
      for (let i = 0; i < 34; i++) {
        const q = (i / 34) * ROUND + roll() * 0.2;
        const up = 8 + 16 * roll();
        const [x, y] = [cos(q) * r, sin(q) * r * 0.5];
        for (let k = 0; k < 4; k++) spark(g, x, y - k * up * 0.5, 16 - k * 4, k > 1 ? '#ffd05a' : c, a * (0.7 - k * 0.12));
      }
    },
  },
  poison: {
    frames: 12,
    time: 90,
    loop: true,
    w: 120,
    h: 110,
    foot: 80,
    color: '#9fd84a',
    draw(g, t, c, roll) {
      for (let i = 0; i < 14; i++) {
        const b = (t + roll()) % 1;
        const q = roll() * ROUND;
        const d = 30 * roll();
        spark(g, cos(q) * d, sin(q) * d * 0.5 - b * 46, 10 + b * 8, i % 3 ? c : '#5a9a3a', sin(b * PI) * 0.4, 0.05);
      }
      ring(g, 0, 32, 1, c, 0.35);
    },
  },
  shield: {
    frames: 12,
    time: 90,
    loop: true,
    w: 130,
    h: 150,
    foot: 120,
    color: '#7cc0ff',
    draw(g, t, c) {
      const path = new Path2D();
      path.ellipse(0, -48, 46, 60, 0, 0, 7);
      g.fillStyle = stops(g.createRadialGradient(0, -48, 20, 0, -48, 62), c, [
        [0, 0],
        [0.75, 0.08],
        [1, 0.34 + 0.06 * wave(t)],
      ]);
      g.fill(path);
      neon(g, path, 1.1, c, 0.6);
      const shine = new Path2D();
      const from = t * ROUND;
      shine.ellipse(0, -48, 40, 54, 0, from, from + 0.9);
      neon(g, shine, 1.6, c, 0.8);
      ring(g, 0, 42, 1.2, c, 0.6);
    },
  },
  /** Round the head of whoever cannot move. */
  dizzy: {
    frames: 12,
    time: 70,
    loop: true,
    w: 80,
    h: 46,
    foot: 23,
    color: '#ffe27a',
    draw(g, t, c) {
      for (let i = 0; i < 4; i++) {
        const q = (t + i) * (ROUND / 4);
        star(g, cos(q) * 26, sin(q) * 9, 9 + 3 * sin(q), c, 0.65 + 0.3 * sin(q));
      }
    },
  },
  /** What boots leave behind. */
  footprint: {
    frames: 8,
    time: 80,
    w: 70,
    h: 50,
    foot: 30,
    color: '#ffc07a',
    draw(g, t, c, roll) {
      const a = 1 - smooth(0.3, 1, t);
      for (let i = 0; i < 9; i++) {
        const q = roll() * ROUND;
        const d = 6 + 16 * roll() * t;
        spark(g, cos(q) * d, sin(q) * d * 0.5 - 12 * t * roll(), 6 * roll() + 3, c, a * 0.8);
      }
      ring(g, 0, 6 + 14 * t, 1, c, a * 0.8);
    },
  },
  /** Footprints as windows show them: a row that lights up step by step. */
  flames: {
    frames: 8,
    time: 80,
    loop: true,
    w: 64,
    h: 84,
    foot: 66,
    color: '#ff7a22',
    draw(g, t, c, roll) {
      for (let i = 0; i < 30; i++) {
        const up = (t + i / 30) % 1;
        const [x, y] = [(roll() * 2 - 1) * 19 * (1 - up * 0.8), (roll() * 2 - 1) * 7];
        spark(g, x, y - up * 46, 15 - up * 10, up < 0.25 ? '#ffb03a' : c, 0.34 * bump(-0.1, 0.1, 0.3, 1, up), 0.1);
      }
    },
  },
  trail: {
    frames: 12,
    time: 110,
    loop: true,
    w: 230,
    h: 90,
    foot: 45,
    color: '#ffc07a',
    draw(g, t, c) {
      for (let i = 0; i < 6; i++) {
        const since = (t * 6 - i + 6) % 6;
        const a = Math.max(0.3, 1 - since / 3);
        const [x, side] = [i * 36 - 90, i % 2 ? 1 : -1];
        spark(g, x, side * 11, 20, c, a * 0.4);
        g.globalAlpha = a;
        g.fillStyle = c;
        // A sole that narrows towards its heel.
        g.beginPath();
        g.ellipse(x + 6, side * 11, 12, 6.5, side * 0.08, -2.2, 2.2);
        g.quadraticCurveTo(x - 6, side * 14, x - 11, side * 15);
        g.ellipse(x - 13, side * 11, 5, 4.5, 0, 1.2, ROUND - 1.2);
        g.closePath();
        g.fill();
      }
    },
  },
  /** Lies under the feet of whoever has wings. */
  halo: {
    frames: 12,
    time: 100,
    loop: true,
    w: 130,
    h: 76,
    foot: 38,
    color: '#ffd77a',
    draw(g, t, c) {
      ring(g, 0, 46, 1.6, c, 0.6, 4, (t * ROUND) / 4);
      ring(g, 0, 54, 1, c, 0.4);
    },
  },
  /** Seven swords that circle. */
  swords: {
    frames: 14,
    time: 80,
    loop: true,
    w: 170,
    h: 150,
    foot: 100,
    color: '#9fe8ff',
    draw(g, t, c) {
      ring(g, 0, 50, 1, c, 0.5, 7, (t * ROUND) / 7);
      for (let i = 0; i < 7; i++) {
        const q = ((i + t) / 7) * ROUND;
        blade(g, cos(q) * 58, sin(q) * 24 - 26, 0, 30 + 4 * sin(q), c, 0.55 + 0.35 * sin(q));
      }
    },
  },
  formation: {
    frames: 12,
    time: 100,
    loop: true,
    w: 220,
    h: 124,
    foot: 62,
    color: '#d58cff',
    draw(g, t, c) {
      ring(g, 0, 90, 1.8, c, 0.7, 8, (t * ROUND) / 8);
      ring(g, 0, 60, 1.4, c, 0.6, 3, (-t * ROUND) / 3);
      ring(g, 0, 98, 1, c, 0.5);
    },
  },
  /** A blade that turns round its owner once. */
  whirl: {
    frames: 9,
    time: 45,
    w: 190,
    h: 130,
    foot: 80,
    color: '#ffb066',
    draw(g, t, c, roll) {
      const a = 1 - smooth(0.7, 1, t);
      const head = -PI / 2 + ROUND * smooth(0, 0.85, t);
      g.translate(0, -16);
      g.scale(1, 0.5);
      sickle(g, head, head - min(4.4, 1 + t * 6), 80, 24, c, a);
      for (let i = 0; i < 10; i++) {
        const q = head - roll() * 3;
        spark(g, cos(q) * (76 + 12 * roll()), sin(q) * 76, 8 * roll() + 3, c, a * 0.8);
      }
    },
  },
  /** Straight ahead, to the right. */
  thrust: {
    frames: 7,
    time: 45,
    w: 190,
    h: 70,
    foot: 35,
    color: '#9fd0ff',
    draw(g, t, c, roll) {
      const a = 1 - smooth(0.5, 1, t);
      const tip = mix(-50, 85, smooth(0, 0.45, t));
      const tail = mix(-60, 70, smooth(0.3, 1, t));
      for (const [h, own, v] of [
        [15, c, 0.35],
        [8, c, 0.7],
        [3.5, '#ffffff', 1],
      ] as const)
        shape(
          g,
          stops(g.createLinearGradient(tail, 0, tip, 0), own, [
            [0, 0],
            [1, v * a],
          ]),
          () => {
            g.moveTo(tail, 0);
            g.quadraticCurveTo(mix(tail, tip, 0.7), -h, tip + 6, 0);
            g.quadraticCurveTo(mix(tail, tip, 0.7), h, tail, 0);
          },
        );
      for (let i = 0; i < 8; i++) spark(g, mix(tail, tip, roll()), (roll() - 0.5) * 30, 5 * roll() + 2, c, a * 0.8);
    },
  },
  /** A talisman of light that flies to the right. */
  talisman: {
    frames: 8,
    time: 55,
    loop: true,
    w: 130,
    h: 80,
    foot: 40,
    color: '#ffe27a',
    draw(g, t, c) {
      for (let i = 0; i < 12; i++) spark(g, -8 - i * 4.4, sin(i * 0.7 + t * ROUND) * (2 + i * 0.7), 11 - i * 0.7, c, 0.5 - i * 0.03);
      const path = new Path2D('M-9 -14 L9 -14 L9 14 L-9 14 Z M-4 -8 L4 -8 M0 -8 L0 9 M-5 0 L5 0 M-4 9 L4 9');
      g.rotate(0.25 + 0.12 * wave(t));
      neon(g, path, 1.2, c, 1);
      star(g, 12, -10, 13 + 3 * wave(t), c, 1);
    },
  },
  death: {
    frames: 10,
    time: 80,
    w: 110,
    h: 130,
    foot: 100,
    color: '#c8b8ff',
    draw(g, t, c, roll) {
      for (let i = 0; i < 16; i++) {
        const b = t * (0.6 + roll() * 0.6);
        const x = (roll() - 0.5) * 56 + 8 * sin(b * 6 + i);
        spark(g, x, -8 - b * 90, 7 * (1 - t) + 2, c, (1 - smooth(0.5, 1, t)) * 0.8);
      }
    },
  },
  /** Round a button that has something to do. */
  button: { frames: 12, time: 90, loop: true, w: 124, h: 50, foot: 25, color: '#ffd77a', draw: (g, t, c) => frame(g, 112, 36, t, c) },
  /** Round a cell with something precious. */
  cell: {
    frames: 12,
    time: 90,
    loop: true,
    w: 76,
    h: 76,
    foot: 38,
    color: '#d58cff',
    draw(g, t, c, roll) {
      frame(g, 60, 60, t, c);
      for (let i = 0; i < 5; i++) {
        const v = sin(((t + roll()) % 1) * PI);
        star(g, roll() * 46 - 23, roll() * 46 - 23, 8 * v, c, v);
      }
    },
  },
  /** Round a round button. */
  circle: {
    frames: 12,
    time: 90,
    loop: true,
    w: 84,
    h: 84,
    foot: 42,
    color: '#ffd77a',
    draw(g, t, c) {
      const edge = new Path2D();
      edge.arc(0, 0, 32, 0, 7);
      neon(g, edge, 1.6, c, 0.5 + 0.15 * wave(t));
      for (const from of [t * ROUND, t * ROUND + PI]) {
        const path = new Path2D();
        path.arc(0, 0, 32, from, from + 0.8);
        neon(g, path, 2.2, c, 0.8);
      }
    },
  },
  /** Something has worked: rays and stars from the middle. */
  success: {
    frames: 12,
    time: 70,
    w: 240,
    h: 240,
    foot: 120,
    color: '#ffd77a',
    draw(g, t, c, roll) {
      const a = bump(-0.05, 0.15, 0.6, 1, t);
      for (let i = 0; i < 14; i++) {
        const q = (i / 14) * ROUND + t * 0.6;
        const long = (70 + 40 * (i % 2)) * smooth(0, 0.4, t);
        g.save();
        g.rotate(q);
        shape(
          g,
          stops(g.createLinearGradient(0, 0, long, 0), c, [
            [0, a * 0.5],
            [1, 0],
          ]),
          () => {
            g.moveTo(0, 0);
            g.lineTo(long, -9);
            g.lineTo(long, 9);
          },
        );
        g.restore();
      }
      spark(g, 0, 0, 60 * a, c, a);
      for (let i = 0; i < 12; i++) {
        const q = roll() * ROUND;
        const d = (30 + 70 * roll()) * smooth(0, 0.9, t);
        star(g, cos(q) * d, sin(q) * d, 12 * roll() + 5, c, a);
      }
    },
  },
  /** Something has failed: it glows, breaks, and its pieces fall. */
  failure: {
    frames: 12,
    time: 80,
    w: 240,
    h: 240,
    foot: 120,
    color: '#ff6a4a',
    draw(g, t, c, roll) {
      const a = 1 - smooth(0.55, 1, t);
      spark(g, 0, 0, 90 * bump(-0.1, 0.1, 0.2, 0.7, t), c, a);
      for (let i = 0; i < 9; i++) {
        const [q, size] = [((i + roll() * 0.6) / 9) * ROUND, 9 + 9 * roll()];
        const far = (22 + 50 * roll()) * smooth(-0.2, 0.5, t);
        g.save();
        g.translate(cos(q) * far, sin(q) * far * 0.8 + 70 * t * t);
        g.rotate(q + t * (2 + roll() * 3));
        neon(g, new Path2D(`M${-size} ${size / 2} L0 ${-size} L${size * 0.8} ${size / 3} Z`), 1.8, c, a);
        g.restore();
      }
    },
  },
} satisfies Record<string, Effect>;
export type Effects = keyof typeof EFFECTS;
