// Sounds by the game's numbers, short and soft: they are heard a hundred times an hour.
import { type Dice, dice } from './numbers.ts';
import { bell, breath, drum, string, swell, Tape, tone } from './tape.ts';

const { exp, max, PI, sin } = Math;
/**
 * `seconds` is the length of the tape, `loud` goes to `wav` at the end, and `record` fills the
 * tape in between with the dice of the sound's id.
 */
type Sound = { seconds: number; loud: number; record: (tape: Tape, roll: Dice) => void };
const sound = (seconds: number, loud: number, record: Sound['record']): Sound => ({ seconds, loud, record });

/** Steps of the scale that the music has too, from the D below middle C. */
const STEPS = [0, 2, 4, 7, 9];
/**
 * Five steps make an octave. Step 7 is one octave and STEPS[2], so 16 semitones above 146.83,
 * about 370 Hz. The double remainder keeps the index within 0 to 4 for negative steps too: -1
 * gives 4, one octave down.
 */
export const note = (step: number): number => 146.83 * 2 ** ((12 * Math.floor(step / 5) + (STEPS[((step % 5) + 5) % 5] as number)) / 12);

/** Strings plucked one after the other. */
const run = (steps: number[], apart: number, seconds = steps.length * apart + 1.1): Sound =>
  sound(seconds, 0.42, (tape, roll) => {
    // All strings share one dice and are made in the order of the list. With the default length
    // the last one has `apart` + 1.1 seconds of tape left.
    for (const [i, step] of steps.entries()) tape.play(i * apart, 1.4, string(roll, note(step), 0.35));
    tape.room(0.3, 1.2);
  });
/** Something that cuts the air, from a low to a high pitch and back. */
const swish = (low: number, high: number, seconds: number, loud = 0.4): Sound =>
  sound(seconds, loud, (tape, roll) => {
    // The squared sine is 0 at both ends and 1 in the middle: sound 6 goes from 350 to 1900 at
    // 0.12 s and back to 350.
    const air = breath(roll, (t) => low + (high - low) * sin((PI * t) / seconds) ** 2, 2.2);
    // The length given to `play` and the one in the sine must agree: past it the sine is negative,
    // and a negative number to the power 1.5 is NaN.
    tape.play(0, seconds, (t) => air(t) * sin((PI * t) / seconds) ** 1.5);
  });
/** A blow on something soft or hard. */
const blow = (pitch: number, hard: number, loud = 0.5): Sound =>
  sound(0.28, loud, (tape, roll) => {
    // `hard` raises both the pitch and the share of the noise: 0.35 gives 1530 here and a level of
    // 0.85 below.
    const skin = breath(roll, 900 + hard * 1800, 0.9);
    tape.play(0, 0.28, drum(pitch, 0.06));
    tape.play(0, 0.12, (t) => skin(t) * swell(t, 0.001, 0.018), 0.5 + hard);
  });
/** Two steps on grass. */
const steps = (pitch: number, apart = 0.32): Sound =>
  sound(apart * 2, 0.16, (tape, roll) => {
    // The tape lasts twice `apart`, so the second step has as much time as the first; `apart` must
    // not fall below the 0.14 s that a step takes.
    for (const at of [0, apart]) {
      const grass = breath(roll, pitch, 1.2);
      tape.play(at, 0.14, (t) => grass(t) * swell(t, 0.008, 0.03));
      tape.play(at, 0.1, drum(70, 0.025), 0.35);
    }
  });
/** A throat: a buzzing tone that bends and passes a mouth that opens. */
const voice = (from: number, to: number, seconds: number, rough: number, loud = 0.34): Sound =>
  sound(seconds, loud, (tape, roll) => {
    const mouth = breath(roll, (t) => 500 + 900 * sin((PI * t) / seconds), 1.4);
    // Glides evenly from `from` to `to`, with a tremble of about 27 swings a second. Its depth is
    // 6 % of `from` times `rough`: for 75 and 1.1 about 5 up and down.
    const cords = tone((t) => from + (to - from) * (t / seconds) + sin(t * 170) * from * 0.06 * rough);
    // Slightly more than an octave above the first tone, so the two rub against each other instead
    // of melting into one.
    const second = tone((t) => (from + (to - from) * (t / seconds)) * 2.02);
    tape.play(0, seconds, (t) => {
      const open = sin((PI * t) / seconds) ** 0.7;
      return (cords(t) * 0.8 + second(t) * 0.35 + mouth(t) * rough) * open;
    });
    tape.room(0.18, 0.5);
  });
/** Grows, bursts, dies away. */
const burst = (roar: number, crackle: number, seconds: number): Sound =>
  sound(seconds, 0.5, (tape, roll) => {
    // Falls from 1.5 times `roar` towards half of it: 420 starts at 630 and is near 231 after a
    // second.
    const low = breath(roll, (t) => roar * (0.5 + exp(-t * 3)), 1);
    const high = breath(roll, crackle, 3);
    tape.play(0, seconds, (t) => low(t) * swell(t, 0.09, seconds / 4));
    // The dice is rolled at every call, and about one in 250 is ten times as loud: that is the
    // crackle. Anything that rolls the same dice after this depends on how many calls were made.
    tape.play(0, seconds, (t) => (roll() < 0.004 ? 3 : 0.3) * high(t) * swell(t, 0.05, seconds / 3), 0.4);
    tape.play(0.05, 0.5, drum(62, 0.16), 0.7);
    tape.room(0.25, 0.9);
  });
/** Small bells that rise or fall. */
const chime = (steps: number[], apart: number, rings = 0.4): Sound =>
  sound(steps.length * apart + rings * 2.5, 0.32, (tape) => {
    // The last bell ends one `apart` before the tape does: five steps at 0.09 with rings of 0.5
    // end at 1.61 of 1.7 s.
    for (const [i, step] of steps.entries()) tape.play(i * apart, rings * 2.5, bell(note(step), rings));
    tape.room(0.3, 1.1);
  });

const SOUNDS: Record<string, Sound> = {
  // Windows
  1: sound(0.22, 0.24, (tape, roll) => {
    const silk = breath(roll, (t) => 700 + t * 5200, 1.6);
    tape.play(0, 0.2, (t) => silk(t) * sin((PI * t) / 0.2));
  }),
  2: sound(0.18, 0.2, (tape, roll) => {
    // The pitch falls to about 750 at 0.17 s. It would drop below zero after 0.3 s, so a longer
    // sound needs a gentler slope.
    const silk = breath(roll, (t) => 1700 - t * 5600, 1.6);
    tape.play(0, 0.17, (t) => silk(t) * sin((PI * t) / 0.17));
  }),
  100: sound(0.12, 0.3, (tape, roll) => {
    const wood = tone(660);
    const click = breath(roll, 2400, 2);
    tape.play(0, 0.12, (t) => wood(t) * swell(t, 0.001, 0.016) + click(t) * 0.4 * swell(t, 0.001, 0.005));
  }),
  301: sound(0.7, 0.3, (tape, roll) => {
    const slide = breath(roll, (t) => 1800 + t * 5000, 3);
    tape.play(0, 0.22, (t) => slide(t) * sin((PI * t) / 0.22), 0.5);
    // Starts before the slide has faded at 0.22 s, so the two join.
    tape.play(0.16, 0.5, bell(1180, 0.13), 0.5);
  }),
  302: sound(0.35, 0.3, (tape, roll) => {
    for (const at of [0, 0.09]) {
      const cloth = breath(roll, 1300, 1);
      tape.play(at, 0.2, (t) => cloth(t) * swell(t, 0.02, 0.035));
    }
    tape.play(0.1, 0.2, drum(120, 0.03), 0.5);
  }),
  2000: run([5, 7, 9, 10], 0.075),
  2001: run([4, 2, 0], 0.13),
  2002: run([5, 7, 8, 10, 12], 0.085),

  // Coming, going, growing
  10: sound(1.5, 0.34, (tape, roll) => {
    const air = breath(roll, (t) => 400 + 1500 * t, 3);
    tape.play(0, 1.1, (t) => air(t) * sin((PI * t) / 1.1) ** 2, 0.6);
    for (const [i, step] of [10, 12, 14].entries()) tape.play(0.25 + i * 0.12, 1.1, bell(note(step), 0.3), 0.3);
    tape.room(0.35, 1.4);
  }),
  11: chime([10, 12, 13, 15, 17], 0.09, 0.5),
  13: sound(0.45, 0.3, (tape) => {
    for (let i = 0; i < 4; i++) {
      // Each gulp starts 30 higher than the one before and rises by 119 in its 0.07 s; a gap of
      // 0.02 s keeps them apart.
      const gulp = tone((t) => 240 + i * 30 + t * 1700);
      tape.play(i * 0.09, 0.07, (t) => gulp(t) * sin((PI * t) / 0.07));
    }
  }),
  14: voice(190, 85, 0.7, 0.25),
  15: steps(1500),
  16: steps(900, 0.2),
  17: chime([15, 17], 0.06, 0.14),

  // Fights: a man's and a woman's blow, then what skills do
  6: swish(350, 1900, 0.24),
  7: swish(550, 2600, 0.21),
  20: blow(130, 0.35),
  /** One that hurts more than the others. */
  12: sound(0.5, 0.55, (tape, roll) => {
    const crack = breath(roll, 2200, 0.9);
    tape.play(0, 0.4, drum(95, 0.1));
    tape.play(0, 0.1, (t) => crack(t) * swell(t, 0.001, 0.02), 1.2);
    tape.play(0.01, 0.45, bell(980, 0.1), 0.25);
  }),
  21: sound(0.5, 0.36, (tape, roll) => {
    const edge = breath(roll, 3200, 2);
    tape.play(0, 0.5, bell(1420, 0.09), 0.45);
    tape.play(0, 0.1, (t) => edge(t) * swell(t, 0.001, 0.015));
  }),
  22: burst(420, 2600, 1),
  23: sound(1, 0.46, (tape, roll) => {
    // Drops from 2840 to about 257 within the second; the 240 is a floor that it never passes.
    const crack = breath(roll, (t) => 2600 * exp(-t * 5) + 240, 0.9);
    tape.play(0, 1, (t) => crack(t) * (0.6 + 0.4 * sin(t * 190)) * swell(t, 0.002, 0.16));
    tape.play(0.03, 0.8, drum(52, 0.24), 0.8);
    tape.room(0.3, 1.1);
  }),
  24: sound(1, 0.34, (tape, roll) => {
    // Two rolls for each bell, first its delay, then its pitch; swapping them changes the sound.
    // The delay is smaller than the distance of 0.05 when rolls stay below 1, so the bells keep
    // their order.
    for (let i = 0; i < 9; i++) tape.play(i * 0.05 + roll() * 0.03, 0.5, bell(1500 + roll() * 1500, 0.09), 0.3);
    const wind = breath(roll, 1500, 2);
    tape.play(0, 0.9, (t) => wind(t) * sin((PI * t) / 0.9) ** 2, 0.35);
    tape.room(0.3, 0.9);
  }),
  25: chime([7, 9, 10, 12], 0.11, 0.45),
  26: sound(0.9, 0.3, (tape) => {
    for (let i = 0; i < 7; i++) {
      const bubble = tone((t) => 130 + i * 22 + t * 900);
      tape.play(i * 0.1, 0.12, (t) => bubble(t) * sin((PI * t) / 0.12));
    }
    tape.room(0.25, 0.6);
  }),
  27: sound(0.9, 0.32, (tape) => {
    // These steps are 220, 294 and 440 Hz: a fourth with the octave of its lower tone.
    for (const step of [3, 5, 8]) {
      const hum = tone(note(step));
      tape.play(0, 0.9, (t) => hum(t) * sin((PI * t) / 0.9) ** 0.8, 0.4);
    }
    tape.room(0.3, 0.8);
  }),
  28: swish(250, 1500, 0.5, 0.42),
  10501: sound(0.7, 0.46, (tape, roll) => {
    const rush = breath(roll, (t) => 300 + 2600 * t, 1.3);
    // Grows until it is cut off at its loudest; the drum at 0.42 s sets in just before and covers
    // the cut.
    tape.play(0, 0.45, (t) => rush(t) * (t / 0.45) ** 1.4);
    tape.play(0.42, 0.28, drum(72, 0.09), 1);
  }),

  // The start of a new life
  1003: run([0, 3, 5, 7, 8, 10, 12, 13, 15], 0.16, 4),
};

/** In the order of the models: how high it speaks, how it bends, how long, how rough. */
const THROATS: [from: number, to: number, seconds: number, rough: number][] = [
  [420, 620, 0.18, 0.1],
  [900, 700, 0.14, 0.15],
  [1500, 1900, 0.13, 0.3],
  [300, 220, 0.24, 0.3],
  [160, 110, 0.42, 0.7],
  [700, 420, 0.22, 1.2],
  [260, 330, 0.26, 0.6],
  [210, 150, 0.3, 1],
  [75, 55, 0.6, 1.1],
  [95, 60, 1.1, 1.4],
  [240, 190, 0.22, 0.8],
  [85, 48, 0.9, 1.2],
  [130, 80, 0.6, 1],
  [950, 1500, 0.5, 0.3],
  [70, 45, 0.8, 0.8],
];
/** 41NN attacks, 42NN dies, 43NN walks: NN as in the numbers of models. */
function beast(id: number): Sound | undefined {
  // 4110 takes the tenth row. NN of 00 or above the last row finds nothing, and `record` then
  // falls back to the tap. Reordering the rows gives beasts each other's voices.
  const throat = THROATS[(id % 100) - 1];
  if (!throat) return undefined;
  const [from, to, seconds, rough] = throat;
  // Deep throats walk on a floor of 250: 75 would give 120. A longer voice also means slower
  // steps: 0.6 s puts them 0.4 s apart.
  if (id >= 4300) return steps(max(250, from * 1.6), 0.2 + seconds / 3);
  // Dying is the attack bent twice as low and drawn out: 4210 goes from 95 to 30 in 1.87 s instead
  // of to 60 in 1.1 s.
  return id < 4200 ? voice(from, to, seconds, rough) : voice(from, to * 0.5, seconds * 1.7, rough, 0.3);
}

/** As WAV; unknown numbers are a soft tap. */
export function record(id: string): Uint8Array {
  const number = Number(id);
  // Without the check for an own key, an id such as __proto__ would find an inherited object that
  // is no sound.
  const known = Object.hasOwn(SOUNDS, id) ? SOUNDS[id] : undefined;
  // The table comes first, then the beasts, then the tap, so entry 100 must stay. An id that is no
  // number becomes NaN, which fails both comparisons.
  const { seconds, loud, record } = known ?? (number > 4100 && number < 4400 ? beast(number) : undefined) ?? (SOUNDS[100] as Sound);
  const tape = new Tape(seconds);
  // Seeded with the id as text, so a sound comes out the same each time, while unknown ids share
  // the tap's recipe but not its dice.
  record(tape, dice(id));
  return tape.wav(loud);
}
