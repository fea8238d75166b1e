/*
 * Draws counts as slices of a pie, in a 200 by 200 view box that scales to the size asked for.
 */
import { useColors } from "@quarvel/ui/design-system/tokens";
import Svg, { Circle, Path } from "react-native-svg";
import { describePie } from "./pie";

interface PieGraphProps {
  size: number;
  /**
   * Colours also serve as keys, so slices drawn together need different ones.
   */
  slices: { count: number; color: string }[];
}

/** Shares of a whole. Without any there is an empty plate. */
export function PieGraph({ size, slices }: PieGraphProps) {
  const [plate, gap] = useColors("grays300", "uiContainersNested");
  const parts = slices.filter(({ count }) => count > 0);
  const total = parts.reduce((sum, { count }) => sum + count, 0);
  // A lone part would span 360 degrees, which describePie cannot outline, so it becomes a circle
  // in its own colour. With no parts, only is undefined and the plate's colour is used.
  const [only] = parts;
  // Counts of 3, 1 and 4 total 8, so the slices meet at 0, 135, 180 and 360 degrees. It is called
  // only for two or more parts, so total is above 0.
  const angleUpTo = (index: number) =>
    (parts.slice(0, index).reduce((sum, { count }) => sum + count, 0) / total) * 360;
  return (
    <Svg aria-hidden width={size} height={size} viewBox="0 0 200 200">
      {parts.length > 1 ? (
        parts.map(({ color }, index) => (
          <Path
            key={color}
            d={describePie(100, 100, 98, angleUpTo(index), angleUpTo(index + 1))}
            fill={color}
            stroke={gap}
            strokeWidth={4}
          />
        ))
      ) : (
        <Circle cx={100} cy={100} r={98} fill={only?.color ?? plate} />
      )}
    </Svg>
  );
}
