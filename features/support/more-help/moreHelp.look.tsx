/*
 * Sets up two scenes to look at: the card forms one below the other, and the internet dashboard
 * with its Troubleshoot button hovered.
 */
import { renderInApp, renderScreen, type Scenes } from "@quarvel/testing/screens";
import { View } from "react-native";
import MoreHelpCard from "./MoreHelpCard";
import MoreHelpCardV3 from "./MoreHelpCardV3";

const SHOWN = { show: true };

export default {
  // The empty 66 points make room for the last card, whose negative margin would otherwise pull it
  // over the one above.
  forms: () =>
    renderInApp(
      <View>
        <MoreHelpCardV3 headers={{ showTitle: true }} askZelvo={SHOWN} phone={SHOWN} />
        <MoreHelpCardV3 errorIconName="QuarvelGlobe" />
        <View style={{ height: 66 }} />
        <MoreHelpCard data={{ errorIconName: null }} />
      </View>,
    ),
  async dashboard() {
    const app = await renderScreen("InternetDashboardPage", {
      customer: "jane",
      params: { accountNumber: "318820417" },
    });
    await app.getByRole("button", { name: "Troubleshoot", exact: true }).hover();
    return app;
  },
} satisfies Scenes;
