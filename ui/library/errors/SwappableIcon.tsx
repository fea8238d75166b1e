/*
 * Draws the plugs shape in two colours. It is placed on a canvas of 96 units whatever the size, so
 * size changes only the width and height of the picture.
 */
import { PictogramShapes, shapes } from "@quarvel/ui/icons/pictogram-shapes";
import { Picture } from "@quarvel/ui/icons/picture";
import { useColors } from "@quarvel/ui/theme";

interface SwappableIconProps {
  /** Of the outline. */
  borderFill?: string;
  innerFill?: string;
  size?: number;
}

/** The pictogram of a connection that was lost. */
export function SwappableIcon({ borderFill, innerFill, size = 96 }: SwappableIconProps) {
  // Theme colours stand in only for undefined or null; an empty string would be passed on as it
  // is.
  const { HIGH_EMPHASIS, ALWAYS_QUARVEL_BLUE } = useColors();
  return (
    <Picture canvas={96} width={size} height={size}>
      <PictogramShapes
        shape={shapes.plugs}
        place={[0, 0, 96]}
        color={borderFill ?? HIGH_EMPHASIS}
        toneColor={innerFill ?? ALWAYS_QUARVEL_BLUE}
      />
    </Picture>
  );
}
