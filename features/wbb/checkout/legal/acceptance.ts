import type { WbbAgreement } from "@quarvel/features/wbb/feed";
import { WBBLegalTypes } from "@quarvel/features/wbb/names";
import type { AcceptedTerms } from "./TermsAndConditionsCards";

const ONLY_WITH_AUTOPAY: WBBLegalTypes[] = [WBBLegalTypes.AUTOPAY, WBBLegalTypes.PAPERLESS];

/** Whoever pays by hand gets bills on paper, and agrees to neither. */
export const agreementsFor = (agreements: WbbAgreement[] | undefined, isAutopay: boolean) =>
  agreements?.filter(({ type }) => isAutopay || !ONLY_WITH_AUTOPAY.includes(type));

/**
 * The offered price holds with AutoPay, so it begins ticked where its own agreement is asked for below. Elsewhere only the
 * customer ticks it. While no terms have come, nothing can be ordered.
 */
export const beginsWithAutopay = (agreements: WbbAgreement[] | undefined) =>
  agreements?.some(({ type }) => type === WBBLegalTypes.AUTOPAY) ?? true;

/** By type, the text that was agreed to. */
export type Ticks = Partial<Record<WBBLegalTypes, string>>;

/** Nobody has agreed to a text that has changed since. */
export const acceptedOf = (ticks: Ticks, agreements: WbbAgreement[] = []): AcceptedTerms =>
  Object.fromEntries(agreements.map(({ type, html = "" }) => [type, ticks[type] === html]));

export const isPaymentTcsSelectionUnchecked = (
  accepted: AcceptedTerms,
  agreements: Pick<WbbAgreement, "type">[] = [],
) => agreements.some(({ type }) => !accepted[type]);

/** Terms that did not load have been accepted by nobody. */
export const areTermsAccepted = (accepted: AcceptedTerms, agreements: WbbAgreement[] | undefined) =>
  !!agreements?.length && !isPaymentTcsSelectionUnchecked(accepted, agreements);
