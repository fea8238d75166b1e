/*
 * Draws the top row of a step: a progress bar and a text button that leaves the flow. The
 * percentage, the label and the click data come from the caller, so the row knows nothing of the
 * steps. Leaving goes through the root navigation and not through a step's own navigation prop.
 */
import type { LinkClick } from "@quarvel/core/analytics";
import { rootNavigation } from "@quarvel/frame/navigation/root";
import { Text } from "@quarvel/ui/design-system/text";
import { Space, useColors } from "@quarvel/ui/design-system/tokens";
import { TopProgressBar } from "@quarvel/ui/library/progress";
import { Pressable, StyleSheet, View } from "react-native";
import { wirelessAccountLockTestIds as testIds } from "./testIds";

interface TopProgressBarHeaderProps {
  /** In percent. */
  progress: number;
  buttonText: string;
  headerRightAnalytics: { data: LinkClick };
}

/** How far the flow has come, and the way out of it. */
export function TopProgressBarHeader({
  progress,
  buttonText,
  headerRightAnalytics,
}: TopProgressBarHeaderProps) {
  const color = useColors("textLink");

  // The order matters: popToTop comes first, so that goBack starts from the first screen and does
  // not merely return to the previous step. The click data goes with the second call alone, so one
  // exit carries it once.
  function leave() {
    rootNavigation.popToTop();
    rootNavigation.goBack({ linkClickData: headerRightAnalytics.data });
  }

  return (
    <View testID={testIds.WalProgressHeader} style={styles.header}>
      <TopProgressBar progress={progress} customStyle={styles.bar} />
      <Pressable
        testID={testIds.WalProgressBarCancelButton}
        accessibilityRole="button"
        accessibilityLabel={buttonText}
        onPress={leave}
        style={styles.button}
      >
        <Text allowFontScaling={false} styleName="bodyBaseMedium" text={buttonText} customStyle={{ color }} />
      </Pressable>
    </View>
  );
}

/**
 * The minimum of 44 by 48 keeps the button easy to hit when its label is short.
 */
const styles = StyleSheet.create({
  header: {
    flexDirection: "row",
    alignItems: "center",
    justifyContent: "space-between",
    paddingHorizontal: Space.lg,
  },
  bar: { width: "66%", alignSelf: "center" },
  button: { minWidth: 44, minHeight: 48, alignItems: "flex-end", justifyContent: "center" },
});
