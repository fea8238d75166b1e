/*
 * Puts the usage cards and pages into named states to be looked at. Each scene renders for a
 * sample customer, most then press their way to the state by role and name, and none checks
 * anything.
 */
import { API_EXPERIENCE, API_ROUTES } from "@quarvel/core/config/routes";
import { renderInApp, renderScreen, type Scenes, type Situation } from "@quarvel/testing/screens";
import { ScrollView } from "react-native";
import { NetworkUsageCard, NetworkUsagePreviewCard, UsageMeter } from ".";

const route = `GET ${API_EXPERIENCE}${API_ROUTES.DOMIVO.dataUsage}`;

/**
 * The situation is spread last, so a scene can replace the customer and the flags as well as add
 * faults.
 */
const gateway = (situation?: Situation) =>
  renderScreen("NetworkUsageRg", { customer: "jane", flagSet: "new", ...situation });

export default {
  cards: () =>
    renderInApp(
      <ScrollView>
        <NetworkUsagePreviewCard isDeviceSpecific={false} online />
        <UsageMeter isStandaloneCard />
        <NetworkUsageCard show31DaysData />
      </ScrollView>,
      { customer: "jane", flagSet: "new" },
    ),
  // Points are found by their spoken text, which ends in an amount such as "1.2 GB" or "0 B".
  // Counting starts at 0, so this opens the 22nd hour.
  async hours() {
    const app = await gateway();
    await app.getByRole("radio", { name: "Last 24 hours" }).click();
    await app
      .getByRole("button", { name: /: [\d.]+ \w?B$/ })
      .nth(21)
      .click();
  },
  async cycle() {
    await (await gateway()).getByRole("radio", { name: "Billing cycle" }).click();
  },
  // Two days are ticked and Save is not pressed, so the scene shows a choice still being made.
  async days() {
    const app = await gateway();
    await app.getByRole("button", { name: "Select dates" }).click();
    await app.getByRole("checkbox").nth(2).click();
    await app.getByRole("checkbox").nth(4).click();
  },
  async older() {
    const app = await renderScreen("NetworkUsageDetailsPage", { customer: "ravi", flagSet: "legacy" });
    await app.getByRole("radio", { name: "Last 31 days" }).click();
    await app.getByRole("button", { name: /^Laptop/ }).click();
  },
  failed: () => gateway({ faults: [{ route, status: 404 }] }),
} satisfies Scenes;
