export type { DataUsageData, UsageDetailsData, UsageFigure } from "./usage";
