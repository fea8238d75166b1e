/*
 * Scenes for one customer: the device page for two lines, then the score page and the full-screen
 * details for the first of these lines.
 */
import { renderScreen, type Scenes } from "@quarvel/testing/screens";

export default {
  jane: () => renderScreen("MSDB_DEVICE_DETAILS", { customer: "jane", params: { lineNumber: "5550100142" } }),
  theo: () => renderScreen("MSDB_DEVICE_DETAILS", { customer: "jane", params: { lineNumber: "5550100143" } }),
  score: () => renderScreen("MSDB_SCORE", { customer: "jane", params: { lineNumber: "5550100142" } }),
  fullScreen: () =>
    renderScreen("MsdbDeviceDetailsFs", { customer: "jane", params: { lineNumber: "5550100142" } }),
} satisfies Scenes;
