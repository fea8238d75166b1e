/*
 * Renders the restart screens and the priority flow for one sample customer, at several stages.
 */
import { renderInApp, renderScreen, type Scenes } from "@quarvel/testing/screens";
import { SupportInternetNavigator } from ".";

export default {
  start: () => renderScreen("RestartRouterScreen", { customer: "jane", flagSet: "new" }),
  restarting: () => renderScreen("domivoRebootProcess", { customer: "jane", flagSet: "new" }),
  // The same screen as `start`, but without the "new" flag set.
  newest: () => renderScreen("RestartRouterScreen", { customer: "jane" }),
  away: () =>
    renderScreen("domivoRebootResult", { customer: "jane", flagSet: "new", params: { outcome: "away" } }),
  // The flow is visible at once, and its device carries nothing but a name.
  priorityRefused: () =>
    renderInApp(
      <SupportInternetNavigator visible device={{ name: "Work laptop" }} onCloseModal={() => {}} />,
      {
        customer: "jane",
      },
    ),
} satisfies Scenes;
