import type { HeaderButtonsMap } from "@quarvel/frame/navigation/headers/registry";

/** One tip of a tour, and what it points at. */
export interface CoachMarkStep {
  title: string;
  description: string;
  /** A bottom tab by its place, counted from 0, or a button of the header by its key. */
  target: { tab: number; tabCount: number } | { headerButton: HeaderButtonsMap };
}
