// The page's loudspeaker. Only the page's entry imports this: the sound library needs a browser.
import { Sound } from '@pixi/sound';
import type { Speaker } from './sounds.ts';

/** Decoded sounds live as long as the bytes they were made of. */
const decoded = new WeakMap<Uint8Array, Sound>();

export const pageSpeaker: Speaker = (_name, bytes, loop, ended) => {
  const sound = decoded.get(bytes) ?? Sound.from({ source: bytes.buffer as ArrayBuffer, preload: true });
  decoded.set(bytes, sound);
  let stopped = false;
  Promise.resolve(sound.play({ loop, complete: ended })).then((playing) => {
    if (stopped) playing.stop();
    else stop = () => playing.stop();
  }, console.error);
  let stop = () => {
    stopped = true;
  };
  return () => stop();
};
