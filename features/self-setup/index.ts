export type { CardNode } from "@quarvel/frame/adaptive-cards";
export type { ActionData, ActivationResponse, AnalyticsMap, UiData } from "./document/activationResponse";
