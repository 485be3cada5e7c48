// The packed data of all maps, and the cells of one.

/** Inflates a zlib stream off the game's thread; one that was cut short or damaged is refused. */
export async function inflate(bytes: Uint8Array): Promise<Uint8Array> {
  const stream = new Blob([bytes as Uint8Array<ArrayBuffer>]).stream().pipeThrough(new DecompressionStream('deflate'));
  return new Uint8Array(await new Response(stream).arrayBuffer());
}

/** Big-endian: a 16-bit count, then for each map its 32-bit id, a 32-bit length and that many bytes. */
export function unpackMaps(bytes: Uint8Array): Record<number, Uint8Array> {
  const view = new DataView(bytes.buffer, bytes.byteOffset, bytes.byteLength);
  const maps: Record<number, Uint8Array> = {};
  let at = 2;
  for (let left = view.getInt16(0); left > 0; left--) {
    const length = view.getInt32(at + 4);
    const end = at + 8 + length;
    if (length < 0 || end > bytes.length) throw new RangeError(`map ${view.getInt32(at)} is cut short`);
    maps[view.getInt32(at)] = bytes.subarray(at + 8, end);
    at = end;
  }
  return maps;
}

const CELL = 11;
/** Little-endian: 16-bit columns and rows, 11 bytes a cell, and a version. */
export function readCells(bytes: Uint8Array): { view: DataView; columns: number; rows: number; version: number } {
  const head = new DataView(bytes.buffer, bytes.byteOffset, bytes.byteLength);
  const columns = head.getInt16(0, true);
  const rows = head.getInt16(2, true);
  const size = columns * rows * CELL;
  if (columns < 0 || rows < 0 || bytes.length < 4 + size + 1)
    throw new RangeError(`${columns} × ${rows} cells do not fit into ${bytes.length} bytes`);
  return { view: new DataView(bytes.buffer, bytes.byteOffset + 4, size), columns, rows, version: head.getUint8(4 + size) };
}
