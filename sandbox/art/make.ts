// Makes the file that a name stands for.
import type { Frames } from '../../src/engine/sheet.ts';
import type { Land } from '../maps/types.ts';
import { draw } from './draw.ts';

/** What a thread is asked for. Maps are described by data, which comes along. */
export type Job = { name: string; land?: Land };
export type Files = { type: string; body: Uint8Array; frames?: Frames };

export async function make({ name }: Job): Promise<Files> {
  return { type: 'image/png', body: await draw(name).encode('png') };
}
