/*
 * Offers two ways to present an autopay discount: a padded tile with a title and a description,
 * and a slimmer message with a single text. Both are plain views of their props and share one
 * style sheet.
 */
import { getGeneratedTestID } from "@quarvel/core/utils/pure";
import { Text } from "@quarvel/ui/design-system/text";
import { getStylesWithColorsHook, IconSize, Space } from "@quarvel/ui/design-system/tokens";
import { MyQuarvelIcons } from "@quarvel/ui/icons/ds";
import { View } from "react-native";

/**
 * The icon's id is used by the tile and by the message, so a test that renders both finds two
 * matches. The text's id belongs to the message alone.
 */
const getAutoPayDiscountMessageTestIds = {
  text: getGeneratedTestID("autoPayDiscountTestID", "deviceUpgradeCard"),
  icon: getGeneratedTestID("autoPayDiscountIconTestID", "deviceUpgradeCard"),
};

/**
 * Brings padding but no background or rounded corners; Offers supplies those with the card around
 * it.
 */
export function AutoPayDiscountTile({
  titleText,
  descriptionText,
}: {
  titleText: string;
  descriptionText: string;
}) {
  const styles = useStyles();
  return (
    <View style={styles.tile}>
      <MyQuarvelIcons.Offer testID={getAutoPayDiscountMessageTestIds.icon} size={IconSize._MD} />
      <View style={styles.words}>
        <Text testID="autoPayDiscountTileTitle_testID" styleName="bodyBaseMedium" text={titleText} />
        <Text
          testID="autoPayDiscountTileSubtitle_testID"
          styleName="bodySmRegular"
          text={descriptionText}
          customStyle={styles.subtle}
        />
      </View>
    </View>
  );
}

export function AutoPayDiscountMessage({ text }: { text: string }) {
  const styles = useStyles();
  return (
    <View style={styles.message}>
      <MyQuarvelIcons.InformationCircleFilled
        testID={getAutoPayDiscountMessageTestIds.icon}
        size={20}
        colorKey="iconInfo"
      />
      <Text
        testID={getAutoPayDiscountMessageTestIds.text}
        styleName="bodySmRegular"
        text={text}
        customStyle={styles.subtle}
      />
    </View>
  );
}

/**
 * In a row, text would otherwise keep its natural width and run past the edge: words takes the
 * space beside the tile's icon, and flexShrink lets the message's text wrap.
 */
const useStyles = getStylesWithColorsHook((colors) => ({
  tile: { flexDirection: "row", gap: Space.sm, padding: Space.md },
  message: { flexDirection: "row", gap: Space.xs, marginTop: Space.md },
  words: { flex: 1, gap: Space._3Xs },
  subtle: { flexShrink: 1, color: colors.textBodySubtle },
}));
