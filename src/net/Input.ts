// Reads the fields of a received message; a read past its end throws, so that a short message is dropped whole.
import { Long } from './Long.ts';

const texts = new TextDecoder('utf-8', { ignoreBOM: true });

/** Names are short, and asking the page's decoder costs more than reading them: plain and Chinese letters need no help. */
function decode(bytes: Uint8Array, from: number, to: number): string {
  let text = '';
  for (let at = from; at < to; at++) {
    const [a, b, c] = [bytes[at], bytes[at + 1], bytes[at + 2]] as [number, number, number];
    if (a < 0x80) text += String.fromCharCode(a);
    else if (a > 0xe0 && a < 0xed && at + 2 < to && b >> 6 === 2 && c >> 6 === 2) {
      text += String.fromCharCode(((a & 15) << 12) | ((b & 63) << 6) | (c & 63));
      at += 2;
    } else return texts.decode(bytes.subarray(from, to));
  }
  return text;
}

export class Input {
  private readonly bytes: Uint8Array;
  private readonly view: DataView;
  private at: number;

  constructor(bytes: Uint8Array, at = 0) {
    this.bytes = bytes;
    this.view = new DataView(bytes.buffer, bytes.byteOffset, bytes.byteLength);
    this.at = at;
  }
  get left(): number {
    return this.bytes.length - this.at;
  }
  readByte(): number {
    const byte = this.bytes[this.at++];
    if (byte === undefined) throw new RangeError('the message ends early');
    return byte;
  }
  readBoolean(): boolean {
    return this.readByte() !== 0;
  }
  readShort(): number {
    this.at += 2;
    return this.view.getUint16(this.at - 2);
  }
  readInt(): number {
    this.at += 4;
    return this.view.getInt32(this.at - 4);
  }
  readLong(): Long {
    this.at += 8;
    return new Long(this.view.getInt32(this.at - 4), this.view.getInt32(this.at - 8));
  }
  /** The sign in the lowest bit, then 7 bits a byte, the low ones first. */
  readVarInt(_flag = false): number {
    let byte = this.readByte();
    const negative = byte & 1;
    let size = (byte >> 1) & 63;
    for (let scale = 64; byte > 127; scale *= 128) {
      byte = this.readByte();
      size += (byte & 127) * scale;
      if (size > 2 ** 53) throw new RangeError('a number beyond 53 bits');
    }
    return negative ? -size - 1 : size;
  }
  readString(): string {
    const length = this.readVarInt();
    if (length < 0 || length > this.left) throw new RangeError('a text longer than its message');
    this.at += length;
    return decode(this.bytes, this.at - length, this.at);
  }
}
