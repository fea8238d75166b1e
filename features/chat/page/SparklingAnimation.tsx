/*
 * Shows that something is loading, as typing dots for older messages and as a larger animation
 * otherwise. It keeps no state; loadingMore chooses both the picture and the label.
 */
import { LoadingIndicator, lotties } from "@quarvel/ui/design-system/animation";
import { IconSize } from "@quarvel/ui/design-system/tokens";
import { type StyleProp, StyleSheet, View, type ViewStyle } from "react-native";
import { TypingDots } from "./TypingDots";
import { text } from "./texts";

interface SparklingAnimationProps {
  /** An older page of the history is on its way. */
  loadingMore?: boolean;
  transitionScreenStyle?: StyleProp<ViewStyle>;
}

export function SparklingAnimation({ loadingMore, transitionScreenStyle }: SparklingAnimationProps) {
  // The outer view is the one element a screen reader meets, with role and label; the drawing
  // inside is hidden from it. The caller's style comes last and so wins over the centring.
  return (
    <View
      testID="sparkling-animation"
      accessible
      role="progressbar"
      aria-label={text(loadingMore ? "chatPage.loadMore" : "chatPage.loader")}
      style={[styles.view, transitionScreenStyle]}
    >
      <View aria-hidden testID={loadingMore ? "loading-more" : undefined}>
        {loadingMore ? (
          <TypingDots />
        ) : (
          <LoadingIndicator source={lotties.auralisBlue} size={IconSize._4XL} />
        )}
      </View>
    </View>
  );
}

const styles = StyleSheet.create({ view: { alignItems: "center", justifyContent: "center" } });
