export { MsdbDetailsActionSkeleton } from "./actions/MsdbDetailsActionSkeleton";
export { MsdbDetailsMessageSkeleton } from "./actions/MsdbDetailsMessageSkeleton";
export { MsdbDetailsBlockedCallsGraphSkeleton } from "./calls/MsdbDetailsBlockedCallsGraphSkeleton";
export { MsdbDetailsCallProtectionCountsSkeleton } from "./calls/MsdbDetailsCallProtectionCountsSkeleton";
export { MsdbDetailsOverviewSkeleton } from "./carousel/MsdbDetailsOverviewSkeleton";
export { MsdbDetailsBlockedCallsFsSkeleton, MsdbDetailsScoreFsSkeleton } from "./full-screen/placeholders";
export { MsdbDetailsScoreSkeleton } from "./score/MsdbDetailsScoreSkeleton";
export { MsdbDetailsCallProtectionSettingsSkeleton } from "./settings/MsdbDetailsCallProtectionSettingsSkeleton";
