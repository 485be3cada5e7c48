// Sounds as files: whole, never too loud, the same each time.
import { expect, it } from 'vitest';
import { dice } from './numbers.ts';
import { record } from './sounds.ts';
import { string } from './tape.ts';

/**
 * The view shares the file's memory and skips a 44-byte header. An Int16Array needs an even byte
 * offset and a whole number of samples, or it throws.
 */
const samples = (file: Uint8Array): Int16Array => new Int16Array(file.buffer, file.byteOffset + 44, (file.length - 44) / 2);

// The ids cover table entries, a beast (4110), and two that fall through to the tap: 999999 and
// __proto__.
it.each(['10', '100', '301', '2002', '10501', '4110', '999999', '__proto__'])('sound %s is a short, calm recording', (id) => {
  const file = record(id);
  const heard = samples(file);
  expect(Buffer.from(file.subarray(0, 4)).toString()).toBe('RIFF');
  expect(Buffer.from(file).readUInt32LE(40)).toBe(heard.length * 2);
  expect(heard.length / 22050).toBeLessThan(2);
  const peak = heard.reduce((most, v) => Math.max(most, Math.abs(v)), 0) / 32767;
  expect(peak).toBeGreaterThan(0.1);
  expect(peak).toBeLessThan(0.6);
  // The mean must stay within 327 of zero, so that the wave is not shifted to one side.
  expect(Math.abs(heard.reduce((sum, v) => sum + v, 0) / heard.length)).toBeLessThan(0.01 * 32767);
  expect(heard.at(-1)).toBe(0);
});

it('a sound is the same each time', () => {
  expect(record('301')).toEqual(record('301'));
});

it.each([146.83, 587.3, 1174.7])('a string of %s Hz is in tune', (pitch) => {
  const rate = 16000;
  const pluck = string(dice('string'), pitch, 0.5, rate);
  const heard = Array.from({ length: 4400 }, (_, i) => pluck(i / rate)).slice(200);
  // Multiplies the sound by itself, shifted by `lag` samples; past the end counts as silence. At
  // 1174.7 Hz eight swings are 109 samples, so a lag wrong by one is under 1 % of pitch, where
  // over a single swing it would be 7 %.
  const like = (lag: number) => heard.reduce((sum, v, i) => sum + v * (heard[i + lag] ?? 0), 0);
  // After eight swings it is most like itself.
  const eight = Math.round((8 * rate) / pitch);
  expect(like(eight)).toBeGreaterThan(like(eight - 1) * 0.99);
  expect(like(eight)).toBeGreaterThan(like(eight + 1) * 0.99);
});
