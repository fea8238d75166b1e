/*
 * Builds the guests' trial dashboard from a list of card names, all in one section and one group,
 * with its own page-load analytics.
 */
import { TrialCardName, TryQuarvelPageUrl } from "@quarvel/features/trial/names";
import type { Page } from "../../frame/pages";
import { forGuests } from "../../frame/routes";

const { MAIN, USAGE, HOW_TO, SECURITY, BYOD, TIPS, SEE_PLAN, INVITE_OTHERS, FAQ, LICENSE_AGREEMENT } =
  TrialCardName;
/**
 * The page follows this order, not that of the destructuring above: SEE_PLAN comes before SECURITY
 * here.
 */
const NAMES = [MAIN, USAGE, HOW_TO, SEE_PLAN, SECURITY, BYOD, TIPS, INVITE_OTHERS, FAQ, LICENSE_AGREEMENT];

/** The older look of the trial's dashboard. */
const page: Page = forGuests(() => ({
  sections: [{ id: "trial", title: "", cards: NAMES.map((name) => ({ name, groupName: "trial" })) }],
  analytics: {
    pageLoad: {
      friendlyPageName: "Try Quarvel Dashboard",
      locationUrl: TryQuarvelPageUrl.TryQuarvelDashboard,
      pageFunction: "Service",
      lineOfBusiness: "Wireless",
      flowCode: "TRYQUARVEL",
    },
  },
}));

export default page;
