/*
 * Describes the records behind the onboarding pages. The content pages build on one base of title,
 * subtitle and button, and add what they alone show; the notification page stands apart, with a
 * button for each outcome.
 */
import type { LinkClick, PageLoad } from "@quarvel/core/analytics";
import type { ButtonRecord, FormTemplate, PageAnalytics } from "@quarvel/features/call-assistant/common";

/**
 * Each address may be missing; without videoUrl the page shows an animation.
 */
export interface VideoData {
  videoUrl?: string;
  firstFrameUrl?: string;
  lastFrameUrl?: string;
}

export interface OnBoardingPage extends PageAnalytics {
  data: { title: string; subtitle: string };
  continueCta: ButtonRecord;
  /** Told when the customer leaves the page by a swipe and not by its button. */
  swipeAnalytics?: LinkClick;
}

interface CallScreeningPage extends OnBoardingPage {
  /** The description is the play button's. */
  data: OnBoardingPage["data"] & VideoData & { description: string };
}

export interface InfoPage extends OnBoardingPage {
  data: OnBoardingPage["data"] & { facts?: { icon: string; text: string }[] };
}

export interface ActivatePage extends OnBoardingPage {
  data: OnBoardingPage["data"] & { lineLabel?: string; terms?: string };
  activateFormResponse?: FormTemplate;
}

export interface NotificationPage {
  title: string;
  description: string;
  turnOnNotificationsCta: ButtonRecord;
  continueCta: ButtonRecord;
  skipCta: ButtonRecord;
  analyticsPageLoad?: PageLoad;
}

/**
 * Complete by type, although the back end may send only a part: the query lays what was sent over
 * the app's own pages.
 */
export interface OnBoardingData {
  introPage: OnBoardingPage;
  callScreeningPage: CallScreeningPage;
  reportingPage: OnBoardingPage;
  infoPage: InfoPage;
  activatePage: ActivatePage;
}
