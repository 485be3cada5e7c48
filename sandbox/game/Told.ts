// What a client was told of each feature, so that what has changed since can be found and told.

/** Frames by their message's id: under one there may be some, for each body, list or group. */
type Frames = Map<number, Set<string>>;

export class Told {
  /** By who tells it. */
  private readonly known = new Map<object, Frames>();
  private readonly ids = new Set<number>();
  private round: { before: Frames | undefined; now: Frames } | undefined;

  /** Whether this has to be sent. What answers tell always has. */
  isNews(id: number, frame: Uint8Array<ArrayBuffer>): boolean {
    const { round } = this;
    if (!round && !this.ids.has(id)) return true;
    const text = Buffer.from(frame.buffer, 0, frame.length).toString('latin1');
    if (round) {
      this.ids.add(id);
      round.now.set(id, (round.now.get(id) ?? new Set()).add(text));
      return !round.before?.get(id)?.has(text);
    }
    // It may have taken the place of any other with this id.
    for (const frames of this.known.values()) if (frames.has(id)) frames.set(id, new Set([text]));
    return true;
  }
  /** `run` tells once more all that `source` has to tell, of which only the news get through. */
  again(source: object, run: () => void): void {
    const now: Frames = new Map();
    this.round = { before: this.known.get(source), now };
    run();
    this.known.set(source, now);
    this.round = undefined;
  }
  /** Another client, which knows nothing. */
  forget(): void {
    this.known.clear();
  }
}
