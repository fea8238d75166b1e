/*
 * Stacks rows with a line above each one, the first included, which sets them off from what stands
 * over them. A row's `onPress` decides how it looks and behaves; the list holds no state and
 * passes the items straight on.
 */
import { Text } from "@quarvel/ui/design-system/text";
import { getStylesWithColorsHook, IconSize, Opacity, Space } from "@quarvel/ui/design-system/tokens";
import { MyQuarvelIconByName } from "@quarvel/ui/icons/ds";
import { Pressable, View } from "react-native";
import { LineDivider } from "./LineDivider";

type MultiSelectItemProps = { icon?: string; text: string; testID?: string; onPress?: () => void };

export type MultiSelectProps = { items?: readonly MultiSelectItemProps[]; testID?: string };

/** Rows under a card, each with an action of its own. */
export function MultiSelect({ items = [], testID }: MultiSelectProps) {
  // Rows are keyed by position, which serves as long as a row keeps no state that must follow its
  // item when the list is reordered.
  return (
    <View testID={testID}>
      {items.map((item, index) => (
        <MultiSelectItem key={index} {...item} />
      ))}
    </View>
  );
}

/**
 * Without `onPress` the row is plain information: it is disabled and has neither a button role nor
 * a chevron.
 */
export function MultiSelectItem({ icon, text, testID, onPress }: MultiSelectItemProps) {
  const styles = useStyles();
  return (
    <Pressable
      testID={testID}
      accessibilityRole={onPress && "button"}
      disabled={!onPress}
      onPress={onPress}
      style={({ pressed }) => pressed && styles.pressed}
    >
      <LineDivider styles={styles.divider} />
      <View style={styles.row}>
        <MyQuarvelIconByName name={icon} size={IconSize._MD} colorKey="iconNeutral" style={styles.icon} />
        <Text text={text} accessibilityLabel={text} styleName="bodySmMedium" customStyle={styles.text} />
        {onPress && <MyQuarvelIconByName name="ChevronRight" size={IconSize._MD} colorKey="iconLink" />}
      </View>
    </Pressable>
  );
}

const useStyles = getStylesWithColorsHook((colors) => ({
  pressed: { opacity: Opacity._80 },
  divider: { width: "100%", height: 1 },
  row: { flexDirection: "row", alignItems: "center", padding: Space.sm },
  icon: { marginRight: Space.md },
  text: { flex: 1, color: colors.textHeading },
}));
