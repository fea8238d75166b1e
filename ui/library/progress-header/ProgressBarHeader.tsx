/*
 * Draws a header with a progress bar and a cancel button side by side. The percentage passes
 * through a small hook that holds it back for one drawing, is divided by 100 and goes to the bar,
 * which animates towards it. The flow itself lives with the caller: this component reports a press
 * on cancel and decides nothing.
 */
import { createIdsMap } from "@quarvel/core/utils/pure";
import { Text } from "@quarvel/ui/design-system/text";
import { Space, useColors } from "@quarvel/ui/design-system/tokens";
import { ProgressBar } from "@quarvel/ui/library/progress";
import { Durations } from "@quarvel/ui/theme";
import { useEffect, useState } from "react";
import { Pressable, type StyleProp, StyleSheet, View, type ViewStyle } from "react-native";
import { useSafeAreaInsets } from "react-native-safe-area-context";

export const progressBarHeaderTestIds = createIdsMap(
  ["progressBarHeader", "progressBarHeaderCancelButton"],
  "ProgressBarHeader",
);
export const progressBarTestIds = createIdsMap(["progressBar"], "ProgressBar");

interface ProgressBarHeaderProps {
  /** In percent. */
  progress: number;
  /** The words of the cancel button. */
  headerText?: string;
  /**
   * Without it the button is still drawn, but a press does nothing.
   */
  onCancel?: () => void;
  /**
   * Blocks the press and also turns the words from the link colour to a subtle one.
   */
  cancelDisabled?: boolean;
  customProgressBarStyle?: StyleProp<ViewStyle>;
}

/** In the place of a screen's header: how far a flow has come, and the way out of it. */
export function ProgressBarHeader(props: ProgressBarHeaderProps) {
  const { headerText, onCancel, cancelDisabled = false } = props;
  const colors = useColors();
  // No other header stands above this one, so it must keep clear of the status bar or notch
  // itself.
  const { top } = useSafeAreaInsets();
  const progress = useProgressAnimation(props.progress);

  return (
    <View
      style={[styles.header, { paddingTop: top, backgroundColor: colors.uiRibbonBackgroundWhite }]}
      testID={progressBarHeaderTestIds.progressBarHeader}
    >
      <ProgressBar
        color={colors.surfaceActive}
        durationMs={Durations.XL}
        progress={progress / 100}
        style={[styles.bar, props.customProgressBarStyle]}
        testID={progressBarTestIds.progressBar}
        unfilledColor={colors.uiContainersStroke}
      />
      <Pressable
        accessibilityRole="button"
        disabled={cancelDisabled}
        onPress={onCancel}
        style={styles.cancel}
        testID={progressBarHeaderTestIds.progressBarHeaderCancelButton}
      >
        <Text
          allowFontScaling={false}
          customStyle={{ color: cancelDisabled ? colors.textBodySubtle : colors.textLink }}
          styleName="bodyBaseMedium"
          text={headerText}
        />
      </Pressable>
    </View>
  );
}

/** Nothing at the first drawing, so that the bar is seen to fill. */
function useProgressAnimation(progress: number): number {
  // The bar takes its first share as its starting point without moving. With a progress of 40 it
  // is first drawn at 0, then the effect passes 40 on and the bar runs from 0 to 0.4. Starting
  // from `progress` here would show it filled at once.
  const [shown, setShown] = useState(0);
  useEffect(() => setShown(progress), [progress]);
  return shown;
}

/**
 * The bar places a passed style after its own, so the 70% and the centring win over its default
 * stretch. The minimum sizes keep the cancel button easy to hit even when its words are short.
 */
const styles = StyleSheet.create({
  header: {
    flexDirection: "row",
    alignItems: "center",
    justifyContent: "space-between",
    paddingHorizontal: Space.lg,
  },
  bar: { width: "70%", alignSelf: "center" },
  cancel: { minWidth: 44, minHeight: 56, alignItems: "flex-end", justifyContent: "center" },
});
