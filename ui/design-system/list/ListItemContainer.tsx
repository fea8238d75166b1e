/*
 * Wraps a row in a `PressableSurface`, passing `isSelected` on as `isChosen` and choosing the
 * style by press and disabled state. An undefined `isSelected` stays undefined, which is how a row
 * that is no choice differs from one not selected.
 */
import { PressableSurface, type PressableSurfaceProps } from "@quarvel/ui/design-system/press";
import { BorderRadius, Opacity } from "@quarvel/ui/design-system/tokens";
import { type StyleProp, StyleSheet, type ViewStyle } from "react-native";

type ListItemContainerProps = Omit<PressableSurfaceProps, "style" | "isChosen"> & {
  isSelected?: boolean;
};

/** The press area of a row. */
export function ListItemContainer({ isSelected, disabled = false, ...rest }: ListItemContainerProps) {
  return (
    <PressableSurface
      {...rest}
      disabled={disabled}
      isChosen={isSelected}
      style={(pressed) => getPressableStyle(pressed, disabled, styles)}
    />
  );
}

type ContainerStyles = Record<"container" | "disabled" | "pressed", ViewStyle>;

/**
 * Later entries win: a row both disabled and pressed takes the pressed opacity.
 */
export const getPressableStyle = (
  pressed: boolean,
  disabled: boolean,
  styles: ContainerStyles,
): StyleProp<ViewStyle> => [styles.container, disabled && styles.disabled, pressed && styles.pressed];

const styles = StyleSheet.create({
  container: { borderRadius: BorderRadius._12 },
  disabled: { opacity: Opacity._60 },
  pressed: { opacity: Opacity._80 },
});
