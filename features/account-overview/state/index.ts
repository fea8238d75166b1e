export { getCards, getConfiguration, type RefreshConfiguration } from "./refreshService";
export {
  LoadingAction,
  type SuspendedCanceledLabels,
  selectAccountOverview,
  selectAccountOverviewAdbReporting,
  selectAccountOverviewSkeletonCards,
  selectAccountOverviewSlimFeedNeedToUpdateCards,
  selectSuspendedCanceledCardData,
  selectWelcomeCenter,
} from "./state";
