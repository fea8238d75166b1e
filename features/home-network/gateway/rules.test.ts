/*
 * Checks the plain rules that stand between the gateway's answers and the screens: which answers
 * the validators throw on, how equal bands are merged, and which tab a devices link names. Each
 * case calls a function directly with small literal data.
 */
import { getDevicesTabNameFromUrl, type WifiNetwork } from "@quarvel/features/home-network/names";
import { expect, it } from "vitest";
import { validateDownloadSpeed, validateRouterStatus, validateUploadSpeed } from "./answers";
import { transformNetworks } from "./transformNetworks";

it.each([
  { what: "a status of the app's own", validate: validateRouterStatus, data: { status: "rebooting" } },
  { what: "an empty answer", validate: validateRouterStatus, data: "" },
  { what: "a speed as text", validate: validateDownloadSpeed, data: { downloadSpeed: "940000" } },
  { what: "a test id as number", validate: validateUploadSpeed, data: { uploadSpeed: 1, rgSpeedTestId: 7 } },
])("refuses $what", ({ validate, data }) => {
  // The call is wrapped in a function because toThrow has to make it itself; an error thrown
  // earlier would end the test before the matcher ran.
  expect(() => validate(data)).toThrow();
});

it("takes an upload without a test id", () => {
  // Zero passes the validator, although getSecuredRouterUploadSpeed later turns it into null.
  expect(validateUploadSpeed({ uploadSpeed: 0 })).toEqual({ uploadSpeed: 0 });
});

it("says what is wrong with a status without a word of its passwords", () => {
  const data = { status: "?", networks: { MAIN: { passphrase: "blue-heron" } } };
  // The pattern is anchored at both ends, so a message that went on to quote the data would not
  // match.
  expect(() => validateRouterStatus(data)).toThrow(
    /^RouterStatusValidator\.status should be one of online, offline$/,
  );
});

const MAIN = { networkId: "1", ssid: "Home", passphrase: "blue-heron" } as WifiNetwork;
/**
 * Shares MAIN's name and password, which shows that a guest network is not merged for being alike.
 */
const GUEST = { ...MAIN, networkId: "2" };

it.each([
  { when: "are alike", twin: {}, isOne: true },
  { when: "differ in the password", twin: { passphrase: "grey-heron" }, isOne: false },
  { when: "differ in the name", twin: { ssid: "Home-5G" }, isOne: false },
])("bands that $when are one network: $isOne", ({ twin, isOne }) => {
  const networks = { MAIN, MAIN5G: { ...MAIN, ...twin }, GUEST };
  // The strict comparison would also fail on a key left behind as `MAIN5G: undefined`.
  expect(transformNetworks(networks)).toStrictEqual(
    isOne ? { MAIN: { ...MAIN, combined: true }, GUEST } : networks,
  );
});

it("a single band is not combined, and no networks are none", () => {
  expect(transformNetworks({ MAIN })).toStrictEqual({ MAIN });
  expect(transformNetworks()).toStrictEqual({});
  expect(transformNetworks(null)).toStrictEqual({});
});

it.each([
  ["https://site.example/myquarvelapp/virtual/devices/profiles?from=home", "Profiles"],
  ["/myquarvelapp/virtual/devices", undefined],
])("%s names the tab %s", (url, tab) => {
  expect(getDevicesTabNameFromUrl(url)).toBe(tab);
});
