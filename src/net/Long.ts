// The 64-bit whole number of ids, item instances and large amounts; launcher, game and server share it.
const HALF = 2 ** 32;

export class Long {
  static readonly Zero = new Long(0, 0);
  readonly low: number;
  readonly high: number;
  #text = '';

  constructor(low: number, high: number) {
    this.low = low | 0;
    this.high = high | 0;
  }
  static create(low: number, high: number): Long {
    return new Long(low, high);
  }
  /** Exact up to 2^53. */
  static from(value: number): Long {
    return new Long(value % HALF, Math.floor(value / HALF));
  }
  /** The number that `toString` wrote. */
  static parse(text: string): Long {
    const value = BigInt(text);
    return new Long(Number(BigInt.asIntN(32, value)), Number(value >> 32n));
  }
  equals(other: Long): boolean {
    return this.low === other.low && this.high === other.high;
  }
  isZero(): boolean {
    return this.low === 0 && this.high === 0;
  }
  toNumber(): number {
    return this.high * HALF + (this.low >>> 0);
  }
  /** The decimal text, which is the key wherever something is looked up by id. */
  toString(): string {
    if (!this.#text) {
      const near = this.toNumber();
      this.#text = Number.isSafeInteger(near) ? String(near) : String((BigInt(this.high) << 32n) | BigInt(this.low >>> 0));
    }
    return this.#text;
  }
}
