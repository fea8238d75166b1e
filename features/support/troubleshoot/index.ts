export type { CardNode } from "@quarvel/frame/adaptive-cards";
export type { TroubleshootAnswer } from "./troubleshootService";
