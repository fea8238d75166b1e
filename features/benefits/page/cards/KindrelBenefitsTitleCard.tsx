/*
 * Draws a centred column with an icon, a heading and, where there is one, a friendly name in
 * smaller type.
 */
import { Text } from "@quarvel/ui/design-system/text";
import { IconSize, Space } from "@quarvel/ui/design-system/tokens";
import { MyQuarvelIconByName } from "@quarvel/ui/icons/ds";
import { StyleSheet, View } from "react-native";
import { kindrelBenefitsPageTestsIds } from "../testIds";

const testIds = kindrelBenefitsPageTestsIds.TITLE_CARD;

interface TitleCardProps {
  icon?: string;
  title?: string;
  friendlyName?: string;
}

/**
 * The `!!` turns an empty name into false. The empty string itself would otherwise become a child
 * of the View, and React Native wants strings inside a Text.
 */
export default function KindrelBenefitsTitleCard({ icon, title, friendlyName }: TitleCardProps) {
  return (
    <View style={styles.column}>
      <MyQuarvelIconByName testID={testIds.icon} name={icon} size={IconSize._LG} colorKey="fixedBrandBlue" />
      <Text accessibilityRole="header" styleName="headingSmBold" customStyle={styles.centred} text={title} />
      {!!friendlyName && (
        <Text
          testID={testIds.friendlyName}
          styleName="bodySmRegular"
          customStyle={styles.centred}
          text={friendlyName}
        />
      )}
    </View>
  );
}

/**
 * The bottom edge takes `paddingBottom`, which wins over the general padding.
 */
const styles = StyleSheet.create({
  column: { alignItems: "center", gap: Space._2Xs, padding: Space.lg, paddingBottom: Space.md },
  centred: { textAlign: "center" },
});
