/*
 * Sets up named scenes of the Wi-Fi settings page and its older counterpart, each ending with the
 * app in the state to look at. Simple scenes open a screen and press at most one button; the two
 * save scenes go on to fill in and submit the edit form.
 */
import { API_ROUTES } from "@quarvel/core/config/routes";
import { renderScreen, type Scenes } from "@quarvel/testing/screens";

/**
 * The flag set must fit the screen: "newest" goes with ManageWifiSettings, "new" with the older
 * page. Several cards may have a matching button, so the first is pressed.
 */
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
  async halfSaved() {
    const app = await pressed("ManageWifiSettings", /^Edit/);
    // Only the password request is made to fail, so the new name can still be saved while the
    // password is refused.
    await app.haveFaults({ route: `GET *${API_ROUTES.DOMIVO.passphraseUpdate}`, status: 409 });
    await app.getByRole("dialog").getByLabelText("Wi-Fi name").fill("Juniper");
    await app.getByRole("dialog").getByLabelText("Wi-Fi password", { exact: true }).fill("blue-heron");
    await app.getByRole("button", { name: "Save" }).click();
    return app;
  },
  async passwordSaved() {
    const app = await pressed("ManageWifiSettings", /^Edit/);
    await app.getByRole("dialog").getByLabelText("Wi-Fi password", { exact: true }).fill("blue-heron");
    await app.getByRole("button", { name: "Save" }).click();
    // Hovering waits for the message to appear, so the scene doesn't end before the save is
    // answered.
    await app.getByText("Your new Wi-Fi password is saved").hover();
    return app;
  },
  share: () => pressed("ManageWifiSettings", /^Share/),
  older: () => pressed("internetManageWifi", /Show password/),
  olderEdit: () => pressed("internetManageWifi", /^Edit/),
} satisfies Scenes;
