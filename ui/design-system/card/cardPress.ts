import type { PressableStateCallbackType, StyleProp, ViewStyle } from "react-native";

type SurfaceStyles = Record<"card" | "disabled" | "pressed", ViewStyle>;

export const getPressableStyle = (
  { pressed }: Pick<PressableStateCallbackType, "pressed">,
  disabled: boolean | undefined,
  styles: SurfaceStyles,
): StyleProp<ViewStyle> => [styles.card, disabled && styles.disabled, pressed && styles.pressed];

/** For a card with a touch surface of its own: one that leads nowhere takes no presses either. */
export function getCardPressableProps({
  disabled = false,
  onPress,
}: {
  disabled?: boolean;
  onPress?: () => void;
}) {
  const isDisabled = disabled || !onPress;
  return { isDisabled, handlePress: isDisabled ? undefined : onPress };
}
