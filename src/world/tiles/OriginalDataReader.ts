// What a map's cell file says of each cell: 11 bytes, column by column.
const CELL = 11;

export interface OriginalData {
  /** Pictures of the ground, small tile and object; negative: none. */
  BkImg: number;
  MidImg: number;
  FrImg: number;
  /** The sets of sheets that they lie in. */
  TilesArea: number;
  SmTilesArea: number;
  Area: number;
  /** An object's animation: frames, 0 for a still one, and its tick. */
  AniFrame: number;
  AniTick: number;
}
const NOTHING: OriginalData = { BkImg: -1, MidImg: -1, FrImg: -1, TilesArea: 0, SmTilesArea: 0, Area: 0, AniFrame: 0, AniTick: 0 };

export class OriginalDataReader implements OriginalData {
  private readonly view: DataView;
  private readonly columns: number;
  private readonly rows: number;
  private readonly begin: number;
  private at: number;

  constructor(view: DataView, columns: number, rows: number, begin = 0) {
    this.view = view;
    this.columns = columns;
    this.rows = rows;
    this.begin = begin;
    this.at = begin;
  }
  goto(column: number, row: number): this {
    this.at = CELL * (column * this.rows + row) + this.begin;
    return this;
  }
  get BkImg(): number {
    return this.view.getInt16(this.at, true);
  }
  get MidImg(): number {
    return this.view.getInt16(this.at + 2, true);
  }
  get FrImg(): number {
    return this.view.getInt16(this.at + 4, true);
  }
  get TilesArea(): number {
    return this.view.getInt8(this.at + 6);
  }
  get SmTilesArea(): number {
    return this.view.getInt8(this.at + 7);
  }
  get Area(): number {
    return this.view.getInt8(this.at + 8);
  }
  get AniFrame(): number {
    return this.view.getUint8(this.at + 9);
  }
  get AniTick(): number {
    return this.view.getUint8(this.at + 10);
  }
  /** All of one cell; outside the grid there is nothing. */
  dig(column: number, row: number): OriginalData {
    if (column < 0 || row < 0 || column >= this.columns || row >= this.rows) return NOTHING;
    const { BkImg, MidImg, FrImg, TilesArea, SmTilesArea, Area, AniFrame, AniTick } = this.goto(column, row);
    return { BkImg, MidImg, FrImg, TilesArea, SmTilesArea, Area, AniFrame, AniTick };
  }
}
