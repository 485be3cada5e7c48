// Writes the fields of a message; an absent value is written as 0, zero, false or "".
import type { Long } from './Long.ts';

const texts = new TextEncoder();
type Absent = null | undefined;

export class Output {
  private bytes = new Uint8Array(64);
  private view = new DataView(this.bytes.buffer);
  private at = 0;

  /** What was written so far. */
  get written(): Uint8Array<ArrayBuffer> {
    return this.bytes.slice(0, this.at);
  }
  private take(count: number): number {
    if (this.at + count > this.bytes.length) {
      const more = new Uint8Array(Math.max(this.bytes.length * 2, this.at + count));
      more.set(this.bytes);
      this.bytes = more;
      this.view = new DataView(more.buffer);
    }
    this.at += count;
    return this.at - count;
  }
  writeByte(value: number | Absent): void {
    const at = this.take(1);
    this.bytes[at] = value ?? 0;
  }
  writeBoolean(value: boolean | Absent): void {
    this.writeByte(value ? 1 : 0);
  }
  writeShort(value: number): void {
    if (value > 65535) throw new RangeError(`a list of ${value} does not fit a message`);
    const at = this.take(2);
    this.view.setUint16(at, value);
  }
  writeInt(value: number): void {
    const at = this.take(4);
    this.view.setInt32(at, value);
  }
  writeLong(value: Long | Absent): void {
    const at = this.take(8);
    this.view.setInt32(at, value?.high ?? 0);
    this.view.setInt32(at + 4, value?.low ?? 0);
  }
  writeVarInt(value: number | Absent, _flag = false): void {
    const whole = Math.trunc(value ?? 0);
    if (!(Math.abs(whole) <= 2 ** 53)) throw new RangeError(`${value} does not fit a message`);
    const size = whole < 0 ? -whole - 1 : whole;
    let rest = Math.floor(size / 64);
    this.writeByte(((size % 64) << 1) | (whole < 0 ? 1 : 0) | (rest ? 128 : 0));
    while (rest) {
      const bits = rest % 128;
      rest = Math.floor(rest / 128);
      this.writeByte(bits | (rest ? 128 : 0));
    }
  }
  writeString(value: string | Absent): void {
    const text = texts.encode(value ?? '');
    this.writeVarInt(text.length);
    const at = this.take(text.length);
    this.bytes.set(text, at);
  }
}
