import type { ScreenSample } from "@quarvel/frame/navigation/screens";

export default [
  { screen: "supportTroubleshoot", params: { flowIdentifier: "TROUBLESHOOT_WIFI", ban: "318820417" } },
] satisfies ScreenSample[];
