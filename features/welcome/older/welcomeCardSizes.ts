/*
 * Computes the older card's heights from the font scale and the presence of the disclaimer.
 */
import { IS_ANDROID } from "@quarvel/core/utils/pure";
import { MAX_FONT_SIZE_MULTIPLIER } from "@quarvel/ui/theme";

const TOP_FIXED_SIZE = 209;
const FIXED_SIZE_ELEMENTS = 100;
const EULA_TEXT_CONTAINER_HEIGHT = { belowCap: 104, atCap: 200 };
const TEXT_CONTAINER_HEIGHT_NO_EULA = { belowCap: 26, atCap: 60 };

/** The arc that closes the card. */
export const BOTTOM_BACKGROUND_HEIGHT = 106;

/** The least height of the older welcome card above its arc. */
export function getSolidBackgroundHeight(
  hasDisclaimer: boolean,
  fontScale: number,
  isAndroid = IS_ANDROID,
): number {
  const texts = hasDisclaimer ? EULA_TEXT_CONTAINER_HEIGHT : TEXT_CONTAINER_HEIGHT_NO_EULA;
  // Below the cap the texts grow with the scale: with the disclaimer, 1 gives 209 + 204 = 413.
  // From the cap on, the scale no longer counts and atCap is added unscaled.
  if (fontScale < MAX_FONT_SIZE_MULTIPLIER)
    return TOP_FIXED_SIZE + fontScale * (FIXED_SIZE_ELEMENTS + texts.belowCap);

  const onAndroid = hasDisclaimer ? 100 : 170;
  return (
    TOP_FIXED_SIZE +
    MAX_FONT_SIZE_MULTIPLIER * FIXED_SIZE_ELEMENTS +
    texts.atCap +
    (isAndroid ? onAndroid : 0)
  );
}

export const getCardHeight = (hasDisclaimer: boolean, fontScale: number) =>
  getSolidBackgroundHeight(hasDisclaimer, fontScale) + BOTTOM_BACKGROUND_HEIGHT;

/**
 * Changes at the same cap as the solid height, so the two step up together.
 */
export function getGradientImageHeight(hasDisclaimer: boolean, fontScale: number): number {
  if (!hasDisclaimer) return 300;
  return fontScale < MAX_FONT_SIZE_MULTIPLIER ? 400 : 600;
}
