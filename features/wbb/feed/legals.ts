import type { WBBLegalTypes } from "@quarvel/features/wbb/names";

/** Something that has to be accepted before Velora is ordered. */
export interface WbbAgreement {
  type: WBBLegalTypes;
  /** May hold markup. The words of the link stand in it. */
  title: string;
  link?: string;
  html?: string;
}

export interface WebLinkAndText {
  prefix?: string;
  /** Both the words and the address that they open. */
  link: string;
  suffix?: string;
}

export interface WbbLegals {
  followingTermsHeader?: string;
  detailsWebLink?: WebLinkAndText;
  electronicConsent?: string;
  agreeToAllTermsCheckboxText?: string;
  termsAndConditionsAgreements?: WbbAgreement[];
}
