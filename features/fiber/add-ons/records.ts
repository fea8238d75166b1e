import type { LinkClick, PageLoad } from "@quarvel/core/analytics";
import type { VideoUrls } from "@quarvel/ui/design-system/media";
import type { ColorKey } from "@quarvel/ui/design-system/tokens";

/** A record with `url` is a picture, any other a film. */
export type FiberAddonMedia =
  { url: string; accessibilityLabel?: string } | { urls: VideoUrls; accessibilityLabel?: string };

/** Stands in for media that do not load. */
export interface FiberAddonFallback {
  /** "pictogram", else an icon. */
  type?: string;
  name: string;
  size?: number;
  colorKey?: ColorKey;
  accessibilityLabel?: string;
  /** Of the band behind it. */
  ribbonBackgroundColor?: string;
}

/** The way to an extra's details. */
export interface FiberAddonDetailsLink {
  text?: string;
  linkClickAnalytics?: LinkClick;
  /** Reported when the details are closed. */
  detailsPageCloseButtonLinkClickAnalytics?: LinkClick;
}

/** What the server says of an extra that can be chosen. */
export interface FiberAddonRecord {
  id: string;
  title: string;
  description?: string;
  image?: { imageUrl: string; imageAccessibility?: string };
  descriptionCta?: FiberAddonDetailsLink;
  button: {
    addonName: string;
    /** Dollars. Without it they are read from the price below. */
    monthlyPrice?: number | string;
    /** "$10.00" */
    formattedPrice: string;
    recurrenceLabel: string;
  };
  /** It comes with the plan. */
  isIncluded?: boolean;
  /** It was chosen before, and stays so until the customer takes it back. */
  isInCart?: boolean;
  /** The extra that brings this one at no cost. */
  includedWith?: string;
  /** What is said of it while it costs nothing. */
  included?: { modeLabel?: string; bundleLabel?: string; disclaimerLabel?: string };
}

/** One group of questions. */
export interface FiberFaqEntry {
  title: string;
  /** Its descriptions are a list of points. */
  isBulletItem?: boolean;
  itemInfo?: { description: string; subtitle?: string }[];
  /** Follows what is not a list of points. */
  footer?: string;
}

export interface FiberFaq {
  /** Opens the questions. */
  lineText?: string;
  title: string;
  items?: FiberFaqEntry[];
  /** Closes them. */
  cta?: string;
  analytics?: {
    faqPageLoad?: PageLoad;
    linkClick?: { closeDrawerButton?: LinkClick; doneButton?: LinkClick };
  };
}

export interface FiberHomeTechProtectionRecord extends FiberAddonRecord {
  faq?: FiberFaq;
}

interface VexlonPicture {
  imageUrl?: string;
  imageAccessibility?: string;
}

/** The security service comes with every plan: its card tells of it and offers no choice. */
export interface FiberVexlonRecord {
  image?: VexlonPicture & { darkMode?: VexlonPicture };
  titleImage?: VexlonPicture & { darkMode?: VexlonPicture };
  fallbackTitleText: string;
  description?: string;
  descriptionCta?: FiberAddonDetailsLink;
  footer?: FiberVexlonFooter;
}

export interface FiberVexlonFooter {
  text?: string;
  description?: string;
  modeTitle?: string;
  modeSubtitle?: string;
}

export interface FiberPriceRecord {
  title?: string;
  currencySign?: string;
  /** Dollars. */
  price?: number | string;
}

/** What the plan costs by itself. */
export interface FiberAddonsCostRecord {
  button?: { title?: string };
  monthlyPrice?: FiberPriceRecord;
  todayPrice?: FiberPriceRecord;
  taxesAndFeesLabel?: string;
  analytics?: { continueButton?: LinkClick };
}
