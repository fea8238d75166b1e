import { SCREEN_WIDTH, Spacing } from "@quarvel/ui/theme";

export interface Size {
  width: number;
  height: number;
}

const HEIGHT_TO_WIDTH = 43 / 49;

/** The place of a slim card's picture: a third of the screen. */
export function getImageContainerSize(): Size {
  const width = (SCREEN_WIDTH - 3 * Spacing.M) / 3;
  return { width, height: width * HEIGHT_TO_WIDTH };
}

/** A picture fills its place in one direction and keeps its proportions in the other. */
export function fitPicture(picture: Size, place: Size): Size {
  const ratio = picture.width / picture.height;
  if (!Number.isFinite(ratio) || ratio <= 0) return place;
  return ratio > 1
    ? { width: place.width, height: place.width / ratio }
    : { width: place.height * ratio, height: place.height };
}
