/*
 * Adds to the trial's wording what analytics needs: a page load for a page and a link click for
 * its buttons. The small builders at the top fill in the constant parts, withPageReports applies
 * them to one page, and withReports goes through the feed with the address of each page and of its
 * neighbours. The feed passed in is not changed; copies are returned. The reported addresses
 * describe the order of the pages but do not steer navigation here, so a change in the flow has to
 * be repeated in them.
 */
import type { LinkClick, PageLoad } from "@quarvel/core/analytics";
import {
  TRYQUARVEL_FLOW_CODE,
  type TrialCta,
  type TrialFeed,
  type TrialPage,
  TryQuarvelPageUrl as Url,
} from "@quarvel/features/trial/names";

const page = (friendlyPageName: string, locationUrl: string): PageLoad => ({
  friendlyPageName: `Try Quarvel ${friendlyPageName}`,
  locationUrl,
  pageFunction: "Sales",
  lineOfBusiness: "Wireless",
  flowCode: TRYQUARVEL_FLOW_CODE,
});

const click = (linkName: string, linkDestinationUrl: string): LinkClick => ({
  linkName,
  linkPosition: "Body",
  linkDestinationUrl,
});

/**
 * A page without this button keeps undefined, so no click is made up for it. The report is spread
 * last and replaces one that the button already had.
 */
const reported = (cta: TrialCta | undefined, analyticsLinkClick: LinkClick) =>
  cta && { ...cta, analyticsLinkClick };

interface Reports {
  name: string;
  url: string;
  /**
   * Where the continue button leads. It may be left out for a page without one, such as the
   * activation loader; the empty default then goes unused.
   */
  next?: string;
  back?: string;
}

/** Reports are in English, whatever the customer reads. */
const withPageReports = <Page extends TrialPage>(
  contents: Page,
  { name, url, next = "", back = "" }: Reports,
): Page => ({
  ...contents,
  analyticsPageLoad: page(name, url),
  continueCta: reported(contents.continueCta, click("Continue", next)),
  backCta: reported(contents.backCta, click("Back", back)),
});

/**
 * Pages not named in the result, such as commonLabels and checkEligibilityLoaderPage, pass through
 * unchanged. The download error page has labels instead of buttons, so its reports are set by hand
 * rather than by withPageReports.
 */
export function withReports(feed: TrialFeed): TrialFeed {
  const { checkEligibilityPage: eligibility, confirmRegistrationPage: confirm, successPage: success } = feed;
  const { steps, intro, pause } = feed.tutorial;
  const start = Url.TryQuarvelStartTrial;
  const form = Url.TryQuarvelRegistration;
  const confirmation = Url.TryQuarvelConfirmRegistration;
  const activation = Url.TryQuarvelEsimActivationLoader;
  const tutorial = Url.TryQuarvelTutorial;
  // Tutorial steps are numbered from 1 in names and addresses, while index starts at 0. With three
  // steps, index 0 is "Step 1" at /1, leads on to /2 and back to the intro; index 2 is "Step 3" at
  // /3, has no successor and so leads to activation, and back to /2. Reordering the steps
  // therefore changes what their reports mean.
  return {
    ...feed,
    startTrialPage: withPageReports(feed.startTrialPage, {
      name: "Start",
      url: start,
      next: Url.TryQuarvelCheckEligibility,
    }),
    checkEligibilityPage: {
      ...withPageReports(eligibility, {
        name: "Eligibility",
        url: Url.TryQuarvelCheckEligibility,
        next: form,
        back: start,
      }),
      items: eligibility.items.map((item) => ({
        ...item,
        analyticsLinkClick: click(item.modalId ?? item.icon, Url.TryQuarvelCheckEligibility),
      })),
    },
    ineligiblePage: withPageReports(feed.ineligiblePage, {
      name: "Ineligible",
      url: `${Url.TryQuarvelCheckEligibility}/ineligible`,
      next: start,
    }),
    registrationPage: withPageReports(feed.registrationPage, {
      name: "Registration",
      url: form,
      next: confirmation,
      back: start,
    }),
    confirmRegistrationPage: {
      ...withPageReports(confirm, { name: "Confirmation", url: confirmation, next: tutorial, back: form }),
      longLegalLinkClick: click("Terms of the trial", `${confirmation}/terms`),
      modalAnalyticsPageLoad: page("Terms", `${confirmation}/terms`),
      closeXAnalyticsLinkClick: click("Close", confirmation),
      closeDrawerAnalyticsLinkClick: click("Close drawer", confirmation),
      formResponse: {
        eventCode: "myQuarvel_Native_TryQuarvel_ConfirmProfile_Submit",
        linkDestinationUrl: tutorial,
        linkName: "Submit",
        linkPosition: "Body",
        statusCode: "0",
        successFlag: 1,
      },
    },
    tutorial: {
      ...feed.tutorial,
      intro: withPageReports(intro, { name: "Tutorial", url: Url.TryQuarvelTutorialIntro, next: tutorial }),
      steps: steps.map((step, index) =>
        withPageReports(step, {
          name: `Step ${index + 1}`,
          url: `${tutorial}/${index + 1}`,
          next: steps[index + 1] ? `${tutorial}/${index + 2}` : activation,
          back: index > 0 ? `${tutorial}/${index}` : Url.TryQuarvelTutorialIntro,
        }),
      ),
      pause: withPageReports(pause, {
        name: "Pause",
        url: Url.TryQuarvelTutorialPause,
        next: activation,
        back: tutorial,
      }),
    },
    eSimActivationLoaderPage: withPageReports(feed.eSimActivationLoaderPage, {
      name: "Activation",
      url: activation,
    }),
    eSimDownloadErrorPage: {
      ...feed.eSimDownloadErrorPage,
      analyticsLinkClick: click("Try again", activation),
      analyticsPageLoad: page("Activation error", Url.TryQuarvelEsimActivationError),
      installationErrorPageLoad: page(
        "Installation error",
        `${Url.TryQuarvelEsimActivationError}/installation`,
      ),
    },
    successPage: {
      ...withPageReports(success, {
        name: "Success",
        url: Url.TryQuarvelSuccess,
        next: Url.TryQuarvelDashboard,
      }),
      trialNumberData: {
        ...success.trialNumberData,
        analyticsLinkClick: click("Share my number", Url.TryQuarvelSuccess),
      },
    },
  };
}
