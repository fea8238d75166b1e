export type { PauseItem, PauseWidgetData } from "./widget";
