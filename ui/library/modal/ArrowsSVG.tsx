/*
 * Draws both arrows from one right-pointing chevron; the left one is the same icon rotated by 180
 * degrees.
 */
import { CustomChevronRight } from "@quarvel/ui/design-system/button";

interface ArrowSVGProps {
  color?: string;
  /**
   * Serves as both width and height.
   */
  size?: number;
}

export const RightArrowSVG = ({ color = "none", size = 24 }: ArrowSVGProps) => (
  <CustomChevronRight color={color} size={size} width={size} height={size} />
);

export const LeftArrowSVG = ({ color = "none", size = 24 }: ArrowSVGProps) => (
  <CustomChevronRight
    color={color}
    width={size}
    height={size}
    style={{ transform: [{ rotate: "180deg" }] }}
  />
);
