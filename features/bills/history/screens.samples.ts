/*
 * Lists sample route params with which the bill history screen can be shown.
 */
import type { ScreenSample } from "@quarvel/frame/navigation/screens";

export default [
  { screen: "billHistoryPage", params: { accountNumber: "004417285", serviceName: "Wireless" } },
] satisfies ScreenSample[];
