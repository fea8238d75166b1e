import { useFontScale } from "@quarvel/platform/appearance";
import { SwipeableWrapper } from "@quarvel/ui/design-system/swipeable";
import { BorderRadius, MAX_FONT_SIZE_MULTIPLIER, Spacing } from "@quarvel/ui/theme";
import { type ReactNode, useState } from "react";
import { type StyleProp, View, type ViewStyle } from "react-native";
import { useSharedValue } from "react-native-reanimated";
import { translate } from "./texts";
import { useTriggerSwipe } from "./useTriggerSwipe";

/** How much of the card's width the demonstration uncovers; more when the text on the button is larger. */
export const DELETE_BUTTON_THRESHOLD = 0.2;
/** From this share of the card's width on, a swipe dismisses the card at once. */
export const DISMISS_TRANSLATION_BREAKPOINT = 0.5;

export const deleteContainerDefault: ViewStyle = {
  marginHorizontal: Spacing.M,
  marginVertical: Spacing.M,
  borderRadius: BorderRadius.L,
};

type SwipeOrTapToDismissProps = {
  children: ReactNode;
  onDismiss: () => void;
  /** Tells its button from those of other cards. */
  cardName?: string;
  deleteLabel?: string;
  /** Both come from the demonstration of the gesture. */
  swipeLeft?: boolean;
  swipeRight?: boolean;
  /** The area behind the card. */
  deleteContainerStyle?: StyleProp<ViewStyle>;
};

/** A card that goes with a long swipe to the left, or with a tap on the button that a short one uncovers. */
export function SwipeOrTapToDismiss({
  children,
  onDismiss,
  cardName,
  deleteLabel = translate("swipe.delete"),
  swipeLeft = false,
  swipeRight = false,
  deleteContainerStyle = deleteContainerDefault,
}: SwipeOrTapToDismissProps) {
  const [width, setWidth] = useState(0);
  const textScale = Math.min(useFontScale(), MAX_FONT_SIZE_MULTIPLIER);
  const currentTranslateX = useSharedValue(0);
  useTriggerSwipe({
    swipeLeft,
    swipeRight,
    currentTranslateX,
    deleteButtonWidth: width * DELETE_BUTTON_THRESHOLD * textScale,
  });
  return (
    <View onLayout={({ nativeEvent }) => setWidth(nativeEvent.layout.width)}>
      <SwipeableWrapper
        translateX={currentTranslateX}
        rowName={cardName}
        rightLabel={deleteLabel}
        onSwipeLeftAction={onDismiss}
        dismissThreshold={DISMISS_TRANSLATION_BREAKPOINT}
        swipeableContainerCustomStyles={deleteContainerStyle}
      >
        {children}
      </SwipeableWrapper>
    </View>
  );
}
