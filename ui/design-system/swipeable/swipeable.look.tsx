/*
 * Shows two swipeable rows, the first of them opened on the web so that its action can be seen.
 * Focusing the button behind the row takes the same path as the keyboard: the focus handler slides
 * the row by the button's measured width.
 */
import { isWeb } from "@quarvel/platform/device";
import { Text } from "@quarvel/ui/design-system/text";
import { Space, useColors } from "@quarvel/ui/design-system/tokens";
import { useEffect } from "react";
import { View } from "react-native";
import { SwipeableWrapper, swipeableWrapperIds } from "./SwipeableWrapper";

const noop = () => {};

export default function SwipeableSheet() {
  const [background, card] = useColors("uiRibbonBackgroundGray", "uiContainersNested");
  useEffect(() => {
    if (!isWeb) return;
    // The keyboard's way to the action opens the row, once its button has been measured.
    const reach = () =>
      document.querySelector<HTMLElement>(`[data-testid="${swipeableWrapperIds.rightButton}"]`)?.focus();
    // Before the layout the measured width is still 0, and focus would leave the row closed. The
    // query takes the first match, so the second row stays shut.
    const timer = setTimeout(reach, 100);
    return () => clearTimeout(timer);
  }, []);
  return (
    <View style={{ padding: Space.lg, gap: Space.sm, backgroundColor: background }}>
      {["Visa 4821", "Checking 0077"].map((name) => (
        <SwipeableWrapper key={name} rightLabel="Delete" onSwipeLeftAction={noop}>
          <View style={{ padding: Space.md, backgroundColor: card }}>
            <Text text={name} />
            <Text text="Expires 08/28" styleName="bodySmRegular" />
          </View>
        </SwipeableWrapper>
      ))}
    </View>
  );
}
