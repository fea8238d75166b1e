export type { DataUsageActivityLanderCardData } from "./activity-card/DataUsageActivityLanderCard";
export { UsageCardPlaceholder } from "./activity-card/UsageCardPlaceholder";
export { openAccountUsage, openUsageLander } from "./openUsage";
export { CustomXLabelView } from "./parts/CustomXLabelView";
export { DataUsageHeader } from "./parts/DataUsageHeader";
export { GRAPH_HEIGHT, NUMBER_OF_SECTIONS, SECTION_LINE_TYPE } from "./sizes";
