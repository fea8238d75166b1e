export type BubbleKind = "mobileData" | "textMessages" | "hotspot";

/** One figure of a line's usage. */
export interface UsageBubble {
  kind: BubbleKind;
  label: string;
  value: string | number;
  unit?: string;
  /** Told while the bubble is expanded. */
  detail?: string;
}

export const BubbleState = { Default: "Default", Collapsed: "Collapsed", Expanded: "Expanded" } as const;
export type BubbleState = keyof typeof BubbleState;

// Diameters, also the two that are called a radius.
export const PRIMARY_BUBBLE_DEFAULT_SIZE = 194;
export const SECONDARY_BUBBLE_DEFAULT_SIZE = 80;
export const TEXT_BUBBLE_DEFAULT_SIZE = 107;
export const EXPANDED_BUBBLE_RADIUS = 220;
export const COLLAPSED_BUBBLE_RADIUS = 40;

// Degrees, clockwise from three o'clock.
export const SECONDARY_BUBBLE_START_ANGLE = -12;
export const SECONDARY_BUBBLE_START_NO_HOT_SPOT_ANGLE = 30;

export const DEFAULT_BUBBLE_GAP = 10;
export const OTHER_DEFAULT_BUBBLE_GAP = 3;
export const EXPANDED_BUBBLE_TO_COLLAPSED_BUBBLE_GAP = 10;
export const BETWEEN_COLLAPSED_BUBBLE_GAP = 10;
