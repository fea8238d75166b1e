/*
 * Shows one count in large figures over its caption, as a single element for screen readers.
 */
import { mobileSecurityTestIds } from "@quarvel/features/security/pieces";
import { TextWithStyle } from "@quarvel/ui/library/text";
import { BorderRadius, Spacing, useColors } from "@quarvel/ui/theme";
import { StyleSheet, View } from "react-native";

interface RingmoatItemProps {
  count?: number;
  text?: string;
}

/** A count of calls over its caption; pale while there are none. */
export function RingmoatItem({ count, text }: RingmoatItemProps) {
  const { UTILITY_BLUE, BLUE, BLUE_DISABLED } = useColors();
  // 0 and a missing count both take the disabled colour, but the text tells them apart: "0" for
  // the one, "-" for the other. The as const keeps textAlign a literal, since a plain string would
  // not fit the style's type.
  const style = { color: count ? BLUE : BLUE_DISABLED, textAlign: "center" as const };
  return (
    <View
      accessible
      testID={mobileSecurityTestIds.CallProtectionItem}
      style={[styles.tile, { backgroundColor: UTILITY_BLUE }]}
    >
      <TextWithStyle
        text={count === undefined ? "-" : count.toLocaleString()}
        styleName="heading2XlBold"
        customStyle={style}
      />
      <TextWithStyle text={text} styleName="bodyXxsMedium" customStyle={style} />
    </View>
  );
}

const styles = StyleSheet.create({
  tile: {
    width: "100%",
    minHeight: Spacing["4XL"],
    justifyContent: "center",
    padding: Spacing.S,
    borderRadius: BorderRadius.M,
  },
});
