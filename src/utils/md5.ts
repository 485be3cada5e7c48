// The MD5 digest (RFC 1321), which the signed links of some operators ask for. It protects nothing.
const SHIFTS = [
  [7, 12, 17, 22],
  [5, 9, 14, 20],
  [4, 11, 16, 23],
  [6, 10, 15, 21],
] as const;
/** Which word a step takes, by round. */
const ORDER = [(i: number) => i, (i: number) => 5 * i + 1, (i: number) => 3 * i + 5, (i: number) => 7 * i] as const;
const MIX = [
  (b: number, c: number, d: number) => (b & c) | (~b & d),
  (b: number, c: number, d: number) => (d & b) | (~d & c),
  (b: number, c: number, d: number) => b ^ c ^ d,
  (b: number, c: number, d: number) => c ^ (b | ~d),
] as const;
const SINES = Array.from({ length: 64 }, (_, i) => Math.floor(Math.abs(Math.sin(i + 1)) * 2 ** 32) | 0);

/** Of the text in UTF-8, as lower-case hexadecimal digits. */
export function md5(text: string): string {
  const bytes = new TextEncoder().encode(text);
  const padded = new Uint8Array(((bytes.length + 8) >> 6) * 64 + 64);
  padded.set(bytes);
  padded[bytes.length] = 0x80;
  const view = new DataView(padded.buffer);
  view.setUint32(padded.length - 8, bytes.length << 3, true);
  view.setUint32(padded.length - 4, Math.floor(bytes.length / 2 ** 29), true);

  const sum = [0x67452301, 0xefcdab89 | 0, 0x98badcfe | 0, 0x10325476];
  for (let block = 0; block < padded.length; block += 64) {
    let [a = 0, b = 0, c = 0, d = 0] = sum;
    for (let step = 0; step < 64; step++) {
      const round = (step >> 4) as 0 | 1 | 2 | 3;
      const word = view.getInt32(block + (ORDER[round](step) & 15) * 4, true);
      const turned = (a + MIX[round](b, c, d) + (SINES[step] as number) + word) | 0;
      const shift = SHIFTS[round][(step & 3) as 0 | 1 | 2 | 3];
      [a, b, c, d] = [d, (b + ((turned << shift) | (turned >>> (32 - shift)))) | 0, b, c];
    }
    [a, b, c, d].forEach((part, i) => {
      sum[i] = ((sum[i] as number) + part) | 0;
    });
  }
  const digest = new DataView(new ArrayBuffer(16));
  sum.forEach((part, i) => {
    digest.setInt32(i * 4, part, true);
  });
  return [...new Uint8Array(digest.buffer)].map((byte) => byte.toString(16).padStart(2, '0')).join('');
}
