/*
 * Draws a warning as an orange icon with its text beside it, for use under the amount field.
 */
import { orangeWarningIcon } from "@quarvel/features/payments/parts";
import { IconSize } from "@quarvel/ui/design-system/tokens";
import { TextWithStyle } from "@quarvel/ui/library/text";
import { Spacing, useDynamicIconTextPadding } from "@quarvel/ui/theme";
import { StyleSheet, View } from "react-native";
import { paymentHeaderTestIds as ids } from "../testIds";

export function WarningMessage({ text }: { text: string }) {
  // Text style and icon padding come from one hook and belong together: changing one alone would
  // move the icon away from the text's first line.
  const { textStyleName, iconPaddingTop } = useDynamicIconTextPadding("bodySmRegular", IconSize._MD);
  return (
    <View style={styles.row}>
      <View testID={ids.paymentPastDueWarningIconTestId} style={{ paddingTop: iconPaddingTop }}>
        {orangeWarningIcon()}
      </View>
      <TextWithStyle
        testID={ids.paymentPastDueWarningTextTestId}
        styleName={textStyleName}
        text={text}
        customStyle={styles.text}
      />
    </View>
  );
}

/**
 * `stretch` gives the row the full width even in a parent that centres its children, and `flex: 1`
 * makes a long text wrap beside the icon.
 */
const styles = StyleSheet.create({
  row: { alignSelf: "stretch", flexDirection: "row", gap: Spacing.XS, marginTop: Spacing.XS },
  text: { flex: 1 },
});
