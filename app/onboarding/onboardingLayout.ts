/*
 * Decides how an onboarding panel is laid out: whether picture and disclaimer show, where the
 * content stands, how much room stays free below and whether the content scrolls. One function
 * gathers the answers from small pure ones, and the disclaimer's height goes into both the scroll
 * threshold and the bottom padding. Nothing is kept between calls, so the layout has to be
 * computed again whenever a height, the font scale or the picture's state changes.
 */
import { Placement } from "@quarvel/core/types";
import type { OnboardingPanel } from "../setup/onboardingData";
import { FONT_SCALE_EPSILON_DEFAULT } from "./onboardingConstants";

type LayoutPanel = Pick<OnboardingPanel, "imageUrl" | "imagePosition" | "isTermsAndConditionsPanel">;

/** As the panel's parts measure themselves on the screen. */
export interface MeasuredHeights {
  contentHeight: number;
  topImageHeight: number;
  bottomImageHeight: number;
  disclaimerHeight: number;
  /**
   * While this is false nothing scrolls, so the zeros from before the first measuring are not
   * taken for real heights.
   */
  hasMeasured: boolean;
}

export interface OnboardingLayout {
  /**
   * What the panel asks for. It stays true when the picture fails; `treatAsBottom` is the one that
   * takes the failure into account.
   */
  isImageTopDesign: boolean;
  showImage: boolean;
  showDisclaimer: boolean;
  /** The content stands above, as in the design with the picture at the bottom. */
  treatAsBottom: boolean;
  bottomPadding: number;
  shouldScroll: boolean;
}

interface LayoutInput {
  panel: LayoutPanel;
  imageFailed: boolean;
  heights: MeasuredHeights;
  constants: { windowHeight: number; footerSafePadding: number; scrollThresholdRatio: number };
  showDisclaimerOverride?: boolean;
  fontScale?: number;
  /** At this font scale the panels are known to fit. */
  disableScrollAtFontScale?: number;
  fontScaleEpsilon?: number;
}

export function computeOnboardingLayout({
  panel,
  imageFailed,
  heights,
  constants: { windowHeight, footerSafePadding, scrollThresholdRatio },
  showDisclaimerOverride,
  fontScale,
  disableScrollAtFontScale,
  fontScaleEpsilon = FONT_SCALE_EPSILON_DEFAULT,
}: LayoutInput): OnboardingLayout {
  const flags = getShowFlags(panel);
  const showImage = flags.showImage && !imageFailed;
  // An override of false has to count as well, which `||` would pass over.
  const showDisclaimer = showDisclaimerOverride ?? flags.showDisclaimer;

  const total = heights.contentHeight + heights.topImageHeight + heights.bottomImageHeight;
  const disclaimerRoom = showDisclaimer ? heights.disclaimerHeight : 0;
  // A disclaimer taller than the window would make this negative.
  const available = Math.max(windowHeight - disclaimerRoom, 0);
  const threshold = computeScrollThreshold(windowHeight, scrollThresholdRatio, available, disclaimerRoom);
  const bottomPadding = computeBottomPadding(footerSafePadding, disclaimerRoom, showDisclaimer);
  // Both scales must be given, or the measured heights decide. The difference must be smaller than
  // the epsilon: with 0.01, a scale of 1.005 passes for 1 and 1.02 doesn't.
  const isKnownToFit =
    fontScale !== undefined &&
    disableScrollAtFontScale !== undefined &&
    Math.abs(fontScale - disableScrollAtFontScale) < fontScaleEpsilon;

  return {
    isImageTopDesign: flags.isImageTopDesign,
    showImage,
    showDisclaimer,
    treatAsBottom: getTreatAsBottom(imageFailed, showImage, flags.isImageTopDesign),
    bottomPadding,
    shouldScroll:
      !isKnownToFit &&
      shouldScrollContent(heights.hasMeasured, total, threshold, bottomPadding, windowHeight),
  };
}

export function getShowFlags({ imageUrl, imagePosition, isTermsAndConditionsPanel }: LayoutPanel) {
  const hasImageUrl = Boolean(imageUrl);
  return {
    hasImageUrl,
    showImage: hasImageUrl,
    showDisclaimer: isTermsAndConditionsPanel === true,
    isImageTopDesign: imagePosition === Placement.TOP,
  };
}

export const getTreatAsBottom = (imageFailed: boolean, showImage: boolean, isImageTopDesign: boolean) =>
  imageFailed || !showImage || !isImageTopDesign;

/**
 * In a window of 800 with a ratio of 0.85 the limit is 680. A disclaimer of 250 leaves 550, which
 * is lower and wins; one of 100 leaves 700, and 680 stands.
 */
export const computeScrollThreshold = (
  windowHeight: number,
  ratio: number,
  available: number,
  disclaimerRoom: number,
) => (disclaimerRoom === 0 ? windowHeight * ratio : Math.min(windowHeight * ratio, available));

/**
 * The larger of the two, not their sum: 250 against a footer of 184 gives 250, and a disclaimer of
 * 60 gives 184.
 */
export const computeBottomPadding = (footerRoom: number, disclaimerRoom: number, showDisclaimer: boolean) =>
  showDisclaimer ? Math.max(footerRoom, disclaimerRoom) : footerRoom;

/**
 * Either limit is enough. In a window of 800, 650 points stay under a threshold of 680, but with
 * 184 of padding they come to 834 and scroll.
 */
export const shouldScrollContent = (
  hasMeasured: boolean,
  total: number,
  threshold: number,
  bottomPadding: number,
  windowHeight: number,
) => hasMeasured && (total > threshold || total + bottomPadding > windowHeight);
