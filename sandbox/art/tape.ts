// A tape that voices are recorded on, one over the other, and its file.
import type { Dice } from './numbers.ts';

const { exp, floor, max, min, PI, round, sin, sqrt, tanh } = Math;

/** What a voice sounds like `t` seconds after it began; called once a sample, in order. */
export type Voice = (t: number) => number;

export class Tape {
  readonly rate: number;
  readonly data: Float32Array;
  /** What rings on past the end comes in again at the beginning. */
  private readonly loop: boolean;

  constructor(seconds: number, { rate = 22050, loop = false } = {}) {
    this.rate = rate;
    this.loop = loop;
    this.data = new Float32Array(round(seconds * rate));
  }
  /** What still sounds at its end fades there, for a cut is heard as a click. */
  play(at: number, seconds: number, voice: Voice, loud = 1): void {
    const { data, rate, loop } = this;
    const from = round(at * rate);
    const end = loop ? seconds * rate : min(seconds * rate, data.length - from);
    const fade = min(0.03, seconds / 4) * rate;
    for (let i = 0; i < end; i++) {
      const j = (from + i) % data.length;
      data[j] = (data[j] as number) + voice(i / rate) * loud * min(1, (end - i) / fade);
    }
  }
  /** A room: echoes that grow denser and darker. `wet` is their share. */
  room(wet: number, seconds: number): void {
    const { data, rate, loop } = this;
    const combs = [0.0297, 0.0371, 0.0411, 0.0437].map((delay) => {
      const line = new Float32Array(round(delay * rate));
      return { line, at: 0, dull: 0, keep: 10 ** ((-3 * delay) / seconds) };
    });
    const dry = Float32Array.from(data);
    // A loop has been playing before: its first round only fills the room.
    for (let round = loop ? 0 : 1; round < 2; round++)
      for (let i = 0; i < data.length; i++) {
        let sum = 0;
        for (const comb of combs) {
          const out = comb.line[comb.at] as number;
          comb.dull += (out - comb.dull) * 0.55;
          comb.line[comb.at] = (dry[i] as number) + comb.dull * comb.keep;
          comb.at = (comb.at + 1) % comb.line.length;
          sum += out;
        }
        if (round) data[i] = (dry[i] as number) * (1 - wet) + (sum / 4) * wet;
      }
  }
  /** 16 bits, one channel. The loudest place gets `loud`, from 0 to 1; ends that are cut off fade within 5 ms. */
  wav(loud: number): Uint8Array {
    const { data, rate, loop } = this;
    const gain =
      loud /
      max(
        1e-6,
        data.reduce((most, v) => max(most, v, -v), 0),
      );
    const file = Buffer.alloc(44 + data.length * 2);
    file.write('RIFF', 0);
    file.writeUInt32LE(file.length - 8, 4);
    file.write('WAVEfmt ', 8);
    file.writeUInt32LE(16, 16);
    file.writeUInt16LE(1, 20);
    file.writeUInt16LE(1, 22);
    file.writeUInt32LE(rate, 24);
    file.writeUInt32LE(rate * 2, 28);
    file.writeUInt16LE(2, 32);
    file.writeUInt16LE(16, 34);
    file.write('data', 36);
    file.writeUInt32LE(data.length * 2, 40);
    const fade = rate * 0.005;
    for (let i = 0; i < data.length; i++) {
      const edge = loop ? 1 : min(1, i / fade, (data.length - 1 - i) / fade);
      file.writeInt16LE(round((data[i] as number) * gain * edge * 32767), 44 + i * 2);
    }
    return file;
  }
}

/** Swells for `attack` seconds, then falls to a third every `fall` seconds. */
export const swell = (t: number, attack: number, fall: number): number => (t < attack ? t / attack : exp((attack - t) / fall));
/** A pure tone; `pitch` may change with time, so its phase is counted on. */
export function tone(pitch: number | Voice, rate = 22050): Voice {
  let phase = 0;
  return (t) => {
    phase += (typeof pitch === 'number' ? pitch : pitch(t)) / rate;
    return sin(phase * 2 * PI);
  };
}
/** Wind, blades, fire: noise of which only what lies round `pitch` passes, the `sharper` the narrower. */
export function breath(roll: Dice, pitch: number | Voice, sharper = 1, rate = 22050): Voice {
  let low = 0;
  let band = 0;
  return (t) => {
    const f = 2 * sin((PI * min(typeof pitch === 'number' ? pitch : pitch(t), rate / 5)) / rate);
    low += f * band;
    band += f * (roll() * 2 - 1 - low - band / sharper);
    return band;
  };
}
/** A plucked string, the darker the softer the finger. */
export function string(roll: Dice, pitch: number, soft = 0.5, rate = 22050): Voice {
  // The string is as long as one swing; what is left of a whole sample is a delay of its own, else high notes are out of tune.
  const swing = rate / pitch + 0.5;
  const line = new Float32Array(max(2, floor(swing - 0.1)));
  const rest = (1 - (swing - line.length)) / (1 + (swing - line.length));
  let before = 0;
  for (let i = 0; i < line.length; i++) {
    before += (roll() * 2 - 1 - before) * (1 - soft * 0.8);
    line[i] = before;
  }
  // Every pluck is as strong as the last, and swings round the middle.
  const middle = line.reduce((sum, v) => sum + v, 0) / line.length;
  const strong = sqrt(line.reduce((sum, v) => sum + (v - middle) ** 2, 0) / line.length) * 3;
  for (let i = 0; i < line.length; i++) line[i] = ((line[i] as number) - middle) / strong;
  let i = 0;
  let heard = 0;
  let passed = 0;
  return () => {
    const out = line[i] as number;
    const next = (i + 1) % line.length;
    const damped = (out + (line[next] as number)) * 0.4992;
    passed = rest * (damped - passed) + heard;
    heard = damped;
    line[i] = passed;
    i = next;
    return out;
  };
}
/** A bell or a blade that was struck: partials that are no multiples of each other. */
export function bell(pitch: number, rings: number): Voice {
  const parts = [
    [1, 1, 1],
    [2.01, 0.5, 0.7],
    [2.76, 0.35, 0.5],
    [5.4, 0.18, 0.25],
  ] as const;
  return (t) => parts.reduce((sum, [times, loud, long]) => sum + sin(t * pitch * times * 2 * PI) * loud * exp(-t / (rings * long)), 0);
}
/** A skin that was struck: its tone falls at once. */
export function drum(pitch: number, rings: number, rate = 22050): Voice {
  const skin = tone((t) => pitch * (1 + 1.4 * exp(-t / 0.03)), rate);
  return (t) => tanh(skin(t) * 1.5) * swell(t, 0.002, rings);
}
