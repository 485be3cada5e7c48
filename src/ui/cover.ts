import { assign } from '../engine/assign.ts';
import type { Image } from '../kit/image.ts';

/** Fills so much room with a picture and cuts off what is too much. */
export function cover(picture: Image, width: number, height: number): void {
  picture.whenLoaded(() => {
    const scale = Math.max(width / picture.contentWidth, height / picture.contentHeight);
    assign(picture, { width: picture.contentWidth * scale, height: picture.contentHeight * scale });
    picture.position.set((width - picture.width) / 2, (height - picture.height) / 2);
  });
}
