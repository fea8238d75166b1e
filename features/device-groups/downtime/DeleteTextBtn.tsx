/*
 * Draws a delete button with a bin icon and a label in the urgent colour. It asks for no
 * confirmation and keeps no state: the caller runs the deletion from `onPress` and reports its
 * progress through `isLoading`.
 */
import { LoadingIndicator } from "@quarvel/ui/design-system/animation";
import { PressableSurface } from "@quarvel/ui/design-system/press";
import { Text } from "@quarvel/ui/design-system/text";
import { IconSize, Opacity, Space, useColors } from "@quarvel/ui/design-system/tokens";
import { MyQuarvelIcons } from "@quarvel/ui/icons/ds";
import { StyleSheet } from "react-native";

interface DeleteTextBtnProps {
  label?: string;
  isLoading?: boolean;
  disabled?: boolean;
  onPress(): void;
}

/**
 * Loading disables the button as well as showing the spinner, so a second press cannot start the
 * deletion again while the first is running. The label stays in place meanwhile.
 */
export function DeleteTextBtn({ label, isLoading, disabled, onPress }: DeleteTextBtnProps) {
  const color = useColors("textUrgent");
  return (
    <PressableSurface
      disabled={isLoading || disabled}
      onPress={onPress}
      style={(pressed) => [styles.button, pressed && styles.pressed]}
    >
      {isLoading ? (
        <LoadingIndicator size={IconSize._SM} />
      ) : (
        <MyQuarvelIcons.Trash size={IconSize._SM} colorKey="iconUrgent" />
      )}
      <Text styleName="bodyBaseMedium" text={label} customStyle={{ color }} />
    </PressableSurface>
  );
}

const styles = StyleSheet.create({
  button: { minHeight: 44, alignSelf: "center", flexDirection: "row", alignItems: "center", gap: Space.xs },
  pressed: { opacity: Opacity._80 },
});
