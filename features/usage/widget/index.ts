export type { HomeUsageWidgetData } from "./widgetData";
