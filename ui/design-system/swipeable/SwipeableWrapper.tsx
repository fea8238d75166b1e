import { createIdsMap } from "@quarvel/core/utils/pure";
import { Text } from "@quarvel/ui/design-system/text";
import {
  getStylesWithColorsHook,
  IconSize,
  Opacity,
  Space,
  useColors,
} from "@quarvel/ui/design-system/tokens";
import { MyQuarvelIconByName } from "@quarvel/ui/icons/ds";
import type { ComponentProps, ReactNode } from "react";
import { Pressable, type StyleProp, StyleSheet, View, type ViewStyle } from "react-native";
import { GestureDetector } from "react-native-gesture-handler";
import Animated, { useAnimatedStyle } from "react-native-reanimated";
import { type PanGestureOptions, useRowPanGesture } from "./useRowPanGesture";

type SwipeableWrapperProps = Partial<Omit<PanGestureOptions, "onFullSwipe">> & {
  children: ReactNode;
  /** Screen readers say it with each action: without the row before their eyes nobody knows what "Delete" deletes. */
  rowName?: string;
  /** Names the action that a swipe to the left uncovers and, when long, carries out. */
  rightLabel?: string;
  onSwipeLeftAction?: () => void;
  leftLabel?: string;
  onSwipeRightAction?: () => void;
  /** Laid over the ground behind the row. */
  swipeableContainerCustomStyles?: StyleProp<ViewStyle>;
};

export const swipeableWrapperIds = createIdsMap(
  ["panGesture", "leftButton", "rightButton", "content"],
  "SwipeableWrapper",
);

/** A row that is dragged aside to uncover an action; a long drag carries the action out. */
export function SwipeableWrapper({
  children,
  rowName,
  rightLabel,
  onSwipeLeftAction,
  leftLabel,
  onSwipeRightAction,
  swipeableContainerCustomStyles,
  disableLeftSwipe = !onSwipeLeftAction,
  disableRightSwipe = !onSwipeRightAction,
  dismissThreshold = 0.6,
  ...callbacks
}: SwipeableWrapperProps) {
  const styles = useStyles();
  const pan = useRowPanGesture({
    ...callbacks,
    disableLeftSwipe,
    disableRightSwipe,
    dismissThreshold,
    onFullSwipe: (direction) => (direction === "left" ? onSwipeLeftAction : onSwipeRightAction)?.(),
  });
  const { currentTranslateX, sizes } = pan;

  const rowStyle = useAnimatedStyle(() => ({ transform: [{ translateX: currentTranslateX.value }] }));
  const { surfaceUrgent, uiButtonsPrimaryBg } = useColors();
  const groundStyle = useAnimatedStyle(() => ({
    // Its colour would shine through along a closed row's round corners; wholly transparent, its buttons would be
    // out of reach for the phones' screen readers.
    opacity: currentTranslateX.value === 0 ? 0.02 : 1,
    // Only the action on the right destroys something.
    backgroundColor: currentTranslateX.value > 0 ? uiButtonsPrimaryBg : surfaceUrgent,
  }));
  const leftStyle = useAnimatedStyle(() => ({ opacity: currentTranslateX.value >= 0 ? 1 : 0 }));
  const rightStyle = useAnimatedStyle(() => ({ opacity: currentTranslateX.value <= 0 ? 1 : 0 }));

  const press = (action: () => void) => () => {
    action();
    pan.close();
  };

  return (
    <View onLayout={({ nativeEvent }) => pan.measure("wrapper", nativeEvent.layout.width)}>
      <Animated.View style={[styles.swipeableContainer, swipeableContainerCustomStyles, groundStyle]}>
        {onSwipeRightAction && (
          <SideButton
            testID={swipeableWrapperIds.leftButton}
            label={leftLabel}
            rowName={rowName}
            style={[styles.leftSide, leftStyle]}
            onWidth={(width) => pan.measure("leftSide", width)}
            onReach={() => pan.slideTo(sizes.value.leftSide)}
            onLeave={pan.close}
            onPress={press(onSwipeRightAction)}
          />
        )}
        {onSwipeLeftAction && (
          <SideButton
            testID={swipeableWrapperIds.rightButton}
            label={rightLabel}
            rowName={rowName}
            iconName="Trash"
            style={[styles.rightSide, rightStyle]}
            onWidth={(width) => pan.measure("rightSide", width)}
            onReach={() => pan.slideTo(-sizes.value.rightSide)}
            onLeave={pan.close}
            onPress={press(onSwipeLeftAction)}
          />
        )}
      </Animated.View>
      <GestureDetector gesture={pan.gesture}>
        <Animated.View testID={swipeableWrapperIds.panGesture} style={rowStyle}>
          <View testID={swipeableWrapperIds.content}>{children}</View>
        </Animated.View>
      </GestureDetector>
    </View>
  );
}

type SideButtonProps = {
  label?: string;
  rowName?: string;
  iconName?: string;
  style: ComponentProps<typeof Animated.View>["style"];
  testID: string;
  onWidth: (width: number) => void;
  /** The keyboard has reached the button behind the row, or left it. */
  onReach: () => void;
  onLeave: () => void;
  onPress: () => void;
};

function SideButton({
  label,
  rowName,
  iconName,
  style,
  testID,
  onWidth,
  onReach,
  onLeave,
  onPress,
}: SideButtonProps) {
  const styles = useStyles();
  return (
    <Animated.View style={style} onLayout={({ nativeEvent }) => onWidth(nativeEvent.layout.width)}>
      <Pressable
        testID={testID}
        accessibilityRole="button"
        accessibilityLabel={label && rowName ? `${label}: ${rowName}` : label}
        onFocus={onReach}
        onBlur={onLeave}
        onPress={onPress}
        // VoiceOver would otherwise tap at the button's place, where the row lies over it.
        onAccessibilityTap={onPress}
        style={({ pressed }) => [styles.button, pressed && styles.pressed]}
      >
        <MyQuarvelIconByName name={iconName} size={IconSize._MD} colorKey="uiButtonsPrimaryText" />
        <Text text={label} styleName="bodySmMedium" customStyle={styles.label} />
      </Pressable>
    </Animated.View>
  );
}

const side = { position: "absolute", top: 0, bottom: 0, justifyContent: "center" } as const;

const useStyles = getStylesWithColorsHook((colors) => ({
  swipeableContainer: {
    ...StyleSheet.absoluteFill,
    flexDirection: "row",
    overflow: "hidden",
  },
  leftSide: { ...side, left: 0 },
  rightSide: { ...side, right: 0 },
  button: {
    flexGrow: 1,
    minWidth: 44,
    alignItems: "center",
    justifyContent: "center",
    gap: Space._2Xs,
    paddingHorizontal: Space.md,
  },
  pressed: { opacity: Opacity._80 },
  label: { color: colors.uiButtonsPrimaryText },
}));
