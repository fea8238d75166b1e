import { AnalyticsManager } from "@quarvel/core/analytics";
import { API_ROUTES } from "@quarvel/core/config/routes";
import { mobileConfigManager } from "@quarvel/core/mobile-config";
import { getAppSelector } from "@quarvel/core/store";
import {
  selectSupportGatewayRebootLabelsData,
  selectSupportLabelsData,
} from "@quarvel/features/support/state";
import { realTimeUpdateService } from "@quarvel/frame/pages/real-time-updates";
import {
  type Bench,
  hurry,
  hurryUntil,
  loseConnection,
  renderInApp,
  takeOverTimers,
} from "@quarvel/testing/screens";
import { useState } from "react";
import { afterEach, expect, it, vi } from "vitest";
import {
  RestartNetworkModal,
  type RestartNetworkModalProps,
  restartNetwork,
  selectIsRebootingByBan,
  selectIsUnitRebooting,
} from ".";

const {
  restartNetwork: RESTART,
  extenderStatus,
  restartExtender,
  routerReboot,
  routerStatus,
} = API_ROUTES.DOMIVO;
const BAN = "318820417";
const UPSTAIRS = { isRG: false, serialNo: `Q${BAN}1` };
const BACK_ONLINE = "Your network is back online";

afterEach(() => void vi.restoreAllMocks());

function Sheet(props: Partial<RestartNetworkModalProps>) {
  const [isVisible, setIsVisible] = useState(true);
  return (
    <RestartNetworkModal ban={BAN} isVisible={isVisible} onClose={() => setIsVisible(false)} {...props} />
  );
}

async function restart(
  props: Partial<RestartNetworkModalProps> = {},
  prepare?: (app: Bench) => Promise<unknown>,
  config: Record<string, number> = {},
) {
  const app = await renderInApp(<Sheet {...props} />, { customer: "jane" });
  await expect.poll(() => getAppSelector(selectSupportLabelsData)).toBeDefined();
  await prepare?.(app);
  const read = mobileConfigManager.getConfigValue;
  const chosen = { defaultRebootProcessTimeoutMin: 1, ...config };
  vi.spyOn(mobileConfigManager, "getConfigValue").mockImplementation(
    (key) => Reflect.get(chosen, key) ?? read.call(mobileConfigManager, key),
  );
  takeOverTimers();
  await app.getByRole("button", { name: "Restart now" }).click();
  return app;
}

const isRestarting = () => getAppSelector(selectIsRebootingByBan)[BAN] ?? false;
const shows = (app: Bench, words: string) => () => app.getByText(words).query();

async function bringBack(app: Bench, route = RESTART) {
  await expect.poll(() => app.journal(route)).not.toEqual([]);
  await app.moveClock(60_000);
}

it("follows the whole network until it is back, then refreshes, tells and calls back", async () => {
  const refreshes = vi.spyOn(realTimeUpdateService, "invokeRefresh");
  const reports = vi.spyOn(AnalyticsManager, "sendRNFormResponse");
  const onSuccess = vi.fn();
  const app = await restart({ onSuccess });
  // Once it is accepted: the request itself gives up after a while.
  await expect.poll(() => reports.mock.calls).toMatchObject([[{ statusCode: "0", successFlag: 1 }]]);
  await hurry(60_000);
  expect(isRestarting()).toBe(true);
  expect(refreshes).not.toHaveBeenCalled();

  await bringBack(app);
  await hurryUntil(shows(app, BACK_ONLINE));
  expect(isRestarting()).toBe(false);
  expect(refreshes).toHaveBeenCalledWith("RG_REBOOT_OCCURRED");
  await hurryUntil(() => onSuccess.mock.lastCall);
});

it.each([
  { name: "Gateway", told: "Your network is still offline" },
  { name: "Garage extender", told: "An extender is still offline" },
  {
    name: "Upstairs extender",
    told: "An extender is still offline",
    unit: UPSTAIRS,
    route: restartExtender,
  },
])("does not end in success while $name stays away", async ({ name, told, unit, route }) => {
  const refreshes = vi.spyOn(realTimeUpdateService, "invokeRefresh");
  const onSuccess = vi.fn();
  const app = await restart({ onSuccess, unit });
  await bringBack(app, route);
  await app.control("units", { name, online: false });
  await hurryUntil(shows(app, told));
  await hurryUntil(() => !isRestarting());

  expect(shows(app, BACK_ONLINE)()).toBeNull();
  expect(refreshes).toHaveBeenCalledWith("RG_REBOOT_OCCURRED");
  await hurry(10_000);
  expect(onSuccess).not.toHaveBeenCalled();
});

it("calls no extender offline that it has seen online, though the line is lost after that", async () => {
  const asked = `GET *${extenderStatus}`;
  const app = await restart({}, (app) =>
    app.haveFaults({ route: asked, body: { online: true }, times: 2 }, { route: asked, status: 504 }),
  );
  await bringBack(app);
  await hurryUntil(shows(app, BACK_ONLINE));
});

it("looks again at the extender that was away before, once the others are back", async () => {
  const [slow, late] = ["Upstairs extender", "Garage extender"];
  const app = await restart({}, (app) => app.control("units", { name: late, online: false }), {
    defaultRebootProcessTimeoutMin: 10,
  });
  await bringBack(app);
  await app.control("units", { name: slow, online: false });
  await hurry(4 * 60_000);
  for (const name of [late, slow]) await app.control("units", { name, online: true });
  await hurryUntil(shows(app, BACK_ONLINE));
});

it.each([
  { when: "before", tries: 1 },
  { when: "before, also when the warning at once has it restart again", tries: 2 },
])("waits two minutes for an extender that was away $when", async ({ tries }) => {
  const app = await restart({}, (app) => app.control("units", { name: "Garage extender", online: false }), {
    defaultRebootProcessTimeoutMin: 10,
  });
  if (tries === 2) await app.getByText("Restart again", { exact: true }).click();
  await expect.poll(() => app.journal(RESTART)).toHaveLength(tries);
  await bringBack(app);
  const start = Date.now();
  await hurryUntil(() => !isRestarting());
  expect(Date.now() - start).toBeLessThan(5 * 60_000);
});

it.each([
  { when: "", looks: [] },
  { when: " with the phone's own connection", looks: [{ route: `GET *${routerStatus}`, status: 504 }] },
])("restarts no gateway twice that went down$when before its answer was through", async ({ looks }) => {
  const reports = vi.spyOn(AnalyticsManager, "sendRNFormResponse");
  const app = await restart({}, (app) =>
    app.haveFaults({ route: `POST *${RESTART}`, status: 504, arrives: true }, ...looks),
  );
  // It has taken the silence for a restart.
  await hurryUntil(() => reports.mock.lastCall);
  await app.haveFaults();
  await app.moveClock(60_000);
  await hurryUntil(shows(app, BACK_ONLINE));
  expect(await app.journal(RESTART)).toHaveLength(1);
});

it("says at once that nothing restarts without a connection", async () => {
  const app = await restart({}, async () => void loseConnection());
  await expect.element(app.getByText("We couldn't restart your network")).toBeVisible();
  expect(isRestarting()).toBe(false);
});

it("looks once more before it gives up: a phone in a pocket sleeps through the polls", async () => {
  const app = await restart({}, undefined, { defaultPollingIntervalSec: 300 });
  await bringBack(app);
  await hurryUntil(shows(app, BACK_ONLINE));
  expect(shows(app, "Your network is still offline")()).toBeNull();
});

it("tells at once of a unit that refused, reports it, and restarts anew from the toast's link", async () => {
  const reports = vi.spyOn(AnalyticsManager, "sendRNFormResponse");
  const impressions = vi.spyOn(AnalyticsManager, "sendRNImpression");
  const data = { contentFriendlyName: "Extender offline" };
  const body = JSON.stringify([
    { type: "rg", success: true },
    { type: "extender", success: false },
  ]);
  const app = await restart({ analytics: { extenderFailImpression: { data } } }, (app) =>
    app.haveFaults({ route: `POST *${RESTART}`, status: 200, body }),
  );
  await expect.element(app.getByText("An extender is still offline")).toBeVisible();
  expect(reports.mock.calls).toMatchObject([[{ statusCode: "-1", successFlag: 0 }]]);
  expect(impressions).toHaveBeenCalledWith(data);
  expect(isRestarting()).toBe(true);

  const link = getAppSelector(selectSupportGatewayRebootLabelsData)?.reconnectActionCtaLabel ?? "";
  await app.getByText(link, { exact: true }).click();
  await expect.poll(() => app.journal(RESTART)).toHaveLength(2);
  expect(reports.mock.calls[1]).toMatchObject([{ eventCode: "Chat_Request_Submit", linkName: link }]);
});

it("offers a refused restart again twice, and an accepted second try runs to its end", async () => {
  const app = await restart({}, (app) => app.haveFaults({ route: `POST *${RESTART}`, status: 500 }));
  const untilRefused = (sent: number) =>
    expect.poll(async () => (await app.journal(RESTART)).length === sent && !isRestarting()).toBe(true);
  const tryAgain = async (sent: number) => {
    await untilRefused(sent);
    // The last toast may still be on its way out.
    await expect.poll(() => app.getByText("Try again").elements()).toHaveLength(1);
    await app.getByText("Try again").click();
  };
  await tryAgain(1);
  await tryAgain(2);
  await expect.element(app.getByText("The restart isn't working right now.", { exact: false })).toBeVisible();

  restartNetwork(BAN);
  await untilRefused(4);
  await app.haveFaults();
  await tryAgain(4);
  await expect.poll(() => app.journal(RESTART)).toHaveLength(5);
  await bringBack(app);
  await hurryUntil(shows(app, BACK_ONLINE));
  expect(isRestarting()).toBe(false);
});

it("tells of a refusal in its own words when the server's did not load", async () => {
  const faults = [
    { route: `GET *${API_ROUTES.SUPPORT.labels}`, status: 404 },
    { route: `POST *${RESTART}`, status: 500 },
  ];
  const app = await renderInApp(<Sheet />, { customer: "jane", faults });
  await app.getByRole("button", { name: "Restart now" }).click();
  await expect.element(app.getByText("We couldn't restart your network").last()).toBeVisible();
  expect(getAppSelector(selectSupportGatewayRebootLabelsData)).toBeUndefined();
});

it("a new run ends the older one, which then neither clears the flag nor calls back", async () => {
  const onSuccess = vi.fn();
  const app = await restart({ onSuccess });
  await bringBack(app);
  await hurry(70_000);
  restartNetwork(BAN);
  await hurry(40_000);
  expect(isRestarting()).toBe(true);
  expect(onSuccess).not.toHaveBeenCalled();
});

it("leaves the next customer alone", async () => {
  const app = await restart();
  await hurry(55_000);
  await app.signOut();
  await app.signIn("ravi");
  const asked = (await app.journal(routerStatus)).length;
  await hurry(120_000);
  expect(await app.journal(routerStatus)).toHaveLength(asked);
  expect(isRestarting()).toBe(false);
});

it("restarts one extender alone", async () => {
  const app = await restart({ unit: UPSTAIRS });
  await bringBack(app, restartExtender);
  expect(getAppSelector(selectIsUnitRebooting(BAN, UPSTAIRS))).toBe(true);
  expect(getAppSelector(selectIsUnitRebooting(BAN, { isRG: true, serialNo: "" }))).toBe(false);
  await hurryUntil(shows(app, BACK_ONLINE));
  expect(getAppSelector(selectIsUnitRebooting(BAN, UPSTAIRS))).toBe(false);
  expect([...(await app.journal(RESTART)), ...(await app.journal(routerReboot))]).toEqual([]);
});

it("does not report a refused reboot of the gateway as done", async () => {
  const unit = { isRG: true, serialNo: "" };
  const app = await restart({ unit }, (app) =>
    app.haveFaults({ route: `GET *${routerReboot}`, status: 500 }),
  );
  await expect.element(app.getByText("We couldn't restart your network")).toBeVisible();
  expect(getAppSelector(selectIsUnitRebooting(BAN, unit))).toBe(false);
});

it("says why this customer may not restart the network, and offers no other try", async () => {
  const body = { errorTitle: "Only the owner can do this", errorMessage: "Ask them." };
  const app = await restart({}, (app) => app.haveFaults({ route: `POST *${RESTART}`, status: 403, body }));
  await expect.element(app.getByText("Ask them.")).toBeVisible();
  expect(app.getByText("Try again").elements()).toEqual([]);
  expect(isRestarting()).toBe(false);
});
