import { useColors, useIsDarkMode } from "@quarvel/ui/design-system/tokens";

/** The colours of a graph's first and second set. Mint needs a dark ground, which a graph with a `textColor` has. */
export function useSeriesColors(textColor: string | undefined): [first: string, second: string] {
  const [blue, mint, cobalt] = useColors("fixedBrandBlue", "colorBrandMint", "colorBrandCobalt");
  const isOnDark = useIsDarkMode() || textColor !== undefined;
  return [blue, isOnDark ? mint : cobalt];
}
