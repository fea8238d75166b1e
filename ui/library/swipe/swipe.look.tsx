/*
 * Draws the same card twice, at rest and slid open. The open one is moved by the real
 * demonstration rather than by a fixed offset, so it stands where the gesture's first half ends.
 */
import { MyQuarvelIcons } from "@quarvel/ui/icons/theme";
import { Spacing, useColors } from "@quarvel/ui/theme";
import { View } from "react-native";
import { IconWithText } from "./IconWithText";
import { SwipeOrTapToDismiss } from "./SwipeOrTapToDismiss";
import { useSwipeToDeleteDemo } from "./useSwipeToDeleteDemo";

export default function SwipeSheet() {
  const { BACKGROUND, FLOATING_CARD } = useColors();
  // Opens after 50 ms. The closing step comes a minute later, and swipeRight isn't handed to the
  // cards, so the open one stays open.
  const demo = useSwipeToDeleteDemo({
    trigger: true,
    delayBeforeSwipeLeft: 50,
    delayBeforeSwipeRight: 60_000,
  });
  const card = (
    <View
      style={{
        margin: Spacing.M,
        borderRadius: 16,
        paddingBottom: Spacing.M,
        backgroundColor: FLOATING_CARD,
      }}
    >
      <IconWithText
        icon={<MyQuarvelIcons.Gift size={24} />}
        title="New this month"
        text="See what your plan includes."
      />
    </View>
  );
  return (
    <View style={{ backgroundColor: BACKGROUND }}>
      {[false, true].map((isOpen) => (
        <SwipeOrTapToDismiss key={String(isOpen)} swipeLeft={isOpen && demo.swipeLeft} onDismiss={() => {}}>
          {card}
        </SwipeOrTapToDismiss>
      ))}
    </View>
  );
}
