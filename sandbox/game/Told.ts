// What a client was told by the messages of entering, so that what has changed since can be found and told.

/** Frames by their message's id: under one there may be some for each body, list or group. */
type Frames = Map<number, Set<string>>;

export class Told {
  private known: Frames = new Map();
  private round: Frames | undefined;

  /** Whether this has to be sent. What answers tell always has, and is known from then on. */
  isNews(id: number, frame: Uint8Array<ArrayBuffer>): boolean {
    const { known, round } = this;
    if (!round && !known.has(id)) return true;
    const text = Buffer.from(frame.buffer, 0, frame.length).toString('latin1');
    const isNews = !round || !known.get(id)?.has(text);
    const told = round ?? known;
    told.set(id, (told.get(id) ?? new Set()).add(text));
    return isNews;
  }
  /** `run` tells everything once more, of which only the news get through. */
  again(run: () => void): void {
    const round: Frames = new Map();
    this.round = round;
    run();
    this.known = round;
    this.round = undefined;
  }
  /** Another client, which knows nothing. */
  forget(): void {
    this.known.clear();
  }
}
