import type { FormResponse, LinkClick, PageLoad } from "@quarvel/core/analytics";
import type { EligibilityModalId } from "./ids";

/** A button's words, with what is reported when it is pressed. */
export interface TrialCta {
  label: string;
  analyticsLinkClick?: LinkClick;
}

export interface TrialPage {
  title: string;
  subtitle?: string;
  /** The address of a picture. */
  image?: string;
  continueCta?: TrialCta;
  backCta?: TrialCta;
  analyticsPageLoad?: PageLoad;
}

/** A few words with a pictogram, which `icon` names. */
export interface TrialFact {
  icon: string;
  title: string;
  subtitle?: string;
}

/** One thing that a trial needs, which may explain itself further. */
export interface EligibilityItem extends TrialFact {
  image?: string;
  linkText?: string;
  modalId?: EligibilityModalId;
  analyticsLinkClick?: LinkClick;
}

export interface EligibilityModal {
  title: string;
  paragraphs: string[];
  analyticsPageLoad?: PageLoad;
}

export interface RegistrationField {
  fieldId: string;
  label: string;
  placeholder?: string;
  /** A kind of the design system's text field; it brings the rules. */
  type?: string;
  isOptional?: boolean;
  /** Shares a row with the next one. */
  isHalf?: boolean;
}

export interface RegistrationSection {
  sectionId: string;
  title?: string;
  subtitle?: string;
  fields: RegistrationField[];
}

export interface RegistrationFormConfig {
  sections: RegistrationSection[];
}

export interface RegistrationPage extends TrialPage {
  formConfig: RegistrationFormConfig;
  data?: { toastForgotErrorTitle?: string; toastForgotErrorSubTitle?: string };
}

/** The newer legal text marks its link between "[[" and "]]"; the older one has places for bold words and links. */
export interface LegalData {
  text: string;
  linkUrl?: string;
  boldTexts?: { id: string; text: string }[];
  linkTexts?: LegalLink[];
}

export interface LegalLink {
  id: string;
  text: string;
  linkUrl: string;
}

export interface ConfirmPage extends TrialPage {
  contactTitle: string;
  addressTitle: string;
  legal: LegalData;
  longLegalLinkClick?: LinkClick;
  modalAnalyticsPageLoad?: PageLoad;
  closeXAnalyticsLinkClick?: LinkClick;
  closeDrawerAnalyticsLinkClick?: LinkClick;
  /** What is reported of the registration's outcome. */
  formResponse?: FormResponse;
}

export interface TrialNumberData {
  title: string;
  shareMyNumber: string;
  /** The first "[[trialNumber]]" in it becomes the number. */
  shareMyNumberText: string;
  shareScreenTitle: string;
  shareScreenSubTitle: string;
  analyticsLinkClick?: LinkClick;
}

interface EsimErrorPage {
  /** The name of a pictogram. */
  image?: string;
  title: string;
  tryAgainLabel: string;
  tryAgainLaterLabel: string;
  analyticsLinkClick?: LinkClick;
  analyticsPageLoad?: PageLoad;
  installationErrorPageLoad?: PageLoad;
}

/** What the trial's pages say, one section for each. */
export interface TrialFeed {
  commonLabels: { close: string; back: string };
  startTrialPage: TrialPage & { facts: TrialFact[] };
  checkEligibilityLoaderPage: TrialPage;
  checkEligibilityPage: TrialPage & {
    items: EligibilityItem[];
    modals: Record<EligibilityModalId, EligibilityModal>;
  };
  ineligiblePage: TrialPage;
  registrationPage: RegistrationPage;
  confirmRegistrationPage: ConfirmPage;
  tutorial: { title: string; intro: TrialPage; steps: TrialPage[]; pause: TrialPage };
  eSimActivationLoaderPage: TrialPage;
  eSimDownloadErrorPage: EsimErrorPage;
  successPage: TrialPage & { trialNumberData: TrialNumberData };
}
