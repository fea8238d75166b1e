import { renderScreen, type Scenes } from "@quarvel/testing/screens";

async function pressed(screen: "ManageWifiSettings" | "internetManageWifi", name: RegExp) {
  const app = await renderScreen(screen, {
    customer: "jane",
    flagSet: screen === "ManageWifiSettings" ? "newest" : "new",
  });
  await app.getByRole("button", { name }).first().click();
  return app;
}

export default {
  combined: () => pressed("ManageWifiSettings", /Show password/),
  twoBands: () => renderScreen("ManageWifiSettings", { customer: "ravi" }),
  edit: () => pressed("ManageWifiSettings", /^Edit/),
  share: () => pressed("ManageWifiSettings", /^Share/),
  older: () => pressed("internetManageWifi", /Show password/),
  olderEdit: () => pressed("internetManageWifi", /^Edit/),
} satisfies Scenes;
