import { orangeWarningIcon } from "@quarvel/features/payments/parts";
import { TextWithStyle } from "@quarvel/ui/library/text";
import { Spacing } from "@quarvel/ui/theme";
import { StyleSheet, View } from "react-native";
import { paymentHeaderTestIds as ids } from "../testIds";

export const WarningMessage = ({ text }: { text: string }) => (
  <View style={styles.row}>
    <View testID={ids.paymentPastDueWarningIconTestId}>{orangeWarningIcon()}</View>
    <TextWithStyle
      testID={ids.paymentPastDueWarningTextTestId}
      styleName="bodySmRegular"
      text={text}
      customStyle={styles.text}
    />
  </View>
);

const styles = StyleSheet.create({
  row: { alignSelf: "stretch", flexDirection: "row", gap: Spacing.XS, marginTop: Spacing.XS },
  text: { flex: 1 },
});
