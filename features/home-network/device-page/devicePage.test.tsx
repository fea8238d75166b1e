import { getAppDispatch, getAppSelector } from "@quarvel/core/store";
import { advancedPauseProfile } from "@quarvel/features/home-network/controls";
import {
  pdProfilesSelector,
  refreshDeviceAndProfileData,
  selectConnectedDevicesServiceStatus,
  startConnectedDevicesService,
} from "@quarvel/features/home-network/household";
import { holdNavigation, renderScreen } from "@quarvel/testing/screens";
import { expect, it } from "vitest";

const MAC_PREFIX = { jane: "02:c9:e9:92:20", ines: "02:af:83:92:20" };

async function pageOf(customer: keyof typeof MAC_PREFIX, number: string) {
  const params = { macId: `${MAC_PREFIX[customer]}:${number}` };
  const app = await renderScreen("internetDeviceDetails", { customer, flagSet: "new", params });
  const card = (title: string) => app.getByRole("button", { name: new RegExp(`^${title} `) });
  const sees = (words: string | RegExp) =>
    expect.element(app.getByText(words, { exact: false }).first()).toBeVisible();
  return { app, card, sees, ...params };
}

it("puts the way back first for a blocked device, and says why it cannot be paused", async () => {
  const { app, card, sees } = await pageOf("jane", "0d");
  await expect.element(app.getByTestId(/deviceControlButton/).first()).toHaveAccessibleName(/^Unblock/);
  await card("Pause").click();
  await sees("Unblock it first.");
  expect(await app.journal("/pause-device")).toEqual([]);
});

it.each([
  { press: "Pause", says: "You can pause up to 30 devices." },
  { press: "Block", says: "You can block up to 20 devices." },
  { press: "Prioritize", says: "You've prioritized as many devices as you can" },
])("refuses $press at its limit", async ({ press, says }) => {
  const { app, card, sees } = await pageOf("ines", "c8");
  await card(press).click();
  await sees(says);
  expect(app.getByRole("dialog").elements()).toEqual([]);
});

it.each([
  { number: "52", press: "Resume", offersThen: "Pause" },
  { number: "70", press: "Unblock", offersThen: "Block" },
  { number: "01", press: "Remove priority", offersThen: "Prioritize" },
])("lets $press pass at the limit", async ({ number, press, offersThen }) => {
  const { app, card } = await pageOf("ines", number);
  await card(press).click();
  if (press === "Remove priority") await app.getByRole("button", { name: "Done" }).click();
  await expect.element(card(offersThen)).toBeVisible();
});

it("brings a member of a paused profile back alone, or says why not", async () => {
  const { app, card, sees } = await pageOf("jane", "06");
  await sees("Slate 8");
  const kids = getAppSelector(pdProfilesSelector).find(({ name }) => name === "Kids");
  await advancedPauseProfile("true", kids?.id ?? "", 60);
  refreshDeviceAndProfileData();
  await app.haveFaults({ route: "*/pause-device", body: "", times: 1 });
  await card("Resume").click();
  await sees("The profile Kids is paused");
  expect(app.getByTestId(/^deviceStatusBadge.*DevicePage|DevicePage.*deviceStatusBadge/).elements()).toEqual(
    [],
  );
  await card("Resume").click();
  await expect.element(card("Pause")).toBeVisible();
});

it("switches the VPN on, after a switch that sprang back", async () => {
  const { app, sees } = await pageOf("jane", "03");
  const vpn = app.getByRole("switch", { name: "VPN" });
  await app.haveFaults({ route: "*/enable-vpn", status: 200, body: "", times: 1 });
  await vpn.click();
  await sees("Something went wrong");
  await expect.element(vpn).not.toBeChecked();

  const thumb = vpn.element();
  const moves: unknown[] = [];
  const watcher = new MutationObserver(() => moves.push(thumb.ariaChecked));
  watcher.observe(thumb, { attributeFilter: ["aria-checked"] });
  await vpn.click();
  await sees("Protected through Dallas, TX");
  expect(moves).toEqual(["true"]);
});

it("hands the device and its home to troubleshooting", async () => {
  const { card, macId } = await pageOf("jane", "03");
  const opened = holdNavigation();
  await card("Troubleshoot").click();
  await expect.poll(opened).toMatchObject({
    name: "supportTroubleshoot",
    params: { flowIdentifier: "TROUBLESHOOT_DEVICE", macAddress: macId, ban: "318820417" },
  });
});

it("links a phone to a line, and unlinks it, also when the list knows that before the page", async () => {
  const { app, sees } = await pageOf("jane", "01");
  const save = app.getByRole("button", { name: "Save" });
  await app.getByText("Link it to its line").click();
  await expect.element(save).toBeDisabled();
  await app.getByRole("radio", { name: /Theo/ }).click();
  await save.click();
  await sees(/^Linked to the line of Theo/);
  await app.getByText("Change or unlink").click();
  await app.getByRole("radio", { name: "None" }).click();
  await app.haveFaults(
    { route: "*/associate-mobility-device", status: 504, arrives: true },
    { route: "*/connected-devices", status: 503 },
  );
  await save.click();
  await sees(/We don't know if that worked/);
  await app.haveFaults();
  await refreshDeviceAndProfileData();
  await save.click();
  await sees("Link it to its line");
  expect((await app.journal("/associate-mobility-device")).map(({ query }) => query.action)).toEqual([
    "group",
    "ungroup",
  ]);
});

it("keeps the chosen line while the home is loaded anew", async () => {
  const { app } = await pageOf("jane", "01");
  await app.getByText("Link it to its line").click();
  await app.getByRole("radio", { name: /Theo/ }).click();
  startConnectedDevicesService(getAppDispatch(), "318820417");
  await expect.poll(() => getAppSelector(selectConnectedDevicesServiceStatus)).toBe("finished");
  await expect.element(app.getByRole("radio", { name: /Theo/ })).toBeChecked();
});
