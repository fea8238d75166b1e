import { API_ROUTES } from "@quarvel/core/config/routes";
import { observeNetworkCalls } from "@quarvel/core/network";
import { CombinedNetwork } from "@quarvel/features/home-network/names";
import { hurry, hurryUntil, renderInApp, takeOverTimers } from "@quarvel/testing/screens";
import { expect, it, onTestFinished, vi } from "vitest";
import * as gateway from ".";

const { routerReboot, routerStatus, ssidUpdate, guestWifi, internetServiceCheckup } = API_ROUTES.DOMIVO;
const JANE = "318820417";
const RAVI = "318845902";
const [NOOR_TOWN, NOOR_COUNTRY] = ["318851140", "318851157"];

it("changes both bands together, and shows the new password to no observer", async () => {
  await renderInApp(null, { customer: "jane" });
  const urls: string[] = [];
  onTestFinished(observeNetworkCalls(({ url }) => urls.push(url)));
  expect(await gateway.getPassphraseUpdate("blue heron&co", CombinedNetwork.COMBINED, JANE)).toBe(true);

  const { networks } = (await gateway.getSecuredRouterStatus(JANE)) ?? {};
  expect(gateway.transformNetworks(networks).MAIN).toMatchObject({
    passphrase: "blue heron&co",
    combined: true,
  });
  expect(networks?.GUEST?.passphrase).not.toBe("blue heron&co");
  expect(urls.join()).toContain("passphrase-update");
  expect(urls.join()).not.toContain("heron");
});

it("tells a refused or failed Wi-Fi change from one that was made", async () => {
  const app = await renderInApp(null, { customer: "ravi" });
  expect(await gateway.enableSecuredGuestWifi(true, RAVI)).toEqual({ status: -1 });
  await gateway.getSSIDUpdate("Visitors", "2", RAVI);
  expect(await gateway.enableSecuredGuestWifi(false, RAVI)).toEqual({ status: 200 });

  await app.haveFaults(
    { route: `GET *${ssidUpdate}`, status: 500 },
    { route: `POST *${guestWifi}`, status: 500 },
  );
  expect(await gateway.getSSIDUpdate("Other", "2", RAVI)).toBe(false);
  expect(await gateway.enableSecuredGuestWifi(true, RAVI)).toEqual({ status: -1 });
});

it("names a failed checkup by its status", async () => {
  await renderInApp(null, {
    customer: "jane",
    faults: [{ route: `GET *${internetServiceCheckup}`, status: 404 }],
  });
  expect(await gateway.getDOMIVOServiceCheckup("", JANE)).toEqual([{ message: "404" }, undefined]);
});

it("keeps an open network's missing password readable when its gateway is back", async () => {
  const networks = { MAIN: { networkId: "1", ssid: "Cafe", passphrase: null } };
  const faults = [{ route: `GET *${routerStatus}`, body: { status: "online", networks } }];
  await renderInApp(null, { customer: "jane", faults });
  await gateway.loadGatewayStatus(JANE);
  takeOverTimers();
  const outcome = vi.fn();
  gateway.initRouterRebootPersistence(JANE).then(outcome);
  await hurryUntil(() => outcome.mock.lastCall);
  expect(gateway.gatewayRecord(JANE)?.networks?.MAIN).toMatchObject({ ssid: "Cafe", passphrase: "" });
});

it("reboots no gateway that was never seen, and each other one once, side by side", async () => {
  const app = await renderInApp(null, { customer: "noor" });
  expect((await gateway.initRouterRebootPersistence(NOOR_TOWN))[0]).toBeInstanceOf(Error);
  expect(await app.journal(routerReboot)).toEqual([]);

  await Promise.all([NOOR_TOWN, NOOR_COUNTRY].map(gateway.loadGatewayStatus));
  takeOverTimers();
  const [town, country] = [vi.fn(), vi.fn()];
  gateway.initRouterRebootPersistence(NOOR_TOWN).then(town);
  gateway.initRouterRebootPersistence(NOOR_COUNTRY).then(country);
  expect(await gateway.initRouterRebootPersistence(NOOR_TOWN)).toEqual([undefined, "still polling..."]);
  await hurry(25_000);
  expect(await app.journal(routerReboot)).toHaveLength(2);
  expect(gateway.gatewayRecord(NOOR_TOWN)?.rebooting).toBe(true);

  await app.control("units", { ban: NOOR_TOWN, online: true });
  await hurryUntil(() => town.mock.lastCall);
  expect(town).toHaveBeenCalledWith([undefined, "online"]);
  expect(gateway.gatewayRecord(NOOR_COUNTRY)?.rebooting).toBe(true);

  await app.haveFaults({ route: `GET *${routerStatus}`, status: 404 });
  await hurryUntil(() => country.mock.lastCall);
  expect(country).toHaveBeenCalledWith([undefined, "unknown"]);
  expect(gateway.gatewayRecord(NOOR_COUNTRY)?.rebooting).toBe(false);
});
