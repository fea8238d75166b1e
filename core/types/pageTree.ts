import type { SkeletonCardAction } from "./skeletonPage";

/** A page that comes whole from the server: its sections, and the cards in them with their data. */
export interface PageTree {
  sections: PageTreeSection[];
  /** There is more of the page; this number asks for it. */
  nextPageIndex?: number;
  analytics?: { pageLoad?: Record<string, unknown> };
}

export interface PageTreeSection {
  id: string | number;
  /** What the section stands on: COLOR, GRADIENT, IMAGE, …; absent, on the page itself. */
  layoutType?: string;
  /** The name of a palette colour. */
  backgroundColor?: string;
  /** The name of a gradient preset. */
  backgroundGradient?: string;
  /** A picture or a video. */
  backgroundUrl?: string;
  subSections?: PageTreeSubSection[];
}

export interface PageTreeSubSection {
  id: string | number;
  /** A `SubSectionLayoutType`. */
  layoutType?: string;
  title?: string;
  /** The name of a palette colour. */
  titleTextColor?: string;
  cards?: PageTreeCard[];
}

export interface PageTreeCard {
  id: string | number;
  name: string;
  /** What the card shows. */
  data?: Record<string, unknown>;
  /** Sent along when the card alone is fetched again. */
  apiParams?: Record<string, unknown>;
  events?: { consumedEvents?: PageTreeConsumedEvent[] };
  actions?: unknown[];
}

interface PageTreeConsumedEvent {
  event: string;
  actions?: PageTreeCardAction[];
}

export interface PageTreeCardAction {
  action: string;
  /** In milliseconds: waits once, waits for a pause between events, or lets one through in that time. */
  options?: SkeletonCardAction["options"] & { delay?: number; debounce?: number; throttle?: number };
}
