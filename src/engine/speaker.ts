// The page's loudspeaker. Only the page's entry imports this: the sound library needs a browser.
import type { IMediaInstance, Sound } from '@pixi/sound';
import { assign } from './assign.ts';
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
async function start(bytes: Uint8Array, loop: boolean, ended: () => void): Promise<IMediaInstance> {
  const sound = decoded.get(bytes) ?? decode(bytes);
  decoded.set(bytes, sound);
  return (await sound).play({ loop, complete: ended });
}

export const pageSpeaker: Speaker = (name, bytes, loop, volume, ended) => {
  let loudness = volume;
  const playing = start(bytes, loop, ended).then((sound) => assign(sound, { volume: loudness }));
  playing.catch((error) => console.error(`sound ${name}: ${error}`));
  return {
    stop: () => void playing.then((sound) => sound.stop()),
    setVolume(share) {
      loudness = share;
      void playing.then((sound) => assign(sound, { volume: share }));
    },
  };
};
