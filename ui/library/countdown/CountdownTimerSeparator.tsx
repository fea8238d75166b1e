/*
 * Draws the divider between two counts of the timer, as text or as a thin view.
 */
import { getGeneratedTestID } from "@quarvel/core/utils/pure";
import { TextWithStyle } from "@quarvel/ui/library/text";
import { Spacing, useColors } from "@quarvel/ui/theme";
import { View } from "react-native";

/** Stands between two units: a colon for a sale, else a line. */
export function CountdownTimerSeparator({ isSalesEvent = false }: { isSalesEvent?: boolean }) {
  // Read before the branch although only the line uses it, so that the hook runs in both cases.
  const { OUTLINE } = useColors();
  if (isSalesEvent) {
    return (
      <TextWithStyle text=":" styleName="headingLgBold" customStyle={{ marginHorizontal: Spacing.XS }} />
    );
  }
  return (
    <View
      testID={getGeneratedTestID("countdownLineSeparator")}
      style={{
        width: 1,
        height: 48,
        alignSelf: "center",
        marginHorizontal: Spacing.S,
        backgroundColor: OUTLINE,
      }}
    />
  );
}
