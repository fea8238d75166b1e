/*
 * Closes the calendar with a pressable link under a thin line, or with nothing but a margin when
 * there is no link text. The text alone decides between the two, and it also serves as the label
 * for screen readers.
 */
import { isAndroid } from "@quarvel/platform/device";
import { TextWithStyle } from "@quarvel/ui/library/text";
import { Opacity, Spacing, useColors } from "@quarvel/ui/theme";
import { Pressable, StyleSheet, View } from "react-native";
import { calendarTestIds } from "./calendarTestIds";

interface CalendarBottomProps {
  linkText?: string;
  /**
   * Has no effect without `linkText`, as there is then nothing to press.
   */
  onPress?: () => void;
}

/** The end of a calendar, with room for a link. */
export function CalendarBottom({ linkText, onPress }: CalendarBottomProps) {
  const { BLUE, GRAY_200 } = useColors();
  // An empty string counts as no link too. Both forms carry the same test id, so finding it does
  // not prove that a link is there.
  if (!linkText) return <View testID={calendarTestIds.bottom} style={styles.empty} />;
  return (
    <View testID={calendarTestIds.bottom} style={[styles.bar, { borderTopColor: GRAY_200 }]}>
      <Pressable
        testID={calendarTestIds.bottomLink}
        accessibilityRole="button"
        accessibilityLabel={linkText}
        onPress={onPress}
        style={({ pressed }) => pressed && styles.pressed}
      >
        <TextWithStyle
          text={linkText}
          styleName="bodySmMedium"
          maxFontSizeMultiplier={1}
          accessibilityLabel={linkText}
          customStyle={[styles.link, { color: BLUE }]}
        />
      </Pressable>
    </View>
  );
}

const styles = StyleSheet.create({
  empty: { marginTop: isAndroid ? Spacing.XS : Spacing.L },
  bar: { borderTopWidth: 1.5 },
  link: { width: "100%", textAlign: "center", paddingTop: Spacing.XL, paddingBottom: Spacing.M },
  pressed: { opacity: Opacity.L },
});
