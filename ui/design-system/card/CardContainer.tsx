/*
 * Gives a pressable surface the look of a card and passes the other props through. The surface
 * reports whether it is pressed, and the style is chosen from that and from disabled.
 */
import { PressableSurface, type PressableSurfaceProps } from "@quarvel/ui/design-system/press";
import { getStylesWithColorsHook, Opacity } from "@quarvel/ui/design-system/tokens";
import { getPressableStyle } from "./cardPress";
import { cardSurface } from "./cardSurface";

/**
 * The style is left out because the container sets it.
 */
interface CardContainerProps extends Omit<PressableSurfaceProps, "style" | "isChosen"> {
  isStretched?: boolean;
}

/** The surface of a card. */
export function CardContainer({ isStretched, ...props }: CardContainerProps) {
  const styles = useStyles();
  return (
    <PressableSurface
      {...props}
      style={(pressed) => [
        getPressableStyle({ pressed }, props.disabled, styles),
        isStretched && { flexGrow: 1 },
      ]}
    />
  );
}

const useStyles = getStylesWithColorsHook((colors) => ({
  card: cardSurface(colors),
  disabled: { opacity: Opacity._60 },
  pressed: { opacity: Opacity._80 },
}));
