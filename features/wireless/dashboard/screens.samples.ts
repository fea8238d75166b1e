/*
 * Lists sample openings of wireless screens, all with one phone number; the last also names an
 * inner screen.
 */
import type { ScreenSample } from "@quarvel/frame/navigation/screens";

const params = { phoneNumber: "5550100142" };

export default [
  { screen: "WirelessDashboardMainPage", params },
  { screen: "devicePlanOverviewStack", params },
  { screen: "devicePlanOverviewStack", params: { screen: "devicePlanDetailsScreen", pageParams: params } },
] satisfies ScreenSample[];
