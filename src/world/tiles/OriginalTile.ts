// One laid picture of the ground.
export class OriginalTile {
  /** The order among its layer's pictures. */
  childindex = 0;
}
