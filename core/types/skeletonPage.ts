/** What the server says about a page before any of its cards has data. */
export interface PageSkeleton {
  sections: SkeletonSection[];
  pageConfig?: Record<string, PageConfigEntry>;
  analytics?: { pageLoad?: Record<string, unknown> };
}

export interface SkeletonSection {
  id: string;
  /** Empty for cards that stand under no heading. */
  title: string;
  cards: SkeletonCardEntry[];
}

export interface SkeletonCardEntry {
  name: string;
  /** Cards of one group get their data with one request. */
  groupName?: string;
  /** What stands below a card with priority shows after it; without its mandatory cards a page makes no sense. */
  preference?: "REGULAR" | "PRIORITY" | "MANDATORY";
  /** The card leaves the page when its data cannot be had. */
  hideOnError?: boolean;
  events?: { consumedEvents?: ConsumedEvent[] };
}

export interface ConsumedEvent {
  event: string;
  actions?: SkeletonCardAction[];
}

export interface SkeletonCardAction {
  action: string;
  /** Milliseconds; the server also writes them as text. */
  options?: { waitTime?: number | string; clearCache?: boolean };
  /** Names of values that the page's cards share. */
  data?: string[];
}

export interface PageConfigEntry {
  /** Absent where the entry stands under the source's own id. */
  dataSourceId?: string;
  activeVariantKey?: string;
  queryParams?: Record<string, string | undefined>;
}
