// The page's loudspeaker. Only the page's entry imports this: the sound library needs a browser.
import type { Sound } from '@pixi/sound';
import type { Speaker } from './sounds.ts';

/** Decoded sounds live as long as the bytes they were made of. */
const decoded = new WeakMap<Uint8Array, Promise<Sound>>();

async function decode(bytes: Uint8Array): Promise<Sound> {
  // The library opens an audio device as soon as it is loaded, which pages may do only after the first tap.
  const { Sound } = await import('@pixi/sound');
  return new Promise((done, failed) => {
    // Decoding takes the buffer away from whoever holds it, and playing before its end would decode again.
    const source = new Uint8Array(bytes).buffer;
    const sound = Sound.from({ source, preload: true, loaded: (error) => (error ? failed(error) : done(sound)) });
  });
}
async function start(bytes: Uint8Array, loop: boolean, ended: () => void): Promise<() => void> {
  const sound = decoded.get(bytes) ?? decode(bytes);
  decoded.set(bytes, sound);
  const playing = await (await sound).play({ loop, complete: ended });
  return () => playing.stop();
}

export const pageSpeaker: Speaker = (name, bytes, loop, ended) => {
  const playing = start(bytes, loop, ended);
  playing.catch((error) => console.error(`sound ${name}: ${error}`));
  return () => void playing.then((stop) => stop());
};
