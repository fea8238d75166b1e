import type { WbbAgreement } from "@quarvel/features/wbb/feed";
import { WBBLegalTypes } from "@quarvel/features/wbb/names";
import type { AcceptedTerms } from "./TermsAndConditionsCards";

const ONLY_WITH_AUTOPAY: WBBLegalTypes[] = [WBBLegalTypes.AUTOPAY, WBBLegalTypes.PAPERLESS];

/** Whoever pays by hand gets bills on paper, and agrees to neither. */
export const agreementsFor = (agreements: WbbAgreement[] | undefined, isAutopay: boolean) =>
  agreements?.filter(({ type }) => isAutopay || !ONLY_WITH_AUTOPAY.includes(type));

export const isPaymentTcsSelectionUnchecked = (
  accepted: AcceptedTerms,
  agreements: Pick<WbbAgreement, "type">[] = [],
) => agreements.some(({ type }) => !accepted[type]);

/** Terms that did not load have been accepted by nobody. */
export const areTermsAccepted = (accepted: AcceptedTerms, agreements: WbbAgreement[] | undefined) =>
  !!agreements?.length && !isPaymentTcsSelectionUnchecked(accepted, agreements);
