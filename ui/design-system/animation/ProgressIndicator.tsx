/*
 * Centres a spinner with a caption below it in the space it is given. The whole block is announced
 * as one progress bar.
 */
import { Text } from "@quarvel/ui/design-system/text";
import { Space } from "@quarvel/ui/design-system/tokens";
import { type StyleProp, StyleSheet, View, type ViewStyle } from "react-native";
import { AppAnimationPlayer } from "./AppAnimationPlayer";
import { lotties } from "./lotties";
import { translate } from "./texts";

type ProgressIndicatorProps = {
  /** The caption; an empty text shows none. */
  text?: string;
  containerStyle?: StyleProp<ViewStyle>;
  /**
   * Applied after size, so a width or height given here wins.
   */
  lottieStyle?: StyleProp<ViewStyle>;
  autoPlay?: boolean;
  loop?: boolean;
  size?: number;
};

/** For a whole area that is loading. */
export function ProgressIndicator({
  text,
  containerStyle,
  lottieStyle,
  autoPlay = true,
  loop = true,
  size = 36,
}: ProgressIndicatorProps) {
  // Serves as the spoken label in any case and as the caption when text is missing. With text
  // "Saving" the caption changes but the label stays; with "" the label alone remains.
  const loading = translate("loadingIndicators.loading");
  return (
    <View
      accessible
      accessibilityRole="progressbar"
      accessibilityLabel={loading}
      style={[styles.container, containerStyle]}
    >
      <View style={styles.column}>
        <AppAnimationPlayer
          type="lottie"
          source={lotties.spinfinityBlue}
          autoPlay={autoPlay}
          loop={loop}
          style={[{ width: size, height: size }, lottieStyle]}
        />
        <Text styleName="bodyBaseRegular" customStyle={styles.caption} text={text ?? loading} />
      </View>
    </View>
  );
}

/**
 * The container grows to fill its parent, which is what centres the spinner in the whole area;
 * containerStyle comes later and can change that.
 */
const styles = StyleSheet.create({
  container: { flex: 1, alignItems: "center", justifyContent: "center" },
  column: { alignItems: "center" },
  caption: { marginTop: Space.xs },
});
