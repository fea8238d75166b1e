import { PressableSurface, type PressableSurfaceProps } from "@quarvel/ui/design-system/press";
import {
  BorderRadius,
  BorderWidth,
  BoxShadow,
  getStylesWithColorsHook,
  Opacity,
} from "@quarvel/ui/design-system/tokens";
import { getPressableStyle } from "./cardPress";

export type CardContainerProps = Omit<PressableSurfaceProps, "style" | "isChosen">;

/** The surface of a card. */
export function CardContainer(props: CardContainerProps) {
  const styles = useStyles();
  return (
    <PressableSurface
      {...props}
      style={(pressed) => getPressableStyle({ pressed }, props.disabled, styles)}
    />
  );
}

const useStyles = getStylesWithColorsHook((colors) => ({
  card: {
    backgroundColor: colors.uiContainersNested,
    borderRadius: BorderRadius._16,
    borderWidth: BorderWidth.md,
    borderColor: colors.uiContainersStroke,
    ...BoxShadow.shadowSm,
  },
  disabled: { opacity: Opacity._60 },
  pressed: { opacity: Opacity._80 },
}));
