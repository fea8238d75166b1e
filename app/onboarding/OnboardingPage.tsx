/*
 * Lays out one onboarding panel: picture, content and disclaimer. The parts report their layout to
 * the handlers of the layout hook, which in turn says whether the picture is shown and on which
 * side, whether the disclaimer appears, and whether the page scrolls. A failed picture is fed back
 * into that hook. The same pieces then go either into a scroll view or into a fixed page.
 */
import { useFontScale } from "@quarvel/platform/appearance";
import { Space } from "@quarvel/ui/design-system/tokens";
import { useState } from "react";
import { ScrollView, StyleSheet, useWindowDimensions, View, type ViewStyle } from "react-native";
import type { OnboardingPanel } from "../setup/onboardingData";
import { OnboardingContentWrapper } from "./OnboardingContent";
import { OnboardingDisclaimerWrapper } from "./OnboardingDisclaimer";
import { OnboardingImageWrapper } from "./OnboardingImage";
import {
  BOTTOM_IMAGE_CONTAINER_FLEX,
  CAROUSEL_IMAGE_TOP_OFFSET,
  CAROUSEL_TOP_OFFSET,
  DISCLAIMER_BOTTOM_OFFSET,
  IMAGE_CONTAINER_BOTTOM_MARGIN_TOP_PX,
  PAGE_CONTROL_BOTTOM_OFFSET,
  SCROLL_CONTAINER_PADDING_BOTTOM,
} from "./onboardingConstants";
import { onboardingTestIds } from "./onboardingTestIds";
import { useOnboardingPageLayout } from "./useOnboardingPageLayout";

/** A picture on top shares the window with the text below it, and makes room when that grows. */
const TOP_IMAGE_RATIO = 0.5;

interface OnboardingPageProps {
  panel: OnboardingPanel;
  onTakeATour: () => void;
  onNext: () => void;
  testID?: string;
}

export function OnboardingPage({ panel, onTakeATour, onNext, testID }: OnboardingPageProps) {
  const { height } = useWindowDimensions();
  const fontScale = useFontScale();
  // Nothing here sets it back, so a picture that failed once counts as failed for as long as the
  // page is mounted.
  const [imageFailed, setImageFailed] = useState(false);
  const layout = useOnboardingPageLayout(panel, imageFailed);
  const { showImage, treatAsBottom, handlers } = layout;

  // Larger text shrinks a top picture: at a font scale of 1.25 its ratio is 0.5 / 1.25 = 0.4. A
  // scale below 1 counts as 1, so the ratio never exceeds 0.5. The layout handler must match the
  // side on which the picture stands.
  const image = showImage && (
    <OnboardingImageWrapper
      panel={panel}
      heightRatio={treatAsBottom ? BOTTOM_IMAGE_CONTAINER_FLEX : TOP_IMAGE_RATIO / Math.max(1, fontScale)}
      onLayout={treatAsBottom ? handlers.onBottomImageLayout : handlers.onTopImageLayout}
      style={treatAsBottom && styles.bottomImage}
      onError={() => setImageFailed(true)}
    />
  );
  const page = (
    <View style={layout.stylesSelector(styles).contentStyle}>
      {!treatAsBottom && image}
      <OnboardingContentWrapper
        panel={panel}
        onTakeATour={onTakeATour}
        onNext={onNext}
        onLayout={handlers.onContentLayout}
      />
      {treatAsBottom && image}
    </View>
  );

  // A function, as only the place differs: when scrolling, the disclaimer follows the content;
  // otherwise it is pinned to the foot of the page, outside the flow.
  const disclaimer = (containerStyle: ViewStyle) => (
    <OnboardingDisclaimerWrapper
      isVisible={layout.showDisclaimer}
      onLayout={handlers.onDisclaimerLayout}
      containerStyle={containerStyle}
    />
  );

  return (
    <View style={{ height }} testID={testID}>
      {layout.shouldScroll ? (
        <ScrollView
          style={styles.scroll}
          contentContainerStyle={styles.scrolled}
          testID={onboardingTestIds.pageConstructorScrollView}
        >
          {page}
          {disclaimer(styles.disclaimerBelow)}
        </ScrollView>
      ) : (
        <>
          <View testID={onboardingTestIds.pageConstructorStaticContent}>{page}</View>
          {disclaimer(styles.disclaimerAtFoot)}
        </>
      )}
    </View>
  );
}

/** Long texts end above the page dots instead of passing beneath them. */
const DOTS_ROOM = PAGE_CONTROL_BOTTOM_OFFSET + Space.lg;

/**
 * The scroll view already ends DOTS_ROOM above the page's foot, so its content's padding is less
 * by that amount and both together still make SCROLL_CONTAINER_PADDING_BOTTOM.
 */
const styles = StyleSheet.create({
  contentContainer: { width: "100%" },
  imageContainerTop: { paddingTop: CAROUSEL_IMAGE_TOP_OFFSET },
  imageContainerBottom: { paddingTop: CAROUSEL_TOP_OFFSET },
  // Padding, so that it is measured with the picture.
  bottomImage: { paddingTop: IMAGE_CONTAINER_BOTTOM_MARGIN_TOP_PX },
  scroll: { marginBottom: DOTS_ROOM },
  scrolled: { paddingBottom: SCROLL_CONTAINER_PADDING_BOTTOM - DOTS_ROOM },
  disclaimerBelow: { marginTop: Space.lg, marginHorizontal: Space.lg },
  disclaimerAtFoot: {
    position: "absolute",
    bottom: DISCLAIMER_BOTTOM_OFFSET,
    left: Space.lg,
    right: Space.lg,
  },
});
