import { renderScreen, type Scenes } from "@quarvel/testing/screens";

export default {
  start: () => renderScreen("RestartRouterScreen", { customer: "jane", flagSet: "new" }),
  restarting: () => renderScreen("domivoRebootProcess", { customer: "jane", flagSet: "new" }),
  newest: () => renderScreen("RestartRouterScreen", { customer: "jane" }),
  away: () =>
    renderScreen("domivoRebootResult", { customer: "jane", flagSet: "new", params: { outcome: "away" } }),
} satisfies Scenes;
