/*
 * Draws the urgent icon and words that mark a payment method as expired; the caller decides when
 * to show it.
 */
import { Text } from "@quarvel/ui/design-system/text";
import { Space, useColors } from "@quarvel/ui/design-system/tokens";
import { MyQuarvelIcons } from "@quarvel/ui/icons/ds";
import { StyleSheet, View } from "react-native";
import { text } from "./texts";

export function ExpiredNote({ testID }: { testID?: string }) {
  const colors = useColors();
  return (
    <View style={styles.note}>
      <MyQuarvelIcons.ExclamationCircleFilled color={colors.iconUrgent} size={16} />
      <Text
        customStyle={[styles.words, { color: colors.textUrgent }]}
        styleName="bodySmRegular"
        testID={testID}
        text={text("methodChoice.expired")}
      />
    </View>
  );
}

/**
 * Shrinking lets a long translation wrap beside the icon instead of running past the edge of the
 * row.
 */
const styles = StyleSheet.create({
  note: { flexDirection: "row", alignItems: "center", gap: Space._2Xs },
  words: { flexShrink: 1 },
});
