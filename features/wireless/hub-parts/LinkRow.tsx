/*
 * Draws a pressable row with an icon, a title, a quieter line of detail and a chevron. It does not
 * navigate by itself: onPress decides where it leads, as in AddonsCard, which uses the row for its
 * link to more add-ons. A border on the top edge parts the row from what stands above it.
 */
import { type IconName, MyQuarvelIconByName, MyQuarvelIcons } from "@quarvel/ui/icons/ds";
import { Touchable } from "@quarvel/ui/library/touchable";
import { getStylesWithColorsHook, Spacing } from "@quarvel/ui/theme";
import { View } from "react-native";
import { HubText } from "./HubText";

interface LinkRowProps {
  title?: string;
  /** How things stand behind the link. */
  detail?: string;
  icon?: IconName;
  onPress: () => void;
  testID?: string;
  /**
   * For the title alone, while testID goes to the whole pressable row.
   */
  titleTestID?: string;
}

/** A row of a card that leads on, under a hairline. */
export function LinkRow({ title, detail, icon, onPress, testID, titleTestID }: LinkRowProps) {
  const styles = useStyles();
  return (
    <Touchable testID={testID} onPress={onPress} style={styles.row}>
      <MyQuarvelIconByName name={icon} size={24} colorKey="iconNeutral" />
      <View style={styles.words}>
        <HubText testID={titleTestID} text={title} styleName="bodyMedium" />
        <HubText text={detail} styleName="bodySmRegular" colorKey="MEDIUM_EMPHASIS" />
      </View>
      <MyQuarvelIcons.ChevronRight size={20} colorKey="iconLink" />
    </Touchable>
  );
}

const useStyles = getStylesWithColorsHook((colors) => ({
  row: {
    minHeight: 52,
    flexDirection: "row",
    alignItems: "center",
    gap: Spacing.S,
    paddingVertical: Spacing.S,
    borderTopWidth: 1,
    borderTopColor: colors.OUTLINE,
  },
  words: { flex: 1 },
}));
