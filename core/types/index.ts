export { ServiceType, VisitorType, WalStatus } from "./accounts";
export { CategoriesFlow, DeviceCategoryName, EDeviceBrands } from "./devices";
export { ActionType } from "./errors";
export { FOR_YOU_CARD_NO_IMAGE } from "./forYou";
export { ContentType, MessagePriority } from "./messages";
export { MobileConfigurationKey } from "./mobileConfiguration";
export { NATIVE_FLOW_ID, NATIVE_SYSTEM_LINKS } from "./nativeFlowIds";
export { NativeUrl } from "./nativeUrl";
export { PanelIdName } from "./onboarding";
export { SubSectionLayoutType } from "./pages";
export type {
  PageTree,
  PageTreeCard,
  PageTreeCardAction,
  PageTreeSection,
  PageTreeSubSection,
} from "./pageTree";
export { PageName, Placement, PopupName } from "./popups";
export {
  HiyaDispConfigAction,
  HiyaDispConfigId,
  MobileSecurityScoreLevel,
  SecurityScoreType,
} from "./security";
export type {
  ConsumedEvent,
  PageConfigEntry,
  PageSkeleton,
  SkeletonCardAction,
  SkeletonCardEntry,
  SkeletonSection,
} from "./skeletonPage";
export { MarkerImage, StoreStatusId } from "./stores";
export { TooltipLocationName, TooltipName, TooltipVariant } from "./tooltips";
export { WebFuncName, WebModules } from "./webMessages";
