/*
 * Draws a caller's name and number as one element for screen readers, and wraps them in
 * HiddenFromReplay. The caller of the component picks both text styles, since neither text scales
 * with the system. The font scale decides only whether the two stand side by side or below each
 * other.
 */
import { callerDetailsNameTestId, callerDetailsNumberTestId } from "@quarvel/features/call-assistant/names";
import { HiddenFromReplay } from "@quarvel/platform/replay";
import { type TextStyleKey, TextWithStyle } from "@quarvel/ui/library/text";
import { Spacing, useColors } from "@quarvel/ui/theme";
import { StyleSheet, View } from "react-native";
import { text } from "./texts";
import { useLargeText } from "./useLargeText";

interface CallerDetailsProps {
  isCentered?: boolean;
  callerName?: string;
  callerNumber?: string;
  callerNameStyle: TextStyleKey;
  callerNumberStyle: TextStyleKey;
  /** Ends the test ids. */
  caller?: string;
}

/** Who called: a name and a number, below each other in large text. */
export function CallerDetails({
  isCentered = false,
  callerName,
  callerNumber,
  callerNameStyle,
  callerNumberStyle,
  caller = "",
}: CallerDetailsProps) {
  const { HIGH_EMPHASIS, MEDIUM_EMPHASIS } = useColors();
  // With the default threshold of 1.5 a scale of exactly 1.5 still gives the row, and 1.6 gives
  // the column.
  const isLarge = useLargeText();
  // An empty name counts as missing too. Without a number the spoken label is this name alone.
  const name = callerName || text("callAssistantCommon.unknownCaller");
  return (
    <HiddenFromReplay>
      <View
        accessible
        accessibilityLabel={callerNumber ? `${name} ${callerNumber}` : name}
        style={[isLarge ? styles.column : styles.row, isCentered && styles.centered]}
      >
        <TextWithStyle
          text={name}
          styleName={callerNameStyle}
          allowFontScaling={false}
          customStyle={[styles.name, { color: HIGH_EMPHASIS }]}
          testID={callerDetailsNameTestId + caller}
        />
        <TextWithStyle
          text={callerNumber}
          styleName={callerNumberStyle}
          allowFontScaling={false}
          customStyle={{ color: MEDIUM_EMPHASIS }}
          testID={callerDetailsNumberTestId + caller}
        />
      </View>
    </HiddenFromReplay>
  );
}

/**
 * The row wraps, so a number that does not fit beside the name moves to the next line. Baseline
 * alignment keeps two different text sizes on one line of writing.
 */
const styles = StyleSheet.create({
  row: { flexDirection: "row", flexWrap: "wrap", alignItems: "baseline", columnGap: Spacing.XS },
  column: { alignItems: "flex-start" },
  centered: { justifyContent: "center", marginVertical: Spacing.XS },
  name: { flexShrink: 1 },
});
