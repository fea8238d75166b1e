import { useState } from "react";
import { ScrollView, StyleSheet, useWindowDimensions, View } from "react-native";
import type { OnboardingPanel } from "../setup/onboardingData";
import { OnboardingContentWrapper } from "./OnboardingContent";
import { OnboardingDisclaimerWrapper } from "./OnboardingDisclaimer";
import { OnboardingImageWrapper } from "./OnboardingImage";
import {
  BOTTOM_IMAGE_CONTAINER_FLEX,
  CAROUSEL_TOP_OFFSET,
  DISCLAIMER_BOTTOM_OFFSET,
  SCROLL_CONTAINER_PADDING_BOTTOM,
} from "./onboardingConstants";
import { onboardingTestIds } from "./onboardingTestIds";
import { useOnboardingPageLayout } from "./useOnboardingPageLayout";

/** A picture on top shares the window with the text below it. */
const TOP_IMAGE_RATIO = 0.5;

interface OnboardingPageProps {
  panel: OnboardingPanel;
  onTakeATour: () => void;
  testID?: string;
}

export function OnboardingPage({ panel, onTakeATour, testID }: OnboardingPageProps) {
  const { height } = useWindowDimensions();
  const [imageFailed, setImageFailed] = useState(false);
  const layout = useOnboardingPageLayout(panel, imageFailed);
  const { showImage, treatAsBottom, handlers } = layout;

  const image = showImage && (
    <OnboardingImageWrapper
      panel={panel}
      heightRatio={treatAsBottom ? BOTTOM_IMAGE_CONTAINER_FLEX : TOP_IMAGE_RATIO}
      onLayout={treatAsBottom ? handlers.onBottomImageLayout : handlers.onTopImageLayout}
      onError={() => setImageFailed(true)}
    />
  );
  const page = (
    <View style={layout.stylesSelector(styles).contentStyle}>
      {!treatAsBottom && image}
      <OnboardingContentWrapper panel={panel} onTakeATour={onTakeATour} onLayout={handlers.onContentLayout} />
      {treatAsBottom && image}
    </View>
  );

  return (
    <View style={{ height }} testID={testID}>
      {layout.shouldScroll ? (
        <ScrollView
          contentContainerStyle={{
            paddingBottom: Math.max(layout.bottomPadding, SCROLL_CONTAINER_PADDING_BOTTOM),
          }}
          testID={onboardingTestIds.pageConstructorScrollView}
        >
          {page}
        </ScrollView>
      ) : (
        <View testID={onboardingTestIds.pageConstructorStaticContent}>{page}</View>
      )}
      <OnboardingDisclaimerWrapper
        isVisible={layout.showDisclaimer}
        onLayout={handlers.onDisclaimerLayout}
        containerStyle={styles.disclaimer}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  contentContainer: { width: "100%" },
  imageContainerTop: { paddingTop: 0 },
  imageContainerBottom: { paddingTop: CAROUSEL_TOP_OFFSET },
  disclaimer: { position: "absolute", bottom: DISCLAIMER_BOTTOM_OFFSET, left: 24, right: 24 },
});
