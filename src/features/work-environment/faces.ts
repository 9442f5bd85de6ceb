import type { Id } from '@/core/server/http';

const NUMBERS = [1, 2, 3, 4, 5, 6, 7] as const;
type FaceNumber = (typeof NUMBERS)[number];

/** A scale of up to seven faces, each with its caption and its picture. */
export type FaceOptionSet = { id?: Id; title?: string } & {
  [Member in `title_${FaceNumber}` | `image_${FaceNumber}`]?: string | null;
};

/** The faces that a scale has; the number of one is the answer that it stands for. */
export const facesOf = (scale: FaceOptionSet) =>
  NUMBERS.flatMap((number) => {
    const caption = scale[`title_${number}`];
    return caption ? [{ number, caption, image: scale[`image_${number}`] }] : [];
  });
