export { ExpandingRing } from "./chart/ExpandingRing";
export { CHART_HEIGHT } from "./scale";
export type { DeviceRecord, UsageChartData, UsageGraph } from "./usage";
