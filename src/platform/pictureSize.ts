export interface Size {
  width: number;
  height: number;
}

const scaled = ({ width, height }: Size, scale: number) => ({
  width: Math.round(width * scale),
  height: Math.round(height * scale),
});

/** The largest size of the same shape inside the box; a smaller picture stays as it is. */
export const fitInside = (picture: Size, box: Size) =>
  scaled(picture, Math.min(1, box.width / picture.width, box.height / picture.height));

/** The middle of the picture that has the box's shape. */
export function middleOf(picture: Size, box: Size) {
  const part = scaled(box, Math.min(picture.width / box.width, picture.height / box.height));
  return {
    ...part,
    originX: Math.floor((picture.width - part.width) / 2),
    originY: Math.floor((picture.height - part.height) / 2),
  };
}
