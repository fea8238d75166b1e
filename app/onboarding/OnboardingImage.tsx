/*
 * Shows a panel's remote picture in a box whose height is a share of the window's. The wrapper
 * adds an outer view for measuring and styling, and passes load errors up so that the page can do
 * without the picture.
 */
import { IS_IOS } from "@quarvel/core/utils/pure";
import { RemoteImage } from "@quarvel/ui/design-system/media";
import {
  type LayoutChangeEvent,
  type StyleProp,
  StyleSheet,
  useWindowDimensions,
  View,
  type ViewStyle,
} from "react-native";
import type { OnboardingPanel } from "../setup/onboardingData";
import { IMAGE_CONTAINER_HEIGHT_RATIO } from "./onboardingConstants";
import { onboardingTestIds } from "./onboardingTestIds";

interface OnboardingImageProps {
  panel: OnboardingPanel;
  testID?: string;
  containerTestID?: string;
  style?: StyleProp<ViewStyle>;
  onError?: () => void;
  /** Of the window's height. */
  heightRatio?: number;
}

export function OnboardingImage({
  panel: { imageUrl },
  testID,
  containerTestID = onboardingTestIds.onboardingImageContainer,
  style,
  onError,
  heightRatio = IMAGE_CONTAINER_HEIGHT_RATIO,
}: OnboardingImageProps) {
  // In a window 800 high a ratio of 0.5 gives a box of 400, and a rotation or resize computes it
  // anew. `style` comes last and may override that height. On iOS the picture fills the box and is
  // cropped; elsewhere it is shown whole and may leave margins.
  const { height } = useWindowDimensions();
  return (
    <View style={[styles.clip, { height: height * heightRatio }, style]} testID={containerTestID}>
      <RemoteImage
        uri={imageUrl}
        style={styles.image}
        resizeMode={IS_IOS ? "cover" : "contain"}
        onLoadError={onError}
        testID={testID}
      />
    </View>
  );
}

interface OnboardingImageWrapperProps {
  panel: OnboardingPanel;
  onLayout: (event: LayoutChangeEvent) => void;
  onError: () => void;
  style?: StyleProp<ViewStyle>;
  heightRatio?: number;
  testID?: string;
}

/**
 * An undefined `heightRatio` is passed on as such, and the inner default then applies.
 */
export function OnboardingImageWrapper({
  panel,
  onLayout,
  onError,
  style,
  heightRatio,
  testID = onboardingTestIds.onboardingImageWrapper,
}: OnboardingImageWrapperProps) {
  return (
    <View testID={testID} onLayout={onLayout} style={style}>
      <OnboardingImage
        panel={panel}
        onError={onError}
        heightRatio={heightRatio}
        testID={onboardingTestIds.onboardingImage}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  clip: { overflow: "hidden" },
  image: { width: "100%", height: "100%" },
});
