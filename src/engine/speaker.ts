// The page's loudspeaker. Only the page's entry imports this: the sound library needs a browser.
import type { Sound } from '@pixi/sound';
import type { Speaker } from './sounds.ts';

/** Decoded sounds live as long as the bytes they were made of. */
const decoded = new WeakMap<Uint8Array, Sound>();

async function start(bytes: Uint8Array, loop: boolean, ended: () => void): Promise<() => void> {
  // The library opens an audio device as soon as it is loaded, which pages may do only after the first tap.
  const { Sound } = await import('@pixi/sound');
  const sound = decoded.get(bytes) ?? Sound.from({ source: bytes.buffer as ArrayBuffer, preload: true });
  decoded.set(bytes, sound);
  const playing = await sound.play({ loop, complete: ended });
  return () => playing.stop();
}

export const pageSpeaker: Speaker = (name, bytes, loop, ended) => {
  const playing = start(bytes, loop, ended);
  playing.catch((error) => console.error(`sound ${name}: ${error}`));
  return () => void playing.then((stop) => stop());
};
