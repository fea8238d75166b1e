import type { GradientPreset } from "@quarvel/ui/design-system/tokens";

export interface GradientStop {
  /** A share of the way, as text: "50%" or "0.5". */
  offset: string;
  color: string;
}

/** Where a gradient begins and ends, as shares of the ring's square. */
export type GradientLine = Pick<GradientPreset, "start" | "end">;

export const paletteToStops = ({
  colors,
  locations,
}: Pick<GradientPreset, "colors" | "locations">): GradientStop[] =>
  colors.map((color, index) => ({ offset: String(locations[index]), color }));

export const fiberPdpRingPickerSliderProgressGradient: GradientStop[] = [
  { offset: "0%", color: "#FFB000" },
  { offset: "100%", color: "#FF585D" },
];
