import { chosenState } from "@quarvel/ui/design-system/press";
import {
  BorderRadius,
  BorderWidth,
  BoxShadow,
  IconSize,
  Opacity,
  useColors,
} from "@quarvel/ui/design-system/tokens";
import type { ComponentType } from "react";
import { Pressable, StyleSheet } from "react-native";

interface MapControlProps {
  icon: ComponentType<{ size?: number; color?: string }>;
  label: string;
  /** What it leads to is in view; it is filled with the active colour then. */
  isActive?: boolean;
  /** Has that colour always, to be seen. */
  isStriking?: boolean;
  /** The icon is the whole button, with its own ground. */
  isWholePicture?: boolean;
  onPress(): void;
  testID?: string;
}

/** A round button that floats over a map. */
export function MapControl({
  icon: Icon,
  label,
  isActive,
  isStriking,
  isWholePicture,
  onPress,
  testID,
}: MapControlProps) {
  const colors = useColors();
  const [backgroundColor, color] =
    isActive || isStriking
      ? [colors.fixedSurfaceActive, colors.fixedGraysWhite]
      : [colors.uiContainersNested, colors.uiButtonsPrimaryBg];
  return (
    <Pressable
      role="button"
      accessibilityLabel={label}
      {...chosenState(isActive)}
      hitSlop={4}
      {...{ onPress, testID }}
      style={({ pressed }) => [
        styles.control,
        BoxShadow.shadowMd,
        !isWholePicture && [styles.ground, { backgroundColor, borderColor: colors.uiContainersStroke }],
        pressed && styles.pressed,
      ]}
    >
      <Icon size={isWholePicture ? IconSize._XL : IconSize._MD} color={color} />
    </Pressable>
  );
}

const styles = StyleSheet.create({
  control: {
    width: 40,
    height: 40,
    alignItems: "center",
    justifyContent: "center",
    borderRadius: BorderRadius.full,
  },
  ground: { borderWidth: BorderWidth.md },
  pressed: { opacity: Opacity._80 },
});
