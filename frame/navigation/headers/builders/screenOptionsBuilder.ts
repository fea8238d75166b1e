import {
  registerFallbackScreenOptions,
  type ScreenOptionsArgs,
} from "@quarvel/frame/navigation/headers/registry";
import { toStackOptions } from "@quarvel/frame/navigation/headers/screen";
import {
  AccountOverviewRoute,
  MainStackScreenName,
  NavigationTabs,
  SupportStackScreenName,
} from "@quarvel/frame/navigation/screen-names";
import { eulaPageOptionBuilder, internetHubOptions, mainPageOptionsBuilder } from "./homeBuilders";
import {
  caseDetailsHeaderOptions,
  caseListHeaderOptions,
  scheduleApptHeaderOptions,
} from "./supportBuilders";

registerFallbackScreenOptions({
  [MainStackScreenName.MAIN_PAGE]: mainPageOptionsBuilder,
  [AccountOverviewRoute.InternetHub]: internetHubOptions,
  [NavigationTabs.MYQUARVEL_EULA_RN_WEB_VIEW]: eulaPageOptionBuilder,
  [SupportStackScreenName.CASE_DETAILS_SCREEN]: caseDetailsHeaderOptions,
  [SupportStackScreenName.CASE_LIST_SCREEN]: caseListHeaderOptions,
  [SupportStackScreenName.TECH_APPT_RESCHEDULE]: scheduleApptHeaderOptions,
});

/** The options of any screen, by its route name: for navigators that the app's own stack doesn't draw. */
export const screenOptionsBuilder = (screen: ScreenOptionsArgs) => toStackOptions(screen);
