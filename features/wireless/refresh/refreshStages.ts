/*
 * Names the stages of a refresh and picks the texts for each from the data. Two facts vary the
 * choice: whether the device already refreshed today, and whether a failed attempt may be
 * repeated.
 */
import type { LinkClick, PageLoad } from "@quarvel/core/analytics";

export const RefreshStage = {
  INITIATION: "INITIATION",
  PROGRESS: "PROGRESS",
  ERROR: "ERROR",
  CONFIRMATION: "CONFIRMATION",
  TROUBLESHOOT: "TROUBLESHOOT",
} as const;
export type RefreshStage = keyof typeof RefreshStage;

export interface RefreshStageTexts {
  /** A pictogram's name. */
  icon?: string;
  title?: string;
  message?: string;
  primaryCta?: string;
  secondaryCta?: string;
  chatWithUs?: string;
}

type TextSet = "initiation" | "progress" | "troubleshoot" | "confirmation" | "error";
type Click = "refreshConnection" | "refreshConnectionAgain" | "tryAgain" | "gotIt" | "cancel" | "close";

export interface RefreshData {
  modals?: Partial<Record<TextSet, RefreshStageTexts>>;
  analytics?: { pageLoad?: PageLoad } & Partial<Record<`${Click}Click`, LinkClick>>;
}

/**
 * After a first failure the message is blanked and the retry button stays; after a second it is
 * the other way round. The troubleshoot texts belong to a same-day start, not to the stage of that
 * name. Where a set is missing the result is an empty object, so callers can destructure it.
 */
export function getLabelsByRefreshStage(
  stage: RefreshStage,
  modals: RefreshData["modals"] = {},
  canRetry: boolean,
  isSameDayRefresh: boolean,
): RefreshStageTexts {
  // `satisfies` makes the compiler demand an entry for each stage, so a new stage can't be
  // forgotten here.
  const texts = {
    INITIATION: isSameDayRefresh ? modals.troubleshoot : modals.initiation,
    PROGRESS: modals.progress,
    CONFIRMATION: modals.confirmation,
    // First the offer to try again; the explanation comes when that failed too.
    ERROR: { ...modals.error, ...(canRetry ? { message: "" } : { primaryCta: "" }) },
    TROUBLESHOOT: undefined,
  } satisfies Record<RefreshStage, RefreshStageTexts | undefined>;
  return texts[stage] ?? {};
}
