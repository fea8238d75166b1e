/*
 * Wraps its children in a pressable card that dims while pressed. The props go on to the
 * Pressable, and touchableProps is spread last, so it can replace any of the others, the test ID
 * included.
 */
import {
  BorderRadius,
  BorderWidth,
  getStylesWithColorsHook,
  Opacity,
  Space,
} from "@quarvel/ui/design-system/tokens";
import type { ReactNode } from "react";
import { Pressable, type PressableProps, type StyleProp, type ViewStyle } from "react-native";

/**
 * A lower bound, not a fixed height, so the card can grow with its content.
 */
const MIN_HEIGHT = 104;

interface DeviceCardTouchableProps {
  onPress?: () => void;
  disabled?: boolean;
  customContainerStyles?: StyleProp<ViewStyle>;
  /**
   * A style in here replaces the card's look altogether, with its pressed state;
   * customContainerStyles is laid over that look instead.
   */
  touchableProps?: PressableProps;
  testID?: string;
  accessibilityLabel?: string;
  children?: ReactNode;
}

/** The frame of a device that stands as a card of its own. */
export function DeviceCardTouchable({
  customContainerStyles,
  touchableProps,
  testID = "myquarvel_XCUIElementTypeButton",
  ...pressable
}: DeviceCardTouchableProps) {
  const styles = useStyles();
  return (
    <Pressable
      role="button"
      {...pressable}
      testID={testID}
      style={({ pressed }) => [styles.card, pressed && styles.pressed, customContainerStyles]}
      {...touchableProps}
    />
  );
}

const useStyles = getStylesWithColorsHook((colors) => ({
  card: {
    flexDirection: "row",
    alignItems: "center",
    alignSelf: "stretch",
    gap: Space.md,
    minHeight: MIN_HEIGHT,
    padding: Space.md,
    borderRadius: BorderRadius._16,
    borderWidth: BorderWidth.md,
    borderColor: colors.uiContainersStroke,
    backgroundColor: colors.uiContainersNested,
  },
  pressed: { opacity: Opacity._80 },
}));
