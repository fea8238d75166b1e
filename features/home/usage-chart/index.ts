export type { DeviceRecord, UsageChartData, UsageGraph } from "./usage";
