/*
 * Draws one row of the store details: an icon, words that take the free width, and at the end an
 * optional link with a chevron. The whole row takes the press, not just the link, and dims while
 * it is held.
 */
import { PressableSurface } from "@quarvel/ui/design-system/press";
import { Text } from "@quarvel/ui/design-system/text";
import { IconSize, Opacity, Space, useColors } from "@quarvel/ui/design-system/tokens";
import { MyQuarvelIconByName, MyQuarvelIcons } from "@quarvel/ui/icons/ds";
import { StyleSheet, View } from "react-native";
import { findStoreTestIds } from "../testIds";
import { parseIconName } from "./serviceIcons";

export interface StoreServiceItemProps {
  /**
   * Chooses the icon. A missing or unknown id gives an empty icon name, and the title is shown all
   * the same.
   */
  id?: string;
  title: string;
  onPress?: () => void;
  /**
   * Undefined or empty leaves out both the link and its chevron. The double negation matters for
   * the empty string, since React Native does not allow a bare string inside a View.
   */
  buttonText?: string;
}

/** A service of the store, or a way to reach it. */
export function StoreServiceItem({ id, title, onPress, buttonText }: StoreServiceItemProps) {
  const color = useColors("textLink");
  return (
    <PressableSurface
      testID={findStoreTestIds.storeServiceItemTestId}
      onPress={onPress}
      style={(pressed) => [styles.row, pressed && styles.pressed]}
    >
      <MyQuarvelIconByName name={parseIconName(id)} size={IconSize._MD} colorKey="iconNeutral" />
      <Text styleName="bodyBaseRegular" text={title} customStyle={styles.title} />
      {!!buttonText && (
        <View style={styles.action}>
          <Text styleName="bodySmMedium" text={buttonText} customStyle={{ color }} />
          <MyQuarvelIcons.ChevronRight size={IconSize._SM} colorKey="iconLink" />
        </View>
      )}
    </PressableSurface>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: "row", alignItems: "center", gap: Space.sm, marginBottom: Space.lg },
  pressed: { opacity: Opacity._80 },
  title: { flex: 1 },
  action: { flexDirection: "row", alignItems: "center", gap: Space._3Xs },
});
