/*
 * Draws a store's name above a heart button that marks the store as the customer's own. It keeps
 * no state: the parent's isSavedStore picks both the heart and the words beside it, and a press
 * only calls the parent back. The heart therefore changes when the parent passes a new value, not
 * on the press itself.
 */
import { EmptyHeart, FilledHeart } from "@quarvel/ui/icons/outline-b";
import { TextWithStyle } from "@quarvel/ui/library/text";
import { Touchable } from "@quarvel/ui/library/touchable";
import { Spacing, useColors } from "@quarvel/ui/theme";
import { StyleSheet, View } from "react-native";
import { myStoreTestIds } from "./testIds";

interface MyStoreHeaderProps {
  title?: string;
  isSavedStore: boolean;
  myStoreLabel?: string;
  setAsMyStoreLabel?: string;
  /**
   * Called in both states without an argument, so the parent has to work out whether to save or
   * take back.
   */
  onSaveStorePress: () => void;
}

export function MyStoreHeader({
  title,
  isSavedStore,
  myStoreLabel,
  setAsMyStoreLabel,
  onSaveStorePress,
}: MyStoreHeaderProps) {
  const { FLOATING_CARD, HIGH_EMPHASIS, BLUE } = useColors();
  return (
    <View testID={myStoreTestIds.container} style={[styles.header, { backgroundColor: FLOATING_CARD }]}>
      <TextWithStyle
        styleName="headingLgBold"
        text={title}
        accessibilityRole="header"
        customStyle={{ color: HIGH_EMPHASIS }}
      />
      <Touchable testID={myStoreTestIds.button} onPress={onSaveStorePress} style={styles.button}>
        {isSavedStore ? <FilledHeart /> : <EmptyHeart />}
        <TextWithStyle
          styleName="bodySmMedium"
          text={isSavedStore ? myStoreLabel : setAsMyStoreLabel}
          customStyle={{ color: BLUE }}
        />
      </Touchable>
    </View>
  );
}

/**
 * A minimum height, not a fixed one, lets the button grow with larger text.
 */
const styles = StyleSheet.create({
  header: { alignItems: "flex-start", gap: Spacing["2XS"], padding: Spacing.M },
  button: { flexDirection: "row", alignItems: "center", gap: Spacing.XS, minHeight: 44 },
});
