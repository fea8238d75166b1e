import { logger } from "@quarvel/core/logger";
import { sessionValue } from "@quarvel/core/session";
import { storage } from "@quarvel/core/storage";
import { getErrorMessage, until } from "@quarvel/core/utils/pure";
import type { PageName, PopupAnchor } from "./popups";

export const JourneyStatus = {
  NOT_STARTED: "NOT_STARTED",
  IN_PROGRESS: "IN_PROGRESS",
  COMPLETED: "COMPLETED",
} as const;
export type JourneyStatus = keyof typeof JourneyStatus;

export const CARD_SEEN_KEY = "SLIM_ONBOARDING_CARD";
export const POPUP_SEEN_KEY = "POPUP";
/** After so many showings an item counts as known. */
export const DEFAULT_TIMES_TO_SHOW = 1;

/** One step of a page's journey, as the server words it. */
export interface Tooltip {
  /** The page that it belongs to. */
  location: string;
  title?: string;
  description?: string;
  buttonText?: string;
  [field: string]: unknown;
}

/** Waiting times in milliseconds. */
export type DelaysConfig = Record<string, number>;

export interface CurrentTooltip {
  journeyStatus: JourneyStatus;
  pageName?: PageName;
  /** The step's place in the journey, and how many there are. */
  index?: number;
  total?: number;
  tooltip?: Tooltip;
  delays?: DelaysConfig;
}

const keyOf = ({ pageName, index }: PopupAnchor) => `${pageName}/${index}`;

/** Leads a customer through the popups of one page at a time. */
class WalkthroughManager {
  private readonly current = sessionValue<CurrentTooltip>(() => ({
    journeyStatus: JourneyStatus.NOT_STARTED,
  }));
  private readonly tooltips = new Map<string, Tooltip[]>();
  private readonly delays = new Map<string, DelaysConfig>();
  /** Elements on the screen that steps can point at, with how often each is there. */
  private readonly anchors = new Map<string, number>();

  /** What a page does before its journey begins. */
  private readonly preparations = new Map<PageName, () => void>();

  /** For a page that may have been scrolled away from what its first step points at; the answer takes it back. */
  prepareBy(pageName: PageName, prepare: () => void): () => void {
    this.preparations.set(pageName, prepare);
    return () => this.preparations.delete(pageName);
  }

  setTooltips(tooltipsByLocation: Record<string, Tooltip[]>): void {
    for (const [location, tooltips] of Object.entries(tooltipsByLocation))
      this.tooltips.set(location, tooltips);
  }

  setDelaysConfig(delaysByKey: Record<string, DelaysConfig>): void {
    for (const [key, delays] of Object.entries(delaysByKey)) this.delays.set(key, delays);
  }

  getCurrentTooltipHook(): () => CurrentTooltip {
    return this.current.useValue;
  }

  getCurrentTooltip(): CurrentTooltip {
    return this.current.value;
  }

  /** Tells that a step has something to point at; the answer takes it back. */
  addAnchor(anchor: PopupAnchor): () => void {
    const key = keyOf(anchor);
    this.anchors.set(key, (this.anchors.get(key) ?? 0) + 1);
    return () => this.anchors.set(key, (this.anchors.get(key) ?? 1) - 1);
  }

  /** Unasked, a journey starts once per device and never interrupts another one. */
  async startJourney(pageName: PageName, isAskedFor = false): Promise<void> {
    const first = this.nextStep(pageName, 0);
    if (first === undefined) return;
    const seen = await this.getSeen();
    const times = seen[pageName] ?? 0;
    const isBusy = this.current.value.journeyStatus === JourneyStatus.IN_PROGRESS;
    if (!isAskedFor && (isBusy || times >= DEFAULT_TIMES_TO_SHOW)) return;
    this.preparations.get(pageName)?.();
    this.show(pageName, first);
    void storage.set(POPUP_SEEN_KEY, { ...seen, [pageName]: times + 1 });
  }

  /** Goes on to the next step; after the last one the journey is over. */
  showNext(): void {
    const { pageName, index = 0 } = this.current.value;
    const next = pageName && this.nextStep(pageName, index + 1);
    if (pageName && next !== undefined) this.show(pageName, next as number);
    else this.endJourney();
  }

  endJourney(): void {
    this.current.value = { journeyStatus: JourneyStatus.COMPLETED };
  }

  /** A step whose element is not on the screen is passed over. */
  private nextStep(pageName: PageName, from: number): number | undefined {
    const steps = this.tooltips.get(pageName) ?? [];
    const found = steps.findIndex(
      (_, index) => index >= from && this.anchors.get(keyOf({ pageName, index })),
    );
    return found < 0 ? undefined : found;
  }

  private show(pageName: PageName, index: number): void {
    const steps = this.tooltips.get(pageName) ?? [];
    this.current.value = {
      journeyStatus: JourneyStatus.IN_PROGRESS,
      pageName,
      index,
      total: steps.length,
      tooltip: steps[index],
      delays: this.delays.get(pageName),
    };
  }

  private async getSeen(): Promise<Partial<Record<PageName, number>>> {
    const [error, seen] = await until(storage.get<Partial<Record<PageName, number>>>(POPUP_SEEN_KEY));
    if (error) logger.warn("Reading the seen walkthroughs failed", getErrorMessage(error));
    return seen ?? {};
  }
}

export const walkthroughManager = new WalkthroughManager();

/** The step on show, and how far the journey is. */
export const useCurrentTooltip = walkthroughManager.getCurrentTooltipHook();
