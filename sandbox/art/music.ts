// Calm music that has no end: plucked strings, a flute and a low drum in five tones.
import { type Dice, dice } from './numbers.ts';
import { note } from './sounds.ts';
import { drum, string, Tape, tone } from './tape.ts';

const { PI, sin } = Math;
const RATE = 16000;

/**
 * A bar is eight eighths: a number is a step of the scale, `.` lets the last one ring, `-` is a rest.
 * `roots` gives the lowest step of each bar's accompaniment, `drums` the eighths of a bar that are struck.
 */
type Piece = { eighth: number; melody: string; flute: string; roots: string; drums: number[]; up: number };
const PIECES: Record<string, Piece> = {
  // Town: morning, nobody hurries.
  5001: {
    eighth: 0.4,
    up: 5,
    melody: `2 . 3 . 4 . 3 . | 5 . 4 3 2 . . . | 1 . 2 . 3 . 2 1 | 0 . 1 . -1 . . . | 0 . 2 . 3 . 4 . | 5 . 6 5 4 . 3 . | 2 . 3 . 1 . 2 . | 0 . . . . . . .
      | - . . . . . . . | 3 . . 2 1 . . . | - . . . . . . . | 1 . 2 3 2 . . . | 4 . 3 . 2 . 1 . | 3 . 2 1 0 . . . | 1 . -1 . 0 . 1 . | 0 . . . . . . .`,
    flute: `- . . . . . . . | - . . . . . . . | - . . . . . . . | - . . . . . . . | - . . . . . . . | - . . . . . . . | - . . . . . . . | - . . . 3 . 4 .
      | 5 . . . 4 . 3 . | 4 . . . . . . . | 3 . . . 2 . 1 . | 2 . . . . . . . | - . . . . . . . | - . . . . . . . | - . . . . . . . | - . . . . . . .`,
    roots: '0 4 1 3 0 4 1 0 3 4 1 1 4 3 1 0',
    drums: [],
  },
  // Field: a road between hills, with a hand on a drum.
  5002: {
    eighth: 0.34,
    up: 4,
    melody: `0 . 1 2 3 . . . | 2 . 1 . 0 . . . | 0 . 1 2 3 . 5 . | 4 . 3 . 2 . . . | 3 . 5 . 4 3 2 . | 3 . 2 1 0 . . . | -1 . 0 1 2 . 1 . | 0 . . . . . . .
      | 3 . 3 2 3 . 5 . | 6 . 5 . 3 . . . | 2 . 3 5 4 . 3 . | 2 . . . . . . . | 0 . 1 2 3 . . . | 2 . 1 . 0 . . . | -1 . 1 . -1 . -2 . | 0 . . . . . . .`,
    flute: `- . . . . . . . | - . . . . . . . | - . . . . . . . | - . . . . . . . | 5 . . . . . . . | 3 . . . . . . . | 4 . . . . . . . | 3 . . . . . . .
      | - . . . . . . . | - . . . . . . . | - . . . . . . . | 4 . . . 3 . . . | 5 . . . . . . . | 3 . . . . . . . | 1 . . . . . . . | 0 . . . . . . .`,
    roots: '4 4 4 1 0 4 1 4 4 0 1 1 4 4 1 4',
    drums: [0, 3, 6],
  },
  // War: snow, and something that comes nearer.
  5003: {
    eighth: 0.3,
    up: 4,
    melody: `0 . . 0 1 . 0 . | -1 . . . . . . . | 0 . . 0 2 . 1 . | 0 . . . . . . . | 3 . . 2 1 . 2 . | 0 . . . -1 . . . | 1 . 0 . -1 . -2 . | 0 . . . . . . .
      | 3 . . 3 5 . 3 . | 2 . . . . . . . | 3 . . 2 3 . 1 . | 0 . . . . . . . | 0 . 1 . 2 . 3 . | 2 . 1 . 0 . . . | -1 . . 0 1 . -1 . | 0 . . . . . . .`,
    flute: `- . . . . . . . | - . . . . . . . | - . . . . . . . | - . . . . . . . | 0 . . . . . . . | . . . . . . . . | 1 . . . . . . . | 0 . . . . . . .
      | - . . . . . . . | - . . . . . . . | - . . . . . . . | - . . . . . . . | 3 . . . . . . . | 2 . . . . . . . | 1 . . . . . . . | 0 . . . . . . .`,
    roots: '4 4 4 4 3 3 1 4 4 1 3 4 4 1 3 4',
    drums: [0, 2, 3, 6],
  },
};

/** Each note with the eighth it begins at and how many it lasts. */
function notes(line: string): [at: number, step: number, long: number][] {
  const found: [number, number, number][] = [];
  const signs = line.replaceAll('|', ' ').trim().split(/\s+/);
  for (const [at, sign] of signs.entries()) {
    if (sign === '.' || sign === '-') continue;
    let long = 1;
    while (signs[at + long] === '.') long++;
    found.push([at, Number(sign), long]);
  }
  return found;
}
function flute(tape: Tape, at: number, pitch: number, seconds: number, roll: Dice): void {
  const bend = (t: number) => 1 + 0.005 * sin(t * 31) * Math.min(1, t * 1.5);
  const one = tone((t) => pitch * bend(t), RATE);
  const two = tone((t) => pitch * 2 * bend(t), RATE);
  tape.play(
    at,
    seconds + 0.4,
    (t) => {
      const open = t < seconds ? Math.min(1, t / 0.14) : 1 - (t - seconds) / 0.4;
      return (one(t) + two(t) * 0.18 + (roll() - 0.5) * 0.05) * open;
    },
    0.085,
  );
}

export const isMusic = (id: string): boolean => Object.hasOwn(PIECES, id);
export function compose(id: string): Uint8Array {
  const { eighth, melody, flute: second, roots, drums, up } = PIECES[id] as Piece;
  const roll = dice(id);
  const bars = roots.split(' ').map(Number);
  const tape = new Tape(bars.length * 8 * eighth, { rate: RATE, loop: true });
  /** Nobody plays quite in time, nor every note alike. */
  const hand = () => (roll() - 0.5) * 0.016;
  for (const [at, step, long] of notes(melody))
    tape.play(at * eighth + 0.02 + hand(), 1 + long * eighth, string(roll, note(step + up), 0.45, RATE), 0.5 + roll() * 0.12);
  for (const [at, step, long] of notes(second)) flute(tape, at * eighth + 0.03, note(step + up + 5), long * eighth, roll);
  for (const [bar, root] of bars.entries()) {
    const start = bar * 8 * eighth;
    for (const [i, step] of [root - 5, root - 2, root, root + 2].entries())
      tape.play(start + i * 2 * eighth + 0.02 + hand(), 2.4, string(roll, note(step), 0.8, RATE), 0.26);
    for (const pitch of [note(root - 5), note(root)]) {
      const pad = tone(pitch, RATE);
      tape.play(start, 8 * eighth + 1, (t) => pad(t) * sin((PI * t) / (8 * eighth + 1)) ** 0.8, 0.05);
    }
    for (const beat of drums)
      tape.play(start + beat * eighth + 0.02 + hand(), 0.6, drum(beat ? 105 : 68, beat ? 0.07 : 0.16, RATE), beat ? 0.14 : 0.3);
  }
  tape.room(0.3, 1.8);
  return tape.wav(0.38);
}
