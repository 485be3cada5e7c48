// A tap pays once: on a slow connection a second tap sends the same request again before the first is answered.
import { Bag } from './modules/bag.ts';
import { Fight } from './modules/fight.ts';
import { MapModule } from './modules/map.ts';
import { Notice } from './modules/notice.ts';

/** Milliseconds. */
const SOON = 500;
/** What belongs to an answer comes right behind it. */
const AFTERWORD = 100;
const UNIT = 1000;
/** Steps and strikes are the same again and again. */
const LIVELY = new Set<number>([MapModule.id, Fight.id]);
/** A change in the bag or a refusal answers whatever was asked. */
const ANSWERS = new Set<number>([Bag.id, Notice.id]);

export class Repeats {
  private readonly sent = new Map<number, { frame: Uint8Array; at: number; answered: number }>();

  /** Whether the frame is to be dropped. */
  isRepeated(frame: Uint8Array, now: number): boolean {
    const id = new DataView(frame.buffer, frame.byteOffset).getInt32(0);
    if (LIVELY.has(Math.floor(id / UNIT))) return false;
    const last = this.sent.get(id);
    // Two in the same instant are meant: no finger is that fast.
    if (
      last &&
      now < last.answered &&
      now > last.at &&
      now - last.at < SOON &&
      last.frame.length === frame.length &&
      last.frame.every((byte, at) => byte === frame[at])
    )
      return true;
    this.sent.set(id, { frame, at: now, answered: Number.POSITIVE_INFINITY });
    return false;
  }
  answered(id: number, now: number): void {
    const module = Math.floor(id / UNIT);
    for (const [request, one] of this.sent)
      if (ANSWERS.has(module) || Math.floor(request / UNIT) === module) one.answered = Math.min(one.answered, now);
  }
  /** Whether something that was asked since then is just being answered, or still waits for it. */
  isAnswering(since: number, now: number): boolean {
    return [...this.sent.values()].some(({ at, answered }) => at >= since && now <= answered + AFTERWORD);
  }
}
