export {
  type ActionAnalytics,
  analyticsEvent,
  analyticsLinkClick,
  analyticsPageLoad,
  analyticsPageLoadOnEventComplete,
  analyticsSheetLoad,
  type GroupsAnalytics,
  getDestinationUrl,
  type PageKey,
  setAnalyticsData,
  switcherAnalytics,
} from "./analytics";
export { withConfirmedGroups, withGroupChanges } from "./confirmedGroups";
export { createDeviceGroup } from "./deviceGroupsService";
export {
  deleteDeviceGroups,
  pauseDeviceGroups,
  resumeDeviceGroups,
  updateDeviceGroups,
} from "./groupChanges";
export { holdGroups, homeOf, isGroupEntry, updateStoreOnSuccess } from "./heldGroups";
export { hideNotice, messageWithWarning, onApiFail, passes, showSuccessMessage } from "./notices";
export { openGroupManagement, startNewGroup } from "./openScreens";
export {
  deviceCountText,
  deviceGroupTextReplace,
  freeDevices,
  getDeviceConnectivityLabel,
  groupProblem,
  hasSameMembers,
  isCellular,
  isMember,
  wholeGroup,
  withMemberToggled,
} from "./rules";
export {
  type HomeGroups,
  homeDevicesHeld,
  selectChangeOf,
  selectGroupLabels,
  selectHeldHome,
  selectHomeDevicesBan,
} from "./state";
export { labelsOf } from "./texts";
export { useBanOf, useHomeGroups } from "./useHomeGroups";
export { useRGStatus } from "./useRGStatus";
export { validateDeviceGroupName } from "./validateDeviceGroupName";
