import type { WbbAnalyticIds } from "@quarvel/features/wbb/analytics";
import { WbbAnalyticsComponentIds, WbbAnalyticsPageIds } from "@quarvel/features/wbb/names";

const { Configuration, BoosterServiceInfo, QuestionnaireSpinnerPage } = WbbAnalyticsPageIds;
const links = WbbAnalyticsComponentIds.Configuration;

const link = (componentId: string, destinationPageId: string) => (): WbbAnalyticIds => ({
  pageId: Configuration,
  componentId,
  destinationPageId,
});

export const createConfigurationPageLoadAnalyticIDs = (): WbbAnalyticIds => ({ pageId: Configuration });
export const createQuestionnairePageLoadAnalyticIDs = (): WbbAnalyticIds => ({
  pageId: QuestionnaireSpinnerPage,
});
export const createBoosterServiceInfoLinkClickAnalyticIDs = link(
  links.BoosterServiceInfo,
  BoosterServiceInfo,
);
export const createHelpMeDecideLinkClickAnalyticIDs = link(links.HelpMeDecide, QuestionnaireSpinnerPage);
export const createAddBoosterServiceLinkClickAnalyticIDs = link(links.AddBoosterService, Configuration);
export const createNoBoosterServiceLinkClickAnalyticIDs = link(links.NoBoosters, Configuration);
