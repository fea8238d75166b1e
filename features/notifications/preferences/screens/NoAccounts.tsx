/*
 * Tells the customer, with a bell, a heading and a line of text, that there is nothing to set. The
 * settings page shows it in place of the toggles when the list of accounts is empty.
 */
import { Text } from "@quarvel/ui/design-system/text";
import { getStylesWithColorsHook, Space } from "@quarvel/ui/design-system/tokens";
import { MyQuarvelPictograms } from "@quarvel/ui/icons/ds";
import { View } from "react-native";
import { text } from "../texts";

export function NoAccounts() {
  const styles = useStyles();
  return (
    <View style={styles.notice}>
      <MyQuarvelPictograms.Bell size={96} />
      <Text
        styleName="headingLgBold"
        text={text("notificationSettings.empty.title")}
        accessibilityRole="header"
        customStyle={styles.title}
      />
      <Text
        styleName="bodyBaseRegular"
        text={text("notificationSettings.empty.text")}
        customStyle={styles.text}
      />
    </View>
  );
}

/**
 * The colours come in through a hook, so `useStyles` has to be called while a component renders.
 */
const useStyles = getStylesWithColorsHook((colors) => ({
  notice: { alignItems: "center", gap: Space.sm, paddingVertical: Space.xl },
  title: { color: colors.textHeading, textAlign: "center" },
  text: { color: colors.textBodySubtle, textAlign: "center" },
}));
