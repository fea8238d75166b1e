/*
 * Checks the layout rules with plain numbers, drawing nothing. The first table asks when a panel
 * scrolls, the second whether its picture shows and where the content stands.
 */
import { expect, it } from "vitest";
import { computeOnboardingLayout } from "./onboardingLayout";

const panel = { imageUrl: "https://www.quarvel.example/a.png", imagePosition: "top" as const };
/**
 * These give a threshold of 800 * 0.85 = 680, but the footer decides sooner: 800 - 184 leaves 616
 * points.
 */
const constants = { windowHeight: 800, footerSafePadding: 184, scrollThresholdRatio: 0.85 };

// A disclaimer of 250 takes the place of the 184 for the footer, so the limit drops to 550: 540
// fits, 560 scrolls. A font scale of 0.995 is within 0.01 of 1 and counts as fitting; 1.02 does
// not.
it.each([
  { total: 500, scrolls: false },
  { total: 650, scrolls: true },
  { total: 650, hasMeasured: false, scrolls: false },
  { total: 540, disclaimer: 250, scrolls: false },
  { total: 560, disclaimer: 250, scrolls: true },
  { total: 900, fontScale: 1, scrolls: false },
  { total: 900, fontScale: 0.995, scrolls: false },
  { total: 900, fontScale: 1.02, scrolls: true },
])(
  "$total points of content scroll: $scrolls",
  ({ total, disclaimer = 0, hasMeasured = true, fontScale = 1.3, scrolls }) => {
    // The layout only adds up the three heights, so the whole total can stand in one of them.
    const heights = {
      contentHeight: total,
      topImageHeight: 0,
      bottomImageHeight: 0,
      disclaimerHeight: disclaimer,
      hasMeasured,
    };
    // The disclaimer's height counts only if the panel shows one, so the flag has to go with it.
    const terms = { ...panel, isTermsAndConditionsPanel: disclaimer > 0 };
    const layout = computeOnboardingLayout({
      panel: terms,
      imageFailed: false,
      heights,
      constants,
      fontScale,
      disableScrollAtFontScale: 1,
      fontScaleEpsilon: 0.01,
    });
    expect(layout.shouldScroll).toBe(scrolls);
  },
);

it.each([
  { what: "a picture on top", change: {}, imageFailed: false, showImage: true, treatAsBottom: false },
  { what: "a picture that fails", change: {}, imageFailed: true, showImage: false, treatAsBottom: true },
  { what: "no picture", change: { imageUrl: "" }, imageFailed: false, showImage: false, treatAsBottom: true },
  {
    what: "a picture below",
    change: { imagePosition: "bottom" as const },
    imageFailed: false,
    showImage: true,
    treatAsBottom: true,
  },
])("lays out $what", ({ change, imageFailed, showImage, treatAsBottom }) => {
  const heights = {
    contentHeight: 300,
    topImageHeight: 0,
    bottomImageHeight: 0,
    disclaimerHeight: 0,
    hasMeasured: true,
  };
  const layout = computeOnboardingLayout({ panel: { ...panel, ...change }, imageFailed, heights, constants });
  expect(layout).toMatchObject({ showImage, treatAsBottom });
});
