/*
 * Picks what a phone's card says and offers from three inputs: the labels, the phone's status and
 * the customer's place on the account. The store is not read here; callers hand in the labels and
 * get back texts, a call-to-action type, or undefined where there is nothing to say. Label keys
 * begin with a status, so getCtaLabels narrows them to one status and ctaLabelsToDisplay then
 * sorts the rest into fields.
 */
import { replaceBracketsWithValue } from "@quarvel/core/utils/pure";
import { MobileSecurityDeviceStatus as Status } from "@quarvel/features/security/names";
import type { MsdbLabels } from "@quarvel/features/security/state";

/** What a phone's card offers. */
export const RedesignedCtaType = {
  BUTTON: "button",
  BUTTON_WITH_ICON: "buttonWithIcon",
  EMPTY_CTA: "emptyCta",
  INACTIVE_PRIMARY: "inactivePrimary",
  INACTIVE_OTHER: "inactiveOther",
  NO_ADVANCED_FEATURES: "noAdvancedFeatures",
} as const;
export type RedesignedCtaType = (typeof RedesignedCtaType)[keyof typeof RedesignedCtaType];

/** The dashboard's two cards for the phone in view. */
export const CardType = { RINGMOAT: "ringmoat", MOBILE_SECURITY: "mobileSecurity" } as const;

/** A key may hold several of them: the first one counts, so the longer ones lead. */
const FIELDS = [
  "ctaBtnText",
  "ctaBtnHref",
  "primaryCtaDescriptionText",
  "nonPrimaryCtaDescriptionText",
  "primaryCardDescription",
  "nonPrimaryCardDescription",
  "primaryCtaDescription",
  "nonPrimaryCtaDescription",
] as const;

/** "Primary" texts are for the account's first user, the others for everybody else on it. */
type CtaDisplay = { [Field in (typeof FIELDS)[number]]?: string };

const UNLIMITED = "_UNLIMITED";

const isPlus = (status: Status | undefined) =>
  status === Status.PLUS_ACTIVE || status === Status.PLUS_NOT_ACTIVE;

/**
 * The status is the start of the wanted keys. "PLUS_ACTIVE" is also the start of
 * "PLUS_ACTIVE_UNLIMITED", so the second test in the filter keeps the unlimited texts out of the
 * ordinary ones. The unlimited flag counts for the two PLUS statuses alone; with a BASIC one it is
 * ignored.
 */
export function getCtaLabels(labels: MsdbLabels, status: Status, isUnlimited = false): CtaDisplay {
  const isForUnlimited = isUnlimited && isPlus(status);
  const prefix = isForUnlimited ? status + UNLIMITED : status;
  const own = Object.entries(labels).filter(
    ([key]) => key.startsWith(prefix) && key.includes(UNLIMITED) === isForUnlimited,
  );
  return ctaLabelsToDisplay(Object.fromEntries(own));
}

/**
 * Labels that are not strings, or whose key holds none of the fields, are dropped. When two keys
 * lead to the same field, the later one replaces the earlier.
 */
export function ctaLabelsToDisplay(labels: Record<string, unknown>): CtaDisplay {
  const display: CtaDisplay = {};
  for (const [key, label] of Object.entries(labels)) {
    const field = FIELDS.find((each) => key.includes(each));
    if (field && typeof label === "string") display[field] = label;
  }
  return display;
}

/**
 * An unknown isPrimaryUser gets the text for the others, and an unknown isUnlimited the monthly
 * one.
 */
export function getSubtitle(
  labels: MsdbLabels,
  isPrimaryUser: boolean | undefined,
  status: Status | undefined,
  isUnlimited: boolean | undefined,
): string | undefined {
  if (status === Status.BASIC_ACTIVE) return labels.basicActiveSubtitle;
  if (status === Status.BASIC_NOT_ACTIVE) return labels.basicInactiveSubtitle;
  if (!isPlus(status)) return undefined;
  const [forFirst, forOthers] = isUnlimited
    ? [labels.advancedUnlFirstUserSubtitle, labels.advancedUnlOtherUserSubtitle]
    : [labels.advancedMonthlyFirstUserSubtitle, labels.advancedMonthlyOtherUserSubtitle];
  return isPrimaryUser ? forFirst : forOthers;
}

/**
 * The Record type makes the compiler ask for a pair as soon as a status is added. With PLUS_ACTIVE
 * the first user gets BUTTON_WITH_ICON and the others EMPTY_CTA.
 */
const CTA_TYPES: Record<Status, [forFirst: RedesignedCtaType, forOthers: RedesignedCtaType]> = {
  BASIC_ACTIVE: [RedesignedCtaType.BUTTON, RedesignedCtaType.BUTTON],
  PLUS_ACTIVE: [RedesignedCtaType.BUTTON_WITH_ICON, RedesignedCtaType.EMPTY_CTA],
  BASIC_NOT_ACTIVE: [RedesignedCtaType.INACTIVE_PRIMARY, RedesignedCtaType.INACTIVE_OTHER],
  PLUS_NOT_ACTIVE: [RedesignedCtaType.INACTIVE_PRIMARY, RedesignedCtaType.INACTIVE_OTHER],
};

/** A status that the server has and this version does not know offers nothing. */
export const getRedesignedCtaType = (isPrimaryUser?: boolean, status?: Status): RedesignedCtaType =>
  (status && CTA_TYPES[status]?.[isPrimaryUser ? 0 : 1]) ?? RedesignedCtaType.NO_ADVANCED_FEATURES;

/** Warns of phones without protection. */
export function getWarningText(
  labels: MsdbLabels,
  activeCount: number | undefined,
  totalCount: number | undefined,
): string | undefined {
  // An activeCount of 0 is a real answer and must go on, while a total of 0 leaves nobody to warn.
  if (activeCount === undefined || !totalCount) return undefined;
  const unprotected = totalCount - activeCount;
  // With 3 phones and 1 active, 2 goes into the text. With 3 and 2, one is left and the text for
  // several phones on the account is taken; with 1 and 0, the one for a single phone.
  if (unprotected > 1) return replaceBracketsWithValue(labels.warningMultilineMsText, unprotected);
  if (unprotected < 1) return undefined;
  return totalCount > 1 ? labels.warningSingleMsMultilineText : labels.warningSingleMsText;
}
