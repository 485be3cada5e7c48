// Sounds by name; the page plays them, tests read what was played.
export type Playing = { stop: () => void };
export type SoundPort = (address: string, loop: boolean, ended: () => void) => Playing;

export const sounds = {
  port: ((_address, _loop, _ended) => ({ stop: () => {} })) as SoundPort,
  /** Plays once. */
  play(_name: string): void {},
  /** Loops until another music or none is asked for; before the player's first tap it waits for that tap. */
  music(_name: string | null): void {},
  stopAll(): void {},
};
