/*
 * Draws one fact of the receipt, with its label at the start and its value at the end, over an
 * optional note. When text is large the row styles are dropped and the parts stack instead. A row
 * without a value draws nothing, so callers can pass optional fields unchecked.
 */
import { useIsTextLarge } from "@quarvel/ui/design-system/tokens";
import { TextWithStyle } from "@quarvel/ui/library/text";
import { getStylesWithColorsHook, Spacing } from "@quarvel/ui/theme";
import { View } from "react-native";

interface StatusRowProps {
  label: string;
  value?: string;
  /** Under the value. */
  note?: string;
  /**
   * "strong" gives the value more weight and "gain" colours it; the label looks the same in each
   * case.
   */
  look?: "plain" | "strong" | "gain";
  testIDs?: { label?: string; value?: string; note?: string };
}

export function StatusRow({ label, value, note, look = "plain", testIDs }: StatusRowProps) {
  const styles = useStyles();
  const isStacked = useIsTextLarge();
  // An empty text counts as missing too. This stands after the hooks, which must run either way.
  if (!value) return null;
  return (
    <View style={!isStacked && styles.row}>
      <TextWithStyle
        testID={testIDs?.label}
        styleName="bodyRegular"
        text={label}
        customStyle={styles.quiet}
      />
      <View style={!isStacked && styles.end}>
        <TextWithStyle
          testID={testIDs?.value}
          styleName={look === "strong" ? "bodyMedium" : "bodyRegular"}
          text={value}
          customStyle={[styles.value, look === "gain" && styles.gain]}
        />
        {!!note && (
          <TextWithStyle
            testID={testIDs?.note}
            styleName="bodyXsRegular"
            text={note}
            customStyle={styles.quiet}
          />
        )}
      </View>
    </View>
  );
}

/**
 * `flexShrink` makes a long value wrap rather than push past the row, and digits of equal width
 * keep amounts aligned.
 */
const useStyles = getStylesWithColorsHook((colors) => ({
  row: { flexDirection: "row", justifyContent: "space-between", gap: Spacing.M },
  end: { flexShrink: 1, alignItems: "flex-end" },
  quiet: { color: colors.MEDIUM_EMPHASIS },
  value: { fontVariant: ["tabular-nums"] },
  gain: { color: colors.GREEN },
}));
