/*
 * Checks how the config takes in values from the phone's host, settles on production and reports
 * changes, and that no request path occurs twice. The first two tests build their own `AppConfig`;
 * the third writes to the shared `appConfig`, so its expected start value holds only while nothing
 * has set it before.
 */
import { expect, it } from "vitest";
import { API_ROUTES, AppConfig, appConfig, QUERY_API_ROUTES } from ".";

it.each([
  { type: "deviceToken", field: "deviceToken" },
  { type: "qmSessionId", field: "quantumMetricSid" },
  { type: "toString", field: undefined },
  { type: "brenlowBaseUrl", field: undefined },
])("a $type from the phone's host goes to $field", ({ type, field }) => {
  const config = new AppConfig();
  config.handleIdReceived({ type, id: "given" });
  // Searching all fields for the value also catches a write to a wrong one: "toString" and
  // "brenlowBaseUrl" must leave no field changed.
  const changed = Object.entries(config).filter(([, value]) => value === "given");
  expect(changed.map(([name]) => name)).toEqual(field ? [field] : []);
});

it("is in production in a store build, where nobody chooses an environment", async () => {
  const config = new AppConfig();
  // Not awaited yet: the flag below is set while `init` is pending, so this passes only if `init`
  // heeds a value that arrives after its synchronous part.
  const started = config.init();
  config.isStoreBuild = true;
  await started;
  expect(config.isProd).toBe(true);
});

it("tells followers the present value and every change", () => {
  const seen: boolean[] = [];
  appConfig.mainScreenPresentedAfterLaunch$.subscribe((presented) => seen.push(presented));
  appConfig.mainScreenPresentedAfterLaunch = true;
  expect(seen).toEqual([false, true]);
});

it("gives every request a path of its own", () => {
  const paths = [
    ...Object.values(API_ROUTES).flatMap((group) => Object.values(group)),
    ...Object.values(QUERY_API_ROUTES).flatMap((group: Record<string, string>) => {
      // Endpoints are only unique within their base: "device-info" occurs in both
      // BRING_YOUR_DEVICE and TRADE_IN_IMEI. Groups without `baseUrl` use their first value, as
      // PROMOTION does with `url`.
      const base = group.baseUrl ?? Object.values(group)[0];
      return Object.values(group).map((path) => `${base} ${path}`);
    }),
  ];
  expect(paths.filter((path, index) => paths.indexOf(path) !== index)).toEqual([]);
});
