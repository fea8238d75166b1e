/*
 * Defines the shape of the feedback content and holds the built-in English and Spanish versions.
 * The English one is complete: words, analytics records and config. The Spanish one has only words
 * and the survey address, so it has to be laid over the English one to have anything to report.
 * Two small helpers wrap click and page records in the nesting that the types, and the analytics
 * hook, expect.
 */
import type { LinkClick, PageLoad } from "@quarvel/core/analytics";
import { settings } from "@quarvel/core/config";

/**
 * The common part of everything that can be clicked, so that one helper can read the click record
 * of a button, a checkbox or a close icon.
 */
interface Clickable {
  analytics?: { linkClick?: LinkClick };
}
export interface FeedbackAction extends Clickable {
  label?: string;
  linkUrl?: string;
}
/**
 * What both steps share. The page record sits one level down, under data, beside its type.
 */
interface Step {
  heading?: string;
  subContent?: string;
  analytics?: { pageLoad?: { type: string; data: PageLoad } };
}

export interface EntryPromptInfo extends Step {
  actions?: { thumbsDown?: FeedbackAction; thumbsUp?: FeedbackAction; closeX?: FeedbackAction };
}
export interface FeedbackPromptInfo extends Step {
  checkboxLabel?: string;
  /**
   * A whole clickable rather than a bare record, so the click is found at
   * checkboxAnalytics.analytics.linkClick.
   */
  checkboxAnalytics?: Clickable;
  /** Content editors spell the first one either way. */
  actions?: { feeback?: FeedbackAction; feedback?: FeedbackAction; notNow?: FeedbackAction };
}

/** What the prompt says, reports and obeys. It is content, so all of it may be missing. */
export interface FeedbackInfo {
  entryPrompt?: EntryPromptInfo;
  feedbackPrompt?: FeedbackPromptInfo;
  actions?: { closeDrawer?: FeedbackAction };
  /** Days between two prompts, and sign-ins before the first one; whole numbers as texts. */
  config?: { displayDays?: string; loginNum?: string };
}

/**
 * Where the second step reports itself. The built-in thumbs down click names the same address as
 * its destination, as that thumb leads there.
 */
export const PROMPT_URL = "/myquarvelapp/virtual/feedback/prompt/modal";
const MODAL_URL = "/myquarvelapp/virtual/feedback/modal";
/**
 * One survey per language. These constants must stand above the content objects, which read them
 * while the module loads.
 */
const { en: SURVEY_URL, es: SPANISH_SURVEY_URL } = settings.feedbackSurveyUrl;

/**
 * click("Not now") gives { linkClick: { linkName: "Not now", linkDestinationUrl: "", linkPosition:
 * "Body" } }, ready to be set as analytics.
 */
const click = (linkName: string, linkDestinationUrl = "") => ({
  linkClick: { linkName, linkDestinationUrl, linkPosition: "Body" },
});

/**
 * The two steps differ only in name and address; function, line of business and flow code are the
 * same for both.
 */
const pageLoad = (friendlyPageName: string, locationUrl: string) => ({
  pageLoad: {
    type: "pageLoad",
    data: {
      friendlyPageName,
      locationUrl,
      pageFunction: "Service",
      lineOfBusiness: "General",
      flowCode: "CASPERY",
    },
  },
});

/** Holds wherever the content feed says nothing else. */
export const feedbackInfo = {
  entryPrompt: {
    heading: "Thanks for using myQuarvel",
    subContent: "How is your app experience been?",
    actions: {
      thumbsDown: { label: "Thumbs down", analytics: click("Thumbs down", PROMPT_URL) },
      thumbsUp: { label: "Thumbs up", analytics: click("Thumbs up", MODAL_URL) },
      closeX: { analytics: click("Close_x") },
    },
    analytics: pageLoad("myQuarvel Native Feedback Modal Pg", MODAL_URL),
  },
  actions: { closeDrawer: { analytics: click("Close_drawer") } },
  feedbackPrompt: {
    heading: "Your experience matters",
    subContent: "We are always working to improve things and would love your quick feedback.",
    checkboxLabel: "Don not show me this again",
    checkboxAnalytics: { analytics: click("Don not show me this again", PROMPT_URL) },
    actions: {
      feeback: {
        label: "Give feedback",
        linkUrl: SURVEY_URL,
        analytics: click("Give feedback", SURVEY_URL),
      },
      notNow: { label: "Not now", analytics: click("Not now") },
    },
    analytics: pageLoad("myQuarvel Native Feedback Prompt Modal Pg", PROMPT_URL),
  },
  config: { displayDays: "180", loginNum: "3" },
} satisfies FeedbackInfo;

/** What a Spanish reader sees instead; the reported names stay the same. */
export const spanishFeedbackInfo: FeedbackInfo = {
  entryPrompt: {
    heading: "Gracias por usar myQuarvel",
    subContent: "¿Qué te ha parecido la app?",
    actions: { thumbsDown: { label: "No me gusta" }, thumbsUp: { label: "Me gusta" } },
  },
  feedbackPrompt: {
    heading: "Tu experiencia importa",
    subContent: "Siempre trabajamos para mejorar y nos encantaría conocer tu opinión.",
    checkboxLabel: "No volver a mostrar",
    actions: {
      feeback: { label: "Dar mi opinión", linkUrl: SPANISH_SURVEY_URL },
      notNow: { label: "Ahora no" },
    },
  },
};
