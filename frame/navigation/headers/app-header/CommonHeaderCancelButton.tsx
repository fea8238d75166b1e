/*
 * Draws a text button that runs the screen's own `onPress` and does no navigation itself. Its
 * colour comes from the header around it, or from the theme where that header sets none.
 */
import { Text } from "@quarvel/ui/design-system/text";
import { Spacing, useColors } from "@quarvel/ui/theme";
import { useContext } from "react";
import { Pressable, StyleSheet } from "react-native";
import { HeaderLookContext } from "./headerLook";
import { headerTestIds } from "./headerTestIds";
import { useReaderPlace } from "./ReaderGuide";

/** Leaves a flow, at the place where other screens have their back button. */
export function CommonHeaderCancelButton({
  cancelText,
  onPress,
}: {
  cancelText: string;
  onPress: () => void;
}) {
  const { HIGH_EMPHASIS } = useColors();
  const { color = HIGH_EMPHASIS } = useContext(HeaderLookContext);

  // As the `wayBack` place, this is where `ReaderGuide` leads a screen reader that nothing else
  // has led by then. The text ignores the system's font size, which keeps the single line from
  // growing into the title's room.
  return (
    <Pressable
      ref={useReaderPlace("wayBack")}
      testID={headerTestIds.headerCancelBtn}
      accessibilityRole="button"
      accessibilityLabel={cancelText}
      onPress={onPress}
      style={styles.button}
    >
      <Text
        styleName="bodyBaseRegular"
        text={cancelText}
        numberOfLines={1}
        allowFontScaling={false}
        customStyle={{ color }}
      />
    </Pressable>
  );
}

const styles = StyleSheet.create({
  button: { minHeight: 44, justifyContent: "center", paddingHorizontal: Spacing.L },
});
