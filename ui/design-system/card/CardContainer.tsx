import { PressableSurface, type PressableSurfaceProps } from "@quarvel/ui/design-system/press";
import { getStylesWithColorsHook, Opacity } from "@quarvel/ui/design-system/tokens";
import { getPressableStyle } from "./cardPress";
import { cardSurface } from "./cardSurface";

type CardContainerProps = Omit<PressableSurfaceProps, "style" | "isChosen">;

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
  card: cardSurface(colors),
  disabled: { opacity: Opacity._60 },
  pressed: { opacity: Opacity._80 },
}));
