/*
 * Draws up to three lines about a phone, pairing listOfCardContent with LINES by position: entry 0
 * gets the look of deviceTitle, 1 of deviceName and 2 of deviceNumber. Callers must keep that
 * order, and a fourth entry is not drawn.
 */
import { TextWithStyle, type TextWithStyleProps } from "@quarvel/ui/library/text";
import { Spacing, type ThemeColorKey, useColors } from "@quarvel/ui/theme";
import { StyleSheet, type TextStyle, View } from "react-native";

interface CardContent {
  displayValue: string;
  accessibilityLabel: string;
}

/**
 * The colour is held as a theme key because LINES is built once, when the module loads, and only a
 * hook inside the component can ask for the current theme.
 */
interface Line extends Pick<TextWithStyleProps, "styleName" | "numberOfLines" | "testID"> {
  color: ThemeColorKey;
  style: TextStyle;
}

const SMALL: TextStyle = { lineHeight: 16, letterSpacing: 0.14 };

const LINES: readonly Line[] = [
  {
    testID: "deviceTitle",
    styleName: "bodySmRegular",
    numberOfLines: 1,
    color: "HIGH_EMPHASIS",
    style: { lineHeight: 20, letterSpacing: 0.25, marginBottom: Spacing["3XS"] },
  },
  { testID: "deviceName", styleName: "bodyXsMedium", color: "MEDIUM_EMPHASIS", style: SMALL },
  {
    testID: "deviceNumber",
    styleName: "bodyXsRegular",
    numberOfLines: 3,
    color: "MEDIUM_EMPHASIS",
    style: SMALL,
  },
];

/** A phone's name, its kind and its number. */
export function DeviceDetailsContent({ listOfCardContent }: { listOfCardContent: readonly CardContent[] }) {
  const colors = useColors();
  return (
    <View style={styles.block}>
      {LINES.map(({ color, style, ...line }, index) => {
        const content = listOfCardContent[index];
        // An empty or missing entry drops its own line alone. Of "A", "" and "B", the last still
        // gets the number's look, as the index does not shift.
        if (!content?.displayValue) return null;
        return (
          <TextWithStyle
            key={line.testID}
            {...line}
            text={content.displayValue}
            accessibilityLabel={content.accessibilityLabel}
            customStyle={[{ color: colors[color] }, style]}
          />
        );
      })}
    </View>
  );
}

const styles = StyleSheet.create({ block: { flex: 67 } });
